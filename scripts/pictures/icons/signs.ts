/*
 * Maps registry keys to the app's small signs, from arrows and controls to account and wallet
 * icons. Many come from `icon`, which finds a shape by name, first among our own and then in
 * lucide. `strokes` takes markup in points for pictures that are not square or need a shape of
 * their own, while `ring` and `disc` put a sign on a round ground. The groups are records of
 * functions that are merged at the end, so a `Drawing` is made only when the build calls for it.
 */
import type { Drawing, Drawings } from '../drawing';
import { disc, type IconOptions, icon } from '../icon';
import { palette } from '../palette';

const { red, white, gold, darkGrey, mediumGrey, lightGrey, green, maroon, black } = palette;

/** One drawing in several colours: registry keys to colours. */
const inColours = (name: string, colours: Record<string, string>, options?: IconOptions): Drawings =>
  Object.fromEntries(Object.entries(colours).map(([key, colour]) => [key, icon(name, colour, options)]));

/** Shapes given in points, for places that are not square. */
const strokes =
  (width: number, height: number, colour: string, markup: string, weight = 1.5) =>
  (): Drawing => ({
    width,
    height,
    svg: `<g fill="none" stroke="${colour}" stroke-width="${weight}" stroke-linecap="round" stroke-linejoin="round">${markup}</g>`,
  });

/**
 * Made for a picture of 9 by 17: the arms run from y = 3 to 14, which puts the point at 8.5, the
 * exact middle.
 */
const chevronRight = '<path d="M2 3l5 5.5L2 14"/>';
/**
 * Made for a picture of 15 by 15, as is the upward one.
 */
const chevronDown = '<path d="M2 5.2l5.5 4.9L13 5.2"/>';
/**
 * The downward chevron mirrored at the middle of 15: 5.2 becomes 9.8, and 10.1 becomes 4.9.
 */
const chevronUp = '<path d="M2 9.8l5.5-4.9L13 9.8"/>';
/**
 * Made for 15 by 10 and spans 1 to 14 by 1.1 to 8.9. At a weight of 1.1 the line reaches 0.55
 * further, to 9.45 at the foot, and stays inside; above a weight of 2 the corners of the eye would
 * be cut off.
 */
const eye =
  '<path d="M1 5C2.4 2.5 4.7 1.1 7.5 1.1S12.6 2.5 14 5c-1.4 2.5-3.7 3.9-6.5 3.9S2.4 7.5 1 5z"/><circle cx="7.5" cy="5" r="1.8"/>';
/**
 * The mask shows the eye where it is white and hides it under the black stroke, which is 3.4 wide
 * and leaves a gap on both sides of the slash. The slash itself comes after the masked group, or
 * the mask would swallow it. `stroke="none"` keeps the white area from inheriting the line of the
 * surrounding group.
 */
const crossedEye = `<mask id="gap"><path fill="#fff" stroke="none" d="M-1-1h17v12H-1z"/><path stroke="#000" stroke-width="3.4" d="M3.2.2l8.6 9.6"/></mask><g mask="url(#gap)">${eye}</g><path d="M3.4.8l8.2 8.4"/>`;

/** A ticket with notches in its short sides and a line to tear along. */
const ticket = (x: number, y: number, width: number, height: number) => {
  const right = x + width;
  // The notches have a radius of 2 and are centred here, from `middle - 2` to `middle + 2`. With
  // corners of 1.8 a ticket must be at least 7.6 high, or its short sides would run back over
  // themselves.
  const middle = y + height / 2;
  // The tear line sits nearer the right end: for the ticket at 1.5 with a width of 26 it is at x =
  // 18.14.
  const tear = x + width * 0.64;
  // The corners turn with the outline (sweep 1) and the notches against it (sweep 0), which is
  // what makes the notches cut inwards. The dashed line stops 2.8 short of both long sides.
  return `<path d="M${x + 1.8} ${y}H${right - 1.8}a1.8 1.8 0 0 1 1.8 1.8V${middle - 2}a2 2 0 0 0 0 4V${y + height - 1.8}a1.8 1.8 0 0 1-1.8 1.8H${x + 1.8}a1.8 1.8 0 0 1-1.8-1.8V${middle + 2}a2 2 0 0 0 0-4V${y + 1.8}a1.8 1.8 0 0 1 1.8-1.8z"/><path d="M${tear} ${y + 2.8}V${y + height - 2.8}" stroke-dasharray="1.6 2.6"/>`;
};

