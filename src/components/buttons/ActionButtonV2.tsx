/*
 * Draws a filled or outlined button in the theme's colours and leaves its inside to the shared
 * button content, which shows either the label and children or a spinner. Presses go through the
 * trailing-press hook, and loading switches them off just as `disabled` does. This component
 * decides the frame and the colours and hands the content a finished text style and spinner
 * colour.
 */
import {
  type StyleProp,
  StyleSheet,
  TouchableOpacity,
  type TouchableOpacityProps,
  type ViewStyle,
} from 'react-native';
import { SHADOWS } from '../../theme/shadows';
import { useThemeAwareObject } from '../../theme/ThemeProvider';
import type { Theme } from '../../theme/theme';
import { ButtonContent, type ButtonContentProps } from './ButtonContent';
import { type PressHandler, useTrailingPress } from './useTrailingPress';

/**
 * `children`, `onPress` and `style` are left out of the inherited props, as the content's props
 * and the fields below declare them anew.
 */
interface ActionButtonV2Props
  extends Omit<TouchableOpacityProps, 'children' | 'onPress' | 'style'>,
    ButtonContentProps {
  onPress?: PressHandler;
  disabled?: boolean;
  /**
   * Swaps the colours: primary on a light ground, for the label and spinner as well.
   */
  outline?: boolean;
  buttonStyle?: StyleProp<ViewStyle>;
  /** Takes the place of the faded look. */
  disableButtonStyle?: StyleProp<ViewStyle>;
  /** Accepted for the older button's callers; has no effect. */
  primary?: boolean;
}

/** The app's main button. Other inputs, automation ids among them, go to its press target. */
export function ActionButtonV2({
  buttonText,
  children,
  onPress,
  isLoading = false,
  disabled = false,
  outline = false,
  buttonStyle,
  disableButtonStyle,
  textStyle,
  textProps,
  primary: _primary,
  ...touchableProps
}: ActionButtonV2Props) {
  const styles = useThemeAwareObject(createStyles);
  const press = useTrailingPress(onPress);
  // Loading therefore also brings the disabled look.
  const isOff = disabled || isLoading;

  // `buttonStyle` comes after the disabled look and can override it: an `opacity` of 1 in it would
  // undo the fading. The remaining props come last and override the role or opacity set here. The
  // spinner follows `outline` but not a colour given in `textStyle`.
  return (
    <TouchableOpacity
      accessibilityRole="button"
      aria-busy={isLoading}
      activeOpacity={0.5}
      disabled={isOff}
      onPress={press}
      style={[
        styles.button,
        outline && styles.outline,
        isOff && (disableButtonStyle ?? styles.disabled),
        buttonStyle,
      ]}
      {...touchableProps}
    >
      <ButtonContent
        {...{ buttonText, children, isLoading, textProps }}
        textStyle={[styles.text, outline && styles.outlineText, textStyle]}
        spinnerColor={outline ? styles.outlineText.color : styles.text.color}
      />
    </TouchableOpacity>
  );
}

/**
 * The disabled style spreads its own shadow so that it overrides the base style's wherever both
 * set the same property.
 */
const createStyles = ({ color, fontBook }: Theme) =>
  StyleSheet.create({
    button: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      minWidth: 155,
      minHeight: 44,
      marginVertical: 12,
      paddingHorizontal: 12,
      paddingVertical: 8,
      borderRadius: 25.5,
      backgroundColor: color.primary,
      ...SHADOWS.button,
    },
    outline: { borderWidth: 1, borderColor: color.primary, backgroundColor: color.onPrimary },
    disabled: { opacity: 0.3, ...SHADOWS.low },
    text: { ...fontBook.mediumBold, color: color.onPrimary, textAlign: 'center' },
    outlineText: { color: color.primary },
  });
