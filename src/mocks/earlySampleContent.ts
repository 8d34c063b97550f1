/* What the first screens were built with. Of all this `getIteraryJson` alone still reads something: the trips. */
export {
  ANNUAL_PASSES_JSON,
  ARTICLE_VIDEO_VIEW_JSON,
  CASINO_DETAIL_JSON,
  DISCOUNTED_ROOM_LIST_JSON,
  ROOM_LIST_JSON,
  SHOWS_LIST_JSON,
} from '../constants/placeholders/detailPages';
export { HOTEL_LIST_JSON, LANDING_PAGE_JSON } from '../constants/placeholders/landingPages';
export { ITINERARY_JSON } from './itinerarySample';
