/*
 * Draws the attractions of a fairground as strings of SVG markup. The functions take a position
 * and a leading size, work out points on circles, lines or a caller's track, and join the parts
 * from back to front, so the order of the terms decides what covers what. Glows come first,
 * structure next and small lights mostly near the end. Strings of bulbs and the soft lamp glow are
 * shared between the rides, and a common list of bright colours is cycled by index. Moving parts
 * depend on arguments alone, so a ride can be drawn at any moment of its motion.
 */
import { palette } from '../../palette';
import { darker, lighter, mix } from './colour';
import { lampGlow } from './furniture';
import { across, disc, down, group, n, oval, path, rect, stroke } from './svg';

/**
 * Used with a modulo, so any number of cabins, seats or tents finds a colour.
 */
const BRIGHT = ['#ff5d6c', '#ffc65c', '#5cced6', '#a87aff', '#ff8f4d', '#7bd88f'];

/** A string of bulbs along a line of points. */
export function bulbs(points: readonly (readonly [number, number])[], r: number, colour = '#fff0c2'): string {
  // A bulb is a halo of 3.2 radii that fades out, with a small bright core on top. An empty list
  // gives an empty string.
  return points
    .map(
      ([x, y]) =>
        disc(x, y, r * 3.2, {
          stops: [
            [0, colour, 0.55],
            [1, colour, 0],
          ],
          circle: [0.5, 0.5, 0.5],
        }) + disc(x, y, r, '#fffaf0'),
    )
    .join('');
}

/** The ferris wheel; `turn` in degrees moves it. */
export function ferrisWheel(
  x: number,
  y: number,
  r: number,
  foot: number,
  frame = '#f4e3ee',
  turn = 0,
  cabins = 16,
): string {
  // Turns a share of the circle into a point. Zero lies to the right and, because y grows
  // downwards, shares advance clockwise on screen: 0.25 without a turn is the lowest point.
  const around = (share: number, radius: number): [number, number] => {
    const angle = (share * 360 + turn) * (Math.PI / 180);
    return [x + Math.cos(angle) * radius, y + Math.sin(angle) * radius];
  };
  // From the hub out to a cabin, in to the inner ring halfway along, and out again to the next
  // cabin. Repeated around the wheel this forms the lattice between the two rims, which lie at 1
  // and 0.86 of the radius.
  const spokes = Array.from({ length: cabins }, (_, i) => {
    const [sx, sy] = around(i / cabins, r);
    const [ix, iy] = around((i + 0.5) / cabins, r * 0.86);
    const [nx, ny] = around((i + 1) / cabins, r);
    return `M${n(x)} ${n(y)}L${n(sx)} ${n(sy)}L${n(ix)} ${n(iy)}L${n(nx)} ${n(ny)}`;
  }).join('');
  // Only the hanging point turns with the wheel. The cabin is built straight down from it, so it
  // stays upright at any angle.
  const cars = Array.from({ length: cabins }, (_, i) => {
    const [cx, cy] = around(i / cabins, r);
    const colour = BRIGHT[i % BRIGHT.length] as string;
    const size = r * 0.1;
    return (
      stroke(`M${n(cx)} ${n(cy)}v${n(size * 0.5)}`, frame, r * 0.012) +
      path(
        `M${n(cx - size)} ${n(cy + size * 1.1)}a${n(size)} ${n(size * 0.8)} 0 0 1 ${n(size * 2)} 0z`,
        lighter(colour, 0.18),
      ) +
      rect(cx - size * 0.92, cy + size * 1.08, size * 1.84, size * 0.5, '#fff2c9') +
      path(
        `M${n(cx - size)} ${n(cy + size * 1.5)}h${n(size * 2)}q${n(-size * 0.1)} ${n(size * 0.8)} ${n(-size * 0.5)} ${n(size * 0.8)}h${n(-size)}q${n(-size * 0.4)} 0 ${n(-size * 0.5)} ${n(-size * 0.8)}z`,
        colour,
      )
    );
  }).join('');
  // The legs spread to half a radius at the ground. The crossbar sits 0.66 of the way down and is
  // 0.33 of a radius wide on either side, which is 0.5 * 0.66, so its ends meet the legs. There
  // are two bulbs per cabin, shifted by half a step so that none falls on a hanging point; with 16
  // cabins they start at 5.625 degrees. The cabins follow the rims, and the hub covers the spot
  // where the spokes meet.
  return (
    lampGlow(x, y, r * 1.5, '#ffc3d8', 0.4) +
    stroke(
      `M${n(x)} ${n(y)}L${n(x - r * 0.5)} ${n(foot)}M${n(x)} ${n(y)}L${n(x + r * 0.5)} ${n(foot)}M${n(x - r * 0.33)} ${n(y + (foot - y) * 0.66)}H${n(x + r * 0.33)}`,
      down([0, frame], [1, mix(frame, '#3b1d4a', 0.55)]),
      r * 0.045,
    ) +
    stroke(spokes, frame, r * 0.009, { opacity: 0.65 }) +
    disc(x, y, r, 'none', { stroke: frame, 'stroke-width': r * 0.028 }) +
    disc(x, y, r * 0.86, 'none', { stroke: frame, 'stroke-width': r * 0.014 }) +
    bulbs(
      Array.from({ length: cabins * 2 }, (_, i) => around((i + 0.5) / cabins / 2, r)),
      r * 0.011,
    ) +
    cars +
    disc(x, y, r * 0.1, across([0, '#c8374f'], [1, '#ff7f8e'])) +
    disc(x, y, r * 0.045, '#ffe9b8')
  );
}

