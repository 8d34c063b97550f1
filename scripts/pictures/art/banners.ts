/*
 * Draws wide banners and small progress rows as SVG strings, offered as a table of functions, so
 * nothing is painted until an entry is called. For a tier banner a colour becomes an evening mood,
 * the mood paints a landscape, a casino or park motif goes over it, and a dark fade closes the
 * top. One banner takes a ready mood and has no motif. Pieces are joined in painting order: what
 * comes later covers what came before.
 */
import type { Drawing, Drawings } from '../drawing';
import { lettering } from '../lettering';
import { palette, tierColours } from '../palette';
import { darker, lighter, mix } from './parts/colour';
import { gem, lattice, rays } from './parts/emblems';
import { vista } from './parts/landscape';
import { MOODS, type Mood } from './parts/moods';
import { ferrisWheel, fireworks } from './parts/rides';
import { disc, fade, group, rect, round, stroke } from './parts/svg';
import { towerShape } from './parts/towers';

const WIDTH = 390;
const HEIGHT = 338;

/** An evening in a tier's own metal. */
function tierMood(colour: string): Mood {
  const deep = darker(colour, 0.66);
  return {
    sky: [
      [0, darker(colour, 0.6)],
      [0.5, darker(colour, 0.32)],
      [0.82, colour],
      [1, lighter(colour, 0.3)],
    ],
    far: mix(colour, '#ffffff', 0.12),
    near: deep,
    mist: lighter(colour, 0.5),
    sun: lighter(colour, 0.85),
    glow: lighter(colour, 0.45),
    stars: true,
    lamps: '#ffe2a6',
  };
}

/** The name stands along the top and a glass card in the middle, so the motif keeps to the edges. */
function tierBanner(colour: string, motif: (mood: Mood) => string, seed: number): Drawing {
  // One mood serves landscape, motif and fade, which keeps their tints in step. The fade comes
  // last over the top 135.2 of 338, so it also dims whatever the motif puts there.
  const mood = tierMood(colour);
  return {
    width: WIDTH,
    height: HEIGHT,
    svg:
      vista(WIDTH, HEIGHT, mood, {
        seed,
        first: 0.58,
        last: 0.93,
        layers: 4,
        rise: 0.2,
        sunAt: [0.5, 0.4, 0.001],
      }) +
      motif(mood) +
      rect(0, 0, WIDTH, HEIGHT * 0.4, fade(mood.near, 0.5, 0)),
  };
}

/**
 * Given a colour, this returns the function that draws. The left towers climb inwards, at x 27.3,
 * 66.3 and 105.3 with heights 92, 118 and 144; the right ones step down to the edge, at 288.6,
 * 327.6 and 366.6 with 150, 120 and 90. The middle stays free.
 */
const casino = (colour: string) => () =>
  tierBanner(
    colour,
    (mood) =>
      lattice(WIDTH, HEIGHT, 26, '#ffffff', 0.07) +
      rays(WIDTH * 0.5, HEIGHT * 0.98, 420, '#ffffff', 0.3, 26) +
      disc(WIDTH / 2, HEIGHT, 170, round([0, lighter(colour, 0.6), 0.6], [1, colour, 0])) +
      (['tarrow', 'meridel', 'brennock'] as const)
        .map((name, i) =>
          towerShape(
            name,
            { x: WIDTH * (0.07 + i * 0.1), foot: HEIGHT, width: 38, height: 92 + i * 26 },
            mix(mood.near, colour, 0.16 + i * 0.07),
          ),
        )
        .join('') +
      (['grand', 'ambrel', 'cirrane'] as const)
        .map((name, i) =>
          towerShape(
            name,
            { x: WIDTH * (0.74 + i * 0.1), foot: HEIGHT, width: 40, height: 150 - i * 30 },
            mix(mood.near, colour, 0.3 - i * 0.07),
          ),
        )
        .join('') +
      gem(WIDTH * 0.9, HEIGHT * 0.26, 24, colour) +
      gem(WIDTH * 0.82, HEIGHT * 0.36, 9, colour, 0.9) +
      gem(WIDTH * 0.1, HEIGHT * 0.34, 12, colour, 0.9),
    13,
  );

/**
 * The six posts pair x with a share of the height by index, so a new post needs an entry in both
 * lists, and a reshaped track needs new shares. The ground strip, painted last from 0.93 down,
 * hides their feet.
 */
