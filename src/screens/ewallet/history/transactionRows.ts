/*
 * Turns the wallet's transactions into what the history list shows. Pages are first joined by
 * addPage, which leaves out unfinished rows, then split by groupByDay, and tellTransaction words a
 * single row. None of them changes the arrays it is given.
 */
import dayjs from 'dayjs';
import type { EwalletTransaction } from '../../../services/wallet/client';
import { fromCents } from '../../../utils/money/amounts';
import { PURSES } from '../../../utils/money/purses';

type DayGroup = { title: string; data: EwalletTransaction[] };

/**
 * Other statuses stay in the list, FULLY_REFUNDED among them.
 */
const UNFINISHED = ['FAILED', 'IN_PROCESS'];

/** Adds a page to the rows that are there. */
export const addPage = (rows: EwalletTransaction[], page: EwalletTransaction[] = []) => [
  ...rows,
  ...page.filter(({ status }) => !UNFINISHED.includes(status)),
];

/** The rows by local day, each day where its first row stands. */
export function groupByDay(rows: EwalletTransaction[]): DayGroup[] {
  const days = new Map<string, EwalletTransaction[]>();
  for (const row of rows) {
    const day = dayjs(row.transactedAt).format('YYYY-MM-DD');
    // A Map keeps the place of a key's first insertion, so a later row joins its day without
    // moving it.
    days.set(day, [...(days.get(day) ?? []), row]);
  }
  return [...days].map(([title, data]) => ({ title, data }));
}

/** What a row says. */
export const tellTransaction = ({
  storeName,
  recipientName,
  type,
  transactedAt,
  orders,
}: EwalletTransaction) => ({
  name: storeName || recipientName || type,
  time: dayjs(transactedAt).format('DD MMM YYYY hh:mm a'),
  amounts: (orders ?? []).map(({ amount, option, walletType }) => {
    const isIncome = option === 'DEBIT';
    const sum = `${isIncome ? '+' : '-'}${fromCents(amount)}`;
    // A wallet type without a purse still shows its sum, just without an id: "-1.00".
    const purse = PURSES[walletType];
    return { isIncome, text: purse ? `${sum} ${purse.id}` : sum };
  }),
});
