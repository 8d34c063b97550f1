import { useTranslation } from 'react-i18next';
import type { TextKey } from '../../../i18n/textKeys';
import { goTo } from '../../../navigation/goTo';
import { HOME_STACK_NAV } from '../../../navigation/routes';
import { systemAlert } from '../../../platform/systemAlert';

/** Tells that money may have been moved, with the way to the transactions, which show whether it was. */
export function useHistoryHint() {
  const { t } = useTranslation();
  return (text: TextKey) => {
    const openHistory = () => goTo(HOME_STACK_NAV.ewalletTransactionHistoryScreen, { walletType: '' });
    systemAlert(t('auth.oops_text'), t(text), [
      { text: t('ok_text'), style: 'cancel' },
      { text: t('ewallet.view_transactions'), onPress: openHistory },
    ]);
  };
}
