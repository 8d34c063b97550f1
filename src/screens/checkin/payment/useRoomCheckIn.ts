import { useRef } from 'react';
import { useTranslation } from 'react-i18next';
import { HOUSE_KEEPING_STATUS } from '../../../constants/checkinCodes';
import {
  CHECK_IN_GUEST,
  GET_CHECKIN_FOLIO_INFO,
  SET_CHECKIN_FOLIO_INFO,
} from '../../../services/hotelSystem/checkIn';
import { HotelSystemError, isUnanswered } from '../../../services/hotelSystem/client';
import { isEarlyCheckInOver } from '../../../services/hotelSystem/earlyCheckIn';
import { forgetLeaving } from '../../../services/hotelSystem/queuePlace';
import { GET_RESERVATION } from '../../../services/hotelSystem/reservation';
import {
  ROOM_SEARCH_AND_ASSIGN_WITH_MIWA_UPD,
  SET_ROOM_SEARCH_AND_ASSIGN,
} from '../../../services/hotelSystem/rooms';
import { notePayment } from '../../../services/hotelSystem/stayPayments';
import { markCheckedIn } from '../../../services/myTrips';
import type { CheckedInRoomData, CheckinReservation } from '../../../store/checkinRecords';
import { store } from '../../../store/store';
import { askUntilAnswered } from '../../../utils/waiting/askUntilAnswered';
import { forThisSignIn } from '../../../utils/waiting/currentSignIn';
import { isRoomUnready } from '../summary/charges';
import type { CheckInEndings } from './useEndings';
import type { Flow } from './useFlow';

const presentFee = () => store.getState().checkin.assignedRoomData?.EarlyCheckInCharge?.Amount ?? 0;

/** Checks the guest in to the room that is held. */
export function useRoomCheckIn({ step, offerRetry, commit }: Flow, { checkedIn }: CheckInEndings) {
  const { t } = useTranslation();
  /** The store has none once the room was given back, and the page would still charge it. */
  const shownFee = useRef(presentFee());

  /** A room that was chosen before may have been cleaned since. */
  const requireCleanRoom = async (reservation: CheckinReservation) => {
    if (!isRoomUnready({ checkinRoomData: reservation })) return;
    const { HKStatus } = await step(GET_RESERVATION(store.dispatch, reservation, false));
    if (HKStatus !== HOUSE_KEEPING_STATUS.VACANT_CLEAN) throw new HotelSystemError(t('err_not_vacant_clean'));
  };

  const searchRoom = (reservation: CheckinReservation) => {
    const { specialRequestData, reservationNoList } = store.getState().checkin;
    return step(
      ROOM_SEARCH_AND_ASSIGN_WITH_MIWA_UPD(
        store.dispatch,
        reservation,
        specialRequestData,
        reservationNoList,
      ),
    );
  };

  /** Past the cut-off the hotel is asked again for the room: being early may cost nothing any more. */
  const hasEarlyFeeChanged = async (reservation: CheckinReservation) => {
    const fee = shownFee.current;
    if (fee === 0 || !isEarlyCheckInOver()) return false;
    await searchRoom(reservation);
    shownFee.current = presentFee();
    return shownFee.current !== fee;
  };

  const findRoom = async ({ FolioID }: CheckinReservation) => {
    const ask = () => GET_CHECKIN_FOLIO_INFO(FolioID);
    return (await step(askUntilAnswered(ask, forThisSignIn()))) ?? null;
  };

  const finish = (reservation: CheckinReservation, room: CheckedInRoomData | null) => {
    const { reservationNoList } = store.getState().checkin;
    notePayment(store.dispatch, reservation, undefined);
    void forgetLeaving();
    markCheckedIn(store.dispatch, [reservation.FolioID, ...(reservationNoList?.split(',') ?? [])]);
    if (room) SET_CHECKIN_FOLIO_INFO(store.dispatch, room);
    checkedIn(room !== null);
  };

  const performCheckIn = async (reservation: CheckinReservation): Promise<void> => {
    commit();
    if (!store.getState().checkin.assignedRoomData?.RoomNo) await searchRoom(reservation);
    let failure: unknown;
    await step(CHECK_IN_GUEST(reservation)).catch((error) => {
      failure = error;
    });
    // When the answer was lost, the guest may be checked in all the same.
    const room = await findRoom(reservation);
    if (room || !failure) return finish(reservation, room);
    // The room may have gone to others: the next try looks for one first.
    if (!isUnanswered(failure)) SET_ROOM_SEARCH_AND_ASSIGN(store.dispatch, {});
    if (await offerRetry(failure)) await performCheckIn(reservation);
  };

  return { requireCleanRoom, hasEarlyFeeChanged, performCheckIn };
}