/** Coaster track over a line of points, with supports down to the ground. */
export function coaster(
  track: (t: number) => readonly [number, number],
  foot: number,
  colour: string,
  trainAt: number,
  width = 5,
): string {
  const steps = 150;
  // Samples the track once, at 151 points including both ends. Rails, supports, braces and ties
  // reuse these, so they line up.
  const points = Array.from({ length: steps + 1 }, (_, i) => track(i / steps));
  const line = (dy: number) => `M${points.map(([x, y]) => `${n(x)} ${n(y + dy)}`).join('L')}`;
  // Every sixth sample gets a post, 26 in all.
  const supports = points
    .filter((_, i) => i % 6 === 0)
    .map(([x, y]) => `M${n(x)} ${n(y)}V${n(foot)}`)
    .join('');
  // After the filter, `i` and `all` refer to the thinned list, so `next` is the neighbouring post
  // and not the next sample. The same step of 6 must be used here as for the posts.
  const braces = points
    .filter((_, i) => i % 6 === 0)
    .map(([x, y], i, all) => {
      const next = all[i + 1];
      // Leaves out the brace after the last post, where posts are 3 units apart or less, as on
      // steep track, and where the rail is within 40 units of the ground. Both ends are held at or
      // above the foot line.
      return next && Math.abs(next[0] - x) > 3 && y < foot - 40
        ? `M${n(x)} ${n(Math.min(foot, y + 44))}L${n(next[0])} ${n(Math.min(foot, next[1] + 10))}`
        : '';
    })
    .join('');
  // The length of 1.7 widths equals the offset of the lower rail drawn further down, so the ties
  // span exactly from rail to rail.
  const ties = points
    .filter((_, i) => i % 2 === 0)
    .map(([x, y]) => `M${n(x)} ${n(y)}v${n(width * 1.7)}`)
    .join('');
  const cars = Array.from({ length: 5 }, (_, i) => {
    // The cars follow the first one at steps of 0.024, so the last lies 0.096 behind. When the
    // train is near the start, `track` is asked for values below 0 and has to answer them.
    const t = trainAt - i * 0.024;
    const [x, y] = track(t);
    const [nx, ny] = track(t + 0.004);
    // The direction comes from a second point slightly further along the track, converted to the
    // degrees that SVG's rotate expects.
    const angle = (Math.atan2(ny - y, nx - x) * 180) / Math.PI;
    const body = i === 0 ? '#ffc65c' : palette.red;
    // The car is drawn around 0,0 for a track 5 wide and scaled from there. Its body lies above
    // the origin, so it sits on the rail after the rotation.
    return group(
      { transform: `translate(${n(x)} ${n(y)}) rotate(${n(angle)}) scale(${n(width / 5)})` },
      path(
        i === 0 ? 'M-10 -2h16q8 0 9 -6q-8 -8 -18 -7h-7z' : 'M-10 -2h20v-11h-20z',
        down([0, lighter(body, 0.3)], [1, darker(body, 0.15)]),
      ),
      disc(-4, -18, 3.6, '#ffe3cf') + disc(4, -18, 3.6, '#f0c3a6'),
      stroke('M-4 -15L-8 -25M4 -15L8 -25', '#ffe3cf', 2.2),
      disc(-6, -1, 2, '#2a1020') + disc(6, -1, 2, '#2a1020'),
    );
  }).join('');
  // Posts and braces are faint and stay behind, then ties, lower rail and upper rail; the train
  // comes last so that the track doesn't cut through it.
  return (
    stroke(supports, mix(colour, '#ffffff', 0.2), width * 0.36, { opacity: 0.55 }) +
    stroke(braces, mix(colour, '#ffffff', 0.2), width * 0.22, { opacity: 0.45 }) +
    stroke(ties, lighter(colour, 0.3), width * 0.3) +
    stroke(line(width * 1.7), darker(colour, 0.15), width * 0.7) +
    stroke(line(0), lighter(colour, 0.2), width) +
    cars
  );
}

