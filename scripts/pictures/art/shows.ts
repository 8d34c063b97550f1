/*
 * Draws the posters of stage shows as SVG markup. A table holds the colours, lamps and drapes of
 * each show, with a function that draws its performers; the exported function builds the same
 * stage around whichever entry is asked for. Performers are mostly dark silhouettes, so the bright
 * backdrop behind them gives them their shape. Many offsets within an act are fixed numbers that
 * fit the figure sizes beside them and have to change together.
 */
import { palette } from '../palette';
import { darker, lighter } from './parts/colour';
import { audience, figure } from './parts/figures';
import { mist } from './parts/landscape';
import { seeded } from './parts/random';
import { beam, boards, bokeh, confetti, drapes, pool } from './parts/stage';
import { disc, down, group, n, oval, path, rect, round, stroke } from './parts/svg';

interface ShowLook {
  readonly title: string;
  /**
   * A dark tone, then a bright one. The backdrop runs from the first to the second and back, and
   * the audience and boards are tinted from them.
   */
  readonly back: readonly [string, string];
  /**
   * Needs at least two: the beams cycle through the list, but the pool of light on the floor takes
   * the second.
   */
  readonly lights: readonly string[];
  readonly drapes: string;
  /**
   * Receives the y on which feet stand, not the edge of the boards.
   */
  readonly act: (width: number, floor: number) => string;
}

const DARK = '#12060f';

function microphone(x: number, foot: number, height: number) {
  return (
    stroke(`M${n(x)} ${n(foot)}v${n(-height)}`, DARK, 2.6) +
    disc(x, foot - height, 6, DARK) +
    oval(x, foot, 17, 3.5, DARK)
  );
}

function grandPiano(x: number, foot: number, size: number) {
  // The parts are drawn around a foot at 0, 0 with y negative upwards, then scaled. At size 172 a
  // leg's stroke of 5 becomes 8.6, and the stool reaches 172 to the left of x.
  return group(
    { transform: `translate(${n(x)} ${n(foot)}) scale(${n(size / 100)})` },
    path('M-58 -42H56C60 -42 60 -32 56 -30H-58z', DARK),
    path('M-52 -42L-20 -98C12 -100 20 -78 44 -74C56 -72 58 -52 56 -42z', darker('#4a2030', 0.4)),
    stroke('M-14 -42L4 -82', DARK, 2),
    stroke('M-46 -30L-49 0M46 -30L49 0M2 -30V0', DARK, 5),
    rect(-72, -38, 18, 7, '#f4ece6'),
    stroke('M-96 0V-22M-78 0V-22M-100 -24H-74', DARK, 5),
  );
}

function ribbons(x: number, y: number, size: number, colour: string) {
  // Relative curves, so moving the start moves the whole ribbon. It ends 1.7 sizes to the right
  // and 0.3 up: for size 92, 156.4 and 27.6.
  return stroke(
    `M${n(x)} ${n(y)}c${n(size * 0.4)} ${n(-size * 0.5)} ${n(size * 0.7)} ${n(size * 0.3)} ${n(size)} ${n(-size * 0.1)}s${n(size * 0.4)} ${n(-size * 0.5)} ${n(size * 0.7)} ${n(-size * 0.2)}`,
    colour,
    7,
    { opacity: 0.9 },
  );
}

/** Open, with nothing but light in it. */
function cabinet(x: number, foot: number, size: number) {
  // The doors are hinged at -30 and 30. Their outer edges drop to 6 below the foot, which makes
  // them seem to swing towards the viewer.
  return group(
    { transform: `translate(${n(x)} ${n(foot)}) scale(${n(size / 100)})` },
    path('M-30 -100H30V0H-30z', down([0, '#d3163a'], [1, '#7a0a22'])),
    rect(-24, -94, 48, 88, round([0, '#fff6d2'], [0.6, '#ffc65c'], [1, '#c9562c'])),
    path('M-30 -100L-58 -92V6L-30 0z', down([0, '#a80f2e'], [1, '#5a0719'])),
    path('M30 -100L58 -92V6L30 0z', down([0, '#a80f2e'], [1, '#5a0719'])),
    path('M-36 -100L0 -114L36 -100z', palette.gold),
    stroke('M-30 0H30M-44 -84V-10M44 -84V-10', palette.gold, 2),
  );
}

