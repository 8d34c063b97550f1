import { useEffect } from 'react';
import { AppState } from 'react-native';
import i18n from '../i18n/i18n';
import { watchConnection } from '../platform/device/network';
import { systemAlert } from '../platform/systemAlert';

/** Tells the member at every loss of the connection, but not of those in the background once the app is back. */
export function useConnectionWatch() {
  useEffect(
    () =>
      watchConnection((isConnected) => {
        if (!isConnected && AppState.currentState !== 'background')
          systemAlert(i18n.t('network'), i18n.t('connectionLost'));
      }),
    [],
  );
}
