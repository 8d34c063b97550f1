import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { useTheme, useThemeAwareObject } from '../../theme/ThemeProvider';
import type { Theme } from '../../theme/theme';

interface GlassCardProps {
  /** How much of the picture shows through; texts are white on the clear card and dark on the other. */
  look?: 'clear' | 'milky';
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** The translucent card that holds a page's form. */
export function GlassCard({ look = 'milky', style, children }: GlassCardProps) {
  const { theme } = useTheme();
  const styles = useThemeAwareObject(createStyles);
  const { cardContainer, otpCardContainer } = theme.gradient;
  return (
    <LinearGradient colors={look === 'clear' ? cardContainer : otpCardContainer} style={[styles.card, style]}>
      {children}
    </LinearGradient>
  );
}

const createStyles = ({ gradient, spacing }: Theme) =>
  StyleSheet.create({
    card: {
      alignItems: 'center',
      paddingVertical: spacing.wide,
      paddingHorizontal: spacing.single,
      borderRadius: 24,
      borderWidth: 1,
      borderColor: gradient.cardContainer[0],
    },
  });
