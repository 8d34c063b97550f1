/*
 * Supplies the shows as product data for the lists, rates and cart. Three are written out in full,
 * and smallShows expands a compact table into the rest. A show sells whole days: slotsOf keeps
 * just its first time, while the date list still names every performance. Opening and sold-out
 * days are functions reckoned from the current day, so the programme doesn't run out.
 */
import type { Text } from '../wire';
import { defaults, group, inDays, onWeekends, type TicketProduct } from './ticketProduct';

/**
 * The order of the groups matters: their index goes into rate plans and stock units and picks the
 * seat letter, so the first group sits in row A. A group with 0 seats, such as PS3 below, is sold
 * out on every day.
 */
export const shows: TicketProduct[] = [
  {
    ...defaults,
    id: '101',
    productId: 'SH300101',
    list: 'shows',
    name: { en: 'Lights of the North', zh: '北国之光' },
    description: { en: 'Acrobats, drums and ten thousand lamps.', zh: '杂技、鼓乐与万盏明灯。' },
    venue: { en: 'Arena of Stars', zh: '群星剧场' },
    picture: 'show-5.webp',
    times: ['20:30'],
    isOpenOn: onWeekends,
    // Takes effect only if the day also passes onWeekends, as findSchedule turns closed days away
    // first.
    isSoldOut: (day) => inDays(9)(day) || inDays(15)(day),
    groups: [
      group('VIP', '贵宾席', 388, 12),
      group('PS1', '一等席', 248, 40),
      group('PS2', '二等席', 128, 80),
      group('PS3', '三等席', 88, 0),
    ],
  },
  {
    ...defaults,
    id: '102',
    productId: 'SH300102',
    list: 'shows',
    name: { en: 'One Night of Jazz', zh: '爵士一夜' },
    description: { en: 'A big band plays the classics.', zh: '大乐队演绎经典曲目。' },
    venue: { en: 'Pavilion Hall', zh: '亭台音乐厅' },
    picture: 'show-2.webp',
    times: ['20:00'],
    isOpenOn: inDays(12),
    groups: [group('VIP', '贵宾席', 298, 20), group('PS1', '一等席', 168, 60)],
  },
  {
    ...defaults,
    id: '103',
    productId: 'SH300103',
    list: 'shows',
    name: { en: 'The Magic Cabinet', zh: '魔幻奇箱' },
    description: {
      en: 'Magic for the whole family. Each ticket is good for every performance of its day.',
      zh: '老少皆宜的魔术表演。门票当日各场通用。',
    },
    venue: { en: 'Little Theatre', zh: '小剧场' },
    picture: 'show-7.webp',
    times: ['11:00', '14:00', '17:00'],
    groups: [group('PS1', '一等席', 78, 60), group('PS2', '二等席', 48, 60)],
  },
  ...smallShows(),
];

/** Enough of them for a list that is longer than a screen. */
function smallShows(): TicketProduct[] {
  const theatre = { en: 'Little Theatre', zh: '小剧场' };
  const hall = { en: 'Pavilion Hall', zh: '亭台音乐厅' };
  // The picture is required in the last column because neither the defaults nor the map below
  // provides one.
  const rows: [Text, Text, Text, Pick<TicketProduct, 'picture'> & Partial<TicketProduct>][] = [
    [
      { en: 'Dragon Drums', zh: '龙腾鼓韵' },
      { en: 'Forty drums, no mercy.', zh: '四十面大鼓，震撼登场。' },
      hall,
      { picture: 'show-4.webp' },
    ],
    [
      { en: 'Laughs & Noodles', zh: '捧腹面馆' },
      { en: 'Stand-up comedy with supper.', zh: '脱口秀配宵夜。' },
      theatre,
      { picture: 'show-1.webp', isOpenOn: onWeekends },
    ],
    [
      { en: 'Strings at Sunset', zh: '落日弦音' },
      { en: 'A quartet and the last light of the day.', zh: '四重奏伴着最后一抹余晖。' },
      hall,
      { picture: 'show-2.webp', isOpenOn: inDays(20) },
    ],
    [
      { en: 'The Paper Moon', zh: '纸月亮' },
      { en: 'Shadow puppets for small guests. The season is over.', zh: '献给小宾客的皮影戏。本季已结束。' },
      theatre,
      { picture: 'show-4.webp', isOpenOn: () => false },
    ],
    [
      { en: 'Tango by Night', zh: '夜色探戈' },
      { en: 'Ten dancers, one bandoneon.', zh: '十位舞者，一架手风琴。' },
      hall,
      { picture: 'night-4.webp', alsoNamed: { en: 'Milonga by Night', zh: '夜色米隆加' } },
    ],
    [
      { en: 'Voices of the Valley', zh: '山谷之声' },
      { en: 'The choirs of the valley meet.', zh: '山谷合唱团齐聚一堂。' },
      hall,
      { picture: 'show-6.webp', isOpenOn: onWeekends },
    ],
  ];
  // Ids and prices follow from the row's position: the third row becomes 106 and SH300106 at 118
  // and 68 MYR. A row put in the middle renumbers those after it, so new ones belong at the end.
  // The row's own extras are spread last to override the defaults.
  return rows.map(([name, description, venue, more], index) => ({
    ...defaults,
    id: String(104 + index),
    productId: `SH${300_104 + index}`,
    list: 'shows',
    name,
    description,
    venue,
    times: ['20:00'],
    groups: [group('PS1', '一等席', 98 + index * 10, 60), group('PS2', '二等席', 58 + index * 5, 60)],
    ...more,
  }));
}
