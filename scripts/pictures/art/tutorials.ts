/*
 * Builds the tutorial, onboarding and payment notice pictures as SVG markup, several of them once
 * per language. Small builders return strings, and `stage`, `notice` and `welcomePage` wrap those
 * in a `Drawing` with its size. Later markup is painted over earlier markup, so the order of the
 * pieces decides what lies in front. The screen handed to `phone` has coordinates of its own,
 * while coins, sparkles and labels use those of the whole picture. The map at the end ties
 * registry keys to functions, so a page is put together only when the build calls for it.
 */
import { brandMark } from '../brandMark';
import type { Drawing, Drawings } from '../drawing';
import { lettering } from '../lettering';
import { palette } from '../palette';
import { darker, lighter, mix } from './parts/colour';
import { coin } from './parts/emblems';
import { hills, vista } from './parts/landscape';
import { MOODS } from './parts/moods';
import { seeded } from './parts/random';
import { box, clip, diagonal, disc, down, group, path, rect, shadow, stroke } from './parts/svg';
import { bust, card, desk, done, phone, sparkle } from './parts/things';
import { towerShape } from './parts/towers';

type Language = 'en' | 'mandarin';

const { red, deepRed, gold, darkGrey } = palette;

const words = (
  text: string,
  x: number,
  y: number,
  size: number,
  fill: string,
  weight: 'regular' | 'medium' | 'semibold' = 'medium',
) => lettering(text, { x, y, size, fill, weight, anchor: 'middle' });

/** A QR code in small, for screens within pictures. */
function code(x: number, y: number, size: number): string {
  // The cells are filled by random numbers, so the pattern carries no data. Path units are cells
  // of a 15 by 15 grid, which the final scale fits to `size`: 60 gives 4 units per cell.
  const random = seeded(31);
  const finder = (fx: number, fy: number) => `M${fx} ${fy}h5v5h-5zM${fx + 1} ${fy + 1}v3h3v-3z`;
  let d = finder(0, 0) + finder(10, 0) + finder(0, 10);
  for (let row = 0; row < 15; row += 1) {
    for (let column = 0; column < 15; column += 1) {
      // Each finder takes 5 cells plus a blank one towards the rest; on the right that is column
      // 9, as the finder starts at 10. Reserved cells draw no random number, so changing this test
      // also shifts the numbers that later cells get.
      const reserved = (row < 6 && column < 6) || (row < 6 && column > 8) || (row > 8 && column < 6);
      if (!reserved && random() > 0.48) d += `M${column} ${row}h1v1h-1z`;
    }
  }
  return group(
    { transform: `translate(${x} ${y}) scale(${size / 15})` },
    path(d, darkGrey, { 'fill-rule': 'evenodd' }),
  );
}

/** A wide pale stage with hills along its foot. */
function stage(...content: string[]): Drawing {
  const [width, height] = [320, 200];
  // The spread has to come first, or the dawn's own colours would win over these three.
  const pale = {
    ...MOODS.dawn,
    far: mix('#ffffff', red, 0.16),
    near: mix('#ffffff', red, 0.34),
    mist: '#ffffff',
  };
  // The content goes inside the clip and after the hills, so it stands in front of them and is cut
  // at the rounded corners.
  return {
    width,
    height,
    svg: clip(
      box(0, 0, width, height, 18),
      rect(0, 0, width, height, down([0, '#fff5f7'], [1, '#fde3ea'])),
      hills(width, height, pale, { seed: 9, first: 0.68, last: 0.92, layers: 3, rise: 0.14, misty: 0.4 }),
      ...content,
    ),
  };
}

const chip = (x: number, y: number, text: string, chosen: boolean) =>
  path(box(x, y, 44, 18, 9), chosen ? red : '#ffffff', {
    stroke: chosen ? red : '#e6cdd4',
    'stroke-width': 1,
  }) + words(text, x + 22, y + 12.8, 9.5, chosen ? '#ffffff' : darkGrey);

/**
 * Both languages need the same keys: the builders read them from whichever entry `language` picks,
 * and the compiler rejects a key that only one has.
 */
const STEP_WORDS = {
  en: {
    amount: 'Choose amount',
    confirm: 'Top up',
    anywhere: 'Anytime, anywhere',
    area: 'e-Cash Counter',
    show: 'Show your QR code',
    checked: 'Verified',
  },
  mandarin: {
    amount: '选择金额',
    confirm: '充值',
    anywhere: '随时随地',
    area: 'e-Cash 柜台',
    show: '出示二维码',
    checked: '验证成功',
  },
} as const;

