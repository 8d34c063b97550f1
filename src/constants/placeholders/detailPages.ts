/*
 * Puts together sample detail pages, from hotels and casinos to shows and an article, and sample
 * lists of rooms, shows and annual passes. A page's markup is one string, joined from the helpers
 * in `./parts`; `detailPage` sets it beside type, id, title and three pictures, and its last
 * argument adds fields or replaces those. Cards and dropdowns inside a page come from `items`,
 * `room` and `section`. The pages are built once on import, so the strings and helpers they use
 * have to stand above them.
 */
import {
  HEART,
  heading,
  iconRow,
  inlineIconRow,
  PICTURE,
  paragraph,
  questions,
  repeat,
  SITE,
  section,
  TEXT,
} from './parts';

const SHOW = 'One Night of Jazz';
const PHONE = '+60 3-0000 0042';

const detailPage = <More extends object>(type: string, title: string, html: string, more: More) => ({
  type,
  id: 1,
  title,
  heroImages: repeat(3, () => PICTURE),
  html,
  ...more,
});
const shared = { shareURL: SITE };

const gallery = (more = {}) => repeat(3, () => ({ id: '1', displeyImage: PICTURE, ...more }));
/**
 * Ids count 1.1, 1.2 and so on: the second name gives 1 + 2 / 10. What `create` returns is spread
 * last, so it can replace any of the defaults, as the rooms of `HOTEL_DETAILS` do with the
 * description and the gallery.
 */
const items = <More extends object>(names: string[], create: (at: number) => More) =>
  names.map((header, at) => ({
    id: 1 + (at + 1) / 10,
    header,
    viewMore: true,
    image: PICTURE,
    description: TEXT,
    galleryImages: gallery(),
    ...create(at),
  }));

/**
 * `iconRow` is wrapped in a function of one parameter on purpose: handed to `map` directly it
 * would get the index as its icon, and the pictures would point to 0, 1 and 2.
 */
export const HOTEL_DETAILS = detailPage(
  'hotels',
  'Brennock Hotel',
  heading('Brennock Hotel') +
    paragraph(`${TEXT}<br />${TEXT}`) +
    ['Pool', 'Gym', 'Wi-Fi'].map((text) => iconRow(text)).join('') +
    paragraph('Coffee and tea are on the house.'),
  {
    ...shared,
    sectionTitle: 'Rooms',
    section: {
      type: 'room',
      item: items(['Standard Room', 'Deluxe Room'], () => ({
        preHeader: 'Brennock Hotel',
        description: 'Colour TV / Kettle / Hair dryer',
        galleryImages: gallery({ showImage: PICTURE }),
      })),
    },
  },
);

export const CASINO_DETAILS = detailPage('casinos', 'Summit Casino', heading('Summit Casino') + paragraph(), {
  ...shared,
  sectionTitle: 'Highland Club',
  section: {
    type: 'casino',
    item: items(['Card tables', 'Slot machines'], (at) => ({
      type: 'casinodetails',
      preHeader: 'Highland Club',
      isLiked: at === 0,
    })),
  },
});

/**
 * The first two shops are on level 2, the others on level 3. Each call makes new rows, so the two
 * lists of `SHOPPING_DETAILS` have the same content but share no objects.
 */
const shops = () =>
  ['Sample Books', 'Sample Shoes', 'Sample Toys', 'Sample Tea'].map((header, at) => ({
    id: at + 1,
    header,
    value: `Level ${at < 2 ? 2 : 3}`,
  }));

export const SHOPPING_DETAILS = detailPage(
  'shopping',
  'Valmora Avenue',
  heading('Valmora Avenue', HEART) + paragraph(),
  {
    ...shared,
    isLiked: true,
    dropdownSection: [
      section('list', 'Fashion', shops()),
      section('list', 'Gifts', shops()),
      section('image', 'Floor plan', PICTURE),
    ],
  },
);

