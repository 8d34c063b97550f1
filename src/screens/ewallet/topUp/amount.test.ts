/*
 * Runs typed text through typeAmount and settleAmount in turn and checks the value and the shown
 * text together.
 */
import { settleAmount, typeAmount } from './amount';

// '12,5' has a decimal comma, but '1,250' has three digits behind it and so counts as no amount.
it.each([
  ['150', 150, '150.00'],
  ['1500.5', 1500.5, '1,500.50'],
  ['10.29', 10.29, '10.29'],
  ['0.005', 0.01, '0.01'],
  ['.5', 0.5, '0.50'],
  ['12,5', 12.5, '12.50'],
  ['1,250', 0, '0.00'],
  ['', 0, '0.00'],
  ['0', 0, '0.00'],
  ['-50', 0, '0.00'],
  ['1e3', 0, '0.00'],
  ['fifty', 0, '0.00'],
])('reads "%s"', (typed, value, shown) => {
  expect(settleAmount(typeAmount(typed))).toEqual({ value, text: shown });
});
