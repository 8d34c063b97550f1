/*
 * Draws the seconds that are left as a warning strip. It keeps no time itself: the caller passes a
 * new number each second.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text } from 'react-native';
import { useThemeAwareObject } from '../../../theme/ThemeProvider';
import type { Theme } from '../../../theme/theme';

export function TimeBanner({ secondsLeft }: { secondsLeft: number }) {
  const { t } = useTranslation();
  const styles = useThemeAwareObject(createStyles);
  // The number is put between two texts without spaces, so these have to bring their own.
  return <Text style={styles.banner}>{`${t('trxTimeout1')}${secondsLeft}${t('trxTimeout2')}`}</Text>;
}

const createStyles = ({ color, fonts, spacing }: Theme) =>
  StyleSheet.create({
    banner: {
      ...fonts.smallRegular,
      alignSelf: 'stretch',
      padding: spacing.double,
      backgroundColor: color.warning,
      textAlign: 'center',
    },
  });
