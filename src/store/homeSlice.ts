/*
 * Holds the booking engine session, the chosen currency, the content data, the start-up status and
 * the My Trips data. Each action is turned into a partial state that is laid over the current one,
 * so fields it does not name stay as they were. The session moves through a small cycle: a
 * retrieval is flagged as running, and either a new session or a failure ends it. A sign-out
 * clears what belongs to the member but keeps the start-up flags, the currency and the tab bar's
 * height, which is why the common reset helper is not used here.
 */
import { createReducer } from '@reduxjs/toolkit';
import { RESORT_CURRENCY } from '../utils/money/currency';
import type { MyTripsData, TripEvent, TripHotel } from '../utils/trips/trips';
import { createActions } from './actions';
import type { ApiStatus } from './apiStatus';
import { isSignedOut } from './signedOut';

/** What every booking operation sends to the booking engine. */
export type BookingEngineSession = {
  ocuid: string;
  ipsession: string;
  /** The member signature with which the session was opened. */
  mid: string;
  cardtypeid: string;
  cardtypecode: string;
  nationalityid: string;
  otcid: string;
  otcsmid: string;
  deviceip: string;
};

/**
 * These five values describe one choice and are replaced together by `setCurrencyCode`. They are
 * text, the rate included, and start as the resort's currency at a rate of "1".
 */
export type PreferredCurrency = {
  dccode: string;
  paymentid: string;
  exchangerate: string;
  dpmid: string;
  dcid: string;
};

/** Whether My Trips still has to ask for the bookings. After a failure some of them may be missing. */
export type TripLoad = 'wanted' | 'begun' | 'failed';

export type HomeState = BookingEngineSession &
  PreferredCurrency & {
    apiStatus: ApiStatus | null;
    /** The start-up error's code, "|" and the time in milliseconds; empty when the app may start. */
    initError: string;
    cmsData: unknown;
    passcmsdata: unknown;
    ocuidFailed: boolean;
    isRetrievingOcuid: boolean;
    hasPurchasedBnbl: boolean;
    isPaymentByVP: boolean;
    mytripsData: MyTripsData | null;
    eventData: TripEvent[] | null;
    hotelData: TripHotel[] | null;
    allBookingData: unknown;
    /** Finished steps of the running My Trips load, of 4. */
    loadingCount: number;
    tripLoad: TripLoad;
    tabBarHeight: number | null;
  };

const initialState: HomeState = {
  apiStatus: null,
  initError: '',
  cmsData: null,
  passcmsdata: null,
  ocuid: '',
  ipsession: '',
  mid: '',
  cardtypeid: '',
  cardtypecode: '',
  nationalityid: '',
  otcid: '',
  otcsmid: '',
  deviceip: '',
  dccode: RESORT_CURRENCY,
  paymentid: '2',
  dpmid: '1',
  dcid: '1',
  exchangerate: '1',
  ocuidFailed: false,
  isRetrievingOcuid: false,
  hasPurchasedBnbl: false,
  isPaymentByVP: false,
  mytripsData: null,
  eventData: null,
  hotelData: null,
  allBookingData: null,
  loadingCount: 0,
  tripLoad: 'wanted',
  tabBarHeight: null,
};

export const HomeActions = createActions({
  setApiStatus: (apiStatus: ApiStatus) => ({ apiStatus }),
  setInitError: (error: string) => ({ error }),
  setCms: (cms: unknown) => ({ cms }),
  getCms: (cms: unknown) => ({ cms }),
  updateOcSession: (
    ocuid: string,
    session: string,
    mid: string,
    cardtypeid: string,
    cardtypecode: string,
    nationalityid: string,
  ) => ({ ocuid, session, mid, cardtypeid, cardtypecode, nationalityid }),
  mytripsSuccess: (result: MyTripsData | null) => ({ result }),
  passCmsdata: (cmsdata: unknown) => ({ cmsdata }),
  // All five are strings, so the compiler does not notice two that are swapped.
  // `setCurrencyCode('SGD', '3', '0.3', '2', '2')` means payment id "3" and rate "0.3"; the rate
  // stands third, between the ids.
  setCurrencyCode: (
    dccode: string,
    paymentid: string,
    exchangerate: string,
    dpmid: string,
    dcid: string,
  ) => ({
    dccode,
    paymentid,
    exchangerate,
    dpmid,
    dcid,
  }),
  updateIpSession: (ocuid: string, session: string, mid: string) => ({ ocuid, session, mid }),
  ocuidFailed: () => ({}),
  setIsRetrievingOcuid: (val: boolean) => ({ val }),
  setPurchasedBnbl: (val: boolean) => ({ val }),
  setPaymentByVp: (val: boolean) => ({ val }),
  // The order is `otcsmid` before `otcid`, the reverse of the order in the state's type; both are
  // strings, so a swap compiles.
  passOtcid: (otcsmid: string, otcid: string, deviceip: string) => ({ otcsmid, otcid, deviceip }),
  clearCart: () => ({}),
  logout: () => ({}),
  bookingData: (result: unknown) => ({ result }),
  eventData: (val: TripEvent[] | null) => ({ val }),
  hotelData: (val: TripHotel[] | null) => ({ val }),
  mytripLoading: (result: number) => ({ result }),
  tripLoad: (val: TripLoad) => ({ val }),
  tabBarHeight: (val: number | null) => ({ val }),
});

