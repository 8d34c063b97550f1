/*
 * Supplies the vehicles and rigging of a cable car scene, plus a coach, as SVG markup. The
 * functions are independent, except that rope and ropePoint describe the same curve: a cabin drawn
 * at a point from ropePoint hangs on a rope drawn with the same ends and sag.
 */
import { palette } from '../../palette';
import { darker, lighter } from './colour';
import { across, disc, down, group, n, oval, path, rect, stroke } from './svg';

/** A cabin on its hanger; the rope runs through x, y. */
export function gondola(
  x: number,
  y: number,
  size: number,
  colour: string,
  lamps = '#ffe9b8',
  tilt = 0,
): string {
  // The cabin is drawn in its own units with the origin on the rope. The transforms act from right
  // to left, so it tilts about the rope, is then scaled, and is moved last. Size 100 keeps the
  // units as they are, and size 50 puts the lowest bar 54 below the rope instead of 108.
  return group(
    { transform: `translate(${n(x)} ${n(y)}) scale(${n(size / 100)}) rotate(${n(tilt)})` },
    stroke('M0 0V34', '#39202c', 5),
    rect(-13, -6, 26, 10, '#39202c'),
    disc(-9, -5, 5, '#c9b4b4') + disc(9, -5, 5, '#c9b4b4'),
    path('M-36 36Q-34 28 -24 28H24Q34 28 36 36z', lighter(colour, 0.35)),
    path(
      'M-40 38Q-40 34 -36 34H36Q40 34 40 38L44 78Q44 98 30 104H-30Q-44 98 -44 78z',
      across([0, darker(colour, 0.3)], [0.45, colour], [1, lighter(colour, 0.22)]),
    ),
    path('M-34 42H-3V76H-38z', down([0, lamps], [1, lighter(lamps, 0.6)])),
    path('M3 42H34L38 76H3z', down([0, lamps], [1, lighter(lamps, 0.6)])),
    path('M-30 42h10l-9 34h-8z M9 42h9l-7 34h-8z', '#fff', { opacity: 0.55 }),
    disc(-19, 62, 6, '#59323f') + path('M-28 76q0 -9 9 -9t9 9z', '#59323f'),
    disc(20, 64, 5, '#59323f') + path('M12 76q0 -8 8 -8t8 8z', '#59323f'),
    stroke('M-42 84H42', lighter(colour, 0.55), 2.4),
    stroke('M-24 108H24', '#39202c', 4),
  );
}

/** The rope between two points sags a little. */
export function rope(
  x1: number,
  y1: number,
  x2: number,
  y2: number,
  sag: number,
  colour: string,
  width = 2,
): string {
  // The sag moves the control point, not the curve itself, so the middle of the rope drops by only
  // half of it.
  return stroke(
    `M${n(x1)} ${n(y1)}Q${n((x1 + x2) / 2)} ${n((y1 + y2) / 2 + sag)} ${n(x2)} ${n(y2)}`,
    colour,
    width,
  );
}

/**
 * Keep t within 0 to 1 to stay between the ends. From 0, 0 to 100, 0 with sag 20 the control point
 * is 50, 20, and t = 0.5 gives 50, 10.
 */
export function ropePoint(
  x1: number,
  y1: number,
  x2: number,
  y2: number,
  sag: number,
  t: number,
): readonly [number, number] {
  const mx = (x1 + x2) / 2;
  // This has to stay the same control point as in rope, or cabins would float off the line.
  const my = (y1 + y2) / 2 + sag;
  const u = 1 - t;
  return [u * u * x1 + 2 * u * t * mx + t * t * x2, u * u * y1 + 2 * u * t * my + t * t * y2];
}

