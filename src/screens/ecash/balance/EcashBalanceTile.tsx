/*
 * Draws one row with a label, an optional button and an amount pushed to the right edge. The
 * caller's styles are laid over the theme's, so the same tile serves for a total, its parts and
 * coloured notices.
 */
import type { ReactNode } from 'react';
import {
  type StyleProp,
  StyleSheet,
  Text,
  type TextProps,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { useThemeAwareObject } from '../../../theme/ThemeProvider';
import type { Theme } from '../../../theme/theme';
import { showAmount } from '../../../utils/money/amounts';

interface EcashBalanceTileProps {
  displayName: string;
  displayNameStyle?: StyleProp<TextStyle>;
  /**
   * Spread before the style prop, so it can replace the font scaling limit of 1.3, but not the
   * label's style.
   */
  displayNameTextProps?: TextProps;
  value: number | string;
  currency?: string;
  /** Of the label and the amount. */
  color?: string;
  backgroundColor?: string;
  /** Stands between the label and the amount. */
  iconButton?: ReactNode;
  /**
   * Comes last in the style list, so it wins over backgroundColor and the full width.
   */
  tileStyle?: StyleProp<ViewStyle>;
}

/** One amount with its label. */
export function EcashBalanceTile({
  displayName,
  displayNameStyle,
  displayNameTextProps,
  value,
  currency,
  color,
  backgroundColor,
  iconButton,
  tileStyle,
}: EcashBalanceTileProps) {
  const styles = useThemeAwareObject(createStyles);
  // Without a color this is false, which React Native skips in a style list, and the theme's
  // colour stays.
  const coloured = color !== undefined && { color };
  return (
    <View style={[styles.tile, { backgroundColor }, tileStyle]}>
      <Text
        maxFontSizeMultiplier={1.3}
        {...displayNameTextProps}
        style={[styles.label, coloured, displayNameStyle]}
      >
        {displayName}
      </Text>
      {iconButton}
      <Text maxFontSizeMultiplier={1.3} style={[styles.amount, coloured]}>
        {showAmount(value)}
        {!!currency && `\u00a0${currency}`}
      </Text>
    </View>
  );
}

const createStyles = ({ fonts, spacing }: Theme) =>
  StyleSheet.create({
    tile: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: spacing.double,
      width: '100%',
      minHeight: 56,
      paddingVertical: spacing.single,
      paddingHorizontal: spacing.double,
    },
    label: { ...fonts.mediumRegular, flexShrink: 1 },
    amount: { ...fonts.largeBold, flexGrow: 1, textAlign: 'right' },
  });
