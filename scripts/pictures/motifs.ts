/*
 * The six signs of the booking categories: solid shapes with lighter parts, so that they carry
 * a tile of 150 points as well as one of 54. Each is drawn on a grid of 48.
 */

type Sign = (x: number, y: number, size: number, colour: string) => string;

/**
 * Binds the markup first and leaves place, size and colour to the caller; x and y are the centre.
 * At (100, 100) with size 96 the group moves to (52, 52) and doubles, so the grid's middle, 24,
 * lands on 100. Setting `color` as well as `fill` lets strokes in `currentColor` follow the same
 * colour.
 */
const sign =
  (markup: string): Sign =>
  (x, y, size, colour) =>
    `<g transform="translate(${x - size / 2} ${y - size / 2}) scale(${size / 48})" fill="${colour}" color="${colour}" stroke-linecap="round" stroke-linejoin="round">${markup}</g>`;

/**
 * Halves the fill alone, so a solid part of the same colour still stands out on top of a soft one.
 */
const soft = 'fill-opacity=".5"';
/**
 * The width is in grid units and grows with the sign: 2.6 becomes 5.2 at size 96. `fill="none"` is
 * needed because the group would otherwise fill the path.
 */
const line = (width = 2.6) => `fill="none" stroke="currentColor" stroke-width="${width}"`;

/**
 * The pillows span 17 to 24.5, inside the headboard that ends at 25; they show because the
 * headboard is soft and painted first.
 */
const bed = `
  <path ${soft} d="M9 9.5h30a3 3 0 0 1 3 3V25H6V12.5a3 3 0 0 1 3-3z"/>
  <rect x="11" y="17" width="11.5" height="7.5" rx="2.6"/>
  <rect x="25.5" y="17" width="11.5" height="7.5" rx="2.6"/>
  <path d="M7 26.5h34a4 4 0 0 1 4 4V36H3v-5.5a4 4 0 0 1 4-4z"/>
  <path d="M5 37.5h4.5V41a1 1 0 0 1-1 1H6a1 1 0 0 1-1-1zM38.5 37.5H43V41a1 1 0 0 1-1 1h-2.5a1 1 0 0 1-1-1z"/>`;

/**
 * Later paths cover earlier ones: the lamps reach down to 16 and hide the tips of the beams, which
 * begin at 15.
 */
const stage = `
  <path ${soft} d="M14.5 15 3.5 38h17zM33.5 15l11 23h-17z"/>
  <path ${soft} d="M3 38.5h42v2.5a2 2 0 0 1-2 2H5a2 2 0 0 1-2-2z"/>
  <path d="M4 5h40v3.4H4z"/>
  <path d="M11.5 8h6v4.6l1.6 3.4h-9.2l1.6-3.4zM30.5 8h6v4.6l1.6 3.4h-9.2l1.6-3.4z"/>
  <path d="M24 18.5l2.9 5.9 6.5.95-4.7 4.6 1.1 6.45L24 33.35l-5.8 3.05 1.1-6.45-4.7-4.6 6.5-.95z"/>`;

/**
 * Angles run clockwise from the top, since y grows downwards: 0 gives (24, 4) and 90 gives (40.5,
 * 20.5).
 */
const wheelCabins = [0, 45, 90, 135, 180, 225, 270, 315]
  .map((angle) => {
    const x = 24 + 16.5 * Math.sin((angle * Math.PI) / 180);
    const y = 20.5 - 16.5 * Math.cos((angle * Math.PI) / 180);
    return `<circle cx="${x.toFixed(2)}" cy="${y.toFixed(2)}" r="3.3"/>`;
  })
  .join('');
/**
 * The spokes are written out by hand to end at the cabin centres, 16.5 from the hub: the upright
 * one runs from 4 to 37. A new cabin radius needs new spokes too.
 */
const wheel = `
  <circle cx="24" cy="20.5" r="14" ${soft}/>
  <path ${line(1.6)} d="M24 4v33M7.5 20.5h33M12.3 8.8l23.4 23.4M35.7 8.8 12.3 32.2"/>
  ${wheelCabins}
  <path ${line(3)} d="M24 20.5 14.5 44M24 20.5 33.5 44"/>
  <path ${line(3)} d="M9.5 44h29"/>
  <circle cx="24" cy="20.5" r="3.6"/>`;

const plate = `
  <circle cx="25" cy="24" r="12.4" ${soft}/>
  <circle cx="25" cy="24" r="7.6"/>
  <path d="M3.2 6.5v9.3a4.3 4.3 0 0 0 2.8 4V41a1.7 1.7 0 0 0 3.4 0V19.8a4.3 4.3 0 0 0 2.8-4V6.5a1 1 0 0 0-2 0v8H8.7v-8a1 1 0 0 0-2 0v8H5.2v-8a1 1 0 0 0-2 0z"/>
  <path d="M44.5 6.5V41a1.7 1.7 0 0 1-3.4 0V28.5h-2.3c0-10 1.2-18.5 3.9-22.6.6-.9 1.8-.5 1.8.6z"/>`;

const glass = `
  <path ${soft} d="M11.8 15h22.4L23 26.8z"/>
  <path ${line()} d="M5.5 9h35L23 27.5z"/>
  <path ${line()} d="M23 28v13.5M14 42.5h18"/>
  <circle cx="28.5" cy="14.8" r="3.6"/>
  <path ${line(2)} d="M28.5 14.8 35 3.5"/>
  <path d="M41 24l1.3 3.7L46 29l-3.7 1.3L41 34l-1.3-3.7L36 29l3.7-1.3zM8 27l1 2.8 2.8 1L9 31.8 8 34.6l-1-2.8-2.8-1 2.8-1z"/>`;

/**
 * The rope falls from 12.5 to 4.5 over 42 units, so at x 24 it is at 8.5, where the wheel of the
 * hanger sits. Moving one means moving the other.
 */
const cableCar = `
  <path ${line()} d="M3 12.5 45 4.5"/>
  <path ${line()} d="M24 9v10"/>
  <circle cx="24" cy="8.6" r="3"/>
  <path d="M13 18h22a5 5 0 0 1 5 4.5l.6 6.5H7.4l.6-6.5a5 5 0 0 1 5-4.5z" ${soft}/>
  <path d="M7.2 30.5h33.6l.2 2a7.5 7.5 0 0 1-7.5 8.5h-19A7.5 7.5 0 0 1 7 32.5z"/>
  <path d="M12 17h24a6 6 0 0 1 6 5.5l.8 9h-3.2l-.7-8.2A3 3 0 0 0 36 20.5H25.6v11h-3.2v-11H12a3 3 0 0 0-2.9 2.8l-.7 8.2H5.2l.8-9A6 6 0 0 1 12 17z"/>`;

export const categorySigns = {
  hotel: sign(bed),
  shows: sign(stage),
  themepark: sign(wheel),
  lifestyle: sign(plate),
  nightlife: sign(glass),
  vantrel: sign(cableCar),
};
