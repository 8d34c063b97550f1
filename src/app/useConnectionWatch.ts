import { useEffect } from 'react';
import { useTranslation } from 'react-i18next';
import { watchConnection } from '../platform/network';
import { systemAlert } from '../platform/systemAlert';

/** Tells the member at every loss of the connection. */
export function useConnectionWatch() {
  const { t } = useTranslation();
  useEffect(
    () =>
      watchConnection((isConnected) => {
        if (!isConnected) systemAlert(t('network'), t('connectionLost'));
      }),
    [t],
  );
}
