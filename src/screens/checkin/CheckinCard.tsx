/*
 * Draws a white, rounded, softly shadowed panel that stacks its children with even gaps, under a
 * heading if one is given.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { SHADOWS } from '../../theme/shadows';
import { useThemeAwareObject } from '../../theme/ThemeProvider';
import type { Theme } from '../../theme/theme';

interface CheckinCardProps {
  /**
   * Left out or empty, it gives no heading. The double negation turns an empty string into false,
   * because React Native accepts no bare string directly inside a View.
   */
  title?: string;
  children: ReactNode;
}

export function CheckinCard({ title, children }: CheckinCardProps) {
  const styles = useThemeAwareObject(createStyles);
  return (
    <View style={styles.card}>
      {!!title && (
        <Text role="heading" style={styles.title}>
          {title}
        </Text>
      )}
      {children}
    </View>
  );
}

const createStyles = ({ color, fonts, spacing }: Theme) =>
  StyleSheet.create({
    card: {
      gap: spacing.double,
      padding: spacing.double,
      borderRadius: 16,
      backgroundColor: color.white,
      ...SHADOWS.low,
    },
    title: { ...fonts.mediumBold, color: color.primary },
  });
