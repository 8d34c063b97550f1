import { brandMark } from './brandMark';
import type { Drawing } from './drawing';
import { lineArt } from './icon';
import { lettering } from './lettering';
import { palette } from './palette';

const { red, deepRed, gold, white, darkGrey } = palette;

const ground = `<defs><linearGradient id="ground" x1="0" y1="0" x2=".5" y2="1"><stop stop-color="${red}"/><stop offset="1" stop-color="${deepRed}"/></linearGradient></defs>`;

const square = (size: number, svg: string): Drawing => ({ width: size, height: size, svg });

/** iOS keeps only the outline of a shortcut's picture, so these are line art on nothing. */
const shortcut = (name: string) => square(48, lineArt(name, red, 24, 24, 38));

/** Files that the native projects and the browser page are built with, by path under `assets`. */
export const appFiles: Record<string, { drawing: Drawing; pixels: number }> = {
  'icon.png': {
    pixels: 1024,
    drawing: square(
      1024,
      `${ground}<path fill="url(#ground)" d="M0 0h1024v1024H0z"/>${brandMark(512, 520, 600, white, gold)}`,
    ),
  },
  // Launchers cut a shape out of the middle two thirds.
  'adaptive-icon.png': { pixels: 1024, drawing: square(108, brandMark(54, 54.6, 48, red, gold)) },
  // Android shows only its outline.
  'notification.png': { pixels: 96, drawing: square(24, brandMark(12, 12, 20, white, white)) },
  'favicon.png': {
    pixels: 96,
    drawing: square(
      48,
      `${ground}<rect width="48" height="48" rx="11" fill="url(#ground)"/>${brandMark(24, 24.5, 32, white, gold)}`,
    ),
  },
  'splash.png': {
    pixels: 800,
    drawing: square(
      200,
      `${brandMark(100, 76, 104, red, gold)}${lettering('VALMORA', { x: 102, y: 168, size: 27, fill: darkGrey, weight: 'medium', anchor: 'middle', letterSpacing: 5 })}`,
    ),
  },
  'shortcuts/digital_key_shortcut.png': { pixels: 432, drawing: shortcut('phoneKey') },
  'shortcuts/qr_shortcut.png': { pixels: 432, drawing: shortcut('scan-qr-code') },
  'shortcuts/profile_shortcut.png': { pixels: 432, drawing: shortcut('user-round') },
  'shortcuts/zin_shortcut.png': {
    pixels: 432,
    drawing: square(
      48,
      `<circle cx="24" cy="24" r="18.5" fill="none" stroke="${red}" stroke-width="3"/>${lettering('Z', { x: 24, y: 32, size: 23, fill: red, weight: 'bold', anchor: 'middle' })}`,
    ),
  },
};
