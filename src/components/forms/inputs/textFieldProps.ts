import type { Ref } from 'react';
import type { TextInput, TextInputProps } from 'react-native';
import { componentObjID } from '../../../utils/automationId';
import { isFiltered, typeableText } from '../typeableText';
import { MAX_FONT_SCALE } from './formStyles';

export interface SharedFieldProps extends Omit<TextInputProps, 'secureTextEntry' | 'style'> {
  ref?: Ref<TextInput>;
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
  accessibilityLabel: placeholder,
  ...componentObjID([component, automationId]),
  // The id alone would hide the field from screen readers.
  accessible: true,
  maxFontSizeMultiplier: MAX_FONT_SCALE,
  underlineColorAndroid: 'transparent',
});

/** The caller's inputs, with a change handler that gets only what the keyboard can type. */
export function typeableOnly(props: TextInputProps, maxLength?: number): TextInputProps {
  const { onChangeText, keyboardType } = props;
  if (!onChangeText || !isFiltered(keyboardType)) return { ...props, maxLength };
  return {
    ...props,
    onChangeText: (text) => onChangeText(typeableText(text, keyboardType, maxLength)),
  };
}
