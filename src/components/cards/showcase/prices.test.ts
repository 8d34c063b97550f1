/*
 * Pins down how raw prices become texts and when a card counts as sold out.
 */
import { hotelRates, isSoldOut, ticketPrice } from './prices';

// Points are cut, not rounded: 199.9 gives 199. `toEqual` ignores undefined fields, so a missing
// rate need not be listed.
it.each([
  [250.5, 199.9, { cash: '250.50', points: '199' }],
  ['-1', '3000', { points: '3000' }],
  [0, -1, { cash: '0.00' }],
  [-1, -1, {}],
  ['NA', 'NA', null],
  [undefined, '', null],
  ['NA', 100, { points: '100' }],
])('hotel rates of %p cash and %p points', (cash, points, rates) => {
  expect(hotelRates(cash, points)).toEqual(rates);
});

it.each([
  [88, '88.00'],
  [-1, '-1.00'],
  ['12.5', '12.50'],
  ['', null],
])('ticket price of %p', (cash, price) => {
  expect(ticketPrice(cash)).toBe(price);
});

// 'NA' points become NaN and fail the test for 0 or more, so they can't save a card whose cash is
// -1.
it.each([
  [-1, -1, true],
  [-1, 'NA', true],
  [-1, undefined, true],
  [-1, 0, false],
  [0, -1, false],
  [undefined, undefined, false],
  ['NA', 'NA', false],
])('%p cash and %p points: sold out %p', (cash, points, soldOut) => {
  expect(isSoldOut(cash, points)).toBe(soldOut);
});