function chooseAmount(language: Language): Drawing {
  const text = STEP_WORDS[language];
  // The chips at 12 and 68 are 44 wide, so each pair spans 12 to 112 like the button below,
  // centred on 62. `scanCode` centres on 45 and the welcome pages on 75, each about a quarter of
  // the size given to `phone` (250, 182 and 300), so a new size calls for a new layout.
  const screen =
    rect(0, 0, 130, 36, diagonal([0, lighter(red, 0.1)], [1, deepRed])) +
    words(text.amount, 62, 30.5, 12, '#ffffff', 'semibold') +
    words('RM 500', 62, 66, 21, darkGrey, 'semibold') +
    [
      ['100', 12],
      ['300', 68],
    ]
      .map(([label, x]) => chip(x as number, 78, String(label), false))
      .join('') +
    chip(12, 102, '500', true) +
    chip(68, 102, '1000', false) +
    path(box(12, 132, 100, 24, 12), gold) +
    words(text.confirm, 62, 148, 11.5, darkGrey, 'semibold');
  // Text is placed by its baseline, so it goes 0.35 of its size below the coin's centre to look
  // centred: size 17 at 122 gives 127.95.
  const z = (x: number, y: number, size: number) =>
    lettering('RM', { x, y: y + size * 0.35, size, weight: 'bold', anchor: 'middle', fill: '#7a4f20' });
  return stage(
    phone(160, 146, 250, screen),
    coin(54, 122, 27, gold, z(54, 122, 17)),
    coin(84, 156, 19, gold, z(84, 156, 12)),
    coin(266, 128, 24, gold, z(266, 128, 15)),
    path(box(222, 34, 92, 26, 13), '#ffffff') +
      words(text.anywhere, 268, 51, language === 'en' ? 9.6 : 12, red, 'semibold'),
    sparkle(62, 58, 9, gold),
    sparkle(250, 84, 6, red),
  );
}

function visitArea(language: Language): Drawing {
  // The tip of the pin is at 0 0 and the body rises from it, so the translation below names the
  // spot it points at.
  const pin =
    path(
      'M0 0c-17 -21 -20 -28 -20 -37a20 20 0 0 1 40 0c0 9 -3 16 -20 37z',
      diagonal([0, lighter(red, 0.2)], [1, deepRed]),
    ) + disc(0, -37, 7.6, '#ffffff');
  // Painted from back to front: the desk follows the two busts so that it covers them where they
  // overlap.
  return stage(
    towerShape('meridel', { x: 42, foot: 178, width: 44, height: 108 }, mix('#ffffff', red, 0.34)),
    towerShape('grand', { x: 286, foot: 178, width: 52, height: 128 }, mix('#ffffff', red, 0.34)),
    path(box(84, 56, 152, 96, 6), diagonal([0, lighter(red, 0.06)], [1, deepRed])),
    path(box(84, 44, 152, 24, 6), gold),
    words(STEP_WORDS[language].area, 160, 61, 13.5, '#4a1a2a', 'semibold'),
    bust(134, 160, 82, { coat: '#3a2430', hair: '#3a2430' }),
    bust(186, 160, 82, { coat: '#3a2430', hair: '#7a4a34', long: true }),
    desk(160, 184, 172, '#7a2a44', brandMark(160, 160, 26, '#ffffff', gold)),
    group({ transform: 'translate(270 66)' }, shadow(3, 2, 0.3, pin)),
  );
}

function scanCode(language: Language): Drawing {
  const text = STEP_WORDS[language];
  const screen =
    rect(0, 0, 100, 30, diagonal([0, lighter(red, 0.1)], [1, deepRed])) +
    brandMark(45, 16, 18, '#ffffff', gold) +
    code(15, 44, 60) +
    words(text.show, 45, 124, language === 'en' ? 7.6 : 9.5, darkGrey, 'semibold');
  // The beam and the red line are given in stage coordinates and not derived from the phone or the
  // scanner, so they must be moved along with either. The beam comes after the phone, and its low
  // opacity lets the screen show through.
  return stage(
    phone(110, 104, 182, screen, -5),
    group(
      { transform: 'translate(222 132) rotate(-14)' },
      shadow(
        4,
        3,
        0.3,
        path(box(-24, -30, 62, 38, 10), diagonal([0, '#5a4a54'], [1, '#2a1a24'])) +
          path(box(4, 0, 22, 58, 8), diagonal([0, '#5a4a54'], [1, '#2a1a24'])),
        rect(-27, -22, 6, 22, '#ff5d6c', { rx: 2 }),
      ),
    ),
    path('M196 120L118 72V138L198 138z', red, { opacity: 0.16 }),
    stroke('M66 102L154 95', red, 2.4),
    done(274, 44, 20),
    words(text.checked, 274, 80, 12, '#24834f', 'semibold'),
    sparkle(42, 46, 8, gold),
  );
}

