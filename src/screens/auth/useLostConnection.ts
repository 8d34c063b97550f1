import { useCallback } from 'react';
import { useTranslation } from 'react-i18next';
import { systemAlert } from '../../platform/systemAlert';
import { useLatestOnly } from '../../utils/latestOnly';

const RETRY_DELAY = 500;

/** Tells of a call that broke. After a lost connection the member can have it sent again. */
export function useLostConnection() {
  const { t } = useTranslation();
  const begin = useLatestOnly();
  return useCallback(
    (error: unknown, retry: () => void) => {
      const wasLost = error instanceof Error && error.message.includes('Internet connection');
      if (!wasLost) return systemAlert(t('auth.oops_text'), t('auth.went_wrong'));
      const isCurrent = begin();
      const onPress = () => setTimeout(() => isCurrent() && retry(), RETRY_DELAY);
      systemAlert(t('auth.oops_text'), t('connectionLost'), [{ text: t('retry_text'), onPress }]);
    },
    [t, begin],
  );
}
