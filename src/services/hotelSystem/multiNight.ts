/*
 * Finds the stays that can be merged with a reservation, merges them and breaks them up again. The
 * look-up puts the joined folios into the store, and that list is what a merge or a break is
 * given. The requests share the queue `inTurn`, so a look-up sees the outcome of changes asked for
 * before it.
 */
import type { Dispatch } from '@reduxjs/toolkit';
import type { CheckinReservation } from '../../store/checkinRecords';
import { CheckinActions } from '../../store/checkinSlice';
import { plainRows } from '../../utils/requests/plainValues';
import { AppAnalytics } from '../analytics';
import { ask, dispatchForThisStay, hasSucceeded, inTurn, order } from './client';
import { stayKey } from './reservation';

/* Stays that follow one another in the same hotel can be merged, so that the guest keeps one room. */

type MultiNightFolio = { RoomTypeFolioID: string; ArrivalDate: string; DepartureDate: string };

export type MultiNightInfo = {
  /** Empty when there is nothing to merge. */
  mergeableFolios: MultiNightFolio[];
  /** The folios joined by commas, as the merge takes them. */
  reservationNoList?: string;
  /**
   * Taken from the first row and, for the check-out, the last; the rows aren't sorted here, so the
   * answer must be in date order.
   */
  checkInDate?: string;
  checkOutDate?: string;
  code: number;
};

/** Null when the system has nothing to merge. */
export async function GET_MULTINIGHT_INFO(
  dispatch: Dispatch,
  reservation: CheckinReservation,
): Promise<MultiNightInfo | null> {
  // Made before the wait, because it remembers the stay that is open at this moment.
  const write = dispatchForThisStay(dispatch);
  const answer = await inTurn(() => ask('GetMultiNightInfo', stayKey(reservation)));
  if (!hasSucceeded(answer)) return null;
  const folios = plainRows<MultiNightFolio>(answer.result);
  const list = folios.map(({ RoomTypeFolioID }) => RoomTypeFolioID).join(',');
  // An empty list is stored as null, so an earlier stay's folios don't linger.
  write(CheckinActions.setReservationNoList(list || null));
  return {
    mergeableFolios: folios,
    reservationNoList: list || undefined,
    checkInDate: folios[0]?.ArrivalDate,
    checkOutDate: folios.at(-1)?.DepartureDate,
    code: Number(answer.code) || 0,
  };
}

type FolioList = { propertyCode: string; reservationNoList: string };

/**
 * Leaves the store alone: the list stays there for a later break.
 */
export async function MERGE_MULTINIGHT({ propertyCode, reservationNoList }: FolioList) {
  await inTurn(() => order('MergeMultiNight', { propertyCode, reservationNoList }));
}

export type MergedStay = CheckinReservation & { reservationNoList?: string | null };

export async function BREAK_MULTINIGHT(dispatch: Dispatch, { PropertyCode, reservationNoList }: MergedStay) {
  const write = dispatchForThisStay(dispatch);
  AppAnalytics.currentInstance.trackEvent('break MultiNight record');
  const stays = { propertyCode: PropertyCode, reservationNoList: reservationNoList ?? '' };
  // A refusal throws here, so the list is kept while the stays are still merged.
  await inTurn(() => order('BreakMultiNight', stays));
  write(CheckinActions.setReservationNoList(null));
}

export const SET_RESERVATION_NO_LIST = (dispatch: Dispatch, list: string | null) =>
  dispatch(CheckinActions.setReservationNoList(list));

export const CLEAR_RESERVATION_NO_LIST = (dispatch: Dispatch) =>
  dispatch(CheckinActions.removeReservationList());
