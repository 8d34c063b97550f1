import { timeCode } from './timeCode';

/** The published examples, by their last six digits; the key is "12345678901234567890". */
it.each([
  [59, '287082'],
  [1111111109, '081804'],
  [1234567890, '005924'],
  [20000000000, '353130'],
])('gives the number of second %i', (second, number) => {
  expect(timeCode('GEZDGNBVGY3TQOJQGEZDGNBVGY3TQOJQ', new Date(second * 1000), 30)).toBe(number);
});
