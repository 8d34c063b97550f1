/*
 * Draws membership cards, wallet cards and wallet banners as SVG strings, keyed by picture name. A
 * member card is built up from its line, tier, language and size: a metal ground, a motif, a
 * darkening layer to calm it, then the mark and the name. The wallet art takes its size as
 * arguments, so the same two paintings serve both small cards and wide banners. The tier cards are
 * generated in a loop when the module loads, as functions that draw on call; the rest are listed
 * by hand.
 */
import { brandMark } from '../brandMark';
import type { Drawing, Drawings } from '../drawing';
import { lettering } from '../lettering';
import { palette, tierColours } from '../palette';
import { darker, lighter, mix } from './parts/colour';
import { coin, gem, gift, lattice, rays, silk } from './parts/emblems';
import { hills, sky, stars, sun } from './parts/landscape';
import { MOODS } from './parts/moods';
import { ferrisWheel } from './parts/rides';
import { across, blur, diagonal, disc, fade, group, path, rect, round } from './parts/svg';
import { towerShape } from './parts/towers';

type Line = 'casino' | 'cirra';
/**
 * Tiers follow the keys of the shared colours. The names and depths are full records over them, so
 * a new colour fails the type check until it has a name in both languages and a depth.
 */
type Tier = keyof typeof tierColours;
type Language = 'en' | 'mandarin';

const TIER_NAMES: Record<Language, Record<Tier, string>> = {
  en: { classic: 'Classic', silver: 'Silver', gold: 'Gold', goldPlus: 'Gold Plus', platinum: 'Platinum' },
  mandarin: { classic: '经典卡', silver: '银卡', gold: '金卡', goldPlus: '金卡Plus', platinum: '白金卡' },
};

/** The app writes in white over every card, so pale metals darken towards the lower left. */
const DEPTH: Record<Tier, number> = { classic: 0.42, silver: 0.58, gold: 0.56, goldPlus: 0.6, platinum: 0.5 };

/** Cards are looked at closely: the sharpest screens get their own size. */
const densities = [2, 3];
const HOME = { width: 210, height: 130, densities };
/** Of the names on the home cards, as that of the balance which the app writes beneath. */
const INSET = 12;
/**
 * Cards tell this layout by object identity, not by its measures: a copy with the same numbers
 * would be laid out as a home card.
 */
const ACCOUNT = { width: 294, height: 166, densities };

/**
 * The dark copy goes first and 0.7 lower, so it shows as a thin shadow under the white one.
 * Spacing depends on the presence of a Latin letter: '银卡' gets 1, while '金卡Plus' gets 0.4 like the
 * English names.
 */
function title(text: string, x: number, y: number, size: number) {
  const options = { x, size, weight: 'semibold', letterSpacing: /[a-z]/i.test(text) ? 0.4 : 1 } as const;
  return (
    lettering(text, { ...options, y: y + 0.7, fill: '#14060f', opacity: 0.35 }) +
    lettering(text, { ...options, y, fill: '#ffffff' })
  );
}

/**
 * The ground darkens along the diagonal, reaching 0.36 of the depth at 45 per cent and the full
 * depth at the end: for classic, 0.151 and then 0.42. The slanted sheen fades to nothing at both
 * sides, so it shows no hard edge.
 */
function metal(width: number, height: number, colour: string, depth: number) {
  return (
    rect(
      0,
      0,
      width,
      height,
      diagonal(
        [0, mix(colour, '#ffffff', 0.06)],
        [0.45, darker(colour, depth * 0.36)],
        [1, darker(colour, depth)],
      ),
    ) +
    path(
      `M${width * 0.42} 0h${width * 0.3}L${width * 0.36} ${height}H${width * 0.1}z`,
      across([0, '#ffffff', 0], [0.5, '#ffffff', 0.16], [1, '#ffffff', 0]),
    )
  );
}

