/*
 * Draws ornaments as SVG markup: a cut stone, background patterns, a coin and a gift box. Solid
 * objects take one base colour and get their light and shade from lighter and darker. The patterns
 * gather all their lines or rays into a single path, so one colour and opacity cover the whole.
 */
import { darker, lighter } from './colour';
import { smoothNoise } from './random';
import { across, diagonal, disc, down, group, n, path, rect, round, stroke } from './svg';

/** A cut stone seen from above, the jewel of the brand mark; sign of the casino line. */
export function gem(x: number, y: number, r: number, colour: string, opacity = 1): string {
  // Gives a point at i eighths of a turn, relative to the centre because the group moves
  // everything to x, y. Half steps such as i + 0.5 fall midway between two outer corners.
  const corner = (i: number, reach: number) => {
    const angle = (i / 8) * Math.PI * 2 - Math.PI / 8;
    return `${n(Math.cos(angle) * r * reach)} ${n(Math.sin(angle) * r * reach)}`;
  };
  /** Facets catch the light by how far they turn towards the upper left. */
  const facet = (direction: number, strength: number) => {
    // Direction 5 faces the upper left and is brightest, direction 1 is darkest. With strength
    // 0.62 the first is lightened by 0.62 and the second darkened by 0.62 * 0.8 = 0.496.
    const light = Math.cos(((direction - 5) / 8) * Math.PI * 2) * strength;
    return light > 0 ? lighter(colour, light) : darker(colour, -light * 0.8);
  };
  // Two triangles per corner: one along the outer edge, and one pointing out to the corner, whose
  // direction is half a step less. Together they fill the ring between the rim and the table.
  const crown = Array.from(
    { length: 8 },
    (_, i) =>
      path(`M${corner(i, 1)}L${corner(i + 1, 1)}L${corner(i + 0.5, 0.6)}z`, facet(i, 0.62)) +
      path(`M${corner(i, 1)}L${corner(i + 0.5, 0.6)}L${corner(i - 0.5, 0.6)}z`, facet(i - 0.5, 0.36)),
  );
  // The same eight inner points end the crown triangles, so the flat top meets them without a gap.
  const table = Array.from({ length: 8 }, (_, i) => corner(i + 0.5, 0.6)).join('L');
  return group(
    { transform: `translate(${n(x)} ${n(y)})`, opacity },
    ...crown,
    path(
      `M${table}z`,
      diagonal([0, lighter(colour, 0.8)], [0.5, lighter(colour, 0.34)], [1, lighter(colour, 0.05)]),
    ),
    path(`M${corner(4.5, 0.6)}L${corner(5.5, 0.6)}L${corner(0.5, 0.6)}L${corner(1.5, 0.6)}z`, '#ffffff', {
      opacity: 0.16,
    }),
  );
}

/** Fine lozenges, woven like the back of a playing card. */
export function lattice(
  width: number,
  height: number,
  cell: number,
  colour: string,
  opacity: number,
): string {
  let d = '';
  // Each line moves sideways by the full height, so starting at -height is what fills the left
  // side. The cell must be above zero or the loop never ends.
  for (let x = -height; x < width + height; x += cell)
    d += `M${n(x)} 0l${n(height)} ${n(height)}M${n(x)} ${n(height)}l${n(height)} ${n(-height)}`;
  return stroke(d, colour, 0.5, { opacity });
}

/** Rays of an old theatre sunrise. */
export function rays(
  x: number,
  y: number,
  reach: number,
  colour: string,
  opacity: number,
  count = 22,
): string {
  let d = '';
  for (let i = 0; i < count; i += 1) {
    const a = (i / count) * Math.PI * 2;
    // A ray fills half of its slot and leaves the other half open. With 22 rays a slot is 16.4
    // degrees and a ray 8.2.
    const b = a + Math.PI / count;
    d += `M${n(x)} ${n(y)}L${n(x + Math.cos(a) * reach)} ${n(y + Math.sin(a) * reach)}L${n(x + Math.cos(b) * reach)} ${n(y + Math.sin(b) * reach)}z`;
  }
  return path(d, round([0, colour, opacity], [1, colour, 0]));
}

/** Silk-like bands of fine lines, as on banknotes. */
export function silk(
  width: number,
  y: number,
  height: number,
  colour: string,
  opacity: number,
  seed: number,
  lines = 16,
): string {
  const noise = smoothNoise(seed);
  let d = '';
  for (let i = 0; i < lines; i += 1) {
    const share = i / lines;
    // The width must be above zero, otherwise x never advances. Only x = 0 starts a new line, and
    // later points continue it.
    for (let x = 0; x <= width; x += width / 22) {
      // The first line follows one noise curve, and each next line leans further towards a second
      // one. With 16 lines the last has a share of 15 / 16, so the band twists gradually.
      const wave = noise((x / width) * 2.2 + 9) * (1 - share) + noise((x / width) * 2.2 + 30) * share;
      d += `${x ? 'L' : 'M'}${n(x)} ${n(y + wave * height)}`;
    }
  }
  return stroke(d, colour, 0.8, { opacity });
}

/**
 * The darker disc set slightly lower shows as the rim. The letter is finished markup that the
 * caller has already placed, since it is added as it stands.
 */
export function coin(x: number, y: number, r: number, colour: string, letter = ''): string {
  return (
    disc(x, y + r * 0.1, r, darker(colour, 0.45)) +
    disc(x, y, r, diagonal([0, lighter(colour, 0.6)], [0.5, colour], [1, darker(colour, 0.25)])) +
    disc(x, y, r * 0.78, diagonal([0, darker(colour, 0.18)], [1, lighter(colour, 0.45)])) +
    disc(x, y, r * 0.72, diagonal([0, lighter(colour, 0.25)], [1, darker(colour, 0.08)])) +
    letter
  );
}

/** A gift box with a ribbon. */
export function gift(x: number, foot: number, size: number, colour: string, ribbon: string): string {
  // The lid overlaps the body by 0.04 of the size, so no gap shows, and the ribbon runs over both.
  // The bow's control points lie at 1.2, but the curve itself peaks at about 0.97 of the size
  // above foot.
  const s = size;
  return (
    rect(
      x - s * 0.42,
      foot - s * 0.62,
      s * 0.84,
      s * 0.62,
      across([0, darker(colour, 0.22)], [0.6, colour], [1, lighter(colour, 0.18)]),
    ) +
    rect(
      x - s * 0.5,
      foot - s * 0.78,
      s,
      s * 0.2,
      across([0, colour], [0.6, lighter(colour, 0.25)], [1, lighter(colour, 0.4)]),
    ) +
    rect(
      x - s * 0.08,
      foot - s * 0.78,
      s * 0.16,
      s * 0.78,
      across([0, darker(ribbon, 0.1)], [1, lighter(ribbon, 0.3)]),
    ) +
    path(
      `M${n(x)} ${n(foot - s * 0.78)}C${n(x - s * 0.5)} ${n(foot - s * 0.8)} ${n(x - s * 0.44)} ${n(foot - s * 1.2)} ${n(x)} ${n(foot - s * 0.78)}C${n(x + s * 0.44)} ${n(foot - s * 1.2)} ${n(x + s * 0.5)} ${n(foot - s * 0.8)} ${n(x)} ${n(foot - s * 0.78)}z`,
      down([0, lighter(ribbon, 0.3)], [1, ribbon]),
    )
  );
}
