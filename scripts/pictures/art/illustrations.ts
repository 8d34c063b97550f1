/*
 * Draws the app's small illustrations as SVG strings: spot pictures on a tinted ground, tickets,
 * blank portraits, empty pictures and a mock code. Helpers return either loose pieces or a
 * finished drawing; the loose ones are wrapped by one of two functions that add the shared 200
 * square size and the ground. Pieces paint in the order they are joined, so figures go before the
 * desks that hide them. The table at the end ties picture names to functions, and almost all
 * drawing waits for the call.
 */
import { brandMark } from '../brandMark';
import type { Drawing, Drawings } from '../drawing';
import { palette } from '../palette';
import { HOTELS, type HotelCode } from './hotels';
import { gondola, rope } from './parts/cablecar';
import { darker, lighter, mix } from './parts/colour';
import { gift } from './parts/emblems';
import { plant } from './parts/furniture';
import { cloud, ridge } from './parts/landscape';
import { seeded } from './parts/random';
import { box, clip, diagonal, disc, down, group, oval, path, rect, round, shadow, stroke } from './parts/svg';
import {
  bell,
  bust,
  card,
  desk,
  done,
  door,
  kiosk,
  padlock,
  phone,
  sparkle,
  spot,
  suitcase,
} from './parts/things';
import { towerShape } from './parts/towers';

const { red, deepRed, gold } = palette;
const AQUA = '#2b9ba0';
const SIZE = { width: 200, height: 200, densities: [2, 3] };

/**
 * Content is painted in argument order, so a tick or a glint that must lie on top is passed after
 * the object it marks.
 */
const scene = (...content: string[]): Drawing => ({
  ...SIZE,
  svg: spot(SIZE.width, red, ...content),
});
const tinted = (colour: string, ...content: string[]): Drawing => ({
  ...SIZE,
  svg: spot(SIZE.width, colour, ...content),
});

const glints = (colour: string = gold) =>
  sparkle(34, 52, 8, colour) + sparkle(168, 84, 6, colour) + sparkle(152, 34, 5, lighter(colour, 0.3));
const cardMark = brandMark(82, 18, 17, '#ffffff', gold);

/**
 * The desk comes after both figures so that it cuts them off at the waist, and the bell after the
 * desk so that it stands on it.
 */
function assistance(coat: string, guest: string) {
  return (
    plant(36, 164, 74) +
    bust(78, 136, 86, { coat, hair: '#3a2430', cap: coat }) +
    bust(138, 140, 80, { coat: guest, hair: '#7a4a34', long: true }) +
    desk(100, 168, 150, '#7a2a44', brandMark(100, 148, 24, '#ffffff', gold)) +
    bell(60, 115, 17)
  );
}

/**
 * The first two rows get a green disc and tick, the third an empty ring, which shows the form as
 * part done. Their text bars shrink by 9 a row: 50, 41 and 32. The pencil is drawn upright and
 * turned 40 degrees about a point on its own shaft, so its parts keep together.
 */
function form() {
  const line = (y: number, width: number) => rect(92, y, width, 5, '#dcd0d4', { rx: 2.5 });
  return (
    shadow(5, 4, 0.25, path(box(54, 38, 92, 122, 9), '#ffffff')) +
    path(box(78, 31, 44, 15, 6), diagonal([0, lighter(gold, 0.3)], [1, palette.deepGold])) +
    disc(76, 73, 12, mix('#ffffff', red, 0.16)) +
    disc(76, 70, 4.6, red) +
    path('M67 82q0 -8 9 -8t9 8z', red) +
    line(66, 42) +
    line(77, 30) +
    [102, 118, 134]
      .map(
        (y, i) =>
          (i < 2
            ? disc(70, y, 6, '#2fa866') + stroke(`M67 ${y}l2.300 2.400l4.400 -4.800`, '#ffffff', 1.8)
            : disc(70, y, 5.4, 'none', { stroke: '#cbbcc2', 'stroke-width': 1.8 })) +
          line(y - 2.5, 50 - i * 9),
      )
      .join('') +
    group(
      { transform: 'rotate(40 150 128)' },
      rect(145, 92, 10, 56, diagonal([0, '#ff6b86'], [1, deepRed]), { rx: 2 }),
      path('M145 148h10l-5 13z', '#f7dcc0'),
      rect(145, 88, 10, 7, gold, { rx: 2 }),
    )
  );
}

