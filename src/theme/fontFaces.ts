import { Jost_300Light } from '@expo-google-fonts/jost/300Light';
import { Jost_300Light_Italic } from '@expo-google-fonts/jost/300Light_Italic';
import { Jost_400Regular } from '@expo-google-fonts/jost/400Regular';
import { Jost_400Regular_Italic } from '@expo-google-fonts/jost/400Regular_Italic';
import { Jost_600SemiBold } from '@expo-google-fonts/jost/600SemiBold';
import { Jost_600SemiBold_Italic } from '@expo-google-fonts/jost/600SemiBold_Italic';
import type { FontFace } from './theme';

/** The files of the typeface, as the bundler names them. */
export const FONT_SOURCES: Record<FontFace, number> = {
  regular: Jost_400Regular,
  bold: Jost_600SemiBold,
  light: Jost_300Light,
  regularItalic: Jost_400Regular_Italic,
  boldItalic: Jost_600SemiBold_Italic,
  lightItalic: Jost_300Light_Italic,
};
