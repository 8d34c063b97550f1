/*
 * Offers the dial codes through a select control and shows just the code on its button. The
 * control keeps the pick: once there is one, the button shows it, and `value` counts only while
 * nothing is picked.
 */
import { StyleSheet, Text, View } from 'react-native';
import { useThemeAwareObject } from '../../../theme/ThemeProvider';
import type { Theme } from '../../../theme/theme';
import { DIAL_CODES } from '../../../utils/member/dialCodes';
import { Glyph } from '../../Glyph';
import { SelectControl } from './SelectControl';
import { chosenRow, chosenRowText } from './selectStyles';

interface CountryCodeDropdownProps {
  /** The dial code in use, such as "+60". */
  value: string;
  /**
   * Gets the code alone, without the country's name or the row.
   */
  onChange?: (code: string) => void;
}

/** The dial-code picker in front of a mobile number. */
export function CountryCodeDropdown({ value, onChange }: CountryCodeDropdownProps) {
  // `value` isn't handed on as a chosen row; it only decides where the list begins. An unknown
  // code gives -1, which the list raises to its first row.
  const styles = useThemeAwareObject(createStyles);
  return (
    <SelectControl
      data={DIAL_CODES}
      firstRow={DIAL_CODES.findIndex(({ code }) => code === value)}
      onSelect={({ code }) => onChange?.(code)}
      rowText={({ code, name }) => `${name.en} (${code})`}
      renderButton={(chosen) => <Text style={styles.code}>{chosen?.code ?? value}</Text>}
      renderIcon={(isOpen) => (
        <View style={styles.icon}>
          <Glyph name={isOpen ? 'chevronDown' : 'chevronRight'} size={16} color={styles.code.color} light />
        </View>
      )}
      buttonStyle={styles.button}
      chosenRowStyle={chosenRow}
      chosenRowTextStyle={chosenRowText}
    />
  );
}

/**
 * The icon takes its colour from `code`, so a change there recolours both.
 */
const createStyles = ({ color, fontBook, spacing }: Theme) =>
  StyleSheet.create({
    button: {
      width: '40%',
      height: 38,
      borderTopLeftRadius: 40,
      borderBottomLeftRadius: 40,
      backgroundColor: color.background,
    },
    code: { ...fontBook.mediumRegular, paddingEnd: spacing.single, textAlign: 'right' },
    icon: { paddingEnd: spacing.single },
  });
