/*
 * Takes an amount through order, bank page and receipt. order asks Topup for the bank's address,
 * and payAt shows that page inside the send of payOnce, so the payment counts as running until the
 * page ends. The transaction read from the final address decides between receipt and refusal; when
 * there is none, send throws and findTransaction is there to look the payment up. isHere is passed
 * along so that late answers don't act on a form that has moved on.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { useFailureAlert } from '../../../components/dialogs/useFailureAlert';
import { systemAlert } from '../../../platform/systemAlert';
import type { Reply } from '../../../services/payments/openPayments';
import { payOnce } from '../../../services/payments/payOnce';
import {
  type EwalletTransaction,
  ewalletErrorText,
  failureReason,
  isDelivered,
} from '../../../services/wallet/client';
import { findTransaction, walletSum } from '../../../services/wallet/history';
import { store } from '../../../store/store';
import { toCents } from '../../../utils/money/amounts';
import { callInVain } from '../../../utils/requests/inVain';
import { useInFront } from '../../../utils/waiting/useInFront';
import { useLatestOnly } from '../../../utils/waiting/useLatestOnly';
import { Topup } from '../api';
import { useReceipt } from '../receipt/useReceipt';
import { showToppedUpPurse } from './cashPurse';
import { useBankPage } from './useBankPage';

/** Orders a top-up, has it paid on the bank's page, and ends on the receipt. */
export function useOnlineTopUp() {
  const { t } = useTranslation();
  const showFailure = useFailureAlert();
  const begin = useLatestOnly();
  const isInFront = useInFront();
  const showReceipt = useReceipt();
  const bankPage = useBankPage();
  const [isBusy, setIsBusy] = useState(false);

  async function order(amount: number) {
    const isHere = begin();
    // 10.29 becomes 1029. The same cents go into the order and into the sum that payOnce gets, so
    // both speak of one amount.
    const cents = toCents(amount);
    const tellFailure = (failure: unknown) => showFailure(failure, { header: t('auth.oops_text') });
    setIsBusy(true);
    try {
      const answer = await Topup(cents);
      // Nothing has been paid yet, so an answer that comes too late is dropped without a word, and
      // no bank page opens over another screen.
      if (!isHere() || !isInFront()) return;
      const url = answer.item?.paymentRedirectUrl;
      // The wallet's own error comes first, as it has a text to show. A delivered answer without
      // an address is a failure too, since there is no page to pay on.
      if (answer.error) systemAlert('', ewalletErrorText(answer.error));
      else if (isDelivered(answer) && url) await payAt(url, cents, isHere);
      else tellFailure(answer);
    } catch (failure) {
      if (isHere()) tellFailure(failure);
    } finally {
      if (isHere()) setIsBusy(false);
    }
  }

  /** Money leaves on the bank's page only. */
  async function payAt(url: string, cents: number, isHere: () => boolean) {
    const reply = await payOnce({
      payment: { kind: 'topUp', amount: walletSum(cents) },
      async send(): Promise<Reply<EwalletTransaction, EwalletTransaction>> {
        // Asked again because time may pass between the check in order and this call. No page has
        // been shown by then, so the failure goes through callInVain, unlike the one below.
        if (!isHere()) throw callInVain(new Error('The member has left before the bank’s page opened'));
        // The member has to use the bank's page, so the form isn't busy while it is open; it is
        // again for the work that follows.
        setIsBusy(false);
        const transaction = await bankPage.show(url);
        setIsBusy(true);
        // Thrown, not returned as a refusal: the member may have paid before the page closed, and
        // a refusal would say that the payment had failed.
        if (!transaction) throw new Error('The bank’s page has told no result');
        // A new balance proves the payment even without the status, and the status proves it even
        // without a balance. A FAILED transaction with pointAfter null is refused.
        const isPaid = transaction.pointAfter || transaction.status === 'SUCCESS';
        return isPaid ? { done: transaction } : { refusal: transaction };
      },
      lookUp: findTransaction,
    });
    // A paid top-up updates the purse and shows its receipt without asking isHere, but a refusal
    // matters only to the form that sent it. With no reply there is nothing left to tell here.
    if (reply && 'done' in reply) {
      showToppedUpPurse(store.dispatch, reply.done);
      showReceipt({ result: { item: { transaction: reply.done } } });
    } else if (reply && isHere()) {
      const { refusal } = reply;
      // An Error holds no reason from the wallet, so it gets the general text, as does a refusal
      // whose reason is empty.
      systemAlert('', (!(refusal instanceof Error) && failureReason(refusal)) || t('auth.went_wrong'));
    }
  }

  return {
    isBusy,
    order,
    bankPage: bankPage.url,
    closeBankPage: bankPage.close,
    followBankPage: bankPage.follow,
  };
}
