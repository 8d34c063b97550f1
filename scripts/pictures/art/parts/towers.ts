/*
 * Builds hotel towers, their entrance, the low buildings between them and a distant skyline as
 * strings of SVG markup. A tower's shape is held as functions over a box of 0 to 1, and measure
 * ties that box to a place on the canvas, so one form works at any size. The detailed drawing then
 * lays floor lines, windows and ledges over the same outline. Window patterns and block sizes come
 * from seeded generators, so the order in which numbers are drawn is part of the picture.
 */
import { darker, lighter, mix } from './colour';
import type { Mood } from './moods';
import { between, seeded } from './random';
import { across, blur, clip, disc, down, fade, group, n, oval, path, rect, round, stroke } from './svg';

/** Turns fractions of a tower's box into points; each outline is written once, in fractions. */
type At = (x: number, y: number) => string;

interface TowerForm {
  /**
   * Has to be a closed path, since tower both fills it and clips the windows and floor lines to
   * it. Points may leave the 0 to 1 range a little: serin's eaves run from -0.03 to 1.04.
   */
  readonly outline: (at: At) => string;
  /** Lines drawn over the front: ribs, ledges, spires. */
  readonly lines?: (at: At) => string;
  /**
   * Divides the full width of the box, not of the outline, so cells also fall beside a narrow top;
   * the clip in tower hides those.
   */
  readonly columns: number;
  readonly floors: number;
  /**
   * With 'grid' a lit cell is one separate pane; with 'bands' it grows into a strip of one to
   * three cells without gaps.
   */
  readonly windows: 'grid' | 'bands';
}

