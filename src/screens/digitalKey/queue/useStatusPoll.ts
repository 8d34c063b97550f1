import { useCallback, useEffect } from 'react';
import { useReturnToForeground } from '../../../platform/device/useReturnToForeground';
import { GET_CHECK_IN_STATUS } from '../../../services/hotelSystem/checkInStatus';
import { useAppDispatch } from '../../../store/hooks';

const EVERY_MS = 60_000;

/** Keeps the stay's status up to date while a guest waits for it. */
export function useStatusPoll(isWaiting: boolean) {
  const dispatch = useAppDispatch();

  const poll = useCallback(() => {
    GET_CHECK_IN_STATUS(dispatch).catch((error) =>
      console.debug('The status of the stay was not to be had', error),
    );
  }, [dispatch]);

  useEffect(() => {
    if (!isWaiting) return;
    const timer = setInterval(poll, EVERY_MS);
    return () => clearInterval(timer);
  }, [isWaiting, poll]);

  // A phone may hold timers back while the app is in the background.
  useReturnToForeground(() => {
    if (isWaiting) poll();
  });
}
