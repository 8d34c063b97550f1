/*
 * Builds people as strings of SVG markup, in a single flat colour per call. For a posed person the
 * code looks up a table of joints, blows those unit-sized points up by a hundred, joins them into
 * torso, neck, head, limbs and perhaps a skirt, and lets one group transform bring the result to
 * its real size and place. The crowd takes another way: it walks from left to right and lets the
 * caller's random source vary height and gestures. No state is kept between calls.
 */
import { disc, group, n, path, stroke } from './svg';

/**
 * An x and y pair. As in SVG, y grows downwards, so points above the feet are negative.
 */
type Point = readonly [number, number];

/** A pose in a figure one unit tall: feet at 0, crown at -1. */
interface Pose {
  /**
   * The top of the neck stroke; the head's disc is centred 2.6 hundredths lower, so it overlaps
   * the neck.
   */
  readonly head: Point;
  readonly neck: Point;
  readonly hip: Point;
  /**
   * Shoulder, elbow and hand for an arm. The curve uses exactly three points: a shorter list draws
   * nothing and a fourth point would be ignored.
   */
  readonly arms: readonly (readonly Point[])[];
  /**
   * Hip, knee and foot, under the same three-point rule as the arms. The list may be empty, as for
   * the singer, whose robe reaches the ground.
   */
  readonly legs: readonly (readonly Point[])[];
  /** Corners of a skirt or robe, when there is one. */
  readonly skirt?: readonly Point[];
}

/**
 * The `satisfies` check holds the entries to the shape of a pose, while `as const` keeps their
 * keys as literal names, from which the type of valid pose names is taken.
 */
const POSES = {
  singer: {
    head: [0.02, -0.9],
    neck: [0, -0.78],
    hip: [0, -0.47],
    arms: [
      [
        [0.07, -0.75],
        [0.16, -0.62],
        [0.1, -0.78],
      ],
      [
        [-0.07, -0.75],
        [-0.2, -0.83],
        [-0.3, -0.98],
      ],
    ],
    legs: [],
    skirt: [
      [-0.06, -0.5],
      [0.06, -0.5],
      [0.17, 0],
      [-0.17, 0],
    ],
  },
  guitarist: {
    head: [0.01, -0.91],
    neck: [0, -0.79],
    hip: [-0.02, -0.48],
    arms: [
      [
        [0.07, -0.76],
        [0.19, -0.66],
        [0.26, -0.72],
      ],
      [
        [-0.07, -0.76],
        [-0.17, -0.6],
        [-0.03, -0.54],
      ],
    ],
    legs: [
      [
        [-0.04, -0.48],
        [-0.12, -0.24],
        [-0.16, 0],
      ],
      [
        [0.03, -0.48],
        [0.12, -0.25],
        [0.14, 0],
      ],
    ],
  },
  dancer: {
    head: [0.06, -0.93],
    neck: [0.03, -0.81],
    hip: [0, -0.52],
    arms: [
      [
        [0.08, -0.78],
        [0.22, -0.86],
        [0.32, -1.02],
      ],
      [
        [-0.04, -0.78],
        [-0.2, -0.76],
        [-0.34, -0.84],
      ],
    ],
    legs: [
      [
        [0, -0.5],
        [0.02, -0.25],
        [0, 0],
      ],
      [
        [0, -0.5],
        [-0.24, -0.42],
        [-0.42, -0.5],
      ],
    ],
    skirt: [
      [-0.07, -0.56],
      [0.07, -0.55],
      [0.16, -0.36],
      [-0.22, -0.36],
    ],
  },
  leaper: {
    head: [0.13, -0.86],
    neck: [0.09, -0.76],
    hip: [-0.02, -0.52],
    arms: [
      [
        [0.12, -0.75],
        [0.26, -0.83],
        [0.42, -0.92],
      ],
      [
        [0.04, -0.72],
        [-0.12, -0.8],
        [-0.24, -0.92],
      ],
    ],
    legs: [
      [
        [0, -0.5],
        [0.22, -0.48],
        [0.42, -0.36],
      ],
      [
        [-0.02, -0.5],
        [-0.22, -0.4],
        [-0.42, -0.44],
      ],
    ],
  },
  standing: {
    head: [0, -0.91],
    neck: [0, -0.79],
    hip: [0, -0.47],
    arms: [
      [
        [0.08, -0.76],
        [0.14, -0.6],
        [0.12, -0.45],
      ],
      [
        [-0.08, -0.76],
        [-0.14, -0.6],
        [-0.12, -0.45],
      ],
    ],
    legs: [
      [
        [-0.035, -0.47],
        [-0.05, -0.24],
        [-0.055, 0],
      ],
      [
        [0.035, -0.47],
        [0.05, -0.24],
        [0.055, 0],
      ],
    ],
  },
  cheering: {
    head: [0, -0.91],
    neck: [0, -0.79],
    hip: [0, -0.47],
    arms: [
      [
        [0.08, -0.76],
        [0.17, -0.9],
        [0.15, -1.08],
      ],
      [
        [-0.08, -0.76],
        [-0.18, -0.88],
        [-0.2, -1.06],
      ],
    ],
    legs: [
      [
        [-0.035, -0.47],
        [-0.05, -0.24],
        [-0.055, 0],
      ],
      [
        [0.035, -0.47],
        [0.05, -0.24],
        [0.055, 0],
      ],
    ],
  },
} as const satisfies Record<string, Pose>;

