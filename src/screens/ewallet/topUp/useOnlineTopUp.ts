import { useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { useFailureAlert } from '../../../components/dialogs/useFailureAlert';
import { endOnHomePage } from '../../../navigation/resetTabs';
import { HOME_STACK_NAV } from '../../../navigation/routes';
import { systemAlert } from '../../../platform/systemAlert';
import { store } from '../../../store/store';
import { toCents } from '../../../utils/money/amounts';
import { useLatestOnly } from '../../../utils/waiting/useLatestOnly';
import { type EwalletTransaction, ewalletErrorText, failureReason, isDelivered, Topup } from '../api';
import { findTransaction, noteTransaction } from '../history/findTransaction';
import { useHistoryHint } from '../history/useHistoryHint';
import { readBankReturn } from './bankReturn';
import { showToppedUpPurse } from './cashPurse';

/** A payment that the member makes on the bank's page. */
type Payment = { url: string; cents: number; at: Date };

/** Orders a top-up, has it paid on the bank's page, and ends on the receipt. */
export function useOnlineTopUp() {
  const { t } = useTranslation();
  const showFailure = useFailureAlert();
  const hintAtHistory = useHistoryHint();
  const begin = useLatestOnly();
  const [isBusy, setIsBusy] = useState(false);
  const [payment, setPayment] = useState<Payment>();
  // Pages tell their address more than once, also between two drawings.
  const open = useRef<Payment>(undefined);

  function showPage(next: Payment | undefined) {
    open.current = next;
    setPayment(next);
  }

  async function order(amount: number) {
    const isCurrent = begin();
    const cents = toCents(amount);
    setIsBusy(true);
    try {
      const answer = await Topup(cents);
      if (!isCurrent()) return;
      const url = answer.item?.paymentRedirectUrl;
      if (answer.error) systemAlert('', ewalletErrorText(answer.error));
      else if (isDelivered(answer) && url) showPage({ url, cents, at: new Date() });
      else showFailure(answer, { header: t('auth.oops_text') });
    } catch (error) {
      if (!isCurrent()) return;
      showFailure(error, { header: t('auth.oops_text') });
    }
    setIsBusy(false);
  }

  function showReceipt(transaction: EwalletTransaction) {
    noteTransaction(transaction);
    showToppedUpPurse(store.dispatch, transaction);
    endOnHomePage(HOME_STACK_NAV.ewalletReceiptScreen, { result: { item: { transaction } } });
  }

  /** Without a result only the history can tell whether the member has paid. */
  async function endWithoutResult({ cents, at }: Payment) {
    const isCurrent = begin();
    const isIt = ({ type, total }: EwalletTransaction) => type === 'INAPP_TOPUP' && total === cents;
    setIsBusy(true);
    const found = await findTransaction({ purse: 'SLCC', at, isIt }, 1);
    if (!isCurrent()) return;
    setIsBusy(false);
    if (typeof found === 'string') hintAtHistory('ewallet.topup_unconfirmed');
    else showReceipt(found);
  }

  return {
    isBusy,
    order,
    bankPage: payment?.url,
    closeBankPage() {
      const closed = open.current;
      showPage(undefined);
      if (closed) void endWithoutResult(closed);
    },
    followBankPage(address: string) {
      const result = readBankReturn(address);
      const ended = open.current;
      if (!result || !ended) return;
      showPage(undefined);
      const { transaction } = result;
      if (!transaction) return void endWithoutResult(ended);
      if (transaction.pointAfter || transaction.status === 'SUCCESS') return showReceipt(transaction);
      systemAlert('', failureReason(transaction) || t('auth.went_wrong'));
    },
  };
}
