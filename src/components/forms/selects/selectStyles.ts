import { colorPalette, fontBook } from '../../../theme/styleTables';

/** The look that the kit's select buttons share. */
export const chosenRow = { backgroundColor: colorPalette.valmoraGold };
export const chosenRowText = { color: colorPalette.valmoraWhite };
export const selectLabel = { ...fontBook.titleGreyText, padding: 5 };
