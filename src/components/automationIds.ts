import { Platform } from 'react-native';
import { ID_PREFIX } from '../utils/automationId';

/**
 * The id by which test drivers find an element: its test id on iOS and in browsers, its accessibility label on
 * Android. Spread the result over the element.
 */
export const automationId = (id: string) =>
  Platform.OS === 'android' ? { accessibilityLabel: ID_PREFIX + id } : { testID: ID_PREFIX + id };

/**
 * For components that carry their id as an accessibility label on phones of both kinds. The app core has an
 * operation of the same name, which sets the test id on iOS.
 */
export function componentObjID(parts: readonly string[]) {
  const id = ID_PREFIX + parts.join('.');
  return Platform.OS === 'web' ? { testID: id } : { accessibilityLabel: id };
}
