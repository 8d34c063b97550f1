import { findHotel, findHotelByName } from '../../constants/hotels';
import { shownLanguage } from '../../i18n/i18n';
import type { TripHotel } from './trips';

export const getHotelName = (code: string) => findHotel(code)?.names[shownLanguage()] ?? '';

/** A hotel in the shown language. Several have the same code, which only helps where there is no name. */
export const nameHotel = (name = '', code = '') =>
  name ? (findHotelByName(name)?.names[shownLanguage()] ?? name) : getHotelName(code);

export const hotelOfStay = ({ PropertyCode, ProductName }: TripHotel) => nameHotel(ProductName, PropertyCode);
