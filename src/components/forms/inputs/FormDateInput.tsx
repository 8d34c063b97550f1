/*
 * Shows a date as text in a pill and opens a date picker when it is pressed. The incoming value is
 * parsed once per render, and the result feeds both the text shown and the day on which the picker
 * opens. The only state is whether the picker is open; the date belongs to the caller, so a picked
 * day appears only after it comes back as `value`.
 */
import { useMemo, useState } from 'react';
import {
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  TouchableOpacity,
  View,
  type ViewStyle,
} from 'react-native';
import { colorPalette } from '../../../theme/styleTables';
import { useThemeAwareObject } from '../../../theme/ThemeProvider';
import { birthDateBounds, openingDate } from '../../../utils/dates/birthDates';
import { readDate } from '../../../utils/dates/readDate';
import { DatePicker } from '../../dialogs/DatePicker';
import type { DatePickerProps } from '../../dialogs/DatePicker.types';
import { Glyph } from '../../Glyph';
import { createFormStyles, MAX_FONT_SCALE } from './formStyles';

interface FormDateInputProps {
  /** A date, or a text in `dataDateFormat`. */
  value?: Date | string;
  /**
   * Applies to reading `value` only; `onChange` hands over a `Date`, not a text in this format.
   */
  dataDateFormat?: string;
  displayDateFormat?: string;
  placeholder?: string;
  minimumDate?: Date;
  /** Also the day on which the picker opens while there is no value. */
  maximumDate?: Date;
  onChange?: (date: Date) => void;
  rounded?: boolean;
  dateIcon?: boolean;
  textAlignment?: TextStyle['textAlign'];
  /** Laid over the date picker's own settings. */
  datePickerProps?: Partial<DatePickerProps>;
  style?: StyleProp<ViewStyle>;
  viewStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
}

/** A date of birth, by default: its bounds are 100 and 18 years ago. */
export function FormDateInput({
  value,
  dataDateFormat = 'YYYYMMDD',
  displayDateFormat = 'DD/MM/YYYY',
  placeholder = 'Select date',
  minimumDate,
  maximumDate,
  onChange,
  rounded = true,
  dateIcon = false,
  textAlignment = 'center',
  datePickerProps,
  style,
  viewStyle,
  textStyle,
}: FormDateInputProps) {
  const shared = useThemeAwareObject(createFormStyles);
  const [isOpen, setIsOpen] = useState(false);
  // Worked out once per mount, so the default bounds stay the same across renders.
  const ofMembers = useMemo(birthDateBounds, []);
  // Each bound falls back on its own, so a caller may set one and keep the default of the other.
  const bounds = {
    minimumDate: minimumDate ?? ofMembers.minimumDate,
    maximumDate: maximumDate ?? ofMembers.maximumDate,
  };
  // With the default formats "19900131" is shown as "31/01/1990". An empty or unreadable text
  // gives no date, and the placeholder takes its place.
  const date = readDate(value, dataDateFormat);

  return (
    <View style={[styles.box, style]}>
      <View style={[shared.pill, rounded && shared.rounded, viewStyle]}>
        <TouchableOpacity accessibilityRole="button" onPress={() => setIsOpen(true)} style={styles.press}>
          <Text
            selectable={false}
            maxFontSizeMultiplier={MAX_FONT_SCALE}
            style={[
              shared.placeholderText,
              !value && styles.placeholder,
              { textAlign: textAlignment },
              textStyle,
              dateIcon && styles.besideIcon,
            ]}
          >
            {date?.format(displayDateFormat) ?? placeholder}
          </Text>
        </TouchableOpacity>
        {dateIcon && (
          <View style={[shared.tallIconBox, { pointerEvents: 'none' }]}>
            <Glyph name="calendar" size={20} color={colorPalette.darkGrey} />
          </View>
        )}
      </View>
      <DatePicker
        {...bounds}
        isOpen={isOpen}
        date={openingDate(date, bounds)}
        onConfirm={(picked) => {
          // Closes the picker before telling the caller. An `onConfirm` in `datePickerProps`
          // replaces this handler entirely, so it would have to do both itself.
          setIsOpen(false);
          onChange?.(picked);
        }}
        onCancel={() => setIsOpen(false)}
        {...datePickerProps}
      />
    </View>
  );
}

/**
 * `besideIcon` comes last in the text's styles, so its margin of 30 holds against the caller's
 * `textStyle` and keeps the text off the calendar.
 */
const styles = StyleSheet.create({
  box: { width: '100%' },
  press: { flex: 1, justifyContent: 'center', paddingHorizontal: 12 },
  placeholder: { opacity: 0.4 },
  besideIcon: { marginRight: 30 },
});
