import { useState } from 'react';
import { endOnHomePage } from '../../../navigation/resetTabs';
import { HOME_STACK_NAV } from '../../../navigation/routes';
import { useAppDispatch } from '../../../store/hooks';
import { useLatestOnly } from '../../../utils/latestOnly';
import { toCents } from '../../../utils/money';
import {
  type EwalletResponse,
  type EwalletTransaction,
  ewalletErrorText,
  isDelivered,
  mayHaveArrived,
  type PurseId,
  refreshPurses,
  TransferFund,
  type TransferResult,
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

  function showReceipt(result: EwalletResponse<TransferResult>, typeEwallet: PurseId, pin?: string) {
    const transaction = result.item?.transaction;
    if (transaction) {
      noteTransaction(transaction);
      refreshPurses(dispatch, transaction);
    }
    endOnHomePage(HOME_STACK_NAV.ewalletReceiptScreen, {
      result,
      typeEwallet,
      ...(pin && { type: 'transfer' }),
    });
  }

  async function send({ selectedContact, inputAmount }: TransferOrder, purse: PurseId, pin?: string) {
    const isCurrent = begin();
    const amount = toCents(inputAmount);
    const at = new Date();
    const isIt = ({ type, total, orders }: EwalletTransaction) =>
      type === 'TRANSFER' && total === amount && orders?.[0]?.option !== 'DEBIT';
    setIsBusy(true);
    try {
      const answer = await TransferFund(selectedContact.id, amount, purse, pin);
      if (!isCurrent()) return;
      if (answer.error) tell.refusal(ewalletErrorText(answer.error));
      else if (isDelivered(answer)) return showReceipt(answer, purse, pin);
      else tell.failure(answer);
    } catch (error) {
      const found = mayHaveArrived(error) ? await findTransaction({ purse, at, isIt }) : undefined;
      if (!isCurrent()) return;
      if (!found) tell.failure(error);
      else if (found === 'missing') hintAtHistory('ewallet.transfer_not_listed');
      else if (found === 'unknown') hintAtHistory('ewallet.transfer_unconfirmed');
      else return showReceipt({ item: { transaction: found } }, purse, pin);
    }
    setIsBusy(false);
  }

  return { isBusy, send };
}
