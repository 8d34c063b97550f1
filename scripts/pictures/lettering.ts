/*
 * Turns a line of text into SVG path data. `setType` cuts the text into runs, picks a font for
 * each, lays it out with fontkit and places the glyphs along a pen that starts at 0.
 * `letteringWidth` returns just the resulting width, while `lettering` shifts the same glyphs to
 * the anchor and joins their outlines, so measuring and drawing agree. Opened fonts stay in one
 * map shared by all calls.
 */
import { execFileSync } from 'node:child_process';
import { readdirSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { type Font, type FontCollection, openSync } from 'fontkit';

/*
 * Words are drawn as outlines: a `<text>` element would take whatever font the machine at hand has.
 * Latin comes from the app's own typeface, Chinese from Debian's fonts-noto-cjk.
 */

export type Weight = 'light' | 'regular' | 'medium' | 'semibold' | 'bold' | 'black';

type LetteringOptions = {
  /** Where the baseline starts, or its middle or end, by `anchor`. */
  x: number;
  y: number;
  size: number;
  fill: string;
  weight?: Weight;
  anchor?: 'start' | 'middle' | 'end';
  letterSpacing?: number;
  opacity?: number;
};

const JOST: Record<Weight, string> = {
  light: '300Light',
  regular: '400Regular',
  medium: '500Medium',
  semibold: '600SemiBold',
  bold: '700Bold',
  black: '900Black',
};
/**
 * Latin fonts are kept under their weight, Chinese ones under their PostScript name, so the six
 * weights share two Chinese faces.
 */
const fonts = new Map<string, Font>();

function remember(name: string, open: () => Font | FontCollection) {
  let font = fonts.get(name);
  if (!font) {
    const opened = open();
    // A collection file holds several faces, so the one with the wanted PostScript name is picked;
    // a single font is taken as it is, whatever its name.
    font = 'fonts' in opened ? opened.fonts.find((face) => face.postscriptName === name) : opened;
    if (!font) throw new Error(`No font face ${name}`);
    fonts.set(name, font);
  }
  return font;
}

function latinFont(weight: Weight) {
  return remember(weight, () => {
    const folder = join(dirname(require.resolve('@expo-google-fonts/jost/package.json')), JOST[weight]);
    return openSync(join(folder, readdirSync(folder).find((file) => file.endsWith('.ttf')) ?? ''));
  });
}

function chineseFont(weight: Weight) {
  const face = ['semibold', 'bold', 'black'].includes(weight) ? 'Bold' : 'Regular';
  const name = `NotoSansCJKsc-${face}`;
  return remember(name, () => {
    const pattern = `Noto Sans CJK SC:style=${face}`;
    const [file, found] = execFileSync('fc-match', ['-f', '%{file}|%{postscriptname}', pattern], {
      encoding: 'utf8',
    }).split('|');
    // `fc-match` answers with the closest font it has even when the wanted one is not installed,
    // so the name it reports has to be compared.
    if (found !== name) throw new Error('Chinese lettering needs the package fonts-noto-cjk');
    return openSync(file);
  });
}

/** Splits a text where the font changes, and measures it. */
function setType(text: string, size: number, weight: Weight, letterSpacing: number) {
  const latin = latinFont(weight);
  // "Spa 酒店" gives the runs "Spa " and "酒店". An empty text matches nothing, and `match` then
  // returns null.
  const runs = text.match(/[^\u2e80-\u9fff\uff00-\uffef]+|[\u2e80-\u9fff\uff00-\uffef]+/g) ?? [];
  let x = 0;
  const glyphs = runs.flatMap((run) => {
    const font = /[\u2e80-\u9fff\uff00-\uffef]/.test(run) ? chineseFont(weight) : latin;
    const scale = size / font.unitsPerEm;
    const { glyphs: shapes, positions } = font.layout(run);
    return shapes.map((glyph, index) => {
      const { xAdvance, xOffset, yOffset } = positions[index];
      // Offsets move a glyph without moving the pen. Font units count upwards and SVG downwards,
      // hence the minus here and in the scaling of the outline.
      const placed = { glyph, scale, x: x + xOffset * scale, y: -yOffset * scale };
      x += xAdvance * scale + letterSpacing;
      return placed;
    });
  });
  // The spacing after the last glyph does not count: three advances of 10 with a spacing of 2
  // leave x at 36 and a width of 34. Without the lower bound an empty text would measure -2.
  return { glyphs, width: Math.max(0, x - letterSpacing) };
}

export function letteringWidth(text: string, size: number, weight: Weight = 'regular', letterSpacing = 0) {
  return setType(text, size, weight, letterSpacing).width;
}

/** One line of text as an SVG path. */
export function lettering(text: string, options: LetteringOptions) {
  const { x, y, size, fill, weight = 'regular', anchor = 'start', letterSpacing = 0, opacity } = options;
  const { glyphs, width } = setType(text, size, weight, letterSpacing);
  // With x at 100 and a width of 34, the pen starts at 100, 83 or 66 for start, middle and end.
  const start = x - (anchor === 'middle' ? width / 2 : anchor === 'end' ? width : 0);
  const outline = glyphs
    .map((placed) =>
      placed.glyph.path
        .scale(placed.scale, -placed.scale)
        .translate(start + placed.x, y + placed.y)
        .toSVG(),
    )
    .join('');
  return `<path d="${outline}" fill="${fill}"${opacity === undefined ? '' : ` fill-opacity="${opacity}"`}/>`;
}
