import { FONT_FILES } from './theme';

const CHINESE = 'U+3000-303F, U+4E00-9FFF, U+FF00-FFEF';

const SYSTEM_FACES = {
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

/**
 * The typeface has no Chinese letters, and a browser takes those of its system in one weight: without these
 * rules a Chinese title looks like the text below it.
 */
export function addChineseFaces() {
  const rules = Object.entries(SYSTEM_FACES).map(([family, names]) => {
    const sources = names.map((name) => `local("${name}")`).join(', ');
    return `@font-face { font-family: "${family}"; src: ${sources}; unicode-range: ${CHINESE}; }`;
  });
  const style = document.createElement('style');
  style.textContent = rules.join('\n');
  document.head.append(style);
}
