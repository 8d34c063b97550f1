/*
 * Builds one of three travel scenes as a string of SVG markup: two cable car rides and a coach on
 * a road. The pieces are joined in painting order, since SVG puts later elements on top, so the
 * landscape comes first and the nearest things follow. Places are mostly fractions of the width
 * and height, while vehicle sizes and stroke widths are fixed numbers and do not grow with the
 * picture.
 */
import { categoryColours, palette } from '../palette';
import { coach, gondola, pylon, rope, ropePoint } from './parts/cablecar';
import { darker } from './parts/colour';
import { cloudSea, pines, ridge, vista } from './parts/landscape';
import { MOODS } from './parts/moods';
import { down, path, rect, stroke } from './parts/svg';
import { tower } from './parts/towers';

/**
 * The order follows the branches of journey: 0 and 1 are tested for, and 2 falls through to the
 * coach.
 */
export const JOURNEYS = ['Above the clouds', 'Evening ride to the summit', 'The mountain coach'] as const;

export function journey(width: number, height: number, index: number): string {
  const w = width;
  const h = height;
  if (index === 0) {
    const mood = MOODS.dawn;
    // One tuple feeds both rope and ropePoint, so the cabins hang on the rope that is drawn. Its
    // ends lie 40 outside the picture, out of sight.
    const line = [-40, h * 0.42, w + 40, h * 0.06, 46] as const;
    return (
      vista(w, h, mood, { seed: 81, first: 0.5, last: 0.9, layers: 5, sunAt: [0.26, 0.24] }) +
      cloudSea(w, h * 0.66, h * 0.24, '#ffffff', 4) +
      rope(...line, '#4d3440', 2.6) +
      [0.86, 0.66].map((t, i) => gondola(...ropePoint(...line, t), 62 + i * 24, '#2b9ba0')).join('') +
      gondola(...ropePoint(...line, 0.36), 210, palette.red)
    );
  }
  if (index === 1) {
    const mood = MOODS.dusk;
    const line = [-20, h * 0.72, w * 0.62, h * 0.28, 40] as const;
    // Starts at (0.62w, 0.28h), where the lower rope ends and the pylon is placed; move the three
    // together or the cable comes apart.
    const upper = [w * 0.62, h * 0.28, w + 30, h * 0.2, 26] as const;
    return (
      vista(w, h, mood, { seed: 85, first: 0.52, last: 0.92, layers: 4, sunAt: [0.22, 0.3] }) +
      tower('grand', { x: w * 0.88, foot: h * 0.72, width: 96, height: 210, colour: '#a3223f', mood }) +
      tower('ambrel', { x: w * 0.77, foot: h * 0.74, width: 64, height: 150, colour: '#2b9ba0', mood }) +
      ridge({ y: h * 0.77, rise: h * 0.05, seed: 31, hills: 3, trees: 7 }, w, h, '#4b3558', mood.near) +
      pylon(w * 0.62, h * 0.28, h * 0.98, 130, '#3a2440') +
      rope(...line, '#2a1a34', 2.6) +
      rope(...upper, '#2a1a34', 2.4) +
      gondola(...ropePoint(...upper, 0.55), 54, categoryColours.shows[0]) +
      gondola(...ropePoint(...line, 0.76), 84, '#e5a83f') +
      gondola(...ropePoint(...line, 0.34), 150, palette.red) +
      pines({ from: -10, to: w, foot: () => h * 1.05, tall: h * 0.18, seed: 9 }, darker(mood.near, 0.2))
    );
  }
  // Any other index lands here. The twelve railing posts run from x = 10 to 934 in steps of 84,
  // whatever the width.
  const mood = MOODS.day;
  return (
    vista(w, h, mood, { seed: 92, first: 0.46, last: 0.74, layers: 4, sunAt: [0.78, 0.2] }) +
    pines({ from: -10, to: w, foot: () => h * 0.79, tall: h * 0.17, seed: 19 }, '#2d6b5c', '#1a4a44') +
    path(
      `M0 ${h * 0.76}Q${w * 0.5} ${h * 0.72} ${w} ${h * 0.78}V${h}H0z`,
      down([0, '#8a929c'], [1, '#5a616c']),
    ) +
    stroke(`M0 ${h * 0.875}Q${w * 0.5} ${h * 0.845} ${w} ${h * 0.89}`, '#fff3d2', 4, {
      'stroke-dasharray': '46 34',
    }) +
    coach(w * 0.45, h * 0.855, 480, palette.red) +
    stroke(`M0 ${h * 0.935}Q${w * 0.5} ${h * 0.905} ${w} ${h * 0.95}`, '#e9eef0', 7) +
    stroke(Array.from({ length: 12 }, (_, i) => `M${i * 84 + 10} ${h * 0.93}v34`).join(''), '#c9d2d6', 6) +
    rect(0, h * 0.985, w, h * 0.02, '#2d6b5c')
  );
}
