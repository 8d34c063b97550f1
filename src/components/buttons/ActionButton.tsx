/*
 * Draws a button with an optional icon and, on request, a colour that fills it while it is
 * pressed. For the fill, the button measures itself, passes its size to one of two transition
 * components and starts that one through a ref on press-in. The label turns white meanwhile and
 * gets its colour back from the callback of the transition. Sizes come from one table of names,
 * which picks both the width and the text style. Handlers run directly on each press, so callers
 * have to cope with double presses themselves.
 */
import { useRef, useState } from 'react';
import {
  Image,
  type ImageSourcePropType,
  type ImageStyle,
  type Insets,
  Platform,
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  TouchableOpacity,
  type ViewStyle,
} from 'react-native';
import { SHADOWS } from '../../theme/shadows';
import { colorPalette, stylesPalette } from '../../theme/styleTables';
import { automationId } from '../../utils/automationId';
import { CircleTransition, type CircleTransitionHandle } from './CircleTransition';
import { HitArea, TEN_AROUND } from './HitArea';
import { RectangularTransition, type RectangularTransitionHandle } from './RectangularTransition';
import type { PressHandler } from './useTrailingPress';

interface ActionButtonProps {
  buttonText: string;
  onPress: PressHandler;
  /**
   * Takes precedence over `secondary` for the button's background and border.
   */
  primary?: boolean;
  secondary?: boolean;
  disabled?: boolean;
  /** Greyed out like `disabled`, but still takes presses. */
  manualdisabled?: boolean;
  small?: boolean;
  medium?: boolean;
  large?: boolean;
  extraLarge?: boolean;
  iconImage?: ImageSourcePropType;
  buttonStyle?: StyleProp<ViewStyle>;
  buttonTextStyle?: StyleProp<TextStyle>;
  iconImageStyle?: StyleProp<ImageStyle>;
  hitSlop?: Insets;
  /**
   * Without it no transition is mounted, and the press-in, press-out and layout handlers aren't
   * attached.
   */
  animatedColorFillingPress?: boolean;
  animationType?: 'circle' | 'rectangular';
  /**
   * Appended to the ids of the button and its text; the icon's id stays the same for all buttons.
   */
  automationID?: string;
}

const SIZES = ['small', 'medium', 'large', 'extraLarge'] as const;

