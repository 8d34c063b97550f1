/*
 * Takes the check-in from confirmed guests to an assigned room. Proceeding registers the guests
 * and asks about mergeable stays; if there is something to offer, it stops there, and merging or
 * keeping apart carries on with the taxes. The room search follows at once or, in stepwise use,
 * when takeRoom is called. All of these run through one wrapper that handles the loader, outdated
 * runs and failures, and they share the merged folios with the room search through a ref.
 */
import { useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { goBack } from '../../../navigation/goTo';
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
import { paymentOf } from '../../../services/hotelSystem/stayPayments';
import { GET_HOTEL_TAX_INFO, GET_MULTINIGHT_HOTEL_TAX_INFO } from '../../../services/hotelSystem/taxes';
import type { CheckinReservation, HotelTaxItem } from '../../../store/checkinRecords';
import { useAppDispatch } from '../../../store/hooks';
import { store } from '../../../store/store';
import { identityNumber } from '../../../utils/member/identityNumber';
import { useInFront } from '../../../utils/waiting/useInFront';
import { useLatestOnly } from '../../../utils/waiting/useLatestOnly';
import { guestListText, isUnknownGuest, stayingGuests } from './guestRows';
import { tellFailure } from './tellFailure';
import { type NextStep, useRoomSearch } from './useRoomSearch';

/**
 * Read anew at each use, since the steps change the store while they run.
 */
const present = () => store.getState().checkin;

interface ProceedOptions {
  next?: NextStep;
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
  const isInFront = useInFront();
  const [isBusy, setIsBusy] = useState(false);
  const [mergeOffer, setMergeOffer] = useState<MultiNightInfo>();
  const [taxes, setTaxes] = useState<HotelTaxItem[]>();
  /** The folios that were merged in this check-in. */
  const merged = useRef<string | null>(null);
  const { findRoom, leaveRoom } = useRoomSearch(next, merged);

  /** Runs steps under the loader. They end early, without a word, once the guest has left or looks at another page. */
  async function run(steps: (stay: CheckinReservation, isCurrent: () => boolean) => Promise<unknown>) {
    const stay = present().checkinRoomData;
    if (!stay) return;
    const isLatest = begin();
    // Being the latest run isn't enough to go on: a run that navigates or alerts from behind
    // another page would disturb it.
    const isCurrent = () => isLatest() && isInFront();
    setIsBusy(true);
    try {
      await steps(stay, isCurrent);
    } catch (error) {
      if (isCurrent()) tellFailure(error);
      // After a refusal the guests are loaded again through useGuests. Without an answer nothing
      // is known to have changed, so they stay. This doesn't ask for the page to be in front,
      // since it shows nothing.
      if (isLatest() && !isUnanswered(error)) SET_REFRESH_PAGE(dispatch, true);
    }
    // A newer run has raised the loader for itself, so an older one mustn't lower it.
    if (isLatest()) setIsBusy(false);
  }

  // Bad phone numbers and unknown guests are told before anything is sent, the phone number first.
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
      // The hotel knows these stays as merged, perhaps from an earlier visit, so the ref is filled
      // as if they had been merged just now.
      if (isMerged) merged.current = info.reservationNoList ?? null;
      // The nights of a stay that is paid can't change any more.
      const isFixed = paymentOf(stay) !== undefined;
      if (isFixed && !isMerged) CLEAR_RESERVATION_NO_LIST(dispatch);
      // An offer ends this run without taxes. Two mergeable folios of an unpaid stay lead to an
      // offer, even if some are merged already, but in stepwise use merged stays go straight to
      // the taxes.
      if (info?.mergeableFolios.length && !isFixed && !(isMerged && isStepwise)) setMergeOffer(info);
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
        // Set before the error goes on to run, which raises the refresh flag: the load in
        // useGuests then finds the refusal and asks for a main guest instead of fetching the
        // registered ones.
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
      // Set before the request, because a merge that gets no answer may still have happened. Only
      // a refusal takes it back.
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
      // If breaking fails, the error skips the next line and the stays still count as merged, so a
      // later attempt tries to break them again.
      if (merged.current) await BREAK_MULTINIGHT(dispatch, { ...stay, reservationNoList: merged.current });
      merged.current = null;
      if (!isCurrent()) return;
      CLEAR_RESERVATION_NO_LIST(dispatch);
      await readTaxes(stay, isCurrent);
    });

  async function readTaxes(stay: CheckinReservation, isCurrent: () => boolean) {
    // Merged stays are taxed together, so the ref has to be settled before this is called.
    const getTaxes = merged.current ? GET_MULTINIGHT_HOTEL_TAX_INFO : GET_HOTEL_TAX_INFO;
    const due = await getTaxes(dispatch, stay);
    if (!isCurrent()) return;
    setTaxes(due);
    // Hands over the answer itself, since the state set above isn't visible until the next render.
    if (!isStepwise) await findRoom(stay, due, isCurrent);
  }

  // Starts a run of its own, long after the taxes were read, and so takes them from the state.
  const takeRoom = () => run((stay, isCurrent) => findRoom(stay, taxes ?? [], isCurrent));

  // Gives back what the check-in took: the room, and the merge unless the stay is paid. The guest
  // doesn't wait for either, and a failure to break the merge is ignored because the page is gone
  // by then.
  const leave = () => {
    const { checkinRoomData: stay, reservationNoList } = present();
    if (stay) leaveRoom(stay);
    if (stay && reservationNoList && !paymentOf(stay))
      BREAK_MULTINIGHT(dispatch, { ...stay, reservationNoList }).catch(() => undefined);
    // Otherwise the next load would still find the refusal and skip asking the hotel.
    SET_UPDATE_GUEST_ERROR(dispatch, false);
    goBack();
  };

  return { isBusy, mergeOffer, taxes, proceed, merge, keepApart, takeRoom, leave };
}
