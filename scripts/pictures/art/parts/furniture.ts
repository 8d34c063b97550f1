/*
 * Draws the inside of a room piece by piece, as strings of SVG markup. The pieces take a floor or
 * top line and one or two leading measures, and derive nearly everything else as shares of these,
 * so they keep their proportions at different sizes. Within a piece the parts are joined from back
 * to front, because SVG paints later markup over earlier; reordering a sum changes what hides
 * what. Light and shade come from lightening and darkening a base colour, and the window borrows
 * its view from the landscape functions.
 */
import { palette } from '../../palette';
import { darker, lighter, mix } from './colour';
import { hills, sky, stars, sun } from './landscape';
import type { Mood } from './moods';
import { across, blur, box, clip, disc, down, fade, group, n, oval, path, rect, round, stroke } from './svg';

/** A view of the hills through glass, with frame, sill and light falling in. */
export function window(
  x: number,
  y: number,
  width: number,
  height: number,
  mood: Mood,
  seed: number,
  panes = 3,
  frame = '#3a2a2c',
  arched = false,
): string {
  // The arched sides stop 0.3 of the width below the top. `T` mirrors the control point of the
  // first curve, so the right half of the arch matches the left. A window 100 wide curves over its
  // upper 30 units and therefore needs to be taller than that.
  const outline = arched
    ? `M${n(x)} ${n(y + height)}V${n(y + width * 0.3)}Q${n(x)} ${n(y)} ${n(x + width / 2)} ${n(y)}T${n(x + width)} ${n(y + width * 0.3)}V${n(y + height)}z`
    : box(x, y, width, height, 3);
  // One upright fewer than there are panes: three panes over a width of 90 put bars at 30 and 60.
  // A single pane gives an empty string.
  const bars = Array.from(
    { length: panes - 1 },
    (_, i) => `M${n(x + (width * (i + 1)) / panes)} ${n(y)}v${n(height)}`,
  ).join('');
  // The landscape functions draw from 0,0, so only they sit in the translated group; outline,
  // sheen and bars already use page coordinates. The bars are clipped because they run the full
  // height and would stick out beside an arch. The frame comes last and unclipped, covering the
  // cut edges.
  return (
    clip(
      outline,
      group(
        { transform: `translate(${n(x)} ${n(y)})` },
        sky(width, height, mood),
        mood.stars ? stars(width, height * 0.5, seed, 40) : '',
        sun(width * 0.7, height * 0.27, height * 0.045, mood),
        hills(width, height, mood, { seed, first: 0.52, last: 0.88, layers: 4, rise: 0.26 }),
      ),
      path(
        `M${n(x)} ${n(y + height)}L${n(x + width * 0.3)} ${n(y)}h${n(width * 0.14)}L${n(x + width * 0.14)} ${n(y + height)}z`,
        '#fff',
        { opacity: 0.07 },
      ),
    ) +
    clip(outline, stroke(bars, frame, Math.max(1.2, width / 110))) +
    stroke(outline, frame, Math.max(1.6, width / 70))
  );
}

/** A hanging curtain in soft folds. */
export function curtain(x: number, y: number, width: number, height: number, colour: string): string {
  // About one fold for 13 units, but at least three: a width of 100 gives eight folds of 12.5.
  const folds = Math.max(3, Math.round(width / 13));
  let out = '';
  for (let i = 0; i < folds; i += 1) {
    const w = width / folds;
    // The top and bottom edges are half a unit wider than the fold, so neighbours overlap and no
    // seam shows. The left edge runs the same S curve as the right one, only upwards, which is why
    // its control points sit at 0.3 and 0.6 from the bottom instead of 0.4 and 0.7 from the top.
    out += path(
      `M${n(x + i * w)} ${n(y)}h${n(w + 0.5)}c${n(w * 0.25)} ${n(height * 0.4)} ${n(-w * 0.25)} ${n(height * 0.7)} 0 ${n(height)}h${n(-w - 0.5)}c${n(-w * 0.25)} ${n(-height * 0.3)} ${n(w * 0.25)} ${n(-height * 0.6)} 0 ${n(-height)}z`,
      across([0, darker(colour, 0.32)], [0.45, lighter(colour, 0.2)], [1, darker(colour, 0.2)]),
    );
  }
  return out;
}

