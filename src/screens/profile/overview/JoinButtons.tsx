/*
 * Shows two equal buttons side by side, one that starts joining the rewards programme and one that
 * opens the page for linking an existing card. Both only lead elsewhere; nothing is kept or
 * checked here.
 */
import { useTranslation } from 'react-i18next';
import { Image, StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { goTo } from '../../../navigation/goTo';
import { PROFILE_STACK_NAV } from '../../../navigation/routes';
import { Images } from '../../../theme/images';
import { SHADOWS } from '../../../theme/shadows';
import { useThemeAwareObject } from '../../../theme/ThemeProvider';
import type { Theme } from '../../../theme/theme';
import { useJoinProgramme } from './useJoinProgramme';

/** The two ways to a rewards card for a member who has none: a new one, or one that the resort knows already. */
export function JoinButtons() {
  const { t } = useTranslation();
  const styles = useThemeAwareObject(createStyles);
  // The hook returns the press handler. It has to be called while rendering, as hooks can't run
  // inside a press.
  const joinProgramme = useJoinProgramme();
  // Names the screen the member comes from, for the page that opens.
  const linkCard = () => goTo(PROFILE_STACK_NAV.nricAuthScreen, { fromScreen: 'profile' });

  return (
    <View style={styles.row}>
      <TouchableOpacity accessibilityRole="button" onPress={joinProgramme} style={styles.button}>
        <Image source={Images.linkcardIcon} resizeMode="contain" style={styles.icon} />
        <Text style={styles.strong}>{t('nonMember.joinNow')}</Text>
      </TouchableOpacity>
      <TouchableOpacity accessibilityRole="button" onPress={linkCard} style={styles.button}>
        <Image source={Images.joinNowIcon} resizeMode="contain" style={styles.icon} />
        <Text style={styles.small}>{t('nonMember.isMember')}</Text>
        <Text style={styles.strong}>{t('nonMember.linkCard')}</Text>
      </TouchableOpacity>
    </View>
  );
}

/**
 * The automatic margins share out spare height above and below, which centres the row in a taller
 * parent. With `flex: 1` both buttons get the same width, however long their texts are, and 120 is
 * only the least height.
 */
const createStyles = ({ color, fonts, spacing }: Theme) =>
  StyleSheet.create({
    row: { flexDirection: 'row', gap: spacing.double, marginTop: 'auto', marginBottom: 'auto' },
    button: {
      flex: 1,
      alignItems: 'center',
      justifyContent: 'center',
      minHeight: 120,
      padding: spacing.double,
      borderRadius: 20,
      backgroundColor: color.white,
      ...SHADOWS.card,
    },
    icon: { width: 44, height: 44, marginBottom: spacing.single },
    small: { ...fonts.smallRegular, textAlign: 'center' },
    strong: { ...fonts.mediumBoldPrimary, textAlign: 'center' },
  });
