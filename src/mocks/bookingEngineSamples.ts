/*
 * Answers of the booking engine and its neighbours, as they were once recorded; names and numbers are made up. They
 * show the form of each answer. The flatteners in `utils` fall back to some of them and import those from their own
 * files, so that the app doesn't carry the rest.
 */
import { HOTEL_ADD_ON_DETAILS } from './addOnSample';
import { ADD_CART_RESPONSE, CART_RESPONSE, HOTEL_CART_RESPONSE } from './cartSamples';
import { SETTING_DETAILS } from './customerProfileSample';
import { CMS_DATE_ARRAY_RANGE, HOTEL_LIST, PROMO_DETAILS, ROOM_LIST } from './hotelSamples';
import { ITINERARY_JSON } from './itinerarySample';
import { OFFER_WALLET_CATEGORY_RESPONSE } from './offerWalletSamples';
import {
  CURRENCY_DETAILS,
  DO_OTHER_PAYMENT_FAILED_JSON,
  DO_OTHER_PAYMENT_JSON,
  UPDATE_BOOKING_STATUS_JSON,
} from './paymentSamples';
import { GET_CALENDAR_BY_PPID_SAMPLE_RESPONSE } from './rateCalendarSample';
import { _SHOW_DATE, _SHOW_LIST, _SHOW_RATE, SHOW_DATE, SHOW_LIST, SHOW_RATE } from './showSamples';
import { SPECIAL_EVENT_PRODUCT_RESPONSE } from './specialEventSample';
import {
  RETRIEVE_COMBO_DETAILS,
  RETRIEVE_EVENT_DETAIL,
  THEME_PARK_PRODUCT_RESPONSE,
  TP_RATES,
} from './ticketSamples';

/** Package offers beside the itinerary: what a room's card takes. */
const ITINERARY_MORE_PACKAGES_JSON = Array.from({ length: 4 }, () => ({
  preHeader: 'Packages from \n09 Mar - 25 Mar 2018',
  header: 'Two nights at Brennock Hotel',
  image: 'https://www.resort.example/images/room.jpg',
  description: 'Lorem ipsum dolor sit amet, consectetur adipiscing elit.',
  priceInVP: 340,
  priceInCurrency: 89,
}));

export {
  _SHOW_DATE,
  _SHOW_LIST,
  _SHOW_RATE,
  ADD_CART_RESPONSE,
  CART_RESPONSE,
  CMS_DATE_ARRAY_RANGE,
  CURRENCY_DETAILS,
  DO_OTHER_PAYMENT_FAILED_JSON,
  DO_OTHER_PAYMENT_JSON,
  GET_CALENDAR_BY_PPID_SAMPLE_RESPONSE,
  HOTEL_ADD_ON_DETAILS,
  HOTEL_CART_RESPONSE,
  HOTEL_LIST,
  ITINERARY_JSON,
  ITINERARY_MORE_PACKAGES_JSON,
  OFFER_WALLET_CATEGORY_RESPONSE,
  PROMO_DETAILS,
  RETRIEVE_COMBO_DETAILS,
  RETRIEVE_EVENT_DETAIL,
  ROOM_LIST,
  SETTING_DETAILS,
  SHOW_DATE,
  SHOW_LIST,
  SHOW_RATE,
  SPECIAL_EVENT_PRODUCT_RESPONSE,
  THEME_PARK_PRODUCT_RESPONSE,
  TP_RATES,
  UPDATE_BOOKING_STATUS_JSON,
};

export default {
  THEME_PARK_PRODUCT_RESPONSE,
  TP_RATES,
  RETRIEVE_EVENT_DETAIL,
  CART_RESPONSE,
  ADD_CART_RESPONSE,
  HOTEL_LIST,
  PROMO_DETAILS,
  GET_CALENDAR_BY_PPID_SAMPLE_RESPONSE,
  SHOW_RATE,
  SHOW_LIST,
  SHOW_DATE,
  DO_OTHER_PAYMENT_JSON,
  DO_OTHER_PAYMENT_FAILED_JSON,
  SETTING_DETAILS,
  ITINERARY_JSON,
  ITINERARY_MORE_PACKAGES_JSON,
  OFFER_WALLET_CATEGORY_RESPONSE,
  UPDATE_BOOKING_STATUS_JSON,
  HOTEL_CART_RESPONSE,
};
