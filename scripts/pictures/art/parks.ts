/*
 * Draws amusement park scenes as SVG markup. An entry of RIDES supplies a mood and a ride
 * function, and park wraps it: landscape first, then the ground, the ride, and finally lights and
 * a crowd in front. Scenes in the dawn mood go without the ground strip, lights and crowd.
 */
import { darker, lighter } from './parts/colour';
import { audience } from './parts/figures';
import { cloud, vista } from './parts/landscape';
import { MOODS, type MoodName } from './parts/moods';
import { seeded } from './parts/random';
import {
  balloon,
  bulbs,
  carousel,
  coaster,
  dropTower,
  ferrisWheel,
  fireworks,
  swingRide,
  tents,
} from './parts/rides';
import { disc, down, fade, path, rect } from './parts/svg';

/**
 * The ground passed to ride is the y of the ground line, and y grows downwards, so anything
 * standing on it subtracts its height.
 */
interface RideLook {
  readonly title: string;
  readonly mood: MoodName;
  readonly ride: (w: number, h: number, ground: number) => string;
}

/**
 * Takes the picture size first and returns the track as a function of t from 0 to 1, the form
 * handed to coaster. The ends lie 30 units outside the picture on both sides.
 */
const loopTrack =
  (w: number, ground: number) =>
  (t: number): readonly [number, number] => {
    const x = -30 + t * (w + 60);
    // Shifting the sine into 0 to 1 is essential, because the fractional power in the next step
    // gives NaN for a negative base.
    const wave = Math.sin(t * Math.PI * 3.1 + 0.4) * 0.5 + 0.5;
    // Hills shrink along the way, from at most 300 units at t = 0 to 174 at t = 1, and the track
    // stays at least 36 above the ground. At t = 0 the wave is 0.69, which puts the track about
    // 223 above the ground.
    return [x, ground - 36 - wave ** 1.3 * 300 * (1 - t * 0.42)];
  };

/**
 * All parts are shares of size measured up from foot. The lowest ball reaches 0.05 of the size
 * below foot, so it looks sunk into the snow, and the hat brim starts where the top ball ends, at
 * 0.88 + 0.14 = 1.02.
 */
function snowman(x: number, foot: number, size: number) {
  const ball = (up: number, radius: number) =>
    disc(x, foot - up * size, radius * size, down([0, '#ffffff'], [1, '#b9d3e6']));
  return (
    ball(0.22, 0.27) +
    ball(0.6, 0.2) +
    ball(0.88, 0.14) +
    rect(x - size * 0.18, foot - size * 0.78, size * 0.36, size * 0.07, '#ec2f52') +
    rect(x - size * 0.11, foot - size * 1.18, size * 0.22, size * 0.18, '#2f3a52') +
    rect(x - size * 0.18, foot - size * 1.02, size * 0.36, size * 0.04, '#2f3a52') +
    [-0.05, 0.05].map((side) => disc(x + side * size, foot - size * 0.91, size * 0.018, '#2f3a52')).join('')
  );
}

function snowfall(w: number, h: number) {
  const random = seeded(12);
  return Array.from({ length: 130 }, () =>
    disc(random() * w, random() * h, 2 + random() * 5, '#ffffff', { opacity: 0.9 }),
  ).join('');
}

/**
 * The position selects the scene and also feeds the seeds in park, so moving an entry changes its
 * landscape as well as its number. offers.ts relies on positions 1, 2 and 5.
 */
