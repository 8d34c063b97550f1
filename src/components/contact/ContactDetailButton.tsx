/*
 * Draws a pressable row with an optional icon, a title, an arrow and an optional band across its
 * top left corner. The outer animated view carries two movements from `useSlideIn`: a horizontal
 * one that runs on mounting, and a vertical one that starts when a layout event reports a new
 * position. The button inside handles presses and knows nothing of either. Because of `memo`, a
 * parent that passes a new `onPress` or style object on each render makes the row render again.
 */
import { memo, useEffect, useRef } from 'react';
import {
  Animated,
  Image,
  type ImageSourcePropType,
  type ImageStyle,
  type LayoutChangeEvent,
  Platform,
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  TouchableOpacity,
  View,
  type ViewStyle,
} from 'react-native';
import { Images } from '../../theme/images';
import { SHADOWS } from '../../theme/shadows';
import { colorPalette, commonFontBook, fontBook } from '../../theme/styleTables';
import { automationId } from '../../utils/automationId';
import { useFrameWidth } from '../frames/useFrameWidth';

interface ContactDetailButtonProps {
  title: string;
  leftIcon?: ImageSourcePropType;
  onPress: () => void;
  /**
   * Stops presses without changing the look; the greyed style depends on `manualdisabled` alone.
   */
  disabled?: boolean;
  /** Greyed, but still takes presses. */
  manualdisabled?: boolean;
  /** Few letters, for the band across the corner. */
  diagonalBannerText?: string;
  style?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<TextStyle>;
  /** For both the left icon and the arrow. */
  iconStyle?: StyleProp<ImageStyle>;
  /**
   * Applied after `iconStyle`, so it wins where both set the same property.
   */
  leftIconStyle?: StyleProp<ImageStyle>;
  /**
   * Goes to the box that holds the left icon and the title, not to the arrow.
   */
  rightContainerStyle?: StyleProp<ViewStyle>;
}

/**
 * Transforms can be animated on the native side. The browser has no such driver, so JavaScript
 * moves the row there.
 */
const useNativeDriver = Platform.OS !== 'web';

/** A row of a list that leads on. It slides in from the right, and glides when the list moves it. */
export const ContactDetailButton = memo(function ContactDetailButton(props: ContactDetailButtonProps) {
  const { title, leftIcon, diagonalBannerText, iconStyle } = props;
  // The title is part of each name, so two rows with the same title ask for the same ids.
  const idOf = (element: string) => automationId(`ContactDetailButton.${title}.${element}`);
  const { transform, glide } = useSlideIn();

  return (
    <Animated.View style={{ transform }} onLayout={glide}>
      <TouchableOpacity
        {...idOf('TouchableOpacity01')}
        accessibilityRole="button"
        activeOpacity={0.4}
        disabled={props.disabled}
        onPress={props.onPress}
        style={[styles.button, props.manualdisabled && styles.greyed, props.style]}
      >
        <View {...idOf('View01')} style={[styles.left, props.rightContainerStyle]}>
          {leftIcon !== undefined && (
            <Image
              {...idOf('leftIconImage')}
              source={leftIcon}
              resizeMode="center"
              style={[styles.leftIcon, iconStyle, props.leftIconStyle]}
            />
          )}
          <Text {...idOf('Text')} numberOfLines={1} style={[styles.title, props.titleStyle]}>
            {title}
          </Text>
        </View>
        <Image {...idOf('rightIconImage')} source={Images.rightRed} style={[styles.arrow, iconStyle]} />
        {!!diagonalBannerText && (
          <View style={styles.corner}>
            <View style={styles.redTriangle} />
            <View style={styles.whiteTriangle} />
            <Text allowFontScaling={false} style={styles.bannerText}>
              {diagonalBannerText}
            </Text>
          </View>
        )}
      </TouchableOpacity>
    </Animated.View>
  );
});

/**
 * Keeps both animated values in refs, so a new render neither restarts a movement nor jumps. The
 * frame width counts on the first render only: the row starts that far to the right and takes 300
 * ms to reach its place.
 */
function useSlideIn() {
  const translateX = useRef(new Animated.Value(useFrameWidth())).current;
  const translateY = useRef(new Animated.Value(0)).current;
  const lastTop = useRef<number | null>(null);

  useEffect(() => {
    const entrance = Animated.timing(translateX, { toValue: 0, duration: 300, useNativeDriver });
    entrance.start();
    return () => entrance.stop();
  }, [translateX]);

  // Layout has already put the row in its new place when this runs. A row that went from y = 120
  // to y = 60 gets translateY = 60, which draws it where it was, and the spring then takes it to
  // 0.
  const glide = ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
    const from = lastTop.current;
    lastTop.current = layout.y;
    // The first layout has nothing to glide from, and a change of size alone leaves y as it was.
    if (from === null || from === layout.y) return;
    translateY.setValue(from - layout.y);
    Animated.spring(translateY, { toValue: 0, useNativeDriver }).start();
  };
  return { transform: [{ translateX }, { translateY }], glide };
}

/**
 * A box without size shows only its borders. Where the coloured top border meets the transparent
 * right one, the edge is a diagonal, which leaves a right-angled triangle in the top left corner.
 */
const triangle = (legs: number, color: string): ViewStyle => ({
  position: 'absolute',
  width: 0,
  height: 0,
  borderTopWidth: legs,
  borderTopColor: color,
  borderRightWidth: legs,
  borderRightColor: 'transparent',
});

/**
 * The white triangle covers the first 16 of the red one's 40, so a red band is left between 16 and
 * 40 on both edges. The text is turned by 315 degrees to run along it. `corner` repeats the
 * button's radius of 15 and clips the band to it.
 */
const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingVertical: 15,
    paddingHorizontal: 14,
    borderWidth: 0.5,
    borderColor: colorPalette.lightGrey,
    borderRadius: 15,
    backgroundColor: colorPalette.valmoraWhite,
    ...SHADOWS.low,
  },
  greyed: { opacity: 0.4, borderRadius: 4 },
  left: { flex: 1, flexDirection: 'row', alignItems: 'center' },
  leftIcon: Platform.OS === 'android' ? { width: 37, height: 32 } : { width: 35, height: 30 },
  title: { ...fontBook.bodyNewBoldRed, width: '75%', marginLeft: 25 },
  arrow: { width: 8, height: 17 },
  corner: {
    position: 'absolute',
    top: 0,
    left: 0,
    width: 40,
    height: 40,
    borderTopLeftRadius: 15,
    overflow: 'hidden',
  },
  redTriangle: triangle(40, colorPalette.valmoraRed),
  whiteTriangle: triangle(16, colorPalette.valmoraWhite),
  bannerText: {
    ...commonFontBook.boldFont,
    top: 3,
    fontSize: 10,
    color: colorPalette.valmoraWhite,
    textAlign: 'left',
    transform: [{ rotate: '315deg' }],
  },
});
