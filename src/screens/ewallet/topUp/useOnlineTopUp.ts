import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { useFailureAlert } from '../../../components/dialogs/useFailureAlert';
import { endOnHomePage } from '../../../navigation/resetTabs';
import { HOME_STACK_NAV } from '../../../navigation/routes';
import { systemAlert } from '../../../platform/systemAlert';
import { type Reply, settleOnce } from '../../../services/settleOnce';
import {
  type EwalletTransaction,
  ewalletErrorText,
  failureReason,
  isDelivered,
} from '../../../services/wallet/client';
import { store } from '../../../store/store';
import { toCents } from '../../../utils/money/amounts';
import { useLatestOnly } from '../../../utils/waiting/useLatestOnly';
import { Topup } from '../api';
import { useHistoryBefore } from '../history/useHistoryBefore';
import { useHistoryHint } from '../history/useHistoryHint';
import { walletTraces } from '../history/walletTraces';
import { showToppedUpPurse } from './cashPurse';
import { useBankPage } from './useBankPage';

/** Orders a top-up, has it paid on the bank's page, and ends on the receipt. */
export function useOnlineTopUp() {
  const { t } = useTranslation();
  const showFailure = useFailureAlert();
  const hintAtHistory = useHistoryHint();
  const begin = useLatestOnly();
  const recall = useHistoryBefore('SLCC');
  const bankPage = useBankPage();
  const [isBusy, setIsBusy] = useState(false);

  async function order(amount: number) {
    const isHere = begin();
    const cents = toCents(amount);
    setIsBusy(true);
    try {
      const answer = await Topup(cents);
      if (!isHere()) return;
      const url = answer.item?.paymentRedirectUrl;
      if (answer.error) systemAlert('', ewalletErrorText(answer.error));
      else if (isDelivered(answer) && url) return await pay(url, cents);
      else showFailure(answer, { header: t('auth.oops_text') });
    } catch (error) {
      if (!isHere()) return;
      showFailure(error, { header: t('auth.oops_text') });
    }
    setIsBusy(false);
  }

  async function pay(url: string, cents: number) {
    const isHere = begin();
    const outcome = await settleOnce({
      // Each order has a page of its own. Who was there knows whether he has paid, and is free to order again.
      key: `top-up at ${url}`,
      async send(): Promise<Reply<EwalletTransaction, EwalletTransaction>> {
        setIsBusy(false);
        const transaction = await bankPage.show(url);
        setIsBusy(true);
        if (!transaction) throw new Error('The bank’s page has told no result');
        const isPaid = transaction.pointAfter || transaction.status === 'SUCCESS';
        return isPaid ? { done: transaction, trace: transaction.id } : { refusal: transaction };
      },
      traces: walletTraces({
        purse: 'SLCC',
        recall,
        // Who has closed the bank's page without paying isn't kept waiting.
        rechecks: 0,
        isAlike: ({ type, total }) => type === 'INAPP_TOPUP' && total === cents,
      }),
      notice: { text: t('ewallet.topup_unconfirmed') },
    });
    if (outcome.kind === 'dropped' || outcome.kind === 'earlier') return;
    if (outcome.kind === 'done') {
      showToppedUpPurse(store.dispatch, outcome.done);
      return endOnHomePage(HOME_STACK_NAV.ewalletReceiptScreen, {
        result: { item: { transaction: outcome.done } },
      });
    }
    if (outcome.kind === 'refused' && !(outcome.failure instanceof Error))
      systemAlert('', failureReason(outcome.failure) || t('auth.went_wrong'));
    else hintAtHistory('ewallet.topup_unconfirmed');
    if (isHere()) setIsBusy(false);
  }

  return {
    isBusy,
    order,
    bankPage: bankPage.url,
    closeBankPage: bankPage.close,
    followBankPage: bankPage.follow,
  };
}
