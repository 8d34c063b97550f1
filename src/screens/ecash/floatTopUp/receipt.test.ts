/*
 * Checks how a status becomes a receipt, first without and then with a payment known to have been
 * made.
 */
import { receiptOf } from './receipt';

// Numbers and text must read alike; 3 and a missing status both fail without a reason, whereas 0
// has one.
it.each([
  [1, { isSuccessful: true, isVerified: true, hasReason: false }],
  ['2', { isSuccessful: true, isVerified: false, hasReason: false }],
  [0, { isSuccessful: false, isVerified: true, hasReason: true }],
  ['', { isSuccessful: false, isVerified: true, hasReason: true }],
  [3, { isSuccessful: false, isVerified: true, hasReason: false }],
  [undefined, { isSuccessful: false, isVerified: true, hasReason: false }],
  [undefined, { label: 'ecash.trxStatusUnsuccessful', message: 'ecash.unsuccesfull_receipt_message' }],
])('reads the status %j', (status, expected) => {
  expect(receiptOf(status)).toMatchObject(expected);
});

// With 0 the label admits the failure, yet the message is still the one for money already paid.
it.each([
  [1, 'ecash.trxStatusSuccessful', 'ecash.succesfull_receipt_message'],
  [undefined, 'ecash.trxStatusUnconfirmed', 'ecash.unconfirmedPayment'],
  [0, 'ecash.trxStatusUnsuccessful', 'ecash.unconfirmedPayment'],
])(
  'tells whoever has paid not to pay again unless the status %j says it arrived',
  (status, label, message) => {
    expect(receiptOf(status, true)).toMatchObject({ label, message });
  },
);
