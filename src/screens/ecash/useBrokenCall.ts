import { useCallback } from 'react';
import { useTranslation } from 'react-i18next';
import { useClosePage } from '../../navigation/useClosePage';
import { systemAlert } from '../../platform/systemAlert';
import { showFailureDialog } from '../../services/failureDialog';
import { isLostConnection, isServerError } from '../../utils/requests/errorMessage';
import { useLatestOnly } from '../../utils/waiting/useLatestOnly';
import { useRetryLater } from '../../utils/waiting/useRetryLater';

/**
 * Tells of a call that broke. After a lost connection, which a broken adapter counts as too, the member can have it
 * sent again; otherwise the page closes. A call about money that has moved is given a text of its own, and can always
 * be sent again.
 */
export function useBrokenCall() {
  const { t } = useTranslation();
  const begin = useLatestOnly();
  const retryLater = useRetryLater();
  const closePage = useClosePage();
  return useCallback(
    (error: unknown, retry: () => void, text = '') => {
      if (!text && !isLostConnection(error) && !isServerError(error)) {
        showFailureDialog();
        return closePage();
      }
      // The page may have closed behind the alert.
      const isCurrent = begin();
      const closeIfOpen = () => {
        if (isCurrent()) closePage();
      };
      systemAlert(t(text ? 'auth.oops_text' : 'network'), text || t('connectionLost'), [
        { text: t('button.close_text'), style: 'cancel', onPress: closeIfOpen },
        { text: t('retry_text'), onPress: retryLater(retry) },
      ]);
    },
    [t, begin, retryLater, closePage],
  );
}
