import { useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { PRE_ASSIGN_ROOM_STATUS } from '../../../constants/checkinCodes';
import { goBack, goTo } from '../../../navigation/goTo';
import { HOME_STACK_NAV } from '../../../navigation/routes';
import { systemAlert } from '../../../platform/systemAlert';
import { isUnanswered } from '../../../services/hotelSystem/client';
import {
  SET_IS_MAIN_GUEST,
  SET_UPDATE_GUEST_ERROR,
  UPDATE_GUEST_INFO,
} from '../../../services/hotelSystem/guests';
import {
  BREAK_MULTINIGHT,
  CLEAR_RESERVATION_NO_LIST,
  GET_MULTINIGHT_INFO,
  MERGE_MULTINIGHT,
  type MultiNightInfo,
} from '../../../services/hotelSystem/multiNight';
import { SET_REFRESH_PAGE } from '../../../services/hotelSystem/reservation';
import {
  GET_ROOM_AVAILABLILITY,
  NO_ROOM,
  ROOM_SEARCH_AND_ASSIGN_WITH_MIWA_UPD,
  SET_ROOM_AVAILABILITY,
  SET_ROOM_SEARCH_AND_ASSIGN,
  UNASSIGN_ROOM,
} from '../../../services/hotelSystem/rooms';
import { GET_HOTEL_TAX_INFO, GET_MULTINIGHT_HOTEL_TAX_INFO } from '../../../services/hotelSystem/taxes';
import type { CheckinReservation, HotelTaxItem } from '../../../store/checkinRecords';
import { useAppDispatch } from '../../../store/hooks';
import { store } from '../../../store/store';
import { identityNumber } from '../../../utils/member/identityNumber';
import { forThisSignIn } from '../../../utils/waiting/currentSignIn';
import { useLatestOnly } from '../../../utils/waiting/useLatestOnly';
import { guestListText, isUnknownGuest, stayingGuests } from './guestRows';
import { tellFailure } from './tellFailure';

const present = () => store.getState().checkin;

interface ProceedOptions {
  next?: typeof HOME_STACK_NAV.checkInSummaryTab | typeof HOME_STACK_NAV.checkInPaymentTab;
  /** Stops once the taxes are known; `takeRoom` then goes on. */
  isStepwise?: boolean;
}

/** The answer of stays that are merged already. */
const MERGED_BEFORE = 982;

/**
 * Goes on to the summary: registers the guests, offers to merge stays that follow one another, finds out what is to
 * be paid, and has a room assigned. Any step may fail; the guest can then change something and go on again.
 */
export function useProceed({
  next = HOME_STACK_NAV.checkInSummaryTab,
  isStepwise = false,
}: ProceedOptions = {}) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const begin = useLatestOnly();
  const [isBusy, setIsBusy] = useState(false);
  const [mergeOffer, setMergeOffer] = useState<MultiNightInfo>();
  const [taxes, setTaxes] = useState<HotelTaxItem[]>();
  /** The folios that were merged in this check-in. */
  const merged = useRef<string | null>(null);
  /** A room was asked for, and nobody knows whether it was assigned. */
  const mayHoldRoom = useRef(false);

  /** Runs steps under the loader. They end early, without a word, once the guest has left. */
  async function run(steps: (stay: CheckinReservation, isCurrent: () => boolean) => Promise<unknown>) {
    const stay = present().checkinRoomData;
    if (!stay) return;
    const isCurrent = begin();
    setIsBusy(true);
    try {
      await steps(stay, isCurrent);
    } catch (error) {
      if (!isCurrent()) return;
      tellFailure(error);
      if (!isUnanswered(error)) SET_REFRESH_PAGE(dispatch, true);
    }
    if (isCurrent()) setIsBusy(false);
  }

  const proceed = () => {
    const guests = stayingGuests(present().guestInfo);
    const phoneError = guests.find(({ phoneErrorMessage }) => phoneErrorMessage)?.phoneErrorMessage;
    if (phoneError) return systemAlert('', phoneError);
    if (guests.some(isUnknownGuest))
      return systemAlert(t('err_invalid_member_id1'), t('err_invalid_member_id2'));
    void run(async (stay, isCurrent) => {
      await registerGuests(stay, isCurrent);
      if (!isCurrent()) return;
      const info = await GET_MULTINIGHT_INFO(dispatch, stay);
      if (!isCurrent()) return;
      const isMerged = info?.code === MERGED_BEFORE;
      if (isMerged) merged.current = info.reservationNoList ?? null;
      if (info?.mergeableFolios.length && !(isMerged && isStepwise)) setMergeOffer(info);
      else await readTaxes(stay, isCurrent);
    });
  };

  async function registerGuests(stay: CheckinReservation, isCurrent: () => boolean) {
    const formGuestList = stayingGuests(present().guestInfo);
    try {
      await UPDATE_GUEST_INFO(dispatch, stay, {
        icPassportNo: identityNumber(store.getState().user),
        isRegisterGuest: present().isMainGuest ? '1' : '0',
        guestListString: guestListText(formGuestList),
        formGuestList,
      });
    } catch (error) {
      // The hotel wants another main guest.
      if (isCurrent() && !isUnanswered(error)) {
        SET_IS_MAIN_GUEST(dispatch, false);
        SET_UPDATE_GUEST_ERROR(dispatch, true);
      }
      throw error;
    }
  }

  const merge = () =>
    run(async (stay, isCurrent) => {
      const { reservationNoList } = mergeOffer ?? {};
      setMergeOffer(undefined);
      if (!reservationNoList) return;
      merged.current = reservationNoList;
      try {
        await MERGE_MULTINIGHT({ propertyCode: stay.PropertyCode, reservationNoList });
      } catch (error) {
        if (!isUnanswered(error)) merged.current = null;
        throw error;
      }
      if (isCurrent()) await readTaxes(stay, isCurrent);
    });

  const keepApart = () =>
    run(async (stay, isCurrent) => {
      setMergeOffer(undefined);
      if (merged.current) await BREAK_MULTINIGHT(dispatch, { ...stay, reservationNoList: merged.current });
      merged.current = null;
      if (!isCurrent()) return;
      CLEAR_RESERVATION_NO_LIST(dispatch);
      await readTaxes(stay, isCurrent);
    });

  async function readTaxes(stay: CheckinReservation, isCurrent: () => boolean) {
    const getTaxes = merged.current ? GET_MULTINIGHT_HOTEL_TAX_INFO : GET_HOTEL_TAX_INFO;
    const due = await getTaxes(dispatch, stay);
    if (!isCurrent()) return;
    setTaxes(due);
    if (!isStepwise) await findRoom(stay, due, isCurrent);
  }

  async function findRoom(stay: CheckinReservation, due: HotelTaxItem[], isCurrent: () => boolean) {
    const isPreassigned = stay.PreassignRoom === PRE_ASSIGN_ROOM_STATUS.IS_PRE_ASSIGN;
    if (!isPreassigned) {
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
    const isCharged = due.some(({ TotalAmount }) => Number(TotalAmount) > 0);
    if (isCharged || present().specialRequestData.length > 0)
      systemAlert('', message || t('auth.went_wrong'), [{ text: t('ok_text') }], { cancelable: false });
    else goTo(next);
  }

  async function assignRoom(stay: CheckinReservation, isCurrent: () => boolean) {
    const isStillSignedIn = forThisSignIn();
    const { specialRequestData } = present();
    const cardTypeCode = store.getState().user.customerdetails.REPORT.CustomerTypeCode ?? '';
    mayHoldRoom.current = true;
    try {
      await ROOM_SEARCH_AND_ASSIGN_WITH_MIWA_UPD(
        dispatch,
        stay,
        specialRequestData,
        cardTypeCode,
        merged.current,
      );
    } catch (error) {
      mayHoldRoom.current = isUnanswered(error);
      throw error;
    } finally {
      if (!isCurrent() && isStillSignedIn()) giveRoomBack(stay);
    }
    if (!isCurrent()) return;
    mayHoldRoom.current = false;
    goTo(next);
  }

  const takeRoom = () => run((stay, isCurrent) => findRoom(stay, taxes ?? [], isCurrent));

  const giveRoomBack = (stay: CheckinReservation) =>
    UNASSIGN_ROOM(dispatch, { ...stay, reservationNoList: merged.current }).catch(() => undefined);

  const leave = () => {
    const { checkinRoomData: stay, reservationNoList, assignedRoomData } = present();
    // The summary gives its room back, but that may have failed.
    if (stay && (mayHoldRoom.current || assignedRoomData?.RoomNo)) void giveRoomBack(stay);
    if (stay && reservationNoList)
      BREAK_MULTINIGHT(dispatch, { ...stay, reservationNoList }).catch(() => undefined);
    SET_UPDATE_GUEST_ERROR(dispatch, false);
    goBack();
  };

  return { isBusy, mergeOffer, taxes, proceed, merge, keepApart, takeRoom, leave };
}
