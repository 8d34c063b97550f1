import { isValidElement, type ReactNode } from 'react';
import {
  Image,
  type ImageProps,
  type ImageStyle,
  type StyleProp,
  StyleSheet,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';
import { Images } from '../../theme/images';
import { useThemeAwareObject } from '../../theme/ThemeProvider';
import type { Theme } from '../../theme/theme';
import { useFrameWidth } from './useFrameWidth';

export interface PageBackgroundProps extends Omit<ImageProps, 'source' | 'style' | 'children'> {
  source?: ImageProps['source'];
  style?: StyleProp<ViewStyle>;
  /** One element; gather several into one. */
  children?: ReactNode;
}

/** A window-sized page with a picture under its content. */
export function PageBackground({
  source = Images.appBackground.default,
  style,
  imageStyle,
  children,
  ...imageProps
}: PageBackgroundProps & { imageStyle: StyleProp<ImageStyle> }) {
  const styles = useThemeAwareObject(createStyles);
  const width = useFrameWidth();
  const { height } = useWindowDimensions();
  return (
    <View style={[styles.page, { width, height }, style]}>
      <Image
        {...imageProps}
        source={source}
        resizeMode="cover"
        style={[styles.image, source !== Images.appBackground.default && styles.dark, imageStyle]}
      />
      {isValidElement(children) && <View style={styles.content}>{children}</View>}
    </View>
  );
}

const createStyles = ({ color }: Theme) =>
  StyleSheet.create({
    // Under a tab bar the page is lower than the window.
    page: { maxHeight: '100%' },
    image: { position: 'absolute', top: 0, left: 0, width: '100%' },
    // All pictures but the app's own pale one show the resort at dusk.
    dark: { backgroundColor: color.dusk },
    content: { flex: 1, alignItems: 'center', width: '100%' },
  });
