/*
 * Shows one offer or voucher in full and lets the member redeem it. The offer comes complete with
 * the navigation parameters, and its parts are drawn by small components that return null when
 * they have nothing to show. The chosen benefit codes travel from Benefits up into the screen's
 * state, where canRedeem decides by them whether the button works and redeem receives them. Only
 * offers of the type 'findPromotionEntitlements' get that button.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Image, StyleSheet, Text, View } from 'react-native';
import { ActionButtonV2 } from '../../../components/buttons/ActionButtonV2';
import { Accordian } from '../../../components/contact/Accordian';
import { TitledPage } from '../../../components/frames/TitledPage';
import { useFrameWidth } from '../../../components/frames/useFrameWidth';
import { BulletLine } from '../../../components/layout/BulletLine';
import { LoaderV2 } from '../../../components/layout/LoaderV2';
import { QRCarousel } from '../../../components/qr/QRCarousel';
import { useParams } from '../../../navigation/useParams';
import { useThemeAwareObject } from '../../../theme/ThemeProvider';
import type { Theme } from '../../../theme/theme';
import { componentObjID } from '../../../utils/automationId';
import { BenefitChoice } from './BenefitChoice';
import { canRedeem, choiceOf, LISTED_BENEFITS } from './chosenBenefits';
import { Milestones, OfferProgress } from './OfferProgress';
import type { OfferCard, PromotionBenefit } from './offerRecords';
import { benefitText, offerCode, offerInfo, offerTitle, retriveConditions } from './offerTexts';
import { useStoredPicture } from './useOfferPicture';
import { useRedemption } from './useRedemption';

const HEADER_HEIGHT = 63;

/** An offer in full, to redeem it, or a voucher with the code that the counter reads. */
export function OfferWalletDetailsScreen() {
  const { t } = useTranslation();
  const styles = useThemeAwareObject(createStyles);
  const { offerCard: offer } = useParams('offer-wallet-detail-screen');
  // Kept here because the button needs the codes as well as the list. It also outlives the page
  // body, which is unmounted while the loader shows.
  const [chosen, setChosen] = useState<string[]>([]);
  // As long as isLoading holds, the loader replaces the whole body, button included, so redeem
  // can't be pressed again meanwhile.
  const { isLoading, redeem } = useRedemption(offer);

  return (
    <TitledPage
      headerHeight={HEADER_HEIGHT}
      title={t('myRewards.offer_details')}
      bar={{ popup: true, backButton: false }}
      showInitialAnimation
    >
      {isLoading ? (
        <LoaderV2 />
      ) : (
        <View style={styles.page}>
          <OfferHead {...offer} />
          <View style={styles.texts}>
            <OfferFacts {...offer} />
            <Benefits offer={offer} chosen={chosen} onChoose={setChosen} />
          </View>
          <Milestones {...offer} />
          <Terms text={retriveConditions(offer)} />
          <OfferProgress {...offer} />
          {offer.OfferCardType === 'findPromotionEntitlements' && (
            <ActionButtonV2
              {...componentObjID(['OfferWalletDetailsView', 'ActionButtonV2_01'])}
              buttonText={t('myRewards.redeem_button_text')}
              disabled={!canRedeem(offer, chosen)}
              onPress={() => redeem(chosen)}
              buttonStyle={styles.redeem}
            />
          )}
        </View>
      )}
    </TitledPage>
  );
}

/** The voucher's code, or the offer's picture. */
function OfferHead({ OfferCardType, Barcode, BatchName, ImageFileName }: OfferCard) {
  const width = useFrameWidth();
  // Looked up for vouchers too, since hooks must run in the same order on each render and so can't
  // follow the returns below.
  const picture = useStoredPicture(ImageFileName);
  if (OfferCardType === 'evoucherInquiry')
    return <QRCarousel qrCodes={[{ qrCode: Barcode, qrlabel: BatchName }]} />;
  // Unlike the card in the list there is no placeholder: the head simply takes no room.
  if (!picture) return null;
  // A frame 300 wide gives a height of 180; "contain" fits the picture into it uncropped.
  return <Image source={picture} resizeMode="contain" style={{ width, height: 0.6 * width }} />;
}

