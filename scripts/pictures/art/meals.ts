/*
 * Paints seven table scenes, one for each dish, as strings of SVG markup. Small helpers draw
 * things that are used several times or take many steps, such as eggs, baskets and mushrooms; the
 * list of meals arranges them with shared tableware, and the last function picks a scene by its
 * position. Later pieces cover earlier ones, so scenes go from table or room to dishes, food and
 * finally steam or cutlery where they have them. Centres mostly scale with the canvas, but radii
 * and many offsets are fixed, so a very different canvas size changes how things overlap.
 */
import { palette } from '../palette';
import { darker, lighter } from './parts/colour';
import { bedsideLamp, pendant, window } from './parts/furniture';
import { MOODS } from './parts/moods';
import { between, seeded } from './parts/random';
import { box, clip, disc, down, group, n, oval, path, rect, stroke } from './parts/svg';
import { bowl, chopsticks, cutlery, glass, knife, leaf, plate, steam, tableTop } from './parts/table';

/**
 * A caption and its painter kept together, so reordering the list cannot part a title from its
 * picture.
 */
interface MealLook {
  readonly title: string;
  readonly draw: (w: number, h: number) => string;
}

/**
 * Two half circles, out to the right and back again, because an SVG arc that ends where it starts
 * draws nothing. The result is path data, which clip can use as its shape.
 */
const circle = (x: number, y: number, r: number) =>
  `M${n(x - r)} ${n(y)}a${n(r)} ${n(r)} 0 1 0 ${n(2 * r)} 0a${n(r)} ${n(r)} 0 1 0 ${n(-2 * r)} 0`;

function noodles(x: number, y: number, r: number) {
  // The seed is fixed so that the tangle comes out the same on each run. The strands share this
  // one generator, so adding or reordering a call to it changes the ones that follow.
  const random = seeded(5);
  const strands = Array.from({ length: 30 }, () => {
    // Strands start on the left edge of the square around the bowl, up to 0.75 r above or below
    // the middle, and run 2r to the right. Two random control points bend them, and the end may
    // drift by 0.3 r.
    const sy = y + between(random, -0.75, 0.75) * r;
    return `M${n(x - r)} ${n(sy)}c${n(r * 0.6)} ${n(between(random, -0.6, 0.6) * r)} ${n(r * 1.3)} ${n(between(random, -0.6, 0.6) * r)} ${n(r * 2)} ${n(between(random, -0.3, 0.3) * r)}`;
  });
  // Every second strand is laid down first in a darker, wider stroke. All thirty then go on top at
  // 5 wide, so 1.5 of the dark 8 shows on either side as shadow. The clip is needed because the
  // strands begin and end on a square and would stick out past the round bowl.
  return clip(
    circle(x, y, r),
    stroke(strands.filter((_, i) => i % 2).join(''), '#d99a3e', 8),
    stroke(strands.join(''), '#ffe09a', 5),
  );
}

/**
 * Three ovals from bottom to top: a shadow shifted by 2 and 4, the white, and a yolk whose
 * gradient centre sits up and to the left like a highlight.
 */
const egg = (x: number, y: number, r: number) =>
  oval(x + 2, y + 4, r, r * 0.82, '#5a2410', { opacity: 0.35 }) +
  oval(x, y, r, r * 0.82, '#fffdf6') +
  oval(x, y, r * 0.56, r * 0.5, {
    stops: [
      [0, '#ffcf5a'],
      [1, '#f08a24'],
    ],
    circle: [0.4, 0.4, 0.6],
  });