/** Casino line: a cut stone before theatre rays, at the share of the height given. */
function casinoMotif(width: number, height: number, colour: string, at: number, size: number) {
  // Place and radius both scale with the height. On a home card of 130 the stone sits at y 61.1
  // with radius 35.1; on an account card of 166 it drops to 136.1 with radius 33.2.
  const x = width * 0.85;
  const y = height * at;
  const r = height * size;
  return (
    lattice(width, height, 11, '#ffffff', 0.1) +
    rays(x, y, width * 0.68, '#ffffff', 0.34) +
    disc(x, y, r * 2, round([0, '#ffffff', 0.5], [1, '#ffffff', 0])) +
    gem(x, y, r, mix(colour, '#ffffff', 0.14)) +
    gem(x + r * 0.62, y + r * 1.28, r * 0.4, colour, 0.9) +
    gem(x - r * 0.86, y + r * 1.14, r * 0.24, colour, 0.85)
  );
}

/** Theme-park line: the wheel over the hills at night. */
function cirraMotif(width: number, height: number, colour: string, seed: number) {
  // The night mood is copied and three of its tones replaced by shades of the tier's colour, so
  // the shared mood stays untouched and the hills match the metal.
  const near = darker(colour, 0.72);
  const mood = { ...MOODS.night, far: mix(colour, '#ffffff', 0.2), near, mist: lighter(colour, 0.5) };
  return (
    stars(width, height * 0.7, seed, 46) +
    group(
      { opacity: 0.75 },
      hills(width, height, mood, { seed, first: 0.72, last: 0.95, layers: 3, rise: 0.17, misty: 0.35 }),
    ) +
    ferrisWheel(width * 0.8, height * 0.5, height * 0.33, height * 0.98, '#ffffff', 8, 12)
  );
}

function memberCard(line: Line, tier: Tier, language: Language, size = HOME): Drawing {
  const { width, height } = size;
  const colour = tierColours[tier];
  const depth = DEPTH[tier];
  // The seed comes from the tier's position among the shared colours, so reordering those keys
  // redraws the stars and hills of the park cards. The casino motif takes no seed.
  const seed = Object.keys(tierColours).indexOf(tier) + 3;
  const isAccount = size === ACCOUNT;
  const name = TIER_NAMES[language][tier];
  const label = line === 'cirra' ? `Cirra${name}` : name;
  const motif =
    line === 'casino'
      ? casinoMotif(width, height, colour, isAccount ? 0.82 : 0.47, isAccount ? 0.2 : 0.27)
      : cirraMotif(width, height, colour, seed);
  // Softens the motif where words will stand. A home card gets two layers: one from the left that
  // fades out at 75 per cent of the width, and one over the lower 55 per cent for the text the app
  // adds.
  const calm = isAccount
    ? rect(0, 0, width, height, {
        stops: [
          [0, darker(colour, depth), 0.35],
          [0.55, darker(colour, depth), 0.35],
          [1, darker(colour, depth), 0],
        ],
      })
    : rect(
        0,
        0,
        width * 0.75,
        height,
        across([0, darker(colour, depth + 0.1), 0.55], [1, darker(colour, depth), 0]),
      ) + rect(0, height * 0.45, width, height * 0.55, fade(darker(colour, depth + 0.1), 0, 0.35));
  // The order matters: the calming layer must cover the motif yet stay beneath the mark and the
  // title, or it would dim them too. Spreading the size also passes on its densities.
  return {
    ...size,
    svg:
      metal(width, height, colour, depth) +
      motif +
      calm +
      brandMark(
        isAccount ? 27 : INSET + 8,
        isAccount ? 23 : 24,
        17,
        '#ffffff',
        tier === 'classic' ? palette.gold : '#ffffff',
      ) +
      title(label, isAccount ? 42 : INSET + 21, isAccount ? 28.5 : 29, isAccount ? 16 : 14),
  };
}

function guestCard(label: string): Drawing {
  const { width, height } = ACCOUNT;
  const mood = MOODS.ember;
  return {
    ...ACCOUNT,
    svg:
      sky(width, height, mood) +
      stars(width, height * 0.5, 4, 40) +
      sun(width * 0.74, height * 0.42, 9, mood) +
      hills(width, height, mood, { seed: 14, first: 0.62, last: 0.92, layers: 4, rise: 0.24 }) +
      rect(0, 0, width * 0.6, height, across([0, '#2b0a22', 0.5], [1, '#2b0a22', 0])) +
      brandMark(31, 30, 22, '#ffffff', palette.gold) +
      title(label, 49, 37, 20),
  };
}

