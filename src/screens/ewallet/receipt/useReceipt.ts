import { useCallback } from 'react';
import { useTranslation } from 'react-i18next';
import { endOnHomePage } from '../../../navigation/resetTabs';
import { HOME_STACK_NAV } from '../../../navigation/routes';
import { systemAlert } from '../../../platform/systemAlert';
import { useInFront } from '../../../utils/waiting/useInFront';
import type { EwalletReceiptParams } from '../params';
import { titleOf } from './Receipt';
import { readReceipt } from './readReceipt';

/**
 * Ends a payment on its receipt, on which the home tab is left with nothing else open. Who has gone elsewhere meanwhile
 * stays there, and reads in a message how it ended.
 */
export function useReceipt() {
  const { t } = useTranslation();
  const isInFront = useInFront();
  return useCallback(
    (params: EwalletReceiptParams) => {
      if (isInFront()) return endOnHomePage(HOME_STACK_NAV.ewalletReceiptScreen, params);
      const receipt = readReceipt(params.result);
      const lines = [`RM ${receipt.amount}`, receipt.counterpart, receipt.reason];
      systemAlert(titleOf(receipt, t), lines.filter(Boolean).join('\n'));
    },
    [t, isInFront],
  );
}
