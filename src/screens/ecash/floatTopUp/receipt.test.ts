import { receiptOf } from './receipt';

it.each([
  [1, { isSuccessful: true, isVerified: true, hasReason: false }],
  ['2', { isSuccessful: true, isVerified: false, hasReason: false }],
  [0, { isSuccessful: false, isVerified: true, hasReason: true }],
  ['', { isSuccessful: false, isVerified: true, hasReason: true }],
  [3, { isSuccessful: false, isVerified: true, hasReason: false }],
  [undefined, { isSuccessful: false, isVerified: true, hasReason: false }],
])('reads the status %j', (status, expected) => {
  expect(receiptOf(status)).toMatchObject(expected);
});
