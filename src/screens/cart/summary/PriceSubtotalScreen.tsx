/*
 * Lists the price of each night of one room and the subtotal beneath, as a popup page. Everything
 * it shows except the currency comes ready from the route's parameters; nothing is fetched or
 * added up here. One helper draws both the nightly prices and the subtotal, so amounts and
 * currency look alike in each row.
 */
import { useNavigation } from '@react-navigation/native';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { CollapsableNavbar } from '../../../components/frames/CollapsableNavbar';
import { PageTopNavigation } from '../../../components/frames/PageTopNavigation';
import { useParams } from '../../../navigation/useParams';
import { useAppSelector } from '../../../store/hooks';
import { fontBook } from '../../../theme/styleTables';
import { useThemeAwareObject } from '../../../theme/ThemeProvider';
import type { Theme } from '../../../theme/theme';
import { automationId } from '../../../utils/automationId';
import { cashCurrencyOf, POINTS } from '../../../utils/money/currency';
import { subTotalRow } from '../cards/CartCard';

/** What each night of a room costs. */
export function PriceSubtotalScreen() {
  const { t } = useTranslation();
  const styles = useThemeAwareObject(createStyles);
  const navigation = useNavigation();
  // The subtotal is taken as the opener passed it, so the opener must keep it in step with
  // `daysValue`.
  const { title, roomName, daysValue, subTotal, currency } = useParams('price-subtotal-tab');
  const dccode = useAppSelector(({ home }) => home.dccode);
  // Points keep their own label; with any other value, the label comes from the `dccode` in the
  // store and not from the parameter.
  const shownCurrency = currency === POINTS ? POINTS : cashCurrencyOf(dccode);

  // Nesting the currency inside the amount's `Text` lets both wrap as one run of text, while the
  // currency has its own lighter style.
  const price = (amount: string | number) => (
    <Text {...automationId('PriceSubtotalView.Text03')} style={styles.price}>
      {amount}
      <Text style={fontBook.bodyNewLightGrey}> {shownCurrency}</Text>
    </Text>
  );

  // A line is drawn under each night but the last: with three nights, indexes 0 and 1 are below 2
  // and index 2 is not. The subtotal row takes its extra style from the cart card.
  return (
    <CollapsableNavbar
      showInitialAnimation
      headerElm={PageTopNavigation}
      headerHeight={70}
      headerProps={{ label: t('subtotal_text'), navigation, backButton: false, popup: true }}
    >
      <View {...automationId('PriceSubtotalView.View01')} style={styles.content}>
        <Text {...automationId('PriceSubtotalView.Text01')} role="heading" style={styles.title}>
          {`${title}-${roomName}`}
        </Text>
        {daysValue.map((night, index) => (
          <View key={index} style={[styles.row, index < daysValue.length - 1 && styles.line]}>
            <Text {...automationId('PriceSubtotalView.Text02')} style={fontBook.bodyNewLightGrey}>
              {night.dataVal}
            </Text>
            {price(night.price)}
          </View>
        ))}
        <View style={[styles.row, subTotalRow]}>
          <Text style={fontBook.bodyNewLightGrey}>{t('subtotal_text')}</Text>
          {price(subTotal)}
        </View>
      </View>
    </CollapsableNavbar>
  );
}

/**
 * `flexShrink` lets a long price wrap within its row instead of pushing past the edge.
 */
const createStyles = ({ color, spacing }: Theme) =>
  StyleSheet.create({
    content: { padding: spacing.double },
    title: { ...fontBook.h2Grey, marginVertical: spacing.double },
    row: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      minHeight: 44,
      paddingHorizontal: spacing.single,
    },
    line: { borderBottomWidth: StyleSheet.hairlineWidth, borderColor: color.lightGrey },
    price: { ...fontBook.bodyNewBoldGrey, flexShrink: 1, textAlign: 'right' },
  });
