/*
 * Checks the two pure functions behind useAmount by tables of cases.
 */
import { typeAmount, withinLimits } from './amounts';

// In the first row "0.007" loses its point and zeros and leaves "7"; in the last, "1,250.005" is
// not made of digits alone and falls back to "0.00".
it.each([
  ['0.00', '0.007', '7'],
  ['', '0', '0.00'],
  ['2', '25', '25'],
  ['25', '', '0.00'],
  ['25', '25.', '0.00'],
  ['0.00', '100', '100'],
  ['1,250.00', '1,250.005', '0.00'],
])('shows after %j and a change to %j the text %j', (shown, typed, expected) => {
  expect(typeAmount(shown, typed)).toBe(expected);
});

// Limits that contradict each other: 75 is above 50, so the larger limit decides before the
// smaller is looked at.
it.each([
  [50, 100, 5000, 100],
  [9000, 100, 5000, 5000],
  [250, 100, 5000, 250],
  [75, 100, 50, 50],
  [40, 0, 0, 0],
])('brings %d between %d and %d to %d', (amount, least, most, expected) => {
  expect(withinLimits(amount, least, most)).toBe(expected);
});
