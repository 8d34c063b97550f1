import { Platform, type TextInputProps } from 'react-native';

/**
 * For identity numbers and the like. Keyboards learn what is typed, and propose it to whoever types next; on Android
 * only the one for visible passwords doesn't.
 */
export const unlearntText = {
  keyboardType: Platform.OS === 'android' ? 'visible-password' : 'default',
  autoCorrect: false,
  spellCheck: false,
  autoComplete: 'off',
  textContentType: 'none',
  importantForAutofill: 'no',
} as const satisfies TextInputProps;
