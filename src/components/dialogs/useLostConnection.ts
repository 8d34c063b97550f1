import { useCallback } from 'react';
import { useTranslation } from 'react-i18next';
import { systemAlert } from '../../platform/systemAlert';
import { showFailureDialog } from '../../services/failureDialog';
import { isLostConnection } from '../../utils/requests/errorMessage';
import { useRetryLater } from '../../utils/waiting/useRetryLater';

/** Tells of a call that broke. After a lost connection the member can have it sent again. */
export function useLostConnection() {
  const { t } = useTranslation();
  const retryLater = useRetryLater();
  return useCallback(
    (error: unknown, retry: () => void) => {
      if (!isLostConnection(error)) return showFailureDialog();
      const button = { text: t('retry_text'), onPress: retryLater(retry) };
      systemAlert(t('auth.oops_text'), t('connectionLost'), [button]);
    },
    [t, retryLater],
  );
}
