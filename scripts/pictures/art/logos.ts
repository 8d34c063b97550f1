/*
 * Draws the brand's logos, the hotel logos and a few round or square service icons as small SVG
 * pictures. Builder functions take colours and sizes and return a drawing, and the exported table
 * at the end binds them to picture names through functions that run on demand. Hotel logos measure
 * their lettering first, because the width of the canvas depends on it; the other builders use set
 * sizes.
 */
import { brandMark } from '../brandMark';
import type { Drawing, Drawings } from '../drawing';
import { lettering, letteringWidth } from '../lettering';
import { palette } from '../palette';
import { HOTELS } from './hotels';
import { darker, lighter, mix } from './parts/colour';
import { box, clip, diagonal, disc, down, path, place, rect, round, stroke } from './parts/svg';
import { type TowerName, towerOutline } from './parts/towers';

const NAME = 'VALMORA';

/**
 * The size factor multiplies the canvas, mark, lettering and spacing alike, so proportions hold:
 * 1.25 gives a canvas of 187.5 by 145. The name is set right of the centre by 2.5, half its letter
 * spacing of 5.
 */
function upright(colour: string, stone: string, size = 1): Drawing {
  const [width, height] = [150 * size, 116 * size];
  return {
    width,
    height,
    densities: [2, 3],
    svg:
      brandMark(width / 2, 40 * size, 76 * size, colour, stone) +
      lettering(NAME, {
        x: width / 2 + 2.5 * size,
        y: 106 * size,
        size: 22 * size,
        fill: colour,
        weight: 'medium',
        anchor: 'middle',
        letterSpacing: 5 * size,
      }),
  };
}

function horizontal(colour: string, stone: string): Drawing {
  return {
    width: 178,
    height: 44,
    svg:
      brandMark(23, 22, 40, colour, stone) +
      lettering(NAME, { x: 53, y: 30, size: 22, fill: colour, weight: 'medium', letterSpacing: 3.6 }),
  };
}

/** The mark as a round button. */
function roundMark(ground: string, mark: string, stone: string): Drawing {
  // The outer disc stops half a unit short of the canvas edge. The second disc has no fill and
  // only leaves a faint ring inside the rim.
  return {
    width: 60,
    height: 60,
    svg:
      disc(30, 30, 29.5, diagonal([0, lighter(ground, 0.1)], [1, darker(ground, 0.2)])) +
      disc(30, 30, 26.4, 'none', { stroke: mark, 'stroke-width': 0.9, 'stroke-opacity': 0.4 }) +
      brandMark(30, 31, 33, mark, stone),
  };
}

/** A hotel's tower in a small arch, with its name beside it. */
function hotelLogo(name: string, tower: TowerName, colour: string): Drawing {
  // Splits the name after a leading "Valmora " and before "Hotel"; the lookahead drops the space
  // but keeps the word. A name such as "Valmora Grand Hotel" gives "Grand Hotel" in large type and
  // VALMORA in small, "Grand Hotel" gives "Grand" and HOTEL, and "SL Ostrel" stays whole with no
  // small line.
  const [first = '', ...rest] = name.replace('Valmora ', 'Valmora\n').split(/[\n]| (?=Hotel)/);
  const lead = name.startsWith('Valmora') ? rest.join(' ') : first;
  const small = name.startsWith('Valmora') ? 'VALMORA' : rest.join(' ').toUpperCase();
  const size = 23;
  // Size, weight and letter spacing here must match the lettering calls below, or the canvas will
  // be too narrow or too wide for the words.
  const leadWidth = letteringWidth(lead, size, 'medium', 0.4);
  const smallWidth = small ? letteringWidth(small, 9.5, 'medium', 3) : 0;
  // The words begin at about 62 and 4 is left free on the right. If the wider line measured 100.3,
  // the canvas would be 167 wide.
  const width = Math.ceil(62 + Math.max(leadWidth, smallWidth) + 4);
  // These two towers are drawn broad and flat, 40 by 25, instead of 28 by 38.
  const low = tower === 'serin' || tower === 'lakeward';
  const standing = { x: 27, foot: 56, width: low ? 40 : 28, height: low ? 25 : 38 };
  // Runs from x = 4 to 50 with its foot at 56, so the tower at x = 27 stands in the middle and on
  // the base line. The same outline is filled first and then used to clip what stands in it.
  const arch = 'M4 56V27a23 23 0 0 1 46 0v29z';
  // With the brand name first, the small line sits above the large one (21 and 45). Otherwise it
  // goes beneath (48 and 33), and a lone large line is placed between those heights, at 39.
  const above = name.startsWith('Valmora');
  return {
    width,
    height: 60,
    densities: [2, 3],
    svg:
      path(arch, diagonal([0, lighter(colour, 0.14)], [1, darker(colour, 0.3)])) +
      clip(
        arch,
        disc(38, 18, 4, '#ffffff', { opacity: 0.55 }),
        path(towerOutline(tower, standing), '#ffffff'),
        stroke(`M${standing.x} 30V56`, colour, 0.9, { opacity: 0.45 }),
        path('M0 56Q14 48 30 53T54 49V60H0z', darker(colour, 0.42), { opacity: 0.55 }),
      ) +
      lettering(lead, {
        x: 61,
        y: above ? 45 : small ? 33 : 39,
        size,
        fill: palette.darkGrey,
        weight: 'medium',
        letterSpacing: 0.4,
      }) +
      (small
        ? lettering(small, {
            x: 62,
            y: above ? 21 : 48,
            size: 9.5,
            fill: mix(colour, palette.darkGrey, 0.15),
            weight: 'medium',
            letterSpacing: 3,
          })
        : ''),
  };
}