/**
 * The lines pair up by position with the three signs in `notice`, so a further line needs a sign
 * of its own there.
 */
const NOTICE = {
  en: {
    title: 'Before you pay',
    lines: [
      ['Your bank opens next', 'Sign in there to approve the payment.'],
      ['Use your own account', 'Payments in other names are refused.'],
      ['Keep the app open', 'Stay until you see the payment result.'],
    ],
  },
  mandarin: {
    title: '付款前请注意',
    lines: [
      ['即将前往银行页面', '请登录网上银行，确认付款。'],
      ['请使用本人户口', '恕不接受他人名下户口的款项。'],
      ['请勿关闭应用程序', '请等待付款结果显示后再离开。'],
    ],
  },
} as const;

/** Stands on the white of a dialog, at about its own size: the small print must stay readable. */
function notice(language: Language): Drawing {
  // The height leaves room for the rows: the last one is at y = 180 + 2 * 64 = 308, and its disc
  // reaches 24 * 0.9 = 21.6 further, to 329.6.
  const [width, height] = [300, 334];
  const { title, lines } = NOTICE[language];
  // Each sign is drawn around 0 0, the centre of its disc, so that the row's group can move and
  // shrink both together.
  const signs = [
    path('M-13 -4L0 -13L13 -4zM-11 -1h4v10h-4zM-2 -1h4v10h-4zM7 -1h4v10h-4zM-13 11h26v3h-26z', '#ffffff'),
    disc(0, -5, 5.4, '#ffffff') + path('M-11 12q0 -11 11 -11t11 11z', '#ffffff'),
    path(box(-7.5, -13, 15, 26, 3), 'none', { stroke: '#ffffff', 'stroke-width': 2.6 }) +
      disc(0, 8.4, 1.5, '#ffffff'),
  ];
  return {
    width,
    height,
    svg:
      card(142, 48, 112, red, -9) +
      disc(202, 70, 24, '#ffffff') +
      disc(202, 70, 20, gold) +
      stroke('M202 61v11', '#5a2e1c', 4) +
      disc(202, 79, 2.4, '#5a2e1c') +
      words(title, width / 2, 132, 24, darkGrey, 'semibold') +
      lines
        .map(([lead, more], i) => {
          const y = 180 + i * 64;
          return (
            group(
              { transform: `translate(24 ${y}) scale(.9)` },
              disc(0, 0, 24, diagonal([0, lighter(red, 0.16)], [1, deepRed])),
              signs[i] as string,
            ) +
            lettering(lead, { x: 58, y: y - 3, size: 17, fill: darkGrey, weight: 'semibold' }) +
            lettering(more, { x: 58, y: y + 17, size: 13.5, fill: '#5a5a5a' })
          );
        })
        .join(''),
  };
}

/** An onboarding page: a phone on the morning hills, showing what the app offers. */
function welcomePage(screen: string, extra = ''): Drawing {
  // `extra` is painted last and in page coordinates, so it can lie across the phone.
  const [width, height] = [320, 360];
  return {
    width,
    height,
    svg:
      vista(width, height, MOODS.dawn, {
        seed: 40,
        first: 0.6,
        last: 0.93,
        layers: 4,
        rise: 0.16,
        sunAt: [0.78, 0.16, 0.035],
      }) +
      phone(160, 186, 300, screen) +
      extra,
  };
}

/**
 * Built once when the module loads and shared by the five screens below, which set their own
 * content beneath its height of 52.
 */
const header =
  rect(0, 0, 160, 52, diagonal([0, lighter(red, 0.1)], [1, deepRed])) +
  brandMark(75, 30, 24, '#ffffff', gold);

function itinerary(): string {
  // Rows are 56 apart. A connector ends at y + 56 and the next dot starts at y + 63, so they do
  // not touch; the last row has no connector. `Number` and `String` are needed because the
  // compiler sees the mixed pairs as arrays of string or number.
  return (
    header +
    [
      [red, 74],
      ['#a87aff', 130],
      ['#2b9ba0', 186],
      [gold, 242],
    ]
      .map(
        ([colour, y], i) =>
          (i < 3 ? stroke(`M24 ${Number(y) + 16}v40`, '#e6d6da', 2) : '') +
          disc(24, Number(y) + 14, 7, String(colour)) +
          path(box(42, Number(y) - 4, 94, 40, 7), mix('#ffffff', String(colour), 0.14)) +
          rect(52, Number(y) + 7, 58 - i * 7, 5, darker(String(colour), 0.1), { rx: 2.5 }) +
          rect(52, Number(y) + 19, 40, 4, '#cbbcc2', { rx: 2 }),
      )
      .join('')
  );
}

