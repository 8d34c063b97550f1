import { useState } from 'react';
import { endOnHomePage } from '../../../navigation/resetTabs';
import { HOME_STACK_NAV } from '../../../navigation/routes';
import { payOnce } from '../../../services/payments/payOnce';
import {
  type EwalletTransaction,
  ewalletErrorText,
  type PurseId,
  readReply,
} from '../../../services/wallet/client';
import { findTransaction, walletSum } from '../../../services/wallet/history';
import { refreshPurses } from '../../../services/wallet/purses';
import { useAppDispatch } from '../../../store/hooks';
import { toCents } from '../../../utils/money/amounts';
import { useLatestOnly } from '../../../utils/waiting/useLatestOnly';
import { TransferFund } from '../api';
import type { TransferOrder } from '../params';

type Tell = {
  /** The wallet's own words. */
  refusal: (message: string) => void;
  /** An answer without success, or whatever was thrown. */
  failure: (failure: unknown) => void;
};

/** Sends money from a purse and ends on the receipt. */
export function useTransfer(purse: PurseId, tell: Tell) {
  const dispatch = useAppDispatch();
  const begin = useLatestOnly();
  const [isBusy, setIsBusy] = useState(false);

  function showReceipt(transaction: EwalletTransaction, pin?: string) {
    refreshPurses(dispatch, transaction);
    endOnHomePage(HOME_STACK_NAV.ewalletReceiptScreen, {
      result: { item: { transaction } },
      typeEwallet: purse,
      ...(pin && { type: 'transfer' }),
    });
  }

  async function send({ selectedContact: { id, name }, inputAmount }: TransferOrder, pin?: string) {
    const isHere = begin();
    const amount = toCents(inputAmount);
    setIsBusy(true);
    const reply = await payOnce({
      payment: { kind: 'transfer', amount: walletSum(amount), to: id, name },
      async send() {
        const answer = await TransferFund(id, amount, purse, pin);
        return readReply(answer, answer.item?.transaction);
      },
      lookUp: findTransaction,
    });
    if (isHere()) setIsBusy(false);
    if (!reply) return;
    // Money has gone, so this is told even to a member who has left the page meanwhile.
    if ('done' in reply) return showReceipt(reply.done, pin);
    const { refusal } = reply;
    if (!isHere()) return;
    if ('error' in refusal && refusal.error) tell.refusal(ewalletErrorText(refusal.error));
    else tell.failure(refusal);
  }

  return { isBusy, send };
}
