import { type FocusEvent, Platform } from 'react-native';

/**
 * A masked text changes under the finger when its field gets the focus. The caret can't stay where it was put,
 * so all is selected. Browsers do it once the new text is there; by their usual way it would come too late for
 * whoever types at once.
 */
export const SELECTS_ALL = { selectTextOnFocus: Platform.OS !== 'web' };

export function selectUnmasked({ target }: FocusEvent) {
  const field = target as unknown as { select?: () => void };
  if (Platform.OS === 'web') queueMicrotask(() => field.select?.());
}
