/*
 * Gets a room for the stay and moves on to the next step. A stay that is neither paid nor
 * preassigned is first checked for availability; the others go straight to the assignment. If no
 * room is available, the guest goes on without one or is stopped by an alert. What is known about
 * the room lies partly in the store and partly in a ref, and leaving uses both to decide whether
 * one has to be given back.
 */
import { type RefObject, useRef } from 'react';
import { useTranslation } from 'react-i18next';
import { PRE_ASSIGN_ROOM_STATUS } from '../../../constants/checkinCodes';
import { goTo } from '../../../navigation/goTo';
import type { HOME_STACK_NAV } from '../../../navigation/routes';
import { systemAlert } from '../../../platform/systemAlert';
import { isUnanswered } from '../../../services/hotelSystem/client';
import {
  GET_ROOM_AVAILABLILITY,
  NO_ROOM,
  ROOM_SEARCH_AND_ASSIGN_WITH_MIWA_UPD,
  SET_ROOM_AVAILABILITY,
  SET_ROOM_SEARCH_AND_ASSIGN,
  UNASSIGN_ROOM,
} from '../../../services/hotelSystem/rooms';
import { paymentOf } from '../../../services/hotelSystem/stayPayments';
import type { CheckinReservation, HotelTaxItem } from '../../../store/checkinRecords';
import { useAppDispatch } from '../../../store/hooks';
import { store } from '../../../store/store';

export type NextStep = typeof HOME_STACK_NAV.checkInSummaryTab | typeof HOME_STACK_NAV.checkInPaymentTab;

/** Has the hotel assign a room for the stay, and opens the next step; `merged` holds the folios of merged stays. */
export function useRoomSearch(next: NextStep, merged: RefObject<string | null>) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  /** A room was asked for, and nobody knows whether it was assigned. */
  const mayHoldRoom = useRef(false);

  // Names the merged folios too, as the assignment did. Nobody waits for this, so a failure is
  // swallowed.
  const giveRoomBack = (stay: CheckinReservation) =>
    UNASSIGN_ROOM(dispatch, { ...stay, reservationNoList: merged.current }).catch(() => undefined);

  async function findRoom(stay: CheckinReservation, due: HotelTaxItem[], isCurrent: () => boolean) {
    const isPaid = paymentOf(stay) !== undefined;
    // A paid stay that has its room keeps it; asking again could assign another.
    if (isPaid && store.getState().checkin.assignedRoomData?.RoomNo) return goTo(next);
    const isPreassigned = stay.PreassignRoom === PRE_ASSIGN_ROOM_STATUS.IS_PRE_ASSIGN;
    if (!isPreassigned && !isPaid) {
      const { isAvailable, selectedMsg } = await GET_ROOM_AVAILABLILITY(stay);
      if (!isCurrent()) return;
      if (!isAvailable) return goOnWithoutRoom(due, selectedMsg);
    }
    SET_ROOM_AVAILABILITY(dispatch, true);
    await assignRoom(stay, isCurrent);
  }

  /** The hotel can look for a room later, unless something has to be paid: that needs the room. */
  function goOnWithoutRoom(due: HotelTaxItem[], message: string) {
    SET_ROOM_AVAILABILITY(dispatch, false);
    SET_ROOM_SEARCH_AND_ASSIGN(dispatch, NO_ROOM);
    // Amounts are compared as numbers: '12.50' is a charge, '0' isn't, and a missing amount
    // becomes NaN, which isn't above 0 either.
    const isCharged = due.some(({ TotalAmount }) => Number(TotalAmount) > 0);
    // Wishes for the room hold the guest back as a charge does. The alert leads nowhere, so the
    // guest stays on the page.
    if (isCharged || store.getState().checkin.specialRequestData.length > 0)
      systemAlert('', message || t('auth.went_wrong'), [{ text: t('ok_text') }], { cancelable: false });
    else goTo(next);
  }

  async function assignRoom(stay: CheckinReservation, isCurrent: () => boolean) {
    const { specialRequestData } = store.getState().checkin;
    mayHoldRoom.current = false;
    try {
      await ROOM_SEARCH_AND_ASSIGN_WITH_MIWA_UPD(
        dispatch,
        stay,
        specialRequestData,
        merged.current,
        isCurrent,
      );
    } catch (error) {
      // A refusal means that no room was assigned; a request without an answer may have assigned
      // one. The error still goes on to the caller, which tells it.
      mayHoldRoom.current = isUnanswered(error);
      throw error;
    }
    if (isCurrent()) goTo(next);
  }

  // Gives the room back if the store names one or if the last request for one got no answer.
  const leaveRoom = (stay: CheckinReservation) => {
    // The summary gives its room back, but that may have failed.
    const isAssigned = !!store.getState().checkin.assignedRoomData?.RoomNo;
    if (mayHoldRoom.current || isAssigned) void giveRoomBack(stay);
  };

  return { findRoom, leaveRoom };
}
