import type { TFunction } from 'i18next';
import { AppConfig } from '../../../config/appConfig';
import { Images } from '../../../theme/images';

const BANNERS = {
  gold: 'goldBanner',
  cirrasilver: 'cirrasilverBanner',
  platinum: 'platinumBanner',
  classic: 'classicBanner',
  cirragold: 'cirragoldBanner',
  silver: 'silverBanner',
  cirraclassic: 'cirraclassicBanner',
} as const;

type Tier = keyof typeof BANNERS;

/** The picture of a tier, by the words in which the member system describes it in the shown language. */
export function tierBanner(description: string, t: TFunction) {
  // The top tier has one name in both languages.
  if (description === AppConfig.custCardType.OrlithClub) return Images.platinumBanner;
  const tier = (Object.keys(BANNERS) as Tier[]).find((name) => t(`cardTypes.${name}`) === description);
  return Images[tier ? BANNERS[tier] : 'orgBanner'];
}
