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

/** A limit of the field itself would cut a pasted "123 456" before its blank is taken out: let such a field have none. */
export function typeableText(text: string, keyboard: KeyboardTypeOptions = 'default', maxLength?: number) {
  const untypeable = UNTYPEABLE[keyboard];
  return untypeable ? text.replace(untypeable, '').slice(0, maxLength) : text;
}
