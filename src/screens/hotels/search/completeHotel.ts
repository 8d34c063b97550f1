import type { RoomRecord } from '../../../api/bookingEngine/hotels';
import { readText } from '../../../api/bookingEngine/records';
import type { HotelDetails } from '../params';

/** Not every search knows the hotel's code; ordinary rooms do, those of a promotion don't. */
export const completeHotel = (hotel: HotelDetails, room?: RoomRecord): HotelDetails => ({
  ...hotel,
  hotelCode: hotel.hotelCode || readText(room, 'a:HotelCode'),
});
