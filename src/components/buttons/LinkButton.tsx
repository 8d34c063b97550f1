/*
 * Draws a text, with an optional icon before it, that acts as a button and calls `onPress` at
 * once, without a debounce. The flags are put together into one list of text styles in which a
 * later entry beats an earlier one. Either disabled flag swaps that whole list for the grey look,
 * but only `disabled` also stops the press.
 */
import {
  Image,
  type ImageSourcePropType,
  type ImageStyle,
  type Insets,
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  TouchableOpacity,
  type ViewStyle,
} from 'react-native';
import { colorPalette, commonFontBook, stylesPalette } from '../../theme/styleTables';
import { automationId, elementId } from '../../utils/automationId';
import { HitArea } from './HitArea';
import type { PressHandler } from './useTrailingPress';

interface LinkButtonProps {
  buttonText: string;
  onPress: PressHandler;
  disabled?: boolean;
  /** Greyed out like `disabled`, but still takes presses. */
  manualdisabled?: boolean;
  bold?: boolean;
  primary?: boolean;
  secondary?: boolean;
  small?: boolean;
  medium?: boolean;
  large?: boolean;
  iconImage?: ImageSourcePropType;
  imageStyle?: StyleProp<ImageStyle>;
  buttonStyle?: StyleProp<ViewStyle>;
  buttonTextStyle?: StyleProp<TextStyle>;
  hitSlop?: Insets;
}

/** The older link button. New screens take `Button.LinkButton`. */
export function LinkButton({
  buttonText,
  onPress,
  disabled = false,
  manualdisabled = false,
  bold = false,
  primary = false,
  secondary = false,
  small = false,
  medium = false,
  large = false,
  iconImage,
  imageStyle,
  buttonStyle,
  buttonTextStyle,
  hitSlop,
}: LinkButtonProps) {
  // The order decides between flags set together: `large` beats `small`, `secondary` beats
  // `primary`, and `buttonTextStyle` beats them all. The disabled branch turns this round and puts
  // the grey last, so a caller's own text colour can't make a disabled button look live.
  const textStyle =
    disabled || manualdisabled
      ? [buttonTextStyle, styles.disabledText]
      : [
          styles.text,
          primary && styles.primary,
          secondary && styles.secondary,
          small && styles.small,
          medium && styles.medium,
          large && styles.large,
          bold && commonFontBook.boldFont,
          buttonTextStyle,
        ];

  // The press handler checks `disabled` itself and leaves `manualdisabled` out of it. One press
  // therefore gives no call with the first flag and one call with the second.
  return (
    <TouchableOpacity
      {...automationId(`LinkButton.TouchableOpacity_01${buttonText}`)}
      accessibilityRole="button"
      aria-disabled={disabled}
      activeOpacity={1}
      hitSlop={hitSlop}
      onPress={(event) => !disabled && onPress(event)}
      style={[styles.button, buttonStyle]}
    >
      <HitArea hitSlop={hitSlop} />
      {iconImage && <Image {...elementId('LinkButton.Image01')} source={iconImage} style={imageStyle} />}
      <Text {...elementId(`LinkButton.Text01${buttonText}`)} allowFontScaling={false} style={textStyle}>
        {buttonText}
      </Text>
    </TouchableOpacity>
  );
}

const { linkButton } = stylesPalette;

/**
 * The three sizes set nothing but `fontSize`, so each can be combined with either colour and with
 * `bold`.
 */
const styles = StyleSheet.create({
  button: { minHeight: 16, backgroundColor: 'transparent' },
  text: { ...commonFontBook.regularFont, color: colorPalette.valmoraRed },
  primary: { color: colorPalette.valmoraRed },
  secondary: { color: colorPalette.valmoraWhite },
  small: { fontSize: linkButton.small.FontSize },
  medium: { fontSize: linkButton.medium.FontSize },
  large: { fontSize: linkButton.large.FontSize },
  disabledText: { ...commonFontBook.boldFont, color: colorPalette.mediumGrey, opacity: 0.7 },
});
