/*
 * Shows a select control for texts or records, with an optional label, custom rows and a
 * changeable icon. After the first render the control alone keeps the choice: picks change it and
 * report to `onChange`, while the handle given to `setRef` changes it silently. The button and the
 * plain rows both get their text from `labelOf`.
 */
import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import {
  Image,
  type ImageSourcePropType,
  type ImageStyle,
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { Images } from '../../../theme/images';
import { colorPalette, fontBook } from '../../../theme/styleTables';
import { componentObjID } from '../../../utils/automationId';
import { SelectControl, type SelectHandle } from './SelectControl';
import { chosenRow, chosenRowText, selectLabel } from './selectStyles';

interface DropdownV2Props<Choice> {
  /** Texts, or records with a `label` when `isPackageSelection` is set. */
  options?: readonly Choice[];
  /** Chosen when the dropdown is first shown; afterwards the picks and the handle decide. */
  value?: Choice;
  /**
   * The index is the position in `options`.
   */
  onChange?: (choice: Choice, index: number) => void;
  placeholder?: string;
  label?: string;
  disabled?: boolean;
  /**
   * Changes only the text for nothing chosen. Whether a label is read depends on the choice being
   * an object, not on this flag.
   */
  isPackageSelection?: boolean;
  /**
   * Rows may then differ in height, so the list opens at its top and not at the chosen row.
   * Returning null or undefined for a choice falls back to its plain text.
   */
  customRow?: (choice: Choice, index: number) => ReactNode;
  /** Receives the handle by which the screen clears or preselects the choice. */
  setRef?: (handle: SelectHandle | null) => void;
  icon?: ImageSourcePropType;
  hideIcon?: boolean;
  style?: StyleProp<ViewStyle>;
  /**
   * A disabled button's grey background and opacity are laid over this.
   */
  pickerContainerStyle?: StyleProp<ViewStyle>;
  pickerContainerLabelStyle?: StyleProp<TextStyle>;
  /**
   * Applies to the placeholder too, so a colour set here removes the difference between the two.
   */
  textStyle?: StyleProp<TextStyle>;
  dropdownIconStyle?: StyleProp<ImageStyle>;
}

/**
 * An object without a label gives undefined, which the row turns into an empty text and the button
 * into its placeholder. Everything else becomes a string: 3 gives "3", and null gives "null".
 */
const labelOf = (choice: unknown) =>
  typeof choice === 'object' && choice ? (choice as { label?: string }).label : String(choice);

/**
 * Pass a `setRef` that stays the same between renders: a new function is called again with the
 * handle after the old one got null. `value` is compared by content, so an equal copy of a record
 * is found, but it isn't looked up again when `options` arrive later.
 */
export function DropdownV2<Choice>({
  options = [],
  value,
  onChange,
  placeholder = '',
  label,
  disabled = false,
  isPackageSelection = false,
  customRow,
  setRef,
  icon = Images.downIconRed,
  hideIcon = false,
  style,
  pickerContainerStyle,
  pickerContainerLabelStyle,
  textStyle,
  dropdownIconStyle,
}: DropdownV2Props<Choice>) {
  const { t } = useTranslation();
  // An empty placeholder counts as none, leaving the translated prompt, or an empty text for
  // packages.
  const nothingChosen = placeholder || (isPackageSelection ? '' : t('select_text'));

  return (
    <View {...componentObjID(['Dropdown.index.View01'])} style={[styles.row, style]}>
      {!!label && (
        <Text {...componentObjID(['Dropdown.index.Text01'])} style={[selectLabel, pickerContainerLabelStyle]}>
          {label}
        </Text>
      )}
      <SelectControl
        ref={setRef}
        data={options}
        defaultValue={value}
        disabled={disabled}
        onSelect={(choice, index) => onChange?.(choice, index)}
        rowText={(choice) => labelOf(choice) ?? ''}
        renderRow={customRow}
        renderButton={(chosen) => (
          <Text
            numberOfLines={2}
            style={[chosen === undefined ? styles.placeholder : styles.text, textStyle]}
          >
            {(chosen !== undefined && labelOf(chosen)) || nothingChosen}
          </Text>
        )}
        renderIcon={() =>
          hideIcon ? null : <Image source={icon} style={[styles.icon, dropdownIconStyle]} />
        }
        buttonStyle={[styles.button, pickerContainerStyle, disabled && styles.disabled]}
        chosenRowStyle={chosenRow}
        chosenRowTextStyle={chosenRowText}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  button: {
    flex: 1,
    justifyContent: 'space-between',
    minHeight: 32,
    padding: 5,
    borderWidth: 1,
    borderRadius: 5,
    borderColor: colorPalette.lightGrey,
    backgroundColor: 'transparent',
  },
  disabled: { opacity: 0.75, backgroundColor: colorPalette.backgroundLightGrey },
  text: fontBook.titleGreyText,
  placeholder: { ...fontBook.titleGreyText, color: colorPalette.quietText },
  icon: { width: 15, height: 6.5, marginLeft: 5 },
});
