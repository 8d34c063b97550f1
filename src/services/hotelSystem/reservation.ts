import type { Dispatch } from '@reduxjs/toolkit';
import { IN_HOUSE_STATUS, RESERV_STATUS } from '../../constants/checkinCodes';
import type { CheckinReservation } from '../../store/checkinRecords';
import { CheckinActions } from '../../store/checkinSlice';
import { readEngineDate } from '../../utils/dates/bookingDates';
import { plain } from '../../utils/requests/plainValues';
import type { CheckInItem } from '../../utils/trips/tripItems';
import { askForResult, dispatchForThisStay } from './client';

/** Tells the system which stay an operation is about. */
export const stayKey = ({ PropertyCode, FolioID }: Pick<CheckinReservation, 'PropertyCode' | 'FolioID'>) => ({
  propertyCode: PropertyCode,
  reservationNo: FolioID,
});

/** The system's form of a date and time: local, without a zone. "" when there is none. */
export const pmsDateTime = (text: string | undefined) =>
  readEngineDate(text)?.format('YYYY-MM-DDTHH:mm:ss') ?? '';

/** Makes a stay the one that is being checked in: call this before anything else of a check-in. */
export const openStay = (dispatch: Dispatch, reservation: CheckinReservation) =>
  dispatch(CheckinActions.openStay(reservation));

export const SET_CHECKIN_ROOM_DATA = (dispatch: Dispatch, item: CheckInItem) =>
  openStay(dispatch, {
    PropertyCode: item.PropertyCode ?? '',
    FolioID: item.FolioID ?? '',
    BookingDateTime: pmsDateTime(item.bookingDate),
    CheckInDateTime: pmsDateTime(item.checkInDate),
    CheckOutDateTime: pmsDateTime(item.checkOutDate),
    RoomType: item.roomTypeCode ?? '',
    hotelName: item.header,
    roomTypeName: item.roomType,
  });

/** Each value is one of the codes in `constants/checkinCodes`. */
export type PmsReservationStatus = {
  ResvStatus?: string;
  InHouseStatus?: string;
  RoomTypeCode?: string;
  HKStatus?: string;
  PreassignRoom?: string;
};

/** Guaranteed, and not begun yet. */
export const isEligibleForCheckIn = ({ ResvStatus, InHouseStatus }: PmsReservationStatus) =>
  ResvStatus === RESERV_STATUS.GTD && InHouseStatus === IN_HOUSE_STATUS.RESERVED;

/** With `shouldUpdate` the store's stay takes over what the answer tells of its room. */
export async function GET_RESERVATION(
  dispatch: Dispatch,
  reservation: CheckinReservation,
  shouldUpdate: boolean,
) {
  const write = dispatchForThisStay(dispatch);
  const status = plain<PmsReservationStatus>(await askForResult('GetReservation', stayKey(reservation)));
  if (shouldUpdate)
    write(
      CheckinActions.setCheckinRoomData({
        ...reservation,
        RoomType: status.RoomTypeCode ?? reservation.RoomType,
        HKStatus: status.HKStatus,
        PreassignRoom: status.PreassignRoom,
      }),
    );
  return status;
}

/** Tells the first step to load its guests again. */
export const SET_REFRESH_PAGE = (dispatch: Dispatch, shouldRefresh: boolean) =>
  dispatch(CheckinActions.setRefreshPage(shouldRefresh));
