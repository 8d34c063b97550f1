/*
 * Checks that picture keys differing in case only stay distinct, that aliases agree, and that
 * pictureNamed returns undefined for unknown names, whole groups and inherited members.
 */
import { Images, pictureNamed } from './images';

it('keeps pictures apart whose keys differ in case only', () => {
  expect(Images.newTransferIcon).not.toEqual(Images.newtransferIcon);
  expect(Images.linkCardIcon).not.toEqual(Images.linkcardIcon);
  expect(Images.mapImageEng).toEqual(Images.mapImageEnglish);
});

it.each([
  ['pepperIconRed', Images.pepperIconRed],
  ['nothingLikeIt', undefined],
  ['bookingCategories', undefined],
  ['toString', undefined],
])('finds the picture that content names: %s', (name, picture) => {
  expect(pictureNamed(name)).toEqual(picture);
});