/** Striped tents and booths at the foot of a ride. */
export function tents(from: number, to: number, foot: number, size: number, lamps = '#ffe2a0'): string {
  let out = '';
  let i = 0;
  // Tents stand 1.25 sizes apart. One that starts just before `to` still gets drawn in full, so
  // the row can reach past it by about a size. The size must be above zero for the loop to end.
  for (let x = from; x < to; x += size * 1.25) {
    // The index takes only odd places, 1, 3, 5 and then 1 again, so three of the colours
    // alternate.
    const colour = BRIGHT[(i * 2 + 1) % BRIGHT.length] as string;
    const w = size;
    out +=
      lampGlow(x + w / 2, foot - size * 0.25, size, lamps, 0.5) +
      rect(
        x,
        foot - size * 0.5,
        w,
        size * 0.5,
        down([0, lighter(lamps, 0.4)], [1, mix(lamps, '#a3502f', 0.35)]),
      );
    // Six stripes run from the peak to an eave 1.16 sizes wide, which overhangs the booth by 0.08
    // on either side. At a size of 60 a stripe is 11.6 wide and its disc has a radius of 5.8, so
    // the discs form a scalloped edge with one scallop per stripe.
    for (let s = 0; s < 6; s += 1) {
      const shade = s % 2 ? '#fff5ea' : colour;
      out += path(
        `M${n(x + w / 2)} ${n(foot - size * 1.12)}L${n(x - w * 0.08 + (s * w * 1.16) / 6)} ${n(foot - size * 0.5)}h${n((w * 1.16) / 6)}z`,
        shade,
      );
      out += disc(x - w * 0.08 + ((s + 0.5) * w * 1.16) / 6, foot - size * 0.5, (w * 1.16) / 12, shade);
    }
    out +=
      stroke(`M${n(x + w / 2)} ${n(foot - size * 1.12)}v${n(-size * 0.18)}`, '#fff5ea', 1.2) +
      path(
        `M${n(x + w / 2)} ${n(foot - size * 1.3)}l${n(size * 0.2)} ${n(size * 0.06)}l${n(-size * 0.2)} ${n(size * 0.06)}z`,
        colour,
      );
    i += 1;
  }
  return out;
}

