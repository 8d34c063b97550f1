import { useCallback, useEffect, useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { AppState } from 'react-native';
import { useClosePage } from '../../../navigation/useClosePage';
import { useAwakeScreen } from '../../../platform/device/useAwakeScreen';
import { systemAlert } from '../../../platform/systemAlert';

interface TransactionWindow {
  isRunning?: boolean;
  /** The money may be moving, so that another transfer would move it twice. */
  isUnderWay?: boolean;
}

/**
 * The time that a transfer may take. The page closes when it is over, and when the app leaves the front or comes back
 * to it, even while the time stands still.
 */
export function useTransactionWindow(
  seconds: number,
  { isRunning = true, isUnderWay = false }: TransactionWindow = {},
) {
  const { t } = useTranslation();
  const closePage = useClosePage();
  const [secondsLeft, setSecondsLeft] = useState(seconds);
  const hasEnded = useRef(false);
  useAwakeScreen();

  const timeOut = useCallback(() => {
    if (hasEnded.current) return;
    hasEnded.current = true;
    if (isUnderWay) systemAlert(t('ecash.alertTitle'), t('ecash.inQueueMessage'));
    else systemAlert(t('transaction_error'), t('transaction_error_body'));
    closePage();
  }, [t, isUnderWay, closePage]);

  useEffect(() => {
    if (!isRunning) return;
    const timer = setInterval(() => setSecondsLeft((left) => left - 1), 1000);
    return () => clearInterval(timer);
  }, [isRunning]);
  useEffect(() => {
    if (isRunning && secondsLeft <= 1) timeOut();
  }, [isRunning, secondsLeft, timeOut]);
  useEffect(() => {
    const subscription = AppState.addEventListener('change', timeOut);
    return () => subscription.remove();
  }, [timeOut]);

  return secondsLeft;
}
