import { readFileSync } from 'node:fs';
import { dirname, join } from 'node:path';

const folder = join(dirname(require.resolve('lucide-static/package.json')), 'icons');

/** The inner markup of an icon of the open set Lucide (its notice: LUCIDE-LICENSE), on a grid of 24. */
export function lucide(name: string) {
  const source = readFileSync(join(folder, `${name}.svg`), 'utf8');
  return source
    .slice(source.indexOf('>', source.indexOf('<svg')) + 1, source.indexOf('</svg>'))
    .replace(/\s+/g, ' ')
    .trim();
}
