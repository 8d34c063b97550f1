/*
 * Shows the price part of the checkout: a row for each cart line, the grand total, and below it
 * the notices for the kinds of product in the cart. It holds no state; rows, totals and notices
 * are worked out from the groups again on each render. The rows carry the currency of their own
 * line, while the currency prop labels only the money part of the grand total.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { BulletLine } from '../../../components/layout/BulletLine';
import { fontBook } from '../../../theme/styleTables';
import { useThemeAwareObject } from '../../../theme/ThemeProvider';
import type { Theme } from '../../../theme/theme';
import { automationId } from '../../../utils/automationId';
import { toAmountText } from '../../../utils/money/amounts';
import {
  calculateCartPayableCashAndVP,
  type Group,
  noticesOf,
  renderTotalCheckOutPrice,
} from '../cartTotals';

const idOf = (element: string) => automationId(`HotelSummaryView.${element}`);

/**
 * A group needs at least one line, because the notices are looked up by the product id of its
 * first one.
 */
type CheckoutTotalsProps = { groups: Group[]; currency: string };

/** What each line costs, the grand total, and what the guest should know before paying. */
export function CheckoutTotals({ groups, currency }: CheckoutTotalsProps) {
  const { t } = useTranslation();
  const styles = useThemeAwareObject(createStyles);
  // With 240 points and 91 in money the total reads "240.00 VP + 91.00 MYR"; when both are zero it
  // is an empty text.
  const { cartSummaryItems, cashTotal, vpTotal } = calculateCartPayableCashAndVP(groups);
  const notices = noticesOf(groups);

  return (
    <View {...idOf('View02')} style={styles.section}>
      <Text {...idOf('Text02')} role="heading" style={fontBook.h2Grey}>
        {t('checkout_text')}
      </Text>
      {cartSummaryItems.map((row, index) => (
        <View key={index} style={styles.row}>
          <Text {...idOf('Text03')} style={styles.label}>
            {row.title}
          </Text>
          <Text {...idOf('Text04')} style={styles.amount}>
            {toAmountText(row.amount)} {row.currency}
          </Text>
        </View>
      ))}
      <View style={[styles.row, styles.total]}>
        <Text {...idOf('Text05')} style={[styles.label, styles.bold]}>
          {t('grand_total')}
        </Text>
        <Text {...idOf('Text06')} style={[styles.amount, styles.bold, styles.grandTotal]}>
          {renderTotalCheckOutPrice(cashTotal, vpTotal, currency)}
        </Text>
      </View>
      {notices.length > 0 && (
        <View {...idOf('View03')} style={styles.notices}>
          <Text style={fontBook.bodyBoldGrey}>{t('checkOutTerms.header')}</Text>
          {notices.map((notice) => (
            <BulletLine key={notice} style={fontBook.bodyRegular}>
              {t(notice)}
            </BulletLine>
          ))}
        </View>
      )}
    </View>
  );
}

/**
 * The label takes the spare width, which pushes the amounts to the right edge. The grand total may
 * shrink, so a long text of points and money wraps instead of running out of the row.
 */
const createStyles = ({ color, spacing }: Theme) =>
  StyleSheet.create({
    section: { gap: spacing.single },
    row: { flexDirection: 'row', alignItems: 'baseline', gap: spacing.double },
    label: { ...fontBook.bodyRegular, flex: 1 },
    amount: { ...fontBook.bodyRegular, textAlign: 'right' },
    total: {
      marginTop: spacing.single,
      paddingTop: spacing.double,
      borderTopWidth: StyleSheet.hairlineWidth,
      borderColor: color.lightGrey,
    },
    bold: fontBook.bodyNewBoldGrey,
    grandTotal: { flexShrink: 1, color: color.primary },
    notices: { gap: spacing.single, marginTop: spacing.double },
  });