/**
 * `repeat` passes the position to its callback, so `paragraph` is called without arguments here to
 * fall back on its default text.
 */
const paragraphs = repeat(4, () => paragraph()).join('');
const fares = ['Adult', 'Child', 'Senior']
  .map((fare) => paragraph(`${fare}: MYR 89 or 3400 points`))
  .join('');
const facts = inlineIconRow('Open from 9 am to 9 pm');
/**
 * Copies the page without its id and leaves the one passed in as it was. The type of the result
 * has no `id` either, so reading it is a type error.
 */
const withoutId = <Page extends { id: number }>({ id: _, ...page }: Page) => page;

export const ATTRACTIONS_DETAILS = withoutId(
  detailPage('attractions', 'Canopy Walk', heading('Canopy Walk', HEART) + fares + paragraphs + facts, {
    ...shared,
    isLiked: true,
    dropdownSection: [section('faq', 'FAQ', questions(), 1), section('faq', 'Guide', questions(), 2)],
  }),
);

/**
 * The fares and the opening hours are inside HTML comments: they are part of the string but not of
 * the visible page. Text placed there must not contain the mark that closes a comment, or the rest
 * would show.
 */
export const LIFE_STYLE_DETAILS = withoutId(
  detailPage(
    'lifestyle',
    'Sample Spa',
    `${heading('Sample Spa', HEART)}<!--${fares}-->${paragraphs}<!--${facts}-->`,
    {
      ...shared,
      isLiked: true,
      dropdownSection: [section('faq', 'FAQ', questions(), 1), section('faq', 'FAQ', questions(), 3)],
    },
  ),
);

export const THEME_PARKS_DETAILS = detailPage(
  'themeparks',
  'Skyhall Indoor Park',
  heading('Skyhall Indoor Park', HEART) + paragraph(),
  {
    ...shared,
    isLiked: true,
    sectionTitle: TEXT,
    section: { type: 'themeparks', item: items(['Sky Cinema', 'Snow World'], () => ({ type: 'themepark' })) },
  },
);

export const DINING_DETAILS = {};

const SEATS = [
  [1.1, 'VIP', '766'],
  [1.2, 'PS1', '655'],
  [1.2, 'PS2', '366'],
] as const;
/**
 * Both prices come from one text and stay texts: '766' gives '766.00' in money and '766' in
 * points.
 */
const prices = () =>
  SEATS.map(([id, header, price]) => ({ id, header, priceInCurrency: `${price}.00`, priceInVP: price }));
const ticketSections = () => [
  section('priceList', 'Valmora Rewards Members price', prices(), 1),
  section('image', 'Floor plan', PICTURE, 2),
  section('priceList', 'List of ticketing agents', prices(), 3),
  section('priceList', 'Rules and regulations', prices(), 4),
];
/**
 * `phone` is put in as markup, not as plain text: one page passes a `Phone` tag, another a
 * coloured span.
 */
const showRows = (phone: string) =>
  iconRow('Arena of Stars') +
  iconRow('8 pm and 10 pm') +
  iconRow(`Seats for guests with special needs: ${phone}`);
const phoneLink = `<Phone number="${PHONE}"></Phone>`;

export const ENTERTAINMENT_DETAILS = detailPage(
  'entertainment',
  SHOW,
  heading(SHOW, HEART) + paragraph() + showRows(phoneLink),
  { isLiked: false, dropdownSection: ticketSections() },
);
export const CASINO_DETAIL_JSON = detailPage(
  'casinodetails',
  SHOW,
  heading(SHOW, HEART) + paragraph() + showRows(`<span style="color: #D7182A">${PHONE}</span>`),
  { ...shared, isLiked: false, dropdownSection: ticketSections() },
);
/**
 * Has the show rows in an HTML comment and no dropdowns, unlike `CASINO_DETAIL_JSON`, which is
 * otherwise built from the same parts.
 */
