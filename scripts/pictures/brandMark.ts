/** The resort's mark: a V whose arms hold a cut stone. Around a point, `size` wide. */
export const brandMark = (x: number, y: number, size: number, colour: string, stone = colour) =>
  `<g transform="translate(${x - size / 2} ${y - size / 2}) scale(${size / 48})"><path fill="${colour}" d="M2.5 7h9.6L24 33.2 35.9 7h9.6L28.3 43h-8.6z"/><path fill="${stone}" d="M24 5.5l5.700 9.2L24 26.5l-5.700-11.800z"/></g>`;
