import type { Dispatch } from '@reduxjs/toolkit';
import type { CheckedInRoomData, CheckinReservation } from '../../store/checkinRecords';
import { CheckinActions } from '../../store/checkinSlice';
import { toResortTime } from '../../utils/dates/resortDay';
import { plain } from '../../utils/requests/plainValues';
import { CredentialCache } from '../credentialCache';
import { ask, cardTypeOfMember, hasSucceeded, inTurn, order } from './client';
import { stayKey } from './reservation';
import { readCharge } from './rooms';

/** Says whether the guest wants to be checked in automatically once the room is free. */
export async function UPDATE_CHECK_IN_STATUS(requestAutoCheckIn: boolean, reservationNo: string) {
  await inTurn(() => order('UpdateCheckInStatus', { requestAutoCheckIn, reservationNo }));
}

export async function CHECK_IN_GUEST(reservation: CheckinReservation) {
  await inTurn(() =>
    order('CheckInGuest', {
      ...stayKey(reservation),
      settlementCode: 'CA',
      creditLimit: '-1',
      creditCardNo: '',
      expiryDate: '',
      settlementRemark: '',
      arCode: '',
      postingFrequency: '',
    }),
  );
}

const ROOM_FIELDS = {
  HotelName: 'HotelName',
  RoomTypeName: 'RoomTypeName',
  RoomTypeCode: 'RoomTypeCode',
  RoomNo: 'RoomNumber',
  Tower: 'RoomTowerName',
  Floor: 'RoomFloorCode',
} as const;

/** The room of a stay, from what the system answers about its check-in. */
export function toCheckedInRoom(result: unknown): CheckedInRoomData {
  const { RoomData, ...stay } = plain<
    Record<keyof CheckedInRoomData, string> & { RoomData?: Record<string, string> }
  >(result);
  const EarlyCheckInCharge = readCharge(stay.EarlyCheckInCharge);
  const room = Object.fromEntries(
    Object.entries(ROOM_FIELDS).map(([field, name]) => [field, RoomData?.[name] ?? '']),
  ) as Record<keyof typeof ROOM_FIELDS, string>;
  return {
    PropertyCode: stay.PropertyCode ?? '',
    FolioID: stay.FolioID ?? '',
    CheckInDateTime: toResortTime(stay.CheckInDateTime),
    CheckOutDateTime: toResortTime(stay.CheckOutDateTime),
    BookingDateTime: toResortTime(stay.BookingDateTime),
    RoomAssignedDateTime: toResortTime(stay.RoomAssignedDateTime),
    ...room,
    GuestNames: stay.GuestNames,
    EarlyCheckInCharge,
    EarlyCheckInVpCharge: EarlyCheckInCharge?.Amount,
    ServiceCounter: stay.ServiceCounter,
    ServerTime: Number.parseInt(stay.ServerTime, 10),
  };
}

/** The room of a stay that is checked in. Null when the system has none to tell: the stay isn't checked in. */
export async function GET_CHECKIN_FOLIO_INFO(reservationNo: string): Promise<CheckedInRoomData | null> {
  const answer = await ask('GetCheckedInFolioInfo', {
    // This procedure knows the member by the session.
    memberid: await CredentialCache.getLoggedInSessionId(),
    cardTypeCode: cardTypeOfMember(),
    reservationNo,
  });
  return hasSucceeded(answer) && answer.result ? toCheckedInRoom(answer.result) : null;
}

/** For the confirmation, which shows this room: call it as that opens, as an answer may come too late. */
export const SET_CHECKIN_FOLIO_INFO = (dispatch: Dispatch, room: CheckedInRoomData) =>
  dispatch(CheckinActions.setCheckinFolioInfo(room));

export async function CHECK_OUT_GUEST(propertyCode: string, reservationNo: string, roomNo: string) {
  await order('CheckOutGuest', { propertyCode, reservationNo, roomNo });
}