export function carousel(x: number, foot: number, size: number): string {
  // The line where the roof meets the open sides; the roof rises above it and the horses ride
  // below.
  const top = foot - size * 0.72;
  const half = size * 0.56;
  const panels = 10;
  let roof = '';
  for (let i = 0; i < panels; i += 1) {
    // Cosine spacing makes the panels narrower towards the sides, as on a round roof seen from the
    // front. With a half width of 100 the first panel spans -100 to about -95, while the fifth
    // spans about -31 to 0.
    const a = -Math.cos((i / panels) * Math.PI) * half;
    const b = -Math.cos(((i + 1) / panels) * Math.PI) * half;
    const shade = i % 2 ? '#fff4e4' : palette.red;
    // `a` and `b` are the lower corners. Neighbouring panels share a corner and the same curve to
    // the peak, so they close without a gap.
    roof += path(
      `M${n(x)} ${n(top - size * 0.34)}Q${n(x + a * 0.4)} ${n(top - size * 0.1)} ${n(x + a)} ${n(top)}L${n(x + b)} ${n(top)}Q${n(x + b * 0.4)} ${n(top - size * 0.1)} ${n(x)} ${n(top - size * 0.34)}z`,
      down([0, shade], [1, darker(shade, 0.14)]),
    );
  }
  // The pole uses page coordinates and comes first, behind the body. The horse itself is drawn in
  // fixed units around 0,0, then scaled and moved, so `hy` sets how high it rides.
  const horse = (hx: number, hy: number, s: number, colour: string) =>
    stroke(`M${n(hx)} ${n(top + size * 0.08)}V${n(foot - size * 0.06)}`, palette.gold, size * 0.012) +
    group(
      { transform: `translate(${n(hx)} ${n(hy)}) scale(${n(s)})` },
      path(
        'M-20 2C-22 -10 -10 -12 0 -10C6 -10 9 -16 11 -24C12 -30 17 -33 20 -32L19 -29C24 -27 30 -21 31 -17L26 -14L19 -18C19 -8 18 2 12 6C4 9 -12 9 -20 2z',
        down([0, lighter(colour, 0.4)], [1, colour]),
      ),
      stroke(
        'M-15 4C-20 10 -24 12 -21 19M-10 6C-8 12 -12 16 -8 21M9 6C14 10 20 8 24 13M5 7C8 14 14 14 13 21',
        colour,
        4.4,
      ),
      stroke('M-20 0C-28 0 -28 10 -31 14', palette.gold, 3.6),
      path('M-6 -11h12l2 8q-8 4 -16 0z', palette.red),
      stroke('M10 -26C6 -20 8 -14 2 -12', palette.gold, 3.4),
    );
  // The third horse uses a divisor of 205 instead of 250 and is painted after the other two, so it
  // appears larger and nearer. At a size of 250 the scales are 1 and about 1.22. The roof and its
  // border are laid over the structure afterwards, and the 17 bulbs are spread evenly along that
  // border from end to end.
  return (
    lampGlow(x, foot - size * 0.35, size * 1.05, '#ffd78f', 0.65) +
    rect(x - half * 0.95, top, half * 1.9, size * 0.66, down([0, '#ffe9b8'], [1, '#f3a65f'])) +
    rect(
      x - size * 0.12,
      top,
      size * 0.24,
      size * 0.66,
      across([0, '#b1722f'], [0.5, '#ffe2a0'], [1, '#b1722f']),
    ) +
    [-0.36, -0.2, 0.2, 0.36]
      .map((at) => rect(x + at * size - 1.5, top + 6, size * 0.05, size * 0.56, '#fff7e4', { opacity: 0.5 }))
      .join('') +
    horse(x - size * 0.36, foot - size * 0.26, size / 250, '#a98bd8') +
    horse(x + size * 0.32, foot - size * 0.3, size / 250, '#5cb7c0') +
    horse(x - size * 0.02, foot - size * 0.22, size / 205, '#f4d9cf') +
    oval(x, foot, half * 1.08, size * 0.055, across([0, '#7a1734'], [0.5, '#ec4a66'], [1, '#7a1734'])) +
    oval(x, foot - size * 0.03, half * 1.04, size * 0.05, '#ffd99a') +
    roof +
    path(
      `M${n(x - half)} ${n(top)}h${n(half * 2)}v${n(size * 0.06)}q${n(-half)} ${n(size * 0.05)} ${n(-half * 2)} 0z`,
      across([0, '#a9783a'], [0.5, '#ffe7b0'], [1, '#a9783a']),
    ) +
    bulbs(
      Array.from(
        { length: 17 },
        (_, i) => [x - half * 0.95 + (i * half * 1.9) / 16, top + size * 0.04] as const,
      ),
      size * 0.009,
    ) +
    disc(x, top - size * 0.36, size * 0.028, '#ffe7b0')
  );
}

