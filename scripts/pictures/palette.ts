/** The theme's colours, for drawings. Changing one here and running `npm run pictures` recolours them all. */
export const palette = {
  red: '#ec0037',
  deepRed: '#9e0025',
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
} as const;

export const tierColours = {
  classic: '#ec0037',
  silver: '#c0c0c0',
  gold: '#c6b884',
  goldPlus: '#ffd700',
  platinum: '#708090',
} as const;

/** Gradients of the booking categories, from start to end. */
export const categoryColours = {
  hotel: ['#e5bf83', '#c59a56'],
  shows: ['#d7182a', '#9d0e1c'],
  themepark: ['#a87aff', '#5d2bbc'],
  lifestyle: ['#ffa777', '#ff5b00'],
  nightlife: ['#484848', '#111111'],
  vantrel: ['#5cced6', '#106f76'],
} as const;
