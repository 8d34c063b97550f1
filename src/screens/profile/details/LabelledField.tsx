/*
 * Frames a form field with its label above and, if there is one, a problem below. The field itself
 * is passed in as children, so the same frame serves inputs and pressable rows alike.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { useThemeAwareObject } from '../../../theme/ThemeProvider';
import type { Theme } from '../../../theme/theme';

interface LabelledFieldProps {
  label: string;
  /** Stands beside the label. */
  mark?: ReactNode;
  /** What keeps the field's value from being saved. */
  problem?: string;
  /** Lines label and problem up with the field. */
  edge?: number;
  /**
   * Goes to the outer view, around label, field and problem together.
   */
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/**
 * `edge` indents label and problem but not the children. The double negation turns an empty
 * problem into false, so that no stray string lands in the view, and no empty alert is announced.
 */
export function LabelledField({ label, mark, problem, edge = 0, style, children }: LabelledFieldProps) {
  const styles = useThemeAwareObject(createStyles);
  return (
    <View style={style}>
      <View style={[styles.labelRow, { marginHorizontal: edge }]}>
        <Text style={styles.label}>{label}</Text>
        {mark}
      </View>
      {children}
      {!!problem && (
        <Text role="alert" style={[styles.problem, { marginHorizontal: edge }]}>
          {problem}
        </Text>
      )}
    </View>
  );
}

const createStyles = ({ color, fonts, spacing }: Theme) =>
  StyleSheet.create({
    labelRow: { flexDirection: 'row', alignItems: 'center', gap: spacing.single, marginBottom: 4 },
    label: fonts.smallRegular,
    problem: { ...fonts.smallRegular, marginTop: 4, color: color.primary },
  });