/**
 * Callers pass the coin's own centre; the y handed to the lettering is lowered by 0.36 of the
 * letter size to suit.
 */
const Z = (x: number, y: number, size: number, fill: string) =>
  lettering('Z', { x, y: y + size * 0.36, size, weight: 'bold', anchor: 'middle', fill });

/**
 * Sizes hang mainly on the height, which is 130 for card and banner alike, so the coins keep their
 * size while the wider banner spreads them out. The dark layer over the left 70 per cent comes
 * last, to carry the heading.
 */
function zinCash(width: number, height: number): string {
  const gold = palette.gold;
  return (
    rect(0, 0, width, height, diagonal([0, '#5a1230'], [0.5, '#2e0d22'], [1, '#17091a'])) +
    silk(width, height * 0.55, height * 0.62, palette.red, 0.55, 5) +
    silk(width, height * 0.35, height * 0.5, gold, 0.3, 11, 10) +
    disc(width * 0.84, height * 0.38, height * 0.6, round([0, palette.red, 0.7], [1, palette.red, 0])) +
    blur(3, disc(width * 0.83, height * 0.5, height * 0.24, '#0c0410', { opacity: 0.5 })) +
    coin(
      width * 0.95,
      height * 0.68,
      height * 0.15,
      gold,
      Z(width * 0.95, height * 0.68, height * 0.17, '#7a4f20'),
    ) +
    coin(
      width * 0.82,
      height * 0.4,
      height * 0.24,
      gold,
      Z(width * 0.82, height * 0.4, height * 0.28, '#7a4f20'),
    ) +
    rect(0, 0, width * 0.7, height, across([0, '#17091a', 0.6], [1, '#17091a', 0]))
  );
}

function zinTreats(width: number, height: number): string {
  return (
    rect(0, 0, width, height, diagonal([0, '#d9803a'], [0.5, '#b0482a'], [1, '#6e1c28'])) +
    silk(width, height * 0.5, height * 0.7, '#ffe2a8', 0.34, 21) +
    disc(width * 0.83, height * 0.45, height * 0.62, round([0, '#ffe2a0', 0.75], [1, '#ffe2a0', 0])) +
    gift(width * 0.81, height * 0.76, height * 0.43, palette.red, palette.gold) +
    gift(width * 0.965, height * 0.8, height * 0.22, '#f3d9a8', palette.red) +
    [
      [0.66, 0.2],
      [0.95, 0.18],
      [0.72, 0.5],
      [0.9, 0.42],
    ]
      .map(([x = 0, y = 0], i) => {
        // Glints alternate between two sizes: at height 130, r is 2.6 for even places and 4.16 for
        // odd ones. The path starts at the top point and curves inwards between four points, each
        // 2r from the centre.
        const r = height * (0.02 + (i % 2) * 0.012);
        const cx = width * x;
        const cy = height * y - height * 0.06;
        return path(
          `M${cx} ${cy - r * 2}q${r * 0.3} ${r * 1.7} ${r * 2} ${r * 2}q${-r * 1.7} ${r * 0.3} ${-r * 2} ${r * 2}q${-r * 0.3} ${-r * 1.7} ${-r * 2} ${-r * 2}q${r * 1.7} ${-r * 0.3} ${r * 2} ${-r * 2}z`,
          '#fffaf0',
        );
      })
      .join('') +
    rect(0, 0, width * 0.72, height, across([0, '#5e1626', 0.62], [1, '#5e1626', 0]))
  );
}

const purse = (art: (width: number, height: number) => string, label: string) => (): Drawing => ({
  ...HOME,
  svg: art(HOME.width, HOME.height) + title(label, INSET, 29, 14),
});

function banner(art: (width: number, height: number) => string, heading: string, line: string): Drawing {
  const [width, height] = [358, 130];
  return {
    width,
    height,
    svg:
      art(width, height) +
      title(heading, 22, 56, 25) +
      lettering(line, { x: 22, y: 82, size: 13.5, fill: '#ffffff', opacity: 0.92 }),
  };
}