export function swingRide(x: number, foot: number, size: number): string {
  const top = foot - size;
  // Half the width of the canopy, from which the spread of the seats follows.
  const reach = size * 0.36;
  const seats = Array.from({ length: 13 }, (_, i) => {
    // Runs from -0.5 at the left to 0.5 at the right, with the seventh seat at 0 in the middle.
    const at = i / 12 - 0.5;
    const sx = x + at * reach * 2;
    // The chains hang within one reach of the axis but end at up to 2.05, so the outer seats swing
    // out furthest.
    const ex = x + at * reach * 4.1;
    // Outer seats also fly higher: the middle one hangs 0.42 of the size below the top, the
    // outermost 0.42 - 0.13 = 0.29.
    const ey = top + size * (0.42 - Math.abs(at) * 0.26);
    const colour = BRIGHT[i % BRIGHT.length] as string;
    return (
      stroke(`M${n(sx)} ${n(top + size * 0.1)}L${n(ex)} ${n(ey)}`, '#f7e6ef', 1, { opacity: 0.8 }) +
      disc(ex, ey - 3, size * 0.014, '#ffe3cf') +
      stroke(`M${n(ex)} ${n(ey)}v${n(size * 0.025)}l${n(at * 18)} ${n(size * 0.022)}`, colour, size * 0.017)
    );
  }).join('');
  // The seats come before the canopy, which starts at the height where the chains begin and hides
  // their upper ends. The bulbs on the brim follow last.
  return (
    lampGlow(x, top + size * 0.15, size * 0.75, '#ffd0e6', 0.5) +
    rect(x - size * 0.04, top, size * 0.08, size, across([0, '#5b2a92'], [0.5, '#e9c9ff'], [1, '#5b2a92'])) +
    bulbs(
      Array.from({ length: 12 }, (_, i) => [x, top + size * 0.2 + i * size * 0.065] as const),
      size * 0.007,
    ) +
    seats +
    path(
      `M${n(x - reach)} ${n(top + size * 0.1)}Q${n(x)} ${n(top - size * 0.05)} ${n(x + reach)} ${n(top + size * 0.1)}L${n(x + reach * 0.8)} ${n(top + size * 0.15)}H${n(x - reach * 0.8)}z`,
      across([0, '#a1123a'], [0.5, '#ff6b86'], [1, '#a1123a']),
    ) +
    path(
      `M${n(x - reach * 0.4)} ${n(top + size * 0.04)}L${n(x)} ${n(top - size * 0.12)}L${n(x + reach * 0.4)} ${n(top + size * 0.04)}z`,
      across([0, '#c98a3a'], [0.5, '#ffe6ab'], [1, '#c98a3a']),
    ) +
    bulbs(
      Array.from(
        { length: 13 },
        (_, i) => [x - reach * 0.95 + (i * reach * 1.9) / 12, top + size * 0.1] as const,
      ),
      size * 0.008,
    )
  );
}

export function dropTower(x: number, foot: number, height: number, at: number): string {
  // Half the width of the mast; the seats, riders and roof are measured in it.
  const w = height * 0.045;
  // `at` is a share of the height: 0 puts the seats on the ground, 1 at the top of the mast.
  const y = foot - height * at;
  // Stacks 24 crossed fields. At a height of 240 a field is 10 tall, and the top of one is the
  // bottom of the next.
  const truss = Array.from({ length: 24 }, (_, i) => {
    const top = foot - (height * (i + 1)) / 24;
    return `M${n(x - w)} ${n(top + height / 24)}L${n(x + w)} ${n(top)}M${n(x + w)} ${n(top + height / 24)}L${n(x - w)} ${n(top)}`;
  }).join('');
  // The riders sit at 1.6 and 2.6 half widths, clear of the mast at 1 and inside the bench at 3.1,
  // with their arms raised. The bulbs switch between the left and right rail on their way up.
  return (
    stroke(truss, '#e7d6ff', 1, { opacity: 0.7 }) +
    stroke(
      `M${n(x - w)} ${n(foot)}V${n(foot - height)}M${n(x + w)} ${n(foot)}V${n(foot - height)}`,
      '#f4ecff',
      3,
    ) +
    lampGlow(x, y, height * 0.2, '#ffc65c', 0.8) +
    rect(
      x - w * 3.1,
      y,
      w * 6.2,
      w * 1.1,
      across([0, palette.deepRed], [0.5, '#ff5d7a'], [1, palette.deepRed]),
    ) +
    [-2.6, -1.6, 1.6, 2.6]
      .map(
        (side) =>
          disc(x + side * w, y - w * 0.5, w * 0.36, '#ffe3cf') +
          stroke(
            `M${n(x + side * w)} ${n(y)}l0 ${n(-w * 0.1)}m${n(-w * 0.2)} ${n(-w * 0.3)}l${n(-w * 0.15)} ${n(-w * 1)}m${n(w * 0.7)} ${n(w)}l${n(w * 0.15)} ${n(-w)}`,
            '#ffe3cf',
            w * 0.2,
          ),
      )
      .join('') +
    path(
      `M${n(x - w * 1.8)} ${n(foot - height)}L${n(x)} ${n(foot - height * 1.12)}L${n(x + w * 1.8)} ${n(foot - height)}z`,
      across([0, '#ffb84d'], [1, '#ff7a4d']),
    ) +
    bulbs(
      Array.from({ length: 16 }, (_, i) => [x + (i % 2 ? w : -w), foot - (height * i) / 16] as const),
      1.6,
    )
  );
}

