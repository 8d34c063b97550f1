import { useCallback, useEffect, useRef, useState } from 'react';
import { type LanguageCode, shownLanguage } from '../../../i18n/i18n';
import { ensureEngineSession } from '../../../services/engine/engineSession';
import {
  ALL_STEPS,
  forgetTrips,
  GET_EPOSTICKET,
  GET_NUVARITICKET,
  GET_TTSTICKET,
  GET_VHPMSBOOKING,
  setTripLoad,
} from '../../../services/myTrips';
import { useAppDispatch, useAppSelector } from '../../../store/hooks';
import { store } from '../../../store/store';
import { isTrue } from '../../../utils/isTrue';

/** Time that must pass after one wish for a new list before the next is granted. */
const QUIET_TIME = 20_000;

/** All sources write in the language that the guest reads when they are asked. */
let loadedIn: LanguageCode | undefined;

/** Sees to it that the member's bookings are loaded, and reloads them on request. */
export function useTripLoad(quietTime = QUIET_TIME) {
  const dispatch = useAppDispatch();
  const isActive = useAppSelector(
    ({ user, home }) => user.loggedIn && isTrue(home.apiStatus?.mytrips?.active) && Boolean(user.memberid),
  );
  const hasSession = useAppSelector(({ home }) => home.ocuid !== '' && home.ocuid !== '0');
  const hasSessionFailed = useAppSelector(({ home }) => home.ocuidFailed);
  const tripLoad = useAppSelector(({ home }) => home.tripLoad);
  const isComplete = useAppSelector(({ home }) => home.loadingCount >= ALL_STEPS);

  const loadStays = useCallback(() => {
    loadedIn = shownLanguage();
    void GET_VHPMSBOOKING(dispatch, store.getState().home.ocuidFailed);
  }, [dispatch]);

  const load = useCallback(() => {
    forgetTrips(dispatch);
    setTripLoad(dispatch, 'begun');
    const { ocuid } = store.getState().home;
    void GET_NUVARITICKET(dispatch);
    void GET_EPOSTICKET(dispatch, ocuid);
    void GET_TTSTICKET(dispatch, ocuid);
    loadStays();
  }, [dispatch, loadStays]);

  const { isQuiet, wish } = useQuietTime(quietTime);
  const refresh = () => {
    if (wish()) load();
  };

  /** After a failure nobody has to wait. */
  const retry = useCallback(async () => {
    setTripLoad(dispatch, 'begun');
    await ensureEngineSession(dispatch);
    forgetTrips(dispatch);
  }, [dispatch]);

  const language = shownLanguage();
  useEffect(() => {
    if (isComplete && loadedIn !== language) forgetTrips(dispatch);
  }, [isComplete, language, dispatch]);

  /** Whoever opens the page gives what has failed before another chance. */
  const isRetryDue = useRef(hasSessionFailed || tripLoad === 'failed');

  useEffect(() => {
    if (!isActive) return;
    if (isRetryDue.current) {
      isRetryDue.current = false;
      void retry();
      return;
    }
    if (tripLoad !== 'wanted') return;
    if (hasSession) {
      wish();
      load();
    } else if (!hasSessionFailed) {
      void ensureEngineSession(dispatch);
    } else {
      // Without the booking engine, the hotels' own system still knows the stays.
      setTripLoad(dispatch, 'failed');
      loadStays();
    }
  }, [isActive, tripLoad, hasSession, hasSessionFailed, dispatch, retry, wish, load, loadStays]);

  return {
    isActive,
    isComplete: isActive && isComplete,
    hasFailed: isActive && tripLoad === 'failed',
    refresh,
    retry,
    canRefresh: !isQuiet,
  };
}

/** Grants a wish when none was made for a while; one that is refused begins the wait anew. */
function useQuietTime(quietTime: number) {
  const [isQuiet, setIsQuiet] = useState(false);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  const wish = useCallback(() => {
    const isGranted = timer.current === undefined;
    clearTimeout(timer.current);
    timer.current = setTimeout(() => {
      timer.current = undefined;
      setIsQuiet(false);
    }, quietTime);
    setIsQuiet(true);
    return isGranted;
  }, [quietTime]);
  return { isQuiet, wish };
}
