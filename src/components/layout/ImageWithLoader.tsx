/*
 * Lays a picture over a placeholder so that something shows while the picture loads. No state or
 * load event is involved: the placeholder is drawn first, centred in the box, and the picture
 * comes later in the tree and covers it once it has pixels. The placeholder therefore stays
 * mounted beneath.
 */
import {
  Image,
  type ImageResizeMode,
  type ImageSourcePropType,
  type ImageStyle,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { automationId } from '../../utils/automationId';

interface ImageWithLoaderProps {
  source?: ImageSourcePropType;
  /** Shows until the picture has been drawn over it. */
  loader?: ImageSourcePropType;
  loaderStyle?: StyleProp<ImageStyle>;
  imageStyle?: StyleProp<ImageStyle>;
  /**
   * Applies to the picture alone: 'cover' fills the box and crops what overhangs, while the loader
   * is shown whole.
   */
  imageResizeMode?: ImageResizeMode;
  style?: StyleProp<ViewStyle>;
}

export function ImageWithLoader(props: ImageWithLoaderProps) {
  const { source, loader, loaderStyle, imageStyle, imageResizeMode = 'cover', style } = props;
  return (
    <View {...automationId('ImageWithLoader.View01')} style={[styles.container, style]}>
      {loader !== undefined && (
        <Image
          {...automationId('ImageWithLoader.Image01')}
          source={loader}
          resizeMode="contain"
          style={[styles.loader, loaderStyle]}
        />
      )}
      <Image
        {...automationId('ImageWithLoader.Image02')}
        source={source}
        resizeMode={imageResizeMode}
        style={[styles.image, imageStyle]}
      />
    </View>
  );
}

/**
 * The picture is absolute, so it does not push the loader off centre. The box takes its size from
 * its parent through `flex: 1` or from the caller's `style`, not from the picture.
 */
const styles = StyleSheet.create({
  container: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  loader: { width: 48, height: 48 },
  image: { position: 'absolute', top: 0, left: 0, width: '100%', height: '100%' },
});
