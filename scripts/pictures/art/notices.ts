/*
 * Composes small banners with lettering over a landscape and writes each one as a PNG named after
 * its key. The drawings are built once, when the module loads, and writeNotices only turns them
 * into image files.
 */
import { join } from 'node:path';
import sharp from 'sharp';
import { type Drawing, svgDocument } from '../drawing';
import { lettering } from '../lettering';
import { palette } from '../palette';
import { vista } from './parts/landscape';
import { MOODS } from './parts/moods';
import { across, rect } from './parts/svg';

/**
 * The tuple demands at least a title, so checkoutBanner can take the first item without a check.
 */
type Words = readonly [title: string, ...lines: string[]];

/**
 * Lines are 1.45 times the size apart. At size 13.5 that is 19.6, so lines starting at y = 84
 * continue at about 103.6.
 */
const lines = (words: readonly string[], x: number, y: number, size: number) =>
  words
    .map((line, i) =>
      lettering(line, { x, y: y + i * size * 1.45, size, fill: palette.white, opacity: 0.92 }),
    )
    .join('');

/** Stands above the total of a cart that costs nothing. */
function checkoutBanner([title, ...rest]: Words): Drawing {
  const [width, height] = [360, 145];
  return {
    width,
    height,
    svg:
      vista(width, height, MOODS.ember, {
        seed: 31,
        first: 0.6,
        last: 0.94,
        layers: 4,
        sunAt: [0.84, 0.36, 0.03],
      }) +
      rect(0, 0, width, height, across([0, '#2a0618', 0.78], [0.85, '#2a0618', 0])) +
      lettering(title, { x: 22, y: 56, size: 23, weight: 'semibold', fill: palette.white }) +
      lines(rest, 22, 84, 13.5),
  };
}

/** The pictures with words that the feature flags name. */
const notices: Record<string, Drawing> = {
  'checkout-banner-en': checkoutBanner([
    'This one is on us',
    'Read what comes with',
    'a complimentary room.',
  ]),
  'checkout-banner-zh': checkoutBanner(['这次，我们请客', '点此查看免费客房的', '条款与条件。']),
};

export async function writeNotices(folder: string) {
  // One file is finished before the next begins, and a failure stops the rest. Nothing here
  // creates the folder, so it has to exist already.
  for (const [name, drawing] of Object.entries(notices))
    await sharp(Buffer.from(svgDocument(drawing, 2)))
      .png({ palette: true, quality: 85 })
      .toFile(join(folder, `${name}.png`));
}
