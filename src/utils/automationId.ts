import { Platform } from 'react-native';

const PREFIX = 'com.orvanta.brisol.';

/** Properties that mark an element for test tools. */
export function componentObjID(parts: readonly (string | null | undefined)[] = []) {
  const id = PREFIX + parts.join('.');
  return { ...(Platform.OS === 'android' ? { accessibilityLabel: id } : { testID: id }), accessible: false };
}
