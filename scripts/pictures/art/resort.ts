/*
 * Composes the wide view of the resort, from the sky down to the dark ridge in front. The scene
 * function places everything by the horizon and by the height of the tallest tower, then joins the
 * layers from back to front, because later markup covers earlier. The buildings and cable car form
 * one layer between the far hills and the near slopes.
 */
import { palette } from '../palette';
import { gondola, rope, ropePoint } from './parts/cablecar';
import { darker, mix } from './parts/colour';
import { crest, hills, mist, pines, ridge, sky, stars, sun } from './parts/landscape';
import { MOODS, type Mood } from './parts/moods';
import { group, n, rect } from './parts/svg';
import { podium, type TowerName, tower } from './parts/towers';

/**
 * Name, colour, centre as a share of the picture's width, then width and height as shares of tall.
 * Array order is paint order, so the grand tower in the middle comes last and overlaps its
 * neighbours.
 */
const RESORT: readonly [TowerName, string, number, number, number][] = [
  ['cirrane', '#5d6fa8', 0.1, 0.24, 0.62],
  ['tarrow', '#7d4bb5', 0.85, 0.21, 0.66],
  ['meridel', '#3d64a8', 0.29, 0.2, 0.8],
  ['ambrel', '#25888e', 0.71, 0.18, 0.86],
  ['grand', '#a3223f', 0.5, 0.27, 1],
];

/** The whole resort on its ridge: five towers, the wheel and the cable car. */
function resort(width: number, foot: number, tall: number, mood: Mood, seed: number): string {
  // Shared by the rope and its gondolas, so that the cabins hang on the very line that is drawn.
  const line = [-10, foot - tall * 0.5, width * 0.3, foot - tall * 0.78, 16] as const;
  return (
    podium(0, width, foot + tall * 0.02, tall * 0.15, mix('#7a2a44', mood.near, 0.3), mood.lamps, seed) +
    RESORT.map(([name, colour, at, w, h], i) =>
      tower(name, {
        x: width * at,
        foot,
        width: tall * w * 1.3,
        height: tall * h,
        colour: mix(colour, mood.near, 0.16),
        mood,
        lit: 0.5,
        seed: seed + i,
      }),
    ).join('') +
    rope(...line, mood.near, 1) +
    [0.25, 0.62]
      .map((t, i) => gondola(...ropePoint(...line, t), tall * (0.13 - i * 0.03), palette.red))
      .join('')
  );
}

/** Ember sky, ranges and the lit resort; the sky stays free for a logo. */
export function resortScene(
  width: number,
  height: number,
  horizon: number,
  tall: number,
  mood: Mood = MOODS.ember,
): string {
  const foot = height * horizon;
  const below = height - foot;
  // With 240 below the horizon the slopes start 16.8, 72 and 134.4 under it, and their trees value
  // grows 8, 12, 16 towards the viewer.
  const slopes = [0.07, 0.3, 0.56].map((at, i) => ({
    y: foot + below * at,
    rise: Math.min(tall * 0.14, below * 0.24),
    seed: 44 + i * 3,
    hills: 2.1 - i * 0.3,
    trees: 4 + (below / 60) * (i + 1),
  }));
  // Used for the ridge and for the feet of the pines; both must read the same crest.
  const front = { y: foot + below * 0.82, rise: below * 0.1, seed: 57, hills: 1.5 };
  return (
    sky(width, height, mood) +
    stars(width, height * 0.5, 9, 110) +
    sun(width * 0.78, foot - tall * 1.02, width * 0.03, mood) +
    mist(width, height * 0.08, height * 0.5, mood.mist, 0.3, 3) +
    group(
      { transform: `translate(0 ${n(foot - tall * 1.1)})` },
      hills(width, tall * 1.6, mood, { seed: 5, first: 0.42, last: 0.62, layers: 3, rise: 0.34 }),
    ) +
    rect(0, foot, width, below, mood.near) +
    resort(width, foot + 2, tall, mood, 12) +
    slopes
      .map((slope, i) => {
        const colour = mix(mood.far, mood.near, 0.62 + i * 0.15);
        return (
          mist(width, slope.y - below * 0.2, below * 0.42, mood.mist, 0.62 - i * 0.17, 8 + i) +
          ridge(slope, width, height + 2, colour, mix(colour, mood.near, 0.6))
        );
      })
      .join('') +
    pines(
      {
        from: -8,
        to: width + 8,
        // Plants the pines a little below the crest. The front ridge is painted after them and
        // hides their feet.
        foot: (x) => crest(front, width)(x) + below * 0.1,
        tall: Math.min(tall * 0.34, below * 0.5),
        seed: 6,
        gap: 0.34,
      },
      darker(mood.near, 0.15),
      darker(mood.near, 0.6),
    ) +
    ridge(front, width, height + 2, darker(mood.near, 0.45), darker(mood.near, 0.7))
  );
}
