/*
 * Draws one movement as a pressable row, with up to two lines of text at the left and the signed
 * amount above its date at the right. The sign and colour of the amount come from the value
 * through readMovement, while the ground comes from words in the status, so the two don't depend
 * on each other.
 */
import type { ReactNode } from 'react';
import {
  type StyleProp,
  StyleSheet,
  Text,
  type TextProps,
  type TextStyle,
  TouchableOpacity,
  View,
  type ViewStyle,
} from 'react-native';
import { colorPalette } from '../../../theme/styleTables';
import { useThemeAwareObject } from '../../../theme/ThemeProvider';
import type { Theme } from '../../../theme/theme';
import { RESORT_CURRENCY } from '../../../utils/money/currency';
import { readMovement } from './movement';

interface EcashTransactionHistoryTileProps {
  displayName?: string;
  /**
   * An empty text leaves the second line out altogether.
   */
  subtitleName?: string;
  /** Of both lines at the left. */
  displayNameStyle?: StyleProp<TextStyle>;
  /**
   * Goes to both lines at the left. A style given in here is overridden, since the tile sets its
   * own style after it.
   */
  displayNameTextProps?: TextProps;
  /**
   * A minus sign marks money out, in a number as in a text.
   */
  value?: number | string;
  currency?: string;
  /**
   * Shown as it comes, without being parsed.
   */
  date?: string;
  /** Chooses the row's ground. */
  status?: string;
  /** Stands between the texts and the amount. */
  iconButton?: ReactNode;
  onPress?: () => void;
  /**
   * Applied last, so a background given here wins over the one chosen by status.
   */
  tileStyle?: StyleProp<ViewStyle>;
}

/**
 * Matches whole words by case, and 'Pending' goes first: a status holding both 'Pending' and
 * 'Refund' gets the pending ground. Any other status gives undefined, which leaves the row without
 * a ground of its own.
 */
function groundOf(status: string) {
  if (status.includes('Pending')) return colorPalette.pendingText;
  return status.includes('Refund') ? colorPalette.dangerBackground : undefined;
}

/** One movement of the e-cash account. */
export function EcashTransactionHistoryTile({
  displayName = '',
  subtitleName = '',
  displayNameStyle,
  displayNameTextProps,
  value = 0,
  currency = RESORT_CURRENCY,
  date,
  status = '',
  iconButton,
  onPress,
  tileStyle,
}: EcashTransactionHistoryTileProps) {
  const styles = useThemeAwareObject(createStyles);
  // The amount comes back without its sign, so the tile writes one itself. A value of -50 is drawn
  // as "-50" and '100.00' as "+ 100", each followed by a no-break space and the currency, which
  // keeps the two on one line.
  const { isOut, amount } = readMovement(value);
  return (
    <TouchableOpacity
      accessibilityRole="button"
      onPress={onPress}
      style={[styles.tile, { backgroundColor: groundOf(status) }, tileStyle]}
    >
      <View style={styles.row}>
        <View style={styles.names}>
          <Text {...displayNameTextProps} style={[styles.name, displayNameStyle]}>
            {displayName}
          </Text>
          {subtitleName !== '' && (
            <Text
              {...displayNameTextProps}
              style={[
                styles.subtitle,
                `${subtitleName}${status}`.includes('Pending') && styles.pending,
                displayNameStyle,
              ]}
            >
              {subtitleName}
            </Text>
          )}
        </View>
        {iconButton}
        <View style={styles.sum}>
          <Text style={[styles.amount, isOut ? styles.out : styles.in]}>
            {`${isOut ? '-' : '+ '}${amount}\u00a0${currency}`}
          </Text>
          <Text style={styles.date}>{date}</Text>
        </View>
      </View>
      <View style={styles.line} />
    </TouchableOpacity>
  );
}

/**
 * The names keep half of the row's width. The sum takes what is left, so an iconButton narrows the
 * sum and not the names.
 */
const createStyles = ({ color, fonts, spacing }: Theme) =>
  StyleSheet.create({
    tile: { width: '100%', paddingHorizontal: spacing.double, paddingTop: spacing.double },
    row: { flexDirection: 'row', alignItems: 'center' },
    names: { width: '50%', paddingRight: spacing.single },
    name: fonts.mediumBold,
    subtitle: { ...fonts.smallRegular, color: 'black' },
    pending: { color: color.primary },
    sum: { flex: 1, alignItems: 'flex-end' },
    amount: { ...fonts.mediumBold, textAlign: 'right' },
    in: { color: color.success },
    out: { color: colorPalette.valmoraRed },
    date: { ...fonts.smallRegular, fontSize: 13, color: color.quietText, textAlign: 'right' },
    line: {
      alignSelf: 'center',
      width: '60%',
      marginTop: spacing.double,
      borderBottomWidth: StyleSheet.hairlineWidth,
      borderBottomColor: color.darkGrey,
    },
  });