export const CASINO_DETAIL = detailPage(
  'casinodetails',
  SHOW,
  `${heading(SHOW, HEART)}${paragraph()}<!--${showRows(phoneLink)}-->`,
  { ...shared, isLiked: false, dropdownSection: [] },
);

export const ARTICLE_VIDEO_VIEW_JSON = {
  title: 'Vantrel',
  isLiked: true,
  ...shared,
  heroImages: repeat(3, () => PICTURE),
  html:
    heading('The gondola glides over the rainforest.', HEART) +
    paragraph() +
    repeat(3, () => inlineIconRow('With icons if need')).join(''),
  faqSection: [section('faq', 'FAQ', questions(), 1), section('faq', 'Guide to Vantrel', questions(), 2)],
};

/**
 * `more` is spread last, which lets the discounted list put the text '89.00' in place of the
 * number 89.
 */
const room = (id: string, header: string, more = {}) => ({
  id,
  preHeader: 'Brennock Hotel',
  header,
  image: '',
  description: TEXT,
  priceInVP: 340,
  priceInCurrency: 89,
  memberPrice: 'Member Price',
  ...more,
});
const reduced = { bestPrice: 'bestPrice', freeRooms: 'freeRooms' };

/**
 * The price goes in as the second argument of `heading`, so it stands in the title's container
 * where other pages have the heart.
 */
export const HOTEL_ROOM_DETAILS = detailPage(
  'hoteldetails',
  'Deluxe Room',
  heading('Deluxe Room', paragraph('MYR 89 or 340 points')) + paragraph(),
  {
    ...shared,
    isLiked: false,
    dropdownSection: [section('FAQ', 'FAQ', questions(), 1)],
    roomList: [room('1', 'Standard Room', reduced), room('2', 'Deluxe Room'), room('3', 'Family Room')],
  },
);

/**
 * Five separate objects with equal content. They all have the id '1', so the id can't serve as a
 * key for the list.
 */
export const ROOM_LIST_JSON = {
  type: 'roomlist',
  title: 'Rooms',
  items: repeat(5, () => room('1', 'Deluxe Room')),
};
export const DISCOUNTED_ROOM_LIST_JSON = {
  type: 'discountedroomlist',
  title: 'Rooms',
  disconutedRoomsAvailable: true,
  items: [
    room('1', 'Deluxe Room', { ...reduced, roomName: 'Standard room', priceInCurrency: '89.00' }),
    room('1', 'Deluxe Room', { ...reduced, roomName: 'Delux room' }),
  ],
};

/**
 * The default end date is used only when the argument is left out. An empty text counts as given,
 * so Lights of the North keeps an empty `endDate`. The price in points is added by the caller, and
 * the last show has none.
 */
const concert = (header: string, endDate = '26 Mar 2018') => ({
  id: '1',
  header,
  image: '',
  startDate: '16 Mar 2018',
  endDate,
  priceInCurrency: 89,
  memberPrice: 'Member Price',
  location: 'Arena of Stars',
});
export const SHOWS_LIST_JSON = {
  type: 'shows',
  title: 'Shows',
  items: [
    { ...concert(SHOW), priceInVP: 340 },
    { ...concert('Lights of the North', ''), priceInVP: 340 },
    concert('Strings at Sunset'),
  ],
};

/**
 * `isExpired` is set by hand and not worked out from the dates; whoever changes a date has to look
 * at the flag too.
 */
const pass = (from: string, to: string, isExpired: boolean) => ({
  id: '1',
  validityStartDate: `${from} 11:23:36 GMT+0530 (IST)`,
  validityEndDate: `${to} 11:23:36 GMT+0530 (IST)`,
  isExpired,
});
export const ANNUAL_PASSES_JSON = {
  type: 'annualpasses',
  items: [
    pass('Wed Jun 06 2018', 'Thu Jun 06 2019', false),
    pass('Wed Jun 06 2018', 'Thu Jun 06 2019', false),
    pass('Tue Jun 06 2017', 'Wed Jun 06 2018', true),
  ],
};