/**
 * The open door is painted after the body because it swings out to the left of it, from the inner
 * edge at x 43 to x 20. The case follows and stands in front.
 */
function safe() {
  return (
    shadow(4, 4, 0.25, path(box(34, 66, 84, 84, 9), diagonal([0, '#8f8594'], [1, '#4c4350']))) +
    path(box(43, 75, 66, 66, 5), '#2d2530') +
    rect(45, 109, 62, 4, '#6d6272') +
    path(box(52, 98, 20, 11, 2), gold) +
    disc(90, 103, 6, 'none', { stroke: '#ffe7b0', 'stroke-width': 3 }) +
    path(box(58, 123, 34, 16, 2), red) +
    path('M43 75L20 84V156L43 141z', diagonal([0, '#a89dad'], [1, '#6a5f70'])) +
    disc(31, 116, 7, 'none', { stroke: '#efe6f0', 'stroke-width': 2.6 }) +
    stroke('M31 109v14M24 116h14', '#efe6f0', 2) +
    suitcase(146, 160, 78, red) +
    sparkle(128, 54, 7, gold) +
    sparkle(60, 46, 5, gold)
  );
}

/**
 * The cable is laid before the cabin that hangs from it. Both towers are mixed towards white, the
 * smaller one more, so they recede behind the case and the heart.
 */
function farewell(colour: string) {
  return (
    stroke('M20 52Q100 66 182 34', '#5a3040', 1.8) +
    gondola(136, 50, 44, colour) +
    towerShape('grand', { x: 70, foot: 160, width: 40, height: 90 }, mix(colour, '#ffffff', 0.2)) +
    towerShape('ambrel', { x: 44, foot: 160, width: 25, height: 60 }, mix(colour, '#ffffff', 0.45)) +
    suitcase(142, 168, 54, colour) +
    path(
      'M103 152c-7 -9 -20 -1 -12 9l12 11l12 -11c8 -10 -5 -18 -12 -9z',
      diagonal([0, lighter(gold, 0.3)], [1, palette.deepGold]),
    ) +
    sparkle(96, 30, 7, gold) +
    sparkle(172, 110, 6, gold)
  );
}

/**
 * Coordinates start at the screen's own corner; the result is handed to the kiosk, which takes it
 * as the content of its display.
 */
function kioskScreen(colour: string) {
  return (
    rect(0, 0, 60, 24, diagonal([0, lighter(colour, 0.15)], [1, darker(colour, 0.2)])) +
    brandMark(25, 12, 15, '#ffffff', gold) +
    rect(9, 31, 34, 4, '#d9cbd0', { rx: 2 }) +
    rect(9, 39, 26, 4, '#e8dde1', { rx: 2 }) +
    path(box(9, 50, 34, 10, 5), colour)
  );
}

function kioskOf(code: HotelCode): Drawing {
  const { colour, tower } = HOTELS[code];
  return tinted(
    colour,
    towerShape(tower, { x: 141, foot: 160, width: 46, height: 88 }, mix('#ffffff', colour, 0.42)),
    kiosk(88, 172, 142, colour, kioskScreen(colour)),
    card(140, 138, 44, colour, -14),
    sparkle(42, 60, 7, gold),
  );
}

/**
 * The board and its tower form one piece, behind the receptionist, and the desk with bell and
 * plant another in front. Moving the person after the desk would show the part it hides.
 */
