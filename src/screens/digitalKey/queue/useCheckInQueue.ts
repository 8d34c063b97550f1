/*
 * Loads the check-in status into the store, derives the stage from it and leaves for the stage's
 * route once there is one. The answers of the status calls are not read here: they arrive through
 * the store, so a status fetched elsewhere moves the guest on just as well. load covers the first
 * fetch and may fall back on a stored key, while refresh answers the button and starts the pause
 * between presses. Both share one begin, so that starting either outdates the other.
 */
import { useIsFocused } from '@react-navigation/native';
import { useCallback, useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { endOnHomePage } from '../../../navigation/resetTabs';
import { useClosePage } from '../../../navigation/useClosePage';
import { systemAlert } from '../../../platform/systemAlert';
import { GET_CHECK_IN_STATUS } from '../../../services/hotelSystem/checkInStatus';
import { hotelIdOf } from '../../../services/hotelSystem/memberGuest';
import { restoreStoredKey } from '../../../services/hotelSystem/storedRoom';
import { useAppDispatch, useAppSelector } from '../../../store/hooks';
import { useLatestOnly } from '../../../utils/waiting/useLatestOnly';
import { NEXT_ROUTE, stageOf } from './checkInStage';
import { START_COUNT_DOWN, STOP_COUNT_DOWN } from './refreshPause';

const REFRESH_PAUSE = 10;

/** Tells what the guest waits for, and leads on as soon as there is something to do. */
export function useCheckInQueue() {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const begin = useLatestOnly();
  const closePage = useClosePage();
  const isInFront = useIsFocused();
  const [isLoading, setIsLoading] = useState(true);
  const guestId = useAppSelector(({ user }) => hotelIdOf(user));
  const stage = useAppSelector(({ digitalKey }) => stageOf(digitalKey.checkInStatus));
  const next = NEXT_ROUTE[stage];

  const offerRetry = useCallback(
    (retry: () => void) =>
      systemAlert(
        '',
        t('auth.went_wrong'),
        [
          { text: t('cancel_button_text'), style: 'cancel', onPress: closePage },
          { text: t('retry_text'), onPress: retry },
        ],
        { cancelable: false },
      ),
    [closePage, t],
  );

  const load = useCallback(async () => {
    const isCurrent = begin();
    setIsLoading(true);
    try {
      await GET_CHECK_IN_STATUS(dispatch);
    } catch {
      // A guest whose key was stored can go on without the hotels' system: with hasKey the failure
      // is passed over and loading ends as after a success.
      const hasKey = await restoreStoredKey(dispatch, guestId);
      // Returns before isLoading is cleared, so the page goes on loading behind the alert until
      // the guest retries or leaves.
      if (isCurrent() && !hasKey) return offerRetry(load);
    }
    if (isCurrent()) setIsLoading(false);
  }, [begin, dispatch, guestId, offerRetry]);

  const refresh = useCallback(async () => {
    const isCurrent = begin();
    // Starts before the call, so that the pause also covers the time the answer takes.
    START_COUNT_DOWN(dispatch, REFRESH_PAUSE);
    try {
      await GET_CHECK_IN_STATUS(dispatch);
    } catch {
      if (!isCurrent()) return;
      // A failed refresh ends the pause at once instead of after the full 10 seconds.
      STOP_COUNT_DOWN(dispatch);
      offerRetry(refresh);
    }
  }, [begin, dispatch, offerRetry]);

  useEffect(() => void load(), [load]);

  useEffect(() => {
    // Waits for the page to be in front, so that a status arriving while another page covers this
    // one does not pull the guest away; the effect runs again on return.
    if (isInFront && !isLoading && next) endOnHomePage(next);
  }, [isInFront, isLoading, next]);

  // Still loading while next is set, so that the waiting view does not flash up just before the
  // page is left.
  return { stage, isLoading: isLoading || !!next, isWaiting: isInFront && !isLoading && !next, refresh };
}