/**
 * A show's position here also feeds the seeds in show, so reordering the list changes the pictures
 * as well as the numbering.
 */
export const SHOWS: readonly ShowLook[] = [
  {
    title: 'An evening with one voice',
    back: ['#2a0718', '#a30f34'],
    lights: ['#ff5d78', '#ffd28a', '#ff8a5c'],
    drapes: '#a3102f',
    act: (w, f) => microphone(w * 0.53, f, 148) + figure('singer', w * 0.5, f, 215, DARK),
  },
  {
    title: 'Strings at midnight',
    back: ['#0a1030', '#31458f'],
    lights: ['#8fb4ff', '#f6e3b2', '#b79bff'],
    drapes: '#24357c',
    // The two strokes are measured from the foot for a figure 178 high, so they would miss the
    // hands at another size.
    act: (w, f) =>
      grandPiano(w * 0.4, f, 172) +
      figure('standing', w * 0.66, f, 178, DARK) +
      stroke(`M${w * 0.66 - 6} ${f - 136}l36 -16M${w * 0.66 + 8} ${f - 150}l30 50`, DARK, 5),
  },
  {
    title: 'Highland rock night',
    back: ['#1a0836', '#8122a8'],
    lights: ['#ff59c7', '#7b8cff', '#5ce0e6'],
    drapes: '#3a1466',
    // The middle player is larger and stands 10 lower, which brings him forward. The third is
    // flipped, and his guitar turns by 205, the mirror of -25, so its neck points up to the left.
    act: (w, f) =>
      [0.3, 0.5, 0.7]
        .map(
          (at, i) =>
            figure('guitarist', w * at, f + (i === 1 ? 10 : 0), i === 1 ? 200 : 180, DARK, i === 2) +
            group(
              {
                transform: `translate(${n(w * at)} ${n(f - (i === 1 ? 95 : 92))}) rotate(${i === 2 ? 205 : -25})`,
              },
              oval(-12, 0, 22, 16, DARK),
              oval(10, 0, 15, 12, DARK),
              stroke('M12 0H78', DARK, 5),
            ),
        )
        .join('') + microphone(w * 0.55, f + 10, 150),
  },
  {
    title: 'The red lanterns',
    back: ['#300a12', '#d33a2c'],
    lights: ['#ffb25c', '#ffe1a0', '#ff6a4d'],
    drapes: '#8f1426',
    // The second ribbon is mirrored about the middle of the stage. At a width of 900 the first
    // runs right from 369 to about 525 and the other left from 513 to about 357, so they cross.
    act: (w, f) =>
      figure('dancer', w * 0.34, f, 195, DARK) +
      ribbons(w * 0.41, f - 196, 92, '#ffc65c') +
      figure('dancer', w * 0.64, f, 195, DARK, true) +
      group({ transform: `translate(${w} 0) scale(-1 1)` }, ribbons(w * 0.43, f - 196, 92, '#ffc65c')) +
      [0.2, 0.35, 0.5, 0.65, 0.8]
        .map((at, i) => {
          // Gives 116, 128, 140, 128 and 116 from left to right. Larger is lower, so the middle
          // lantern hangs deepest.
          const y = 110 + Math.abs(i - 2) * -12 + 30;
          return (
            stroke(`M${w * at} 40V${y}`, '#5a1a1e', 1.6) +
            disc(w * at, y + 22, 78, round([0, '#ffb25c', 0.6], [1, '#ff6a4d', 0])) +
            oval(w * at, y + 22, 25, 21, down([0, '#ff7a4d'], [0.5, '#ffcf7a'], [1, '#e2402c'])) +
            rect(w * at - 10, y - 1, 20, 4, palette.gold) +
            rect(w * at - 10, y + 41, 20, 4, palette.gold) +
            stroke(`M${w * at} ${y + 45}v18`, palette.gold, 2)
          );
        })
        .join(''),
  },
  {
    title: 'Weightless',
    back: ['#042a3a', '#128a96'],
    lights: ['#7ff0e2', '#f5f0c0', '#69b8ff'],
    drapes: '#0c5566',
    // Each row is x and y as shares, then the hoop's radius. The hoop is two half circles, because
    // an SVG arc that ends where it starts draws nothing. The rope stops at its top: with f at 450
    // the centre is at 222 and the rope ends at 160.
    act: (w, f) =>
      [
        [0.36, 0.36, 62],
        [0.64, 0.36, 62],
      ]
        .map(
          ([x = 0, y = 0, r = 0], i) =>
            stroke(`M${w * x} 0V${f * y - r + 60}`, '#d6fff6', 1.4) +
            stroke(
              `M${w * x - r} ${f * y + 60}a${r} ${r} 0 1 0 ${2 * r} 0a${r} ${r} 0 1 0 ${-2 * r} 0`,
              '#f0d79a',
              6,
            ) +
            figure('leaper', w * x, f * y + 142, 158, DARK, i === 1),
        )
        .join('') + figure('dancer', w * 0.5, f, 178, DARK),
  },
  {
    title: 'The grand finale',
    back: ['#2c1408', '#c98a3a'],
    lights: ['#ffe39a', '#ff9a5c', '#fff2d0'],
    drapes: palette.deepRed,
    // The middle figure is taller and 12 lower, and the three to the right of it are flipped.
    // Confetti comes last, so it falls in front of the cast.
    act: (w, f) =>
      [0.22, 0.31, 0.4, 0.5, 0.6, 0.69, 0.78]
        .map((at, i) =>
          figure(
            i === 3 ? 'cheering' : i % 2 ? 'dancer' : 'singer',
            w * at,
            f + (i === 3 ? 12 : 0),
            i === 3 ? 200 : 168,
            DARK,
            i > 3,
          ),
        )
        .join('') + confetti(w, f * 0.9, ['#ffe39a', palette.red, '#ffffff', '#f2a24d'], 130, 8),
  },
  {
    title: 'The red cabinet',
    back: ['#12082e', '#5a2f9c'],
    lights: ['#ffd28a', '#c79bff', '#ff8fb0'],
    drapes: '#4a1670',
    // Here the singer follows the confetti and so stands before it.
    act: (w, f) =>
      disc(w * 0.56, f - 120, 190, round([0, '#ffe1a0', 0.7], [1, '#ffe1a0', 0])) +
      cabinet(w * 0.56, f, 236) +
      confetti(w, f * 0.8, ['#ffe39a', '#ffffff', '#c79bff'], 70, 12) +
      figure('singer', w * 0.33, f + 10, 200, DARK, true),
  },
];

