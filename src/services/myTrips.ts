import type { Dispatch } from '@reduxjs/toolkit';
import { engine, GetLanguageId } from '../api/bookingEngine/client';
import { type AdapterResponse, MfpAdapterRequest } from '../api/mfpAdapterRequest';
import { HomeActions, type TripLoad } from '../store/homeSlice';
import { store } from '../store/store';
import { isTrue } from '../utils/isTrue';
import { plainRows } from '../utils/requests/plainValues';
import { engineTrips, hotelStays } from '../utils/trips/tripReplies';
import {
  type EposTicket,
  mapReservationsToGtdFolios,
  mergeEPOSHistory,
  mergeNuvariEvent,
  mergeNuvariHotel,
  mergeTTSHistory,
  sortVHPMSBooking,
  type TripEvent,
  type TripHotel,
  type TtsTicket,
} from '../utils/trips/trips';
import { dispatchForThisSignIn, forThisSignIn } from '../utils/waiting/currentSignIn';
import { pause } from '../utils/waiting/pause';
import { CredentialCache } from './credentialCache';
import { hotelIdOf } from './hotelSystem/memberGuest';
import { reportMissingStay } from './missingStay';

/**
 * My Trips gathers the member's bookings from four sources. Each source adds to `loadingCount` when its
 * answer is handled, and the list is complete at `ALL_STEPS`. The ticketing and hotel systems lag behind the booking
 * engine, so their answers wait a little: a purchase of a moment ago is then merged, not shown twice.
 */
const TICKET_DELAY = 5_000;
const HOTEL_DELAY = 10_000;

const hotelSystem = new MfpAdapterRequest('vhpmsAdapter');

const historyRequest = async () => ({
  sessionId: await CredentialCache.getLoggedInSessionId(),
  language: GetLanguageId(),
  source: 'MOBILE',
});

const hotelRequest = async () => ({
  memberid: hotelIdOf(store.getState().user),
  loginSessionId: await CredentialCache.getLoggedInSessionId(),
});

export const ALL_STEPS = 4;

let completedAt = 0;
/** When the list last became complete. */
export const tripsCompletedAt = () => completedAt;

function countSteps(dispatch: Dispatch, steps: number) {
  const count = store.getState().home.loadingCount + steps;
  if (count >= ALL_STEPS) completedAt = Date.now();
  dispatch(HomeActions.mytripLoading(count));
}

export const setTripLoad = (dispatch: Dispatch, load: TripLoad) => dispatch(HomeActions.tripLoad(load));

let timesForgotten = 0;

/** Gives a function that tells whether the list still waits for what is asked now, or was forgotten since. */
function forThisLoad() {
  const begunIn = timesForgotten;
  const isStillThere = forThisSignIn();
  return () => timesForgotten === begunIn && isStillThere();
}

/** A source that gives no answer at all adds no step: the screen says that bookings may be missing. */
async function answerOrNothing<Result>(
  dispatch: Dispatch,
  isCurrent: () => boolean,
  request: Promise<AdapterResponse<Result>>,
) {
  try {
    return await request;
  } catch {
    if (isCurrent()) setTripLoad(dispatch, 'failed');
    return undefined;
  }
}

export const RESET_LOADING = async (dispatch: Dispatch, count: number) =>
  dispatch(HomeActions.mytripLoading(count));
export const REMOVE_EVENT_DATA = (dispatch: Dispatch) => dispatch(HomeActions.eventData(null));
export const REMOVE_HOTEL_DATA = (dispatch: Dispatch) => dispatch(HomeActions.hotelData(null));

/** For when the held list is out of date, as after a booking: My Trips then loads it anew. */
export function forgetTrips(dispatch: Dispatch) {
  timesForgotten += 1;
  RESET_LOADING(dispatch, 0);
  REMOVE_EVENT_DATA(dispatch);
  REMOVE_HOTEL_DATA(dispatch);
  setTripLoad(dispatch, 'wanted');
}

