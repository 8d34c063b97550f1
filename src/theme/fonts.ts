import { useFonts } from 'expo-font';
import { FONT_SOURCES } from './fontFaces';
import { DEFAULT_THEME, FONT_FILES, type FontFace } from './theme';

/** Each face under the names that the theme and the style tables use; these differ on iOS only. */
const APP_FONTS = Object.fromEntries(
  (Object.keys(FONT_SOURCES) as FontFace[]).flatMap((face) => [
    [FONT_FILES[face], FONT_SOURCES[face]],
    [DEFAULT_THEME.fontFamily[face], FONT_SOURCES[face]],
  ]),
);

/** Whether texts can be drawn; where the faces could not be loaded the system's font serves. */
export function useAppFonts(): boolean {
  const [isLoaded, error] = useFonts(APP_FONTS);
  return isLoaded || error !== null;
}
