/*
 * Draws tableware, drinks, garnish and the table beneath them as SVG strings. Dishes are seen from
 * above around a centre point, while glass and bottle are seen from the side and measured upwards
 * from a foot line. Each function stacks its layers from back to front by joining strings, with
 * shadows first and highlights late. Most proportions are fractions of one given size. The table
 * top fills its whole rectangle, so it has to come before anything that lies on it.
 */
import { palette } from '../../palette';
import { darker, lighter, mix } from './colour';
import { between, seeded } from './random';
import { across, disc, down, group, n, oval, path, rect, stroke } from './svg';

/**
 * The highlight is centred up and to the left, and the far side darkens. This agrees with the dish
 * shadows, which fall to the lower right. Sharing the constant is fine because `element` makes a
 * new gradient id for each use.
 */
const gloss = {
  stops: [
    [0, '#ffffff', 0.5],
    [0.55, '#ffffff', 0],
    [1, '#20101a', 0.22],
  ] as const,
  circle: [0.36, 0.32, 0.75] as const,
};

/** A plate seen from above, with its rim and shadow. */
export function plate(x: number, y: number, r: number, colour = '#fffaf4', rim = palette.gold): string {
  // From back to front: shadow, body, rim line, sunken middle, gloss. For r = 100 the shadow has
  // radius 105 and is shifted 5 right and 10 down, so it shows up to 15 below the plate. The rim
  // line lies at 97 and the middle ends at 70.
  return (
    disc(x + r * 0.05, y + r * 0.1, r * 1.05, {
      stops: [
        [0.75, '#14060f', 0.45],
        [1, '#14060f', 0],
      ],
      circle: [0.5, 0.5, 0.5],
    }) +
    disc(x, y, r, colour) +
    disc(x, y, r * 0.97, 'none', { stroke: rim, 'stroke-width': r * 0.018 }) +
    disc(x, y, r * 0.7, {
      stops: [
        [0, lighter(colour, 0.4)],
        [0.9, colour],
        [1, darker(colour, 0.16)],
      ],
      circle: [0.5, 0.5, 0.5],
    }) +
    disc(x, y, r, gloss)
  );
}

export function bowl(x: number, y: number, r: number, colour: string, broth: string): string {
  // The gradient radius equals the disc radius, so a stop offset is also a fraction of r. The
  // broth covers the inner 0.84, which leaves only the last stops of the wall visible as a lit
  // rim. Change 0.84 in both places together.
  return (
    disc(x + r * 0.06, y + r * 0.12, r * 1.08, {
      stops: [
        [0.7, '#14060f', 0.5],
        [1, '#14060f', 0],
      ],
      circle: [0.5, 0.5, 0.5],
    }) +
    disc(x, y, r, {
      stops: [
        [0, lighter(colour, 0.3)],
        [0.84, colour],
        [0.9, lighter(colour, 0.45)],
        [1, darker(colour, 0.25)],
      ],
      circle: [0.5, 0.5, 0.5],
    }) +
    disc(x, y, r * 0.84, {
      stops: [
        [0, lighter(broth, 0.22)],
        [0.8, broth],
        [1, darker(broth, 0.35)],
      ],
      circle: [0.5, 0.5, 0.5],
    })
  );
}

export function steam(x: number, y: number, height: number, opacity = 0.5): string {
  // Three wisps rise from y, spaced by 0.26 of the height. At height 100 the middle one climbs 100
  // and the outer ones 80. The sideways bend also gives each path a bounding box with some width,
  // which the gradient needs in order to paint. Opacity is zero at both ends, so no round cap
  // shows.
  return [-0.26, 0, 0.26]
    .map((at, i) =>
      stroke(
        `M${n(x + at * height)} ${n(y)}c${n(-height * 0.16)} ${n(-height * 0.3)} ${n(height * 0.16)} ${n(-height * 0.5)} 0 ${n(-height * (i === 1 ? 1 : 0.8))}`,
        down([0, '#fff', 0], [0.5, '#fff', opacity], [1, '#fff', 0]),
        height * 0.055,
      ),
    )
    .join('');
}

