import { createReducer } from '@reduxjs/toolkit';
import { createActions, typesOf } from './actions';
import type { CheckedInRoomData } from './checkinRecords';
import { resetWhenSignedOut } from './signedOut';

/** Where the member's stay stands. */
export type CheckInStatusFlags = {
  isCheckedIn: boolean;
  isRoomAssigned: boolean;
  /** The key was activated with the code that the hotel shows. */
  isQrVerified: boolean;
  /** The key was handed out to a phone. */
  isKeyRetrieved: boolean;
  /** The hotel's check-in time has passed, whatever the phone's clock says. */
  isCurrentTimeAfter3pm: boolean;
  /** False for those who share the main guest's room. */
  isMainGuest: boolean;
  isCheckOuted: boolean;
  isPaying: boolean;
  /** The guest wants to be checked in once a room is free. Absent until the hotels' system has answered. */
  isRequestedAutoCheckIn?: boolean;
};

export type DigitalKeyState = {
  /** The stay whose key is shown; null until the hotels' system has told of one. */
  checkinRoomData: CheckedInRoomData | null;
  /** Flips at every press of the key tab, so that the key screen sees each one. */
  digitalKeyTabPressed: boolean;
  currentActiveTab: unknown;
  isNavigateFromCheckOut: boolean;
  checkInStatus: CheckInStatusFlags;
  /** Seconds until the status may be asked for again; 0 when it may. */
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
  setCheckInStatus: (result: CheckInStatusFlags) => ({ result }),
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
