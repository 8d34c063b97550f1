import type { TextKey } from '../../../i18n/textKeys';
import type { ApiStatus, FeatureFlagNode } from '../../../store/apiStatus';
import { Images } from '../../../theme/images';
import { isTrue } from '../../../utils/isTrue';
import type { HomeTile } from '../homePage';

/** What a tile of the front page leads to, by the code in the content. */
export const FeatureCardType = {
  rewards: '0',
  hotels: '1',
  shows: '2',
  themePark: '3',
  nightLife: '4',
  transport: '5',
  inbox: '6',
  trips: '7',
  checkInQueue: '8',
  lifestyle: '9',
} as const;

/** What screen readers call a tile whose words stand in its picture. */
export const TILE_NAMES: Record<string, TextKey | undefined> = {
  [FeatureCardType.rewards]: 'navbar.myrewards',
  [FeatureCardType.hotels]: 'hotels_text',
  [FeatureCardType.shows]: 'shows_text',
  [FeatureCardType.themePark]: 'theme_parks',
  [FeatureCardType.nightLife]: 'nightlifes',
  [FeatureCardType.transport]: 'vantrels_text',
  [FeatureCardType.inbox]: 'navbar.notification_text',
  [FeatureCardType.trips]: 'navbar.my_trips',
  [FeatureCardType.checkInQueue]: 'digital_key',
  [FeatureCardType.lifestyle]: 'lifestyles_text',
};

export const TILE_ICONS = {
  new_hotel_icon: Images.newhotelIcon,
  new_theme_park_icon: Images.newThemeParkIcon,
  shows_and_events_icon: Images.newShowsandEventIcon,
  new_serin_vantrel_icon: Images.newSerinVantrelIcon,
  dining_lifestyle_icon: Images.diningLifestyleIcon,
  nocta_icon: Images.noctaIcon,
  notification_icon: Images.notificationIcon,
  my_trips_icon: Images.mytripsIcon,
  my_reward_icon: Images.myrewardIcon,
  digital_key_icon: Images.digitalkeyIcon,
};

const { hotels, shows, themePark, nightLife, transport, lifestyle } = FeatureCardType;
const BOOKABLE: string[] = [hotels, shows, themePark, nightLife, transport, lifestyle];

/** The tiles of what can be booked, and those of what the member has. */
export function splitTiles(tiles: readonly HomeTile[]) {
  const numbered = tiles.filter(({ type }) => !Number.isNaN(Number(type)));
  return {
    booking: numbered.filter(({ type }) => BOOKABLE.includes(type)),
    own: numbered.filter(({ type }) => !BOOKABLE.includes(type)),
  };
}

/** Tiles have a flag of their own, beside those of the features. */
export const tileFlag = (apiStatus: ApiStatus | null, type: string) =>
  apiStatus?.featureCard_aem?.[type.toLowerCase()] as FeatureFlagNode | undefined;

export function isTileGrey(apiStatus: ApiStatus | null, type: string) {
  if (type !== FeatureCardType.rewards) return !isTrue(tileFlag(apiStatus, type)?.active);
  const active = apiStatus?.offerwallet?.active;
  return active !== undefined && !isTrue(active);
}
