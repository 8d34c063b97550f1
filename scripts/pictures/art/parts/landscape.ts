/*
 * Paints outdoor backgrounds as SVG markup, from the sky down to the trees in front. Shapes that
 * vary take a seed and build their own generator from it, so adding one doesn't disturb the
 * others. A ridge is an outline filled below a noise curve, and that same curve can be handed to a
 * row of pines as its ground. The full view stacks sky, stars, sun and high haze, then ridges from
 * far to near with mist between them, and this order creates the depth.
 */
import { mix } from './colour';
import type { Mood } from './moods';
import { between, seeded, smoothNoise } from './random';
import { disc, down, fade, group, n, newId, oval, path, rect, round } from './svg';

export function sky(width: number, height: number, mood: Mood): string {
  return rect(0, 0, width, height, down(...mood.sky));
}

export function stars(width: number, height: number, seed: number, count = 90): string {
  const random = seeded(seed);
  let dots = '';
  for (let i = 0; i < count; i += 1) {
    // The power pulls the stars upwards: a draw of 0.5 lands at 0.33 of the height.
    const y = random() ** 1.6 * height;
    // Stars fade evenly towards the lower edge, so the field has no visible border.
    const dimmed = 1 - y / height;
    dots += disc(random() * width, y, between(random, 0.3, 1.2), '#fff', {
      opacity: between(random, 0.25, 0.95) * dimmed,
    });
  }
  return dots;
}

/** Sun or moon with a wide soft halo. */
export function sun(x: number, y: number, r: number, mood: Mood): string {
  // The halo is seven times as wide as the disc and must come first to stay behind it.
  return (
    disc(x, y, r * 7, round([0, mood.glow, 0.75], [0.35, mood.glow, 0.28], [1, mood.glow, 0])) +
    disc(x, y, r, mood.sun, { opacity: 0.96 })
  );
}

interface RidgeShape {
  /** Height of the crest line's middle, and how far peaks rise above and below it. */
  readonly y: number;
  readonly rise: number;
  /**
   * Shapes the crest; the treetops use a generator derived from it.
   */
  readonly seed: number;
  /** Number of large hills across the picture. */
  readonly hills?: number;
  /** Treetops along the crest, in points. */
  readonly trees?: number;
}

/** The crest's height at every point across the picture. */
export function crest({ y, rise, seed, hills = 2.4 }: RidgeShape, width: number) {
  // The noise table is built once here and shared by the calls of the returned function, so keep
  // that function instead of calling `crest` again for every point.
  const noise = smoothNoise(seed);
  return (x: number) => {
    const at = (x / width) * hills + 40;
    // Folding the noise at zero gives pointed crests and round valleys: 0 becomes 1, while -1 and
    // 1 both become -1.
    const hill = 1 - Math.abs(noise(at)) * 2;
    // The weights add up to 0.995, so the line stays within one `rise` of `y`. Subtracting lifts
    // the peaks, since a smaller y is higher. The faster noises add ever finer roughness.
    return (
      y - rise * (hill * 0.62 + noise(at * 2.7) * 0.25 + noise(at * 7.3) * 0.09 + noise(at * 19) * 0.035)
    );
  };
}

function ridgeOutline(shape: RidgeShape, width: number, floor: number): string {
  const heightAt = crest(shape, width);
  // A generator of its own, so that tree sizes don't alter the crest.
  const random = seeded(shape.seed + 7);
  const trees = shape.trees ?? 0;
  // The outline begins and ends 4 units outside the picture, which keeps its side edges out of
  // sight.
  let d = `M-4 ${n(floor)}L-4 ${n(heightAt(-4))}`;
  if (!trees) {
    // About 260 points across, but never closer than 2 units: a width of 520 or less uses steps of
    // 2.
    const step = Math.max(2, width / 260);
    for (let x = 0; x <= width + 4; x += step) d += `L${n(x)} ${n(heightAt(x))}`;
  }
  // The loop moves on by the width of the tree just drawn, so it may only run when `trees` is not
  // zero. With a value of 10, the trees are 3 to 10 tall and 3.2 to 5.2 wide.
  for (let x = 0; trees && x <= width + 4; ) {
    const tall = trees * between(random, 0.3, 1);
    const half = trees * between(random, 0.16, 0.26);
    d += `L${n(x)} ${n(heightAt(x))}L${n(x + half)} ${n(heightAt(x + half) - tall)}`;
    x += half * 2;
  }
  return `${d}L${n(width + 4)} ${n(floor)}z`;
}

export function ridge(shape: RidgeShape, width: number, floor: number, top: string, foot: string): string {
  return path(ridgeOutline(shape, width, floor), down([0, top], [0.85, foot], [1, foot]));
}

