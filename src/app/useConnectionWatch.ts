import { useEffect } from 'react';
import i18n from '../i18n/i18n';
import { watchConnection } from '../platform/device/network';
import { systemAlert } from '../platform/systemAlert';

/** Tells the member at every loss of the connection. */
export function useConnectionWatch() {
  useEffect(
    () =>
      watchConnection((isConnected) => {
        if (!isConnected) systemAlert(i18n.t('network'), i18n.t('connectionLost'));
      }),
    [],
  );
}
