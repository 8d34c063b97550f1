import type { Drawing } from './drawing';
import { lucide } from './lucide';
import { shapes } from './shapes';

export type IconOptions = {
  width?: number;
  height?: number;
  /** Share of the picture that the icon's grid takes; the rest is margin. */
  inset?: number;
  /** Fills the closed shapes lightly, for icons that should carry some weight. */
  isDuotone?: boolean;
  /** On the grid of 24; by default the line is about as thick on the screen at every size. */
  stroke?: number;
};

/** The shapes by name: our own first, else those of the open set. */
const shapesOf = (name: string) => (name in shapes ? shapes[name as keyof typeof shapes] : lucide(name));

const strokeFor = (size: number) => Math.min(2.2, Math.max(0.8, (1.6 * 24) / size));

/** Line art in a square of `size` around a point. */
export function lineArt(
  name: string,
  colour: string,
  x: number,
  y: number,
  size: number,
  options: IconOptions = {},
) {
  const markup = shapesOf(name);
  const soft = options.isDuotone ? `<g fill="${colour}" fill-opacity=".16" stroke="none">${markup}</g>` : '';
  return `<g transform="translate(${x - size / 2} ${y - size / 2}) scale(${size / 24})">${soft}<g fill="none" stroke="${colour}" stroke-width="${options.stroke ?? strokeFor(size)}" stroke-linecap="round" stroke-linejoin="round">${markup}</g></g>`;
}

export function icon(name: string, colour: string, options: IconOptions = {}) {
  const { width = 24, height = width, inset = 1 } = options;
  return (): Drawing => ({
    width,
    height,
    svg: lineArt(name, colour, width / 2, height / 2, Math.min(width, height) * inset, options),
  });
}

/** A white sign on a filled disc, for buttons that stand on any ground. */
export function disc(
  name: string,
  size: number,
  ground: string,
  colour: string,
  { inset = 0.58, ...options }: IconOptions = {},
) {
  const middle = size / 2;
  return (): Drawing => ({
    width: size,
    height: size,
    svg: `<circle cx="${middle}" cy="${middle}" r="${middle - 0.5}" fill="${ground}"/>${lineArt(name, colour, middle, middle, size * inset, options)}`,
  });
}
