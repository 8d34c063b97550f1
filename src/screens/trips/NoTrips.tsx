/*
 * Draws a picture above two translated lines, centred in the room it gets. It takes no props, so
 * the caller has to know that the list is empty.
 */
import { useTranslation } from 'react-i18next';
import { Image, StyleSheet, Text, View } from 'react-native';
import { Images } from '../../theme/images';
import { useThemeAwareObject } from '../../theme/ThemeProvider';
import type { Theme } from '../../theme/theme';

/** What a list of trips shows when it is empty. */
export function NoTrips() {
  const { t } = useTranslation();
  const styles = useThemeAwareObject(createStyles);
  return (
    <View style={styles.box}>
      <Image source={Images.myTripPlaceholder} style={styles.picture} />
      <Text style={styles.message}>{t('myTrips.no_trip_message')}</Text>
      <Text style={styles.invitation}>{t('myTrips.startPlanning')}</Text>
    </View>
  );
}

/**
 * flexGrow makes the box fill the height left in its container; without it the box would be only
 * as high as its content, and centring it vertically would have no effect.
 */
const createStyles = ({ color, fonts, spacing }: Theme) =>
  StyleSheet.create({
    box: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: spacing.single },
    picture: { width: 200, height: 200, marginBottom: spacing.single },
    message: { ...fonts.mediumBold, textAlign: 'center' },
    invitation: { ...fonts.mediumRegular, color: color.quietText, textAlign: 'center' },
  });
