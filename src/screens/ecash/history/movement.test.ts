/*
 * Pins down how a movement's amount, moment and place are read, including texts that don't parse.
 */
import { readMoment, readMovement, readPlace } from './movement';

it.each([
  ['100.00', { isOut: false, amount: '100' }],
  [-50, { isOut: true, amount: '50' }],
  ['1250.5', { isOut: false, amount: '1,250.5' }],
])('reads the amount %j', (value, expected) => {
  expect(readMovement(value)).toEqual(expected);
});

it('reads the moment of a movement', () => {
  expect(readMoment('05 Sep 2026, 9:05PM')).toEqual({ date: '05 Sep 2026', time: '9:05pm' });
  expect(readMoment('yesterday')).toEqual({ date: 'yesterday', time: '' });
});

// '142' is valid JSON but no record, so it must come back unchanged, just like the broken JSON
// text before it.
it.each([
  ['{"area":"Level 1","machine":142}', 'Level 1 142'],
  ['Cashier 3', 'Cashier 3'],
  ['{"area":', '{"area":'],
  ['142', '142'],
  [undefined, ''],
])('names the place %j', (area, expected) => {
  expect(readPlace(area)).toBe(expected);
});
