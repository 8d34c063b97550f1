import { type FocusEvent, Platform } from 'react-native';
import { getMaskedNRIC } from '../utils/member/masking';
import type { TextDetail } from './details';
import type { DetailsForm } from './useDetailsForm';

/**
 * A masked text changes under the finger when its field gets the focus. The caret can't stay where it was put,
 * so all is selected. Browsers do it once the new text is there; by their usual way it would come too late for
 * whoever types at once.
 */
export const SELECTS_ALL = { selectTextOnFocus: Platform.OS !== 'web' };

function selectUnmasked({ target }: FocusEvent) {
  const field = target as unknown as { select?: () => void };
  if (Platform.OS === 'web') queueMicrotask(() => field.select?.());
}

/** What a text field of either form shows and does. An identity number is masked until its field has the focus. */
export function textFieldOf(form: DetailsForm, field: TextDetail) {
  const isNumber = field === 'nricPassport';
  const text = form.details[field];
  return {
    value: isNumber && text && form.focused !== field ? getMaskedNRIC(text) : text,
    onFocus: (event: FocusEvent) => {
      form.focus(field);
      if (isNumber) selectUnmasked(event);
    },
    onChangeText: (typed: string) => form.type(field, typed),
    onBlur: () => form.leave(field),
  };
}
