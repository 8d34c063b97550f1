import { findHotel } from '../../constants/hotels';
import { shownLanguage } from '../../i18n/i18n';
import type { TripHotel } from './trips';

export const getHotelName = (code: string) => findHotel(code)?.names[shownLanguage()] ?? '';

/** The hotels' own system writes their names in English only. */
export const hotelOfStay = ({ PropertyCode, ProductName }: TripHotel) =>
  getHotelName(PropertyCode ?? '') || (ProductName ?? '');
