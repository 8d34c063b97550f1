/**
 * The brand's colours. Theme, style tables and drawings all take them from here: after a change
 * `npm run pictures` recolours every picture.
 */
export const BRAND = {
  red: '#ec0037',
  deepRed: '#9E0025',
  gold: '#e5bf83',
  deepGold: '#c59a56',
  white: '#ffffff',
  black: '#111111',
  darkGrey: '#404040',
  mediumGrey: '#8a8a8a',
  lightGrey: '#dadada',
  paleGrey: '#f5f5f5',
  green: '#32cd32',
  maroon: '#9e1f5c',
  blush: '#fee8f1',
  cream: '#ffeec2',
};

export const TIER_COLORS = {
  classic: BRAND.red,
  silver: '#C0C0C0',
  gold: '#c6b884',
  goldPlus: '#FFD700',
  platinum: '#708090',
};

/** A gradient needs two stops at least. */
export type Stops = readonly [string, string, ...string[]];

/** Gradients of the booking categories, from start to end. */
export const CATEGORY_GRADIENTS = {
  hotel: [BRAND.gold, BRAND.deepGold],
  shows: ['#d7182a', '#9d0e1c'],
  themepark: ['#a87aff', '#5d2bbc'],
  nightlife: [BRAND.black, '#484848', '#262626'],
  vantrel: ['#5cced6', '#106f76'],
  lifestyle: ['#ffa777', '#ff5b00'],
} satisfies Record<string, Stops>;

/** The same colour, more or less see-through. */
export function withOpacity(color: string, opacity: number) {
  const channels = [1, 3, 5].map((start) => Number.parseInt(color.slice(start, start + 2), 16));
  return `rgba(${channels.join(', ')}, ${opacity})`;
}