function receptionOf(code: HotelCode): Drawing {
  const { colour, tower } = HOTELS[code];
  return tinted(
    colour,
    path(box(52, 42, 96, 84, 6), diagonal([0, lighter(colour, 0.2)], [1, darker(colour, 0.3)])) +
      towerShape(tower, { x: 128, foot: 122, width: 26, height: 56 }, lighter(colour, 0.42)),
    bust(92, 136, 88, { coat: darker(colour, 0.12), hair: '#3a2430', long: code === 'AB' }),
    desk(100, 168, 152, mix(colour, '#5a2e3c', 0.35), brandMark(100, 148, 24, '#ffffff', gold)) +
      bell(146, 115, 17) +
      plant(30, 170, 66),
  );
}

function errorMountain(): Drawing {
  const [width, height] = [234, 200];
  const grey = palette.mediumGrey;
  // Each peak is a body, a shade over its right flank and a white cap, all measured from foot and
  // apex. For the tallest, x 120, foot 170, width 150 and height 132 give an apex at y 38 and a
  // base from 45 to 195. It is drawn last of the three, so it stands in front.
  const peak = (x: number, foot: number, w: number, h: number, shade: number) =>
    path(
      `M${x - w / 2} ${foot}L${x} ${foot - h}L${x + w / 2} ${foot}z`,
      down([0, mix('#ffffff', grey, shade)], [1, mix('#ffffff', grey, shade * 0.55)]),
    ) +
    path(
      `M${x} ${foot - h}L${x + w / 2} ${foot}H${x + w * 0.08}L${x - w * 0.04} ${foot - h * 0.5}z`,
      darker(grey, 0.2),
      { opacity: 0.22 },
    ) +
    path(
      `M${x} ${foot - h}L${x + w * 0.13} ${foot - h * 0.74}L${x + w * 0.05} ${foot - h * 0.68}L${x - w * 0.01} ${foot - h * 0.76}L${x - w * 0.07} ${foot - h * 0.66}L${x - w * 0.13} ${foot - h * 0.74}z`,
      '#ffffff',
    );
  return {
    width,
    height,
    svg:
      disc(170, 50, 17, '#ececef') +
      peak(64, 170, 118, 88, 0.6) +
      peak(176, 170, 116, 76, 0.5) +
      peak(120, 170, 150, 132, 1) +
      cloud(4, 104, 74, '#e4e4e8', 1) +
      cloud(160, 88, 66, '#ececef', 1) +
      stroke('M10 170H224', mix('#ffffff', grey, 0.7), 3) +
      stroke('M50 182h44M108 182h74M76 192h60', mix('#ffffff', grey, 0.4), 3),
  };
}

/**
 * Built as an envelope from back to front: the back with its raised flap, the white sheet, the
 * bell on it, then the front pocket, which covers the sheet's lower part and makes it look tucked
 * in.
 */
function emptyInbox() {
  return (
    shadow(
      5,
      4,
      0.25,
      path(
        'M44 92L100 52L156 92V150a8 8 0 0 1 -8 8H52a8 8 0 0 1 -8 -8z',
        diagonal([0, lighter(red, 0.16)], [1, deepRed]),
      ),
    ) +
    path(box(60, 62, 80, 74, 5), '#ffffff') +
    path(
      'M100 76c-12 0 -16 9 -16 18c0 9 -3 11 -6 14h44c-3 -3 -6 -5 -6 -14c0 -9 -4 -18 -16 -18z',
      diagonal([0, lighter(gold, 0.2)], [1, palette.deepGold]),
    ) +
    disc(100, 74, 3, palette.deepGold) +
    path('M94 110a6 6 0 0 0 12 0z', palette.deepGold) +
    path(
      'M44 94L100 130L156 94V150a8 8 0 0 1 -8 8H52a8 8 0 0 1 -8 -8z',
      diagonal([0, lighter(red, 0.28)], [1, red]),
    ) +
    path('M46 155L88 122M154 155L112 122', 'none', {
      stroke: '#ffffff',
      'stroke-width': 2,
      'stroke-opacity': 0.45,
    }) +
    glints()
  );
}

