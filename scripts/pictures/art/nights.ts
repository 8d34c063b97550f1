/*
 * Builds night scenes as strings of SVG markup. Each entry of NIGHTS pairs a title with a draw
 * function that joins shapes in painting order, so whatever is joined later covers what came
 * before. Large shapes are placed by fractions of the width and height, while many sizes are plain
 * units that stay the same in a bigger or smaller picture. Random choices come from generators
 * created with a fixed seed inside the drawing code, so no state passes from one call to the next.
 * Callers go through night, which picks an entry by its position.
 */
import { palette } from '../palette';
import { darker, lighter } from './parts/colour';
import { audience, figure } from './parts/figures';
import { pendant, sofa, window } from './parts/furniture';
import { vista } from './parts/landscape';
import { MOODS } from './parts/moods';
import { between, seeded } from './parts/random';
import { bulbs } from './parts/rides';
import { beam, bokeh, pool } from './parts/stage';
import { across, clip, disc, down, fade, n, oval, path, rect, round, stroke } from './parts/svg';
import { bottle, glass } from './parts/table';
import { skyline } from './parts/towers';

const INK = '#0d0714';

/**
 * The ball is a 14 by 14 grid of tiles centred on x, y and cut to a circle. The cord comes down
 * from the top edge of the picture to y - r, so the ball has to hang below y = r.
 */
function mirrorBall(x: number, y: number, r: number) {
  const random = seeded(8);
  let tiles = '';
  for (let row = -7; row < 7; row += 1) {
    for (let column = -7; column < 7; column += 1) {
      // The factor 5 has to match the length of this list. The colour is drawn before the opacity,
      // from the same generator, so an added or swapped draw changes the tiles that follow.
      const colour = ['#ffffff', '#b9a8ff', '#ff8fc4', '#7fd6e8', '#5b4a86'][
        Math.floor(random() * 5)
      ] as string;
      // Rows away from the middle are squeezed sideways, which makes the flat grid look round.
      // With r = 58, row 0 has bend 1 and tiles 58 / 7 - 1 = 7.3 wide, while row -7 has bend
      // cos(1.2) = 0.36 and tiles about 2 wide. The subtracted 1 leaves the joints.
      const bend = Math.cos((row / 7) * 1.2);
      tiles += rect(x + (column * r * bend) / 7, y + (row * r) / 7, (r * bend) / 7 - 1, r / 7 - 1, colour, {
        opacity: between(random, 0.45, 1),
      });
    }
  }
  // The halo lies under the ball, the dark square inside the clip shows through the joints between
  // tiles, and the shading goes on last so that it tints the tiles. The clip outline is two half
  // circles that start and end at the leftmost point.
  return (
    stroke(`M${n(x)} 0V${n(y - r)}`, '#8f7fb0', 2) +
    disc(x, y, r * 3.2, round([0, '#d6c6ff', 0.55], [1, '#d6c6ff', 0])) +
    clip(
      `M${n(x - r)} ${n(y)}a${n(r)} ${n(r)} 0 1 0 ${n(2 * r)} 0a${n(r)} ${n(r)} 0 1 0 ${n(-2 * r)} 0`,
      rect(x - r, y - r, 2 * r, 2 * r, '#3a2c60'),
      tiles,
    ) +
    disc(x, y, r, {
      stops: [
        [0, '#fff', 0.45],
        [0.5, '#fff', 0],
        [1, INK, 0.6],
      ],
      circle: [0.35, 0.3, 0.75],
    })
  );
}

/**
 * Positions matter here: offers.ts asks for entries 1 and 2 by number, so a new scene belongs at
 * the end unless those numbers change too.
 */