/** Drifting haze with the grain of real cloud, thickest at the middle of its band. */
export function mist(
  width: number,
  y: number,
  height: number,
  colour: string,
  opacity: number,
  seed: number,
): string {
  // SVG looks up filters and masks by id across the whole document, so each haze needs its own
  // pair.
  const filter = newId();
  const mask = newId();
  // Reads two hex digits as a share of 255, so the colour must be written as `#rrggbb`. For
  // `#ffc9a3` the channels are 1, about 0.79 and about 0.64.
  const channel = (at: number) => n(Number.parseInt(colour.slice(at, at + 2), 16) / 255);
  // The turbulence changes faster downwards than sideways, which draws the haze into flat streaks.
  // The matrix swaps its colours for the fixed one and makes opacity from its red channel as 2.6 *
  // red - 0.75: below about 0.29 the air is clear, above about 0.67 it is full. The mask then
  // fades the band out at top and bottom.
  return (
    `<defs><filter id="${filter}" x="0" y="0" width="1" height="1" color-interpolation-filters="sRGB">` +
    `<feTurbulence type="fractalNoise" baseFrequency="${(2.2 / width).toFixed(5)} ${Math.max(1.7 / height, 4.6 / width).toFixed(5)}" numOctaves="4" seed="${seed}"/>` +
    `<feColorMatrix values="0 0 0 0 ${channel(1)} 0 0 0 0 ${channel(3)} 0 0 0 0 ${channel(5)} 2.6 0 0 0 -0.75"/></filter>` +
    `<mask id="${mask}">${rect(0, y, width, height, down([0, '#fff', 0], [0.5, '#fff', 1], [1, '#fff', 0]))}</mask></defs>` +
    group(
      { mask: `url(#${mask})`, opacity },
      rect(0, y, width, height, '#fff', { filter: `url(#${filter})` }),
    )
  );
}

/** A drawn cloud: round heads over a flat foot, lit from above. */
export function cloud(x: number, y: number, width: number, colour: string, opacity = 0.9): string {
  const w = width;
  // The point given is the lower left corner. The four arcs rise and fall by amounts that cancel
  // out (-0.11, -0.05, 0.05, 0.11), so the closing line is level, 0.93 of the width long.
  const d =
    `M${n(x)} ${n(y)}c${n(-w * 0.02)} ${n(-w * 0.1)} ${n(w * 0.09)} ${n(-w * 0.15)} ${n(w * 0.17)} ${n(-w * 0.11)}` +
    `c${n(w * 0.03)} ${n(-w * 0.16)} ${n(w * 0.26)} ${n(-w * 0.2)} ${n(w * 0.34)} ${n(-w * 0.05)}` +
    `c${n(w * 0.09)} ${n(-w * 0.08)} ${n(w * 0.22)} ${n(-w * 0.04)} ${n(w * 0.23)} ${n(w * 0.05)}` +
    `c${n(w * 0.1)} ${n(-w * 0.03)} ${n(w * 0.19)} ${n(w * 0.03)} ${n(w * 0.19)} ${n(w * 0.11)}z`;
  return path(d, fade(colour, opacity, opacity * 0.12));
}

/** A sea of cloud that fills the valleys between two ridges. */
export function cloudSea(width: number, y: number, height: number, colour: string, seed: number): string {
  const random = seeded(seed);
  const puff = round([0, colour, 0.8], [0.5, colour, 0.5], [1, colour, 0]);
  let out = '';
  for (const row of [0.3, 0.55, 0.8]) {
    // Puffs are at least 1.125 heights across but only 0.42 apart, so a row has no holes. The
    // height must be above zero for the loop to advance.
    for (let x = -height * 0.4; x < width + height * 0.4; x += height * 0.42) {
      const r = between(random, 0.45, 0.9) * height;
      out += oval(x + random() * height * 0.3, y + height * row, r * 1.25, r * 0.42, puff);
    }
  }
  // The haze lies over the puffs and blends their outlines.
  return out + mist(width, y, height * 1.1, colour, 0.8, seed);
}

function pine(x: number, foot: number, height: number): string {
  const half = height * 0.2;
  let d = `M${n(x)} ${n(foot - height)}`;
  const tiers = 5;
  // Goes down the right side: out to the branch tip, then back to 0.45 of its reach and slightly
  // up for the notch. The loop below climbs the left side with the same formulas in reverse order,
  // so both must change together.
  for (let i = 1; i <= tiers; i += 1) {
    // The power makes the upper tiers relatively wide. At a height of 100 the first tier reaches
    // about 5.5 to the side and the fifth 20.
    const reach = half * (i / tiers) ** 0.8;
    const level = foot - height + (height * 0.93 * i) / tiers;
    d += `L${n(x + reach)} ${n(level)}L${n(x + reach * 0.45)} ${n(level - height * 0.03)}`;
  }
  d += `L${n(x + half * 0.12)} ${n(foot)}L${n(x - half * 0.12)} ${n(foot)}`;
  for (let i = tiers; i >= 1; i -= 1) {
    const reach = half * (i / tiers) ** 0.8;
    const level = foot - height + (height * 0.93 * i) / tiers;
    d += `L${n(x - reach * 0.45)} ${n(level - height * 0.03)}L${n(x - reach)} ${n(level)}`;
  }
  return `${d}z`;
}

