/*
 * Holds the catalogue of tickets and answers two questions about it: which product has a given id,
 * and on which days a product is sold. Each product carries its own rule for open days, a function
 * that `openDays` applies to the coming days. Small helpers build the price groups and the rules,
 * and shared defaults fill in what a product doesn't state. Days are worked out from `today()` at
 * each call, so the catalogue moves along with the calendar.
 */
import { addDays, type Day, today, weekday } from './days';
import type { Text } from './wire';

/** The lists in which the app looks for products. */
export type TicketList = 'shows' | 'parks' | 'outdoor' | 'night' | 'lifestyle' | 'transport';

/**
 * One price within a product, such as Adult or Child. Seats are set for each group, not for the
 * product as a whole.
 */
export type TicketGroup = {
  name: Text;
  /** MYR for one ticket. */
  price: number;
  seats: number;
  /** What a combined ticket holds besides; the guest picks a time of each. */
  parts?: { name: Text; times: string[] }[];
};

/**
 * A product has two ids: `findProduct` looks for the short `id`, such as 201, and finds nothing
 * for the `productId` TP300201.
 */
export type TicketProduct = {
  id: string;
  /** Begins with the product family. */
  productId: string;
  list: TicketList;
  name: Text;
  description: Text;
  venue: Text;
  picture: string;
  /** Opening hour of a park. */
  opens: string;
  /**
   * How long a visit or ride takes; 120 unless the product says otherwise, as the cable car does
   * with 10.
   */
  minutes: number;
  /** Starting times of a day; one alone has no list of slots. */
  times: string[];
  /**
   * `openDays` hands this function to `filter` detached from its product, so it must not rely on
   * `this`.
   */
  isOpenOn: (day: Day) => boolean;
  groups: TicketGroup[];
  /**
   * Left out means that the product isn't limited to cash.
   */
  isCashOnly?: boolean;
  /** A park that sells by ticket categories first; its tickets are in the list "outdoor". */
  hasCategories?: boolean;
  /** Sold in the category for holders of a Malaysian identity card. */
  isForMyKad?: boolean;
};

/**
 * Without a seat count, or with undefined, a group gets 200 seats. A count of 0 is kept as it is,
 * because a default replaces only undefined.
 */
const group = (en: string, zh: string, price: number, seats = 200): TicketGroup => ({
  name: { en, zh },
  price,
  seats,
});
/**
 * Both groups get the full seat count, not a share of it: `visitors(98, 58, 24)` makes 24 seats
 * for adults and another 24 for children. A missing count is passed on as undefined, so the 200 of
 * `group` applies.
 */
const visitors = (adult: number, child: number, seats?: number) => [
  group('Adult', '成人', adult, seats),
  group('Child', '儿童', child, seats),
];

const daily = () => true;
/**
 * Weekdays count from Sunday as 0, so these are Sunday, Friday and Saturday.
 */
const onWeekends = (day: Day) => [0, 5, 6].includes(weekday(day));
/**
 * Open on a single day that moves with the calendar: the jazz night is always 12 days ahead. A
 * count outside 1 to 45 would never show up in `openDays`.
 */
const inDays = (count: number) => (day: Day) => day === addDays(today(), count);

/**
 * Spread first in a product, so that whatever the product states afterwards wins. A product that
 * names only its times is still open daily.
 */
const defaults = { opens: '10:00', minutes: 120, times: ['10:00'], isOpenOn: daily };

/**
 * Ids must differ, as `findProduct` stops at the first match. Those of the outdoor tickets, 211,
 * 212, 221 and 222, are computed further down and easy to overlook when adding a product.
 */
