/*
 * Draws a radio button as a wide row with a label and an icon before or after it. It keeps no
 * state: the parent says whether it is selected and changes that in answer to `onSelect`.
 * Selection and disabling each change the background and, on one side only, the icon.
 */
import {
  Image,
  type ImageSourcePropType,
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  TouchableOpacity,
  View,
  type ViewStyle,
} from 'react-native';
import { colorPalette } from '../../theme/styleTables';
import { useThemeAwareObject } from '../../theme/ThemeProvider';
import type { Theme } from '../../theme/theme';

interface OtpMethodButtonProps {
  buttonText?: string;
  isSelected?: boolean;
  onSelect?: () => void;
  disabled?: boolean;
  /** The icon stands before the label. */
  left?: boolean;
  /** The icon stands after the label. */
  right?: boolean;
  /**
   * Needed for an icon on either side: without it none is drawn, even if one of the two variants
   * below is given. Those fall back to this picture when left out.
   */
  iconImage?: ImageSourcePropType;
  /** Before the label, while disabled. */
  disableIconImage?: ImageSourcePropType;
  /** After the label, while selected. */
  activeIconImage?: ImageSourcePropType;
  style?: StyleProp<ViewStyle>;
  /**
   * Goes to the box around the icon; the picture fills that box, so its size is set here.
   */
  iconStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
}

/** One contact to which a one-time code can go. */
export function OtpMethodButton({
  buttonText = 'Select',
  isSelected = false,
  onSelect,
  disabled = false,
  left = false,
  right = false,
  iconImage,
  disableIconImage = iconImage,
  activeIconImage = iconImage,
  style,
  iconStyle,
  textStyle,
}: OtpMethodButtonProps) {
  const styles = useThemeAwareObject(createStyles);
  // The caller picks the source: the icon before the label heeds only `disabled`, the one after it
  // only `isSelected`.
  const icon = (source: ImageSourcePropType | undefined) => (
    <View style={[styles.iconBox, iconStyle]}>
      <Image source={source} resizeMode="contain" style={styles.icon} />
    </View>
  );
  // Later styles win, so a button that is both selected and disabled looks disabled, and the
  // parent's `style` overrides both.
  return (
    <TouchableOpacity
      accessibilityRole="radio"
      accessibilityLabel={buttonText}
      aria-checked={isSelected}
      activeOpacity={0.7}
      disabled={disabled}
      onPress={onSelect}
      style={[styles.button, isSelected && styles.selected, disabled && styles.disabled, style]}
    >
      {left && iconImage !== undefined && icon(disabled ? disableIconImage : iconImage)}
      <Text
        numberOfLines={1}
        adjustsFontSizeToFit
        style={[styles.label, disabled && styles.disabledLabel, textStyle]}
      >
        {buttonText}
      </Text>
      {right && iconImage !== undefined && icon(isSelected ? activeIconImage : iconImage)}
    </TouchableOpacity>
  );
}

/**
 * The label's `flex: 1` takes the width that the icon leaves, which pushes an icon after it to the
 * far edge. A long address shrinks within that width, as it is held to one line.
 */
const createStyles = ({ fonts, spacing }: Theme) =>
  StyleSheet.create({
    button: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: spacing.double,
      width: '100%',
      minHeight: 72,
      paddingHorizontal: spacing.double,
      borderRadius: 20,
      backgroundColor: colorPalette.contactPink,
    },
    selected: { backgroundColor: colorPalette.valmoraGold },
    disabled: { backgroundColor: colorPalette.contactGrey },
    iconBox: { width: 40, height: 40 },
    icon: { width: '100%', height: '100%' },
    label: { ...fonts.mediumBold, flex: 1 },
    disabledLabel: { color: colorPalette.subHeaderColor },
  });
