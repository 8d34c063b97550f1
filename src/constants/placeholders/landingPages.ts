/*
 * Gathers sample landing pages under one table and the ids of sample detail pages under another.
 * `LANDING_PAGE_JSON` holds two kinds of value: upper-case keys lead to an id as text, the others
 * to a whole page, which is the same object that `./detailPages` exports. In `DETAILS_PAGE_JSON`
 * the ids are numbers.
 */
import {
  ANNUAL_PASSES_JSON,
  ARTICLE_VIDEO_VIEW_JSON,
  CASINO_DETAIL_JSON,
  DISCOUNTED_ROOM_LIST_JSON,
  ROOM_LIST_JSON,
  SHOWS_LIST_JSON,
} from './detailPages';
import { PICTURE } from './parts';

export const HOTEL_LIST_JSON = {
  type: 'hotelList',
  title: 'Hotels',
  items: ['1', '2'].map((id) => ({
    id,
    header: 'Brennock Hotel',
    image: PICTURE,
    priceInVP: 340,
    priceInCurrency: 89,
  })),
};

/** The ids of the content categories, then some pages. */
export const LANDING_PAGE_JSON = {
  HOTELS: '2004',
  CASINOS: '2002',
  ENTERTAINMENT: '2003',
  THINGSTODO: '2005',
  THEMEPARKS: '2011',
  HOT_DEALS: '2010',
  DINING: '2006',
  SHOPPING: '2007',
  NIGHTLIFE: '2014',
  PROMOTION: '2015',
  ATTRACTION: '2009',
  LIFESTYLE: '2008',
  CONTINENTAL: '63',
  ORIENTAL: '66',
  casinodetails: CASINO_DETAIL_JSON,
  hotelList: HOTEL_LIST_JSON,
  roomlist: ROOM_LIST_JSON,
  discountedroomlist: DISCOUNTED_ROOM_LIST_JSON,
  annualpasslist: ANNUAL_PASSES_JSON,
  shows: SHOWS_LIST_JSON,
  articledetails: ARTICLE_VIDEO_VIEW_JSON,
};

const page = (id: number, type: string) => ({ id, type });
/**
 * The type repeats the key except for `CASINODETAILS`, which leads to the same id and type as
 * `CASINOS`.
 */
export const DETAILS_PAGE_JSON = {
  HOTELS: page(75, 'HOTELS'),
  CASINOS: page(47, 'CASINOS'),
  SHOPPING: page(69, 'SHOPPING'),
  ATTRACTION: page(67, 'ATTRACTION'),
  ENTERTAINMENT: page(50, 'ENTERTAINMENT'),
  THEMEPARKS: page(77, 'THEMEPARKS'),
  LIFESTYLE: page(68, 'LIFESTYLE'),
  CASINODETAILS: page(47, 'CASINOS'),
  DINING: page(63, 'DINING'),
  HOT_DEALS: page(78, 'HOT_DEALS'),
};