export function lampGlow(x: number, y: number, r: number, colour = '#ffdf9e', opacity = 0.6): string {
  // The light drops to 35 percent of its strength at 0.4 of the radius and to nothing at the rim,
  // so no edge is visible. An opacity of 0.6 becomes 0.21 there.
  return disc(x, y, r, round([0, colour, opacity], [0.4, colour, opacity * 0.35], [1, colour, 0]));
}

export function bedsideLamp(x: number, foot: number, height: number, metal = '#caa468'): string {
  // Height of the shade, which also sets its widths. A lamp 100 tall has a shade 42 tall, about 30
  // wide at the top and 50 at the bottom.
  const shade = height * 0.42;
  // The post reaches up to 0.66 of the height while the shade ends at 0.58, so the shade has to
  // follow it to hide the post's end.
  return (
    lampGlow(x, foot - height * 0.72, height * 2.2) +
    rect(x - height * 0.025, foot - height * 0.66, height * 0.05, height * 0.62, metal) +
    oval(x, foot - height * 0.03, height * 0.17, height * 0.045, metal) +
    path(
      `M${n(x - shade * 0.36)} ${n(foot - height)}h${n(shade * 0.72)}l${n(shade * 0.24)} ${n(shade)}h${n(-shade * 1.2)}z`,
      down([0, '#fff3d2'], [1, '#ffd58c']),
    )
  );
}

export function pendant(
  x: number,
  top: number,
  drop: number,
  size: number,
  metal = palette.deepGold,
): string {
  // `drop` is the length of the cord and `size` the radius of the dome. With a drop of 50 and a
  // size of 20 the rim hangs 66 below the top and the crown 49, just above the end of the cord, so
  // the two join. The bulb comes before the dome, which covers its upper part.
  return (
    stroke(`M${n(x)} ${n(top)}v${n(drop)}`, '#2a1a1e', 1.4) +
    lampGlow(x, top + drop + size * 0.8, size * 4.6, '#ffe2a8', 0.5) +
    disc(x, top + drop + size * 0.85, size * 0.36, '#fff5d8') +
    path(
      `M${n(x - size)} ${n(top + drop + size * 0.8)}a${n(size)} ${n(size * 0.85)} 0 0 1 ${n(size * 2)} 0z`,
      across([0, darker(metal, 0.4)], [0.6, metal], [1, lighter(metal, 0.4)]),
    )
  );
}

