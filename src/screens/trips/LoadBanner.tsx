/*
 * Shows a text beside an animated loader while the count of loading steps in the store is below
 * ALL_STEPS, and nothing from then on.
 */
import { Image, StyleSheet, View } from 'react-native';
import { SpokenText } from '../../components/layout/SpokenText';
import { ALL_STEPS } from '../../services/myTrips';
import { useAppSelector } from '../../store/hooks';
import { Images } from '../../theme/images';
import { useThemeAwareObject } from '../../theme/ThemeProvider';
import type { Theme } from '../../theme/theme';

/** Tells that the trips may not be complete yet. */
export function LoadBanner() {
  const styles = useThemeAwareObject(createStyles);
  // Comparing inside the selector gives a boolean, so a step that doesn't finish the loading
  // causes no new drawing.
  const isComplete = useAppSelector(({ home }) => home.loadingCount >= ALL_STEPS);
  if (isComplete) return null;
  return (
    <View style={styles.banner}>
      <SpokenText role="status" style={styles.text}>
        Booking information is being loaded.
      </SpokenText>
      <Image source={Images.animated.loaderRed} resizeMode="contain" style={styles.loader} />
    </View>
  );
}

/**
 * The loader has a fixed size and the text takes the remaining width, so long or enlarged text
 * wraps instead of pushing the picture out.
 */
const createStyles = ({ color, fonts, spacing }: Theme) =>
  StyleSheet.create({
    banner: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: spacing.single,
      paddingHorizontal: spacing.double,
      borderRadius: 12,
      backgroundColor: color.background,
    },
    text: { ...fonts.smallRegular, flex: 1 },
    loader: { width: 56, height: 42 },
  });
