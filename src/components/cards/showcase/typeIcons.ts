import { Images, type Picture } from '../../../theme/images';

/** What stands for a picture that is loading or missing, by the type of what it shows. */
export const typeIcons: Record<string, Picture | undefined> = {
  HOTEDEALS: Images.fireIconGrey,
  ENTERTAINMENT: Images.entertainmentIconGrey,
  THINGSTODO: Images.shoppingIconGrey,
  CASINOS: Images.fireIconGrey,
  HOTELS: Images.membershipGrey,
  THEMEPARKS: Images.themeParksIconGrey,
  GYM: Images.gymIconGrey,
  TEA: Images.teaIconGrey,
  MAHJONG: Images.mahjongIconGrey,
  LOCATION: Images.locationIconGrey,
  CLOCK: Images.clockIconGrey,
};