export function pylon(x: number, top: number, foot: number, size: number, colour: string): string {
  // Seven crosses share the height in steps of 1 / 7.5. From top = 100 to foot = 850 the first
  // begins at 100 + 750 * 0.6 / 7.5 = 160, and each is 100 high.
  const braces = Array.from({ length: 7 }, (_, i) => {
    const y = top + ((foot - top) * (i + 0.6)) / 7.5;
    // Half the width of the cross, growing with i so that the braces keep pace with the legs,
    // which spread from 0.08 to 0.27 of the size.
    const w = size * (0.1 + i * 0.024);
    return `M${n(x - w)} ${n(y)}L${n(x + w * 1.2)} ${n(y + (foot - top) / 7.5)}M${n(x + w)} ${n(y)}L${n(x - w * 1.2)} ${n(y + (foot - top) / 7.5)}`;
  }).join('');
  // Legs are painted after the braces and cover their ends, and the crossbar with its four wheels
  // goes on top.
  return (
    stroke(braces, colour, size * 0.02, { opacity: 0.8 }) +
    stroke(
      `M${n(x - size * 0.08)} ${n(top)}L${n(x - size * 0.27)} ${n(foot)}M${n(x + size * 0.08)} ${n(top)}L${n(x + size * 0.27)} ${n(foot)}`,
      colour,
      size * 0.05,
    ) +
    path(`M${n(x - size * 0.5)} ${n(top)}h${n(size)}v${n(size * 0.07)}h${n(-size)}z`, lighter(colour, 0.12)) +
    [-0.44, -0.32, 0.32, 0.44]
      .map((at) => disc(x + at * size, top - size * 0.02, size * 0.045, lighter(colour, 0.4)))
      .join('')
  );
}

/**
 * The coach faces right and is centred on x, but its light beam reaches 0.8 of the size to the
 * right, so leave room there. The seven side windows end at 0.382 of the width, just short of the
 * windscreen at 0.405. The wheels come last, over the body.
 */
export function coach(x: number, foot: number, size: number, colour: string): string {
  const w = size;
  const h = size * 0.34;
  // Tyre and hub share a centre slightly above foot, so the tyre reaches 0.09 of the height below
  // it.
  const wheel = (at: number) =>
    disc(x + at * w, foot - h * 0.1, h * 0.19, '#1d1018') +
    disc(x + at * w, foot - h * 0.1, h * 0.09, '#c9b9bd');
  return (
    oval(x, foot + h * 0.08, w * 0.54, h * 0.1, '#14060f', { opacity: 0.4 }) +
    path(
      `M${n(x - w / 2)} ${n(foot - h * 0.16)}V${n(foot - h * 0.98)}q0 ${n(-h * 0.12)} ${n(w * 0.04)} ${n(-h * 0.12)}H${n(x + w * 0.42)}q${n(w * 0.05)} 0 ${n(w * 0.06)} ${n(h * 0.2)}L${n(x + w * 0.51)} ${n(foot - h * 0.3)}q0 ${n(h * 0.14)} ${n(-w * 0.03)} ${n(h * 0.14)}z`,
      down([0, lighter(colour, 0.3)], [0.5, colour], [1, darker(colour, 0.35)]),
    ) +
    Array.from({ length: 7 }, (_, i) =>
      path(
        `M${n(x - w * 0.46 + i * w * 0.122)} ${n(foot - h * 0.96)}h${n(w * 0.11)}v${n(h * 0.36)}h${n(-w * 0.11)}z`,
        down([0, '#cfe9f2'], [1, '#fff3d2']),
      ),
    ).join('') +
    path(
      `M${n(x + w * 0.405)} ${n(foot - h * 0.96)}h${n(w * 0.035)}l${n(w * 0.045)} ${n(h * 0.42)}h${n(-w * 0.08)}z`,
      down([0, '#cfe9f2'], [1, '#fff3d2']),
    ) +
    path(
      `M${n(x - w / 2)} ${n(foot - h * 0.42)}C${n(x - w * 0.1)} ${n(foot - h * 0.6)} ${n(x + w * 0.1)} ${n(foot - h * 0.2)} ${n(x + w * 0.5)} ${n(foot - h * 0.44)}v${n(h * 0.09)}C${n(x + w * 0.1)} ${n(foot - h * 0.1)} ${n(x - w * 0.1)} ${n(foot - h * 0.5)} ${n(x - w / 2)} ${n(foot - h * 0.32)}z`,
      palette.gold,
    ) +
    disc(x + w * 0.5, foot - h * 0.3, h * 0.07, '#fff6d6') +
    path(
      `M${n(x + w * 0.5)} ${n(foot - h * 0.34)}l${n(w * 0.3)} ${n(-h * 0.08)}v${n(h * 0.42)}z`,
      across([0, '#fff0c0', 0.6], [1, '#fff0c0', 0]),
    ) +
    wheel(-0.3) +
    wheel(0.33)
  );
}
