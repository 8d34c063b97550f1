/*
 * Puts a select control into the pill that the form inputs share. The caller's `value` and the
 * control's own choice together decide which row is marked and which text is shown, through the
 * helpers in `selectValue`. A pick is turned into its string and handed to `onChange`.
 */
import { type StyleProp, StyleSheet, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import { useThemeAwareObject } from '../../../theme/ThemeProvider';
import { Chevron } from '../selects/Chevron';
import { SelectControl } from '../selects/SelectControl';
import { chosenRow, chosenRowText } from '../selects/selectStyles';
import { pickedValue, shownRow, shownValue, type TextChoice } from '../selects/selectValue';
import { createFormStyles, MAX_FONT_SCALE } from './formStyles';

interface FormDropdownInputProps {
  options: readonly TextChoice[];
  value?: string;
  onChange?: (value: string) => void;
  placeholder?: string;
  rounded?: boolean;
  textAlignment?: TextStyle['textAlign'];
  /** Also while nothing is chosen. */
  alwayShowDropdownIcon?: boolean;
  /**
   * Styles the outer pill, while `dropdownButtonStyle` styles the pressable button inside it.
   */
  viewStyle?: StyleProp<ViewStyle>;
  dropdownButtonStyle?: StyleProp<ViewStyle>;
  selectedItemStyle?: StyleProp<TextStyle>;
}

/**
 * The placeholder stands in whenever the text to show is empty, but it is faded only while the
 * control has no choice and `value` is empty too.
 */
export function FormDropdownInput({
  options,
  value,
  onChange,
  placeholder = 'Enter text',
  rounded = true,
  textAlignment = 'center',
  alwayShowDropdownIcon = false,
  viewStyle,
  dropdownButtonStyle,
  selectedItemStyle,
}: FormDropdownInputProps) {
  const shared = useThemeAwareObject(createFormStyles);
  // An empty string counts as no value, so the chevron stays away until something is chosen,
  // unless the caller asks for it throughout.
  const hasIcon = alwayShowDropdownIcon || !!value;
  return (
    <View style={[shared.pill, rounded && shared.rounded, viewStyle]}>
      <SelectControl
        data={options}
        onSelect={(choice) => onChange?.(pickedValue(choice))}
        rowText={pickedValue}
        findShownRow={(chosen) => shownRow(options, chosen, value)}
        renderButton={(chosen) => (
          <Text
            maxFontSizeMultiplier={MAX_FONT_SCALE}
            numberOfLines={1}
            style={[
              shared.placeholderText,
              { textAlign: textAlignment },
              chosen === undefined && !value && styles.placeholder,
              selectedItemStyle,
            ]}
          >
            {shownValue(chosen, value) || placeholder}
          </Text>
        )}
        renderIcon={(isOpen) => hasIcon && <Chevron isOpen={isOpen} isFaint={!value} />}
        buttonStyle={[styles.button, rounded && shared.rounded, dropdownButtonStyle]}
        chosenRowStyle={chosenRow}
        chosenRowTextStyle={chosenRowText}
      />
    </View>
  );
}

/**
 * The button is transparent and fills the pill, so the pill's own background shows through.
 */
const styles = StyleSheet.create({
  button: { flex: 1, height: '100%', paddingHorizontal: 12, backgroundColor: 'transparent' },
  placeholder: { opacity: 0.4, fontSize: 16 },
});