/**
 * The tilted ticket comes first, then a white patch that hides its lines where the front ticket
 * lies over it, then the front ticket. The patch stops at x = 25, the depth of the right notch (27
 * - 2), so it does not fill that notch with white.
 */
const twoTickets = `<g transform="rotate(-9 17 12)">${ticket(8, 2.6, 24, 12)}</g><g><path d="M3.8 9.4H25v13.8H2.8z" fill="#fff" stroke="none"/>${ticket(2, 9.4, 25, 13.4)}</g>`;

/**
 * The outline has the colour of the fill and round joins, which softens the points of the star.
 */
const filledStar = (colour: string) => (): Drawing => ({
  width: 15,
  height: 15,
  svg: `<path fill="${colour}" stroke="${colour}" stroke-linejoin="round" d="M7.5 1.6l1.8 3.7 4.1.6-3 2.9.7 4-3.6-1.9-3.6 1.9.7-4-3-2.9 4.1-.6z"/>`,
});

/**
 * `icon` returns a function, so it is called on the spot for its markup. Given the same `size`, it
 * centres the sign where the circle is centred. For a size of 40 the radius is 18.8 and the line
 * reaches 19.55, just inside the edge; the sign's grid takes 22.4.
 */
const ring = (name: string, size: number, colour: string) => (): Drawing => ({
  width: size,
  height: size,
  svg: `<circle cx="${size / 2}" cy="${size / 2}" r="${size / 2 - 1.2}" fill="${white}" stroke="${colour}" stroke-width="1.5"/>${icon(name, colour, { width: size, inset: 0.56 })().svg}`,
});

/**
 * An inset above 1 lets the grid outgrow the shorter side: the back arrows get 19 * 1.15 = 21.85
 * in a picture 19 high. This cuts nothing off, since the arrow leaves the top and bottom of its
 * grid empty.
 */
const navigation: Drawings = {
  backArrowIconRed: icon('arrow-left', red, { width: 22, height: 19, inset: 1.15 }),
  backArrowIconWhite: icon('arrow-left', white, { width: 22, height: 19, inset: 1.15 }),
  shareIconRed: icon('share', red, { width: 24, height: 21 }),
  crossIconRed: icon('x', red),
  redCrossIconSmall: icon('x', red, { width: 16 }),
  greyCross: icon('x', mediumGrey),
  navigationIconX: icon('x', red),
  'digitalKey.closeGray': icon('x', mediumGrey),
  closeIconRed: ring('x', 40, red),
  rightRed: strokes(9, 17, red, chevronRight),
  rightWhite: strokes(9, 17, white, chevronRight),
  rightBlack: strokes(9, 17, black, chevronRight),
  downIconRed: strokes(15, 15, red, chevronDown, 1.6),
  upIconRed: strokes(15, 15, red, chevronUp, 1.6),
  arrowScrollDown: icon('chevrons-down', red),
  rightArrowRed: icon('arrow-right', red, { width: 22 }),
  leftArrowRed: icon('arrow-left', red, { width: 22 }),
  rightArrowWhite: icon('arrow-right', white, { width: 24 }),
  'buttonIcons.chevronLeftRed': icon('chevron-left', red),
  'buttonIcons.cheronLeftGold': icon('chevron-left', gold),
};

/**
 * `refreshSolidBg` sets its stroke by hand: its grid is 120 * 0.58 = 69.6, for which the default
 * would be the floor of 0.8, while 2.2 comes to about 6.4 points.
 */