export function chopsticks(x: number, y: number, length: number, turn: number, colour = '#7a2130'): string {
  // Drawn along the x axis from the origin and then turned about that end. The shadow comes first.
  // The gold ends are 7.4 wide to cover the 7 wide sticks, and they follow the slope: the second
  // stick goes from 13 to 8 over its length, so it is at 12 after a fifth of it.
  return group(
    { transform: `translate(${n(x)} ${n(y)}) rotate(${n(turn)})` },
    stroke(`M4 6L${n(length)} 5M4 20L${n(length)} 13`, '#14060f', 7, { opacity: 0.25 }),
    stroke(`M0 0L${n(length)} 0M0 13L${n(length)} 8`, colour, 7),
    stroke(`M0 0L${n(length * 0.2)} 0M0 13L${n(length * 0.2)} 12`, palette.gold, 7.4),
  );
}

export function cutlery(x: number, y: number, length: number): string {
  const metal = across([0, '#b79a6a'], [0.5, '#fff0cf'], [1, '#b79a6a']);
  // One outline with three prongs, parted by two slots 3.6 wide that go down 19% of the length.
  // Widths are fixed and only the length scales, so a long one looks slender.
  return path(
    `M${n(x - 5)} ${n(y + length)}L${n(x - 3.4)} ${n(y + length * 0.36)}C${n(x - 15)} ${n(y + length * 0.28)} ${n(x - 13)} ${n(y + length * 0.1)} ${n(x - 12)} ${n(y)}h3.4v${n(length * 0.19)}h3.6V${n(y)}h5.4v${n(length * 0.19)}h3.6V${n(y)}h3.4C${n(x + 13)} ${n(y + length * 0.1)} ${n(x + 15)} ${n(y + length * 0.28)} ${n(x + 3.4)} ${n(y + length * 0.36)}L${n(x + 5)} ${n(y + length)}z`,
    metal,
  );
}

export function knife(x: number, y: number, length: number): string {
  // The handle is the lower half; the blade steps out 2 units on the left above it. The tip ends 4
  // units above y, so leave room there.
  return path(
    `M${n(x - 5)} ${n(y + length)}V${n(y + length * 0.5)}h-2V${n(y + length * 0.1)}Q${n(x - 5)} ${n(y)} ${n(x + 5)} ${n(y - 4)}V${n(y + length)}z`,
    across([0, '#b79a6a'], [0.5, '#fff0cf'], [1, '#b79a6a']),
  );
}