/** The silhouettes by which guests tell the hotels apart. */
const TOWERS = {
  brennock: {
    outline: (at) =>
      `M${at(0, 1)}L${at(0, 0.34)}L${at(0.2, 0.34)}L${at(0.2, 0.14)}L${at(0.42, 0.14)}L${at(0.42, 0)}L${at(0.62, 0)}` +
      `L${at(0.62, 0.2)}L${at(0.82, 0.2)}L${at(0.82, 0.44)}L${at(1, 0.44)}L${at(1, 1)}z`,
    lines: (at) =>
      `M${at(0.2, 0.34)}L${at(0.2, 1)}M${at(0.42, 0.14)}L${at(0.42, 1)}M${at(0.62, 0.2)}L${at(0.62, 1)}M${at(0.82, 0.44)}L${at(0.82, 1)}`,
    columns: 24,
    floors: 30,
    windows: 'grid',
  },
  ambrel: {
    outline: (at) =>
      `M${at(0.06, 1)}C${at(0, 0.7)} ${at(0.04, 0.3)} ${at(0.2, 0)}C${at(0.62, 0.1)} ${at(0.94, 0.42)} ${at(1, 1)}z`,
    // The second stroke starts at the apex and ends at -0.12, a mast that stands above the box.
    lines: (at) =>
      `M${at(0.2, 0)}C${at(0.34, 0.3)} ${at(0.44, 0.66)} ${at(0.45, 1)}M${at(0.2, 0)}L${at(0.17, -0.12)}`,
    columns: 12,
    floors: 34,
    windows: 'bands',
  },
  grand: {
    outline: (at) =>
      `M${at(0, 1)}L${at(0, 0.5)}L${at(0.06, 0.46)}L${at(0.2, 0.46)}L${at(0.2, 0.24)}L${at(0.26, 0.2)}L${at(0.34, 0.2)}` +
      `L${at(0.38, 0.1)}L${at(0.5, 0)}L${at(0.62, 0.1)}L${at(0.66, 0.2)}L${at(0.74, 0.2)}L${at(0.8, 0.24)}L${at(0.8, 0.46)}` +
      `L${at(0.94, 0.46)}L${at(1, 0.5)}L${at(1, 1)}z`,
    lines: (at) =>
      `M${at(0.5, 0)}L${at(0.5, -0.13)}M${at(0.34, 0.2)}L${at(0.66, 0.2)}M${at(0.2, 0.46)}L${at(0.8, 0.46)}M${at(0.34, 0.2)}L${at(0.34, 1)}M${at(0.66, 0.2)}L${at(0.66, 1)}M${at(0.2, 0.46)}L${at(0.2, 1)}M${at(0.8, 0.46)}L${at(0.8, 1)}`,
    columns: 20,
    floors: 28,
    windows: 'grid',
  },
  tarrow: {
    outline: (at) =>
      `M${at(0, 1)}L${at(0, 0.3)}L${at(0.32, 0.12)}L${at(0.34, 0.24)}L${at(0.66, 0)}L${at(0.68, 0.3)}L${at(1, 0.14)}L${at(1, 1)}z`,
    lines: (at) => `M${at(0.33, 0.24)}L${at(0.33, 1)}M${at(0.67, 0.3)}L${at(0.67, 1)}`,
    columns: 18,
    floors: 26,
    windows: 'grid',
  },
  meridel: {
    outline: (at) =>
      `M${at(0, 1)}L${at(0, 0.2)}C${at(0, 0.05)} ${at(0.42, 0.05)} ${at(0.42, 0.2)}L${at(0.42, 0.52)}L${at(0.58, 0.52)}L${at(0.58, 0.12)}` +
      `C${at(0.58, -0.04)} ${at(1, -0.04)} ${at(1, 0.12)}L${at(1, 1)}z`,
    lines: (at) =>
      `M${at(0.42, 0.52)}L${at(0.42, 1)}M${at(0.58, 0.52)}L${at(0.58, 1)}M${at(0.21, 0.09)}L${at(0.21, 0)}M${at(0.79, 0)}L${at(0.79, -0.09)}`,
    columns: 18,
    floors: 30,
    windows: 'bands',
  },
  cirrane: {
    outline: (at) =>
      `M${at(0, 1)}L${at(0, 0.7)}C${at(0, 0.62)} ${at(0.1, 0.6)} ${at(0.16, 0.6)}L${at(0.16, 0.42)}C${at(0.16, 0.34)} ${at(0.26, 0.32)} ${at(0.32, 0.32)}` +
      `L${at(0.32, 0.12)}C${at(0.34, -0.04)} ${at(0.7, -0.04)} ${at(0.72, 0.12)}L${at(0.72, 0.26)}C${at(0.8, 0.26)} ${at(0.86, 0.3)} ${at(0.86, 0.38)}` +
      `L${at(0.86, 0.54)}C${at(0.94, 0.54)} ${at(1, 0.58)} ${at(1, 0.66)}L${at(1, 1)}z`,
    lines: (at) => `M${at(0.16, 0.6)}L${at(0.86, 0.6)}M${at(0.32, 0.32)}L${at(0.72, 0.32)}`,
    columns: 20,
    floors: 24,
    windows: 'bands',
  },
  serin: {
    outline: (at) =>
      `M${at(0.04, 1)}L${at(0.04, 0.56)}L${at(-0.03, 0.56)}L${at(0.22, 0.3)}L${at(0.32, 0.4)}L${at(0.56, 0)}L${at(0.82, 0.46)}L${at(0.9, 0.38)}L${at(1.04, 0.56)}L${at(0.97, 0.56)}L${at(0.97, 1)}z`,
    // Repeats the roof edge from eave to eave, so the light stroke in tower traces the gables.
    lines: (at) =>
      `M${at(-0.03, 0.56)}L${at(0.22, 0.3)}L${at(0.32, 0.4)}L${at(0.56, 0)}L${at(0.82, 0.46)}L${at(0.9, 0.38)}L${at(1.04, 0.56)}`,
    columns: 18,
    floors: 11,
    windows: 'grid',
  },
  lakeward: {
    outline: (at) =>
      `M${at(0, 1)}L${at(0, 0.5)}C${at(0.2, 0.36)} ${at(0.34, 0.05)} ${at(0.5, 0)}C${at(0.66, 0.05)} ${at(0.8, 0.36)} ${at(1, 0.5)}L${at(1, 1)}z`,
    lines: (at) => `M${at(0.5, 0)}L${at(0.5, 1)}`,
    columns: 26,
    floors: 16,
    windows: 'bands',
  },
} as const satisfies Record<string, TowerForm>;

/**
 * Follows the keys of the table, so a new entry there is at once a valid name for the functions
 * below.
 */
export type TowerName = keyof typeof TOWERS;

interface Standing {
  /** Middle of the foot. */
  readonly x: number;
  /**
   * The y of the ground line. SVG counts y downwards, so the top of the box is foot minus height.
   */
  readonly foot: number;
  readonly width: number;
  readonly height: number;
}

