import { Dimensions, Platform, useWindowDimensions } from 'react-native';

/** On a wide browser window the app stands in a column as wide as a large phone. */
export const MAX_FRAME_WIDTH = 430;

const within = (windowWidth: number) =>
  Platform.OS === 'web' ? Math.min(windowWidth, MAX_FRAME_WIDTH) : windowWidth;

/** The width that screens have: measure with this, not with the window. */
export const useFrameWidth = () => within(useWindowDimensions().width);

/** The same at this moment, outside a component. */
export const frameWidth = () => within(Dimensions.get('window').width);

/** Whether this is one of the smallest phones, on which some texts have to be smaller. */
export const useNarrowFrame = () => useFrameWidth() < 360;
