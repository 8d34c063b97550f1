import type { Picture } from './picture';

/**
 * A bundle for browsers names only the coarsest file of a picture, though the finer ones are packaged beside
 * it. This names the finest, which a large or dense screen needs.
 */
export function picture(file: Picture, density: number): Picture {
  const source = file as unknown as { uri: string; width: number; height: number };
  const uri = source.uri.replace(/(\.\w+)$/, `@${density}x$1`);
  return { ...source, uri } as unknown as Picture;
}
