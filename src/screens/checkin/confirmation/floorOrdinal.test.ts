/*
 * Checks English floor ordinals, including 11, 12, 13 and 111, which take "th" despite their last
 * digit.
 */
import i18n from '../../../i18n/i18n';
import { floorOrdinal } from './floorOrdinal';

it('tells the floor as an ordinal', async () => {
  await i18n.changeLanguage('en');
  const floors = ['1', '2', '3', '4', '11', '12', '13', '21', '22', '103', '111'];
  expect(floors.map(floorOrdinal).join(' ')).toBe('1st 2nd 3rd 4th 11th 12th 13th 21st 22nd 103rd 111th');
});
