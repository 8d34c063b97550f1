/*
 * Puts together sample content for the home page, the category pages and two hot deals. Lists of
 * names go through `cards`, which numbers them and lays the same extra fields over each; builders
 * such as `page`, `homeSection` and `shopping` wrap the cards in a page or section. The pages are
 * built once, on import and from top to bottom, so a constant has to stand above the first page
 * that uses it. Extra fields are copied shallowly: cards of one list share their nested arrays.
 */
import { HEART, PICTURE, paragraph, repeat, SITE, section, TEXT } from './parts';

const OFFER = 'Save 30% this month';
const DATE = '1 December 2018';
const PRICES = { priceInCurrency: 89, priceInVP: 3400 };
const DESCRIBED = { description: TEXT, isLiked: false };
/**
 * For casinos, shows and theme parks on pages of their own. Their cards on the home page take
 * `DESCRIBED` and so have no `viewMore`.
 */
const FULL = { ...DESCRIBED, viewMore: true };
const CLOSING_CARD = { genericFPOImage: PICTURE };

/** Cards are numbered from 1; on a numbered page the page's number comes first. */
const cards = <More extends object>(names: string[], more: More, pageId = 0) =>
  names.map((header, at) => ({
    id: pageId ? Number(`${pageId}.${at + 1}`) : at + 1,
    header,
    image: PICTURE,
    ...more,
  }));

const PARKS = ['Skyhall Indoor Park', 'Cloudridge Outdoor Park'];
const SHOWS = ['Lights of the North', 'One Night of Jazz'];
const CASINOS = ['Summit Casino', 'Highland Club'];
const HOTELS = ['Brennock Hotel', 'Valmora Grand'];
const DEALS = ['Two nights for one', 'Dinner and a show'];

/**
 * Each pair becomes a header with its value. The rows share the id 0 and can't be told apart by
 * it; the 1 at the end is the section's id.
 */
const openingHours = () =>
  section(
    'list',
    'Hours',
    [
      ['Monday to Thursday', '11 am - 9 pm'],
      ['Friday to Sunday', '11 am - 11 pm'],
      ['Public holidays', '10 am - 11 pm'],
    ].map(([header, value]) => ({ id: 0, header, value })),
    1,
  );

/**
 * The two `Dropdown` titles are those of the sections in `restaurants`, letter for letter,
 * `Speacials` included. Keep them the same in both places.
 */
const VENUE_HTML = `<div><div><h1>Sample Kitchen</h1>${HEART}</div><div><img src="${PICTURE}" /><p>Level 1, Valmora Cirrane</p></div><Dropdown title="Hours"></Dropdown><p>${TEXT}<br /><br />${TEXT}</p><Dropdown title="Speacials"></Dropdown></div>`;

const restaurants = (names: string[], more = {}) =>
  cards(names, {
    ...DESCRIBED,
    isGalleryDetails: true,
    galleryImages: repeat(3, () => PICTURE),
    html: VENUE_HTML,
    dropdownSection: [openingHours(), section('image', 'Speacials', PICTURE, 2)],
    ...more,
  });
/**
 * Called with `viewMore` for its own page and with nothing for the dining page, where its cards
 * lack the key. The cards of `oriental` carry it in both places.
 */
const continental = (more = {}) => ({
  id: 1,
  type: 'continental',
  header: 'Continental',
  ...CLOSING_CARD,
  description: TEXT,
  items: restaurants(['Sample Kitchen', 'Sample Grill'], more),
});
const oriental = () => ({
  id: 1.2,
  type: 'oriental',
  header: 'Oriental',
  image: PICTURE,
  description: TEXT,
  items: restaurants(['Sample Noodles', 'Sample Tea House'], { viewMore: true }),
});

/**
 * Page id 2 gives the cards the ids 2.1, 2.2 and 2.3. The id is turned into a number, so a tenth
 * card would get 2.10, which is 2.1 again: ids stay distinct for up to nine cards.
 */
const shopping = (more = {}) => ({
  id: 2,
  type: 'shopping',
  title: 'Shopping',
  ...CLOSING_CARD,
  items: cards(
    ['Sample Books', 'Sample Shoes', 'Sample Toys'],
    { type: 'shopping', ...DESCRIBED, ...more },
    2,
  ),
});
const lifestyle = () => ({
  id: 3,
  type: 'lifestyle',
  title: 'Life Style',
  ...CLOSING_CARD,
  items: cards(['Sample Spa'], { type: 'lifestyle', ...DESCRIBED }, 3),
});
const attractions = (more = {}) => ({
  id: 4,
  type: 'attractions',
  title: 'Attractions',
  ...CLOSING_CARD,
  items: cards(['Canopy Walk', 'Snow World'], { type: 'attractions', ...DESCRIBED, ...more }, 4),
});

/**
 * Type, title and icon name, in this order; `HOME_JSON` takes the rows apart by position.
 */
const NAVIGATION = [
  ['OFFER_WALLET', 'Offer Wallet', 'falling_star_grey'],
  ['HOT_DEALS', 'Hot Deals', 'fire_grey'],
  ['HOTELS', 'Hotels', 'suitcase'],
  ['SHOPPING', 'Shopping', 'shopping_bag'],
  ['DINING', 'Dining', 'dining'],
  ['ENTERTAINMENT', 'Entertainment', 'calendar_with_star'],
  ['GETTING_HERE', 'Getting Here', 'mountain_with_flag'],
  ['THEMEPARKS', 'Theme park', 'rollercoaster'],
  ['NIGHTLIFE', 'Night Life', 'star_grey'],
  ['RESERVATION', 'Reservation', 'meal_grey'],
  ['CHECKIN', 'Check-in', 'bed_grey'],
  ['DOORACCESS', 'Door Access', 'door_grey'],
];

