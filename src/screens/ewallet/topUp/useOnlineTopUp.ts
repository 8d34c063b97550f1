import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { useFailureAlert } from '../../../components/dialogs/useFailureAlert';
import { endOnHomePage } from '../../../navigation/resetTabs';
import { HOME_STACK_NAV } from '../../../navigation/routes';
import { systemAlert } from '../../../platform/systemAlert';
import type { Reply } from '../../../services/payments/openPayments';
import { payOnce } from '../../../services/payments/payOnce';
import {
  type EwalletResponse,
  type EwalletTransaction,
  ewalletErrorText,
  failureReason,
  isDelivered,
} from '../../../services/wallet/client';
import { findTransaction, walletSum } from '../../../services/wallet/history';
import { store } from '../../../store/store';
import { toCents } from '../../../utils/money/amounts';
import { callInVain } from '../../../utils/requests/inVain';
import { useLatestOnly } from '../../../utils/waiting/useLatestOnly';
import { Topup } from '../api';
import { showToppedUpPurse } from './cashPurse';
import { useBankPage } from './useBankPage';

/** The wallet's answer without a page to pay on, or a payment that the bank has declined. */
type Refusal = { answer: EwalletResponse } | { declined: EwalletTransaction };

/** Orders a top-up, has it paid on the bank's page, and ends on the receipt. */
export function useOnlineTopUp() {
  const { t } = useTranslation();
  const showFailure = useFailureAlert();
  const begin = useLatestOnly();
  const bankPage = useBankPage();
  const [isBusy, setIsBusy] = useState(false);

  async function order(amount: number) {
    const isHere = begin();
    const cents = toCents(amount);
    setIsBusy(true);
    const reply = await payOnce({
      payment: { kind: 'topUp', amount: walletSum(cents) },
      async send(): Promise<Reply<EwalletTransaction, Refusal>> {
        // Money leaves on the bank's page only.
        const answer = await Topup(cents).catch((failure) => Promise.reject(callInVain(failure)));
        const url = answer.item?.paymentRedirectUrl;
        if (answer.error || !isDelivered(answer) || !url) return { refusal: { answer } };
        if (!isHere()) throw callInVain(new Error('The member has left before the bank’s page opened'));
        setIsBusy(false);
        const transaction = await bankPage.show(url);
        setIsBusy(true);
        if (!transaction) throw new Error('The bank’s page has told no result');
        const isPaid = transaction.pointAfter || transaction.status === 'SUCCESS';
        return isPaid ? { done: transaction } : { refusal: { declined: transaction } };
      },
      lookUp: findTransaction,
    });
    if (reply && 'done' in reply) {
      showToppedUpPurse(store.dispatch, reply.done);
      return endOnHomePage(HOME_STACK_NAV.ewalletReceiptScreen, {
        result: { item: { transaction: reply.done } },
      });
    }
    if (!isHere()) return;
    setIsBusy(false);
    if (reply) tellRefusal(reply.refusal);
  }

  function tellRefusal(refusal: Refusal | Error) {
    if ('declined' in refusal) systemAlert('', failureReason(refusal.declined) || t('auth.went_wrong'));
    else if ('answer' in refusal && refusal.answer.error)
      systemAlert('', ewalletErrorText(refusal.answer.error));
    else showFailure('answer' in refusal ? refusal.answer : refusal, { header: t('auth.oops_text') });
  }

  return {
    isBusy,
    order,
    bankPage: bankPage.url,
    closeBankPage: bankPage.close,
    followBankPage: bankPage.follow,
  };
}
