/*
 * Lets the hotel screens name a hotel straight from their route details.
 */
import { nameHotel } from '../../utils/trips/hotelNames';
import type { HotelDetails } from './params';

export const hotelNameOf = ({ hotelCode, hotelName }: HotelDetails) => nameHotel(hotelName, hotelCode);