export function balloon(x: number, y: number, r: number, colour: string): string {
  // Ovals of equal height but shrinking width, painted widest first, leave vertical stripes:
  // colour at the edge, cream inside, colour in the middle.
  const stripes = [0.98, 0.66, 0.3]
    .map((w, i) => oval(x, y, r * w, r * 1.08, i % 2 ? '#fff3e2' : colour))
    .join('');
  // The ropes go behind the envelope. The last oval lays a highlight at the upper left and a dark
  // rim over the stripes, so these look round. The basket starts at 1.58 radii, just above the
  // rope ends at 1.6, and covers them.
  return (
    stroke(
      `M${n(x - r * 0.5)} ${n(y + r * 0.9)}L${n(x - r * 0.17)} ${n(y + r * 1.6)}M${n(x + r * 0.5)} ${n(y + r * 0.9)}L${n(x + r * 0.17)} ${n(y + r * 1.6)}`,
      '#6a4434',
      1,
    ) +
    stripes +
    path(
      `M${n(x - r * 0.62)} ${n(y + r * 0.78)}Q${n(x)} ${n(y + r * 1.4)} ${n(x + r * 0.62)} ${n(y + r * 0.78)}z`,
      darker(colour, 0.15),
    ) +
    oval(x, y, r, r * 1.08, {
      stops: [
        [0, '#fff', 0.35],
        [0.5, '#fff', 0],
        [1, '#2a0f1c', 0.38],
      ],
      circle: [0.35, 0.3, 0.75],
    }) +
    rect(x - r * 0.2, y + r * 1.58, r * 0.4, r * 0.28, '#9a6236')
  );
}

export function fireworks(x: number, y: number, r: number, colour: string, rays = 20): string {
  let out = disc(x, y, r * 1.25, {
    stops: [
      [0, colour, 0.5],
      [1, colour, 0],
    ],
    circle: [0.5, 0.5, 0.5],
  });
  // Collects the rays in one path, so they are stroked once and lie over the glow and the sparks.
  let lines = '';
  for (let i = 0; i < rays; i += 1) {
    const angle = (i / rays) * Math.PI * 2;
    // Odd rays are shorter, which gives two rings of sparks.
    const reach = r * (i % 2 ? 0.72 : 1);
    const ex = x + Math.cos(angle) * reach;
    // The tip sags by a tenth of its reach, as falling sparks do. With a radius of 100 the first
    // ray ends 100 to the right and 10 below the centre.
    const ey = y + Math.sin(angle) * reach + reach * 0.1;
    // Rays start at 0.28 of their reach and leave the centre open. The control point doesn't share
    // the full sag, so the ray droops towards its end.
    lines += `M${n(x + Math.cos(angle) * reach * 0.28)} ${n(y + Math.sin(angle) * reach * 0.28)}Q${n(x + Math.cos(angle) * reach * 0.8)} ${n(y + Math.sin(angle) * reach * 0.74)} ${n(ex)} ${n(ey)}`;
    out += disc(ex, ey, r * 0.028, '#fffaf0');
  }
  return out + stroke(lines, lighter(colour, 0.25), r * 0.018);
}