/** A made bed seen from its foot. */
export function bed(x: number, floor: number, width: number, textile: string, wood: string): string {
  // Nominal depth and height of the bed, from which the vertical measures follow. At a width of
  // 100 it is 62, the mattress starts about 38 above the floor and the headboard about 79.
  const h = width * 0.62;
  const back = floor - h * 0.62;
  const headTop = floor - h * 1.28;
  // Half widths of the mattress at the foot and at the head. The nearer edge is wider, which gives
  // the perspective.
  const near = width * 0.56;
  const far = width * 0.45;
  // `px` is the middle of the pillow but `py` its top edge; the height follows from the width.
  const pillow = (px: number, py: number, w: number, colour: string) =>
    path(
      box(px - w / 2, py, w, w * 0.42, w * 0.14),
      down([0, lighter(colour, 0.5)], [1, darker(colour, 0.12)]),
    );
  // From back to front: shadow, headboard with five slats, sheet, white pillows, coloured pillows,
  // mattress front, cover, its bright fold and the feet. The cover hangs over the front edge from
  // 0.23 to 0.10 of `h`, while the mattress front goes down to 0.03, so a white strip stays
  // visible below it.
  return (
    oval(x, floor + 3, near * 1.14, h * 0.09, '#14060f', { opacity: 0.3 }) +
    path(
      box(x - width * 0.55, headTop, width * 1.1, h * 0.85, width * 0.035),
      down([0, lighter(wood, 0.16)], [1, darker(wood, 0.25)]),
    ) +
    Array.from({ length: 5 }, (_, i) =>
      path(
        box(x - width * 0.52 + i * width * 0.21, headTop + h * 0.05, width * 0.2, h * 0.62, width * 0.02),
        across([0, lighter(wood, 0.1)], [1, darker(wood, 0.12)]),
      ),
    ).join('') +
    path(
      `M${n(x - far)} ${n(back)}h${n(far * 2)}L${n(x + near)} ${n(floor - h * 0.24)}h${n(-near * 2)}z`,
      down([0, '#d9cdd0'], [1, '#ffffff']),
    ) +
    pillow(x - width * 0.22, back - width * 0.12, width * 0.4, '#f3ebe8') +
    pillow(x + width * 0.22, back - width * 0.12, width * 0.4, '#f3ebe8') +
    pillow(x - width * 0.17, back - width * 0.055, width * 0.28, textile) +
    pillow(x + width * 0.17, back - width * 0.055, width * 0.28, textile) +
    path(
      box(x - near, floor - h * 0.25, near * 2, h * 0.22, width * 0.02),
      down([0, '#ffffff'], [1, '#cbbcc2']),
    ) +
    path(
      `M${n(x - far * 1.06 - width * 0.02)} ${n(back + h * 0.19)}h${n(far * 2.12 + width * 0.04)}L${n(x + near * 1.01)} ${n(floor - h * 0.23)}v${n(h * 0.13)}h${n(-near * 2.02)}v${n(-h * 0.13)}z`,
      down([0, lighter(textile, 0.16)], [0.55, textile], [1, darker(textile, 0.35)]),
    ) +
    stroke(`M${n(x - near)} ${n(floor - h * 0.23)}h${n(near * 2)}`, lighter(textile, 0.35), 1.2, {
      opacity: 0.6,
    }) +
    rect(x - near * 0.95, floor - h * 0.04, width * 0.03, h * 0.05, darker(wood, 0.4)) +
    rect(x + near * 0.95 - width * 0.03, floor - h * 0.04, width * 0.03, h * 0.05, darker(wood, 0.4))
  );
}

export function sofa(x: number, floor: number, width: number, textile: string): string {
  const h = width * 0.36;
  // Three cushions of 0.26 at steps of 0.27 run from -0.4 to 0.4 of the width, so they are centred
  // on `x` with a thin gap between them. The seats use the same columns and must move with them.
  const cushion = (i: number) =>
    path(
      box(x - width * 0.4 + i * width * 0.27, floor - h * 0.95, width * 0.26, h * 0.52, h * 0.1),
      down([0, lighter(textile, 0.28)], [1, textile]),
    );
  // The seat's top lies at 0.5 of `h` and the back cushion ends at 0.43, so the seats, painted
  // later, hide the lower edge of the cushions.
  const seat = (i: number) =>
    path(
      box(x - width * 0.4 + i * width * 0.27, floor - h * 0.5, width * 0.26, h * 0.22, h * 0.07),
      down([0, lighter(textile, 0.34)], [1, darker(textile, 0.12)]),
    );
  // The armrests cover 0.41 to 0.51 of the width on either side and so close off the row of
  // cushions. The feet have a fixed width of 4 units and don't grow with the sofa.
  return (
    oval(x, floor + 2, width * 0.56, h * 0.1, '#14060f', { opacity: 0.32 }) +
    path(
      box(x - width * 0.45, floor - h * 1.02, width * 0.9, h * 0.9, h * 0.16),
      down([0, textile], [1, darker(textile, 0.4)]),
    ) +
    [0, 1, 2].map(cushion).join('') +
    [0, 1, 2].map(seat).join('') +
    rect(
      x - width * 0.44,
      floor - h * 0.28,
      width * 0.88,
      h * 0.2,
      down([0, darker(textile, 0.15)], [1, darker(textile, 0.45)]),
    ) +
    [-1, 1]
      .map((side) =>
        path(
          box(x + side * width * 0.46 - width * 0.05, floor - h * 0.7, width * 0.1, h * 0.62, h * 0.12),
          down([0, lighter(textile, 0.22)], [1, darker(textile, 0.35)]),
        ),
      )
      .join('') +
    [-1, 1].map((side) => rect(x + side * width * 0.42 - 2, floor - h * 0.08, 4, h * 0.1, '#2a1a1e')).join('')
  );
}

