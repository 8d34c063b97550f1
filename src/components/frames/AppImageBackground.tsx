/*
 * Passes everything on to PageBackground with a full-height picture; the caller's `imageStyle`
 * comes later in the array and so wins.
 */
import type { ImageStyle, StyleProp } from 'react-native';
import { PageBackground, type PageBackgroundProps } from './PageBackground';

interface AppImageBackgroundProps extends PageBackgroundProps {
  imageStyle?: StyleProp<ImageStyle>;
}

/** A page whose picture fills the window. */
export const AppImageBackground = ({ imageStyle, ...props }: AppImageBackgroundProps) => (
  <PageBackground {...props} imageStyle={[{ height: '100%' }, imageStyle]} />
);
