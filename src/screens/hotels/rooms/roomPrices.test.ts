/*
 * Checks roomPrices through one line of text per case: the flags and prices that are present are
 * joined by spaces, so an absent part leaves no word.
 */
import { roomPrices } from './roomPrices';

const prices = (priceInCurrency: string, priceInVP: string, maxPriceInCurrency?: string) => {
  const { isSoldOut, isDiscounted, cash, points } = roomPrices({
    priceInCurrency,
    priceInVP,
    maxPriceInCurrency,
  });
  return [isSoldOut && 'sold out', isDiscounted && 'discounted', cash, points].filter(Boolean).join(' ');
};

// A fall from 200 to 190 is 10 / 200 = 0.05 and just earns the banner; 191 gives 0.045 and
// doesn't.
it.each([
  ['both prices', ['180', '1500', '200'], 'discounted 180.00 1500'],
  ['a discount of 5 %', ['190', '-1', '200'], 'discounted 190.00'],
  ['a smaller discount', ['191', '-1', '200'], '191.00'],
  ['no price before the discount', ['191', '-1', ''], '191.00'],
  ['a free room', ['0', '-1'], '0.00'],
  ['points alone, rounded', ['-1', '1499.5'], '1500'],
  ['sold out', ['-1', '-2', '200'], 'sold out'],
  ['no points price', ['120', ''], '120.00'],
] as const)('%s', (_, [cash, points, highest], expected) => {
  expect(prices(cash, points, highest)).toBe(expected);
});
