/*
 * Holds the catalogue of everything the engine sells tickets for: shows and parks come from their
 * own modules, while nightlife, lifestyle and transport are written out here. Each entry made here
 * starts from shared defaults and overrides what differs, so the spread has to come first. Callers
 * look a product up by its id and then ask for its open days, which come from the product's own
 * isOpenOn rule.
 */
import { addDays, today } from '../days';
import { parks } from './parks';
import { shows } from './shows';
import { defaults, group, inDays, onWeekends, type TicketProduct, visitors } from './ticketProduct';

/**
 * Ids must be unique, since findProduct stops at the first match. The prefix of productId matters
 * to the trip history: SH goes to the theatre's tickets, TP and PD to the park's, which takes in
 * transport, and NC and FB appear in the engine's history alone.
 */
export const ticketProducts: TicketProduct[] = [
  ...shows,
  ...parks,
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
    picture: 'night-3.webp',
    times: ['19:00', '21:30'],
    // On the day that inDays(2) picks every slot is sold out, on the day of inDays(1) just slot 1,
    // so both cases can be tried on one product.
    isSoldOut: (day, slot) => inDays(2)(day) || (inDays(1)(day) && slot === 1),
    groups: [{ ...group('Entry', '入场', 45, 40), hidesPrice: true }],
  },
  {
    ...defaults,
    id: '303',
    productId: 'NC300303',
    list: 'night',
    name: { en: 'Members’ Cellar', zh: '会员酒窖' },
    description: { en: 'Wines that you won’t find upstairs.', zh: '楼上喝不到的佳酿。' },
    venue: { en: 'Valmora Grand', zh: '澜宏酒店' },
    picture: 'night-2.webp',
    times: ['20:00'],
    groups: [group('Tasting', '品酒', 90, 12)],
    refusal: { en: 'The cellar is closed for a private party.', zh: '酒窖因私人聚会暂停开放。' },
  },
  {
    ...defaults,
    id: '401',
    productId: 'FB300401',
    list: 'lifestyle',
    name: { en: 'Hilltop Afternoon Tea', zh: '山顶下午茶' },
    description: { en: 'Tea, scones and the view.', zh: '香茗、司康与美景。' },
    venue: { en: 'Tea House', zh: '茶馆' },
    picture: 'dining-5.webp',
    times: ['14:00', '16:00'],
    groups: visitors(98, 58, 24),
    isCashOnly: true,
  },
  {
    ...defaults,
    id: '402',
    productId: 'FB300402',
    list: 'lifestyle',
    name: { en: 'Noodle Workshop', zh: '拉面工坊' },
    description: { en: 'Pull your own noodles, then eat them.', zh: '亲手拉面，即做即享。' },
    venue: { en: 'Kitchen Studio', zh: '厨艺教室' },
    picture: 'dining-1.webp',
    times: ['11:00'],
    isOpenOn: onWeekends,
    groups: visitors(120, 80, 16),
    isCashOnly: true,
  },
  {
    ...defaults,
    id: '403',
    productId: 'FB300403',
    list: 'lifestyle',
    name: { en: 'Mushroom Walk', zh: '采菇之旅' },
    description: { en: 'Back with the next rain.', zh: '待雨季再度开放。' },
    venue: { en: 'Forest Gate', zh: '森林入口' },
    picture: 'dining-7.webp',
    // No day passes, so openDays gives an empty list, while findProduct still finds the product.
    isOpenOn: () => false,
    groups: visitors(65, 45, 16),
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
    picture: 'transport-3.webp',
    minutes: 75,
    times: ['08:30', '19:00'],
    groups: visitors(25, 20, 40),
  },
];

/**
 * Gives undefined for an unknown or missing id, so callers have to deal with that.
 */
export const findProduct = (id: string | undefined) => ticketProducts.find((product) => product.id === id);

/**
 * Sales start tomorrow: index 0 becomes day 1 and index 44 day 45, and today is never on sale. The
 * filter then thins these out, so a weekend product has far fewer days. It passes isOpenOn without
 * its product, so the rule can't rely on `this`.
 */
const DAYS_ON_SALE = 45;

/** The days for which tickets are sold. */
export const openDays = (product: TicketProduct) =>
  Array.from({ length: DAYS_ON_SALE }, (_, index) => addDays(today(), index + 1)).filter(product.isOpenOn);