/** A stemmed glass from the side. */
export function glass(
  x: number,
  foot: number,
  height: number,
  drink: string,
  form: 'wine' | 'martini' | 'flute' | 'tumbler' = 'wine',
): string {
  const h = height;
  // Each form is a pair: first the outline of the vessel, then the drink inside it. Heights are
  // fractions of h above the foot. A wine glass of height 100 has its rim at 100 and its drink
  // level at 76. A new form needs both paths in this order, since they are read by index.
  const shapes = {
    wine: [
      `M${n(x - h * 0.17)} ${n(foot - h)}C${n(x - h * 0.27)} ${n(foot - h * 0.66)} ${n(x - h * 0.15)} ${n(foot - h * 0.48)} ${n(x)} ${n(foot - h * 0.47)}C${n(x + h * 0.15)} ${n(foot - h * 0.48)} ${n(x + h * 0.27)} ${n(foot - h * 0.66)} ${n(x + h * 0.17)} ${n(foot - h)}z`,
      `M${n(x - h * 0.215)} ${n(foot - h * 0.76)}C${n(x - h * 0.2)} ${n(foot - h * 0.58)} ${n(x - h * 0.13)} ${n(foot - h * 0.5)} ${n(x)} ${n(foot - h * 0.49)}C${n(x + h * 0.13)} ${n(foot - h * 0.5)} ${n(x + h * 0.2)} ${n(foot - h * 0.58)} ${n(x + h * 0.215)} ${n(foot - h * 0.76)}z`,
    ],
    martini: [
      `M${n(x - h * 0.33)} ${n(foot - h)}L${n(x)} ${n(foot - h * 0.55)}L${n(x + h * 0.33)} ${n(foot - h)}z`,
      `M${n(x - h * 0.26)} ${n(foot - h * 0.9)}L${n(x)} ${n(foot - h * 0.57)}L${n(x + h * 0.26)} ${n(foot - h * 0.9)}z`,
    ],
    flute: [
      `M${n(x - h * 0.09)} ${n(foot - h)}C${n(x - h * 0.13)} ${n(foot - h * 0.6)} ${n(x - h * 0.08)} ${n(foot - h * 0.38)} ${n(x)} ${n(foot - h * 0.36)}C${n(x + h * 0.08)} ${n(foot - h * 0.38)} ${n(x + h * 0.13)} ${n(foot - h * 0.6)} ${n(x + h * 0.09)} ${n(foot - h)}z`,
      `M${n(x - h * 0.103)} ${n(foot - h * 0.86)}C${n(x - h * 0.12)} ${n(foot - h * 0.58)} ${n(x - h * 0.07)} ${n(foot - h * 0.4)} ${n(x)} ${n(foot - h * 0.38)}C${n(x + h * 0.07)} ${n(foot - h * 0.4)} ${n(x + h * 0.12)} ${n(foot - h * 0.58)} ${n(x + h * 0.103)} ${n(foot - h * 0.86)}z`,
    ],
    tumbler: [
      `M${n(x - h * 0.33)} ${n(foot - h)}L${n(x - h * 0.27)} ${n(foot)}h${n(h * 0.54)}L${n(x + h * 0.33)} ${n(foot - h)}z`,
      `M${n(x - h * 0.3)} ${n(foot - h * 0.66)}L${n(x - h * 0.25)} ${n(foot - h * 0.06)}h${n(h * 0.5)}L${n(x + h * 0.3)} ${n(foot - h * 0.66)}z`,
    ],
  }[form];
  // A tumbler stands on its own base. The stem is exactly vertical, so it takes a plain colour and
  // not a gradient.
  const stem =
    form === 'tumbler'
      ? ''
      : stroke(`M${n(x)} ${n(foot - h * 0.46)}V${n(foot - h * 0.02)}`, '#ffffff', h * 0.018, {
          opacity: 0.75,
        }) + oval(x, foot - h * 0.015, h * 0.16, h * 0.025, '#ffffff', { opacity: 0.6 });
  // The drink is painted over the tinted glass, and the outline is stroked after it so that the
  // edge stays visible. The martini's gold pick starts at 1.08 h, above the rim, so that form
  // needs some headroom.
  return (
    stem +
    path(shapes[0] as string, across([0, '#ffffff', 0.42], [0.4, '#ffffff', 0.1], [1, '#ffffff', 0.36])) +
    path(shapes[1] as string, down([0, lighter(drink, 0.3)], [1, darker(drink, 0.1)]), { opacity: 0.94 }) +
    stroke(shapes[0] as string, '#ffffff', h * 0.011, { opacity: 0.7 }) +
    (form === 'tumbler'
      ? rect(x - h * 0.17, foot - h * 0.55, h * 0.19, h * 0.19, '#ffffff', {
          opacity: 0.45,
          transform: `rotate(14 ${n(x)} ${n(foot - h * 0.5)})`,
        })
      : '') +
    (form === 'martini'
      ? stroke(
          `M${n(x - h * 0.2)} ${n(foot - h * 1.08)}L${n(x + h * 0.06)} ${n(foot - h * 0.68)}`,
          palette.gold,
          h * 0.012,
        ) + disc(x - h * 0.04, foot - h * 0.83, h * 0.045, '#9aa84a')
      : '')
  );
}

