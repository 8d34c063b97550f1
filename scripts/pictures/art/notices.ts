import { join } from 'node:path';
import sharp from 'sharp';
import { type Drawing, svgDocument } from '../drawing';
import { lettering } from '../lettering';
import { palette } from '../palette';
import { vista } from './parts/landscape';
import { MOODS, type Mood } from './parts/moods';
import { across, disc, fade, path, rect, stroke } from './parts/svg';

type Words = readonly [title: string, ...lines: string[]];

function evening(width: number, height: number, mood: Mood) {
  return vista(width, height, mood, {
    seed: 31,
    first: 0.6,
    last: 0.94,
    layers: 4,
    sunAt: [0.84, 0.36, 0.03],
  });
}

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
      evening(width, height, MOODS.ember) +
      rect(0, 0, width, height, across([0, '#2a0618', 0.78], [0.85, '#2a0618', 0])) +
      lettering(title, { x: 22, y: 56, size: 23, weight: 'semibold', fill: palette.white }) +
      lines(rest, 22, 84, 13.5),
  };
}

/** Fills the notice of the cashless tables. */
function tableNotice([title, ...rest]: Words): Drawing {
  const [width, height] = [315, 553];
  return {
    width,
    height,
    svg:
      evening(width, height, MOODS.night) +
      rect(0, 0, width, height * 0.6, fade('#0b0a24', 0.75, 0)) +
      disc(54, 92, 26, palette.gold) +
      stroke('M43 92l8 8l15 -16', palette.white, 5) +
      lettering(title, { x: 28, y: 166, size: 26, weight: 'semibold', fill: palette.white }) +
      lines(rest, 28, 200, 15),
  };
}

const chat = (): Drawing => ({
  width: 320,
  height: 200,
  svg:
    evening(320, 200, MOODS.dusk) +
    path(
      'M52 46h132a18 18 0 0 1 18 18v38a18 18 0 0 1 -18 18h-100l-24 20v-20h-8a18 18 0 0 1 -18 -18v-38a18 18 0 0 1 18 -18z',
      palette.white,
    ) +
    [84, 118, 152].map((x) => disc(x, 83, 7, palette.red)).join('') +
    path(
      'M160 104h96a16 16 0 0 1 16 16v26a16 16 0 0 1 -16 16h-4v18l-22 -18h-70a16 16 0 0 1 -16 -16v-26a16 16 0 0 1 16 -16z',
      palette.red,
    ) +
    stroke('M166 126h84M166 141h52', palette.white, 5),
});

/** The pictures with words that the feature flags name. */
const notices: Record<string, Drawing> = {
  'checkout-banner-en': checkoutBanner([
    'This one is on us',
    'Read what comes with',
    'a complimentary room.',
  ]),
  'checkout-banner-zh': checkoutBanner(['这次，我们请客', '点此查看免费客房的', '条款与条件。']),
  'notice-en': tableNotice([
    'Cash stays home',
    'Verify once at the cashier,',
    'then play with your balance.',
    'Bring your card and an ID.',
  ]),
  'notice-zh': tableNotice([
    '无需携带现金',
    '只需在柜台验证一次，',
    '即可使用余额。',
    '请携带会员卡及身份证件。',
  ]),
  chat: chat(),
};

export async function writeNotices(folder: string) {
  for (const [name, drawing] of Object.entries(notices))
    await sharp(Buffer.from(svgDocument(drawing, 2)))
      .png({ palette: true, quality: 85 })
      .toFile(join(folder, `${name}.png`));
}