const controls: Drawings = {
  ...inColours(
    'check',
    { checkIconWhite: white, checkIconRed: red, checkIconGrey: mediumGrey, greyTick: mediumGrey },
    { width: 20 },
  ),
  tickIconGreen: disc('check', 18, green, white, { inset: 0.66 }),
  tickIconRed: ring('x', 18, red),
  addActiveIconRed: disc('plus', 30, red, white),
  minusActiveIconRed: disc('minus', 30, red, white),
  addDeactiveIconRed: ring('plus', 30, lightGrey),
  minusDeactiveIconRed: ring('minus', 30, lightGrey),
  addMoreRoundPlusRed: disc('plus', 34, red, white),
  roundPlusIconGrey: ring('plus', 30, mediumGrey),
  roundMinusIconGrey: ring('minus', 30, mediumGrey),
  refreshSolidBg: disc('refresh-cw', 120, red, white, { stroke: 2.2 }),
  // Written out because `strokes` draws outlines without a fill. Its radius of 4.2 nearly matches
  // the open circle below, whose line reaches 3.8 + 0.5 = 4.3, so the two can take each other's
  // place without a visible jump in size.
  circleFillIconWhite: () => ({
    width: 10,
    height: 10,
    svg: `<circle cx="5" cy="5" r="4.2" fill="${white}"/>`,
  }),
  circleIconWhite: strokes(10, 10, white, '<circle cx="5" cy="5" r="3.8"/>', 1),
  eyeIconRed: strokes(15, 10, red, eye, 1.1),
  eyeIconGrey: strokes(15, 10, mediumGrey, eye, 1.1),
  eyeIconSlashRed: strokes(15, 10, red, crossedEye, 1.1),
  orgIconPasswordMasked: icon('eye-off', mediumGrey, { width: 25, inset: 0.92 }),
  orgIconPasswordVisible: icon('eye', mediumGrey, { width: 25, inset: 0.92 }),
  searchIconRed: icon('search', red, { width: 18 }),
  iconSearchNew: icon('search', red),
  editIcon: icon('pencil', red, { width: 25, inset: 0.8 }),
  pencilIcon: icon('pencil', red),
  infoIconRed: icon('info', red, { width: 18 }),
  iconTooltip: icon('info', red, { width: 20 }),
  moreInfoIconRed: icon('info', red, { width: 23 }),
  helpIconGrey: icon('circle-question-mark', mediumGrey),
  'digitalKey.help': icon('circle-question-mark', red, { width: 20 }),
  warningIconGrey: icon('triangle-alert', mediumGrey, { width: 16, height: 15, inset: 1.05 }),
  warningIconMaroon: icon('triangle-alert', maroon, { width: 24 }),
  warningIconWhite: icon('triangle-alert', white, { width: 24 }),
  favouriteActive: icon('heart', red, { isDuotone: true }),
  favouriteInactive: icon('heart', mediumGrey),
  download: icon('share-2', red, { width: 50, inset: 0.5 }),
  SortFilter: icon('arrow-down-wide-narrow', white, { width: 50, inset: 0.52 }),
  sortIcon: icon('arrow-down-wide-narrow', red),
  rotateIconRed: icon('rotate-cw', red),
  zoomImage: icon('zoom-in', red),
  soundIconWhite: icon('volume-2', white),
  noSoundWhite: icon('volume-x', white),
  cameraIconWhite: icon('camera', white),
  gearIconWhite: icon('settings', white),
  clogIconRed: icon('settings', red),
  languageToggleIconRed: icon('languages', red),
  room360IconWhite: icon('rotate-3d', white),
};

/**
 * Without a `stroke` the line is 1.6 points thick at medium sizes, but limits apply at both ends:
 * at 16 the cap of 2.2 on the grid gives about 1.5 points, and at 110 the floor of 0.8 gives about
 * 3.7. Keys with the same shape, colour and size, such as `comboTicketIconRed` and `comboIconRed`,
 * have equal drawings, which the build can store as one file.
 */