export function show(width: number, height: number, index: number): string {
  // The cast hides a missing entry: an index outside 0 to 6 throws where look.back is read.
  const look = SHOWS[index] as ShowLook;
  const floor = height * 0.74;
  const [deep, bright] = look.back;
  const random = seeded(index + 90);
  // The order matters from backdrop to audience. Beams end 14 below the floor line and the boards
  // start 14 above it, so the boards cover the beam ends. Even beams lean inwards and odd ones
  // cross the middle: those from 0.14 and 0.3 of the width land at 0.284 and 0.57. The drapes
  // follow the act and cover whatever reaches into the wings.
  return (
    rect(0, 0, width, height, down([0, deep], [0.7, bright], [1, deep])) +
    disc(
      width / 2,
      floor * 0.7,
      width * 0.48,
      round([0, lighter(bright, 0.55), 0.85], [0.5, bright, 0.4], [1, bright, 0]),
    ) +
    mist(width, height * 0.15, height * 0.65, lighter(bright, 0.5), 0.5, index + 5) +
    bokeh(width, floor * 0.8, look.lights, 34, index + 3, 20) +
    [0.14, 0.3, 0.5, 0.7, 0.86]
      .map((at, i) =>
        beam(
          width * at,
          34,
          width * (0.5 + (at - 0.5) * (i % 2 ? -0.35 : 0.6)),
          floor + 14,
          88,
          look.lights[i % look.lights.length] as string,
          0.62,
        ),
      )
      .join('') +
    boards(width, floor - 14, height - floor + 14, darker(bright, 0.45)) +
    pool(width / 2, floor + 4, width * 0.42, look.lights[1] as string, 0.75) +
    look.act(width, floor + 8) +
    drapes(width, height, width * 0.17, look.drapes) +
    audience(width, height * 0.97, 46, darker(deep, 0.75), random) +
    rect(0, height * 0.8, width, height * 0.2, down([0, DARK, 0], [1, DARK, 0.5]))
  );
}
