import { createReducer } from '@reduxjs/toolkit';
import { createActions, typesOf } from './actions';
import { resetWhenSignedOut } from './signedOut';

export type CheckinState = {
  guestInfo: unknown[];
  tourismTaxInfo: unknown;
  sustainabilityChargeInfo: unknown;
  /** The answer of the last room assignment or release. */
  assignedRoomData: unknown;
  checkinRoomData: unknown;
  specialRequestData: unknown[];
  isRoomAvailable: boolean;
  reservationNoList: unknown;
  isMainGuest: boolean;
  refreshPage: boolean;
  checkinFolioInfo: unknown;
  updateGuestError: boolean;
};

const initialState: CheckinState = {
  guestInfo: [],
  tourismTaxInfo: null,
  sustainabilityChargeInfo: null,
  assignedRoomData: null,
  checkinRoomData: null,
  specialRequestData: [],
  isRoomAvailable: false,
  reservationNoList: null,
  isMainGuest: false,
  refreshPage: false,
  checkinFolioInfo: null,
  updateGuestError: false,
};

export const CheckinActions = createActions({
  updateGuestInfo: (result: unknown[]) => ({ result }),
  getTourismTaxInfo: (result: unknown) => ({ result }),
  getSustainabilityChargeInfo: (result: unknown) => ({ result }),
  roomSearchAndAssignWithMiwaUpd: (result: unknown) => ({ result }),
  roomUnassignWithMiwaUpd: (result: unknown) => ({ result }),
  setCheckinRoomData: (result: unknown) => ({ result }),
  setSpecialRequestData: (result: unknown[]) => ({ result }),
  setRoomAvailability: (result: boolean) => ({ result }),
  setGuestInfo: (result: unknown[]) => ({ result }),
  setIsMainGuest: (result: boolean) => ({ result }),
  setReservationNoList: (reservationNoList: unknown) => ({ reservationNoList }),
  setRefreshPage: (result: boolean) => ({ result }),
  removeReservationList: () => ({}),
  setCheckinFolioInfo: (result: unknown) => ({ result }),
  setUpdateGuestError: (result: boolean) => ({ result }),
  logout: () => ({}),
});

export const checkinReducer = createReducer(initialState, (builder) => {
  const sets = <Value>(
    creator: { (...values: never[]): { type: string; result: Value }; type: string },
    field: keyof CheckinState,
  ) =>
    builder.addCase(creator.type, (state, action) => ({
      ...state,
      [field]: (action as { type: string; result: Value }).result,
    }));

  sets(CheckinActions.updateGuestInfo, 'guestInfo');
  sets(CheckinActions.setGuestInfo, 'guestInfo');
  sets(CheckinActions.getTourismTaxInfo, 'tourismTaxInfo');
  sets(CheckinActions.getSustainabilityChargeInfo, 'sustainabilityChargeInfo');
  sets(CheckinActions.roomSearchAndAssignWithMiwaUpd, 'assignedRoomData');
  sets(CheckinActions.roomUnassignWithMiwaUpd, 'assignedRoomData');
  sets(CheckinActions.setCheckinRoomData, 'checkinRoomData');
  sets(CheckinActions.setSpecialRequestData, 'specialRequestData');
  sets(CheckinActions.setRoomAvailability, 'isRoomAvailable');
  sets(CheckinActions.setIsMainGuest, 'isMainGuest');
  sets(CheckinActions.setRefreshPage, 'refreshPage');
  sets(CheckinActions.setCheckinFolioInfo, 'checkinFolioInfo');
  sets(CheckinActions.setUpdateGuestError, 'updateGuestError');
  builder
    .addCase(CheckinActions.setReservationNoList, (state, { reservationNoList }) => ({
      ...state,
      reservationNoList,
    }))
    .addCase(CheckinActions.removeReservationList, (state) => ({ ...state, reservationNoList: '' }));
  resetWhenSignedOut(builder, initialState);
});

export const CheckinTypes = typesOf(CheckinActions);
