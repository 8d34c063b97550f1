/*
 * Checks that an entry is formatted and then judged correctly, feeding the formatted text, not the
 * typed one, to the validity check.
 */
import { formatIdentityEntry, isIdentityNumber } from './identityEntry';

it.each([
  ['900101145566', '900101-14-5566', true],
  ['900101-14-55667', '9001011455667', true],
  ['S1234567D', 'S1234567D', true],
  [' a/12-34 ', 'a1234', true],
  ['ABCD', 'ABCD', false],
])('takes "%s" as "%s"', (typed, shown, isValid) => {
  expect(formatIdentityEntry(typed)).toBe(shown);
  expect(isIdentityNumber(shown)).toBe(isValid);
});
