/*
 * Draws a button that looks like a link: themed text without a background. Presses normally pass
 * through the trailing-press hook, which a caller can bypass. Loading both blocks presses and
 * swaps the label and children for a spinner. Colours and fonts come from the theme through one
 * style factory, and the style flags are laid over the base text in a fixed order.
 */
import type { ReactNode } from 'react';
import {
  ActivityIndicator,
  type StyleProp,
  StyleSheet,
  Text,
  type TextProps,
  type TextStyle,
  TouchableOpacity,
  type TouchableOpacityProps,
  View,
  type ViewStyle,
} from 'react-native';
import { useThemeAwareObject } from '../theme/ThemeProvider';
import type { Theme } from '../theme/theme';
import { type PressHandler, useTrailingPress } from './useTrailingPress';

/**
 * `onPress` and `style` are taken out of the inherited props because this button declares its own
 * `onPress` type and splits the style into `buttonStyle` and `textStyle`.
 */
interface ThemedLinkButtonProps extends Omit<TouchableOpacityProps, 'onPress' | 'style'> {
  /** Only a text is drawn as the label. */
  buttonText?: unknown;
  children?: ReactNode;
  onPress?: PressHandler;
  /**
   * Hands `onPress` to the press target directly instead of through `useTrailingPress`.
   */
  noDebounce?: boolean;
  isLoading?: boolean;
  disabled?: boolean;
  underline?: boolean;
  light?: boolean;
  /**
   * Wins over `light` when both are set, since its style comes later.
   */
  bold?: boolean;
  buttonStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  /**
   * Spread after the label's own props, so a `style` in here replaces the whole list of text
   * styles, `textStyle` included.
   */
  textProps?: TextProps;
  /** Accepted for the older button's callers; has no effect. */
  primary?: boolean;
  /**
   * Named in the parameters, like `primary`, so that it isn't passed on to the press target.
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
  // Called even with `noDebounce`, because hooks must run in the same order on each render; the
  // choice between the two handlers is made below.
  const pressLater = useTrailingPress(onPress);
  const isOff = disabled || isLoading;

  // The remaining props come last and so override the role, the opacity or `aria-busy` set here.
  // They can't touch `disabled`, `onPress` or the styles, which are taken out by name.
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
      {isLoading ? (
        <View style={styles.spinner}>
          <ActivityIndicator color={styles.spinnerColor.color} />
        </View>
      ) : (
        <>
          {typeof buttonText === 'string' && (
            <Text
              maxFontSizeMultiplier={1.1}
              style={[
                styles.text,
                underline && styles.underline,
                light && styles.light,
                bold && styles.bold,
                textStyle,
              ]}
              {...textProps}
            >
              {buttonText}
            </Text>
          )}
          {children}
        </>
      )}
    </TouchableOpacity>
  );
}

/**
 * `spinnerColor` is never applied as a style: it only carries the theme's colour to the spinner,
 * which takes it as a prop.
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
    spinner: { height: 20, justifyContent: 'center' },
    spinnerColor: { color: color.primary },
    text: { ...fontBook.mediumRegular, letterSpacing: -0.3, color: color.primary, textAlign: 'center' },
    underline: { textDecorationLine: 'underline' },
    light: { fontFamily: fontFamily.light, fontWeight: fontWeight.light },
    bold: { fontFamily: fontFamily.bold, fontWeight: fontWeight.bold },
  });