export async function GET_NUVARITICKET(dispatch: Dispatch) {
  const isCurrent = forThisLoad();
  const answer = await answerOrNothing(
    dispatch,
    isCurrent,
    engine.sendRequest('GetNuvariTicket', await historyRequest()),
  );
  if (!isCurrent()) return;
  if (!answer || (!answer.result && !isTrue(answer.success))) return void setTripLoad(dispatch, 'failed');
  const { eventData, hotelData } = store.getState().home;
  const { Events, Hotels } = engineTrips(answer.result);
  countSteps(dispatch, 1);
  dispatch(HomeActions.eventData(eventData ? mergeNuvariEvent(eventData, Events) : Events));
  dispatch(HomeActions.hotelData(hotelData ? mergeNuvariHotel(hotelData, Hotels) : Hotels));
}

/** Whether the booking engine lists a booking of this reference. */
export async function hasBooking(reference: string) {
  const { result } = await engine.sendRequest('GetNuvariTicket', await historyRequest());
  const { Events, Hotels } = engineTrips(result);
  return [...Events, ...Hotels].some(({ RefNo }) => RefNo?.trim() === reference);
}

type TicketMerge<Ticket> = (held: TripEvent[], tickets: Ticket[], otcid: string) => TripEvent[];

const ticketStep =
  <Ticket>(procedure: string, merge: TicketMerge<Ticket>) =>
  async (dispatch: Dispatch, ocuid: string) => {
    const isCurrent = forThisLoad();
    const answer = await answerOrNothing(
      dispatch,
      isCurrent,
      engine.sendRequest(procedure, await historyRequest()),
    );
    if (!answer) return;
    await pause(TICKET_DELAY);
    if (!isCurrent()) return;
    countSteps(dispatch, 1);
    if (!isTrue(answer.success)) return;
    const held = store.getState().home.eventData ?? [];
    dispatch(HomeActions.eventData(merge(held, plainRows(answer.result), ocuid)));
  };

export const GET_EPOSTICKET = ticketStep<EposTicket>('GetEPOSTicket', mergeEPOSHistory);
export const GET_TTSTICKET = ticketStep<TtsTicket>('GetTTSTicket', mergeTTSHistory);

export async function GET_VHPMSBOOKING(dispatch: Dispatch, ocuidFailed: boolean) {
  const isCurrent = forThisLoad();
  const answer = await answerOrNothing(
    dispatch,
    isCurrent,
    hotelSystem.sendRequest('GetAllBookedRoomInfo', await hotelRequest()),
  );
  if (!answer) return;
  await pause(HOTEL_DELAY);
  if (!isCurrent()) return;
  countSteps(dispatch, ocuidFailed ? ALL_STEPS : 1);
  if (!isTrue(answer.success)) return;
  const reservations = hotelStays(answer.result);
  const held = store.getState().home.hotelData;
  dispatch(
    HomeActions.hotelData(
      held
        ? mapReservationsToGtdFolios(held, reservations, reportMissingStay)
        : sortVHPMSBooking(reservations),
    ),
  );
}

/** The earlier load, in one result. */
export async function GET_MYTRIPS(dispatch: Dispatch) {
  const dispatchIfThere = dispatchForThisSignIn(dispatch);
  try {
    const history = await engine.sendRequest(
      'GetValidTransactionHistoryWithSessionID',
      await historyRequest(),
    );
    if (!history.result) return;
    const rooms = await hotelSystem.sendRequest('GetBookedRoomInfo', await hotelRequest());
    const { Events, Hotels: stays } = engineTrips(history.result);
    const Hotels = isTrue(rooms.success)
      ? mapReservationsToGtdFolios(stays, hotelStays(rooms.result), reportMissingStay)
      : stays;
    dispatchIfThere(HomeActions.mytripsSuccess({ Events, Hotels, TripCount: Events.length + Hotels.length }));
  } catch {
    dispatchIfThere(HomeActions.mytripsSuccess(null));
  }
}

/** The hotels' system will say so with the next load; until then the list shouldn't ask for what is done. */
export function markCheckedIn(dispatch: Dispatch, folioIds: readonly string[]) {
  const held = store.getState().home.hotelData;
  if (!held) return;
  const mark = (stay: TripHotel) =>
    folioIds.includes(stay.FolioID ?? '') ? { ...stay, CheckedIn: true } : stay;
  dispatch(HomeActions.hotelData(held.map(mark)));
}
