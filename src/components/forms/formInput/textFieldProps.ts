import { Platform, type TextInputProps } from 'react-native';
import { componentObjID } from '../../../utils/automationId';
import { typeableText } from '../typeableText';
import { MAX_FONT_SCALE } from './formStyles';

export interface SharedFieldProps extends Omit<TextInputProps, 'secureTextEntry' | 'style'> {
  placeholder?: string;
  value?: string;
  rounded?: boolean;
  automationId?: string;
}

/** The settings that the inner text inputs share. What the caller passes besides comes after them and wins. */
export const textFieldProps = (
  component: string,
  automationId: string,
  placeholder: string,
): TextInputProps => ({
  ...componentObjID([component, automationId]),
  // The id alone would hide the field from screen readers.
  accessible: true,
  // On Android the automation id takes the label's place.
  ...(Platform.OS === 'android' ? {} : { 'aria-label': placeholder }),
  maxFontSizeMultiplier: MAX_FONT_SCALE,
  underlineColorAndroid: 'transparent',
});

/** The caller's inputs, with a change handler that gets only what the keyboard can type. */
export const typeableOnly = (props: TextInputProps, keyboard = props.keyboardType): TextInputProps =>
  props.onChangeText
    ? { ...props, onChangeText: (text) => props.onChangeText?.(typeableText(text, keyboard)) }
    : props;