function calendar(): string {
  return (
    header +
    Array.from({ length: 35 }, (_, i) => {
      // Seven days make a row: day 16 falls in column 2 of row 2, counted from 0, at x = 19 + 2 *
      // 18.6 = 56.2 and y = 84 + 2 * 26 = 136.
      const [x, y] = [19 + (i % 7) * 18.6, 84 + Math.floor(i / 7) * 26];
      // Days 16 to 19 lie within one row (14 to 20), so the stay reads as an unbroken run.
      const stay = i >= 16 && i <= 19;
      return (
        disc(x, y, 8, stay ? red : i === 25 ? gold : '#f6edef') +
        rect(x - 3, y - 1, 6, 2, stay ? '#ffffff' : '#b9a8ae', { rx: 1 })
      );
    }).join('') +
    path(box(14, 220, 122, 44, 8), mix('#ffffff', red, 0.1)) +
    rect(26, 232, 64, 5, red, { rx: 2.5 }) +
    rect(26, 244, 44, 4, '#cbbcc2', { rx: 2 })
  );
}

function miniMap(): string {
  // The cast to 'grand' only satisfies the compiler; the three names reach `towerShape` as they
  // are written.
  return (
    header +
    rect(0, 52, 160, 260, '#e6efe4') +
    path('M-5 120Q60 100 80 160T170 200V150Q110 130 96 100T60 52H30Q30 90 -5 96z', '#ffffff') +
    path('M0 240Q70 210 160 250V312H0z', '#bfe0e6') +
    [
      ['grand', 48, 170, red],
      ['ambrel', 112, 134, '#2b9ba0'],
      ['tarrow', 112, 224, '#8a53c4'],
    ]
      .map(([name, x, y, colour]) =>
        towerShape(name as 'grand', { x: Number(x), foot: Number(y), width: 22, height: 40 }, String(colour)),
      )
      .join('') +
    group(
      { transform: 'translate(76 212) scale(.8)' },
      path('M0 0c-17 -21 -20 -28 -20 -37a20 20 0 0 1 40 0c0 9 -3 16 -20 37z', red),
      disc(0, -37, 7.6, '#ffffff'),
    )
  );
}

/**
 * The dots take their colours by position, so a further row needs a further colour.
 */
const cardPage = () =>
  header +
  group({ transform: 'translate(75 106)' }, card(0, 0, 116, red)) +
  [166, 196, 226]
    .map(
      (y, i) =>
        disc(26, y, 8, [red, gold, '#2b9ba0'][i] as string) +
        rect(42, y - 6, 62, 5, '#d9cbd0', { rx: 2 }) +
        rect(42, y + 3, 40, 4, '#ece2e5', { rx: 2 }),
    )
    .join('');

const qrPage = (language: Language) =>
  header +
  code(27, 78, 96) +
  words(STEP_WORDS[language].show, 75, 204, language === 'en' ? 12 : 15, darkGrey, 'semibold') +
  path(box(22, 224, 106, 28, 14), red) +
  words('e-Cash', 75, 243, 13, '#ffffff', 'semibold');

/**
 * Keys must be spelt as in the registry, since `collectPictures` throws on one it lacks. The file
 * name is derived from the key too: `floatTopupStep1.en` becomes `float_topup_step1_en`.
 */
export const drawings: Drawings = {
  'floatTopupStep1.en': () => chooseAmount('en'),
  'floatTopupStep1.mandarin': () => chooseAmount('mandarin'),
  'floatTopupStep2.en': () => visitArea('en'),
  'floatTopupStep2.mandarin': () => visitArea('mandarin'),
  'floatTopupStep3.en': () => scanCode('en'),
  'floatTopupStep3.mandarin': () => scanCode('mandarin'),
  cmtsNoticePromptEN: () => notice('en'),
  cmtsNoticePromptZH: () => notice('mandarin'),
  tutorial_1: () =>
    welcomePage(
      cardPage(),
      coin(
        266,
        276,
        30,
        gold,
        lettering('RM', { x: 266, y: 283, size: 19, weight: 'bold', anchor: 'middle', fill: '#7a4f20' }),
      ),
    ),
  'ecashQrTutorial.en': () => welcomePage(qrPage('en')),
  'ecashQrTutorial.mandarin': () => welcomePage(qrPage('mandarin')),
  onboardingItenaryImage: () => welcomePage(itinerary()),
  onBoardingCalender: () => welcomePage(calendar()),
  onboardingMapImage: () => welcomePage(miniMap()),
  onboardingCardImage: () => welcomePage(cardPage(), card(252, 264, 108, gold, 12)),
};
