import { FONT_SOURCES } from './fontFaces';
import { FONT_FILES, type FontFace } from './theme';

const CHINESE = 'U+3000-303F, U+4E00-9FFF, U+FF00-FFEF';

/**
 * The typeface has no Chinese letters, and a browser takes those of its system in one weight: without these
 * a Chinese title looks like the text below it.
 */
const CHINESE_FACES = {
  [FONT_FILES.bold]: [
    'PingFang SC Semibold',
    'PingFangSC-Semibold',
    'Microsoft YaHei Bold',
    'MicrosoftYaHei-Bold',
    'Noto Sans SC Bold',
    'Noto Sans CJK SC Bold',
    'NotoSansCJKsc-Bold',
  ],
  [FONT_FILES.light]: [
    'PingFang SC Light',
    'PingFangSC-Light',
    'Microsoft YaHei Light',
    'MicrosoftYaHeiLight',
    'Noto Sans SC Light',
    'Noto Sans CJK SC Light',
    'NotoSansCJKsc-Light',
  ],
};

/** The browser loads a face when a text first needs it, and shows the text in its own font until then. */
function declareFaces() {
  const own = (Object.keys(FONT_SOURCES) as FontFace[]).map(
    (face) =>
      `@font-face { font-family: "${FONT_FILES[face]}"; src: url("${FONT_SOURCES[face]}"); font-display: swap; }`,
  );
  const chinese = Object.entries(CHINESE_FACES).map(([family, names]) => {
    const sources = names.map((name) => `local("${name}")`).join(', ');
    return `@font-face { font-family: "${family}"; src: ${sources}; unicode-range: ${CHINESE}; }`;
  });
  const style = document.createElement('style');
  style.textContent = [...own, ...chinese].join('\n');
  document.head.append(style);
}
declareFaces();

/** Texts can be drawn from the start. */
export const useAppFonts = () => true;
