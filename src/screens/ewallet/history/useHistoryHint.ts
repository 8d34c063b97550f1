import { useTranslation } from 'react-i18next';
import type { TextKey } from '../../../i18n/textKeys';
import { goTo } from '../../../navigation/goTo';
import { HOME_STACK_NAV } from '../../../navigation/routes';
import { systemAlert } from '../../../platform/systemAlert';

/**
 * Tells that money may have been moved, after the wallet's own words if there are any, with the way to the
 * transactions, which show whether it was.
 */
export function useHistoryHint() {
  const { t } = useTranslation();
  return (text: TextKey, words?: string) => {
    const openHistory = () => goTo(HOME_STACK_NAV.ewalletTransactionHistoryScreen, { walletType: '' });
    systemAlert(t('auth.oops_text'), [words, t(text)].filter(Boolean).join('\n\n'), [
      { text: t('ok_text'), style: 'cancel' },
      { text: t('ewallet.view_transactions'), onPress: openHistory },
    ]);
  };
}
