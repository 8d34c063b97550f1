/*
 * Stacks a quiet label above a bolder value, both as plain text taken from the caller.
 */
import { StyleSheet, Text, View } from 'react-native';
import { useThemeAwareObject } from '../../theme/ThemeProvider';
import type { Theme } from '../../theme/theme';

/** A fact under its name. */
export function LabelledValue({ label, value }: { label: string; value: string }) {
  const styles = useThemeAwareObject(createStyles);
  return (
    <View style={styles.fact}>
      <Text style={styles.label}>{label}</Text>
      <Text style={styles.value}>{value}</Text>
    </View>
  );
}

/**
 * Shrinking lets two facts share a row: a long value wraps within its part instead of pushing its
 * neighbour off the edge.
 */
const createStyles = ({ color, fonts, spacing }: Theme) =>
  StyleSheet.create({
    fact: { flexShrink: 1, gap: spacing.single / 2 },
    label: { ...fonts.smallRegular, color: color.quietText },
    value: fonts.mediumBold,
  });
