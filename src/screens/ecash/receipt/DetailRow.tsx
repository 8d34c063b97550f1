/*
 * Draws a label and its value side by side above a thin line, with room for more content under the
 * value.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { useThemeAwareObject } from '../../../theme/ThemeProvider';
import type { Theme } from '../../../theme/theme';

interface DetailRowProps {
  label: string;
  value: string;
  /**
   * Colours the value alone; when left out, the text style stands as it is.
   */
  color?: string;
  /** Stands under the value. */
  children?: ReactNode;
}

/** One line of a receipt. */
export function DetailRow({ label, value, color, children }: DetailRowProps) {
  const styles = useThemeAwareObject(createStyles);
  return (
    <View style={styles.row}>
      <Text style={styles.label}>{label}</Text>
      <View style={styles.value}>
        <Text selectable style={[styles.text, color !== undefined && { color }]}>
          {value}
        </Text>
        {children}
      </View>
    </View>
  );
}

/**
 * Label and value share the width left by the gap as 1 to 1.2: of 220 points the label gets 100
 * and the value 120.
 */
const createStyles = ({ color, fonts, spacing }: Theme) =>
  StyleSheet.create({
    row: {
      flexDirection: 'row',
      gap: spacing.double,
      width: '100%',
      paddingVertical: spacing.double,
      borderBottomWidth: StyleSheet.hairlineWidth,
      borderBottomColor: color.lightGrey,
    },
    label: { ...fonts.mediumRegular, flex: 1 },
    value: { flex: 1.2, gap: spacing.single },
    text: { ...fonts.mediumBold, textAlign: 'right' },
  });
