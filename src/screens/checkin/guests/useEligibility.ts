/*
 * Checks the stay in the store on mount: it recalls payments, asks for the reservation and goes
 * one of three ways. An eligible stay raises the refresh flag, on which useGuests loads the
 * guests; a stay in house opens its room; otherwise the trips are forgotten and an alert is shown.
 * Failures go to tellFailure, with the check itself as the retry.
 */
import { useCallback, useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { IN_HOUSE_STATUS } from '../../../constants/checkinCodes';
import { replaceWith } from '../../../navigation/goTo';
import { systemAlert } from '../../../platform/systemAlert';
import { openRoom } from '../../../services/hotelSystem/openRoom';
import {
  GET_RESERVATION,
  isEligibleForCheckIn,
  SET_REFRESH_PAGE,
} from '../../../services/hotelSystem/reservation';
import { recallPayments } from '../../../services/hotelSystem/stayPayments';
import { forgetTrips } from '../../../services/myTrips';
import { useAppDispatch } from '../../../store/hooks';
import { store } from '../../../store/store';
import { useInFront } from '../../../utils/waiting/useInFront';
import { useLatestOnly } from '../../../utils/waiting/useLatestOnly';
import { tellFailure } from './tellFailure';

/** Asks the hotel whether the stay can be checked in now, and tells when it can't. */
export function useEligibility() {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const begin = useLatestOnly();
  const isInFront = useInFront();
  const [isChecking, setIsChecking] = useState(false);
  const [isEligible, setIsEligible] = useState(false);

  // Reads the stay when it runs, not through a selector, so a change of the stay neither rebuilds
  // the callback nor starts the effect again.
  const check = useCallback(async () => {
    const stay = store.getState().checkin.checkinRoomData;
    if (!stay) return;
    const isCurrent = begin();
    setIsChecking(true);
    try {
      await recallPayments(dispatch);
      const status = await GET_RESERVATION(dispatch, stay, true);
      // An outdated check leaves isChecking alone, since the newer one raises and lowers it.
      if (!isCurrent()) return;
      if (isEligibleForCheckIn(status)) {
        setIsEligible(true);
        SET_REFRESH_PAGE(dispatch, true);
      } else if (status.InHouseStatus === IN_HOUSE_STATUS.CHECKIN) {
        // By itself, since the list that led here was loaded.
        await openRoom(stay.FolioID, () => isCurrent() && isInFront(), replaceWith);
      } else {
        // The list that led here is out of date: the stay was cancelled, perhaps.
        forgetTrips(dispatch);
        systemAlert(t('err_check_in_ineligible1'), t('err_check_in_ineligible2'));
      }
    } catch (error) {
      // Retry repeats the whole check, payments included. After Cancel the stay simply remains
      // ineligible.
      if (isCurrent()) tellFailure(error, check);
    }
    if (isCurrent()) setIsChecking(false);
  }, [begin, isInFront, dispatch, t]);

  // An effect may return nothing but a cleanup function, so void drops the promise.
  useEffect(() => void check(), [check]);
  return { isChecking, isEligible };
}
