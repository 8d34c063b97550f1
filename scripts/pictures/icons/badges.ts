/*
 * Draws the signs that bring a ground of their own: square tiles, round buttons, coins and the
 * Bluetooth ovals. The helpers take colours and ready markup and return a function, which builds
 * the `Drawing` when the build calls it. The sign's own markup is made earlier, while the module
 * loads.
 */
import type { Drawing, Drawings } from '../drawing';
import { disc, lineArt } from '../icon';
import { lettering } from '../lettering';
import { categorySigns } from '../motifs';
import { categoryColours, palette } from '../palette';

const { red, deepRed, gold, deepGold, white, mediumGrey } = palette;

/**
 * The ids `ground` and `edge` are the same in each picture. That works because each becomes a
 * document of its own; two tiles joined in one SVG would share a gradient.
 */
const slope = (id: string, [from, to]: readonly string[]) =>
  `<linearGradient id="${id}" x1="0" y1="0" x2="0.6" y2="1"><stop stop-color="${from}"/><stop offset="1" stop-color="${to}"/></linearGradient>`;

/** A tile with soft corners, lit from the upper left. */
const tile = (size: number, colours: readonly string[], sign: string) => (): Drawing => {
  const corner = size * 0.3;
  // The tag is left open on purpose: the clip path closes it as it is, and the visible square adds
  // its fill first. Both thus keep the same corners, 14.4 for a tile of 48.
  const square = `<rect width="${size}" height="${size}" rx="${corner}"`;
  return {
    width: size,
    height: size,
    svg: `<defs>${slope('ground', colours)}<clipPath id="edge">${square}/></clipPath></defs><g clip-path="url(#edge)">${square} fill="url(#ground)"/><circle cx="${size * 0.2}" cy="${size * 0.06}" r="${size * 0.62}" fill="${white}" fill-opacity=".1"/></g>${sign}`,
  };
};

/**
 * The sign is centred at 27, half the tile, and takes 36 of the 54.
 */
const categoryTile = (id: keyof typeof categorySigns) =>
  tile(54, categoryColours[id], categorySigns[id](27, 27, 36, white));

const serviceColours = ['#fff1f4', '#ffd9e2'] as const;
/**
 * The sign grows with the tile: 54 * 0.54 gives about 29, and the tile of 80 gets about 43.
 */
const serviceTile = (name: string, size = 54) =>
  tile(size, serviceColours, lineArt(name, red, size / 2, size / 2, size * 0.54, { isDuotone: true }));

/** A white button with a red sign, legible on the banner of any tier. */
const onBanner = (name: string, size: number) => disc(name, size, white, red);

const coin = (colours: readonly string[], sign: string) => (): Drawing => ({
  width: 40,
  height: 40,
  svg: `<defs>${slope('ground', colours)}</defs><circle cx="20" cy="20" r="19.5" fill="url(#ground)"/><circle cx="20" cy="20" r="16" fill="none" stroke="${white}" stroke-opacity=".55"/>${sign}`,
});
/**
 * The baseline lies 6.6 below the centre of the coin, about 0.35 of the size, which makes a
 * capital look centred.
 */
const letter = (text: string) =>
  lettering(text, { x: 20, y: 26.6, size: 19, fill: white, weight: 'bold', anchor: 'middle' });

/** The Bluetooth sign in its upright oval. */
const bluetooth =
  (ground: string, colour: string, edge = ground) =>
  (): Drawing => ({
    width: 20,
    height: 27,
    svg: `<rect x=".75" y=".75" width="18.5" height="25.5" rx="9.25" fill="${ground}" stroke="${edge}" stroke-width="1.2"/>${lineArt('bluetooth', colour, 10, 13.5, 18)}`,
  });
/**
 * The ground of the lit Bluetooth signs. The unlit ones pass 'none' as the ground and must name an
 * edge as well, because the edge defaults to the ground and the oval would vanish.
 */
const LIT = '#1f7ae0';

/**
 * The `bookingCategories` keys are made from `categorySigns`, so `hotel` there yields
 * `bookingCategories.hotel`. A sign added to that set needs a registry key too, or
 * `collectPictures` throws.
 */
export const drawings: Drawings = {
  newhotelIcon: categoryTile('hotel'),
  newThemeParkIcon: categoryTile('themepark'),
  newShowsandEventIcon: categoryTile('shows'),
  diningLifestyleIcon: categoryTile('lifestyle'),
  noctaIcon: categoryTile('nightlife'),
  newSerinVantrelIcon: categoryTile('vantrel'),
  notificationIcon: serviceTile('bell'),
  mytripsIcon: serviceTile('luggage'),
  myrewardIcon: serviceTile('gift'),
  digitalkeyIcon: serviceTile('phoneKey'),
  digitalKeyIconNew: serviceTile('phoneKey', 80),

  // The category cards bring their own ground.
  ...Object.fromEntries(
    Object.entries(categorySigns).map(([id, draw]) => [
      `bookingCategories.${id}`,
      (): Drawing => ({ width: 50, height: 50, svg: draw(25, 25, 48, white) }),
    ]),
  ),

  digital_key_shortcut: tile(48, [red, deepRed], lineArt('phoneKey', white, 24, 24, 28)),
  qr_shortcut: tile(48, [red, deepRed], lineArt('scan-qr-code', white, 24, 24, 28)),
  profile_shortcut: tile(48, [red, deepRed], lineArt('user-round', white, 24, 24, 28)),

  scan2payIcon: onBanner('scan-qr-code', 40),
  myQRicon: onBanner('qr-code', 34),
  eoSignupIcon: onBanner('user-round-plus', 30),
  linkcardIcon: onBanner('user-round-plus', 40),
  joinNowIcon: onBanner('link', 40),

  zinCashRound: coin([red, deepRed], letter('Z')),
  zinTreatCircle: coin([gold, deepGold], lineArt('gift', white, 20, 20, 19)),
  zin_voucher: coin([red, deepRed], lineArt('ticket', white, 20, 20, 20)),
  valmora_point_round: coin([gold, deepGold], letter('V')),

  'digitalKey.bluetoothActive': bluetooth(LIT, white),
  bluetoothBlue: bluetooth(LIT, white),
  'digitalKey.bluetoothInactive': bluetooth('none', white, white),
  'digitalKey.bluetoothGray': bluetooth('none', mediumGrey, mediumGrey),
};