interface PineRow {
  readonly from: number;
  readonly to: number;
  /**
   * Ground level at a given x; a function returned by `crest` fits here.
   */
  readonly foot: (x: number) => number;
  /**
   * Greatest height of a tree; the trees vary from half of it upwards.
   */
  readonly tall: number;
  readonly seed: number;
  /**
   * Mean distance between trees as a share of `tall`. With 40 and 0.3 the steps run from 6 to 18.
   */
  readonly gap?: number;
}

export function pines({ from, to, foot, tall, seed, gap = 0.3 }: PineRow, top: string, bottom = top): string {
  const random = seeded(seed);
  let d = '';
  for (let x = from; x < to; x += tall * gap * between(random, 0.5, 1.5)) {
    const height = tall * between(random, 0.5, 1);
    // Sinks the tree by 0.08 of its height. The trunk is the lowest 0.07, so the branches meet the
    // ground even on a slope.
    d += pine(x, foot(x) + height * 0.08, height);
  }
  // The whole row is one path and so shares a single gradient.
  return path(d, down([0, top], [1, bottom]));
}

interface HillsOptions {
  readonly seed: number;
  /** Where the farthest crest lies, as a share of the height; the nearest reaches `last`. */
  readonly first?: number;
  readonly last?: number;
  readonly layers?: number;
  /**
   * Share of the height by which the farthest crest swings; the nearest gets 55 percent of it.
   */
  readonly rise?: number;
  readonly misty?: number;
}

/** Ridge behind ridge, each one paler and mistier the farther it lies. */
export function hills(width: number, height: number, mood: Mood, options: HillsOptions): string {
  const { seed, first = 0.5, last = 0.86, layers = 5, rise = 0.2, misty = 0.55 } = options;
  // Narrow pictures get fewer hills, so that these aren't squeezed. A width of half the height
  // gives 0.6, and from 1.3 times the height on it stays at 1.
  const breadth = Math.min(1, 0.35 + (width / height) * 0.5);
  let out = '';
  for (let i = 0; i < layers; i += 1) {
    // Runs from 0 for the farthest ridge to 1 for the nearest. A single layer counts as nearest,
    // which also avoids dividing zero by zero.
    const depth = layers === 1 ? 1 : i / (layers - 1);
    const y = height * (first + (last - first) * depth);
    // The power holds the middle ridges closer to the far colour: a depth of 0.5 mixes in only
    // 0.42 of the near one.
    const colour = mix(mood.far, mood.near, depth ** 1.25);
    const foot = mix(colour, mood.mist, 0.5 * (1 - depth));
    // Trees appear only past a depth of 0.45, so with five layers the nearest three have them. The
    // floor lies 2 units below the picture to leave no gap at the bottom.
    out += ridge(
      {
        y,
        rise: height * rise * (1 - depth * 0.45),
        seed: seed * 13 + i * 5,
        hills: (3.2 - depth * 1.4) * breadth,
        trees: depth > 0.45 ? Math.min(width * 0.9, height) * 0.026 * depth : 0,
      },
      width,
      height + 2,
      colour,
      foot,
    );
    // Mist goes over a ridge before the next one is painted, so it settles in the valley between.
    // The front ridge stays clear.
    if (i < layers - 1) {
      out += mist(
        width,
        y - height * 0.03,
        height * 0.24,
        mood.mist,
        misty * (1 - depth * 0.6),
        seed + i * 3,
      );
    }
  }
  return out;
}

/** Sky, its lights and the hills: the ground on which most pictures stand. */
export function vista(
  width: number,
  height: number,
  mood: Mood,
  options: HillsOptions & { readonly sunAt?: readonly [number, number, number?] },
): string {
  // Position as shares of width and height; the optional third number is the radius as a share of
  // the height.
  const [sx, sy, sr = 0.035] = options.sunAt ?? [0.72, 0.34];
  return (
    sky(width, height, mood) +
    (mood.stars ? stars(width, height * 0.55, options.seed, Math.round(width / 7)) : '') +
    sun(width * sx, height * sy, height * sr, mood) +
    mist(width, height * 0.05, height * 0.5, mood.mist, 0.28, options.seed + 11) +
    hills(width, height, mood, options)
  );
}
