/*
 * Checks how readReceipt turns a wallet answer into the fields of a receipt, against a fixed
 * clock. The first test gives the transaction as the item itself and the table wraps it in
 * item.transaction, so both shapes are read.
 */
import { readReceipt } from './readReceipt';

/**
 * Local time, as is the 9:30 below before it becomes an ISO string, so the expected times hold in
 * any time zone.
 */
const NOW = new Date(2024, 4, 10, 15, 7);
const done = {
  id: 'T1',
  type: 'QUICKPAY',
  status: 'SUCCESS',
  total: 123456,
  transactionID: 'ZP1',
  transactedAt: new Date(2024, 2, 5, 9, 30).toISOString(),
};
const reason = { descriptions: { EN: 'Not enough money', CN: '余额不足' } };

it('reads a payment', () => {
  expect(readReceipt({ item: done }, NOW)).toMatchObject({
    title: 'receipt_quick_pay',
    outcome: 'success',
    reference: 'T1',
    secondReference: 'ZP1',
    reason: '',
    date: '05 Mar 2024',
    time: '9:30 am ',
    amount: '1,234.56',
  });
});

// Changes are laid over done. The transfer still has its transactedAt of 5 March, yet must show
// the day of NOW.
it.each([
  ['a transfer by the phone’s clock', { type: 'TRANSFER' }, { title: 'transfer_text', date: '10 May 2024' }],
  [
    'a failed payment with its reason alone',
    { status: 'FAILED', error: reason },
    { outcome: 'failure', secondReference: undefined, reason: 'Not enough money' },
  ],
  [
    'a failed top-up with its second reference',
    { type: 'TOPUP', status: 'FAILED' },
    { secondReference: 'ZP1', reason: '' },
  ],
  ['a transaction under way as no failure', { status: 'IN_PROCESS' }, { outcome: 'open' }],
  ['a type that it doesn’t know', { type: 'GIFT' }, { title: 'ewallet.bar.transaction' }],
])('reads %s', (_, changes, expected) => {
  expect(readReceipt({ item: { transaction: { ...done, ...changes } } }, NOW)).toMatchObject(expected);
});