export const RIDES: readonly RideLook[] = [
  {
    title: 'Cloud Wheel',
    mood: 'violet',
    ride: (w, _h, g) => ferrisWheel(w * 0.56, g - 258, 194, g) + tents(30, w, g + 6, 62),
  },
  {
    title: 'Ridge Runner',
    mood: 'dusk',
    ride: (w, _h, g) =>
      coaster(loopTrack(w, g), g, '#ff7a5c', 0.47, 6.5) + tents(w * 0.62, w + 20, g + 6, 56),
  },
  {
    title: 'Golden Carousel',
    mood: 'ember',
    // The tents come first here so that the carousel stands in front of them.
    ride: (w, _h, g) => tents(-20, w, g - 4, 54) + carousel(w * 0.5, g + 34, 430),
  },
  {
    title: 'Sky Swings',
    mood: 'aqua',
    ride: (w, _h, g) => tents(20, w, g, 54) + swingRide(w * 0.5, g + 10, 420),
  },
  {
    title: 'Summit Drop',
    mood: 'night',
    ride: (w, _h, g) =>
      fireworks(w * 0.22, 130, 92, '#ff7fa5') +
      fireworks(w * 0.82, 170, 78, '#ffd27a') +
      fireworks(w * 0.36, 240, 46, '#7fd8ff') +
      dropTower(w * 0.58, g, 440, 0.78) +
      tents(10, w, g + 6, 58),
  },
  {
    title: 'Morning Balloons',
    mood: 'dawn',
    ride: (w, h) =>
      cloud(40, h * 0.42, 210, '#ffffff') +
      cloud(w * 0.62, h * 0.25, 240, '#ffffff') +
      balloon(w * 0.33, h * 0.34, 104, '#ec2f52') +
      balloon(w * 0.68, h * 0.24, 64, '#e9a63f') +
      balloon(w * 0.86, h * 0.47, 40, '#2b9ba0') +
      balloon(w * 0.12, h * 0.2, 34, '#8a53c4') +
      balloon(w * 0.55, h * 0.54, 26, '#e2723c'),
  },
  {
    title: 'Snow World',
    mood: 'dawn',
    // These two slopes reach the bottom edge and act as the ground, since park paints no strip for
    // this mood.
    ride: (w, h) =>
      path(
        `M0 ${h * 0.5}Q${w * 0.4} ${h * 0.56} ${w} ${h * 0.86}V${h}H0z`,
        down([0, '#ffffff'], [1, '#c3dbec']),
      ) +
      path(
        `M0 ${h * 0.9}Q${w * 0.6} ${h * 0.66} ${w} ${h * 0.74}V${h}H0z`,
        down([0, '#f4faff'], [1, '#a9c9e0']),
      ) +
      snowman(w * 0.66, h * 0.84, 210) +
      snowman(w * 0.82, h * 0.86, 120) +
      snowfall(w, h),
  },
];

export function park(width: number, height: number, index: number): string {
  // The cast only silences the compiler: an index outside the list throws at look.mood, unlike
  // night, which returns an empty string.
  const look = RIDES[index] as RideLook;
  const mood = MOODS[look.mood];
  const ground = height * 0.86;
  // Decides whether the ground strip, bulbs, lamp glow and audience are painted. The bulbs hang in
  // three swags of ten steps: i = 0, 10, 20 and 30 sit at y = 34, and i = 5 hangs lowest at 64.
  const quiet = look.mood === 'dawn';
  return (
    vista(width, height, mood, {
      seed: 70 + index,
      first: 0.56,
      last: 0.84,
      layers: 4,
      rise: 0.2,
      sunAt: [0.16, 0.24, 0.03],
    }) +
    (quiet
      ? ''
      : rect(
          0,
          ground,
          width,
          height - ground,
          down([0, darker(mood.near, 0.1)], [1, darker(mood.near, 0.5)]),
        )) +
    look.ride(width, height, ground) +
    (quiet
      ? ''
      : bulbs(
          Array.from(
            { length: 31 },
            (_, i) => [(i * width) / 30, 34 + Math.sin(((i % 10) / 10) * Math.PI) * 30] as const,
          ),
          2.6,
        ) +
        rect(0, ground - 10, width, 80, fade(lighter(mood.lamps, 0.2), 0, 0.3)) +
        audience(width, height * 1.0, 34, darker(mood.near, 0.45), seeded(index + 4)))
  );
}