const park = (colour: string) => () =>
  tierBanner(
    colour,
    (mood) =>
      fireworks(WIDTH * 0.12, HEIGHT * 0.3, 32, lighter(colour, 0.4), 16) +
      fireworks(WIDTH * 0.72, HEIGHT * 0.16, 24, palette.gold, 14) +
      ferrisWheel(WIDTH * 0.89, HEIGHT * 0.6, 88, HEIGHT * 0.98, '#ffffff', 6, 14) +
      stroke(
        `M-10 ${HEIGHT * 0.94}C30 ${HEIGHT * 0.9} 40 ${HEIGHT * 0.52} 76 ${HEIGHT * 0.52}S110 ${HEIGHT * 0.92} 160 ${HEIGHT * 0.92}S222 ${HEIGHT * 0.78} 262 ${HEIGHT * 0.88}S330 ${HEIGHT * 0.95} 410 ${HEIGHT * 0.95}`,
        lighter(colour, 0.6),
        4,
      ) +
      stroke(
        [12, 34, 56, 78, 100, 122]
          .map((x, i) => `M${x} ${HEIGHT * ([0.9, 0.72, 0.56, 0.53, 0.64, 0.84][i] as number)}V${HEIGHT}`)
          .join(''),
        lighter(colour, 0.5),
        1.4,
        { opacity: 0.6 },
      ) +
      rect(0, HEIGHT * 0.93, WIDTH, HEIGHT * 0.07, mood.near),
    17,
  );

/** Check-in progress: three numbered steps under their names. */
function stepper(step: number, names: readonly [string, string, string]): Drawing {
  // Centres of the circles. The outer two must agree with the grey line from 62 to 298. The red
  // line ends at the current centre: 180 for step 2, 298 for step 3, and none for step 1.
  const at = [62, 180, 298];
  return {
    width: 360,
    height: 64,
    svg:
      stroke('M62 20H298', palette.lightGrey, 3) +
      (step > 1 ? stroke(`M62 20H${at[step - 1]}`, palette.red, 3) : '') +
      names
        .map((name, i) => {
          // The step counts from 1 and i from 0. At step 2 the first circle is red with a tick,
          // the second red with a white 2, the third white with a grey 3.
          const reached = i < step;
          const x = at[i] as number;
          return (
            disc(x, 20, 13, reached ? palette.red : palette.white, {
              stroke: reached ? palette.red : palette.lightGrey,
              'stroke-width': 2.4,
            }) +
            (i < step - 1
              ? stroke(`M${x - 5} 20l3.600 3.800l6.600 -7.400`, '#ffffff', 2.4)
              : lettering(String(i + 1), {
                  x,
                  y: 25,
                  size: 14,
                  weight: 'semibold',
                  anchor: 'middle',
                  fill: reached ? palette.white : palette.mediumGrey,
                })) +
            lettering(name, {
              x,
              y: 54,
              size: 11.5,
              anchor: 'middle',
              weight: i === step - 1 ? 'semibold' : 'regular',
              fill: i === step - 1 ? palette.red : palette.mediumGrey,
            })
          );
        })
        .join(''),
  };
}

const STEPS_EN = ['Guest Details', 'Check-in Summary', 'Check-in Confirmation'] as const;
const STEPS_CN = ['客人资料', '登记入住摘要', '登记入住确认'] as const;

/**
 * Silver and gold are literal colours here, so a change to the shared tier colours reaches the
 * classic and platinum banners but not these.
 */
export const drawings: Drawings = {
  classicBanner: casino(tierColours.classic),
  silverBanner: casino('#9fa3a8'),
  goldBanner: casino('#b8a468'),
  platinumBanner: casino(tierColours.platinum),
  cirraclassicBanner: park(tierColours.classic),
  cirrasilverBanner: park('#9fa3a8'),
  cirragoldBanner: park('#b8a468'),
  orgBanner: () => ({
    width: WIDTH,
    height: HEIGHT,
    svg:
      vista(WIDTH, HEIGHT, MOODS.ember, {
        seed: 29,
        first: 0.6,
        last: 0.94,
        layers: 5,
        rise: 0.2,
        sunAt: [0.8, 0.34, 0.035],
      }) + group({}, rect(0, 0, WIDTH, HEIGHT * 0.4, fade('#2a0618', 0.45, 0))),
  }),
  stepper1En: () => stepper(1, STEPS_EN),
  stepper2En: () => stepper(2, STEPS_EN),
  stepper3En: () => stepper(3, STEPS_EN),
  stepper1Cn: () => stepper(1, STEPS_CN),
  stepper2Cn: () => stepper(2, STEPS_CN),
  stepper3Cn: () => stepper(3, STEPS_CN),
};