/**
 * The rope goes first so the cabin covers it, and the dotted route lies on the map before the pin
 * and the case are set over it.
 */
function noTrips() {
  return (
    rope(16, 66, 186, 40, 12, '#5a3040', 1.8) +
    gondola(136, 52, 44, gold) +
    shadow(4, 3, 0.22, path('M34 128l38 -12l40 12l46 -14v44l-46 14l-40 -12l-38 12z', '#ffffff')) +
    path('M72 116l40 12v44l-40 -12z', '#f4e6e2') +
    stroke('M48 152q18 -22 34 -10t30 4t28 -14', red, 3, { 'stroke-dasharray': '1 7' }) +
    path(
      'M140 130c-12 -15 -14 -20 -14 -26a14 14 0 0 1 28 0c0 6 -2 11 -14 26z',
      diagonal([0, lighter(red, 0.2)], [1, deepRed]),
    ) +
    disc(140, 104, 5.4, '#ffffff') +
    suitcase(60, 158, 62, red)
  );
}

/**
 * Drawn in a 100 square. The shoulders are clipped to a circle of radius 47 about the centre, so
 * they end inside the badge's rim; the head and hat come after the clip and are not cut by it.
 * Ears precede the head, which hides their inner halves.
 */
function taviFace(): string {
  return (
    disc(50, 50, 49.5, diagonal([0, '#ff4d6f'], [0.6, red], [1, deepRed])) +
    disc(50, 50, 46.5, 'none', { stroke: '#ffffff', 'stroke-width': 1.6, 'stroke-opacity': 0.55 }) +
    clip(
      'M3 50a47 47 0 1 0 94 0a47 47 0 1 0 -94 0',
      path('M22 100Q22 79 50 79T78 100z', '#ffffff'),
      path('M43 80h14l-3 8h-8z', gold),
      disc(50, 93, 3, red),
    ) +
    path(box(15, 46, 10, 18, 5), '#ffe7c4') +
    path(box(75, 46, 10, 18, 5), '#ffe7c4') +
    shadow(2, 1.5, 0.3, path(box(20, 28, 60, 50, 23), down([0, '#ffffff'], [1, '#f0dfe2']))) +
    path(box(27, 38, 46, 31, 15), diagonal([0, '#4a1a3a'], [1, '#1d0820'])) +
    disc(40, 51, 8, round([0, '#8ff2ff', 0.6], [1, '#8ff2ff', 0])) +
    disc(60, 51, 8, round([0, '#8ff2ff', 0.6], [1, '#8ff2ff', 0])) +
    oval(40, 51, 3.7, 4.7, '#b9f6ff') +
    oval(60, 51, 3.7, 4.7, '#b9f6ff') +
    stroke('M43.500 60.500q6.500 5 13 0', '#b9f6ff', 2.3) +
    path('M35 29L37 16H63L65 29q-15 5 -30 0z', diagonal([0, deepRed], [1, '#6a0a22'])) +
    path('M34.500 26q15.500 5 31 0v4.500q-15.500 5 -31 0z', gold) +
    disc(50, 15.5, 2.6, gold)
  );
}

function portrait(ground: string, body: string): Drawing {
  return {
    width: 100,
    height: 100,
    svg:
      rect(0, 0, 100, 100, diagonal([0, lighter(ground, 0.35)], [1, ground])) +
      disc(50, 39, 17.5, body) +
      path('M14 100C14 73 30 63 50 63s36 10 36 37z', body),
  };
}

/**
 * Three ridges start at 0.62, 0.75 and 0.88 of the height, each with more tint than the one
 * before, so the nearest is the strongest. They run 2 past the bottom edge, which keeps a gap from
 * showing there.
 */
