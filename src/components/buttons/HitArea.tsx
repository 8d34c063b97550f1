import { type Insets, Platform, View } from 'react-native';

/**
 * Browsers know no hit slop: this transparent child widens its press target there. Phones widen it themselves,
 * so pass the same insets as `hitSlop` too.
 */
export function HitArea({ hitSlop }: { hitSlop?: Insets }) {
  if (Platform.OS !== 'web' || !hitSlop) return null;
  const { top = 0, right = 0, bottom = 0, left = 0 } = hitSlop;
  return <View style={{ position: 'absolute', top: -top, right: -right, bottom: -bottom, left: -left }} />;
}

export const TEN_AROUND: Insets = { top: 10, right: 10, bottom: 10, left: 10 };