type PoseName = keyof typeof POSES;

/** A person as a clean silhouette. */
export function figure(
  name: PoseName,
  x: number,
  foot: number,
  height: number,
  colour: string,
  turned = false,
): string {
  // The annotation widens the literal types, so that `skirt` can be read even though several poses
  // leave it out.
  const pose: Pose = POSES[name];
  // Straight segments through the points, scaled by 100 and left open; callers that want a filled
  // shape append the closing `z`.
  const line = (points: readonly Point[]) =>
    `M${points.map(([px, py]) => `${n(px * 100)} ${n(py * 100)}`).join('L')}`;
  // The middle joint is the control point of a quadratic curve, so the limb bends towards it
  // without touching it. Its x is scaled by 112 instead of 100 to push the bend further from the
  // centre line: an elbow at 0.16 lands on 17.92, not 16.
  const smooth = ([a, b, c]: readonly Point[]) =>
    a && b && c
      ? `M${n(a[0] * 100)} ${n(a[1] * 100)}Q${n(b[0] * 112)} ${n(b[1] * 100)} ${n(c[0] * 100)} ${n(c[1] * 100)}`
      : '';
  const [neckX, neckY] = pose.neck;
  const [hipX, hipY] = pose.hip;
  // Shoulders lie 0.095 to either side of the neck and hips 0.06 to either side of the hip point.
  // The corners run clockwise so that the outline doesn't cross itself.
  const torso = [
    [neckX - 0.095, neckY + 0.025],
    [neckX + 0.095, neckY + 0.025],
    [hipX + 0.06, hipY],
    [hipX - 0.06, hipY],
  ] as const;
  // The points are already a hundred times too large, so the scale has to be height / 100. It is
  // written as height / 10 with an exponent of -1, which moves the decimal point after `n` has
  // formatted the number: a height of 50 gives 5e-1, or 0.5. A negative x scale mirrors the pose
  // around `x`. Stroke widths shrink and grow with the same transform.
  return group(
    {
      transform: `translate(${n(x)} ${n(foot)}) scale(${n((turned ? -height : height) / 10)}e-1 ${n(height / 10)}e-1)`,
    },
    path(`${line(torso)}z`, colour, { stroke: colour, 'stroke-width': 4, 'stroke-linejoin': 'round' }),
    stroke(line([pose.neck, pose.head]), colour, 5.4),
    disc(pose.head[0] * 100, pose.head[1] * 100 + 2.6, 6.9, colour),
    stroke(pose.arms.map(smooth).join(''), colour, 4.6),
    stroke(pose.legs.map(smooth).join(''), colour, 6.4),
    pose.skirt
      ? path(`${line(pose.skirt)}z`, colour, {
          stroke: colour,
          'stroke-width': 3,
          'stroke-linejoin': 'round',
        })
      : '',
  );
}

/** Heads and raised hands of an audience, seen from behind. */
export function audience(
  width: number,
  floor: number,
  size: number,
  colour: string,
  random: () => number,
): string {
  let out = '';
  // Starting one size early and ending one size late fills both edges. Steps of 0.78 are narrower
  // than the shoulders at 1.1, so neighbours overlap. The size must be above zero, or x would not
  // advance.
  for (let x = -size; x < width + size; x += size * 0.78) {
    // People stand up to 0.35 of a size lower than the floor line, which breaks up the row.
    const y = floor + size * (random() * 0.35);
    out += disc(x, y - size * 0.95, size * 0.27, colour);
    out += path(
      `M${n(x - size * 0.55)} ${n(y + size)}v${n(-size * 1.2)}q0 ${n(-size * 0.42)} ${n(size * 0.55)} ${n(-size * 0.42)}t${n(size * 0.55)} ${n(size * 0.42)}v${n(size * 1.2)}z`,
      colour,
    );
    // With evenly spread numbers, about a third of the people raise an arm. The side costs an
    // extra draw only in that case, so changing this threshold also reshuffles everyone further
    // right when the source is seeded.
    if (random() > 0.68) {
      const side = random() > 0.5 ? 1 : -1;
      // The hand ends 1.5 sizes above y, clear of the crown at 0.95 + 0.27 = 1.22.
      out += stroke(
        `M${n(x + side * size * 0.42)} ${n(y - size * 0.2)}L${n(x + side * size * 0.62)} ${n(y - size * 1.5)}`,
        colour,
        size * 0.17,
      );
    }
  }
  return out;
}
