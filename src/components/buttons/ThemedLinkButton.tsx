/*
 * Draws a text button in the colours and fonts of the current theme. The touchable handles the
 * press and the fading, while `ButtonContent` gets the text, the loading flag and a spinner colour
 * equal to the themed text colour. Presses pass through `useTrailingPress` unless `noDebounce` is
 * set, and loading turns the button off just as `disabled` does.
 */
import {
  type StyleProp,
  StyleSheet,
  TouchableOpacity,
  type TouchableOpacityProps,
  type ViewStyle,
} from 'react-native';
import { useThemeAwareObject } from '../../theme/ThemeProvider';
import { besideFace, type Theme } from '../../theme/theme';
import { ButtonContent, type ButtonContentProps } from './ButtonContent';
import { type PressHandler, useTrailingPress } from './useTrailingPress';

/**
 * The omitted names are replaced: `children` comes from `ButtonContentProps`, `onPress` is
 * declared anew, and `style` is split into `buttonStyle` and `textStyle`.
 */
interface ThemedLinkButtonProps
  extends Omit<TouchableOpacityProps, 'children' | 'onPress' | 'style'>,
    ButtonContentProps {
  onPress?: PressHandler;
  noDebounce?: boolean;
  disabled?: boolean;
  underline?: boolean;
  light?: boolean;
  bold?: boolean;
  buttonStyle?: StyleProp<ViewStyle>;
  /** Accepted for the older button's callers; has no effect. */
  primary?: boolean;
  /**
   * Like `primary`, picked out by name in the component, so that it doesn't travel on to the
   * touchable with the remaining props.
   */
  secondary?: boolean;
}

/** `Button.LinkButton`. Other inputs, automation ids among them, go to its press target. */
export function ThemedLinkButton({
  buttonText,
  children,
  onPress,
  noDebounce = false,
  isLoading = false,
  disabled = false,
  underline = false,
  light = false,
  bold = false,
  buttonStyle,
  textStyle,
  textProps,
  primary: _primary,
  secondary: _secondary,
  ...touchableProps
}: ThemedLinkButtonProps) {
  const styles = useThemeAwareObject(createStyles);
  const pressLater = useTrailingPress(onPress);
  // This blocks new presses only. One made just before the button went off still runs when its 200
  // ms are over, as the timer doesn't look at this flag.
  const isOff = disabled || isLoading;

  // The remaining props are spread last, so a caller can replace the role or the opacity.
  // `disabled` and `onPress` can't be replaced that way, as they were taken out of the rest above.
  return (
    <TouchableOpacity
      accessibilityRole="button"
      aria-busy={isLoading}
      activeOpacity={0.5}
      disabled={isOff}
      onPress={noDebounce ? onPress : pressLater}
      style={[styles.button, isOff && styles.disabled, buttonStyle]}
      {...touchableProps}
    >
      <ButtonContent
        {...{ buttonText, children, isLoading, textProps }}
        textStyle={[
          styles.text,
          underline && styles.underline,
          light && styles.light,
          bold && styles.bold,
          textStyle,
        ]}
        spinnerColor={styles.text.color}
      />
    </TouchableOpacity>
  );
}

/**
 * `bold` is applied after `light`, so its font family wins when both are set.
 */
const createStyles = ({ color, fontBook, fontFamily, fontWeight }: Theme) =>
  StyleSheet.create({
    button: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      minWidth: 155,
      minHeight: 44,
    },
    disabled: { opacity: 0.3 },
    text: { ...fontBook.mediumRegular, letterSpacing: -0.3, color: color.primary, textAlign: 'center' },
    underline: { textDecorationLine: 'underline' },
    light: { fontFamily: fontFamily.light, fontWeight: fontWeight.light },
    bold: { fontFamily: fontFamily.bold, ...besideFace({ fontWeight: fontWeight.bold }) },
  });
