/*
 * Checks how a hotel's options are split, priced and matched with an earlier choice, all with one
 * offer of a bed, a view and a sold-out balcony.
 */
import { findChosen, goneOptions, optionPrice, sortOptions, totalPrice } from './requestOptions';

/**
 * The points are the amount rounded down, so '35.50' gives '35'. Fields in more win over these
 * defaults, which is how the balcony gets its Quantity of '0'.
 */
const option = (RoomFeatureCode: string, SelectGroup: string, Amount: string, more = {}) => ({
  RoomFeatureCode,
  SelectGroup,
  Amount,
  SpecialRequestCode: `SR${RoomFeatureCode}`,
  FeatureDesc: RoomFeatureCode,
  Quantity: '5',
  VpAmount: String(Math.floor(Number(Amount))),
  ...more,
});
const bed = option('KNG', '1', '0.00');
const view = option('VIE', '2', '35.50');
const balcony = option('BAL', '2', '60.00', { Quantity: '0', VpAmount: undefined });
const offer = [bed, view, balcony];

it('offers beds in one hotel only', () => {
  expect(sortOptions(offer, '8')).toEqual({ beds: [bed], requests: [view, balcony] });
  expect(sortOptions(offer, '1')).toEqual({ beds: [], requests: [view, balcony] });
});

it('writes prices in ringgit, and in points where there are any', () => {
  expect([bed, view, balcony].map(optionPrice)).toEqual(['(RM0.00 / 0VP)', '(RM35.50 / 35VP)', '(RM60.00)']);
  expect([undefined, view, balcony].map(totalPrice)).toEqual(['RM0.00 / 0VP', 'RM35.50 / 35VP', 'RM60.00']);
});

// The earlier choices are copies, so they can only match by RoomFeatureCode, and toBe demands the
// offered object itself.
it('finds the earlier choice again, and what is sold out of it', () => {
  const earlier = [{ ...view }, { ...balcony, Quantity: '1' }];
  expect(findChosen([bed], earlier)).toBeUndefined();
  expect(findChosen([balcony, view], [{ ...view }])).toBe(view);
  expect(goneOptions(offer, earlier)).toEqual([balcony]);
});
