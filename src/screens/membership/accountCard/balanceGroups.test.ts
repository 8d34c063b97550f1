/*
 * Checks which balances each kind of member sees, with the groups closed and open, by running
 * pointBalances and isShown together as the screen does.
 */
import { isShown, pointBalances } from './balanceGroups';

/**
 * NVNN is left out and SLCC is no number, so both must come out as 0. MAP is zero and must stay
 * hidden even when opened.
 */
const report = { SLRC: '12.50', MAP: '0.00', CPI: '0', ECash: '0.00', SLCC: 'n/a', VINN: '5' };

const shown = (isCasinoMember: boolean, isExpanded: boolean) =>
  pointBalances(report, isCasinoMember).map(({ entries }) =>
    entries.filter((entry) => isShown(entry, isExpanded)).map(({ type, value }) => `${type} ${value}`),
  );

it.each([
  ['a guest of the parks', false, false, [['SLRC 12.5'], []]],
  ['a guest of the parks who wants all', false, true, [['SLRC 12.5'], ['SLCC 0']]],
  ['a casino member', true, false, [['SLRC 12.5'], ['ECash 0'], ['VINN 5']]],
  [
    'a casino member who wants all',
    true,
    true,
    [
      ['SLRC 12.5', 'CPI 0'],
      ['ECash 0', 'SLCC 0'],
      ['VINN 5', 'NVNN 0'],
    ],
  ],
])('shows the balances of %s', (_, isCasinoMember, isExpanded, expected) => {
  expect(shown(isCasinoMember, isExpanded)).toEqual(expected);
});