const known = (code: keyof typeof HOTELS) => () =>
  hotelLogo(HOTELS[code].name, HOTELS[code].tower, HOTELS[code].colour);

function zin(): Drawing {
  return {
    width: 60,
    height: 60,
    svg:
      path(box(1, 1, 58, 58, 15), diagonal([0, palette.red], [1, palette.deepRed])) +
      path('M1 42Q20 32 36 40T59 34V45a14 14 0 0 1 -14 14H15A14 14 0 0 1 1 45z', '#ffffff', {
        opacity: 0.12,
      }) +
      lettering('Zin', { x: 29.5, y: 39, size: 28, fill: palette.white, weight: 'bold', anchor: 'middle' }) +
      disc(38.6, 16.5, 2.8, palette.gold),
  };
}

/**
 * The glyph is 20 units high, from y = 2 to 22, so a scale of 2.2 fills 44 of a 48-unit icon and
 * 1.62 leaves room for the disc around it.
 */
const letterF = (x: number, y: number, scale: number, fill: string) =>
  place(
    x,
    y,
    scale,
    path(
      'M14 13.5h2.5l1-4H14v-2c0-1.030 0-2 2-2h1.500V2.140c-.326-.043-1.557-.140-2.857-.140C11.928 2 10 3.657 10 6.700v2.800H7v4h3V22h4z',
      fill,
    ),
  );

const BLUE = '#1e599b';

/**
 * Angles run clockwise from three o'clock because y points down in SVG. Neighbouring arcs overlap
 * by one degree to hide seams, and the stretch from 318 to 360 stays open. A stroke of 8 on radius
 * 16 reaches out to 20, so the bar ends at x = 44, level with the ring.
 */
function google(): string {
  const arc = (from: number, to: number, colour: string) => {
    const point = (degrees: number) =>
      `${(24 + 16 * Math.cos((degrees * Math.PI) / 180)).toFixed(2)} ${(24 + 16 * Math.sin((degrees * Math.PI) / 180)).toFixed(2)}`;
    // The large-arc flag is fixed at 0, so a span must stay under 180 degrees; the longest here is
    // 113. Butt caps end the colour at the given angle.
    return stroke(`M${point(from)}A16 16 0 0 1 ${point(to)}`, colour, 8, { 'stroke-linecap': 'butt' });
  };
  return (
    arc(205, 318, '#ea4335') +
    arc(150, 206, '#fbbc05') +
    arc(45, 151, '#34a853') +
    arc(0, 46, '#4285f4') +
    rect(24, 20, 20, 8, '#4285f4')
  );
}

