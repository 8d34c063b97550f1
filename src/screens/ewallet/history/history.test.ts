import type { EwalletTransaction } from '../api';
import { periodBounds } from './periods';
import { addPage, groupByDay, tellTransaction } from './transactionRows';

const at = (...parts: [number, number, number, number, number]) => new Date(...parts);
const utc = (time: Date) => time.toISOString().replace(/\.\d+/, '');

it.each([
  [
    'today',
    0,
    at(2024, 4, 10, 9, 30),
    utc(at(2024, 4, 10, 0, 0)),
    utc(at(2024, 4, 10, 23, 59)).replace(/00Z/, '59Z'),
  ],
  ['this month', 1, at(2024, 4, 10, 9, 30), '2024-05-01T00:00:00Z', '2024-05-31T23:59:59Z'],
  ['last month, on the 31st', 2, at(2024, 6, 31, 9, 30), '2024-06-01T00:00:00Z', '2024-06-30T23:59:59Z'],
  ['last month, in January', 2, at(2024, 0, 5, 9, 30), '2023-12-01T00:00:00Z', '2023-12-31T23:59:59Z'],
  ['90 days', 3, at(2024, 4, 10, 9, 30), '2024-02-10T00:00:00Z', '2024-05-10T23:59:59Z'],
])('asks for %s', (_name, period, now, start, end) => {
  expect(periodBounds(period, now)).toEqual([start, end]);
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
