/*
 * Draws a bar fixed to the bottom of its parent, which slides up when it first appears and passes
 * presses on to `onPress`. Presses go through `book`, which drops those that follow too soon or
 * come while the bar is disabled. The window's measures shape the rest: the width sets the size of
 * the title, and the bottom inset becomes a white foot under the bar.
 */
import { useEffect, useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import {
  Animated,
  Image,
  Platform,
  type StyleProp,
  StyleSheet,
  Text,
  TouchableOpacity,
  View,
  type ViewStyle,
} from 'react-native';
import { inLanguage } from '../../i18n/i18n';
import { Images } from '../../theme/images';
import { colorPalette, commonFontBook } from '../../theme/styleTables';
import { automationId } from '../../utils/automationId';
import { useBottomInset } from './useBottomInset';
import { useFrameWidth } from './useFrameWidth';

interface BottomBookingButtonProps {
  title?: string;
  onPress?: () => void;
  disabled?: boolean;
  /** Looks disabled, but still takes presses. */
  manualdisabled?: boolean;
  style?: StyleProp<ViewStyle>;
}

/**
 * In milliseconds, counted from the latest press and not from the latest booking.
 */
const QUIET_PERIOD = 500;

/** Pictures are numbers on phones; browsers have records instead, which name nothing. */
const barId = typeof Images.bookingBottomNav === 'number' ? String(Images.bookingBottomNav) : '';

/** The booking bar at the foot of a page. A double tap books once. */
export function BottomBookingButton({
  title = 'Booking',
  onPress,
  disabled = false,
  manualdisabled = false,
  style,
}: BottomBookingButtonProps) {
  // Redraws when the language changes.
  useTranslation();
  // Used only for the size of the title; the bar itself is as wide as its parent.
  const width = useFrameWidth();
  const inset = useBottomInset();
  const slideIn = useSlideIn();
  // Minus infinity lets the very first press through, whatever the clock says. A ref keeps the
  // time across redraws without causing one.
  const lastPress = useRef(Number.NEGATIVE_INFINITY);

  const book = () => {
    const now = Date.now();
    const isFirst = now - lastPress.current >= QUIET_PERIOD;
    // Dropped presses are noted too, so each one prolongs the wait: of taps at 0, 400 and 800 ms
    // only the first books. A press that arrives while disabled starts the wait as well.
    lastPress.current = now;
    if (isFirst && !disabled) onPress?.();
  };

  // The slide's transform stands last, so a transform in `style` has no effect.
  return (
    <Animated.View
      {...automationId('BottomBookingButton.Animated.View01')}
      style={[styles.bar, style, { transform: [{ translateY: slideIn }] }]}
    >
      <View {...automationId('BottomBookingButton.View01')} style={styles.container}>
        <Image
          {...automationId(`BottomBookingButton.Image01${barId}`)}
          source={Images.bookingBottomNav}
          resizeMode="stretch"
          style={styles.background}
        />
        <TouchableOpacity
          {...automationId('BottomBookingButton.TouchableOpacity01')}
          accessibilityRole="button"
          aria-disabled={disabled}
          onPress={book}
          style={styles.button}
        >
          <Image
            {...automationId(`BottomBookingButton.Image02${barId}`)}
            source={disabled ? Images.bookingValmoraLogoGrey : Images.bookingValmoraLogoRed}
            style={[styles.logo, manualdisabled && styles.faded]}
          />
          <Text
            {...automationId('BottomBookingButton.Text01')}
            allowFontScaling={false}
            numberOfLines={1}
            style={[
              styles.title,
              { fontSize: inLanguage(englishTitleSize(width), 14) },
              manualdisabled && styles.faded,
            ]}
          >
            {title}
          </Text>
        </TouchableOpacity>
      </View>
      <View style={[styles.foot, { height: inset }]} />
    </Animated.View>
  );
}

/**
 * Starts 100 below its place and rises once. The state initialiser keeps one Animated.Value for
 * the life of the bar; a new one at each redraw would throw it down again.
 */
function useSlideIn() {
  const [offset] = useState(() => new Animated.Value(100));
  useEffect(() => {
    const rise = Animated.timing(offset, {
      toValue: 0,
      duration: 400,
      useNativeDriver: Platform.OS !== 'web',
    });
    rise.start();
    // Ends the animation if the bar goes away before it has risen.
    return () => rise.stop();
  }, [offset]);
  return offset;
}

/**
 * Both limits belong to the middle size: 320 and 450 give 11, 319 gives 9.9 and 451 gives 15.
 */
function englishTitleSize(width: number) {
  if (width > 450) return 15;
  return width < 320 ? 9.9 : 11;
}

const styles = StyleSheet.create({
  bar: { position: 'absolute', bottom: 0, left: 0, alignItems: 'center', width: '100%' },
  container: { alignItems: 'center', justifyContent: 'center', width: '100%', height: 80 },
  foot: { width: '100%', backgroundColor: colorPalette.valmoraWhite },
  background: { position: 'absolute', top: 2, width: '100%', height: 82 },
  button: { alignItems: 'center' },
  // As in the tab bar, so that the title has room below it.
  logo: { width: 45, height: 45 },
  title: {
    ...commonFontBook.regularFont,
    width: '100%',
    marginTop: 3,
    color: colorPalette.titleGrey,
    letterSpacing: -0.3,
    textAlign: 'center',
  },
  faded: { opacity: 0.4 },
});