export function plant(x: number, foot: number, height: number, leaf = '#3f7a5c'): string {
  let leaves = '';
  for (let i = 0; i < 11; i += 1) {
    // Eleven leaves fan out from -80 to 80 degrees, with the sixth one upright.
    const angle = -80 + i * 16;
    // The middle leaf measures 0.68 of the height, and the outermost 0.68 - 5 * 0.035 = 0.505.
    const length = height * (0.68 - Math.abs(i - 5) * 0.035);
    // A leaf is drawn upwards from 0,0, so the rotation turns it around its own root. The root
    // sits at 0.28 of the height, just below the pot's rim at 0.3, and the pot is painted
    // afterwards to hide it.
    leaves += group(
      { transform: `translate(${n(x)} ${n(foot - height * 0.28)}) rotate(${angle})` },
      path(
        `M0 0Q${n(length * 0.16)} ${n(-length * 0.5)} 0 ${n(-length)}Q${n(-length * 0.16)} ${n(-length * 0.5)} 0 0z`,
        down([0, lighter(leaf, i % 2 ? 0.24 : 0.08)], [1, darker(leaf, 0.4)]),
      ),
    );
  }
  return (
    oval(x, foot, height * 0.2, height * 0.035, '#14060f', { opacity: 0.3 }) +
    leaves +
    path(
      `M${n(x - height * 0.13)} ${n(foot - height * 0.3)}h${n(height * 0.26)}l${n(-height * 0.035)} ${n(height * 0.3)}h${n(-height * 0.19)}z`,
      across([0, '#8f7b70'], [0.5, '#efe4da'], [1, '#a89488']),
    )
  );
}

export function tub(x: number, floor: number, width: number): string {
  const h = width * 0.42;
  // The foam is nine discs from -0.34 to 0.34 of the width, whose heights repeat in threes at
  // 0.97, 1.01 and 1.05 of `h`. The blur melts them into one uneven bank, which comes after the
  // water so that it floats on top.
  return (
    oval(x, floor + 2, width * 0.46, h * 0.1, '#14060f', { opacity: 0.35 }) +
    path(
      `M${n(x - width / 2)} ${n(floor - h)}Q${n(x)} ${n(floor - h * 0.78)} ${n(x + width / 2)} ${n(floor - h)}C${n(x + width * 0.47)} ${n(floor - h * 0.2)} ${n(x + width * 0.36)} ${n(floor)} ${n(x + width * 0.26)} ${n(floor)}h${n(-width * 0.52)}C${n(x - width * 0.36)} ${n(floor)} ${n(x - width * 0.47)} ${n(floor - h * 0.2)} ${n(x - width / 2)} ${n(floor - h)}z`,
      across([0, '#cfc6cc'], [0.35, '#ffffff'], [1, '#b9afb8']),
    ) +
    oval(x, floor - h * 0.93, width * 0.46, h * 0.1, '#f4fbfd') +
    blur(
      2,
      Array.from({ length: 9 }, (_, i) =>
        disc(
          x - width * 0.34 + i * width * 0.085,
          floor - h * (0.97 + (i % 3) * 0.04),
          width * 0.045,
          '#fff',
        ),
      ).join(''),
    ) +
    stroke(
      `M${n(x + width * 0.38)} ${n(floor - h * 0.95)}v${n(-h * 0.45)}q0 ${n(-h * 0.16)} ${n(-width * 0.09)} ${n(-h * 0.12)}`,
      '#d8b574',
      width * 0.016,
    )
  );
}

/** Light from a window lying on the floor. */
export function floorLight(x: number, floor: number, width: number, length: number, colour: string): string {
  // The patch slants to the right and widens away from the wall. With a width of 100 and a length
  // of 60, the far edge runs from x + 27 to x + 142, where the light has faded to nothing.
  return path(
    `M${n(x)} ${n(floor)}h${n(width)}l${n(length * 0.7)} ${n(length)}h${n(-width * 1.15)}z`,
    fade(mix(colour, '#ffffff', 0.4), 0.34, 0),
  );
}