function dumplingBasket(x: number, y: number, r: number, filling: string) {
  // Offsets in units of the basket radius: one dumpling in the middle and six around it, 60
  // degrees apart at 0.55. With a dumpling radius of 0.25 neighbours keep a gap of 0.05, and the
  // outermost edge at 0.8 stays inside the floor, which ends at 0.83.
  const pieces = [
    [0, 0],
    ...Array.from({ length: 6 }, (_, i) => [
      Math.cos((i * Math.PI) / 3) * 0.55,
      Math.sin((i * Math.PI) / 3) * 0.55,
    ]),
  ];
  // Goes from the shadow through the rim and floor to the slats and then the dumplings. The slats
  // are twelve full-width lines r / 6 apart, so they have to be clipped to the round floor.
  return (
    disc(x + 5, y + 12, r * 1.08, {
      stops: [
        [0.75, '#14060f', 0.5],
        [1, '#14060f', 0],
      ],
      circle: [0.5, 0.5, 0.5],
    }) +
    disc(x, y, r, {
      stops: [
        [0.8, '#e9c58b'],
        [0.86, '#b98243'],
        [0.93, '#f0d09a'],
        [1, '#a8713a'],
      ],
      circle: [0.5, 0.5, 0.5],
    }) +
    disc(x, y, r * 0.83, '#8a5a30') +
    clip(
      circle(x, y, r * 0.83),
      stroke(
        Array.from({ length: 12 }, (_, i) => `M${n(x - r)} ${n(y - r + (i * r) / 6)}h${n(r * 2)}`).join(''),
        '#d3a769',
        5,
      ),
    ) +
    pieces
      .map(([dx = 0, dy = 0]) => {
        const px = x + dx * r;
        const py = y + dy * r;
        const s = r * 0.25;
        // The nine pleats are 0.7 radians apart, and 9 × 0.7 = 6.3 comes to almost exactly a full
        // turn, so they close evenly. Their outer ends are turned 0.35 further, half a step, which
        // gives the folds their twist.
        return (
          disc(px + 2, py + 4, s, '#3a1c10', { opacity: 0.4 }) +
          disc(px, py, s, {
            stops: [
              [0, '#fffdf7'],
              [0.7, filling],
              [1, darker(filling, 0.2)],
            ],
            circle: [0.4, 0.35, 0.7],
          }) +
          stroke(
            Array.from(
              { length: 9 },
              (_, i) =>
                `M${n(px + Math.cos(i * 0.7) * s * 0.2)} ${n(py + Math.sin(i * 0.7) * s * 0.2)}L${n(px + Math.cos(i * 0.7 + 0.35) * s * 0.74)} ${n(py + Math.sin(i * 0.7 + 0.35) * s * 0.74)}`,
            ).join(''),
            darker(filling, 0.22),
            1.6,
          ) +
          disc(px, py, s * 0.14, '#f0803c')
        );
      })
      .join('')
  );
}

/**
 * Drawn lying flat from its own origin, then turned and moved as one group, so the pieces stay on
 * the stick at any angle. The five pieces are 36 wide and start 38 apart, leaving gaps of 2; the
 * last ends at 198, short of the stick's end at 230.
 */
function skewer(x: number, y: number, turn: number) {
  return group(
    { transform: `translate(${n(x)} ${n(y)}) rotate(${n(turn)})` },
    stroke('M-60 0H230', '#e9c58b', 5),
    ...Array.from(
      { length: 5 },
      (_, i) =>
        path(
          box(10 + i * 38, -16 + (i % 2) * 2, 36, 30, 10),
          down([0, '#d98a42'], [0.5, '#a5521f'], [1, '#6f2f14']),
        ) + stroke(`M${16 + i * 38} -8l9 16M${28 + i * 38} -9l9 16`, '#4a1d0e', 2.6, { opacity: 0.6 }),
    ),
  );
}

/**
 * The size is a percentage of the drawn shape, not a width: the cap spans 144 units, so size 100
 * is 144 wide and size 134 about 193. The transform scales first, then turns, then moves, so x and
 * y are where the origin just above the cap's lower edge lands. The cap is painted after the stem
 * to hide its top.
 */
function mushroom(x: number, y: number, size: number, turn: number, cap: string) {
  return group(
    { transform: `translate(${n(x)} ${n(y)}) rotate(${n(turn)}) scale(${n(size / 100)})` },
    oval(6, 62, 62, 16, '#1a0d08', { opacity: 0.35 }),
    path('M-20 0C-14 24 -26 44 -24 60Q0 74 24 60C26 44 14 24 20 0z', down([0, '#d9bf9c'], [1, '#fff6e6'])),
    path('M-72 6C-70 -46 -34 -70 0 -70S70 -46 72 6Q0 26 -72 6z', {
      stops: [
        [0, lighter(cap, 0.45)],
        [0.6, cap],
        [1, darker(cap, 0.4)],
      ],
      circle: [0.4, 0.25, 0.8],
    }),
  );
}

/**
 * The position in this list is the index that meal takes, so inserting or moving an entry changes
 * which picture the existing numbers give.
 */