export const NIGHTS = [
  {
    title: 'Club Nocta',
    // Each beam gets 1.06 - at as its second x, so one that has 0.08 at the top has 0.98 below and
    // the six cross over the floor. The cheering figure is painted before the desk, which
    // therefore hides whatever of it lies behind. The desk widens by 22 units on each side over
    // its 104 units of depth, which is why the closing edge runs back by w * 0.28 + 44.
    draw: (w: number, h: number) =>
      rect(0, 0, w, h, down([0, '#14082e'], [0.6, '#5a1c86'], [1, '#1a0a30'])) +
      Array.from({ length: 15 }, (_, i) => {
        // A sine stands in for chance, so the bars look uneven without a generator. Heights stay
        // between 50 and 240: i = 0 gives 50 and i = 1 gives about 238.
        const tall = 50 + Math.abs(Math.sin(i * 1.7)) * 190;
        // Bars are 0.036 of the width on a step of 0.052, and y is the foot line minus the height,
        // so all of them stand on 0.68 of the picture height. The last one ends at 0.884 of the
        // width.
        return rect(
          w * 0.12 + i * w * 0.052,
          h * 0.68 - tall,
          w * 0.036,
          tall,
          down([0, '#ff5fb0'], [0.5, '#a35cff'], [1, '#37a8e0']),
          { opacity: 0.55 },
        );
      }).join('') +
      [0.08, 0.26, 0.42, 0.6, 0.76, 0.94]
        .map((at, i) =>
          beam(
            w * at,
            0,
            w * (1.06 - at),
            h * 0.76,
            74,
            ['#ff4fa8', '#5ce0e6', '#a87aff'][i % 3] as string,
            0.6,
          ),
        )
        .join('') +
      bokeh(w, h * 0.6, ['#ff7fc0', '#7fdcf0', '#c9a4ff'], 34, 12) +
      mirrorBall(w / 2, 108, 58) +
      figure('cheering', w / 2, h * 0.78, 190, INK) +
      path(`M${w * 0.36} ${h * 0.64}h${w * 0.28}l22 104h${-w * 0.28 - 44}z`, down([0, '#3c1a66'], [1, INK])) +
      stroke(`M${w * 0.36} ${h * 0.64}h${w * 0.28}`, '#ff6fc0', 5) +
      disc(w * 0.43, h * 0.7, 22, INK, { stroke: '#7fdcf0', 'stroke-width': 3 }) +
      disc(w * 0.57, h * 0.7, 22, INK, { stroke: '#7fdcf0', 'stroke-width': 3 }) +
      audience(w, h * 0.94, 62, INK, seeded(6)),
  },
  {
    title: 'The amber bar',
    draw: (w: number, h: number) => {
      // Both shelves draw from this one generator, so the lower shelf carries on the sequence and
      // gets different bottles. Creating it inside draw makes each call start the sequence afresh.
      const random = seeded(17);
      // The y given is the line of the board: the lit back panel rises 122 above it, and the board
      // is painted last, over the feet of the bottles. Bottles stand 36 units apart from x = 92 to
      // x = 812 whatever the width. The factor 6 has to match the number of colours.
      const shelf = (y: number) =>
        rect(60, y - 122, w - 120, 122, down([0, '#5a2614'], [1, '#e08a3a'])) +
        Array.from({ length: 21 }, (_, i) =>
          bottle(
            92 + i * 36,
            y - 2,
            between(random, 74, 108),
            ['#2f6b4c', '#a5451f', '#e0a33c', '#7a1734', '#31508a', '#e9dcc6'][
              Math.floor(random() * 6)
            ] as string,
          ),
        ).join('') +
        rect(46, y - 2, w - 92, 9, across([0, '#5a2e1c'], [0.5, '#f2c988'], [1, '#5a2e1c']));
      // The upper shelf must be called first to keep its bottles, because the calls share the
      // generator. The counter follows the shelves, then its bright edge and glow, and the glasses
      // come last so that they stand in front.
      return (
        rect(0, 0, w, h, down([0, '#2a0f14'], [1, '#5c2418'])) +
        shelf(h * 0.32) +
        shelf(h * 0.6) +
        pendant(w * 0.2, 0, 66, 38) +
        pendant(w * 0.5, 0, 66, 38) +
        pendant(w * 0.8, 0, 66, 38) +
        rect(0, h * 0.8, w, h * 0.2, down([0, '#8a4526'], [0.2, '#5a2818'], [1, '#260d0e'])) +
        rect(0, h * 0.79, w, 12, across([0, '#8a5a34'], [0.5, '#ffe0a8'], [1, '#8a5a34'])) +
        oval(w / 2, h * 0.8, w * 0.4, 18, '#ffdf9e', { opacity: 0.35 }) +
        glass(w * 0.28, h * 0.81, 176, '#f0605a', 'martini') +
        glass(w * 0.47, h * 0.81, 92, '#e29a3a', 'tumbler') +
        glass(w * 0.66, h * 0.81, 172, '#f4cf6a', 'flute') +
        glass(w * 0.74, h * 0.81, 172, '#f4cf6a', 'flute')
      );
    },
  },
  {
    title: 'Rooftop lounge',
    // The pale pane is nearly transparent and comes after the skyline, so the towers show through
    // it. The bulbs follow the wire only because two separate formulas agree: a quarter of the way
    // across, the wire hangs at 97.5 and the bulb sine peaks at 100, and halfway both are at 70.
    // Change one and the other has to follow. Dividing by 22 puts the 23 bulbs from edge to edge.
    draw: (w: number, h: number) =>
      vista(w, h, MOODS.night, { seed: 47, first: 0.56, last: 0.8, layers: 3, sunAt: [0.2, 0.2] }) +
      skyline(
        ['meridel', 'grand', 'ambrel', 'tarrow', 'brennock'],
        w * 0.08,
        w * 0.94,
        h * 0.72,
        h * 0.4,
        '#4a4384',
        MOODS.night,
        4,
      ) +
      rect(0, h * 0.7, w, h * 0.3, down([0, '#3a2340'], [1, '#150b1e'])) +
      rect(0, h * 0.57, w, h * 0.14, '#bcd4ff', { opacity: 0.13 }) +
      rect(0, h * 0.565, w, 6, '#d8b574') +
      sofa(w * 0.27, h * 0.9, 330, '#a3223f') +
      sofa(w * 0.76, h * 0.9, 330, '#a3223f') +
      oval(w * 0.515, h * 0.865, 76, 15, down([0, '#d8b574'], [1, '#7a5230'])) +
      stroke(`M${w * 0.515} ${h * 0.875}v52`, '#7a5230', 9) +
      glass(w * 0.485, h * 0.865, 104, '#f0605a', 'martini') +
      glass(w * 0.548, h * 0.865, 104, '#5cced6', 'martini') +
      stroke(`M0 60Q${w * 0.25} 130 ${w * 0.5} 70T${w} 56`, '#3a2c50', 2) +
      bulbs(
        Array.from(
          { length: 23 },
          (_, i) => [(i * w) / 22, 64 + Math.sin((i / 22) * Math.PI * 2) * 30 + 6] as const,
        ),
        4,
        '#ffd98a',
      ),
  },
  {
    title: 'Live jazz cellar',
    // The wall is 15 courses of 16 bricks, each 57 by 29 on a step of 60 by 32, with odd courses
    // moved 30 to the left. Brick 17 is in course 1, column 1, so it lands at x = 30, y = 32, and
    // (119 % 11) % 4 = 1 gives it the second colour. The beam, the pool and the last glow share x
    // = 0.4 of the width and must move together. On the tables, i % 2 puts the glass left of the
    // candle, then right, then left.
    draw: (w: number, h: number) =>
      rect(0, 0, w, h, down([0, '#1c0a12'], [0.7, '#6a2130'], [1, '#1c0a12'])) +
      Array.from({ length: 240 }, (_, i) =>
        rect(
          (i % 16) * 60 - (Math.floor(i / 16) % 2) * 30,
          Math.floor(i / 16) * 32,
          57,
          29,
          ['#7c2b36', '#8b3540', '#74252f', '#93404a'][((i * 7) % 11) % 4] as string,
          { opacity: 0.42 },
        ),
      ).join('') +
      window(w * 0.68, 60, 210, 180, MOODS.night, 26, 2, '#2a1018', true) +
      beam(w * 0.4, 0, w * 0.4, h * 0.78, 170, '#ffc97a', 0.75) +
      pool(w * 0.4, h * 0.79, 260, '#ffb65c') +
      figure('guitarist', w * 0.29, h * 0.79, 250, INK) +
      stroke(`M${w * 0.29 + 10} ${h * 0.79 - 176}l22 76q12 40 42 14l10 -32`, palette.gold, 11) +
      figure('singer', w * 0.46, h * 0.8, 262, '#7d0f2a') +
      stroke(`M${w * 0.46 + 34} ${h * 0.8}V${h * 0.8 - 196}`, INK, 4) +
      disc(w * 0.46 + 34, h * 0.8 - 204, 10, INK) +
      [0.1, 0.62, 0.87]
        .map(
          (at, i) =>
            oval(w * at, h * 0.88, 92, 18, down([0, '#a5623a'], [1, '#4a2018'])) +
            disc(w * at, h * 0.83, 88, round([0, '#ffd07a', 0.6], [1, '#ffd07a', 0])) +
            path(`M${n(w * at - 9)} ${n(h * 0.875)}v-26h18v26z`, '#fff0c9') +
            oval(w * at, h * 0.82, 5, 11, '#ffb347') +
            glass(w * at + (i % 2 ? 44 : -44), h * 0.88, 84, '#9e1230'),
        )
        .join('') +
      rect(0, h * 0.8, w, h * 0.2, fade(INK, 0, 0.6)) +
      rect(0, 0, w, 40, fade(darker('#6a2130', 0.3), 0.8, 0)) +
      disc(w * 0.4, 0, 60, round([0, lighter('#ffc97a', 0.5), 0.9], [1, '#ffc97a', 0])),
  },
] as const;

/**
 * An index with no entry gives an empty string instead of an error, so a wrong number shows up as
 * a blank picture.
 */
export const night = (width: number, height: number, index: number): string =>
  NIGHTS[index]?.draw(width, height) ?? '';