export const ticketProducts: TicketProduct[] = [
  {
    ...defaults,
    id: '101',
    productId: 'SH300101',
    list: 'shows',
    name: { en: 'Lights of the North', zh: '北国之光' },
    description: { en: 'Acrobats, drums and ten thousand lamps.', zh: '杂技、鼓乐与万盏明灯。' },
    venue: { en: 'Arena of Stars', zh: '群星剧场' },
    picture: 'show-1.webp',
    times: ['20:30'],
    isOpenOn: onWeekends,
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
    picture: 'show-3.webp',
    times: ['11:00', '14:00', '17:00'],
    groups: [group('PS1', '一等席', 78, 60), group('PS2', '二等席', 48, 60)],
  },
  {
    ...defaults,
    id: '201',
    productId: 'TP300201',
    list: 'parks',
    name: { en: 'Skyhall Indoor Park', zh: '天幕室内乐园' },
    description: { en: 'Rides under one roof, whatever the weather.', zh: '风雨无阻的室内游乐设施。' },
    venue: { en: 'Level 1, Valmora Cirrane', zh: 'Valmora Cirrane一楼' },
    picture: 'park-1.webp',
    times: ['10:00', '15:00'],
    groups: [
      ...visitors(75, 60),
      {
        ...group('Park & Cinema Combo', '乐园影院套票', 110, 50),
        parts: [
          { name: { en: 'Sky Cinema', zh: '天空影院' }, times: ['11:00', '14:00', '18:00'] },
          { name: { en: 'Snow World', zh: '冰雪世界' }, times: ['16:00'] },
        ],
      },
    ],
  },
  {
    ...defaults,
    id: '202',
    productId: 'TP300202',
    list: 'parks',
    name: { en: 'Cloudridge Outdoor Park', zh: '云岭户外乐园' },
    description: { en: 'Coasters between the clouds.', zh: '云端之间的过山车。' },
    venue: { en: 'Cloudridge', zh: '云岭' },
    picture: 'park-2.webp',
    groups: visitors(180, 150),
    hasCategories: true,
  },
  ...[true, false].flatMap((isForMyKad): TicketProduct[] => {
    // What both tickets of a category share. `as const` keeps the list name from widening to
    // string, which would not fit `TicketList`.
    const park = {
      ...defaults,
      list: 'outdoor' as const,
      venue: { en: 'Cloudridge', zh: '云岭' },
      picture: isForMyKad ? 'park-3.webp' : 'park-4.webp',
      isForMyKad,
    };
    // The first ticket takes this number and the second the next one, so the categories use 211
    // and 212, and 221 and 222.
    const number = isForMyKad ? 211 : 221;
    // Holders of the identity card pay 80 percent: a Day Pass costs an adult 180 × 0.8 = 144 and a
    // child 150 × 0.8 = 120.
    const factor = isForMyKad ? 0.8 : 1;
    // Two products for each category; `flatMap` and the spread put all four directly into the
    // catalogue.
    return [
      {
        ...park,
        id: String(number),
        productId: `TP300${number}`,
        name: { en: 'Day Pass', zh: '一日票' },
        description: { en: 'All rides for one day.', zh: '全日畅玩所有设施。' },
        groups: visitors(180 * factor, 150 * factor),
      },
      {
        ...park,
        id: String(number + 1),
        productId: `TP300${number + 1}`,
        name: { en: '1 Day 2 Park', zh: '一日双园票' },
        description: { en: 'The outdoor and the indoor park in one day.', zh: '一日畅游户外与室内乐园。' },
        groups: visitors(230 * factor, 190 * factor),
      },
    ];
  }),
  {
    ...defaults,
    id: '301',
    productId: 'NC300301',
    list: 'night',
    name: { en: 'Nocta Friday Sessions', zh: 'Nocta周五之夜' },
    description: { en: 'Guest DJs until late.', zh: '客座DJ彻夜狂欢。' },
    venue: { en: 'Nocta', zh: 'Nocta' },
    picture: 'night-1.webp',
    times: ['22:00'],
    isOpenOn: onWeekends,
    groups: [
      group('Entry with one drink', '入场连饮品一杯', 60, 150),
      group('VIP table seat', '贵宾桌位', 250, 8),
    ],
  },
  {
    ...defaults,
    id: '302',
    productId: 'NC300302',
    list: 'night',
    name: { en: 'Rooftop Lounge', zh: '屋顶酒廊' },
    description: { en: 'Live music above the clouds.', zh: '云端之上的现场音乐。' },
    venue: { en: 'Valmora Grand', zh: '澜宏酒店' },
    picture: 'night-2.webp',
    times: ['19:00', '21:30'],
    groups: [group('Entry', '入场', 45, 40)],
  },
  {
    ...defaults,
    id: '401',
    productId: 'NC300401',
    list: 'lifestyle',
    name: { en: 'Hilltop Afternoon Tea', zh: '山顶下午茶' },
    description: { en: 'Tea, scones and the view.', zh: '香茗、司康与美景。' },
    venue: { en: 'Tea House', zh: '茶馆' },
    picture: 'dining-1.webp',
    times: ['14:00', '16:00'],
    groups: visitors(98, 58, 24),
    isCashOnly: true,
  },
  {
    ...defaults,
    id: '402',
    productId: 'NC300402',
    list: 'lifestyle',
    name: { en: 'Noodle Workshop', zh: '拉面工坊' },
    description: { en: 'Pull your own noodles, then eat them.', zh: '亲手拉面，即做即享。' },
    venue: { en: 'Kitchen Studio', zh: '厨艺教室' },
    picture: 'dining-2.webp',
    times: ['11:00'],
    isOpenOn: onWeekends,
    groups: visitors(120, 80, 16),
    isCashOnly: true,
  },
  {
    ...defaults,
    id: '501',
    productId: 'TP300501',
    list: 'transport',
    name: { en: 'Vantrel Cable Car', zh: 'Vantrel缆车' },
    description: { en: 'Up the hill in ten minutes.', zh: '十分钟直达山顶。' },
    venue: { en: 'Valley Station', zh: '山谷站' },
    picture: 'transport-1.webp',
    minutes: 10,
    times: ['09:00', '12:00', '15:00', '18:00'],
    groups: [
      group('Standard Gondola, Adult', '标准车厢，成人', 18),
      group('Standard Gondola, Child', '标准车厢，儿童', 12),
      group('Glass-floor Gondola', '玻璃底车厢', 40, 30),
    ],
  },
  {
    ...defaults,
    id: '502',
    productId: 'TP300502',
    list: 'transport',
    name: { en: 'Express Coach to the City', zh: '直达市区快线巴士' },
    description: { en: 'Non-stop, with a guaranteed seat.', zh: '直达不停，保证有座。' },
    venue: { en: 'Coach Station', zh: '巴士站' },
    picture: 'transport-2.webp',
    minutes: 75,
    times: ['08:30', '19:00'],
    groups: visitors(25, 20, 40),
  },
];

/**
 * Gives undefined for an unknown id and for a missing one, so callers have to handle that.
 */
export const findProduct = (id: string | undefined) => ticketProducts.find((product) => product.id === id);

/**
 * Counted from tomorrow: index 0 is one day ahead and index 44 is 45 days ahead. Today is never
 * among the days. The rule of the product then thins these out, so a weekend product has fewer
 * than 45.
 */
const DAYS_ON_SALE = 45;

/** The days for which tickets are sold. */
export const openDays = (product: TicketProduct) =>
  Array.from({ length: DAYS_ON_SALE }, (_, index) => addDays(today(), index + 1)).filter(product.isOpenOn);
