/*
 * Holds the palettes that give a landscape its time of day. A mood travels as one object through
 * the sky, sun, mist and hill functions, which pick the colours they need, so a picture changes
 * its hour when another entry is passed in. It is plain data, fixed at load time.
 */
import { palette } from '../../palette';
import type { Stop } from './svg';

/** The light of one hour over the hills: every scene takes its colours from one of these. */
export interface Mood {
  /**
   * Stops run from 0 at the top of the sky to 1 at the bottom and are listed in that order.
   */
  readonly sky: readonly Stop[];
  /** Hills fade from `far` at the horizon to `near` in front. */
  readonly far: string;
  readonly near: string;
  /**
   * Must be written as `#rrggbb`, because the haze reads its channels from fixed places in the
   * text.
   */
  readonly mist: string;
  readonly sun: string;
  /**
   * Colour of the halo, which fades to nothing around the disc.
   */
  readonly glow: string;
  /**
   * Whether the view and the window draw stars at all; their number and spread are decided there.
   */
  readonly stars: boolean;
  readonly lamps: string;
}

/**
 * Checked against the interface, yet still typed by its literal keys.
 */
export const MOODS = {
  /** The brand's own hour: red afterglow under a plum sky. */
  ember: {
    sky: [
      [0, '#2a0a2e'],
      [0.35, '#7a1040'],
      [0.62, '#e02a48'],
      [0.82, '#f78a5e'],
      [1, '#fbd09a'],
    ],
    far: '#d8586a',
    near: '#2b0a22',
    mist: '#ffc9a3',
    sun: '#fff1d6',
    glow: '#ffb27a',
    stars: true,
    lamps: '#ffe0a3',
  },
  night: {
    sky: [
      [0, '#0b0f2c'],
      [0.45, '#1f2358'],
      [0.75, '#4b3a7d'],
      [1, '#a2618f'],
    ],
    far: '#5a4a86',
    near: '#0a0b22',
    mist: '#8f86c4',
    sun: '#f6f0ff',
    glow: '#8e8be0',
    stars: true,
    lamps: '#ffdc98',
  },
  dusk: {
    sky: [
      [0, '#27285e'],
      [0.4, '#6a4489'],
      [0.7, '#e07f86'],
      [1, '#ffd3a1'],
    ],
    far: '#a7709a',
    near: '#241a3c',
    mist: '#ffc7b4',
    sun: '#fff0d2',
    glow: '#ffbd8f',
    stars: true,
    lamps: '#ffe2a6',
  },
  dawn: {
    sky: [
      [0, '#7fb0d6'],
      [0.45, '#c9d5e2'],
      [0.75, '#fbdcc4'],
      [1, '#ffeccd'],
    ],
    far: '#a9b9c9',
    near: '#2f4a52',
    mist: '#fff3e6',
    sun: '#fffaf0',
    glow: '#ffe3b5',
    stars: false,
    lamps: '#fff2cd',
  },
  day: {
    sky: [
      [0, '#2f86c4'],
      [0.5, '#7dbfe2'],
      [0.85, '#cfe9f2'],
      [1, '#f2f7f2'],
    ],
    far: '#93bdcf',
    near: '#1d4f49',
    mist: '#f4fbfd',
    sun: '#ffffff',
    glow: '#fff6da',
    stars: false,
    lamps: '#fff6d6',
  },
  aqua: {
    sky: [
      [0, '#073b4c'],
      [0.45, '#12788a'],
      [0.78, '#6fc9c6'],
      [1, '#f5e6c0'],
    ],
    far: '#6cb4b5',
    near: '#04242e',
    mist: '#d6f1e6',
    sun: '#fffbe8',
    glow: '#ffeab8',
    stars: true,
    lamps: '#ffe9af',
  },
  violet: {
    sky: [
      [0, '#1b1046'],
      [0.4, '#4f2a9c'],
      [0.72, '#b15bd0'],
      [1, '#ffb9c4'],
    ],
    far: '#8d5cc2',
    near: '#150b35',
    mist: '#f0c0ee',
    sun: '#fff0fb',
    glow: '#ffb5e2',
    stars: true,
    lamps: '#ffe09a',
  },
  gold: {
    sky: [
      [0, '#4a2b1d'],
      [0.4, '#a3693a'],
      [0.72, palette.gold],
      [1, '#fff0d0'],
    ],
    far: '#c99f6b',
    near: '#2c170f',
    mist: '#ffecc8',
    sun: '#fffaf0',
    glow: '#ffe2a6',
    stars: false,
    lamps: '#fff0c4',
  },
} as const satisfies Record<string, Mood>;

/**
 * Follows the keys above, so a new mood is accepted by name without a change here.
 */
export type MoodName = keyof typeof MOODS;
