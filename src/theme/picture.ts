import type { ImageRequireSource } from 'react-native';

export type Picture = ImageRequireSource;

/** A packaged picture, of which files of up to `_density` pixels per point exist. Phones choose by themselves. */
export const picture = (file: Picture, _density: number): Picture => file;
