/*
 * Makes a transfer through payOnce and brings its outcome to the member. A finished transaction
 * updates the purses and opens the receipt. A refusal goes to the caller's tell callbacks while
 * the page is in front, and to an alert that names the payment otherwise.
 */
import { useState } from 'react';
import type { Payment } from '../../../services/payments/openPayments';
import { tellRefused } from '../../../services/payments/paymentAlerts';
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
import { useInFront } from '../../../utils/waiting/useInFront';
import { useLatestOnly } from '../../../utils/waiting/useLatestOnly';
import { TransferFund } from '../api';
import type { TransferOrder } from '../params';
import { useReceipt } from '../receipt/useReceipt';

/**
 * At most one of the two is called per send, and neither once the member has left the page.
 */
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
  const isInFront = useInFront();
  const showReceipt = useReceipt();
  const [isBusy, setIsBusy] = useState(false);

  // A transfer made with a PIN also hands type "transfer" to the receipt; without one the field is
  // left out entirely.
  function end(transaction: EwalletTransaction, pin?: string) {
    refreshPurses(dispatch, transaction);
    showReceipt({
      result: { item: { transaction } },
      typeEwallet: purse,
      ...(pin && { type: 'transfer' }),
    });
  }

  async function send({ selectedContact: { id, name }, inputAmount }: TransferOrder, pin?: string) {
    // Marks this send as the latest. An older one that ends later then leaves isBusy alone.
    const isHere = begin();
    const amount = toCents(inputAmount);
    const payment: Payment = { kind: 'transfer', amount: walletSum(amount), to: id, name };
    setIsBusy(true);
    // payOnce gets the means to send and, through lookUp, to find the transaction when the answer
    // is lost.
    const reply = await payOnce({
      payment,
      async send() {
        const answer = await TransferFund(id, amount, purse, pin);
        return readReply(answer, answer.item?.transaction);
      },
      lookUp: findTransaction,
    });
    if (isHere()) setIsBusy(false);
    // Without a reply there is neither a receipt nor a refusal to show, so the page stays as it
    // is.
    if (!reply) return;
    if ('done' in reply) return end(reply.done, pin);
    const { refusal } = reply;
    // Stays empty when the refusal brings no error of the wallet's, and that sends it to
    // tell.failure below.
    const words = 'error' in refusal && refusal.error ? ewalletErrorText(refusal.error) : '';
    if (!isInFront()) tellRefused(payment, words);
    else if (words) tell.refusal(words);
    else tell.failure(refusal);
  }

  return { isBusy, send };
}
