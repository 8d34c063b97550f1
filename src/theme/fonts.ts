import { Jost_300Light } from '@expo-google-fonts/jost/300Light';
import { Jost_300Light_Italic } from '@expo-google-fonts/jost/300Light_Italic';
import { Jost_400Regular } from '@expo-google-fonts/jost/400Regular';
import { Jost_400Regular_Italic } from '@expo-google-fonts/jost/400Regular_Italic';
import { Jost_600SemiBold } from '@expo-google-fonts/jost/600SemiBold';
import { Jost_600SemiBold_Italic } from '@expo-google-fonts/jost/600SemiBold_Italic';
import { useFonts } from 'expo-font';
import { Platform } from 'react-native';
import { addChineseFaces } from './chineseFaces';
import { DEFAULT_THEME, FONT_FILES, type FontFace } from './theme';

const FACES: Record<FontFace, number> = {
  regular: Jost_400Regular,
  bold: Jost_600SemiBold,
  light: Jost_300Light,
  regularItalic: Jost_400Regular_Italic,
  boldItalic: Jost_600SemiBold_Italic,
  lightItalic: Jost_300Light_Italic,
};

/** Each face under the names that the theme and the style tables use; these differ on iOS only. */
const APP_FONTS = Object.fromEntries(
  (Object.keys(FACES) as FontFace[]).flatMap((face) => [
    [FONT_FILES[face], FACES[face]],
    [DEFAULT_THEME.fontFamily[face], FACES[face]],
  ]),
);

addChineseFaces();

/**
 * Whether texts can be drawn. A browser fills in each face as it arrives, so its first screen doesn't wait;
 * where the faces could not be loaded the system's font serves.
 */
export function useAppFonts(): boolean {
  const [isLoaded, error] = useFonts(APP_FONTS);
  return Platform.OS === 'web' || isLoaded || error !== null;
}
