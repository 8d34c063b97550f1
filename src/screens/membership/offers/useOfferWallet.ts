import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useRef, useState } from 'react';
import { showFailureDialog } from '../../../services/failureDialog';
import { useAppDispatch, useAppSelector } from '../../../store/hooks';
import { store } from '../../../store/store';
import { forThisSignIn } from '../../../utils/waiting/currentSignIn';
import { useInFront } from '../../../utils/waiting/useInFront';
import { useLatestOnly } from '../../../utils/waiting/useLatestOnly';
import { GetImageFileByFileName } from '../api';
import { isOn, loadOffers, missingOffers, offersToLoad } from './loadOffers';
import { type HeldOffers, storedOffers } from './storedOffers';

/** Spares the service the pulls of an impatient hand. */
const REFRESH_DELAY = 5000;

/** The member's offers and vouchers, which stay in the store between visits. */
export function useOfferWallet() {
  const dispatch = useAppDispatch();
  const beginLoad = useLatestOnly();
  const beginRefresh = useLatestOnly();
  const isInFront = useInFront();
  const memberId = useAppSelector(({ user }) => String(user.memberid ?? ''));
  const apiStatus = useAppSelector(({ home }) => home.apiStatus);
  const entitlementData = useAppSelector(({ membership }) => membership.entitlementData);
  const inquiryData = useAppSelector(({ membership }) => membership.inquiryData);
  const historyData = useAppSelector(({ membership }) => membership.historyData);
  const [hasFailed, setHasFailed] = useState(false);
  const [isRefreshing, setIsRefreshing] = useState(false);
  const refreshTimer = useRef<ReturnType<typeof setTimeout>>(undefined);

  const loadMissing = useCallback(async () => {
    const { home, membership } = store.getState();
    const isCurrent = beginLoad();
    setHasFailed(false);
    const hasAll = await loadOffers(dispatch, memberId, offersToLoad(membership, home.apiStatus));
    if (isCurrent()) setHasFailed(!hasAll);
  }, [dispatch, memberId, beginLoad]);
  useFocusEffect(useCallback(() => void loadMissing(), [loadMissing]));

  /** A member who leaves before it has begun finds the new list when they come back. */
  function refresh() {
    const isCurrent = beginRefresh();
    const isStillThere = forThisSignIn();
    setIsRefreshing(true);
    clearTimeout(refreshTimer.current);
    refreshTimer.current = setTimeout(async () => {
      if (!isStillThere()) return;
      void GetImageFileByFileName(dispatch);
      const hasAll = await loadOffers(dispatch, memberId);
      if (!isCurrent()) return;
      setIsRefreshing(false);
      // Elsewhere nobody knows what it is about, and the list is as it was.
      if (!hasAll && isInFront()) showFailureDialog();
    }, REFRESH_DELAY);
  }

  const held = { entitlementData, inquiryData, historyData };
  const isComplete = missingOffers(held, apiStatus).length === 0;
  // The list stays as it is while it is loaded anew, and keeps its place.
  const shown = useRef<HeldOffers>(undefined);
  if (isComplete) shown.current = held;
  const isOutdated = !isComplete && !!shown.current;
  // A redemption may end when the member is back at the list, where a reload that fails must offer another try.
  useEffect(() => {
    if (isOutdated && isInFront()) void loadMissing();
  }, [isOutdated, isInFront, loadMissing]);
  return {
    hasFailed: hasFailed && !isComplete,
    /** Nothing until the offers have come. */
    categories: shown.current && storedOffers(shown.current, isOn(apiStatus, 'earnRedeem')),
    /** An offer was redeemed, and the list still shows it. */
    isOutdated,
    isRefreshing,
    refresh,
    retry: loadMissing,
  };
}
