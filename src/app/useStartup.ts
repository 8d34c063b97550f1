import { hideAsync } from 'expo-splash-screen';
import { useEffect, useLayoutEffect } from 'react';
import { BackHandler } from 'react-native';
import { obtainAccessToken } from '../api/mfpAdapterRequest';
import { preloadScreen } from '../navigation/lazyScreen';
import { AUTH_NAV } from '../navigation/routes';
import { isConnected } from '../platform/network';
import { CredentialCache } from '../services/credentialCache';
import { ErrorLogService } from '../services/errorLog';
import { NotificationService } from '../services/notificationService';
import { AppQuickActions } from '../services/quickActions';
import { setRemoteConfigDefaultValue } from '../services/remoteConfig';
import { init, type StartupError, setInitError } from '../services/startup';
import { setQuickActionData } from '../store/appStateSlice';
import { useAppDispatch } from '../store/hooks';
import type { AppDispatch } from '../store/store';
import { isNetworkError } from '../utils/errorMessage';

function kindOf(message: string): StartupError {
  if (isNetworkError(message)) return 'noNetwork';
  return /application/i.test(message) ? 'updateAvailable' : 'scheduledMaintenance';
}

async function reachBackEnd(dispatch: AppDispatch) {
  try {
    if (!(await isConnected())) throw new Error('no internet connection');
    await obtainAccessToken();
    await init(dispatch);
  } catch (error) {
    const { message } = error as Error;
    void ErrorLogService.logError(message);
    setInitError(dispatch, kindOf(message));
  }
}

async function startNotifications() {
  await NotificationService.initNotificationService();
  NotificationService.setDataHandlerFunc(() => {});
}

/** Everything that runs once at start; the steps go on side by side. */
export function useStartup() {
  const dispatch = useAppDispatch();

  // What the first screen waits for is asked for before the splash is painted.
  useLayoutEffect(() => {
    void reachBackEnd(dispatch);
    preloadScreen(AUTH_NAV.signinScreen.screen);
    // The sign-in screen then knows whether a session is stored.
    CredentialCache.getLoggedInSessionId().catch(() => {});
  }, [dispatch]);

  useEffect(() => {
    // The app's own buttons lead back; the phone's would leave a payment or a check-in half done.
    const backButton = BackHandler.addEventListener('hardwareBackPress', () => true);
    void setRemoteConfigDefaultValue();
    hideAsync().catch(() => {});
    startNotifications().catch(() => {});
    AppQuickActions.currentInstance.init((item) => setQuickActionData(dispatch, item));
    void ErrorLogService.sendErrorLogIfAny();

    return () => {
      AppQuickActions.currentInstance.unsubscribe();
      const { removeMessageReceivedSubscription, removeTokenRefreshSubscription } =
        NotificationService.getSubscriptionRemover();
      removeMessageReceivedSubscription?.();
      removeTokenRefreshSubscription?.();
      backButton.remove();
    };
  }, [dispatch]);
}
