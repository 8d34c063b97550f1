/*
 * Paints one hotel in its landscape, as a string of SVG pieces laid from back to front: sky,
 * ranges, building, mist, ground, lit drive, trees, and a last tint over all. The hotel's entry
 * supplies tower, colour and mood, and its position in the table supplies the seed, which varies
 * the scenery and picks the side of the sun.
 */
import { HOTELS, type HotelCode } from './hotels';
import { darker } from './parts/colour';
import { hills, mist, pines, ridge, sky, stars, sun } from './parts/landscape';
import { MOODS, type Mood } from './parts/moods';
import { disc, down, fade, oval, path, rect } from './parts/svg';
import { podium, porch, tower } from './parts/towers';

const LOW = ['serin', 'lakeward'];

/** A hotel on its hill: ranges behind, forest before it, light at the door. */
export function exterior(width: number, height: number, code: HotelCode): string {
  const look = HOTELS[code];
  const mood: Mood = MOODS[look.mood];
  // Position decides more than the scenery: an odd seed such as 21 puts the tower at 0.56 of the
  // width and the sun at 0.2, an even one such as 22 puts them at 0.46 and 0.8. Reordering the
  // hotels changes their pictures.
  const seed = Object.keys(HOTELS).indexOf(code) + 21;
  const low = LOW.includes(look.tower);
  const foot = height * 0.84;
  const x = width * (seed % 2 ? 0.56 : 0.46);
  // At 900 by 600 a low building measures 468 by 240. A tall one is 300 by 396, as half the height
  // caps the 306 that the width would allow.
  const towerWidth = low ? width * 0.52 : Math.min(width * 0.34, height * 0.5);
  const towerHeight = low ? height * 0.4 : height * 0.66;
  const daylight = !mood.stars;
  return (
    sky(width, height, mood) +
    (mood.stars ? stars(width, height * 0.5, seed, 110) : '') +
    sun(width * (seed % 2 ? 0.2 : 0.8), height * 0.26, height * 0.035, mood) +
    mist(width, 0, height * 0.6, mood.mist, 0.35, seed) +
    hills(width, height, mood, { seed, first: 0.56, last: 0.76, layers: 3, rise: 0.24 }) +
    podium(x - towerWidth * 0.95, x + towerWidth * 0.8, foot, height * 0.13, look.colour, mood.lamps, seed) +
    tower(look.tower, {
      x,
      foot,
      width: towerWidth,
      height: towerHeight,
      colour: look.colour,
      mood,
      lit: daylight ? 0.4 : 0.55,
      seed,
    }) +
    porch(x, foot, towerWidth * 0.62, look.colour, mood.lamps) +
    mist(width, height * 0.66, height * 0.26, mood.mist, 0.5, seed + 4) +
    ridge(
      { y: height * 0.9, rise: height * 0.04, seed: seed + 2, hills: 2 },
      width,
      height + 2,
      darker(mood.near, 0.1),
      mood.near,
    ) +
    path(
      `M${x - towerWidth * 0.16} ${foot}L${x + towerWidth * 0.16} ${foot}C${x + width * 0.12} ${height * 0.92} ${width * 0.62} ${height * 0.93} ${width * 0.72} ${height + 2}L${width * 0.36} ${height + 2}C${width * 0.42} ${height * 0.94} ${x - width * 0.08} ${height * 0.92} ${x - towerWidth * 0.16} ${foot}z`,
      down([0, mood.lamps, 0.9], [0.5, mood.lamps, 0.3], [1, mood.lamps, 0.12]),
    ) +
    [0, 1, 2, 3]
      .flatMap((i) =>
        [-1, 1].map((side) => {
          // Pairs of lamps line the drive, lower and larger as they come nearer: with a height of
          // 600 they run from y 521.3 to 587.5. The last term of px draws the pairs towards the
          // middle of the drive, which bends to 0.54 of the width.
          const py = foot + (height - foot) * (0.18 + i * 0.23);
          const px = x + side * (towerWidth * 0.22 + i * width * 0.055) + (width * 0.54 - x) * (i / 4);
          return (
            oval(px, py, 9 + i * 3, 5 + i * 1.6, {
              stops: [
                [0, mood.lamps, 0.9],
                [1, mood.lamps, 0],
              ],
              circle: [0.5, 0.5, 0.5],
            }) + disc(px, py, 1.3 + i * 0.4, '#fff')
          );
        }),
      )
      .join('') +
    pines(
      {
        from: -10,
        to: width * 0.3,
        // The tree line rises away from the left edge, from 624 to about 599 at a height of 600;
        // its partner on the right falls towards its own edge, so the two frame the hotel.
        foot: (at) => height * (1.04 - (at / width) * 0.14),
        tall: height * 0.26,
        seed,
      },
      darker(mood.near, 0.05),
      darker(mood.near, 0.5),
    ) +
    pines(
      {
        from: width * 0.76,
        to: width + 10,
        foot: (at) => height * (0.86 + (at / width) * 0.16),
        tall: height * 0.24,
        seed: seed + 1,
      },
      darker(mood.near, 0.05),
      darker(mood.near, 0.5),
    ) +
    rect(0, 0, width, height, fade(mood.near, 0, 0.16))
  );
}
