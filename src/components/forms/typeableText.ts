import type { KeyboardTypeOptions } from 'react-native';

/** What a number pad can't type. Browsers show no pad, and a phone lets other text be pasted. */
const UNTYPEABLE: Partial<Record<KeyboardTypeOptions, RegExp>> = {
  'number-pad': /\D/g,
  numeric: /[^\d.,-]/g,
  'decimal-pad': /[^\d.,]/g,
  'phone-pad': /[^\d+*#]/g,
};

/** Whether text that reaches such a field may hold more than the field takes. */
export const isFiltered = (keyboard: KeyboardTypeOptions = 'default') => keyboard in UNTYPEABLE;

export function typeableText(text: string, keyboard: KeyboardTypeOptions = 'default'): string {
  const untypeable = UNTYPEABLE[keyboard];
  return untypeable ? text.replace(untypeable, '') : text;
}
