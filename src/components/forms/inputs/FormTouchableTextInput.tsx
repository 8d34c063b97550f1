/*
 * Draws a value in a real text input that can't be edited or focused, inside a button that takes
 * the press. The input's box ignores touches, so that they land on the button around it. Theme
 * styles come first in each style array and the fixed ones from this module after them, which lets
 * the latter win.
 */
import {
  Image,
  type ImageSourcePropType,
  Platform,
  StyleSheet,
  Text,
  TextInput,
  TouchableOpacity,
  View,
} from 'react-native';
import { useThemeAwareObject } from '../../../theme/ThemeProvider';
import { DEFAULT_THEME } from '../../../theme/theme';
import { hiddenText } from '../hiddenText';
import { createFormStyles, MAX_FONT_SCALE } from './formStyles';
import { type SharedFieldProps, textFieldProps } from './textFieldProps';

/**
 * For a password the button's spoken label is the placeholder alone, so the value isn't read out.
 */
interface FormTouchableTextInputProps extends SharedFieldProps {
  /**
   * May be left out; the field still presents itself as a button.
   */
  onPress?: () => void;
  /** The text is shown hidden. */
  password?: boolean;
  /**
   * Raises the text's right margin from 10 to 35, which keeps long values clear of the icon.
   */
  rightIcon?: ImageSourcePropType;
}

/** A field that shows a value and reports a press instead of taking text. */
export function FormTouchableTextInput({
  placeholder = 'Enter text',
  value,
  rounded: _rounded,
  automationId = '',
  numberOfLines = 1,
  onPress,
  password = false,
  rightIcon,
  ...inputProps
}: FormTouchableTextInputProps) {
  // `rounded` is taken out of the props so that it doesn't reach the input; the corners come from
  // the fixed radius below.
  const shared = useThemeAwareObject(createFormStyles);
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={value && !password ? `${placeholder} ${value}` : placeholder}
      onPress={() => onPress?.()}
      style={[shared.pill, styles.pill]}
    >
      {value === '' && (
        <Text
          maxFontSizeMultiplier={MAX_FONT_SCALE}
          numberOfLines={1}
          style={[shared.placeholder, styles.placeholder]}
        >
          {placeholder}
        </Text>
      )}
      <View style={[styles.textBox, { pointerEvents: 'none' }]}>
        <TextInput
          {...textFieldProps('FormTouchableTextInput', automationId, placeholder)}
          value={value}
          editable={false}
          focusable={false}
          secureTextEntry={password}
          numberOfLines={numberOfLines}
          style={[
            shared.text,
            styles.text,
            rightIcon !== undefined && shared.besideIcon,
            password && hiddenText,
          ]}
          {...inputProps}
        />
      </View>
      <View style={shared.tallIconBox}>
        <Image source={rightIcon} resizeMode="contain" style={shared.icon} />
      </View>
    </TouchableOpacity>
  );
}

/**
 * Read once when the module loads, so these fonts don't follow a change of theme, unlike the
 * styles in `shared`.
 */
const { fontBook, fonts } = DEFAULT_THEME;
const isIos = Platform.OS === 'ios';

/**
 * The radius of 20 is half the height of 40, which makes the ends full half circles.
 */
const styles = StyleSheet.create({
  pill: { height: 40, margin: 0, borderRadius: 20 },
  placeholder: {
    ...fonts.smallLight,
    left: 10,
    paddingHorizontal: 0,
    paddingVertical: 8,
    top: isIos ? 4 : 0,
  },
  textBox: { flex: 1, flexDirection: 'row' },
  text: {
    ...fontBook.smallLight,
    letterSpacing: 0,
    textAlign: 'left',
    marginLeft: 10,
    marginRight: 10,
    bottom: isIos ? 5 : 0,
  },
});
