import dayjs, { type Dayjs } from 'dayjs';
import { showAmount } from '../../utils/money/amounts';
import { listOf } from '../../utils/requests/plainValues';
import type { OpenPayment } from '../payments/openPayments';
import { ask, type EwalletTransaction, isDelivered, type PurseId } from './client';

const STATUSES = '&status=SUCCESS&status=FULLY_REFUNDED&status=PARTIALLY_REFUNDED';

/** What was moved between two moments, written like "2024-05-01T00:00:00Z"; no purse id means all purses. */
export function GetWalletHistory(start: string, end: string, purseId: PurseId | '', cursor?: string) {
  const purse = purseId ? `walletTypes=${purseId}&` : '';
  const next = cursor ? `&cursor=${cursor}` : '';
  const parameters = `?${purse}startAt=${start}&endAt=${end}${STATUSES}${next}`;
  return ask<EwalletTransaction>('TransactionHistory', { parameters });
}

/** A moment as the wallet takes it: universal time, to the second. */
export const toWalletTime = (time: Dayjs) => time.toISOString().replace(/\.\d+/, '');

const isTransfer = ({ type, orders }: EwalletTransaction) =>
  type === 'TRANSFER' && orders?.[0]?.option !== 'DEBIT';

/** The transfer or top-up that the history shows since a payment began, of its sum and to its recipient. */
export async function findTransaction({ kind, amount, name, begunAt }: OpenPayment) {
  const [start, end] = [dayjs(begunAt), dayjs().add(1, 'day')].map(toWalletTime);
  const answer = await GetWalletHistory(start, end, '');
  if (!isDelivered(answer) || answer.error) throw new Error('The history gave no answer');
  return listOf<EwalletTransaction>(answer.items).find(
    (transaction) =>
      walletSum(transaction.total) === amount &&
      (kind === 'transfer'
        ? isTransfer(transaction) && transaction.recipientName === name
        : transaction.type === 'INAPP_TOPUP'),
  );
}

/** Minor units as the guest reads them. */
export const walletSum = (cents: number) => `RM ${showAmount(cents / 100)}`;
