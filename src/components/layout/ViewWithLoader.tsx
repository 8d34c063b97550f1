/*
 * Shows either its children or, while loading, a centred animated picture announced as a progress
 * bar.
 */
import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { Image, type StyleProp, StyleSheet, useWindowDimensions, View, type ViewStyle } from 'react-native';
import { Images } from '../../theme/images';
import { useThemeAwareObject } from '../../theme/ThemeProvider';
import type { Theme } from '../../theme/theme';

interface ViewWithLoaderProps {
  isLoading?: boolean;
  /** Of the loader's box. */
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

export function ViewWithLoader({ isLoading = false, style, children }: ViewWithLoaderProps) {
  const styles = useThemeAwareObject(createStyles);
  const { t } = useTranslation();
  const { height } = useWindowDimensions();
  // The children come back without a wrapper, so style has no effect on them. While loading they
  // are not rendered at all and lose their local state.
  if (!isLoading) return children;
  // The box takes three quarters of the window, 600 of 800 for instance, and follows rotation. The
  // caller's style stands last and can override this height.
  return (
    <View
      accessible
      role="progressbar"
      aria-label={t('myTrips.loading')}
      style={[styles.box, { height: 0.75 * height }, style]}
    >
      <Image source={Images.animated.loaderRed} resizeMode="contain" style={styles.image} />
    </View>
  );
}

const createStyles = ({ color }: Theme) =>
  StyleSheet.create({
    box: {
      flexGrow: 1,
      alignItems: 'center',
      justifyContent: 'center',
      width: '100%',
      backgroundColor: color.background,
    },
    image: { width: '50%', height: '30%' },
  });
