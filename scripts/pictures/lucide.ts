import { readFileSync } from 'node:fs';
import { dirname, join } from 'node:path';

const folder = join(dirname(require.resolve('lucide-static/package.json')), 'icons');

/** The one stroke weight of all icons, on their grid of 24. */
export const STROKE = 1.75;

/** The inner markup of an icon of the open set Lucide (its notice: LUCIDE-LICENSE). */
export function lucideShapes(name: string) {
  const source = readFileSync(join(folder, `${name}.svg`), 'utf8');
  return source
    .slice(source.indexOf('>', source.indexOf('<svg')) + 1, source.indexOf('</svg>'))
    .replace(/\s+/g, ' ')
    .trim();
}

/** Shapes on the grid of 24 as line art, placed in a square of `size` at x, y. */
export function lines(
  shapes: string,
  colour: string,
  { x = 0, y = 0, size = 24, stroke = STROKE, fill = 'none' } = {},
) {
  return `<g transform="translate(${x} ${y}) scale(${size / 24})" fill="${fill}" stroke="${colour}" stroke-width="${stroke}" stroke-linecap="round" stroke-linejoin="round">${shapes}</g>`;
}
