/*
 * Shows a limit with its label and a button that bears the amount. A press hands the number to
 * onChoose and changes nothing here; the choose function of useAmount fits that prop.
 */
import { StyleSheet, Text, View } from 'react-native';
import { ActionButtonV2 } from '../../../components/buttons/ActionButtonV2';
import { useThemeAwareObject } from '../../../theme/ThemeProvider';
import type { Theme } from '../../../theme/theme';
import { showAmount } from '../../../utils/money/amounts';
import { RESORT_CURRENCY } from '../../../utils/money/currency';

interface LimitButtonProps {
  label: string;
  /**
   * Absent or empty, it takes up no line.
   */
  note?: string;
  amount: number;
  /**
   * Gets the number as it came in, not the formatted text, which would have to be parsed again.
   */
  onChoose: (amount: number) => void;
}

/** A limit, which a press takes over as the amount. */
export function LimitButton({ label, note, amount, onChoose }: LimitButtonProps) {
  const styles = useThemeAwareObject(createStyles);
  // Serves as button text and, behind the label, as aria-label: the amount alone would not tell a
  // screen reader's user which limit it is.
  const text = `${showAmount(amount)} ${RESORT_CURRENCY}`;
  return (
    <View style={styles.box}>
      <Text style={styles.label}>{label}</Text>
      {!!note && <Text style={styles.note}>{note}</Text>}
      <ActionButtonV2
        outline
        buttonText={text}
        aria-label={`${label} ${text}`}
        onPress={() => onChoose(amount)}
        buttonStyle={styles.button}
      />
    </View>
  );
}

const createStyles = ({ color, fonts, spacing }: Theme) =>
  StyleSheet.create({
    box: { alignItems: 'center', paddingHorizontal: spacing.wide },
    label: { ...fonts.mediumBold, textAlign: 'center' },
    note: { ...fonts.smallRegular, color: color.quietText, textAlign: 'center' },
    button: { marginVertical: spacing.single },
  });