/** The older action button, without debounce. New screens take `ActionButtonV2`. */
export function ActionButton(props: ActionButtonProps) {
  const {
    buttonText,
    onPress,
    primary = false,
    secondary = false,
    disabled = false,
    manualdisabled = false,
    iconImage,
    hitSlop = TEN_AROUND,
    animatedColorFillingPress = false,
    animationType = 'circle',
    automationID = '',
  } = props;
  // Stays at zero until the first layout event, which is listened to only when the fill is on.
  const [size, setSize] = useState({ width: 0, height: 0 });
  // `undefined` leaves the label in the colour its styles give it.
  const [textColor, setTextColor] = useState<string>();
  // Only the transition for `animationType` is mounted. The other ref stays null, so the handlers
  // below can address both and the optional call skips the missing one.
  const rectangle = useRef<RectangularTransitionHandle>(null);
  const circle = useRef<CircleTransitionHandle>(null);

  const restoreText = () => setTextColor(undefined);
  // The circle gets `restoreText` right away because it runs to its end by itself, however long
  // the finger stays. The rectangle stays filled until the release.
  const startFill = () => {
    setTextColor(colorPalette.valmoraWhite);
    rectangle.current?.animateFillIn();
    circle.current?.animate(restoreText);
  };
  // Does nothing for the circle, whose ref has no part in the release.
  const endFill = () => rectangle.current?.animateFillOut(restoreText);

  // `size` is spread for its width and height, then the key `size` is set to the longer side plus
  // 10, so the shape reaches beyond the edges: a button of 200 by 44 gives 210.
  const fill = { ...size, size: Math.max(size.width, size.height) + 10, color: colorPalette.valmoraRed };
  // The first flag set, in the order of `SIZES`, gives the width. With none the button gets no
  // fixed width.
  const widthName = SIZES.find((name) => props[name]);
  // Governs the look only; the press target is switched off by `disabled` alone.
  const isGrey = disabled || manualdisabled;

  // Order matters in both style lists: the caller's styles override the built-in ones, and the
  // label's temporary white overrides even those. `filled` cuts the growing colour off at the
  // rounded corners. It would cut off the wider press target too, so `HitArea` is drawn only
  // without the fill.
  return (
    <TouchableOpacity
      {...automationId(`ActionButton.TouchableOpacity01${automationID}`)}
      accessibilityRole="button"
      activeOpacity={0.7}
      disabled={disabled}
      hitSlop={hitSlop}
      onPress={onPress}
      {...(animatedColorFillingPress && {
        onPressIn: startFill,
        onPressOut: endFill,
        // The position is dropped, since the fill is placed relative to the button itself.
        onLayout: ({ nativeEvent: { layout } }) => setSize({ width: layout.width, height: layout.height }),
      })}
      style={[
        styles.button,
        primary ? styles.primary : secondary && styles.secondary,
        animatedColorFillingPress && styles.filled,
        isGrey && (primary ? styles.primaryDisabled : styles.disabled),
        widthName && widths[widthName],
        props.buttonStyle,
      ]}
    >
      {!animatedColorFillingPress && <HitArea hitSlop={hitSlop} />}
      {animatedColorFillingPress &&
        (animationType === 'rectangular' ? (
          <RectangularTransition ref={rectangle} {...fill} />
        ) : (
          <CircleTransition ref={circle} {...fill} />
        ))}
      {iconImage && (
        <Image
          {...automationId('ActionButton.Image01')}
          source={iconImage}
          resizeMode="contain"
          style={[styles.icon, props.iconImageStyle]}
        />
      )}
      <Text
        {...automationId(`ActionButton.Text01${automationID}`)}
        allowFontScaling={false}
        style={[
          styles.text,
          primary && styles.primaryText,
          secondary && styles.secondaryText,
          SIZES.map((name) => props[name] && texts[name]),
          props.buttonTextStyle,
          textColor !== undefined && { color: textColor },
        ]}
      >
        {` ${buttonText} `}
      </Text>
    </TouchableOpacity>
  );
}

/**
 * The weight is set on iOS only; on other platforms spreading `false` adds nothing and the font
 * family stands alone. This constant must stay above `texts`, which calls it while the module
 * loads.
 */
const textOf = (name: (typeof SIZES)[number]) => {
  const { FontFamily, FontSize, FontWeight } = stylesPalette.button[name];
  return {
    fontFamily: FontFamily,
    fontSize: FontSize,
    ...(Platform.OS === 'ios' && { fontWeight: FontWeight }),
  };
};

const texts = StyleSheet.create({
  small: textOf('small'),
  medium: { ...textOf('medium'), marginLeft: 1 },
  large: textOf('large'),
  extraLarge: textOf('extraLarge'),
});

/**
 * The two larger sizes shrink to 90% of the parent on narrow screens, and their minimum height of
 * 44 replaces the 32 of the base style.
 */
const widths = StyleSheet.create({
  small: { width: stylesPalette.button.small.Width },
  medium: { width: stylesPalette.button.medium.Width },
  large: { width: stylesPalette.button.large.Width, maxWidth: '90%', minHeight: 44 },
  extraLarge: { width: stylesPalette.button.extraLarge.Width, maxWidth: '90%', minHeight: 44 },
});

/**
 * A greyed primary button swaps its red for a solid grey, whereas others keep their colours and
 * fade to 0.3.
 */
const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: 32,
    borderRadius: 12.5,
  },
  filled: { overflow: 'hidden' },
  primary: { backgroundColor: colorPalette.valmoraRed },
  secondary: {
    borderWidth: 1,
    borderColor: colorPalette.lightGrey,
    backgroundColor: colorPalette.valmoraWhite,
    ...SHADOWS.low,
  },
  primaryDisabled: {
    borderColor: colorPalette.disabledBorder,
    backgroundColor: colorPalette.disabledBorder,
  },
  disabled: { opacity: 0.3, borderColor: colorPalette.disabledBorder },
  icon: { width: 8, height: 15, marginRight: 5, marginTop: -3 },
  text: { color: colorPalette.mediumGrey, textAlign: 'center' },
  primaryText: { color: colorPalette.valmoraWhite },
  secondaryText: { color: colorPalette.valmoraRed },
});
