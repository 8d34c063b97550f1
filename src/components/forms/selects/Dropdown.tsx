/*
 * Joins an optional label and a select control for choices that count as plain texts. The control
 * remembers the pick, while the caller holds `value`; `shownValue` and `shownRow` are given both,
 * for the button's text and the marked row. A pick travels back as text through `pickedValue`,
 * which also supplies the text of the rows.
 */
import { type StyleProp, StyleSheet, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import { colorPalette, fontBook } from '../../../theme/styleTables';
import { automationId } from '../../../utils/automationId';
import { Chevron } from './Chevron';
import { SelectControl } from './SelectControl';
import { chosenRow, chosenRowText, selectLabel } from './selectStyles';
import { pickedValue, shownRow, shownValue, type TextChoice } from './selectValue';

interface DropdownProps {
  options: readonly TextChoice[];
  /**
   * Looked up among the options once, when the control is first shown; later values have their
   * effect through `shownValue` and `shownRow`. While it is empty the chevron is faint.
   */
  value?: string;
  /**
   * Runs on every pick, also when the row that is already chosen is picked again.
   */
  onChange: (value: string) => void;
  placeholder?: string;
  /**
   * An empty text draws no label, just as leaving it out does.
   */
  label?: string;
  /**
   * Greys the button unless `homeStyling` is set; the control stops opening in both cases.
   */
  disabled?: boolean;
  /** For a screen that draws its own underline. */
  homeStyling?: boolean;
  /** The chevron stands on the left. */
  isOpened?: boolean;
  style?: StyleProp<ViewStyle>;
  pickerContainerLabelStyle?: StyleProp<TextStyle>;
}

/** A rounded select button for short lists of texts. */
export function Dropdown({
  options,
  value,
  onChange,
  placeholder,
  label,
  disabled = false,
  homeStyling = false,
  isOpened = false,
  style,
  pickerContainerLabelStyle,
}: DropdownProps) {
  return (
    <View {...automationId('Dropdown.index.View01')} style={[styles.row, style]}>
      {!!label && (
        <Text {...automationId('Dropdown.index.Text01')} style={[selectLabel, pickerContainerLabelStyle]}>
          {label}
        </Text>
      )}
      <SelectControl
        data={options}
        defaultValue={value}
        disabled={disabled}
        onSelect={(choice) => onChange(pickedValue(choice))}
        rowText={pickedValue}
        findShownRow={(chosen) => shownRow(options, chosen, value)}
        renderButton={(chosen) => (
          <Text numberOfLines={1} style={[styles.text, chosen === undefined && !value && styles.placeholder]}>
            {shownValue(chosen, value) || placeholder}
          </Text>
        )}
        renderIcon={(isOpen) => <Chevron isOpen={isOpen} isFaint={!value} />}
        iconPosition={isOpened ? 'left' : 'right'}
        buttonStyle={[
          styles.button,
          disabled && !homeStyling && styles.disabledButton,
          homeStyling && styles.homeButton,
        ]}
        chosenRowStyle={chosenRow}
        chosenRowTextStyle={chosenRowText}
      />
    </View>
  );
}

const FAINT = 'lightgray';

/**
 * At its least height of 32 the radius of 16 rounds the ends fully, and the touch area that the
 * control adds, 6 above and 6 below, brings it to 44.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  button: {
    flex: 1,
    minHeight: 32,
    paddingHorizontal: 8,
    borderWidth: 1.5,
    borderRadius: 16,
    borderColor: FAINT,
    backgroundColor: colorPalette.valmoraWhite,
  },
  disabledButton: { backgroundColor: FAINT },
  homeButton: { borderColor: colorPalette.valmoraWhite },
  text: { ...fontBook.bodyLight, marginLeft: 5 },
  placeholder: { color: FAINT },
});
