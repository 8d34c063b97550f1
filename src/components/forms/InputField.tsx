/*
 * Draws a single-line text field with optional buttons and an error below it. Typed text first
 * goes through `typeableText` and then to the screen, which owns the value and passes it back. The
 * field itself keeps just the focus and whether a password is hidden; both feed into its styles.
 * Settings for the buttons are not read here but collected and handed to `InputFieldButtons`.
 */
import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import {
  type ColorValue,
  Image,
  type ImageSourcePropType,
  Platform,
  type StyleProp,
  StyleSheet,
  TextInput,
  type TextInputProps,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { Images } from '../../theme/images';
import { colorPalette, fontBook } from '../../theme/styleTables';
import { automationId } from '../../utils/automationId';
import { SpokenText } from '../layout/SpokenText';
import { hiddenText } from './hiddenText';
import { InputFieldButtons } from './InputFieldButtons';
import { useHiddenText } from './inputs/useHiddenText';
import { noOutline } from './noOutline';
import { isFiltered, typeableText } from './typeableText';
import { unlearntText } from './unlearntText';

/**
 * What a screen gets through `ref`: it can move the focus here, for instance from the field
 * before, and show or hide the password.
 */
interface InputFieldHandle {
  focus: () => void;
  togglePassword: () => void;
}

export interface InputFieldProps {
  ref?: Ref<InputFieldHandle>;
  /** The key that every callback passes back. */
  fieldName: string;
  /**
   * An empty string counts as no value: it brings the styles of an empty field and tells the
   * buttons there is nothing in it.
   */
  value: string;
  /** `listIndex` comes along only when `supportList` is set. */
  onChange: (fieldName: string, text: string, listIndex?: number) => void;
  placeHolderText?: string;
  placeholderTextColor?: ColorValue;
  returnKeyType?: TextInputProps['returnKeyType'];
  autoCapitalize?: TextInputProps['autoCapitalize'];
  keyboardType?: TextInputProps['keyboardType'];
  /**
   * 50 unless given. Where `isFiltered` says that the keyboard type has its text filtered, the
   * native limit is left off and `typeableText` alone gets this number; otherwise both do.
   */
  maxLength?: number;
  caretHidden?: boolean;
  /**
   * Matters only together with `onSubmitEditing`. Without that callback the return key always
   * closes the keyboard; with it the keyboard stays open unless this is set.
   */
  blurOnSubmit?: boolean;
  onSubmitEditing?: () => void;
  /** The text can be hidden. */
  password?: boolean;
  /**
   * From here to `searchIconAction` the props land in the rest object `buttons`. A new prop that
   * isn't taken out by name in the component ends up there as well.
   */
  showSecureTextToggle?: boolean;
  secureVisibleIcon?: ImageSourcePropType;
  secureHiddenIcon?: ImageSourcePropType;
  rightIcon?: ImageSourcePropType;
  clearIcon?: boolean;
  /**
   * Runs with an empty text, but the field doesn't clear itself: the screen has to store the empty
   * value.
   */
  onClear?: (fieldName: string, text: '') => void;
  infoIcon?: boolean;
  infoIconAction?: () => void;
  searchIcon?: boolean;
  searchIconAction?: () => void;
  /**
   * Makes the input read-only and is passed on to the buttons too.
   */
  disabled?: boolean;
  /** Keyboards neither learn nor suggest the text, such as an identity number. */
  isPrivate?: boolean;
  /**
   * An empty string means no error. With an error the box gives up its fixed height and grows to
   * at least 70, so whatever stands below moves down.
   */
  errorMessage?: string;
  /**
   * Runs after `onKeyBlur` and gets the value the screen last passed in, not a text read from the
   * input.
   */
  onBlur?: (fieldName: string, value: string) => void;
  onKeyFocus?: () => void;
  onKeyBlur?: () => void;
  supportList?: boolean;
  listIndex?: number;
  containerStyle?: StyleProp<ViewStyle>;
  /**
   * Applied at all times, over the focus styles; `style` and then `textInputStyle` go over it.
   */
  textStyles?: StyleProp<TextStyle>;
  textInputStyle?: StyleProp<TextStyle>;
  /** Only while there is a value. */
  style?: StyleProp<TextStyle>;
  /** Only while the field has the focus. */
  focusedStyle?: StyleProp<TextStyle>;
}

/** A text field on an underline, controlled by its screen. */
export function InputField({
  ref,
  fieldName,
  value,
  onChange,
  placeHolderText = '',
  placeholderTextColor = colorPalette.titleGrey,
  returnKeyType = 'done',
  autoCapitalize = 'none',
  keyboardType,
  maxLength = 50,
  caretHidden = false,
  blurOnSubmit = false,
  onSubmitEditing,
  password = false,
  disabled = false,
  isPrivate = false,
  errorMessage,
  onBlur,
  onKeyFocus,
  onKeyBlur,
  supportList,
  listIndex,
  containerStyle,
  textStyles,
  textInputStyle,
  style,
  focusedStyle,
  ...buttons
}: InputFieldProps) {
  const input = useRef<TextInput>(null);
  const [hasFocus, setHasFocus] = useState(false);
  // Counts for `secureTextEntry` only together with `password`, so a plain field is never masked.
  const [isTextSecure, setIsTextSecure] = useHiddenText(password);

  // Used by both the ref and the button, so either way of toggling changes the same state. The
  // updater form keeps two quick toggles from working on the same old value.
  const togglePassword = () => setIsTextSecure((isSecure) => !isSecure);
  // Has no dependency list, so the handle is renewed with each render. `focus` does nothing while
  // the input isn't mounted.
  useImperativeHandle(ref, () => ({ focus: () => input.current?.focus(), togglePassword }));

  const change = (typed: string) => {
    // `editable` already stops typing; this keeps a change event that still comes in from reaching
    // the screen.
    if (disabled) return;
    const text = typeableText(typed, keyboardType, maxLength);
    // With `supportList` and `listIndex` 2, typing "Ann" calls `onChange(fieldName, 'Ann', 2)`;
    // without it the call has two arguments, so a handler can't mistake an index for one it asked
    // for.
    if (supportList) onChange(fieldName, text, listIndex);
    else onChange(fieldName, text);
  };

  // `keyboardType` is spread only when given, as an undefined one would wipe out what
  // `unlearntText` may set. The placeholder disappears on focus, yet the spoken label keeps the
  // same words. In the style list the password entries come after the caller's styles, so those
  // can't undo the hiding or the room at the right edge.
  return (
    <View
      {...automationId(`InputField.View01${placeHolderText}`)}
      style={[styles.box, !!errorMessage && styles.boxWithError, containerStyle]}
    >
      <View style={styles.line}>
        <TextInput
          ref={input}
          accessibilityLabel={placeHolderText || undefined}
          {...automationId(`InputField.TextInput01${placeHolderText}`)}
          value={value}
          onChangeText={change}
          editable={!disabled}
          autoCorrect={false}
          autoCapitalize={autoCapitalize}
          {...(isPrivate && unlearntText)}
          // A PIN's own keyboard goes before the one of private texts, which would show the PIN on Android.
          {...(keyboardType && { keyboardType })}
          maxLength={isFiltered(keyboardType) ? undefined : maxLength}
          caretHidden={caretHidden}
          submitBehavior={blurOnSubmit || !onSubmitEditing ? 'blurAndSubmit' : 'submit'}
          returnKeyType={returnKeyType}
          enablesReturnKeyAutomatically
          onSubmitEditing={() => onSubmitEditing?.()}
          clearTextOnFocus={false}
          underlineColorAndroid="transparent"
          secureTextEntry={password && isTextSecure}
          contextMenuHidden={isTextSecure}
          placeholder={hasFocus ? '' : placeHolderText}
          placeholderTextColor={placeholderTextColor}
          onFocus={() => {
            onKeyFocus?.();
            setHasFocus(true);
          }}
          onBlur={() => {
            // The screen's `onKeyBlur` comes first and `onBlur` last, so a check run on leaving
            // the field can rely on that order.
            onKeyBlur?.();
            setHasFocus(false);
            onBlur?.(fieldName, value);
          }}
          style={[
            styles.input,
            hasFocus && styles.focused,
            value ? styles.filled : styles.empty,
            hasFocus && focusedStyle,
            textStyles,
            !!value && style,
            textInputStyle,
            password && styles.password,
            password && isTextSecure && !!value && hiddenText,
            disabled && styles.disabled,
          ]}
        />
        <InputFieldButtons
          {...buttons}
          label={placeHolderText}
          isTextSecure={isTextSecure}
          disabled={disabled}
          hasValue={value !== ''}
          onToggle={togglePassword}
          onClear={() => buttons.onClear?.(fieldName, '')}
        />
      </View>
      {!!errorMessage && (
        <View {...automationId('InputField.View02')} style={styles.error}>
          <Image
            {...automationId('InputField.Image01')}
            source={Images.warningIconGrey}
            style={styles.errorIcon}
          />
          <SpokenText
            {...automationId('InputField.Text01')}
            role="alert"
            numberOfLines={2}
            ellipsizeMode="tail"
            style={styles.errorText}
          >
            {errorMessage}
          </SpokenText>
        </View>
      )}
    </View>
  );
}

const isIos = Platform.OS === 'ios';
const fontSize = isIos ? 17 : 16;
/**
 * Shared by `box` and `line`: when an error lets the box grow, the line keeps this height and the
 * input stays where it was.
 */
const height = isIos ? 40 : 45;

/**
 * `empty` sets its own font size over the font's, while `filled` takes the font as it is. The
 * underline goes from 1 to 1.5 with the focus.
 */
const styles = StyleSheet.create({
  box: { width: '100%', height, justifyContent: 'center' },
  boxWithError: { height: 'auto', minHeight: 70, paddingBottom: 8 },
  line: { height, justifyContent: 'center' },
  input: {
    width: '100%',
    height: '100%',
    padding: 0,
    borderBottomWidth: 1,
    borderColor: colorPalette.darkGrey,
    ...noOutline,
  },
  focused: { borderBottomWidth: 1.5 },
  empty: { ...fontBook.bodyNewLightGrey, fontSize },
  filled: fontBook.bodyNewRegularGrey,
  password: { paddingRight: 20 },
  disabled: { borderColor: colorPalette.inputBorderBottom },
  error: { flexDirection: 'row', alignItems: 'flex-start', marginTop: 5 },
  errorIcon: { width: 16, height: 15, marginRight: 7 },
  errorText: { ...fontBook.bodyLight, flex: 1 },
});
