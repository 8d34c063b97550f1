/*
 * Holds what is gathered while one stay is checked in: its guests, taxes, assigned room, chosen
 * requests and merged folios. Most actions simply replace one field through a shared helper,
 * without checking the value. Opening a stay is what keeps two stays apart: a change of folio
 * drops the working data, while the checked-in room and the payments by folio are carried over. A
 * sign-out or an expired session empties everything, the payments included.
 */
import { createReducer } from '@reduxjs/toolkit';
import { createActions, typesOf } from './actions';
import type {
  AssignedRoomData,
  CheckedInRoomData,
  CheckinGuest,
  CheckinReservation,
  HotelTaxItem,
  RoomFeatureOption,
} from './checkinRecords';
import { resetWhenSignedOut } from './signedOut';

/** Whether the charges of a stay are paid; "unclear" when the money may have been taken. */
export type StayPayment = 'paid' | 'unclear';

export type CheckinState = {
  guestInfo: CheckinGuest[];
  tourismTaxInfo: HotelTaxItem | null;
  sustainabilityChargeInfo: HotelTaxItem | null;
  /** The answer of the last room assignment or release. */
  assignedRoomData: AssignedRoomData | null;
  checkinRoomData: CheckinReservation | null;
  specialRequestData: RoomFeatureOption[];
  isRoomAvailable: boolean;
  /** The folios of a merged stay, joined by commas; null or "" when nothing is merged. */
  reservationNoList: string | null;
  isMainGuest: boolean;
  refreshPage: boolean;
  checkinFolioInfo: CheckedInRoomData | null;
  updateGuestError: boolean;
  /** By folio. A stay that owes its charges has none. */
  stayPayments: Partial<Record<string, StayPayment>>;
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
  stayPayments: {},
};

export const CheckinActions = createActions({
  updateGuestInfo: (result: CheckinGuest[]) => ({ result }),
  getTourismTaxInfo: (result: HotelTaxItem | null) => ({ result }),
  getSustainabilityChargeInfo: (result: HotelTaxItem | null) => ({ result }),
  roomSearchAndAssignWithMiwaUpd: (result: AssignedRoomData | null) => ({ result }),
  roomUnassignWithMiwaUpd: (result: AssignedRoomData | null) => ({ result }),
  /** Whatever was chosen, assigned or charged for another stay is forgotten. */
  openStay: (result: CheckinReservation) => ({ result }),
  // Replaces only the reservation record. Unlike `openStay` it clears nothing that belongs to
  // another folio, so moving to a different stay has to go through `openStay`.
  setCheckinRoomData: (result: CheckinReservation | null) => ({ result }),
  setSpecialRequestData: (result: RoomFeatureOption[]) => ({ result }),
  setRoomAvailability: (result: boolean) => ({ result }),
  setGuestInfo: (result: CheckinGuest[]) => ({ result }),
  setIsMainGuest: (result: boolean) => ({ result }),
  setReservationNoList: (reservationNoList: string | null) => ({ reservationNoList }),
  setRefreshPage: (result: boolean) => ({ result }),
  removeReservationList: () => ({}),
  setCheckinFolioInfo: (result: CheckedInRoomData | null) => ({ result }),
  setUpdateGuestError: (result: boolean) => ({ result }),
  setStayPayments: (result: CheckinState['stayPayments']) => ({ result }),
  logout: () => ({}),
});

export const checkinReducer = createReducer(initialState, (builder) => {
  // Registers a case that puts the action's `result` into one field and leaves the rest alone. It
  // reads `result` by name, so a creator whose payload has another key, such as
  // `setReservationNoList`, needs a case of its own. `Value` is inferred from the creator and not
  // tied to the field's type, so the pairs below must be matched by hand.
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
  // An assignment and a release write the same field and replace it whole, so charges of an
  // earlier assignment stay only if the new answer repeats them.
  sets(CheckinActions.roomSearchAndAssignWithMiwaUpd, 'assignedRoomData');
  sets(CheckinActions.roomUnassignWithMiwaUpd, 'assignedRoomData');
  sets(CheckinActions.setCheckinRoomData, 'checkinRoomData');
  sets(CheckinActions.setSpecialRequestData, 'specialRequestData');
  sets(CheckinActions.setRoomAvailability, 'isRoomAvailable');
  sets(CheckinActions.setIsMainGuest, 'isMainGuest');
  sets(CheckinActions.setRefreshPage, 'refreshPage');
  sets(CheckinActions.setCheckinFolioInfo, 'checkinFolioInfo');
  sets(CheckinActions.setUpdateGuestError, 'updateGuestError');
  sets(CheckinActions.setStayPayments, 'stayPayments');
  builder
    .addCase(CheckinActions.openStay, (state, { result }) => {
      const { checkinRoomData, checkinFolioInfo, stayPayments } = state;
      // The same folio keeps all that was gathered and only renews the reservation. With folio "A"
      // held, opening "B" starts from the initial state; so does the first stay opened, as a null
      // reservation has no folio to match. `stayPayments` must survive the change, or a stay that
      // was already paid would look as if it still owed its charges.
      const kept =
        checkinRoomData?.FolioID === result.FolioID
          ? state
          : { ...initialState, checkinFolioInfo, stayPayments };
      return { ...kept, checkinRoomData: result };
    })
    .addCase(CheckinActions.setReservationNoList, (state, { reservationNoList }) => ({
      ...state,
      reservationNoList,
    }))
    .addCase(CheckinActions.removeReservationList, (state) => ({ ...state, reservationNoList: '' }));
  // Redux Toolkit wants every case added before the first matcher, so new cases belong above this
  // call.
  resetWhenSignedOut(builder, initialState);
});

export const CheckinTypes = typesOf(CheckinActions);
