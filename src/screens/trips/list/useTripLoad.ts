import { useCallback, useEffect, useRef, useState } from 'react';
import { ensureEngineSession } from '../../../services/engineSession';
import {
  ALL_STEPS,
  forgetTrips,
  GET_EPOSTICKET,
  GET_NUVARITICKET,
  GET_TTSTICKET,
  GET_VHPMSBOOKING,
  isTripListBroken,
} from '../../../services/myTrips';
import { useAppDispatch, useAppSelector } from '../../../store/hooks';
import { store } from '../../../store/store';
import { isTrue } from '../../../utils/flags';

/** Time that must pass after one wish for a new list before the next is granted. */
const QUIET_TIME = 20_000;

/** Sees to it that the member's bookings are loaded, and reloads them on request. */
export function useTripLoad(quietTime = QUIET_TIME) {
  const dispatch = useAppDispatch();
  const isActive = useAppSelector(
    ({ user, home }) => user.loggedIn && isTrue(home.apiStatus?.mytrips?.active) && Boolean(user.memberid),
  );
  const hasSession = useAppSelector(({ home }) => home.ocuid !== '' && home.ocuid !== '0');
  const hasSessionFailed = useAppSelector(({ home }) => home.ocuidFailed);
  const hasNoList = useAppSelector(({ home }) => !home.eventData && !home.hotelData);
  const loadingCount = useAppSelector(({ home }) => home.loadingCount);

  const isAskingHotels = useRef(false);
  const loadStays = useCallback(async () => {
    if (isAskingHotels.current) return;
    isAskingHotels.current = true;
    const { user, home } = store.getState();
    await GET_VHPMSBOOKING(dispatch, String(user.customerdetails.customerID ?? ''), home.ocuidFailed);
    isAskingHotels.current = false;
  }, [dispatch]);

  const { isQuiet, wish } = useQuietTime(quietTime);
  const refresh = useCallback(() => {
    if (!wish()) return;
    forgetTrips(dispatch);
    const { ocuid } = store.getState().home;
    void GET_NUVARITICKET(dispatch);
    void GET_EPOSTICKET(dispatch, ocuid);
    void GET_TTSTICKET(dispatch, ocuid);
    void loadStays();
  }, [dispatch, loadStays, wish]);

  // Whoever opens the page again gives a source that has failed another chance.
  useEffect(() => {
    if (!isTripListBroken()) return;
    forgetTrips(dispatch);
    void ensureEngineSession(dispatch);
  }, [dispatch]);

  useEffect(() => {
    if (!isActive) return;
    if (hasSession) {
      if (hasNoList) refresh();
    } else if (!hasSessionFailed) {
      void ensureEngineSession(dispatch);
    } else if (loadingCount < ALL_STEPS) {
      // Without the booking engine, the hotels' own system still knows the stays.
      void loadStays();
    }
  }, [isActive, hasSession, hasSessionFailed, hasNoList, loadingCount, dispatch, refresh, loadStays]);

  return { isActive, isComplete: isActive && loadingCount >= ALL_STEPS, refresh, canRefresh: !isQuiet };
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
