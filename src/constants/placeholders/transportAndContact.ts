/*
 * Builds sample content for bus fares, timetables, venues, contact topics and favourites. Small
 * functions make the repeated parts and return new objects on each call, so two constants that use
 * the same function don't share its rows. The functions are arrow functions in constants and are
 * called while the module loads, so they must stay above the exports that use them.
 */
import { questions, section } from './parts';

/**
 * The ids run 1, 2, 2: Math.min turns the 3 of the third name into 2. They therefore don't tell
 * the last two fares of a group apart; the name does.
 */
const fareGroup = (id: number, header: string) => ({
  id,
  header,
  content: ['Adult', 'Child and senior citizen', 'Handicap(OKU)'].map((name, at) => ({
    id: Math.min(at + 1, 2),
    name,
    value: '89.00',
    currency: 'MYR',
  })),
});
/**
 * Group ids start again at 1 for every title, so they identify a group only within its own fare
 * list.
 */
const fares = (title: string) => ({
  type: 'children',
  title,
  content: [fareGroup(1, ''), fareGroup(2, 'From the city'), fareGroup(3, 'From the airport')],
});

/**
 * The rows keep the order of the array, in which 7.00 am comes last, and nothing sorts them. They
 * all have id 1, so a row can be told apart only by its header or position.
 */
const departures = () => ({
  type: 'list',
  content: ['8.00 am', '9.30 am', '11.30 am', '3.00 pm', '5.00 pm', '7.00 am'].map((header) => ({
    id: 1,
    header,
    value: '',
  })),
});

export const EXPRESS_BUS_DETAILS = {
  prices: { busVantrel: fares('Bus and Vantrel'), busOnly: fares('Bus only') },
  schedules: {
    accordian1: section('children', 'Location and Contact', {
      header: 'Sample Express',
      address: '1 Sample Road, 10000 Sample Town',
      contact: '+60 3-0000 0042',
    }),
    accordian2: departures(),
    accordian3: departures(),
  },
};
export const SHUTTLE_BUS_DETAILS = { content: departures() };

/**
 * The venues get ids 1 to 4, while 11 and 12 recur inside each of them. Only the first, at index
 * 0, has store number 2-12; the other three have 2-5.
 */
const venues = () =>
  ['Sample Kitchen', 'Sample Grill', 'Sample Noodles', 'Sample Tea House'].map((header, at) => ({
    id: at + 1,
    header,
    content: [
      { id: 11, name: 'Level', value: '2' },
      { id: 12, name: 'Store number', value: at === 0 ? '2-12' : '2-5' },
    ],
  }));
/**
 * venues() is called separately for food and for shops, so the two sections have equal but
 * distinct rows.
 */
export const SERIN_BUS_DETAILS = {
  accordian1: section('children', 'Food & Beverages', venues(), 1),
  accordian2: section('children', 'Retail Stores', venues(), 2),
  accordian3: section('faq', 'FAQ', questions(), 3),
};

/**
 * The id is the string '1' for all five destinations, so a choice has to be recognised by its
 * name.
 */
export const EXPRESS_BUS_LANDING = [
  'The capital and its surroundings',
  'Main airport',
  'Other states',
  'Across the border',
  'Services of appointed agents',
].map((name) => ({ id: '1', name }));

export const CONTACT_DROPDOWN = ['Sales and Reservations', 'Other services', 'Resorts'].map((title, at) =>
  section('faq', title, questions(), at + 1),
);

/**
 * The three entries differ only in preHeader; both of their ids are the same.
 */
export const FAVOURITES_DATA = ['Location', 'Location 1', 'Location 3'].map((preHeader) => ({
  _id: 75,
  FavID: '1234',
  FavCategory: '1',
  preHeader,
  header: 'Sample Kitchen',
}));
