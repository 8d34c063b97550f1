import { Platform, useWindowDimensions } from 'react-native';

/** On a wide browser window the app stands in a column as wide as a large phone. */
export const MAX_FRAME_WIDTH = 430;

/** The width that screens have: measure with this, not with the window. */
export function useFrameWidth(): number {
  const { width } = useWindowDimensions();
  return Platform.OS === 'web' ? Math.min(width, MAX_FRAME_WIDTH) : width;
}

/** Whether this is one of the smallest phones, on which some texts have to be smaller. */
export const useNarrowFrame = () => useFrameWidth() < 360;
