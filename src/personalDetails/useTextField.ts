import { useEffect, useEffectEvent, useLayoutEffect, useRef } from 'react';
import { AppState, Keyboard, Platform, type TextInput } from 'react-native';
import { getMaskedNRIC } from '../utils/member/masking';
import type { TextDetail } from './details';
import type { DetailsForm } from './useDetailsForm';

/** A phone's `setSelection` doesn't exist in browsers, whose fields have `select` instead. */
function selectAll(input: TextInput | null, length: number) {
  if (Platform.OS === 'web') (input as unknown as HTMLInputElement | null)?.select();
  else input?.setSelection(0, length);
}

/** What a text field of either form shows and does. An identity number is masked until its field has the focus. */
export function useTextField(form: DetailsForm, field: TextDetail) {
  const input = useRef<TextInput>(null);
  const isNumber = field === 'nricPassport';
  const hasFocus = form.focused === field;
  const text = form.details[field];

  const selectUnmasked = useEffectEvent(() => isNumber && selectAll(input.current, text.length));
  // The caret can't stay where the finger has put it in the masked text, or what is typed next would mix with the old
  // number. `selectTextOnFocus` comes before the unmasked text is there.
  useLayoutEffect(() => {
    if (hasFocus) selectUnmasked();
  }, [hasFocus]);

  // A field is saved when it loses the focus. Android leaves it there when the keyboard is closed by the back gesture.
  // Who leaves the app, which closes the keyboard too, may be looking for the number's other half.
  useEffect(() => {
    if (!hasFocus) return;
    const leave = () => (AppState.currentState === 'active' || !isNumber) && input.current?.blur();
    const subscriptions = [
      Keyboard.addListener('keyboardDidHide', leave),
      AppState.addEventListener('change', (state) => state !== 'active' && leave()),
    ];
    return () => {
      for (const subscription of subscriptions) subscription.remove();
    };
  }, [hasFocus, isNumber]);

  return {
    ref: input,
    value: isNumber && text && !hasFocus ? getMaskedNRIC(text) : text,
    onFocus: () => form.focus(field),
    onChangeText: (typed: string) => form.type(field, typed),
    onBlur: () => form.leave(field),
  };
}
