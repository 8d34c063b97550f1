import { getHotelName } from '../../utils/trips/hotelNames';
import type { HotelDetails } from './params';

/**
 * In the shown language. What the search was given is an offer's title at times: it only stands for a hotel that the app
 * doesn't know.
 */
export const hotelNameOf = ({ hotelCode = '', hotelName }: HotelDetails) =>
  getHotelName(hotelCode) || hotelName;