export const MEALS: readonly MealLook[] = [
  {
    title: 'Highland noodle soup',
    // Bowl and noodles share one centre, and the noodle radius of 168 leaves the rim of the 232
    // bowl showing. The eighteen onion rings turn 2.4 radians at a time while their distance grows
    // from 30 to 132 across, which scatters them without visible rows. The meat slices repeat
    // their centre inside the rotation, since a plain rotate would swing them around the corner of
    // the picture.
    draw: (w, h) =>
      tableTop(w, h, '#6b3a28') +
      bowl(w * 0.44, h * 0.53, 232, '#a3172f', '#c9702c') +
      noodles(w * 0.44, h * 0.53, 168) +
      egg(w * 0.35, h * 0.42, 46) +
      egg(w * 0.43, h * 0.35, 46) +
      [0, 1, 2]
        .map((i) =>
          oval(
            w * 0.54 + i * 20,
            h * 0.46 + i * 44,
            60,
            34,
            {
              stops: [
                [0, '#ffe0cd'],
                [0.7, '#e8a083'],
                [1, '#a2503a'],
              ],
              circle: [0.5, 0.4, 0.6],
            },
            { transform: `rotate(${-24 + i * 12} ${n(w * 0.54 + i * 20)} ${n(h * 0.46 + i * 44)})` },
          ),
        )
        .join('') +
      [0, 1, 2, 3, 4].map((i) => leaf(w * 0.32 + i * 12, h * 0.64 + i * 9, 76, -30 + i * 24)).join('') +
      Array.from({ length: 18 }, (_, i) =>
        disc(
          w * 0.44 + Math.cos(i * 2.4) * (30 + i * 6),
          h * 0.55 + Math.sin(i * 2.4) * (24 + i * 5),
          6,
          'none',
          { stroke: '#7ac25a', 'stroke-width': 3.4 },
        ),
      ).join('') +
      chopsticks(w * 0.76, h * 0.12, 400, 66) +
      bowl(w * 0.91, h * 0.2, 62, '#f4e9dc', '#3a1712') +
      steam(w * 0.42, h * 0.38, 200, 0.34),
  },
  {
    title: 'Dim sum morning',
    // The three baskets differ in size and in the colour of the dough, and the last argument tints
    // both the dumplings and their pleats. The steam shares its x with the largest basket, so the
    // two should move together.
    draw: (w, h) =>
      tableTop(w, h, '#8f2433', 6) +
      dumplingBasket(w * 0.3, h * 0.44, 178, '#fbe9d2') +
      dumplingBasket(w * 0.67, h * 0.66, 160, '#f3dfa4') +
      dumplingBasket(w * 0.74, h * 0.12, 112, '#e3efcf') +
      bowl(w * 0.93, h * 0.42, 52, '#fffaf0', '#b5651d') +
      bowl(w * 0.1, h * 0.93, 66, '#fffaf0', '#8c3a12') +
      chopsticks(w * 0.2, h * 0.93, 300, -4, '#2c1210') +
      steam(w * 0.3, h * 0.36, 190, 0.36),
  },
  {
    title: 'Dinner with a view',
    // The only scene set in a room: wall, window and hanging lamps come first, then the table
    // across the foreground. The two settings at 0.28 and 0.72 mirror each other around the
    // middle, as do the glasses at 0.43 and 0.57. The window keeps 70 free on both sides, so the
    // width has to be well above 140.
    draw: (w, h) =>
      rect(0, 0, w, h, down([0, '#3a1426'], [1, '#5c2031'])) +
      window(70, 30, w - 140, h * 0.6, MOODS.dusk, 33, 4, '#2a1018') +
      pendant(w * 0.3, 0, 60, 30) +
      pendant(w * 0.7, 0, 60, 30) +
      oval(w / 2, h * 0.92, w * 0.6, h * 0.2, {
        stops: [
          [0, '#fff9f2'],
          [0.8, '#f0ded5'],
          [1, '#c9a9a4'],
        ],
        circle: [0.5, 0.4, 0.6],
      }) +
      [0.28, 0.72]
        .map(
          (at) =>
            oval(w * at, h * 0.87, 122, 28, '#c9a9a4') +
            oval(w * at, h * 0.86, 122, 27, '#ffffff') +
            oval(w * at, h * 0.86, 84, 17, '#f3e8e4') +
            path(
              `M${w * at - 44} ${h * 0.86}q8 -42 44 -40t44 40q-44 14 -88 0z`,
              down([0, '#d9784a'], [1, '#8a3320']),
            ) +
            leaf(w * at - 4, h * 0.81, 40, -40) +
            leaf(w * at, h * 0.81, 34, -130),
        )
        .join('') +
      glass(w * 0.43, h * 0.88, 178, '#9e1230') +
      glass(w * 0.57, h * 0.88, 178, '#9e1230') +
      bedsideLamp(w * 0.5, h * 0.86, 92),
  },
  {
    title: 'The grill table',
    // The four skewers share an angle of -8 and step 12 right and 62 down. The sesame seeds spiral
    // out from the centre of the sauce bowl, 4.6 further each time, so the last is about 60 away
    // and stays within the radius of 88. The cucumber slices cycle through three heights, 0, 18
    // and 36, and turn around their own centres, so both copies of that formula must agree.
    draw: (w, h) =>
      tableTop(w, h, '#3d2a2c', 9) +
      plate(w * 0.44, h * 0.5, 236, '#2b2426', palette.deepGold) +
      [0, 1, 2, 3].map((i) => skewer(w * 0.28 + i * 12, h * 0.32 + i * 62, -8)).join('') +
      bowl(w * 0.83, h * 0.3, 88, '#f4e4cf', '#b4622a') +
      Array.from({ length: 14 }, (_, i) =>
        disc(w * 0.83 + Math.cos(i * 2.4) * i * 4.6, h * 0.3 + Math.sin(i * 2.4) * i * 4.6, 5, '#eac07a'),
      ).join('') +
      bowl(w * 0.86, h * 0.74, 76, '#b01a35', '#f4f0df') +
      [0, 1, 2, 3, 4]
        .map((i) =>
          oval(w * 0.83 + i * 13, h * 0.71 + (i % 3) * 18, 24, 15, '#8ccf6a', {
            transform: `rotate(${i * 34} ${n(w * 0.83 + i * 13)} ${n(h * 0.71 + (i % 3) * 18)})`,
            stroke: '#3f8f48',
            'stroke-width': 3,
          }),
        )
        .join('') +
      leaf(w * 0.6, h * 0.8, 60, 10) +
      leaf(w * 0.61, h * 0.8, 50, -34),
  },
  {
    title: 'Afternoon tea',
    // The cake is two shapes that share the edge from (0.2w, 0.52h) to (0.45w, 0.6h): the top, and
    // a side whose gradient makes the layers. Change that edge in both or a crack opens. The cup's
    // handle begins at 76 from the centre, inside the cup's radius of 82, so it joins without a
    // gap. The three sweets take their colours by index, so a fourth would need another colour in
    // both arrays.
    draw: (w, h) =>
      tableTop(w, h, '#d9b7a2', 12) +
      plate(w * 0.34, h * 0.48, 186, '#ffffff', '#ec8a9b') +
      path(
        `M${w * 0.2} ${h * 0.52}L${w * 0.46} ${h * 0.34}L${w * 0.45} ${h * 0.6}z`,
        down([0, '#fff1e4'], [1, '#f6c7b6']),
      ) +
      path(
        `M${w * 0.2} ${h * 0.52}L${w * 0.45} ${h * 0.6}v34L${w * 0.2} ${h * 0.52 + 30}z`,
        down([0, '#f4b0a0'], [0.3, '#fff4e2'], [0.6, '#d9445c'], [1, '#f7d9b7']),
      ) +
      [
        [0.41, 0.41],
        [0.37, 0.48],
        [0.42, 0.52],
      ]
        .map(
          ([x = 0, y = 0]) =>
            path(`M${w * x} ${h * y + 18}q-22 -16 -16 -30q16 -10 32 0q6 14 -16 30z`, {
              stops: [
                [0, '#ff6b7e'],
                [1, '#c0112f'],
              ],
              circle: [0.4, 0.3, 0.7],
            }) +
            leaf(w * x, h * y - 14, 18, -60) +
            leaf(w * x, h * y - 14, 18, -120),
        )
        .join('') +
      plate(w * 0.74, h * 0.4, 122, '#ffffff', palette.gold) +
      bowl(w * 0.74, h * 0.4, 82, '#fffaf4', '#b5622a') +
      stroke(`M${w * 0.74 + 76} ${h * 0.4 - 14}q44 14 0 38`, '#f2e6dc', 12) +
      steam(w * 0.74, h * 0.38, 130, 0.55) +
      cutlery(w * 0.57, h * 0.28, 260) +
      [0, 1, 2]
        .map((i) =>
          disc(w * 0.78 + i * 62, h * 0.84 - i * 14, 36, {
            stops: [
              [0, lighter(['#f2a0b5', '#b7d88c', '#f2cf7a'][i] as string, 0.5)],
              [1, ['#f2a0b5', '#b7d88c', '#f2cf7a'][i] as string],
            ],
            circle: [0.4, 0.35, 0.7],
          }),
        )
        .join(''),
  },
  {
    title: 'Steak and red wine',
    draw: (w, h) =>
      tableTop(w, h, '#4c2530', 15) +
      plate(w * 0.5, h * 0.52, 232, '#fffaf5') +
      path(
        `M${w * 0.38} ${h * 0.5}C${w * 0.37} ${h * 0.34} ${w * 0.53} ${h * 0.3} ${w * 0.6} ${h * 0.42}C${w * 0.66} ${h * 0.54} ${w * 0.58} ${h * 0.64} ${w * 0.49} ${h * 0.63}C${w * 0.43} ${h * 0.63} ${w * 0.385} ${h * 0.6} ${w * 0.38} ${h * 0.5}z`,
        {
          stops: [
            [0, '#a8563a'],
            [0.75, '#7a3220'],
            [1, '#4a1a12'],
          ],
          circle: [0.45, 0.4, 0.65],
        },
      ) +
      clip(
        `M${w * 0.38} ${h * 0.5}C${w * 0.37} ${h * 0.34} ${w * 0.53} ${h * 0.3} ${w * 0.6} ${h * 0.42}C${w * 0.66} ${h * 0.54} ${w * 0.58} ${h * 0.64} ${w * 0.49} ${h * 0.63}C${w * 0.43} ${h * 0.63} ${w * 0.385} ${h * 0.6} ${w * 0.38} ${h * 0.5}z`,
        stroke(
          Array.from({ length: 9 }, (_, i) => `M${w * 0.34 + i * 34} ${h * 0.28}l70 250`).join(''),
          '#33100b',
          9,
          { opacity: 0.65 },
        ),
      ) +
      disc(w * 0.5, h * 0.45, 17, '#ffe39a') +
      leaf(w * 0.5, h * 0.49, 66, 18) +
      leaf(w * 0.5, h * 0.49, 56, -20) +
      Array.from(
        { length: 7 },
        (_, i) =>
          stroke(`M${w * 0.41 + i * 19} ${h * 0.69 + (i % 2) * 8}l22 52`, '#5aa04e', 9) +
          oval(w * 0.41 + i * 19, h * 0.69 + (i % 2) * 8, 8, 14, '#7fc06a'),
      ).join('') +
      cutlery(w * 0.19, h * 0.26, 320) +
      knife(w * 0.81, h * 0.26, 320) +
      disc(w * 0.92, h * 0.2, 62, {
        stops: [
          [0, '#d12a4c'],
          [0.7, '#7a0f28'],
          [0.8, '#ffffff', 0.5],
          [1, '#ffffff', 0.16],
        ],
        circle: [0.5, 0.5, 0.5],
      }) +
      bowl(w * 0.08, h * 0.17, 58, '#fffaf0', '#f0cf84'),
  },
  {
    title: 'Mushrooms from the forest',
    // The six leaves form a bed under the mushrooms, so they are painted first; odd ones sit 26
    // higher and each is turned 57 degrees more than the one before, which hides the regular
    // spacing of 74. Where mushrooms overlap, the later call lies in front.
    draw: (w, h) =>
      tableTop(w, h, '#5b4632', 18) +
      plate(w * 0.47, h * 0.52, 240, '#8a5f38', '#c9995c') +
      [0, 1, 2, 3, 4, 5].map((i) => leaf(w * 0.27 + i * 74, h * 0.72 - (i % 2) * 26, 84, i * 57)).join('') +
      mushroom(w * 0.36, h * 0.37, 104, -16, '#b5713a') +
      mushroom(w * 0.56, h * 0.34, 122, 12, '#8f4f2a') +
      mushroom(w * 0.33, h * 0.61, 92, -34, '#d99a4a') +
      mushroom(w * 0.47, h * 0.6, 134, 4, '#a5602f') +
      mushroom(w * 0.62, h * 0.59, 88, 30, '#d99a4a') +
      mushroom(w * 0.88, h * 0.8, 78, 64, '#8f4f2a') +
      leaf(w * 0.83, h * 0.22, 96, 24) +
      leaf(w * 0.85, h * 0.24, 78, -28),
  },
];

/**
 * The index must be a whole number from 0 to 6. The cast only quiets the type checker: any other
 * value finds no entry, and reading draw from it throws a TypeError.
 */
export function meal(width: number, height: number, index: number): string {
  return (MEALS[index] as MealLook).draw(width, height);
}
