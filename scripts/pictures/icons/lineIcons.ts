/*
 * Draws three line icons from lucide shapes, red by default, on the plain grid of 24 without
 * margin or options.
 */
import type { Drawings } from '../drawing';
import { lines, lucideShapes } from '../lucide';
import { palette } from '../palette';

const icon =
  (name: string, colour: string = palette.red) =>
  () => ({
    width: 24,
    height: 24,
    svg: lines(lucideShapes(name), colour),
  });

export const drawings: Drawings = {
  homeRed: icon('house'),
  closeIconRed: icon('circle-x'),
  backArrowIconRed: icon('arrow-left'),
};