function emptyPicture(width: number, height: number, tint: string): Drawing {
  return {
    width,
    height,
    svg:
      rect(0, 0, width, height, down([0, mix('#ffffff', tint, 0.1)], [1, mix('#ffffff', tint, 0.22)])) +
      disc(width * 0.7, height * 0.32, height * 0.07, '#ffffff') +
      [0.2, 0.32, 0.46]
        .map((shade, i) =>
          ridge(
            { y: height * (0.62 + i * 0.13), rise: height * 0.2, seed: 6 + i * 3, hills: 2.6 },
            width,
            height + 2,
            mix('#ffffff', tint, shade),
            mix('#ffffff', tint, shade * 0.7),
          ),
        )
        .join('') +
      brandMark(width / 2, height * 0.42, height * 0.2, '#ffffff'),
  };
}

function qrPicture(): Drawing {
  // The fixed seed gives the same pattern on each call. The cells come from this sequence and
  // encode no data, so the picture only has the look of a code.
  const random = seeded(77);
  const cells = 25;
  // Three nested squares of 7, 5 and 3 cells. Under the even-odd rule of the final path the outer
  // ring and the core are filled and the band between them stays white; the default rule could not
  // be relied on for this.
  const finder = (x: number, y: number) =>
    `M${x} ${y}h7v7h-7zM${x + 1} ${y + 1}v5h5v-5zM${x + 2} ${y + 2}h3v3h-3z`;
  let d = finder(0, 0) + finder(18, 0) + finder(0, 18);
  for (let y = 0; y < cells; y += 1) {
    for (let x = 0; x < cells; x += 1) {
      // Keeps clear the corner marks with a margin of one cell, and a middle block from 9 to 15
      // each way for the brand mark. The test below asks for a random number only on free cells,
      // so resizing these areas shifts the pattern after them too.
      const reserved =
        (x < 8 && y < 8) || (x > 16 && y < 8) || (x < 8 && y > 16) || (x > 8 && x < 16 && y > 8 && y < 16);
      if (!reserved && random() > 0.5) d += `M${x} ${y}h1v1h-1z`;
    }
  }
  // Scaled by 5.44, the 25 cells span 136, which with the shift of 12 leaves an equal white margin
  // of 12 on all sides of the 160 square.
  return {
    width: 160,
    height: 160,
    svg:
      rect(0, 0, 160, 160, '#ffffff') +
      group(
        { transform: 'translate(12 12) scale(5.440)' },
        path(d, palette.darkGrey, { 'fill-rule': 'evenodd' }),
      ) +
      brandMark(80, 81, 32, red, gold),
  };
}

function pass(colour: string, motif: string): Drawing {
  // One outline both fills the ticket and clips the motif, so neither can spill into the notches,
  // half circles of radius 10 from y 46 to 66 on either side. The dashed line and the mark are
  // added unclipped.
  const outline =
    'M10 14H190a6 6 0 0 1 6 6V46a10 10 0 0 0 0 20V100a6 6 0 0 1 -6 6H10a6 6 0 0 1 -6 -6V66a10 10 0 0 0 0 -20V20a6 6 0 0 1 6 -6z';
  return {
    width: 200,
    height: 120,
    svg:
      shadow(4, 3, 0.25, path(outline, diagonal([0, lighter(colour, 0.25)], [1, darker(colour, 0.3)]))) +
      clip(outline, motif) +
      stroke('M146 20V100', '#ffffff', 1.6, { 'stroke-dasharray': '2 5' }) +
      brandMark(171, 60, 28, '#ffffff', gold),
  };
}

/**
 * Names are looked up by the app's picture keys, some with dots in them, which are plain parts of
 * the key and not nested objects. Entries that need no arguments refer to their function directly.
 */
