/*
 * Pages and answers from before there was a content service. No screen shows them, and as nothing imports them the
 * app doesn't carry them: they are here for whoever wants to see the form of such a record. The tables that screens
 * do read stand in files of their own beside this one.
 */
export { OFFER_WALLET_JSON } from '../mocks/offerWalletSamples';
export * from '../mocks/packageSamples';
export * from './placeholders/categoryPages';
export * from './placeholders/detailPages';
export * from './placeholders/landingPages';
export * from './placeholders/parkBooking';
export * from './placeholders/privacyPolicy';
export * from './placeholders/transportAndContact';

export const HOTEL_SUMMARY_JSON = {};