export const homeReducer = createReducer(initialState, (builder) => {
  // `fields` returns only what changes. Whatever it returns is spread into the state as it is, so
  // a callback that passes on the rest of an action has to take `type` out first.
  const sets = <Action extends { type: string }>(
    creator: { (...values: never[]): Action; type: string },
    fields: (action: Action) => Partial<HomeState>,
  ) =>
    builder.addCase(creator.type, (state, action) => ({
      ...(state as HomeState),
      ...fields(action as Action),
    }));

  // Receiving the status also clears a start-up error, since an empty `initError` is what lets the
  // app start.
  sets(HomeActions.setApiStatus, ({ apiStatus }) => ({ apiStatus, initError: '' }));
  sets(HomeActions.setInitError, ({ error }) => ({ initError: error }));
  sets(HomeActions.setCms, ({ cms }) => ({ cmsData: cms }));
  sets(HomeActions.getCms, ({ cms }) => ({ cmsData: cms }));
  // `type` is dropped and `session` renamed to `ipsession`; the other five go in under their own
  // names. Both flags are lowered here, so a success after a failed attempt leaves no trace of the
  // failure.
  sets(HomeActions.updateOcSession, ({ type, session, ...fields }) => ({
    ...fields,
    ipsession: session,
    isRetrievingOcuid: false,
    ocuidFailed: false,
  }));
  sets(HomeActions.mytripsSuccess, ({ result }) => ({ mytripsData: result }));
  sets(HomeActions.passCmsdata, ({ cmsdata }) => ({ passcmsdata: cmsdata }));
  sets(HomeActions.setCurrencyCode, ({ type, ...currency }) => currency);
  // Renews the ids alone: the card fields and the two retrieval flags stay as they are, unlike
  // with `updateOcSession`.
  sets(HomeActions.updateIpSession, ({ ocuid, session, mid }) => ({ ocuid, ipsession: session, mid }));
  // The old session values are not emptied by a failure, so `ocuidFailed` has to be read along
  // with `ocuid`.
  sets(HomeActions.ocuidFailed, () => ({ ocuidFailed: true, isRetrievingOcuid: false }));
  sets(HomeActions.setIsRetrievingOcuid, ({ val }) => ({ isRetrievingOcuid: val }));
  sets(HomeActions.setPurchasedBnbl, ({ val }) => ({ hasPurchasedBnbl: val }));
  sets(HomeActions.setPaymentByVp, ({ val }) => ({ isPaymentByVP: val }));
  sets(HomeActions.passOtcid, ({ type, ...cart }) => cart);
  // The `ipsession` goes with the cart's ids, while `ocuid` and the member's card fields remain.
  sets(HomeActions.clearCart, () => ({ otcid: '', otcsmid: '', ipsession: '' }));
  sets(HomeActions.bookingData, ({ result }) => ({ allBookingData: result }));
  sets(HomeActions.eventData, ({ val }) => ({ eventData: val }));
  sets(HomeActions.hotelData, ({ val }) => ({ hotelData: val }));
  // Takes the number of finished steps itself, not an increment, so a new load has to set it back
  // to 0.
  sets(HomeActions.mytripLoading, ({ result }) => ({ loadingCount: result }));
  sets(HomeActions.tripLoad, ({ val }) => ({ tripLoad: val }));
  sets(HomeActions.tabBarHeight, ({ val }) => ({ tabBarHeight: val }));

  // The flags keep the app off the splash screen, and the currency is the phone's rather than the member's.
  builder.addMatcher(
    isSignedOut,
    ({ apiStatus, dccode, paymentid, exchangerate, dpmid, dcid, tabBarHeight }) => ({
      ...initialState,
      apiStatus,
      dccode,
      paymentid,
      exchangerate,
      dpmid,
      dcid,
      tabBarHeight,
    }),
  );
});
