import type { Picture } from './picture';

const finest = new WeakMap<object, Picture>();

/**
 * A bundle for browsers names only the coarsest file of a picture, though the finer ones are packaged beside
 * it. This names the finest, which a large or dense screen needs.
 */
export function picture(file: Picture, density: number): Picture {
  if (density === 1) return file;
  const source = file as unknown as { uri: string; width: number; height: number };
  const known = finest.get(source);
  if (known) return known;
  const uri = source.uri.replace(/(\.\w+)$/, `@${density}x$1`);
  const result = { ...source, uri } as unknown as Picture;
  finest.set(source, result);
  return result;
}