function OfferFacts(offer: OfferCard) {
  const { t } = useTranslation();
  const styles = useThemeAwareObject(createStyles);
  // Takes precedence over the serial number, which shows only when there is no info.
  const info = offerInfo(offer);
  // EndDate wins if both are set. An empty string falls through to ExpiryDate as well, and with
  // neither the line is left out.
  const end = offer.EndDate || offer.ExpiryDate;
  return (
    <>
      {!!end && <Text style={styles.quiet}>{t('myRewards.offer_wallet_preheader') + end}</Text>}
      <Text role="heading" style={styles.title}>
        {offerTitle(offer)}
      </Text>
      <Text style={styles.quiet}>{offerCode(offer)}</Text>
      {info ? (
        <Text style={styles.text}>{info}</Text>
      ) : (
        !!offer.SerialNo && <Text style={styles.text}>{t('myRewards.serial_no_text') + offer.SerialNo}</Text>
      )}
      {!!offer.Status && <Text style={styles.text}>{`${t('myRewards.status_text')} ${offer.Status}`}</Text>}
    </>
  );
}

interface BenefitsProps {
  offer: OfferCard;
  chosen: string[];
  /**
   * Receives the whole new list, which replaces the old one, not just the code that was pressed.
   */
  onChoose: (codes: string[]) => void;
}

/**
 * The number of benefits decides the form: one is written out, three go to the list, and any other
 * number shows nothing.
 */
function Benefits({ offer, chosen, onChoose }: BenefitsProps) {
  const benefits = offer.ExtraDescription ?? [];
  if (benefits.length === 1) return <SingleBenefit {...benefits[0]} />;
  if (benefits.length !== LISTED_BENEFITS) return null;
  // The choice may be 0: three benefits of a 'FREEG-multiple2' offer let the member pick two,
  // while three of a plain 'FREEG' offer leave nothing to pick.
  return <BenefitChoice {...{ benefits, chosen, onChoose }} choice={choiceOf(offer)} />;
}

function SingleBenefit(benefit: PromotionBenefit) {
  const { t } = useTranslation();
  const styles = useThemeAwareObject(createStyles);
  return (
    <>
      <Text role="heading" style={styles.subtitle}>
        {t('myRewards.entitlement')}
      </Text>
      <Text style={styles.text}>{t('myRewards.reference_code_text') + benefit.PromotionBenefitCode}</Text>
      <Text style={styles.text}>{benefitText(benefit)}</Text>
      <Text role="heading" style={styles.subtitle}>
        {t('myRewards.pass_validity')}
      </Text>
      <Text style={styles.text}>{benefit.VoucherValidity}</Text>
    </>
  );
}

function Terms({ text }: { text: string }) {
  const { t } = useTranslation();
  const styles = useThemeAwareObject(createStyles);
  // Without terms there is no accordion at all. Below, a run of line breaks splits the text only
  // once, so blank lines between paragraphs vanish.
  if (!text) return null;
  return (
    <Accordian title={t('auth.terms_and_conditions')}>
      <View style={styles.terms}>
        {text.split(/\n+/).map((line, index) => {
          // "• Not for resale" gives the point "Not for resale"; a line without a bullet doesn't
          // match and leaves it undefined. A bullet with no text gives an empty string, which is
          // still a bullet line, hence the comparison with undefined.
          const [, point] = line.match(/^\s*•\s*(.*)/) ?? [];
          return point === undefined ? (
            <Text key={index} style={styles.term}>
              {line}
            </Text>
          ) : (
            <BulletLine key={index} style={styles.term}>
              {point}
            </BulletLine>
          );
        })}
      </View>
    </Accordian>
  );
}

/**
 * The page centres its children, so the blocks that need the full width stretch themselves.
 */
const createStyles = ({ color, fonts, spacing }: Theme) =>
  StyleSheet.create({
    page: { alignItems: 'center', gap: spacing.double, paddingVertical: spacing.double },
    texts: { alignSelf: 'stretch', gap: spacing.single, paddingHorizontal: spacing.wide },
    title: fonts.largeBold,
    subtitle: { ...fonts.mediumBold, marginTop: spacing.single },
    text: fonts.mediumRegular,
    quiet: { ...fonts.smallRegular, color: color.quietText },
    term: fonts.smallRegular,
    terms: { gap: spacing.single, paddingHorizontal: spacing.wide, paddingBottom: spacing.double },
    redeem: { width: '60%' },
  });