const subjects: Drawings = {
  ...inColours('map-pin', { locationIconGrey: mediumGrey, locationIconRed: red }),
  locationIconGreySmall: icon('map-pin', mediumGrey, { width: 16 }),
  clockIconGrey: icon('clock', mediumGrey),
  ...inColours('flame', { fireIconGrey: mediumGrey, fireIconRed: red }),
  ...inColours('dumbbell', { gymIconGrey: mediumGrey }),
  ...inColours('teaBowl', { teaIconGrey: mediumGrey }),
  ...inColours('mahjongTile', { mahjongIconGrey: mediumGrey }),
  ...inColours('roomCard', { membershipGrey: mediumGrey, membershipRed: red }),
  ...inColours('briefcase', { hotelIconGrey: mediumGrey, hotelIconRed: red, hotelsIconRed: red }),
  ...inColours('shopping-bag', {
    shoppingIconGrey: mediumGrey,
    shoppingIconWhite: white,
    shoppingIconRed: red,
  }),
  ...inColours('utensils', { dinningIconGrey: mediumGrey, dinningIconWhite: white, dinningIconRed: red }),
  ...inColours('calendarStar', {
    entertainmentIconGrey: mediumGrey,
    entertainmentIconWhite: white,
    entertainmentIconRed: red,
  }),
  ...inColours('mountainFlag', {
    gettingHereIconGrey: mediumGrey,
    gettingHereIconRed: red,
    gettingHereIconWhite: white,
  }),
  ...inColours('roller-coaster', {
    themeParksIconGrey: mediumGrey,
    themeParksIconRed: red,
    themeParksIconWhite: white,
  }),
  ...inColours(
    'fallingStar',
    { fallingStarRedIcon: red, fallingStarGreyIcon: mediumGrey, fallingStarWhiteIcon: white },
    { width: 18 },
  ),
  ...inColours('bed-double', { checkInGreyIcon: mediumGrey, checkInRedIcon: red }),
  ...inColours('door-open', { doorAccessGreyIcon: mediumGrey, doorAccessRedIcon: red }),
  ...inColours('star', { nightlifeGreyIcon: mediumGrey, nightlifeRedIcon: red }),
  ...inColours('concierge-bell', { roomReservationGreyIcon: mediumGrey, roomReservationRedIcon: red }),
  ...inColours('pepper', { pepperIconRed: red, pepperIconGrey: mediumGrey }),
  ...inColours('calendar-days', { calendarIconRed: red, redCalender: red, calendarIconGrey: mediumGrey }),
  smallCal: icon('calendar-days', red, { width: 16 }),
  ...inColours('contact-round', { contactRed: red, contactGrey: mediumGrey }),
  carIconRed: icon('car', red),
  limoIconRed: icon('car-front', red),
  planeIconRed: icon('plane', red),
  airplane: icon('plane', darkGrey),
  trainIconRed: icon('train-front', red),
  busIconRed: icon('bus', red),
  serinBusIconRed: icon('bus-front', red),
  vantrelIconRed: icon('cable-car', red),
  weatherIconWhite: icon('cloud-sun', white),
  emailSentIconGrey: icon('mail-check', mediumGrey),
  discountIcon: icon('badge-percent', red),
  LiveChat: icon('messages-square', red),
  ticketIconRed: strokes(29, 17, red, ticket(1.5, 1.5, 26, 14)),
  comboTicketIconRed: strokes(34, 25, red, twoTickets),
  comboIconRed: strokes(34, 25, red, twoTickets),
  lightningIconRed: strokes(12, 20, red, '<path d="M7.2 1.5 1.3 11.2h4.4L4.7 18.5l6-10.1H6.2z"/>'),
  starWhite: filledStar(white),
  star: filledStar(gold),
  highlights_star: filledStar(red),
  receiptIconRed: icon('receipt-text', red),
  newReceiptIcon: icon('receipt-text', red),
  'buttonIcons.cart': icon('shopping-cart', white, { width: 22 }),
  cartIconGrey: icon('shopping-cart', mediumGrey, { width: 110 }),
  keyIcon: icon('key-round', red, { width: 60, isDuotone: true }),
  specialRqIcon: icon('clipboard-pen-line', red),
  qrscannerIconRed: icon('scan-qr-code', red, { width: 26 }),
  slotMachine: icon('slotMachine', red, { width: 44, isDuotone: true }),
  tableGame: icon('playingCards', red, { width: 44, isDuotone: true }),
};

/** Trip rows are wider than high. */
const trips = inColours(
  'luggage',
  { myTipRed: red, myTipGrey: mediumGrey },
  { width: 35, height: 30, isDuotone: true },
);

/**
 * Dividing the inset by 1.4 evens out the larger box: 42 * 0.86 / 1.4 = 25.8, the same grid as 30
 * * 0.86 for `languageIcon`. Change the width and the divisor together, or these two will no
 * longer match the others.
 */
