import type { Dispatch } from '@reduxjs/toolkit';
import { type AdapterParams, MfpAdapterRequest } from '../../api/mfpAdapterRequest';
import i18n, { inLanguage } from '../../i18n/i18n';
import { store } from '../../store/store';
import { isTrue } from '../../utils/isTrue';
import { dispatchForThisSignIn } from '../../utils/waiting/currentSignIn';
import { memberQueue } from '../../utils/waiting/memberQueue';

/*
 * The hotels' own system (PMS), for online check-in and the room key. Each of its operations has one function
 * in this folder, under the name that the app has always used. An operation gives plain typed values, and fails
 * with a `HotelSystemError` only, whose message is ready to be shown.
 */

const hotelSystem = new MfpAdapterRequest('vhpmsAdapter');

export class HotelSystemError extends Error {
  constructor(
    message: string,
    /** No answer came: what was asked may have been done all the same. */
    readonly isUnanswered = false,
    /** For the alert's title, where the operation has one. */
    readonly title = '',
  ) {
    super(message);
  }
}

/** The message of whatever was thrown, for an alert. */
export const failureText = (error: unknown) =>
  (error instanceof HotelSystemError && error.message) || i18n.t('auth.went_wrong');

/** Whether the system may have done what it was asked, although it didn't answer. */
export const isUnanswered = (error: unknown) => error instanceof HotelSystemError && error.isUnanswered;

type Message = string | { en?: string; zh?: string } | null;
export type HotelAnswer<Result = unknown> = {
  isSuccessful?: unknown;
  success?: unknown;
  result?: Result;
  msg?: Message;
  msgZH?: string;
  code?: string | number;
  /** The rows of the payment modes stand beside the result. */
  paymentModes?: unknown;
};

/** The system's words in the shown language; "" when it has none. */
export function pmsMessageText({ msg, msgZH }: HotelAnswer) {
  const { en, zh } = typeof msg === 'object' && msg ? msg : { en: msg, zh: undefined };
  return inLanguage(en, zh || msgZH || en) || '';
}

export const refusal = (answer: HotelAnswer) => new HotelSystemError(pmsMessageText(answer));

const noAnswer = () => new HotelSystemError(i18n.t('auth.went_wrong'), true);

/** The member's type of card, as far as the app knows it now: the member system's word before the booking engine's. */
export function cardTypeOfMember() {
  const { user, home } = store.getState();
  return user.customerdetails.REPORT?.CustomerTypeCode || home.cardtypecode || '';
}

/** Sends a request and gives the answer as it came, refusals included. */
export async function ask<Result = unknown>(
  procedure: string,
  request: AdapterParams,
  adapter = hotelSystem,
): Promise<HotelAnswer<Result>> {
  try {
    return (await adapter.sendRequest<Result>(procedure, request)) as HotelAnswer<Result>;
  } catch {
    throw noAnswer();
  }
}

export const hasSucceeded = ({ success, isSuccessful = true }: HotelAnswer) =>
  isTrue(success) && isTrue(isSuccessful);

/** For operations that only have to work. */
export async function order<Result = unknown>(procedure: string, request: AdapterParams) {
  const answer = await ask<Result>(procedure, request);
  if (!hasSucceeded(answer)) throw refusal(answer);
  return answer;
}

/**
 * For whatever changes a stay: its rooms, its guests, the stays that it is merged with, and how it is checked in. Pages
 * don't wait for that when they close, and a late change would undo the guest's next one.
 */
export const inTurn = memberQueue();

/** For operations whose result counts, whatever the answer says besides. */
export async function askForResult(procedure: string, request: AdapterParams) {
  const answer = await ask(procedure, request);
  if (!answer.result) throw refusal(answer);
  return answer.result;
}

/**
 * For answers that write the store: silent once the member has gone or another stay is being checked in, so
 * that a late answer doesn't mix two stays.
 */
export function dispatchForThisStay(dispatch: Dispatch): Dispatch {
  const dispatchIfThere = dispatchForThisSignIn(dispatch);
  const heldFolio = () => store.getState().checkin.checkinRoomData?.FolioID;
  const folio = heldFolio();
  return ((action: never) =>
    heldFolio() === folio ? dispatchIfThere(action) : action) as unknown as Dispatch;
}
