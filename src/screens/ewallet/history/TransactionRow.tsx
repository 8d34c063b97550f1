/*
 * Draws one transaction of the history: name and time on the left, its amounts on the right. What
 * the texts say is worked out by tellTransaction, so this component decides only on looks.
 */
import { StyleSheet, Text, View } from 'react-native';
import type { EwalletTransaction } from '../../../services/wallet/client';
import { useThemeAwareObject } from '../../../theme/ThemeProvider';
import type { Theme } from '../../../theme/theme';
import { tellTransaction } from './transactionRows';

export function TransactionRow({ transaction }: { transaction: EwalletTransaction }) {
  const styles = useThemeAwareObject(createStyles);
  // One transaction can have several amounts, each on a line of its own and each with its own sign
  // of being income.
  const { name, time, amounts } = tellTransaction(transaction);
  return (
    <View style={styles.row}>
      <View style={styles.left}>
        <Text style={styles.name}>{name}</Text>
        <Text style={styles.time}>{time}</Text>
      </View>
      <View>
        {amounts.map(({ isIncome, text }, index) => (
          <Text key={index} style={[styles.amount, isIncome && styles.income]}>
            {text}
          </Text>
        ))}
      </View>
    </View>
  );
}

/**
 * The left side takes the width that the amounts leave, so a long name wraps and doesn't push them
 * out. Income must follow amount in the style array, since it replaces only the colour.
 */
const createStyles = ({ color, fonts, spacing }: Theme) =>
  StyleSheet.create({
    row: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: spacing.double,
      paddingVertical: spacing.double,
      paddingHorizontal: spacing.wide,
      borderBottomWidth: StyleSheet.hairlineWidth,
      borderBottomColor: color.lightGrey,
    },
    left: { flex: 1, gap: 2 },
    name: fonts.mediumRegular,
    time: { ...fonts.smallRegular, color: color.quietText },
    amount: { ...fonts.mediumBoldPrimary, textAlign: 'right' },
    income: { color: color.success },
  });
