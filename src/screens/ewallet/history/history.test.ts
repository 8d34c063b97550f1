/*
 * Checks the history's calculations without a screen: the bounds of its periods, the gathering of
 * pages into days, and the words of a row. Dates go in as local time and rows carry them as UTC
 * text, so the expected days don't depend on the machine's time zone.
 */
import type { EwalletTransaction } from '../../../services/wallet/client';
import { periodBounds } from './periods';
import { addPage, groupByDay, tellTransaction } from './transactionRows';

/**
 * Months count from 0, as in Date: at(2024, 4, 10, 9, 30) is 10 May 2024, 09:30.
 */
const at = (...parts: [number, number, number, number, number]) => new Date(...parts);

// The 31st matters because June has no such day: 31 July less a month becomes 30 June, whose month
// still starts on 1 June.
it.each([
  ['today', 0, at(2024, 4, 10, 9, 30), at(2024, 4, 10, 0, 0), at(2024, 4, 11, 0, 0)],
  ['this month', 1, at(2024, 4, 10, 9, 30), at(2024, 4, 1, 0, 0), at(2024, 5, 1, 0, 0)],
  ['last month, on the 31st', 2, at(2024, 6, 31, 9, 30), at(2024, 5, 1, 0, 0), at(2024, 6, 1, 0, 0)],
  ['last month, in January', 2, at(2024, 0, 5, 9, 30), at(2023, 11, 1, 0, 0), at(2024, 0, 1, 0, 0)],
  ['90 days', 3, at(2024, 4, 10, 9, 30), at(2024, 1, 10, 0, 0), at(2024, 4, 11, 0, 0)],
])('asks for %s, from the first second to the last', (_name, period, now, first, next) => {
  const [start, end] = periodBounds(period, now);
  expect([start, end].join()).toMatch(/^[\d-]{10}T[\d:]{8}Z,[\d-]{10}T[\d:]{8}Z$/);
  // Wallet time has no milliseconds, so an end at 23:59:59 lies 1000 ms before the next period.
  expect([Date.parse(start), Date.parse(end)]).toEqual([first.getTime(), next.getTime() - 1000]);
});

const row = (id: string, time: Date, more: Partial<EwalletTransaction> = {}): EwalletTransaction => ({
  id,
  type: 'TOPUP',
  status: 'SUCCESS',
  total: 100,
  transactedAt: time.toISOString(),
  ...more,
});

it('keeps a day together over two pages, without what is not done', () => {
  const first = addPage([], [row('1', at(2024, 4, 10, 0, 10)), row('2', at(2024, 4, 9, 23, 50))]);
  const second = [
    row('3', at(2024, 4, 9, 8, 0)),
    row('4', at(2024, 4, 9, 7, 0), { status: 'FAILED' }),
    row('5', at(2024, 4, 9, 6, 0), { status: 'IN_PROCESS' }),
    row('6', at(2024, 4, 8, 6, 0), { status: 'FULLY_REFUNDED' }),
  ];
  // Row 2 closes the first page and row 3 opens the second, yet both fall on 9 May and share a
  // group.
  const days = groupByDay(addPage(first, second)).map(({ title, data }) => [title, data.map(({ id }) => id)]);
  expect(days).toEqual([
    ['2024-05-10', ['1']],
    ['2024-05-09', ['2', '3']],
    ['2024-05-08', ['6']],
  ]);
});

it('tells each amount with its purse', () => {
  const orders = [
    { amount: 1250, option: 'DEBIT', walletType: 'SLRC' },
    { amount: 5, option: 'CREDIT', walletType: 'SLCC' },
    { amount: 100, option: 'CREDIT', walletType: 'OTHER' },
  ];
  // An empty store name and a null recipient both fall through to the type.
  expect(
    tellTransaction(row('1', at(2024, 2, 5, 15, 7), { storeName: '', recipientName: null, orders })),
  ).toEqual({
    name: 'TOPUP',
    time: '05 Mar 2024 03:07 pm',
    amounts: [
      { isIncome: true, text: '+12.50 ZT' },
      { isIncome: false, text: '-0.05 ZC' },
      { isIncome: false, text: '-1.00' },
    ],
  });
});