/**
 * Fraction 0.5 across is x, and fraction 1 down is the foot. With x 100, foot 300, width 40 and
 * height 200, the point (0, 0.34) lands at 80, 168, while a y of -0.12 gives 76, above the box top
 * at 100.
 */
function measure({ x, foot, width, height }: Standing): At {
  return (fx, fy) => `${n(x + (fx - 0.5) * width)} ${n(foot - height + fy * height)}`;
}

export const towerOutline = (name: TowerName, standing: Standing) => TOWERS[name].outline(measure(standing));

/** A plain silhouette, for skylines far away and for logos. */
export function towerShape(
  name: TowerName,
  standing: Standing,
  fill: Parameters<typeof path>[1],
  line = 0,
): string {
  const at = measure(standing);
  const form: TowerForm = TOWERS[name];
  // The extra lines take the fill as their stroke colour, so they appear just when the fill is a
  // plain colour string and line is not 0. By default masts and ledges are left out.
  return (
    path(form.outline(at), fill) +
    (line && form.lines && typeof fill === 'string' ? stroke(form.lines(at), fill, line) : '')
  );
}

function windowLights(
  form: TowerForm,
  { x, foot, width, height }: Standing,
  lamps: string,
  lit: number,
  seed: number,
) {
  const random = seeded(seed);
  const cell = width / form.columns;
  const storey = height / form.floors;
  const left = x - width / 2;
  // One path string for each brightness, because opacity is set on a whole path. This keeps a
  // tower's windows to three elements.
  const shades = ['', '', ''];
  // In a grid with cells 10 wide, a pane is 5.6 wide with 2.2 free on both sides; bands fill the
  // cell so that neighbours join.
  const wide = form.windows === 'bands' ? 1 : 0.56;
  for (let floor = 0; floor < form.floors; floor += 1) {
    for (let column = 0; column < form.columns; column += 1) {
      // A dark cell uses up one number and a lit one two or three, so an added or moved draw
      // changes the windows that follow.
      if (random() > lit) continue;
      const run = form.windows === 'bands' ? 1 + Math.floor(random() * 3) : 1;
      const shade = Math.floor(random() * 3);
      shades[shade] +=
        `M${n(left + column * cell + (cell * (1 - wide)) / 2)} ${n(foot - height + floor * storey + storey * 0.28)}h${n(cell * wide * run)}v${n(storey * 0.46)}h${n(-cell * wide * run)}z`;
      // Steps over the cells the strip already covers, and the loop adds the last step. A strip
      // begun in the last column can pass the right edge, where the clip in tower cuts it.
      column += run - 1;
    }
  }
  return shades
    .map((d, i) => path(d, i === 2 ? lighter(lamps, 0.35) : lamps, { opacity: [0.42, 0.7, 0.98][i] }))
    .join('');
}

interface TowerOptions extends Standing {
  readonly colour: string;
  readonly mood: Mood;
  readonly lit?: number;
  readonly seed?: number;
}

/** A hotel tower with its lit windows, a bright edge towards the sun and light at its foot. */
export function tower(name: TowerName, options: TowerOptions): string {
  const { x, foot, width, height, colour, mood, lit = 0.5, seed = 3 } = options;
  const form: TowerForm = TOWERS[name];
  const at = measure(options);
  const outline = form.outline(at);
  // A line at the top of each storey, from the roof down, across the full box; it needs the clip
  // below to stay within the outline.
  const floors = Array.from(
    { length: form.floors },
    (_, i) => `M${n(x - width / 2)} ${n(foot - height + (i * height) / form.floors)}h${n(width)}`,
  ).join('');
  // Painted from back to front: glow, body, then what is clipped to the body. The ledges come last
  // and outside the clip, since masts rise above the outline and would be cut off. Their stroke
  // stops thinning at 0.7, which a tower narrower than 133 reaches.
  return (
    disc(x, foot - height * 0.3, height * 0.7, round([0, mood.lamps, 0.3], [1, mood.lamps, 0])) +
    path(outline, across([0, darker(colour, 0.42)], [0.55, colour], [1, lighter(colour, 0.28)])) +
    clip(
      outline,
      stroke(floors, darker(colour, 0.5), height / form.floors / 7, { opacity: 0.35 }),
      windowLights(form, options, mood.lamps, lit, seed),
      rect(
        x - width / 2,
        foot - height * 0.5,
        width,
        height * 0.5,
        fade(mix(mood.mist, mood.lamps, 0.5), 0, 0.45),
      ),
    ) +
    (form.lines
      ? stroke(form.lines(at), lighter(colour, 0.55), Math.max(0.7, width / 190), { opacity: 0.65 })
      : '')
  );
}

