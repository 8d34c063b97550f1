import { createReducer } from '@reduxjs/toolkit';
import { createActions, typesOf } from './actions';
import type { CheckedInRoomData } from './checkinRecords';
import { resetWhenSignedOut } from './signedOut';

export type CheckInStatusFlags = {
  isCheckedIn: boolean;
  isRoomAssigned: boolean;
  isQrVerified: boolean;
  isKeyRetrieved: boolean;
  isCurrentTimeAfter3pm: boolean;
  isMainGuest: boolean;
  isCheckOuted: boolean;
  isPaying: boolean;
};

export type DigitalKeyState = {
  /** The reservation whose key is shown. */
  checkinRoomData: CheckedInRoomData | null;
  /** Flips at every press of the key tab, so that the key screen sees each one. */
  digitalKeyTabPressed: boolean;
  currentActiveTab: unknown;
  isNavigateFromCheckOut: boolean;
  checkInStatus: Partial<CheckInStatusFlags>;
  /** Seconds of the running status countdown; 0 when it is stopped. */
  checkInStatusIntervalSec: number;
};

const initialState: DigitalKeyState = {
  checkinRoomData: null,
  digitalKeyTabPressed: false,
  currentActiveTab: null,
  isNavigateFromCheckOut: false,
  checkInStatus: {
    isCheckedIn: false,
    isRoomAssigned: false,
    isQrVerified: false,
    isKeyRetrieved: false,
    isCurrentTimeAfter3pm: false,
    isMainGuest: false,
    isCheckOuted: false,
    isPaying: false,
  },
  checkInStatusIntervalSec: 0,
};

export const DigitalKeyActions = createActions({
  resetState: () => ({}),
  setCheckinRoomDataDk: (result: CheckedInRoomData | null) => ({ result }),
  setDigitalKeyTabPressed: (result?: unknown) => ({ result }),
  setCurrentActiveTab: (result: unknown) => ({ result }),
  setIsNavigateFromCheckOut: (result: boolean) => ({ result }),
  setCheckInStatus: (result: Partial<CheckInStatusFlags>) => ({ result }),
  startCountDown: (result: number) => ({ result }),
  stopCountDown: (result?: unknown) => ({ result }),
  clearCheckInStatus: () => ({}),
  logout: () => ({}),
});

export const digitalKeyReducer = createReducer(initialState, (builder) => {
  builder
    .addCase(DigitalKeyActions.resetState, () => initialState)
    .addCase(DigitalKeyActions.clearCheckInStatus, () => initialState)
    .addCase(DigitalKeyActions.setCheckinRoomDataDk, (state, { result }) => ({
      ...state,
      checkinRoomData: result,
    }))
    .addCase(DigitalKeyActions.setDigitalKeyTabPressed, (state) => ({
      ...state,
      digitalKeyTabPressed: !state.digitalKeyTabPressed,
    }))
    .addCase(DigitalKeyActions.setCurrentActiveTab, (state, { result }) => ({
      ...state,
      currentActiveTab: result,
    }))
    .addCase(DigitalKeyActions.setIsNavigateFromCheckOut, (state, { result }) => ({
      ...state,
      isNavigateFromCheckOut: result,
    }))
    .addCase(DigitalKeyActions.setCheckInStatus, (state, { result }) => ({ ...state, checkInStatus: result }))
    .addCase(DigitalKeyActions.startCountDown, (state, { result }) => ({
      ...state,
      checkInStatusIntervalSec: result,
    }))
    .addCase(DigitalKeyActions.stopCountDown, (state) => ({ ...state, checkInStatusIntervalSec: 0 }));
  resetWhenSignedOut(builder, initialState);
});

export const CheckinTypes = typesOf(DigitalKeyActions);
