import { Platform } from 'react-native';

/** Begins every automation id. */
export const ID_PREFIX = 'com.orvanta.brisol.';

/** Properties that mark an element for test tools. */
export function componentObjID(parts: readonly (string | null | undefined)[] = []) {
  const id = ID_PREFIX + parts.join('.');
  return { ...(Platform.OS === 'android' ? { accessibilityLabel: id } : { testID: id }), accessible: false };
}