/**
 * Only the keys are fixed here; each drawing waits until its entry is called with the language
 * already bound.
 */
const both = (keys: Record<Language, string>, draw: (language: Language) => Drawing): Drawings => ({
  [keys.en]: () => draw('en'),
  [keys.mandarin]: () => draw('mandarin'),
});

/**
 * Each tier adds two home and two account entries: silver gives rewardCards.casinoCards.silver.en
 * and .mandarin, rewardSilverCard and rewardSilverCardZH. The accumulator is a fresh object, so
 * assigning into it changes nothing shared. Gold Plus is not in the list; its one card is entered
 * by hand below.
 */
const tierCards = (['classic', 'silver', 'gold', 'platinum'] as const).reduce<Drawings>((all, tier) => {
  const capital = tier.charAt(0).toUpperCase() + tier.slice(1);
  Object.assign(
    all,
    both(
      { en: `rewardCards.casinoCards.${tier}.en`, mandarin: `rewardCards.casinoCards.${tier}.mandarin` },
      (language) => memberCard('casino', tier, language),
    ),
    both({ en: `reward${capital}Card`, mandarin: `reward${capital}CardZH` }, (language) =>
      memberCard('casino', tier, language, ACCOUNT),
    ),
  );
  // Platinum has no park card; for the other three, the label joins the line's name to the tier's,
  // as in 'CirraGold' or 'Cirra金卡'.
  if (tier !== 'platinum') {
    const key = `rewardCards.cirraCards.cirra${capital}`;
    Object.assign(
      all,
      both({ en: `${key}.en`, mandarin: `${key}.mandarin` }, (language) =>
        memberCard('cirra', tier, language),
      ),
    );
  }
  return all;
}, {});

export const drawings: Drawings = {
  ...tierCards,
  classicCardZH: () => memberCard('casino', 'classic', 'mandarin'),
  silverCardZH: () => memberCard('casino', 'silver', 'mandarin'),
  goldCardZH: () => memberCard('casino', 'gold', 'mandarin'),
  rewardGoldPlusCard: () => memberCard('casino', 'goldPlus', 'en', ACCOUNT),
  cardTypeGuest: () => guestCard('Guest'),
  cardTypeGuestCN: () => guestCard('宾客'),
  'zinCards.zinCash': purse(zinCash, 'ZinCash'),
  'zinCards.zinTreats': purse(zinTreats, 'ZinTreats'),
  zinCashBanner: () => banner(zinCash, 'ZinCash', 'Pay anywhere in the resort'),
  newZinBanner: () => banner(zinCash, 'Zin', 'Your wallet for the whole resort'),
  newZinBannerCn: () => banner(zinCash, 'Zin', '畅游度假村，一个钱包就够'),
  zinCtaBannerEn: () => banner(zinTreats, 'Pay with Zin', 'Activate now and enjoy member treats'),
  zinCtaBannerZh: () => banner(zinTreats, '使用 Zin 付款', '立即启用，尊享会员礼遇'),
  // The two darker towers are painted after the tall lighter one, so they stand in front wherever
  // they overlap. Width and height are picked out singly, which leaves the account densities
  // behind.
  membershipCardImage: () => {
    const { width, height } = ACCOUNT;
    const skyline = towerShape(
      'grand',
      { x: width * 0.8, foot: height, width: 74, height: 118 },
      lighter(palette.deepRed, 0.16),
    );
    return {
      width,
      height,
      svg:
        metal(width, height, palette.red, 0.45) +
        lattice(width, height, 14, '#ffffff', 0.09) +
        rays(width * 0.8, height * 0.8, 210, palette.gold, 0.4) +
        skyline +
        towerShape('ambrel', { x: width * 0.62, foot: height, width: 44, height: 78 }, palette.deepRed) +
        towerShape('meridel', { x: width * 0.95, foot: height, width: 56, height: 84 }, palette.deepRed) +
        brandMark(36, 36, 28, '#ffffff', palette.gold) +
        title('Valmora Rewards', 58, 42, 18),
    };
  },
};