function speech(
  x: number,
  y: number,
  rx: number,
  ry: number,
  fill: Parameters<typeof path>[1],
  tail: number,
): string {
  // Starts at the left, sweeps the long way over the top to the lower left, then steps out to the
  // tail's tip and back. With x 24, y 22, rx 21, ry 18 and tail 4, the arc ends near (17.7, 35)
  // and the tip is near (13.7, 42.5). A negative tail points right.
  return path(
    `M${x - rx} ${y}a${rx} ${ry} 0 1 1 ${rx * 0.7} ${ry * 0.72}l${-tail} ${ry * 0.42}l${tail * 0.2} ${-ry * 0.52}A${rx} ${ry} 0 0 1 ${x - rx} ${y}z`,
    fill,
  );
}

const small = (svg: string, size = 48): Drawing => ({ width: size, height: size, svg });

export const drawings: Drawings = {
  valmoraLogoWhiteVertical: () => upright(palette.white, palette.gold),
  valmoraLogoRedVertical: () => upright(palette.red, palette.gold),
  valmoraSplashLogo: () => upright(palette.white, palette.gold, 1.25),
  splashLogo: () => upright(palette.white, palette.gold, 1.1),
  valmoraLogoWhite: () => horizontal(palette.white, palette.gold),
  valmoraLogoRed: () => horizontal(palette.red, palette.gold),
  bookingValmoraLogoRed: () => roundMark(palette.red, palette.white, palette.gold),
  bookingValmoraLogoGrey: () => roundMark(palette.mediumGrey, palette.white, palette.lightGrey),
  valmoraRoundRed: () => roundMark(palette.red, palette.white, palette.white),
  valmoraRoundedWhite: () => ({
    width: 60,
    height: 60,
    svg: path(box(1, 1, 58, 58, 16), palette.white) + brandMark(30, 31, 40, palette.red, palette.gold),
  }),
  bookingLogoWhite: () => ({ width: 35, height: 35, svg: brandMark(17.5, 17.5, 34, palette.white) }),
  kvlGreyLogo: () => ({
    width: 90,
    height: 40,
    svg: lettering('KVL', {
      x: 46,
      y: 31,
      size: 31,
      fill: palette.mediumGrey,
      weight: 'semibold',
      anchor: 'middle',
      letterSpacing: 4,
    }),
  }),
  'hotelLogo.logoBNH': known('BNH'),
  'hotelLogo.logoAB': known('AB'),
  'hotelLogo.logoVG': known('VG'),
  'hotelLogo.logoTR': known('TR'),
  'hotelLogo.logoMD': known('MD'),
  'hotelLogo.logoVCH': known('VCH'),
  slSerinHotelLogo: known('SERIN'),
  lakewardHotelLogo: known('LAKEWARD'),
  // This hotel and the next pass their name, tower and colour directly instead of looking them up
  // by code.
  slOstrelHotelLogo: () => hotelLogo('SL Ostrel', 'brennock', '#2c5a7d'),
  slPelmarHotelLogo: () => hotelLogo('SL Pelmar', 'lakeward', '#b0567a'),
  zin_shortcut: zin,
  facebookRoundIcon: () => small(disc(24, 24, 23, BLUE) + letterF(4.6, 7, 1.62, '#ffffff')),
  facebookIconWhite: () => small(letterF(-3, 0, 2.2, '#ffffff')),
  facebookIconBlue: () => small(letterF(-3, 0, 2.2, BLUE)),
  googleIcon: () => small(google()),
  messengerIcon: () =>
    small(
      speech(24, 22, 21, 18, down([0, '#23a8ff'], [1, '#8a3ffc']), 4) +
        path('M12.500 27.500l9 -9.500l5.500 4.800l8.500 -4.800l-9 9.500l-5.500 -4.800z', '#ffffff'),
    ),
  // The second bubble is painted over the first and its tail is negative, so the two point away
  // from each other.
  wechatIcon: () =>
    small(
      speech(19, 19, 16, 13, '#3fb34f', 3) +
        disc(14, 15, 2, '#fff') +
        disc(24, 15, 2, '#fff') +
        speech(32, 30, 13, 10.5, round([0, '#f6fbf6'], [1, '#dcecdc']), -3) +
        disc(28, 27, 1.6, '#3f7a48') +
        disc(36, 27, 1.6, '#3f7a48'),
    ),
};
