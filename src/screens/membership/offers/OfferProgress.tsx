/*
 * Draws the points of an offer on its page: a row for each entitlement of a TierBenefit offer, and
 * a bar for an EarnVP or a TierBenefitConditional one. Both components take the whole offer as
 * props and read the earned points and milestones out of getVPCounterObject. Each renders nothing
 * when the event type isn't its own, so a page can place both for any offer and at most one of
 * them shows.
 */
import { Image, StyleSheet, Text, View } from 'react-native';
import { Images } from '../../../theme/images';
import { useThemeAwareObject } from '../../../theme/ThemeProvider';
import type { Theme } from '../../../theme/theme';
import { isTrue } from '../../../utils/isTrue';
import { EarnVPCounter } from './EarnVPCounter';
import { EntitlementMilestoneRow } from './EntitlementMilestoneRow';
import type { OfferRecord } from './offerRecords';
import { getVPCounterObject } from './pointsProgress';
import { VPCounter } from './VPCounter';

/** What a tier offer gives at each milestone. */
export function Milestones(offer: OfferRecord) {
  const styles = useThemeAwareObject(createStyles);
  const { EventTypeCode, Entitlements = [] } = offer;
  const progress = getVPCounterObject(offer);
  if (EventTypeCode !== 'TierBenefit' || !progress) return null;
  // Entitlements and divisions are matched by position, so each entitlement needs a division at
  // its index. With a milestone of 500, 500 earned points reach the row, and 501 also enable it if
  // the offer is active.
  const { earnedVP, divisions } = progress;
  return (
    <View style={styles.box}>
      {Entitlements.map((entitlement, index) => (
        <EntitlementMilestoneRow
          key={index}
          entitlement={entitlement}
          isReached={earnedVP > 0 && earnedVP >= divisions[index].vpValue}
          isEnabled={isTrue(offer.isActive) && earnedVP > divisions[index].vpValue}
          isLast={index === Entitlements.length - 1}
        />
      ))}
    </View>
  );
}

/** How far the member is on the way to an offer for earned points. */
export function OfferProgress(offer: OfferRecord) {
  const styles = useThemeAwareObject(createStyles);
  const { EventTypeCode, Entitlements = [], nextDescription } = offer;
  // Has its own counter and needs no milestones. An inactive EarnVP offer goes on to the type test
  // below and shows nothing.
  if (EventTypeCode === 'EarnVP' && isTrue(offer.isActive))
    return <EarnVPCounter {...offer} customStyles={styles.earnBar} />;

  const progress = getVPCounterObject(offer);
  if (EventTypeCode !== 'TierBenefitConditional' || !progress) return null;
  return (
    <View style={styles.box}>
      {!!nextDescription && Entitlements.length > 1 && (
        <View style={styles.next}>
          <Image source={Images.fallingStarRedIcon} style={styles.star} />
          <Text numberOfLines={1} style={styles.nextText}>
            {Entitlements[1].description}
          </Text>
        </View>
      )}
      <VPCounter vpObject={progress} height={24} showVP />
    </View>
  );
}

/**
 * A radius of 12.5 is half of the least height of 25, which rounds the ends fully.
 */
const createStyles = ({ fonts, spacing }: Theme) =>
  StyleSheet.create({
    box: { alignSelf: 'stretch', paddingHorizontal: spacing.wide },
    earnBar: { alignSelf: 'center', minHeight: 25, borderRadius: 12.5, paddingHorizontal: 16 },
    next: { flexDirection: 'row', alignItems: 'center', gap: 8, marginBottom: spacing.single },
    star: { width: 15, height: 15 },
    nextText: { ...fonts.mediumRegular, flexShrink: 1 },
  });