const account: Drawings = {
  languageIcon: icon('languages', red, { width: 30, inset: 0.86 }),
  // The settings card draws these two 1.4 times larger than their neighbours.
  newtransferIcon: icon('coins', red, { width: 42, inset: 0.86 / 1.4 }),
  changePinIcon: icon('rectangle-ellipsis', red, { width: 42, inset: 0.86 / 1.4 }),
  ...inColours('scan-face', { faceId: red, faceIOSIcon: red }, { width: 30, inset: 0.92 }),
  ...inColours(
    'fingerprint-pattern',
    {
      redFingerprint: red,
      fingerprintIconRed: red,
      fingerprintIOSIcon: red,
      fingerprintIconNew: red,
      whiteFingerprint: white,
    },
    { width: 30, inset: 0.92 },
  ),
  globe_iconx1: icon('globe', red),
  orgIconPassword: icon('lock-keyhole', mediumGrey, { width: 25, inset: 0.88 }),
  orgIconEmail: icon('mail', mediumGrey, { width: 25, inset: 0.88 }),
  orgIconMobile: icon('smartphone', mediumGrey, { width: 25, inset: 0.88 }),
  orgMember: icon('user-round', mediumGrey, { width: 25, inset: 0.88 }),
  orgDob: icon('cake', mediumGrey, { width: 25, inset: 0.88 }),
  orgIdDoc: icon('id-card', mediumGrey, { width: 25, inset: 0.88 }),
  orgFlag: icon('flag', mediumGrey, { width: 25, inset: 0.88 }),
  ...inColours(
    'mail',
    {
      'contactMethod.email.red': red,
      'contactMethod.email.white': white,
      'contactMethod.email.gold': gold,
      'contactMethod.email.grey': mediumGrey,
    },
    { width: 40, isDuotone: true, inset: 0.9 },
  ),
  ...inColours(
    'smartphone',
    {
      'contactMethod.mobile.red': red,
      'contactMethod.mobile.white': white,
      'contactMethod.mobile.gold': gold,
      'contactMethod.mobile.grey': mediumGrey,
    },
    { width: 40, isDuotone: true, inset: 0.9 },
  ),
  'offerWalletCategories.available': icon('ticket-percent', red),
  'offerWalletCategories.utilized': icon('ticket-check', red),
  'offerWalletCategories.redeemed': icon('gift', red),
  'digitalKey.unlock': icon('lock-keyhole-open', red),
};

const tabs: Drawings = {
  ...inColours(
    'house',
    { homeRed: red, homeGrey: mediumGrey, 'tabBarIcons.homeGold': gold },
    { width: 28, isDuotone: true },
  ),
  ...inColours(
    'user-round',
    { 'tabBarIcons.profile': red, profileIconRed: red, 'tabBarIcons.profileGold': gold },
    { width: 28, isDuotone: true },
  ),
};

/**
 * The left side becomes part of a registry key and the right side names the shape, so renaming an
 * action here also means renaming its keys in the registry.
 */
const walletActions = {
  topup: 'walletPlus',
  transfer: 'arrow-left-right',
  zinQr: 'qr-code',
  history: 'history',
};
/**
 * Each action yields two entries, hence the `flatMap`: `topup` gives `ewalletBar.topup.enabled` in
 * red and `ewalletBar.topup.disabled` in grey, with the same shape and size so that only the
 * colour changes between the states.
 */
const wallet: Drawings = Object.fromEntries(
  Object.entries(walletActions).flatMap(([action, name]) => [
    [`ewalletBar.${action}.enabled`, icon(name, red, { width: 30, inset: 0.94 })],
    [`ewalletBar.${action}.disabled`, icon(name, mediumGrey, { width: 30, inset: 0.94 })],
  ]),
);

/**
 * A key that stood in two groups would silently take the later one. `collectPictures` sees only
 * the merged record, so its check for keys drawn twice works between modules and not within this
 * one.
 */
export const drawings: Drawings = {
  ...navigation,
  ...controls,
  ...subjects,
  ...trips,
  ...account,
  ...tabs,
  ...wallet,
};
