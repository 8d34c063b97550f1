import { BlurView } from 'expo-blur';
import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useTheme, useThemeAwareObject } from '../../theme/ThemeProvider';
import type { Theme } from '../../theme/theme';

/** Lines buttons and texts up with the form fields, which keep this margin themselves. */
export const FIELD_EDGE = { marginHorizontal: 10 };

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
    <View style={[styles.card, style]}>
      {/* Texts need a calm ground. */}
      <BlurView intensity={40} tint={look === 'clear' ? 'dark' : 'light'} style={StyleSheet.absoluteFill} />
      <LinearGradient
        colors={look === 'clear' ? cardContainer : otpCardContainer}
        style={StyleSheet.absoluteFill}
      />
      {children}
    </View>
  );
}

const createStyles = ({ gradient, spacing }: Theme) =>
  StyleSheet.create({
    card: {
      overflow: 'hidden',
      paddingVertical: spacing.double,
      paddingHorizontal: spacing.single,
      borderRadius: 24,
      borderWidth: 1,
      borderColor: gradient.cardContainer[0],
    },
  });
