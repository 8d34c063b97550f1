/*
 * Shows one card per membership tier in a slider, each with the range of points it covers. The
 * ranges are fixed in a table, and the member's own tier points from the store are given to every
 * card alike, so each card can place the same number within its own range.
 */
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { RewardMembershipCard } from '../../../components/cards/RewardMembershipCard';
import { CardSliderV2 } from '../../../components/carousels/CardSliderV2';
import { useFrameWidth } from '../../../components/frames/useFrameWidth';
import { inLanguage } from '../../../i18n/i18n';
import { useAppSelector } from '../../../store/hooks';
import { Images } from '../../../theme/images';
import { componentObjID } from '../../../utils/automationId';

type TierKey = 'classic' | 'silver' | 'gold' | 'platinum';
type MembershipTier = {
  key: TierKey;
  art: 'rewardClassicCard' | 'rewardSilverCard' | 'rewardGoldCard' | 'rewardPlatinumCard';
  /**
   * The tier named at this end of the range, and the points that belong to it.
   */
  start: [TierKey, number];
  end: [TierKey, number];
  disabled?: boolean;
};

/**
 * The order here is the order of the slides. From classic to gold each range starts one point
 * above the end of the one before: 100 is still classic, 101 is silver.
 */
const MEMBERSHIP_TIERS: MembershipTier[] = [
  { key: 'classic', art: 'rewardClassicCard', start: ['classic', 0], end: ['silver', 100] },
  { key: 'silver', art: 'rewardSilverCard', start: ['silver', 101], end: ['gold', 300] },
  { key: 'gold', art: 'rewardGoldCard', start: ['gold', 301], end: ['platinum', 10_000] },
  {
    key: 'platinum',
    art: 'rewardPlatinumCard',
    start: ['platinum', 400],
    end: ['platinum', 500],
    disabled: true,
  },
];

/** The tiers of the rewards card, with the member's way through them. */
export function TierSlider() {
  const { t } = useTranslation();
  const width = useFrameWidth();
  // Missing or unreadable points become 0, because Number gives NaN there and NaN is falsy.
  const tierPoints = useAppSelector(({ user }) => Number(user.customerdetails.REPORT.TierPoint) || 0);
  // Turns ['silver', 100] into the key, its translated name and the value 100.
  const tierEnd = ([key, value]: [TierKey, number]) => ({ key, name: t(`cardTypes.${key}`), value });

  // An item is narrower than the slider: at a frame width of 400 the slider takes 320 and an item
  // 300.
  return (
    <CardSliderV2
      customSliderWidth={0.8 * width}
      customItemWidth={0.75 * width}
      activeSlideAlignment="start"
      items={MEMBERSHIP_TIERS.map(({ key, art, start, end, disabled }) => (
        <View key={key} {...componentObjID(['Membership', key])}>
          <RewardMembershipCard
            title={t(`cardTypes.${key}`)}
            image={Images[inLanguage(art, `${art}ZH` as const)]}
            start={tierEnd(start)}
            end={tierEnd(end)}
            value={tierPoints}
            disable={disabled}
            showTP
          />
        </View>
      ))}
    />
  );
}
