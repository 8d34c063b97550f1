import type { Dispatch } from '@reduxjs/toolkit';
import { engine, GetLanguageId } from '../api/bookingEngine/client';
import { type AdapterResponse, MfpAdapterRequest } from '../api/mfpAdapterRequest';
import { HomeActions, type TripLoad } from '../store/homeSlice';
import { store } from '../store/store';
import { isTrue } from '../utils/isTrue';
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
import { dispatchForThisSignIn } from '../utils/waiting/currentSignIn';
import { pause } from '../utils/waiting/pause';
import { CredentialCache } from './credentialCache';
import { reportMissingStay } from './missingStay';

/**
 * My Trips gathers the member's bookings from four sources. Each source adds to `loadingCount` when its
 * answer is handled, and the list is complete at `ALL_STEPS`. The ticketing and hotel systems lag behind the booking
 * engine, so their answers wait a little: a purchase of a moment ago is then merged, not shown twice.
 */
const TICKET_DELAY = 5_000;
const HOTEL_DELAY = 10_000;

const hotelSystem = new MfpAdapterRequest('vhpmsAdapter');

type EngineHistory = [{ Events?: TripEvent[]; Hotels?: TripHotel[] }];

const historyRequest = async () => ({
  sessionId: await CredentialCache.getLoggedInSessionId(),
  language: GetLanguageId(),
  source: 'MOBILE',
});

const hotelRequest = async (memberid: string) => ({
  memberid,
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

/** A source that gives no answer at all adds no step: the screen says that bookings may be missing. */
async function answerOrNothing<Result>(dispatch: Dispatch, request: Promise<AdapterResponse<Result>>) {
  try {
    return await request;
  } catch {
    setTripLoad(dispatch, 'failed');
    return undefined;
  }
}

export const RESET_LOADING = async (dispatch: Dispatch, count: number) =>
  dispatch(HomeActions.mytripLoading(count));
export const REMOVE_EVENT_DATA = (dispatch: Dispatch) => dispatch(HomeActions.eventData(null));
export const REMOVE_HOTEL_DATA = (dispatch: Dispatch) => dispatch(HomeActions.hotelData(null));

/** After a booking or a check-in the held list is out of date: My Trips then loads it anew. */
export function forgetTrips(dispatch: Dispatch) {
  RESET_LOADING(dispatch, 0);
  REMOVE_EVENT_DATA(dispatch);
  REMOVE_HOTEL_DATA(dispatch);
  setTripLoad(dispatch, 'wanted');
}

export async function GET_NUVARITICKET(dispatch: Dispatch) {
  const dispatchIfThere = dispatchForThisSignIn(dispatch);
  const answer = await answerOrNothing(
    dispatchIfThere,
    engine.sendRequest<EngineHistory>('GetNuvariTicket', await historyRequest()),
  );
  const history = answer?.result?.[0];
  if (!history) return void setTripLoad(dispatchIfThere, 'failed');
  const { eventData, hotelData } = store.getState().home;
  const { Events = [], Hotels = [] } = history;
  countSteps(dispatchIfThere, 1);
  dispatchIfThere(HomeActions.eventData(eventData ? mergeNuvariEvent(eventData, Events) : Events));
  dispatchIfThere(HomeActions.hotelData(hotelData ? mergeNuvariHotel(hotelData, Hotels) : Hotels));
}

/** Whether the booking engine lists a booking of this reference. */
export async function hasBooking(reference: string) {
  const { result } = await engine.sendRequest<EngineHistory>('GetNuvariTicket', await historyRequest());
  const { Events = [], Hotels = [] } = result?.[0] ?? {};
  return [...Events, ...Hotels].some(({ RefNo }) => RefNo?.trim() === reference);
}

type TicketMerge<Ticket> = (held: TripEvent[], tickets: Ticket[], otcid: string) => TripEvent[];

const ticketStep =
  <Ticket>(procedure: string, merge: TicketMerge<Ticket>) =>
  async (dispatch: Dispatch, ocuid: string) => {
    const dispatchIfThere = dispatchForThisSignIn(dispatch);
    const answer = await answerOrNothing(
      dispatchIfThere,
      engine.sendRequest<Ticket[]>(procedure, await historyRequest()),
    );
    if (!answer) return;
    await pause(TICKET_DELAY);
    countSteps(dispatchIfThere, 1);
    if (!isTrue(answer.success)) return;
    const held = store.getState().home.eventData ?? [];
    dispatchIfThere(HomeActions.eventData(merge(held, answer.result ?? [], ocuid)));
  };

export const GET_EPOSTICKET = ticketStep<EposTicket>('GetEPOSTicket', mergeEPOSHistory);
export const GET_TTSTICKET = ticketStep<TtsTicket>('GetTTSTicket', mergeTTSHistory);

export async function GET_VHPMSBOOKING(dispatch: Dispatch, memberid: string, ocuidFailed: boolean) {
  const dispatchIfThere = dispatchForThisSignIn(dispatch);
  const answer = await answerOrNothing(
    dispatchIfThere,
    hotelSystem.sendRequest<TripHotel[]>('GetAllBookedRoomInfo', await hotelRequest(memberid)),
  );
  if (!answer) return;
  await pause(HOTEL_DELAY);
  countSteps(dispatchIfThere, ocuidFailed ? ALL_STEPS : 1);
  if (!isTrue(answer.success)) return;
  const reservations = answer.result ?? [];
  const held = store.getState().home.hotelData;
  dispatchIfThere(
    HomeActions.hotelData(
      held
        ? mapReservationsToGtdFolios(held, reservations, reportMissingStay)
        : sortVHPMSBooking(reservations),
    ),
  );
}

/** The earlier load, in one result. */
export async function GET_MYTRIPS(dispatch: Dispatch, memberid: string) {
  const dispatchIfThere = dispatchForThisSignIn(dispatch);
  try {
    const history = await engine.sendRequest<EngineHistory>(
      'GetValidTransactionHistoryWithSessionID',
      await historyRequest(),
    );
    const bookings = history.result?.[0];
    if (!bookings) return;
    const rooms = await hotelSystem.sendRequest<TripHotel[]>(
      'GetBookedRoomInfo',
      await hotelRequest(memberid),
    );
    const { Events = [], Hotels: stays = [] } = bookings;
    const Hotels = isTrue(rooms.success)
      ? mapReservationsToGtdFolios(stays, rooms.result ?? [], reportMissingStay)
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
    folioIds.includes(String(stay.FolioID ?? '')) ? { ...stay, CheckedIn: true } : stay;
  dispatch(HomeActions.hotelData(held.map(mark)));
}