/** The lit entrance: a wide canopy, glass doors and a drive. */
export function porch(x: number, foot: number, width: number, colour: string, lamps: string): string {
  const h = width * 0.16;
  const columns = 9;
  let doors = '';
  for (let i = 0; i < columns; i += 1) {
    // For a porch 100 wide the doors repeat every 9.78 and are 8.58 wide, so the dark wall shows
    // between them as frames.
    doors += rect(
      x - width * 0.44 + (i * width * 0.88) / columns,
      foot - h,
      (width * 0.88) / columns - width * 0.012,
      h,
      down([0, lighter(lamps, 0.5)], [1, lamps]),
    );
  }
  // The wall has to come before the doors, which it would hide. The canopy's curve passes halfway
  // to its control point, so its upper edge peaks at 1.45 h, not 1.9 h.
  return (
    blur(width * 0.04, oval(x, foot, width * 0.62, h * 0.7, lamps, { opacity: 0.55 })) +
    rect(x - width / 2, foot - h * 1.05, width, h * 1.05, darker(colour, 0.6)) +
    doors +
    path(
      `M${n(x - width * 0.58)} ${n(foot - h)}Q${n(x)} ${n(foot - h * 1.9)} ${n(x + width * 0.58)} ${n(foot - h)}L${n(x + width * 0.56)} ${n(foot - h * 0.82)}Q${n(x)} ${n(foot - h * 1.6)} ${n(x - width * 0.56)} ${n(foot - h * 0.82)}z`,
      across([0, darker(colour, 0.2)], [1, lighter(colour, 0.5)]),
    )
  );
}

/** Low wings and annexes that join the towers into one resort. */
export function podium(
  left: number,
  right: number,
  foot: number,
  height: number,
  colour: string,
  lamps: string,
  seed: number,
): string {
  const random = seeded(seed);
  let out = '';
  // The step is taken at the end of the body and depends on the block just drawn, so height must
  // be above zero for the loop to end. The last block may pass right.
  for (let x = left; x < right; ) {
    const w = between(random, 0.9, 2.2) * height;
    const h = between(random, 0.55, 1) * height;
    const body = mix(colour, '#14060f', between(random, 0.2, 0.55));
    out += rect(x, foot - h, w, h, across([0, darker(body, 0.25)], [1, lighter(body, 0.12)]));
    let lights = '';
    // The block's height cancels out, so low and tall blocks alike get four rows: 4 times 0.22 is
    // 0.88, still below 0.95.
    for (let row = 1; row * h * 0.22 < h * 0.95; row += 1) {
      for (let column = 0; column < w / (height * 0.11) - 1; column += 1) {
        if (random() > 0.5) continue;
        lights += `M${n(x + height * 0.07 + column * height * 0.11)} ${n(foot - h + (row - 0.65) * h * 0.22)}h${n(height * 0.06)}v${n(h * 0.09)}h${n(-height * 0.06)}z`;
      }
    }
    out += path(lights, lamps, { opacity: between(random, 0.55, 0.95) });
    // Moves on by less than the width, so the next block overlaps this one by 8 percent and no sky
    // shows between them.
    x += w * 0.92;
  }
  return out;
}

/** Towers along the horizon, as one quiet skyline. */
export function skyline(
  names: readonly TowerName[],
  from: number,
  to: number,
  foot: number,
  tall: number,
  fill: string,
  mood: Mood,
  seed = 5,
): string {
  const random = seeded(seed);
  // Equal slots with a tower in the middle of each: four names from 0 to 400 stand at 50, 150, 250
  // and 350.
  const gap = (to - from) / names.length;
  return group(
    {},
    ...names.map((name, i) => {
      // These two forms have few floors, 11 and 16. At full height their storeys would look far
      // larger than those of their neighbours.
      const low = name === 'serin' || name === 'lakeward' ? 0.5 : 1;
      return tower(name, {
        x: from + gap * (i + 0.5),
        foot,
        width: gap * between(random, 0.72, 0.95),
        height: tall * low * between(random, 0.72, 1),
        colour: fill,
        mood,
        lit: 0.45,
        seed: seed + i,
      });
    }),
  );
}
