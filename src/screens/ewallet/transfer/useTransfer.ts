import { useRef, useState } from 'react';
import { endOnHomePage } from '../../../navigation/resetTabs';
import { HOME_STACK_NAV } from '../../../navigation/routes';
import { useAppDispatch } from '../../../store/hooks';
import { toCents } from '../../../utils/money/amounts';
import { getErrorMessage } from '../../../utils/requests/errorMessage';
import { forThisSignIn } from '../../../utils/waiting/currentSignIn';
import { useLatestOnly } from '../../../utils/waiting/useLatestOnly';
import {
  type EwalletTransaction,
  ewalletErrorText,
  isDelivered,
  mayHaveArrived,
  type PurseId,
  refreshPurses,
  TransferFund,
} from '../api';
import { findTransaction, noteTransaction } from '../history/findTransaction';
import { useHistoryHint } from '../history/useHistoryHint';
import type { TransferOrder } from '../params';

type Tell = {
  /** The wallet's own words. */
  refusal: (message: string) => void;
  /** An answer without success, or whatever was thrown. */
  failure: (failure: unknown) => void;
};

/** Sends money and ends on the receipt. After a lost answer it says what the history knows. */
export function useTransfer(tell: Tell) {
  const dispatch = useAppDispatch();
  const begin = useLatestOnly();
  const hintAtHistory = useHistoryHint();
  const [isBusy, setIsBusy] = useState(false);
  /** A second press may come before the loader. */
  const isSending = useRef(false);

  function showReceipt(transaction: EwalletTransaction, typeEwallet: PurseId, pin?: string) {
    noteTransaction(transaction);
    refreshPurses(dispatch, transaction);
    endOnHomePage(HOME_STACK_NAV.ewalletReceiptScreen, {
      result: { item: { transaction } },
      typeEwallet,
      ...(pin && { type: 'transfer' }),
    });
  }

  async function send(order: TransferOrder, purse: PurseId, pin?: string) {
    if (isSending.current) return;
    isSending.current = true;
    try {
      await sendOnce(order, purse, pin);
    } finally {
      isSending.current = false;
    }
  }

  async function sendOnce({ selectedContact, inputAmount }: TransferOrder, purse: PurseId, pin?: string) {
    const isHere = begin();
    const isSignedIn = forThisSignIn();
    const amount = toCents(inputAmount);
    const at = new Date();
    const isIt = ({ type, total, orders }: EwalletTransaction) =>
      type === 'TRANSFER' && total === amount && orders?.[0]?.option !== 'DEBIT';
    /** The member may have sent as much to somebody else, with another phone perhaps. */
    const isForAnother = ({ recipientName }: EwalletTransaction) =>
      !!recipientName && !!selectedContact.name && recipientName !== selectedContact.name;
    setIsBusy(true);
    try {
      const answer = await TransferFund(selectedContact.id, amount, purse, pin);
      const isRefused = !!answer.error || (!isDelivered(answer) && !!getErrorMessage(answer));
      if (!isRefused) return await settle(answer.item?.transaction);
      if (!isHere()) return;
      if (answer.error) tell.refusal(ewalletErrorText(answer.error));
      else tell.failure(answer);
    } catch (error) {
      if (mayHaveArrived(error)) return settle();
      if (isHere()) tell.failure(error);
    }
    if (isHere()) setIsBusy(false);

    /** Money may have gone, so this is told even to a member who has left the page meanwhile. */
    async function settle(told?: EwalletTransaction) {
      const found = told ?? (await findTransaction({ purse, at, isIt }));
      if (!isSignedIn()) return;
      const isCertain = typeof found !== 'string' && (found === told || !isForAnother(found));
      if (isCertain) return showReceipt(found, purse, pin);
      hintAtHistory(found === 'missing' ? 'ewallet.transfer_not_listed' : 'ewallet.transfer_unconfirmed');
      setIsBusy(false);
    }
  }

  return { isBusy, send };
}
