import type { RoomRecord } from '../../../api/bookingEngine/hotels';
import { readText } from '../../../api/bookingEngine/records';
import { getHotelName } from '../../../utils/trips/hotelNames';
import type { HotelDetails } from '../params';

/** The rooms of a promotion name neither their hotel nor its code; the hotel's ordinary rooms do. */
export function completeHotel(
  { hotelName, hotelID, hotelCode }: HotelDetails,
  room?: RoomRecord,
): HotelDetails {
  const code = hotelCode || readText(room, 'a:HotelCode');
  return { hotelID, hotelCode: code, hotelName: hotelName || getHotelName(code) };
}
