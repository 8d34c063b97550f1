import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { SpokenText } from '../components/layout/SpokenText';
import { useThemeAwareObject } from '../theme/ThemeProvider';
import type { Theme } from '../theme/theme';

interface LabelledFieldProps {
  label: string;
  /** Stands beside the label. */
  mark?: ReactNode;
  /** What keeps the field's value from being saved. */
  problem?: string;
  /** The margin that the field keeps itself. Label and problem line up with it, and stand close to it. */
  edge?: number;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

export function LabelledField({ label, mark, problem, edge = 0, style, children }: LabelledFieldProps) {
  const styles = useThemeAwareObject(createStyles);
  return (
    <View style={style}>
      <View
        style={[styles.labelRow, { marginTop: edge / 2, marginBottom: 4 - edge / 2, marginHorizontal: edge }]}
      >
        <Text style={styles.label}>{label}</Text>
        {mark}
      </View>
      {children}
      {!!problem && (
        <SpokenText
          role="alert"
          style={[styles.problem, { marginTop: 4 - edge / 2, marginHorizontal: edge }]}
        >
          {problem}
        </SpokenText>
      )}
    </View>
  );
}

const createStyles = ({ color, fonts, spacing }: Theme) =>
  StyleSheet.create({
    labelRow: { flexDirection: 'row', alignItems: 'center', gap: spacing.single },
    label: fonts.smallRegular,
    problem: { ...fonts.smallRegular, color: color.primary },
  });
