import type { Dispatch } from '@reduxjs/toolkit';
import type { CheckedInRoomData } from '../../store/checkinRecords';
import { type CheckInStatusFlags, DigitalKeyActions } from '../../store/digitalKeySlice';
import { store } from '../../store/store';
import { isTrue } from '../../utils/isTrue';
import { dispatchForThisSignIn } from '../../utils/waiting/currentSignIn';
import { CredentialCache } from '../credentialCache';
import { markCheckedIn } from '../myTrips';
import { toCheckedInRoom } from './checkIn';
import { ask, cardTypeOfMember, hasSucceeded } from './client';

export const SET_CHECKIN_ROOM_DATA_DK = (dispatch: Dispatch, room: CheckedInRoomData) =>
  dispatch(DigitalKeyActions.setCheckinRoomDataDk(room));

export const SET_CHECK_IN_STATUS = (dispatch: Dispatch, flags: CheckInStatusFlags) =>
  dispatch(DigitalKeyActions.setCheckInStatus(flags));

/** Flips the store's flag. */
export const SET_DIGITAL_KEY_TAB_PRESSED = (dispatch: Dispatch) =>
  dispatch(DigitalKeyActions.setDigitalKeyTabPressed());

export const SET_CURRENT_ACTIVE_TAB = (dispatch: Dispatch, tab: unknown) =>
  dispatch(DigitalKeyActions.setCurrentActiveTab(tab));

export const SET_IS_NAVIGATE_FROM_CHECK_OUT = (dispatch: Dispatch, isFromCheckOut: boolean) =>
  dispatch(DigitalKeyActions.setIsNavigateFromCheckOut(isFromCheckOut));

type StatusResult = Record<string, unknown> & { GuestType?: unknown };

const MAIN_GUESTS = ['MG', 'OG'];

const toFlags = (result: StatusResult): CheckInStatusFlags => ({
  isCheckedIn: isTrue(result.isCheckedIn),
  isRoomAssigned: isTrue(result.isRoomAssigned),
  isQrVerified: isTrue(result.isQrVerified),
  isKeyRetrieved: isTrue(result.isKeyRetrieved),
  isCurrentTimeAfter3pm: isTrue(result.isAfterCheckInTime),
  isMainGuest: MAIN_GUESTS.includes(String(result.GuestType)),
  isCheckOuted: isTrue(result.isCheckedOut),
  isPaying: isTrue(result.isPaying),
  isRequestedAutoCheckIn: isTrue(result.requestedAutoCheckIn),
});

/**
 * Puts into the store where the member's stay stands. A refusal empties that: there is no stay. Fails without an
 * answer that can be read, and the store then stays as it is.
 */
export async function GET_CHECK_IN_STATUS(dispatch: Dispatch) {
  const write = dispatchForThisSignIn(dispatch);
  const answer = await ask<StatusResult>('GetCheckInStatus', {
    sessionId: await CredentialCache.getLoggedInSessionId(),
    cardTypeCode: cardTypeOfMember(),
  });
  if (!hasSucceeded(answer)) return void write(DigitalKeyActions.resetState());
  if (!answer.result) return;

  const room = toCheckedInRoom(answer.result);
  if (!room.EarlyCheckInCharge) throw new Error('The status lacks the charge of an early check-in');
  SET_CHECKIN_ROOM_DATA_DK(write, room);
  const flags = toFlags(answer.result);
  SET_CHECK_IN_STATUS(write, flags);
  // The check-in may have come by itself since My Trips was loaded.
  if (flags.isCheckedIn && !flags.isCheckOuted) markCheckedIn(write, [room.FolioID]);
}

/** The key has just come to this phone, so the guest sees it even if the hotels' system can't be asked again. */
export const noteKeyRetrieved = (dispatch: Dispatch) =>
  SET_CHECK_IN_STATUS(dispatch, {
    ...store.getState().digitalKey.checkInStatus,
    isQrVerified: true,
    isKeyRetrieved: true,
  });