export function bottle(x: number, foot: number, height: number, colour: string): string {
  // Half the width of the body. At height 200 it is 30, which makes the body 60 wide and the neck
  // 21.6, with the label from 90 down to 42 above the foot. The gold top is wider than the neck
  // and ends 4 above the stated height.
  const w = height * 0.15;
  return (
    path(
      `M${n(x - w)} ${n(foot)}V${n(foot - height * 0.6)}Q${n(x - w)} ${n(foot - height * 0.7)} ${n(x - w * 0.36)} ${n(foot - height * 0.76)}V${n(foot - height)}h${n(w * 0.72)}v${n(height * 0.24)}Q${n(x + w)} ${n(foot - height * 0.7)} ${n(x + w)} ${n(foot - height * 0.6)}V${n(foot)}z`,
      across([0, darker(colour, 0.4)], [0.35, lighter(colour, 0.35)], [1, darker(colour, 0.3)]),
    ) +
    rect(x - w, foot - height * 0.45, w * 2, height * 0.24, mix('#fff3de', colour, 0.12), { opacity: 0.9 }) +
    rect(x - w * 0.42, foot - height * 1.02, w * 0.84, height * 0.09, palette.gold)
  );
}

/** A leaf of herb or garnish. */
export function leaf(x: number, y: number, length: number, turn: number, colour = '#4f9a52'): string {
  // The leaf grows from the origin, so it turns about its stalk end. A quadratic curve reaches
  // half as far as its control point, so a leaf of length 100 is 17 wide on each side of the vein.
  return group(
    { transform: `translate(${n(x)} ${n(y)}) rotate(${n(turn)})` },
    path(
      `M0 0Q${n(length * 0.5)} ${n(-length * 0.34)} ${n(length)} 0Q${n(length * 0.5)} ${n(length * 0.34)} 0 0z`,
      across([0, darker(colour, 0.2)], [1, lighter(colour, 0.25)]),
    ),
    stroke(`M0 0H${n(length * 0.9)}`, lighter(colour, 0.4), length * 0.025),
  );
}

/** A table top of planks, with a cloth's worth of light from the upper left. */
export function tableTop(width: number, height: number, colour: string, seed = 3): string {
  // Draws follow a fixed order: the shade of a plank, then height, start and bend for each grain
  // line. An added or moved draw changes everything after it for the same seed.
  const random = seeded(seed);
  const planks = 6;
  let out = '';
  for (let i = 0; i < planks; i += 1) {
    const y = (height * i) / planks;
    const shade = mix(colour, '#14060f', between(random, 0, 0.16));
    // The extra unit runs under the next plank, which is painted later, and keeps gaps from
    // showing between them.
    out += rect(
      0,
      y,
      width,
      height / planks + 1,
      across([0, lighter(shade, 0.08)], [0.5, shade], [1, darker(shade, 0.12)]),
    );
    // Grain keeps 8 units from the plank edges, so planks should be more than 16 high, which means
    // a table above 96. A line starts within 0.6 of the width and runs 0.36, so it ends by 0.96.
    for (let k = 0; k < 4; k += 1) {
      const gy = y + between(random, 8, height / planks - 8);
      out += stroke(
        `M${n(random() * width * 0.6)} ${n(gy)}q${n(width * 0.15)} ${n(between(random, -7, 7))} ${n(width * 0.36)} 0`,
        darker(shade, 0.4),
        1.2,
        { opacity: 0.35 },
      );
    }
    out += rect(0, y, width, 1.6, darker(colour, 0.6), { opacity: 0.5 });
  }
  // Light and dark corners go over all planks at once. Done per plank, the glow would start again
  // on each one.
  return (
    out +
    rect(0, 0, width, height, {
      stops: [
        [0, '#ffe6b8', 0.32],
        [0.6, '#ffe6b8', 0],
        [1, '#14060f', 0.42],
      ],
      circle: [0.3, 0.2, 0.95],
    })
  );
}
