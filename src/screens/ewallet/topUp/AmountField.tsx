/*
 * Provides the inputs for a sum in ringgit: a row of preset buttons, a bare money line, and a
 * field that keeps its text and value together as an Amount. The parent owns the amount;
 * AmountField passes typed text through typeAmount and hands the result up by onChange. Focusing
 * empties the field, and leaving it settles what was typed.
 */
import { useTranslation } from 'react-i18next';
import {
  Keyboard,
  StyleSheet,
  Text,
  TextInput,
  type TextInputProps,
  TouchableOpacity,
  View,
} from 'react-native';
import { noOutline } from '../../../components/forms/noOutline';
import { colorPalette } from '../../../theme/styleTables';
import { useThemeAwareObject } from '../../../theme/ThemeProvider';
import type { Theme } from '../../../theme/theme';
import { type Amount, EMPTIED, settleAmount, typeAmount } from './amount';

const PRESETS = [50, 100, 200];

/**
 * Only reports the number tapped and marks none as chosen; the caller decides what to do with it.
 */
export function PresetAmounts({ onChoose }: { onChoose: (value: number) => void }) {
  const styles = useThemeAwareObject(createStyles);
  return (
    <View style={styles.presets}>
      {PRESETS.map((value) => (
        <TouchableOpacity
          key={value}
          accessibilityRole="button"
          onPress={() => onChoose(value)}
          style={styles.preset}
        >
          <Text style={styles.presetText}>{value}</Text>
        </TouchableOpacity>
      ))}
    </View>
  );
}

interface AmountFieldProps {
  amount: Amount;
  onChange: (amount: Amount) => void;
}

/** Takes an amount in ringgit. */
export function AmountField({ amount, onChange }: AmountFieldProps) {
  // Compares with exactly 0, so a value of any other kind keeps the keyboard open. The change is
  // handed up before the keyboard goes.
  function type(text: string) {
    const typed = typeAmount(text);
    onChange(typed);
    if (typed.value === 0) Keyboard.dismiss();
  }

  return (
    <MoneyInput
      keyboardType="decimal-pad"
      value={amount.text}
      onFocus={() => onChange(EMPTIED)}
      onChangeText={type}
      onBlur={() => onChange(settleAmount(amount))}
    />
  );
}

/** A line for a sum in ringgit. */
export function MoneyInput(props: TextInputProps) {
  const { t } = useTranslation();
  const styles = useThemeAwareObject(createStyles);
  // The props come after the label and placeholder, so a caller can replace these, but before the
  // style, so a style passed in has no effect.
  return (
    <View style={styles.line}>
      <Text style={styles.text}>RM</Text>
      <TextInput
        accessibilityLabel={t('ewallet.enter_preffered_amount')}
        placeholder={t('ewallet.enter_preffered_amount')}
        placeholderTextColor={colorPalette.quietText}
        {...props}
        style={[styles.text, styles.input]}
      />
    </View>
  );
}

/**
 * The input takes the width that RM leaves free, and noOutline comes last so that its settings
 * win.
 */
const createStyles = ({ color, fonts, spacing }: Theme) =>
  StyleSheet.create({
    presets: { flexDirection: 'row', gap: spacing.double },
    preset: {
      flex: 1,
      alignItems: 'center',
      justifyContent: 'center',
      minHeight: 48,
      borderWidth: 1,
      borderColor: color.mediumGrey,
      borderRadius: 8,
    },
    presetText: fonts.mediumBold,
    line: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: spacing.single,
      borderBottomWidth: 1,
      borderBottomColor: color.lightGrey,
    },
    text: fonts.largeBold,
    input: { flex: 1, minHeight: 48, ...noOutline },
  });
