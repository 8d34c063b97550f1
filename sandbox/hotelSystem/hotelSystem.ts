/*
 * Binds the procedure names that callers send to the functions that answer them, and exports the
 * result as one adapter. The names must keep their exact spelling, since a call finds its function
 * by name. Some names share a function: the tax procedures for one stay and for several nights
 * both lead to getTaxes, so a change there reaches both. The whole table goes through
 * withPresentStays, which puts the same step before each answer.
 */
import type { Adapter } from '../adapter';
import { bringUpToDate } from '../engine/tripHistory';
import {
  createTransaction,
  getPaymentModes,
  getTaxes,
  getTourismTax,
  payWithPoints,
  postPayment,
  updateTransaction,
} from './charges';
import {
  checkInGuest,
  checkOutGuest,
  getCheckedInRoom,
  getCheckInStatus,
  requestAutoCheckIn,
} from './checkIn';
import {
  assignMergedRooms,
  breakStays,
  getMultiNightInfo,
  mergeStays,
  unassignMergedRooms,
} from './multiNight';
import { getBookedRooms, getGuests, getMainGuestStatus, getReservation, updateGuests } from './reservations';
import { getMobileKey, noteDoorOpening, validateQrCode } from './roomKey';
import { getRoomAvailability, getRoomFeatures, searchRoom, unassignRoom } from './rooms';

/** The system knows a stay as soon as it is paid. */
const withPresentStays = (procedures: NonNullable<Adapter['procedures']>): Adapter['procedures'] =>
  Object.fromEntries(
    Object.entries(procedures).map(([name, answer]) => [
      name,
      (call) => {
        // Must run before the answer, because the functions behind it look the member's stays up
        // and would miss one that was booked since the last call. Being in the wrapper, it also
        // covers procedures that are added to the table later.
        bringUpToDate(call.member);
        return answer(call);
      },
    ]),
  );

/** The hotels' own system: reservations, rooms, check-in and room keys. */
export const hotelSystemAdapter: Adapter = {
  name: 'vhpmsAdapter',
  procedures: withPresentStays({
    GetAllBookedRoomInfo: getBookedRooms,
    GetBookedRoomInfo: getBookedRooms,

    GetReservation: getReservation,
    CheckMainGuestCheckedIn: getMainGuestStatus,
    GetGuestInfo: getGuests,
    UpdateGuestInfo: updateGuests,

    GetMultiNightInfo: getMultiNightInfo,
    MergeMultiNight: mergeStays,
    BreakMultiNight: breakStays,
    MultiNightRoomAssignmentWithUpdateMIWA: assignMergedRooms,
    MultiNightRoomUnAssignmentWithUpdateMIWA: unassignMergedRooms,

    GetRoomFeature: getRoomFeatures,
    GetRoomAvailablility: getRoomAvailability,
    RoomSearchAndAssignWithMiwaUpd: searchRoom,
    RoomUnAssignWithMiwaUpd: unassignRoom,

    GetHotelTaxInfo: getTaxes,
    GetMultiNightHotelTaxInfo: getTaxes,
    GetTourismTaxInfo: getTourismTax,
    GetMultiNightTourismTaxInfo: getTourismTax,
    GetPaymentModes: getPaymentModes,
    CreateAndCheckTransactionRecord: createTransaction,
    UpdateTransactionRecord: updateTransaction,
    PostFITAdvPaymentWithRoomReq: postPayment,
    DeductPrepaidCreditByLocation: payWithPoints,

    UpdateCheckInStatus: requestAutoCheckIn,
    CheckInGuest: checkInGuest,
    GetCheckedInFolioInfo: getCheckedInRoom,
    GetCheckInStatus: getCheckInStatus,
    CheckOutGuest: checkOutGuest,

    ValidateQrCode: validateQrCode,
    GetMobileKey: getMobileKey,
    DoorUnlockNotify: noteDoorOpening,
  }),
};
