/*
 * Checks the layout of the payment code's text for a long and a short key.
 */
import { customQRCode } from './customQRCode';

// With 5 digits, both insert positions lie past the end, so the random digits follow the key.
it.each([
  ['12345678901234567890', /^24([1-8])\d{6}0512345678\1(?:90123456)[1-8]789010$/, 35],
  ['12345', /^24([1-8])\d{6}0512345\1[1-8]10$/, 20],
])('puts the date, a one-time number and two random digits around the key %s', (userkey, form, length) => {
  const code = customQRCode({ userkey, secretkey: 'GEZDGNBVGY3TQOJQ====' }, new Date(2024, 4, 10));
  expect(code).toMatch(form);
  expect(code).toHaveLength(length);
});
