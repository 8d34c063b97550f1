/* What the first screens were built with. Only the trips are still taken, by `getIteraryJson` without any of its own. */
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
