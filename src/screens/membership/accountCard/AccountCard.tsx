/*
 * Draws the rewards section of the profile as a folding panel. The two figures come from
 * usePoints, which also starts their refresh, while the balances, the tier slider and the status
 * text read the store for themselves. The panel passes nothing to AccountPointBalance or
 * TierSlider, so a change to the stored report reaches them without going through here. The same
 * total that is drawn is handed on to the transaction history together with the card id.
 */
import { useTranslation } from 'react-i18next';
import { Image, StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { Accordian } from '../../../components/contact/Accordian';
import { HtmlContent } from '../../../components/html/HtmlContent';
import { goTo } from '../../../navigation/goTo';
import { PROFILE_STACK_NAV } from '../../../navigation/routes';
import { useAppSelector } from '../../../store/hooks';
import { Images } from '../../../theme/images';
import { useThemeAwareObject } from '../../../theme/ThemeProvider';
import type { Theme } from '../../../theme/theme';
import { AccountPointBalance } from './AccountPointBalance';
import { TierSlider } from './TierSlider';
import { tierStatus } from './tierStatus';
import { usePoints } from './usePoints';

/** A card holder's points, balances and tier. */
export function AccountCard() {
  const { t } = useTranslation();
  const styles = useThemeAwareObject(createStyles);
  // Both figures arrive as finished text, "0.00" when there is no number. The hook relies on
  // screen focus, so this component has to be rendered inside a navigator's screen.
  const points = usePoints();
  // An empty string when the report has no first English text, whatever the language. The double
  // negation below then leaves the HTML block out altogether.
  const status = tierStatus(useAppSelector(({ user }) => user.customerdetails.REPORT));

  return (
    <Accordian
      title={t('accountCard.header')}
      backgroundImage={Images.profileTab}
      expandedBackgroundImage={Images.expandProfileTab}
    >
      <View style={styles.body}>
        <Text role="heading" style={styles.title}>
          {t('accountCard.valmoraPoints')}
        </Text>
        <View style={styles.figures}>
          <Figure value={points.earnedToday} label={t('accountCard.earned_today')} />
          <Figure value={points.total} label={t('accountCard.total_valmora_points_text')} />
        </View>
        <TouchableOpacity
          accessibilityRole="button"
          onPress={() =>
            goTo(PROFILE_STACK_NAV.transactionViewScreen, { VP: points.total, memberid: points.cardId })
          }
          style={styles.history}
        >
          <Image source={Images.newReceiptIcon} resizeMode="contain" style={styles.icon} />
          <Text style={styles.text}>{t('accountCard.transactionHistory')}</Text>
        </TouchableOpacity>
        <AccountPointBalance />
        <Text role="heading" style={styles.title}>
          {t('accountCard.tierInfo')}
        </Text>
        <TierSlider />
        {!!status && <HtmlContent html={status} />}
      </View>
    </Accordian>
  );
}

/**
 * The value shrinks to stay on one line, so a long balance is not cut beside its neighbour. Font
 * scaling is off for the same reason: two halves of a row leave little room.
 */
function Figure({ value, label }: { value: string; label: string }) {
  const styles = useThemeAwareObject(createStyles);
  return (
    <View style={styles.figure}>
      <Text allowFontScaling={false} numberOfLines={1} adjustsFontSizeToFit style={styles.value}>
        {value}
      </Text>
      <Text allowFontScaling={false} style={styles.label}>
        {label}
      </Text>
    </View>
  );
}

/**
 * The flex of 1 on each figure splits the row evenly, however long either number is.
 */
const createStyles = ({ color, fonts, spacing }: Theme) =>
  StyleSheet.create({
    body: { gap: spacing.double, padding: spacing.double, backgroundColor: color.white },
    title: fonts.mediumBold,
    figures: { flexDirection: 'row', gap: spacing.double },
    figure: { flex: 1 },
    value: { ...fonts.largeBold, color: color.primary },
    label: fonts.smallRegular,
    history: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: spacing.single,
      minHeight: 48,
      paddingHorizontal: spacing.double,
      borderWidth: 1,
      borderColor: color.lightGrey,
      borderRadius: 12,
    },
    icon: { width: 24, height: 24 },
    text: fonts.mediumRegular,
  });
