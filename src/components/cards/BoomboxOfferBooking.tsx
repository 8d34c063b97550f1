/*
 * Shows an offer card built from optional layers: a background picture, a row with icon and text,
 * and a button. Empty strings switch the text row and the button off. Card and button share one
 * press handler, but the enabled flag governs the card's own press alone. Two animated values,
 * started together at mount, drive the card's position and opacity.
 */
import { useEffect, useRef } from 'react';
import {
  Animated,
  Image,
  type ImageSourcePropType,
  Platform,
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  TouchableWithoutFeedback,
  View,
  type ViewStyle,
} from 'react-native';
import { SHADOWS } from '../../theme/shadows';
import { colorPalette, fontBook } from '../../theme/styleTables';
import { automationId } from '../../utils/automationId';
import { ActionButton } from '../buttons/ActionButton';
import { AnimationTimings } from '../carousels/animationTimings';
import { imageSource } from './imageSource';

interface BoomboxOfferBookingProps {
  /**
   * A ready image source handed straight to the picture, unlike the background, whose string is
   * first converted by imageSource.
   */
  iconImage: ImageSourcePropType;
  /** Without a text, only the background picture shows. */
  textContent: string;
  /** Without a text there is no button. */
  buttonText: string;
  onPress: () => void;
  boomboxBGImage?: string;
  /** Whether the card itself can be pressed; its button always can. */
  enabled?: boolean;
  /**
   * Hidden unless the caller asks for it, as the default is false.
   */
  visible?: boolean;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
}

/**
 * The web has no native animation driver. Elsewhere it can be used because the entrance changes
 * nothing but opacity and a transform, both of which it supports.
 */
const useNativeDriver = Platform.OS !== 'web';

/** An offer that slides up and fades in once, when it is first mounted. */
export function BoomboxOfferBooking(props: BoomboxOfferBookingProps) {
  const { textContent, buttonText, onPress, boomboxBGImage, enabled = false, visible = false } = props;
  // Starts 40 points below the final place; kept in a ref so that later renders continue with the
  // same value and don't jump back.
  const offset = useRef(new Animated.Value(40)).current;
  const opacity = useRef(new Animated.Value(0)).current;

  useEffect(() => {
    // Each animation has its own delay, so slide and fade may begin at different times. The low
    // friction lets the card swing past its place before it settles.
    const entrance = Animated.parallel([
      Animated.spring(offset, {
        toValue: 0,
        delay: AnimationTimings.HOME_BOOM_BOX_SLIDE_IN_DELAY,
        tension: 20,
        friction: 3,
        useNativeDriver,
      }),
      Animated.timing(opacity, {
        toValue: 1,
        delay: AnimationTimings.HOME_BOOM_BOX_FADE_IN_DELAY,
        duration: AnimationTimings.HOME_BOOM_BOX_FADE_IN_DURATION,
        useNativeDriver,
      }),
    ]);
    entrance.start();
    // Stops both animations when the card is unmounted, so none keeps running for a view that is
    // gone.
    return () => entrance.stop();
  }, [offset, opacity]);

  // Must stay below the hooks, which React needs in the same order on each render. The entrance
  // therefore starts at mount even while the card is hidden.
  if (!visible) return null;
  // The animated style comes last in the list, so a caller's style can't replace the opacity or
  // the transform.
  return (
    <TouchableWithoutFeedback
      // A card with a button leaves its role to that: one button can't hold another.
      accessible={buttonText === ''}
      accessibilityRole={buttonText === '' ? 'button' : undefined}
      disabled={!enabled}
      onPress={onPress}
    >
      <Animated.View
        {...automationId('BoomboxOfferBooking.Animated.View01')}
        style={[
          styles.card,
          textContent !== '' && styles.cardWithText,
          props.style,
          { opacity, transform: [{ translateY: offset }] },
        ]}
      >
        {!!boomboxBGImage && (
          <Image
            {...automationId('BoomboxOfferBooking.Image01')}
            source={imageSource(boomboxBGImage)}
            style={styles.background}
          />
        )}
        {textContent !== '' && (
          <View {...automationId('BoomboxOfferBooking.View01')} style={styles.textRow}>
            <Image
              {...automationId('BoomboxOfferBooking.Image01')}
              source={props.iconImage}
              resizeMode="contain"
              style={styles.icon}
            />
            <Text
              {...automationId('BoomboxOfferBooking.Text01')}
              numberOfLines={3}
              style={[styles.text, props.textStyle]}
            >
              {textContent}
            </Text>
          </View>
        )}
        {buttonText !== '' && (
          <View {...automationId('BoomboxOfferBooking.View02')} style={styles.buttonRow}>
            <ActionButton
              buttonText={buttonText}
              onPress={onPress}
              secondary
              medium
              buttonStyle={styles.button}
            />
          </View>
        )}
      </Animated.View>
    </TouchableWithoutFeedback>
  );
}

/**
 * The background is out of the layout flow and takes its size from the four edges. With neither
 * text nor button nothing else gives the card a size, so the caller's style has to.
 */
const styles = StyleSheet.create({
  card: { alignSelf: 'center', borderRadius: 5, ...SHADOWS.card },
  cardWithText: {
    marginBottom: 10,
    padding: 10,
    paddingLeft: 12,
    backgroundColor: colorPalette.valmoraRed,
  },
  background: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    bottom: 0,
    width: undefined,
    height: undefined,
    borderRadius: 5,
  },
  textRow: { flexDirection: 'row' },
  icon: { width: 47, height: 47 },
  text: { ...fontBook.bodyNewBoldWhite, width: '80%', marginTop: 10, marginLeft: 12, lineHeight: 19 },
  buttonRow: { alignItems: 'flex-end', marginTop: 10 },
  button: { borderWidth: 0 },
});
