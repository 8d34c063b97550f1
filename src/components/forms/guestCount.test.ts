/*
 * Runs the guest counter's pure rules through tables of cases, each changing only a few settings
 * of a permissive default.
 */
import { canLower, canRaise, isSoldOut, type StepRules, unitPrice } from './guestCount';

const rules = (given: Partial<StepRules>): StepRules => ({
  count: 0,
  enabled: true,
  enabledMinus: true,
  minNo: 0,
  supportMinNo: false,
  ...given,
});

// A `maxNo` of 0 counts as not given, so the default of 6 applies. Seats limit the count too: 9
// may rise with "10" left, 3 may not with 3 left.
it.each<[Partial<StepRules>, boolean]>([
  [{ count: 5 }, true],
  [{ count: 6 }, false],
  [{ count: 6, maxNo: 10 }, true],
  [{ count: 6, maxNo: 0 }, false],
  [{ count: 0, enabled: false }, false],
  [{ count: 9, maxNo: 12, seatbalance: '10' }, true],
  [{ count: 3, seatbalance: 3 }, false],
])('with %j a guest can be added: %s', (given, expected) => {
  expect(canRaise(rules(given))).toBe(expected);
});

// `minNo` matters only with `supportMinNo`; otherwise the count may fall to 0.
it.each<[Partial<StepRules>, boolean]>([
  [{ count: 0 }, false],
  [{ count: 1 }, true],
  [{ count: 1, minNo: 1 }, true],
  [{ count: 1, minNo: 1, supportMinNo: true }, false],
  [{ count: 2, minNo: 1, supportMinNo: true }, true],
  [{ count: 2, enabledMinus: false }, false],
])('with %j a guest can be taken away: %s', (given, expected) => {
  expect(canLower(rules(given))).toBe(expected);
});

it('is sold out only when the engine says that no seat is left', () => {
  expect([undefined, 0, '0', 1, '12'].map(isSoldOut)).toEqual([false, true, true, false, false]);
});

// A missing or zero rate divides by 1, so "12.5" becomes "12.50".
it.each([
  [100, 4, '25.00'],
  ['100', '1', '100.00'],
  ['12.5', undefined, '12.50'],
  ['12.5', '0', '12.50'],
])('shows the price %s at the rate %s as %s', (price, rate, expected) => {
  expect(unitPrice(price, rate)).toBe(expected);
});
