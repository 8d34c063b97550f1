/*
 * Supplies the park products that the ticket lists, rates and cart work from, as plain data with a
 * few functions of the day. Each product spreads the defaults first and then overrides what
 * differs. The parks themselves are in the list "parks"; the outdoor park, marked with
 * hasCategories, has its promotions in the list "outdoor", built twice from one template for the
 * two categories. Groups are addressed by their position in rates and stock, so their order is
 * part of the data's meaning.
 */
import {
  defaults,
  group,
  inDays,
  onWeekends,
  type TicketGroup,
  type TicketProduct,
  visitors,
} from './ticketProduct';

/**
 * Shared by the indoor park and the two-park ticket, so both show the same name.
 */
const skyhall = { en: 'Skyhall Indoor Park', zh: '天幕室内乐园' };
const cloudridge = { en: 'Cloudridge', zh: '云岭' };

/** The list of parks; all but one are entered with a ticket for a day and time. */
const parkList: TicketProduct[] = [
  {
    ...defaults,
    id: '201',
    productId: 'TP300201',
    list: 'parks',
    name: skyhall,
    description: { en: 'Rides under one roof, whatever the weather.', zh: '风雨无阻的室内游乐设施。' },
    venue: { en: 'Level 1, Valmora Cirrane', zh: 'Valmora Cirrane一楼' },
    picture: 'park-1.webp',
    times: ['10:00', '15:00'],
    // Counted from today, so the sold-out days move along with the calendar. Six days ahead both
    // times are gone; three days ahead only slot 1, the 15:00 entry.
    isSoldOut: (day, slot) => inDays(6)(day) || (inDays(3)(day) && slot === 1),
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
    venue: cloudridge,
    picture: 'park-2.webp',
    groups: visitors(180, 150),
    hasCategories: true,
  },
  {
    ...defaults,
    id: '203',
    productId: 'TP300203',
    list: 'parks',
    name: { en: 'Snow World', zh: '冰雪世界' },
    description: { en: 'Closed until the new slopes are ready.', zh: '新滑道完工前暂停开放。' },
    venue: { en: 'Level 2, Valmora Cirrane', zh: 'Valmora Cirrane二楼' },
    picture: 'park-7.webp',
    // Open on no day, yet still listed, as the lists select by list name and not by opening days.
    isOpenOn: () => false,
    groups: visitors(45, 35),
  },
  {
    ...defaults,
    id: '204',
    productId: 'TP300204',
    list: 'parks',
    name: { en: 'Canopy Walk', zh: '树冠步道' },
    alsoNamed: { en: 'Canopy Walk at Dawn', zh: '晨曦树冠步道' },
    description: { en: 'A rope bridge above the rainforest.', zh: '雨林之上的绳索吊桥。' },
    venue: cloudridge,
    picture: 'park-6.webp',
    groups: visitors(30, 20),
    refusal: { en: 'The walk is closed for a safety check. Please try again later.', zh: '' },
  },
];

/**
 * Having parts makes addTickets demand a pick for each of them. The picks here are 11 for the
 * outdoor park and 21 to 23 for the indoor one, so "11|22|" means 10:00 and 16:00.
 */
const withBothParks = (ticket: TicketGroup): TicketGroup => ({
  ...ticket,
  parts: [
    { name: { en: 'Cloudridge Outdoor Park', zh: '云岭户外乐园' }, times: ['10:00'] },
    { name: skyhall, times: ['14:00', '16:00', '18:00'] },
  ],
});

/** The promotions of the outdoor park in one of its two categories. */
function outdoorTickets(isForMyKad: boolean): TicketProduct[] {
  // Scales the MYR price before any change into points: a Day Pass for an adult costs 144 instead
  // of 180.
  const factor = isForMyKad ? 0.8 : 1;
  const ticket = (place: number) => {
    // Gives 211 to 214 for one category and 221 to 224 for the other. Both ranges must stay apart
    // from each other and from the ids above.
    const id = (isForMyKad ? 210 : 220) + place;
    return {
      ...defaults,
      id: String(id),
      productId: `TP300${id}`,
      list: 'outdoor' as const,
      venue: cloudridge,
      picture: isForMyKad ? 'park-3.webp' : 'park-4.webp',
      isForMyKad,
    };
  };
  // The first entry also stands for its category: getParkCategories takes its id and picture.
  return [
    {
      ...ticket(1),
      name: { en: 'Day Pass', zh: '一日票' },
      description: { en: 'All rides for one day.', zh: '全日畅玩所有设施。' },
      groups: visitors(180 * factor, 150 * factor),
    },
    {
      ...ticket(2),
      name: { en: '1 Day 2 Park', zh: '一日双园票' },
      description: { en: 'The outdoor and the indoor park in one day.', zh: '一日畅游户外与室内乐园。' },
      groups: visitors(230 * factor, 190 * factor).map(withBothParks),
    },
    {
      ...ticket(3),
      name: { en: 'Speed Pass', zh: '快速通行票' },
      description: {
        en: 'No queues at the weekend. At most 4 for each guest.',
        zh: '周末免排队，每位宾客限购4张。',
      },
      times: ['10:00', '14:00'],
      isOpenOn: onWeekends,
      groups: [group('Speed Pass', '快速通行票', 320 * factor, 40)],
      limit: 4,
    },
    {
      ...ticket(4),
      name: { en: 'Annual Pass', zh: '年票' },
      description: { en: 'A year of rides, for the person named on it.', zh: '全年畅玩，限本人使用。' },
      groups: visitors(680 * factor, 540 * factor),
      isAnnualPass: true,
    },
  ];
}

export const parks = [...parkList, ...outdoorTickets(true), ...outdoorTickets(false)];
