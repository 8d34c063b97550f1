import { OFFER_WALLET_JSON } from '../mocks/offerWalletSamples';
import { ROOM_LIST } from '../mocks/packageSamples';
import { CHECK_IN_HOTEL_CONTENT, HOTEL_LOGO_KEYCARD } from './hotelKeyCards';
import { NATIONALITY } from './nationalities';
import {
  HOME_JSON,
  HOTDEALS_NONPROMO_PACKAGE_JSON,
  HOTDEALS_PROMO_PACKAGE_JSON,
} from './placeholders/categoryPages';
import { DETAILS_PAGE_JSON, LANDING_PAGE_JSON } from './placeholders/landingPages';
import {
  ANALYTICS_USER_DETAILS,
  HERO_IMAGES,
  OFFER_JSON,
  QR_IMAGES,
  USER_JSON,
} from './placeholders/samples';
import {
  CONTACT_DROPDOWN,
  EXPRESS_BUS_DETAILS,
  EXPRESS_BUS_LANDING,
  FAVOURITES_DATA,
  SERIN_BUS_DETAILS,
  SHUTTLE_BUS_DETAILS,
} from './placeholders/transportAndContact';
import { BUTTON_LIST } from './tripFilters';
import { DAYS } from './weekdays';

/*
 * All tables of the app's content under one roof, most of them pages and answers from before there was a content
 * service. No screen shows those, and as nothing imports this file the app doesn't carry them: they are here for
 * whoever wants to see the form of such a record. Screens read the others from files of their own.
 */
export { OFFER_WALLET_JSON } from '../mocks/offerWalletSamples';
export * from '../mocks/packageSamples';
export { CHECK_IN_HOTEL_CONTENT, HOTEL_LOGO_KEYCARD } from './hotelKeyCards';
export { NATIONALITY } from './nationalities';
export * from './placeholders/categoryPages';
export * from './placeholders/detailPages';
export * from './placeholders/landingPages';
export * from './placeholders/parkBooking';
export * from './placeholders/privacyPolicy';
export * from './placeholders/samples';
export * from './placeholders/transportAndContact';
export { MSIA_STATES, OTHER_STATE } from './states';
export { BUTTON_LIST } from './tripFilters';
export { DAYS, DAYS_ZH } from './weekdays';

export const HOTEL_SUMMARY_JSON = {};

export default {
  HOME_JSON,
  HERO_IMAGES,
  USER_JSON,
  OFFER_JSON,
  LANDING_PAGE_JSON,
  DETAILS_PAGE_JSON,
  NATIONALITY,
  FAVOURITES_DATA,
  OFFER_WALLET_JSON,
  ROOM_LIST,
  ANALYTICS_USER_DETAILS,
  CONTACT_DROPDOWN,
  EXPRESS_BUS_DETAILS,
  SERIN_BUS_DETAILS,
  EXPRESS_BUS_LANDING,
  SHUTTLE_BUS_DETAILS,
  HOTDEALS_NONPROMO_PACKAGE_JSON,
  HOTDEALS_PROMO_PACKAGE_JSON,
  QR_IMAGES,
  CHECK_IN_HOTEL_CONTENT,
  BUTTON_LIST,
  DAYS,
  HOTEL_LOGO_KEYCARD,
};
