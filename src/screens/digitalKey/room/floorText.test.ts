/*
 * Pins the English ordinals, 11 to 13 among them. The expected text begins with a space because
 * the empty floor yields an empty text.
 */
import i18n from '../../../i18n/i18n';
import { processFloorNoString } from './floorText';

it('tells the floor as an ordinal', async () => {
  await i18n.changeLanguage('en');
  const floors = ['', '1', '2', '3', '4', '10', '11', '12', '13', '21', '22'];
  expect(floors.map(processFloorNoString).join(' ')).toBe(' 1st 2nd 3rd 4th 10th 11th 12th 13th 21st 22nd');
});
