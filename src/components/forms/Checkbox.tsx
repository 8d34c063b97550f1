/*
 * Draws a box to tick with a label beside it and keeps the ticked state itself. A press on the box
 * or on the row around it flips that state, and an effect then tells the screen through
 * `onChecked` or `onUnchecked`. The screen is thus told after the render, not during the press.
 * The label is either plain text or the caller's own children, and its words also become the box's
 * spoken name.
 */
import { Children, isValidElement, type ReactNode, useEffect, useEffectEvent, useState } from 'react';
import {
  Image,
  type ImageSourcePropType,
  type StyleProp,
  StyleSheet,
  Text,
  type TextProps,
  type TextStyle,
  TouchableOpacity,
  View,
  type ViewStyle,
} from 'react-native';
import { Images } from '../../theme/images';
import { stylesPalette } from '../../theme/styleTables';
import { useThemeAwareObject } from '../../theme/ThemeProvider';
import type { Theme } from '../../theme/theme';
import { HitArea } from '../buttons/HitArea';

interface CheckboxProps {
  /** Ticked when first shown; afterwards the box decides. */
  isChecked?: boolean;
  /** Runs once when the box is first shown too, so that the screen's flag starts in step with it. */
  onChecked?: () => void;
  /**
   * Also runs on first showing when `isChecked` is false, so it must not be taken as a sign that
   * the member pressed.
   */
  onUnchecked?: () => void;
  text?: string;
  /** Takes the place of `text`, for labels with links. */
  children?: ReactNode;
  /**
   * Spread after the label's own props, so a `style` in here replaces the whole label style,
   * `textStyle` included. Has no effect when `children` are given.
   */
  textProps?: TextProps;
  textStyle?: StyleProp<TextStyle>;
  small?: boolean;
  medium?: boolean;
  large?: boolean;
  checkIcon?: ImageSourcePropType;
  /**
   * Stops presses on the box and on the row alike. The box fades, while the label keeps its look.
   */
  disabled?: boolean;
  /** The box stands after the label. */
  right?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** What a label says, its links included. */
const wordsOf = (label: ReactNode): string =>
  Children.toArray(label)
    .map((part) =>
      isValidElement<{ children?: ReactNode }>(part) ? wordsOf(part.props.children) : String(part),
    )
    .join('');

/**
 * A checkbox that keeps its own state. Its label can be pressed too, but is no part of the box: screen readers reach
 * no link inside a control.
 */
export function Checkbox({
  isChecked = false,
  onChecked,
  onUnchecked,
  text = '',
  children,
  textProps,
  textStyle,
  small = false,
  large = false,
  checkIcon = Images.checkIconWhite,
  disabled = false,
  right = false,
  style,
}: CheckboxProps) {
  const styles = useThemeAwareObject(createStyles);
  // `isChecked` is read for the first render only; to set the box from outside later, the screen
  // has to give it a new `key`.
  const [isTicked, setIsTicked] = useState(isChecked);
  // `large` goes before `small`, and with neither set the size is medium. The result picks both
  // the box's measures and the label's font.
  const size = large ? 'large' : small ? 'small' : 'medium';
  const sizes = stylesPalette.checkbox[size];
  // Box and row share this, yet one press flips once: the innermost touchable takes the press and
  // the row doesn't get it.
  const flip = () => setIsTicked(!isTicked);

  // An effect event sees the callbacks of the latest render without being a dependency. With the
  // callbacks in the effect's list, a screen passing inline functions would be told again after
  // each of its renders.
  const report = useEffectEvent((isOn: boolean) => (isOn ? onChecked?.() : onUnchecked?.()));
  // `void` keeps a callback's return value from reaching React, which would take it for a cleanup
  // function.
  useEffect(() => void report(isTicked), [isTicked]);

  return (
    <View style={[styles.outer, style]}>
      <TouchableOpacity
        accessible={false}
        focusable={false}
        activeOpacity={0.75}
        disabled={disabled}
        hitSlop={{ top: 10, bottom: 10 }}
        onPress={flip}
        style={[styles.press, right && styles.reversed]}
      >
        <TouchableOpacity
          accessibilityRole="checkbox"
          aria-checked={isTicked}
          aria-label={wordsOf(children ?? text)}
          activeOpacity={1}
          disabled={disabled}
          hitSlop={AROUND_BOX}
          onPress={flip}
          style={[
            styles.box,
            {
              width: sizes.ContainerWidth,
              height: sizes.ContainerHeight,
              borderRadius: sizes.ContainerBorderRadius,
            },
            disabled && styles.disabled,
          ]}
        >
          <HitArea hitSlop={AROUND_BOX} />
          {isTicked && (
            <Image
              source={checkIcon}
              resizeMode="contain"
              style={[{ width: sizes.IconWidth, height: sizes.IconHeight }, disabled && styles.disabled]}
            />
          )}
        </TouchableOpacity>
        {children ?? (
          <Text
            aria-hidden
            style={[styles.label, right && styles.labelBefore, styles[size], textStyle]}
            {...textProps}
          >
            {text}
          </Text>
        )}
      </TouchableOpacity>
    </View>
  );
}

/**
 * Given to both the touchable and its `HitArea`, so that the two stay in step.
 */
const AROUND_BOX = { top: 12, bottom: 12, left: 12, right: 12 };

/**
 * The keys `small`, `medium` and `large` are looked up by the computed size, so they must keep the
 * names used there.
 */
const createStyles = ({ color, fontBook, spacing }: Theme) => {
  // Spread after each font below, so this colour wins over one the font brings along.
  const label = { color: color.darkGrey };
  return StyleSheet.create({
    outer: { alignSelf: 'stretch' },
    press: { flexDirection: 'row', alignItems: 'flex-start', width: '100%' },
    reversed: { flexDirection: 'row-reverse' },
    box: {
      flexShrink: 0,
      alignItems: 'center',
      justifyContent: 'center',
      borderWidth: 0.5,
      borderColor: color.primary,
      backgroundColor: color.primary,
    },
    disabled: { opacity: 0.4 },
    label: { flexShrink: 1, marginStart: spacing.single },
    labelBefore: { marginEnd: spacing.single },
    small: { ...fontBook.smallRegular, ...label },
    medium: { ...fontBook.mediumRegular, ...label },
    large: { ...fontBook.largeRegular, ...label },
  });
};
