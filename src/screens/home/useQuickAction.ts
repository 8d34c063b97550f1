/*
 * Waits for a shortcut type in the store, opens the screen that belongs to it and clears the
 * entry.
 */
import { useEffect } from 'react';
import { goTo, openInItsTab } from '../../navigation/goTo';
import { HOME_STACK_NAV, PROFILE_STACK_NAV } from '../../navigation/routes';
import { QuickActionType } from '../../services/notifications/quickActions';
import { clearQuickActionData } from '../../store/appStateSlice';
import { useAppDispatch, useAppSelector } from '../../store/hooks';

/** Carries out the shortcut of the phone's home screen that started or woke the app. */
export function useQuickAction(canPay: boolean) {
  const dispatch = useAppDispatch();
  const type = useAppSelector(({ appState }) => appState.quickActionData?.type);

  useEffect(() => {
    if (type === undefined) return;
    if (type === QuickActionType.DigitalKey) goTo(HOME_STACK_NAV.digitalKeyScreen);
    if (type === QuickActionType.Profile) openInItsTab(PROFILE_STACK_NAV.profileScreen);
    if (type === QuickActionType.QRScanner) openInItsTab(PROFILE_STACK_NAV.zoomQRScreen);
    // Payment is the one shortcut with a condition; without canPay it opens nothing.
    if (type === QuickActionType.ZinPay && canPay) goTo(HOME_STACK_NAV.ewalletpayScreen);
    // Reached for unmatched types as well. With the entry left in place, a later change of canPay
    // would carry out the same shortcut again.
    clearQuickActionData(dispatch);
  }, [type, canPay, dispatch]);
}
