import type { Dispatch } from '@reduxjs/toolkit';
import type { AssignedRoomData, CheckinReservation, RoomFeatureOption } from '../../store/checkinRecords';
import { CheckinActions } from '../../store/checkinSlice';
import { plain, plainRows } from '../../utils/requests/plainValues';
import { forThisSignIn } from '../../utils/waiting/currentSignIn';
import {
  ask,
  askForResult,
  cardTypeOfMember,
  dispatchForThisStay,
  hasSucceeded,
  inTurn,
  order,
  pmsMessageText,
} from './client';
import type { MergedStay } from './multiNight';
import { stayKey } from './reservation';
import { paymentOf } from './stayPayments';

const daysOf = ({ CheckInDateTime, CheckOutDateTime }: CheckinReservation) => ({
  arrivalDate: CheckInDateTime,
  departureDate: CheckOutDateTime,
});

/** What the room type offers on request, with its price in points. */
export async function GET_ROOM_FEATURE(reservation: CheckinReservation): Promise<RoomFeatureOption[]> {
  const result = await askForResult('GetRoomFeature', {
    propertyCode: reservation.PropertyCode,
    roomTypeCode: reservation.RoomType,
    ...daysOf(reservation),
    roomFeatureCode: '',
    cardTypeCode: cardTypeOfMember(),
  });
  const options = plainRows<RoomFeatureOption>((result as { DataDetail?: unknown }).DataDetail);
  return options.map((option) => ({
    ...option,
    VpAmount: String(Number.parseInt(option.Amount, 10) || 0),
  }));
}

/** Whether a room of the type is free now; the message tells why not. */
export async function GET_ROOM_AVAILABLILITY({
  PropertyCode,
  RoomType,
}: Pick<CheckinReservation, 'PropertyCode' | 'RoomType'>) {
  const answer = await ask('GetRoomAvailablility', { propertyCode: PropertyCode, roomTypeList: RoomType });
  const isAvailable = hasSucceeded(answer);
  return { isAvailable, selectedMsg: isAvailable ? '' : pmsMessageText(answer) };
}

/** After a release there is neither a room nor a charge for it. */
const RELEASED: AssignedRoomData = { RoomNo: '' };
/** For a check-in that goes on without a room. */
export const NO_ROOM: AssignedRoomData = {
  EarlyCheckInCharge: { Amount: 0, RequestCode: '' },
  EarlyCheckInVpCharge: 0,
};

export async function ROOM_UNASSIGN_WITH_MIWA_UPD(dispatch: Dispatch, reservation: CheckinReservation) {
  const write = dispatchForThisStay(dispatch);
  await order('RoomUnAssignWithMiwaUpd', stayKey(reservation));
  write(CheckinActions.roomUnassignWithMiwaUpd(RELEASED));
}

async function MULTINIGHT_ROOM_UNASSIGNMENT_WITH_UPDATE_MIWA(dispatch: Dispatch, stay: MergedStay) {
  const write = dispatchForThisStay(dispatch);
  await order('MultiNightRoomUnAssignmentWithUpdateMIWA', {
    ...stayKey(stay),
    reservationNoList: stay.reservationNoList,
  });
  write(CheckinActions.roomUnassignWithMiwaUpd(RELEASED));
}

/** For a turn that has begun. Once money was taken for it, the room stays the guest's. */
async function giveRoomBack(write: Dispatch, stay: MergedStay) {
  if (paymentOf(stay)) return;
  if (stay.reservationNoList) await MULTINIGHT_ROOM_UNASSIGNMENT_WITH_UPDATE_MIWA(write, stay);
  await ROOM_UNASSIGN_WITH_MIWA_UPD(write, stay);
}

/** Gives the room back: that of the merged stays first, when there are any. */
export async function UNASSIGN_ROOM(dispatch: Dispatch, stay: MergedStay) {
  const write = dispatchForThisStay(dispatch);
  await inTurn(() => giveRoomBack(write, stay));
}

type Charge = AssignedRoomData['EarlyCheckInCharge'];

/** Of several rows the first one is the charge. */
export function readCharge(rows: unknown): Charge {
  const [row] = plainRows<NonNullable<Charge>>(rows);
  return row && { ...row, Amount: Number(row.Amount) || 0 };
}

async function MULTINIGHT_ROOM_ASSIGNMENT_WITH_UPDATE_MIWA(
  { PropertyCode }: CheckinReservation,
  reservationNoList: string,
  roomNo: string | undefined,
) {
  await order('MultiNightRoomAssignmentWithUpdateMIWA', {
    propertyCode: PropertyCode,
    reservationNoList,
    roomNo,
  });
}

/**
 * Assigns a room with the chosen features, and the same one to the stays that were merged with this one. When
 * these can't have it, or nobody wants it any more, the room is given back in the same turn: the next one may be the
 * search that begins when the guest comes back.
 */
export async function ROOM_SEARCH_AND_ASSIGN_WITH_MIWA_UPD(
  dispatch: Dispatch,
  reservation: CheckinReservation,
  features: readonly Pick<RoomFeatureOption, 'RoomFeatureCode'>[],
  reservationNoList?: string | null,
  isWanted = () => true,
) {
  const write = dispatchForThisStay(dispatch);
  const isStillSignedIn = forThisSignIn();

  const assign = async () => {
    const result = await askForResult('RoomSearchAndAssignWithMiwaUpd', {
      ...stayKey(reservation),
      ...daysOf(reservation),
      roomFeatureList: features.map(({ RoomFeatureCode }) => RoomFeatureCode).join(','),
      cardTypeCode: cardTypeOfMember(),
    });
    const room = plain<AssignedRoomData>(result);
    const EarlyCheckInCharge = readCharge(room.EarlyCheckInCharge);
    write(
      CheckinActions.roomSearchAndAssignWithMiwaUpd({
        ...room,
        EarlyCheckInCharge,
        EarlyCheckInVpCharge: EarlyCheckInCharge?.Amount,
        PreassignCharge: readCharge(room.PreassignCharge),
      }),
    );
    if (!reservationNoList) return;
    try {
      await MULTINIGHT_ROOM_ASSIGNMENT_WITH_UPDATE_MIWA(reservation, reservationNoList, room.RoomNo);
    } catch (error) {
      await giveRoomBack(write, reservation).catch(() => undefined);
      throw error;
    }
  };

  await inTurn(async () => {
    try {
      await assign();
    } finally {
      if (!isWanted() && isStillSignedIn())
        await giveRoomBack(write, { ...reservation, reservationNoList }).catch(() => undefined);
    }
  });
}

export const SET_SPECIAL_REQUEST_DATA = (dispatch: Dispatch, options: RoomFeatureOption[]) =>
  dispatch(CheckinActions.setSpecialRequestData(options));

export const SET_ROOM_AVAILABILITY = (dispatch: Dispatch, isAvailable: boolean) =>
  dispatch(CheckinActions.setRoomAvailability(isAvailable));

export const SET_ROOM_SEARCH_AND_ASSIGN = (dispatch: Dispatch, room: AssignedRoomData) =>
  dispatch(CheckinActions.roomSearchAndAssignWithMiwaUpd(room));
