/*
 * Turns the answer that ended a transaction into the plain fields that a receipt shows.
 * readReceipt unwraps the transaction, finds its kind by type and its outcome by status, and lets
 * these two decide the date, the second reference and the reason. Missing fields get defaults, so
 * even an answer without an item yields a record: a failure with the general title and an amount
 * of 0.
 */
import dayjs from 'dayjs';
import type { TextKey } from '../../../i18n/textKeys';
import type { EwalletTransaction } from '../../../services/wallet/client';
import { failureReason } from '../../../services/wallet/client';
import { showAmount } from '../../../utils/money/amounts';
import type { TransferResult } from '../api';

/** What a receipt is made of: the answer of whichever call ended the transaction. */
export type TransactionAnswer = { item?: EwalletTransaction | TransferResult };

type ReceiptKind = {
  title: TextKey;
  /** Dated by the phone's clock; other receipts by the wallet. */
  isOfNow?: boolean;
  /** Has its second reference even when it failed. */
  hasReferenceAlways?: boolean;
};

const TOP_UP: ReceiptKind = { title: 'top_up_ewallet', isOfNow: true, hasReferenceAlways: true };
/**
 * AWARD shares the title of a top-up but not its flags: it is dated by the wallet and loses its
 * second reference on failure.
 */
const KINDS: Record<string, ReceiptKind | undefined> = {
  INAPP_TOPUP: TOP_UP,
  TOPUP: TOP_UP,
  TRANSFER: { title: 'transfer_text', isOfNow: true },
  QUICKPAY: { title: 'receipt_quick_pay' },
  WITHDRAW: { title: 'receipt_withdraw' },
  AWARD: { title: 'top_up_ewallet' },
};
const OTHER: ReceiptKind = { title: 'ewallet.bar.transaction' };

/**
 * The item either holds the transaction in a field of that name or is the transaction itself.
 */
const transactionOf = ({ item }: TransactionAnswer) =>
  (item && 'transaction' in item ? item.transaction : item) as Partial<EwalletTransaction> | undefined;

/**
 * A missing or unknown status counts as a failure; only IN_PROCESS is open.
 */
function outcomeOf(status: string | undefined): 'success' | 'open' | 'failure' {
  if (status === 'SUCCESS') return 'success';
  // Nobody may take this for a failure and pay again.
  return status === 'IN_PROCESS' ? 'open' : 'failure';
}

export function readReceipt(answer: TransactionAnswer, now = new Date()) {
  const transaction = transactionOf(answer) ?? {};
  const { id = '', type = '', status, total = 0, transactionID, transactedAt } = transaction;
  const { title, isOfNow, hasReferenceAlways } = KINDS[type] ?? OTHER;
  const outcome = outcomeOf(status);
  // dayjs(undefined) would be a valid present moment, while dayjs(null) is invalid. The null sends
  // a missing time to the fallback below, which uses the now that was passed in.
  const told = dayjs(transactedAt ?? null);
  const date = isOfNow || !told.isValid() ? dayjs(now) : told;
  // The total is in hundredths: 123456 becomes 1234.56 and is shown as 1,234.56. An empty
  // recipientName gives way to storeName because of the ||.
  return {
    title,
    outcome,
    isWithdrawal: type === 'WITHDRAW',
    counterpart: transaction.recipientName || transaction.storeName,
    reference: id,
    secondReference: outcome === 'success' || hasReferenceAlways ? transactionID : undefined,
    reason: outcome === 'success' ? '' : failureReason(transaction),
    date: date.format('DD MMM YYYY'),
    time: date.format('h:mm a '),
    amount: showAmount(total / 100),
  };
}

export type ReceiptRecord = ReturnType<typeof readReceipt>;
