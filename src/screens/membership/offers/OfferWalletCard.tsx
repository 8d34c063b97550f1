/*
 * Draws one entry of the wallet: a picture for promotion offers, then title, code and what there
 * is to say of points. The offer arrives flat among the props and is passed on whole to Picture
 * and PointsPart, which choose by its type and flags. The finished content is wrapped in a
 * touchable only if the card can be opened, and a press hands the offer back without the card's
 * own two props.
 */
import { useTranslation } from 'react-i18next';
import { Image, StyleSheet, Text, TouchableWithoutFeedback, View } from 'react-native';
import { Images } from '../../../theme/images';
import { useThemeAwareObject } from '../../../theme/ThemeProvider';
import type { Theme } from '../../../theme/theme';
import { componentObjID, elementId } from '../../../utils/automationId';
import { isTrue } from '../../../utils/isTrue';
import { EarnVPCounter } from './EarnVPCounter';
import type { OfferCard, OfferRecord } from './offerRecords';
import { daysLeft, offerCode, offerTitle } from './offerTexts';
import { getVPCounterObject } from './pointsProgress';
import { useOfferPicture } from './useOfferPicture';
import { VPCounter } from './VPCounter';

export type OfferWalletCardProps = OfferCard & {
  /**
   * Without a handler the card is plain content that takes no press.
   */
  onClickOfOfferWalletCard?: (offer: OfferCard) => void;
  /**
   * Fades the card and blocks its press.
   */
  disabled?: boolean;
};

/** An offer or a voucher in the list of the offer wallet. */
export function OfferWalletCard({ onClickOfOfferWalletCard, disabled, ...offer }: OfferWalletCardProps) {
  const styles = useThemeAwareObject(createStyles);
  // Used vouchers are not opened, even though the list gives its handler to all cards. As the
  // handler is tested here too, the early return below rules out an undefined one in onPress.
  const canBeOpened = offer.OfferCardType !== 'evoucherInquiryHistory' && !!onClickOfOfferWalletCard;
  // Such an offer gets its EventCode from PointsPart, so the usual code line is left out.
  const isDormant = offer.EventTypeCode === 'EarnVP' && !isTrue(offer.isActive);
  const content = (
    <View style={[styles.card, disabled && styles.disabled]}>
      {offer.OfferCardType === 'findPromotionEntitlements' && <Picture {...offer} />}
      <View style={styles.texts}>
        <Text numberOfLines={2} style={styles.title}>
          {offerTitle(offer)}
        </Text>
        {!isDormant && <Text style={styles.text}>{offerCode(offer)}</Text>}
        <PointsPart {...offer} />
      </View>
    </View>
  );
  if (!canBeOpened) return content;
  return (
    <TouchableWithoutFeedback
      {...componentObjID(['OfferWalletCard', 'TouchableWithoutFeedback01'])}
      accessibilityRole="button"
      disabled={disabled}
      onPress={() => onClickOfOfferWalletCard(offer)}
    >
      {content}
    </TouchableWithoutFeedback>
  );
}

function Picture(offer: OfferRecord) {
  const { t } = useTranslation();
  const styles = useThemeAwareObject(createStyles);
  const picture = useOfferPicture(offer.ImageFileName);
  // Only redeemed offers count down. The label is tested against null and not for truth, so 0 days
  // still show: 1 takes the singular text, 0 or 5 the plural one.
  const days = isTrue(offer.isRedeemed) ? daysLeft(offer) : null;
  return (
    <View style={styles.picture}>
      <Image
        {...elementId('OfferWalletCard.Image01')}
        source={picture ?? Images.placeholder}
        resizeMode="cover"
        style={styles.picture}
      />
      {days !== null && (
        <Text style={styles.daysLeft}>
          {days === 1 ? t('myRewards.day_left') : t('myRewards.days_left', { days })}
        </Text>
      )}
    </View>
  );
}

/** What two kinds of offers tell of their points. */
function PointsPart(offer: OfferRecord) {
  const { t } = useTranslation();
  const styles = useThemeAwareObject(createStyles);
  const isActive = isTrue(offer.isActive);
  // Both cases return in here, so the milestones below concern other kinds only.
  if (offer.EventTypeCode === 'EarnVP') {
    if (isActive) return <EarnVPCounter {...offer} />;
    return (
      <>
        <Text style={styles.text}>{offer.EventCode}</Text>
        <Text style={styles.text}>{t('myRewards.earn_to_redeem', { points: offer.EarnPointValue })}</Text>
      </>
    );
  }
  const progress = getVPCounterObject(offer);
  if (offer.EventTypeCode !== 'TierBenefit' || !progress) return null;
  if (isActive) return <VPCounter vpObject={progress} height={22} />;
  // Without a bar the milestones are listed as text: 100, 250 and 500 give "100 VP / 250 VP / 500
  // VP".
  return (
    <Text style={styles.text}>{progress.divisions.map(({ vpValue }) => `${vpValue} VP`).join(' / ')}</Text>
  );
}

/**
 * The picture and its frame share this side, so the label pinned to the bottom of the frame spans
 * the picture exactly.
 */
const SIDE = 105;

const createStyles = ({ color, fonts, spacing }: Theme) =>
  StyleSheet.create({
    card: {
      flexDirection: 'row',
      gap: spacing.double,
      paddingHorizontal: spacing.double,
      paddingVertical: 12,
      borderTopWidth: 1,
      borderTopColor: color.lightGrey,
      backgroundColor: color.white,
    },
    disabled: { opacity: 0.5 },
    picture: { width: SIDE, height: SIDE, borderRadius: 8, overflow: 'hidden' },
    daysLeft: {
      ...fonts.smallBold,
      position: 'absolute',
      right: 0,
      bottom: 0,
      left: 0,
      paddingVertical: 4,
      fontSize: 13,
      textAlign: 'center',
      color: color.white,
      backgroundColor: color.backdrop,
    },
    texts: { flex: 1, gap: 6, justifyContent: 'center' },
    title: fonts.mediumBold,
    text: { ...fonts.smallRegular, color: color.quietText },
  });
