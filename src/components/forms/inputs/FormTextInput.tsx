/*
 * Puts a text input into the pill and gives it a placeholder and at most one thing at its right
 * end: the eye button, a caller's component or an icon, tried in that order. The hidden state
 * steers the secure entry, the hidden-text style and the eye together, so they change in one
 * render. Typed text reaches the caller through `typeableOnly`, which also brings in the length
 * limit.
 */
import { isValidElement, type ReactElement } from 'react';
import {
  Image,
  type ImageSourcePropType,
  type StyleProp,
  TextInput,
  type TextInputProps,
  type TextStyle,
  TouchableOpacity,
  View,
  type ViewStyle,
} from 'react-native';
import { AppConfig } from '../../../config/appConfig';
import { Images } from '../../../theme/images';
import { colorPalette } from '../../../theme/styleTables';
import { useThemeAwareObject } from '../../../theme/ThemeProvider';
import { HitArea, TEN_AROUND } from '../../buttons/HitArea';
import { hiddenText } from '../hiddenText';
import { unlearntText } from '../unlearntText';
import { FormPill } from './FormPill';
import { FormPlaceholder } from './FormPlaceholder';
import { createFormStyles } from './formStyles';
import { type SharedFieldProps, textFieldProps, typeableOnly } from './textFieldProps';
import { useHiddenText } from './useHiddenText';

const { inputType: inputTypes } = AppConfig;

/**
 * Used when the caller passes no `maxLength`, or 0: a password then stops at 15, while a
 * `maxLength` of 12 gives 12. Input types not listed here get no limit. For a filtered keyboard
 * the limit goes to `typeableText` instead of the native input.
 */
const MAX_LENGTHS: Record<string, number | undefined> = {
  [inputTypes.nricPassport]: 20,
  [inputTypes.password]: 15,
  [inputTypes.memberId]: 10,
};

interface FormTextInputProps extends SharedFieldProps {
  /** One of `AppConfig.inputType`; sets how long the text may be. */
  inputType?: string;
  /** Hides the text and offers an eye button. */
  password?: boolean;
  /** The eye also stands beside an empty field, and is crossed out while the text is hidden, not while it shows. */
  steadyEye?: boolean;
  /** Text and placeholder start at the left. */
  textAlignment?: boolean;
  /**
   * Also widens the text's right margin to 35, even when the eye or `iconComponent` is drawn in
   * its place. An `iconComponent` alone doesn't widen it.
   */
  rightIcon?: ImageSourcePropType;
  /** Drawn at the right end instead of `rightIcon`. */
  iconComponent?: ReactElement;
  /**
   * A plain `onBlur` among the remaining props replaces this one, because those are spread onto
   * the input last.
   */
  blurNric?: TextInputProps['onBlur'];
  focusNric?: TextInputProps['onFocus'];
  viewStyle?: StyleProp<ViewStyle>;
  textInputStyle?: StyleProp<TextStyle>;
  placeholderStyle?: StyleProp<TextStyle>;
}

/**
 * The centred placeholder is a separate overlay, drawn for an empty string but not for an
 * undefined `value`; with `textAlignment` the input's own placeholder is used instead.
 */
export function FormTextInput({
  placeholder = 'Enter text',
  value,
  rounded = true,
  automationId = '',
  numberOfLines = 1,
  inputType = '',
  maxLength,
  password = false,
  steadyEye = false,
  textAlignment = false,
  rightIcon,
  iconComponent,
  blurNric,
  focusNric,
  viewStyle,
  textInputStyle,
  placeholderStyle,
  ...inputProps
}: FormTextInputProps) {
  const styles = useThemeAwareObject(createFormStyles);
  // The eye's image depends on both flags: hidden text gives the visible image without `steadyEye`
  // and the masked one with it, and shown text the reverse.
  const [isHidden, setIsHidden] = useHiddenText(password);

  return (
    <FormPill rounded={rounded} style={viewStyle}>
      {!textAlignment && value === '' && <FormPlaceholder text={placeholder} style={placeholderStyle} />}
      <TextInput
        {...textFieldProps('FormTextInput', automationId, placeholder)}
        value={value}
        secureTextEntry={isHidden}
        placeholder={textAlignment ? placeholder : undefined}
        placeholderTextColor={colorPalette.quietText}
        numberOfLines={numberOfLines}
        {...(inputType === inputTypes.nricPassport && unlearntText)}
        onBlur={blurNric}
        onFocus={focusNric}
        style={[
          styles.text,
          { textAlign: textAlignment ? 'left' : 'center' },
          textInputStyle,
          rightIcon !== undefined && styles.besideIcon,
          isHidden && !!value && hiddenText,
        ]}
        {...typeableOnly(inputProps, maxLength || MAX_LENGTHS[inputType])}
      />
      {password && (value || steadyEye) ? (
        <TouchableOpacity
          accessibilityRole="switch"
          accessibilityLabel={placeholder}
          aria-checked={!isHidden}
          hitSlop={TEN_AROUND}
          onPress={() => setIsHidden(!isHidden)}
          style={styles.iconBox}
        >
          <HitArea hitSlop={TEN_AROUND} />
          <Image
            source={isHidden === steadyEye ? Images.orgIconPasswordMasked : Images.orgIconPasswordVisible}
            resizeMode="contain"
            style={styles.icon}
          />
        </TouchableOpacity>
      ) : isValidElement(iconComponent) ? (
        iconComponent
      ) : (
        rightIcon !== undefined && (
          <View style={[styles.tallIconBox, { pointerEvents: 'none' }]}>
            <Image source={rightIcon} resizeMode="contain" style={styles.icon} />
          </View>
        )
      )}
    </FormPill>
  );
}