/**
 * Without an icon the key is left out rather than set to undefined. A type in `more` would win
 * over the section's type on the cards. No page id is passed, so cards count from 1 in each
 * section.
 */
const homeSection = (type: string, title: string, names: string[], more: object, icon?: string) => ({
  type,
  title,
  ...(icon && { icon }),
  ...CLOSING_CARD,
  items: cards(names, { type, ...more }),
});
/**
 * Its two cards need types of their own, which `HOME_JSON` sets by position: Sample Books becomes
 * `shopping`, Canopy Walk `attractions`. A third name here needs a third type there, or its card's
 * type is undefined.
 */
const thingsToDo = homeSection('thingstodo', 'Things to do', ['Sample Books', 'Canopy Walk'], DESCRIBED);

export const HOME_JSON = {
  heroImage: PICTURE,
  weather: 17,
  boombox: {
    title: 'Two nights for the price of one',
    description: SITE,
    cta: 'Book now',
    icon: '',
    msgid: '0',
    memberid: '0',
  },
  home: { title: 'Hot deals', icon: '' },
  navigation: NAVIGATION.map(([type, title, icon]) => ({ type, title, icon })),
  sections: [
    homeSection('hotdeals', 'Hot deals', DEALS, { preHeader: OFFER }, 'pepperIconRed'),
    homeSection('themeparks', 'Theme park', PARKS, DESCRIBED),
    homeSection('entertainment', 'Entertainment', SHOWS, { preHeader: DATE, ...DESCRIBED }),
    {
      ...thingsToDo,
      items: thingsToDo.items.map((card, at) => ({ ...card, type: ['shopping', 'attractions'][at] })),
    },
    homeSection('casinos', 'Casinos', CASINOS, DESCRIBED),
    homeSection('hotels', 'Hotels', HOTELS, { description: TEXT, ...PRICES }),
  ],
};

const page = (type: string, title: string, names: string[], more: object) => ({
  type,
  title,
  items: cards(names, { type, ...more }),
});

/**
 * The price in money is the text '89.00' here but the number 89 on the hotel cards of the home
 * page.
 */
export const HOTEL_JSON = page('hotels', 'Hotels', HOTELS, {
  description: TEXT,
  viewMore: true,
  priceInCurrency: '89.00',
  priceInVP: 3400,
  facilities: [
    { type: 'gym', description: 'In-room gym' },
    { type: 'tea', description: 'Zen Tea ceremony' },
    { type: 'mahjong', description: 'Built-in mahjong table' },
  ],
});
export const CASINO_JSON = page('casinos', 'Casinos', CASINOS, FULL);
export const ENTERTAINMENT_JSON = page('entertainment', 'Entertainment', SHOWS, {
  preHeader: DATE,
  ...FULL,
  ...PRICES,
});
export const THEME_PARKS_JSON = page('themeparks', 'Theme park', PARKS, FULL);
export const HOTDEALS_JSON = {
  type: 'hotdeals',
  title: 'Hot deals',
  items: cards(DEALS, { preHeader: OFFER }),
};

export const CONTINENTAL_JSON = continental({ viewMore: true });
export const ORIENTAL_JSON = oriental();
export const DINING_JSON = {
  id: 1,
  type: 'dining',
  title: 'Dining',
  description: TEXT,
  ...CLOSING_CARD,
  items: [continental(), oriental()],
};
export const SHOPPING_JSON = shopping({ viewMore: true });
export const LIFESTYLE_JSON = lifestyle();
export const ATTRACTIONS_JSON = attractions({ viewMore: true });
/**
 * `DINING_JSON` is the same object as the export above, so a change to it shows here too. The
 * other three are built anew, and their cards have no `viewMore`.
 */
export const THINGS_TO_DO_JSON = {
  type: 'thingsToDo',
  title: 'Things To Do',
  items: [DINING_JSON, shopping(), lifestyle(), attractions()],
};

export const HOTDEALS_DETAILS = {
  type: 'hoteldetails',
  id: 1,
  title: 'Hot Deals',
  shareURL: `${SITE}hotels/brennock`,
  heroImages: repeat(3, () => PICTURE),
  html: paragraph(),
};

/**
 * `paragraph` can be handed to `map` as it is because it has a single parameter; a second one
 * would receive the index. Where the caller gives no `availableDates`, the key is missing, not
 * empty.
 */
const hotDeal = (booking: { hotelID: string; ppid: string; promocode: string; availableDates?: string }) => ({
  id: '1042',
  title: 'Hot Deal',
  callToAction: '1',
  ...booking,
  shareURL: `${SITE}deals/two-nights`,
  html: `<div><h1>${DEALS[0]}</h1><favouriteicon></favouriteicon></div>${[
    'Save 30%',
    'From MYR 89',
    'Book until 30 November 2018',
    'Show and check-in on 1 December 2018',
  ]
    .map(paragraph)
    .join('')}`,
  heroImages: [PICTURE],
  isLiked: false,
  dropdownSection: [''],
});

/** Booked by a code and a date, the other by a hotel and a package. */
export const HOTDEALS_PROMO_PACKAGE_JSON = hotDeal({
  hotelID: '',
  ppid: '',
  promocode: 'SAMPLEXX',
  availableDates: '20181201',
});
export const HOTDEALS_NONPROMO_PACKAGE_JSON = hotDeal({ hotelID: '15', ppid: '17790', promocode: '' });