export const drawings: Drawings = {
  assistance: () => scene(assistance(red, '#3d6fb5')),
  assistance_tw: () => scene(assistance(deepRed, '#2b9ba0')),
  checkInAccepted: () =>
    scene(
      phone(
        92,
        100,
        128,
        rect(0, 0, 70, 44, diagonal([0, '#ff4d6f'], [1, deepRed])) +
          towerShape('grand', { x: 32, foot: 44, width: 24, height: 34 }, '#ffffff') +
          rect(10, 56, 44, 5, '#d9cbd0', { rx: 2 }) +
          rect(10, 67, 32, 5, '#e8dde1', { rx: 2 }) +
          path(box(10, 92, 44, 14, 7), gold),
        -6,
      ),
      done(136, 128, 25),
      glints(),
    ),
  pwUpdateSuccess: () => scene(padlock(96, 98, 100, red), done(142, 136, 24), glints()),
  passwordSuccess: () => scene(padlock(96, 98, 100, gold), done(142, 136, 24), glints(red)),
  linkCardIcon: () =>
    scene(
      phone(
        132,
        98,
        118,
        rect(0, 0, 60, 120, down([0, '#fff'], [1, palette.blush])) + brandMark(30, 52, 32, red, gold),
        8,
      ),
      card(72, 110, 98, red, -10, cardMark),
      stroke('M94 58q10 -18 28 -12', red, 3.4, { 'stroke-dasharray': '1 7' }),
      glints(),
    ),
  linkCardActiveIcon: () =>
    scene(
      phone(
        132,
        96,
        118,
        rect(0, 0, 60, 120, down([0, '#fff'], [1, palette.blush])) + brandMark(30, 52, 32, red, gold),
        8,
      ),
      card(72, 108, 98, red, -10, cardMark),
      done(112, 146, 22),
      glints(),
    ),
  complete_profile: () => scene(form()),
  signupSuccess: () =>
    scene(
      bust(96, 154, 124, { coat: red, hair: '#4a2a30', long: true }),
      done(144, 138, 23),
      glints(),
      sparkle(48, 104, 6, red),
    ),
  // Sets its own 48 square in place of the spot, with a smaller case and tick to fit, and so
  // carries no densities.
  myTrips_complete_loader: () => ({
    width: 48,
    height: 48,
    svg: suitcase(21, 44, 36, red) + done(35, 34, 11),
  }),
  myTripPlaceholder: () => scene(noTrips()),
  tavi_thumbnail: () => ({ width: 100, height: 100, svg: taviFace() }),
  errorMountainIconGrey: errorMountain,
  'digitalKey.thankyou': () => scene(farewell(red)),
  thankYouAqua: () => tinted(AQUA, farewell(AQUA)),
  'digitalKey.random': () => scene(safe()),
  'digitalKey.cardType.kiosk': () => kioskOf('BNH'),
  'digitalKey.cardType.kioskMd': () => kioskOf('MD'),
  'digitalKey.cardType.kioskVch': () => kioskOf('VCH'),
  'digitalKey.cardType.abReception': () => receptionOf('AB'),
  'digitalKey.cardType.vgReception': () => receptionOf('VG'),
  'notifications.noNotification': () => scene(emptyInbox()),
  valmoraUnlock: () => scene(padlock(100, 104, 104, red, 1), glints()),
  valmoraLockAqua: () => tinted(AQUA, padlock(100, 98, 104, AQUA), glints()),
  doorAqua: () => tinted(AQUA, door(100, 166, 128, AQUA, false), glints()),
  // The motif stays left of the dashed line at x 146, since the stub beyond it is kept for the
  // mark.
  annualPassImage: () =>
    pass(red, gift(74, 96, 46, gold, red) + sparkle(38, 42, 7, '#ffffff') + sparkle(112, 38, 5, '#ffffff')),
  anytimePassImage: () =>
    pass(
      AQUA,
      disc(74, 60, 30, '#ffffff', { opacity: 0.94 }) +
        stroke('M74 42V60l13 9', AQUA, 4.6) +
        sparkle(28, 40, 6, '#ffffff'),
    ),
  dummyProfile: () => portrait('#d9cdd2', '#ffffff'),
  dummyHeadshot: () => portrait('#c9c9ce', palette.paleGrey),
  placeholder: () => emptyPicture(300, 200, red),
  dummyImageOne: () => emptyPicture(300, 200, palette.mediumGrey),
  qrCode: qrPicture,
};
