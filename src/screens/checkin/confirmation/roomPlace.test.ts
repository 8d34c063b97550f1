/*
 * Checks the English ending that a floor's number gets, teens included.
 */
import { ordinal } from './roomPlace';

it.each([
  ['1', '1st'],
  ['4', '4th'],
  ['12', '12th'],
  ['22', '22nd'],
  ['103', '103rd'],
  ['111', '111th'],
])('writes floor %s as %s', (floor, expected) => expect(ordinal(floor)).toBe(expected));
