import { colorPalette, fontBook } from '../../../theme/styleTables';

/** The look that the kit's select buttons share. */
export const chosenRow = { backgroundColor: colorPalette.valmoraGold };
export const chosenRowText = {
  color: colorPalette.valmoraWhite,
  // White on pale gold can't be read without it.
  textShadowColor: 'rgba(0, 0, 0, 0.6)',
  textShadowOffset: { width: 0, height: 1 },
  textShadowRadius: 3,
};
/** The button of a dropdown that is as high as a finger needs. */
export const highSelect = { minHeight: 44, paddingHorizontal: 12 };
export const selectLabel = { ...fontBook.titleGreyText, padding: 5 };
