/*
 * Starts the app's services in one effect on mount and takes their subscriptions down on unmount.
 * No step is awaited by the next one, so a slow one holds up nothing. Notifications alone have an
 * order within: the data handler is set once their initialisation has resolved.
 */
import { hideAsync } from 'expo-splash-screen';
import { useEffect } from 'react';
import { hideInAppSwitcher } from '../platform/device/appSwitcher';
import { ErrorLogService } from '../services/errorLog';
import { NotificationService } from '../services/notifications/notificationService';
import { AppQuickActions } from '../services/notifications/quickActions';
import { setRemoteConfigDefaultValue } from '../services/remoteConfig';
import { setQuickActionData } from '../store/appStateSlice';
import { useAppDispatch } from '../store/hooks';

async function startNotifications() {
  await NotificationService.initNotificationService();
  NotificationService.setDataHandlerFunc(() => {});
}

/** Everything that runs once at start; the steps go on side by side. */
export function useStartup() {
  const dispatch = useAppDispatch();

  useEffect(() => {
    void setRemoteConfigDefaultValue();
    hideAsync().catch(() => {});
    hideInAppSwitcher();
    startNotifications().catch(() => {});
    AppQuickActions.currentInstance.init((item) => setQuickActionData(dispatch, item));
    void ErrorLogService.sendErrorLogIfAny();

    return () => {
      AppQuickActions.currentInstance.unsubscribe();
      // Read at unmount and not at start: the subscriptions come about asynchronously, and one
      // that doesn't exist by then is skipped.
      const { removeMessageReceivedSubscription, removeTokenRefreshSubscription } =
        NotificationService.getSubscriptionRemover();
      removeMessageReceivedSubscription?.();
      removeTokenRefreshSubscription?.();
    };
  }, [dispatch]);
}
