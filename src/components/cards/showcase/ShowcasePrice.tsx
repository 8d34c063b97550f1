/*
 * Writes the price line of a hotel or a ticket. The raw prices go through `hotelRates` or
 * `ticketPrice`, which decide whether there is a line at all and return the amounts as text; the
 * components then add separators, units and translated words. The hotel line also reads the
 * currency chosen in the store, whereas the ticket line relies on its props alone.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { useAppSelector } from '../../../store/hooks';
import { fontBook } from '../../../theme/styleTables';
import { componentLabelID } from '../../../utils/automationId';
import { cashCurrencyOf, POINTS } from '../../../utils/money/currency';
import { commaFunction } from '../../../utils/text/numbers';
import { hotelRates, type Price, ticketPrice } from './prices';

interface HotelPriceProps {
  priceInCurrency?: Price;
  priceInVP?: Price;
  /**
   * Unit for the cash rate in place of the store's currency. It is ignored while the store's
   * choice is points.
   */
  overrideDCCode?: string;
}

interface TicketPriceProps {
  priceInCurrency?: Price;
  productDcCode?: string;
}

const idOf = (element: string) => componentLabelID(['ShowcaseCard', element]);

/** The texts bring blanks of their own, some of them two in a row. */
const join = (...texts: string[]) => `${texts.join('').replace(/ +/g, ' ').trim()} `;

/** The closing word never stands on a line of its own. */
const besidePrice = (ending: string) => ending.replace(/^ /, '\u00a0');

/** The lowest cash and points rates of a hotel's rooms. */
export function HotelPrice({ priceInCurrency, priceInVP, overrideDCCode }: HotelPriceProps) {
  // The hooks run before the early returns, because their order must be the same in each render.
  const { t } = useTranslation();
  const dccode = useAppSelector((state) => state.home.dccode);
  const rates = hotelRates(priceInCurrency, priceInVP);
  if (!rates) return null;

  // Prices of -1 and -1 arrive here as a record with both rates undefined, which reads as sold
  // out. A rate of 0 is the text '0.00' and still counts as a price.
  const { cash, points } = rates;
  if (cash === undefined && points === undefined) {
    return (
      <Text {...idOf('TextSoldOut')} style={[styles.line, styles.price]}>
        {t('sold_out')}
      </Text>
    );
  }
  // With points chosen, or with an empty override, the unit comes from `cashCurrencyOf`. The
  // override never touches the points rate, whose unit is fixed.
  const unit = (dccode !== POINTS && overrideDCCode) || cashCurrencyOf(dccode);
  return (
    <View {...idOf('ContainerPricing')}>
      <Text {...idOf('WrapperPricing')} style={styles.line}>
        <Text {...idOf('TextFrom')}>{join(t('rooms_text'), t('from_text'))}</Text>
        {cash !== undefined && (
          <Text {...idOf('WrapperCashRate')} style={styles.price}>
            <Text {...idOf('TextCashRate')}>{commaFunction(cash)}</Text>
            <Text {...idOf('TextCashRateUnit')}>{`\u00a0${unit}`}</Text>
            {points !== undefined && ' /\u00a0'}
          </Text>
        )}
        {points !== undefined && (
          <Text {...idOf('WrapperVpRate')} style={styles.price}>
            <Text {...idOf('TextVpPrice')}>{commaFunction(points)}</Text>
            <Text {...idOf('TextVpRateUnit')}>{'\u00a0VP'}</Text>
          </Text>
        )}
        <Text {...idOf('TextEnd')}>{besidePrice(t('price_ending_text'))}</Text>
      </Text>
    </View>
  );
}

/** The lowest cash price of a ticket. Its parts carry the ids of the points rate. */
export function TicketPrice({ priceInCurrency, productDcCode }: TicketPriceProps) {
  // Unlike a hotel, a ticket has no sold-out text: a price of -1 is written as -1.00.
  const { t } = useTranslation();
  const price = ticketPrice(priceInCurrency);
  // Compares with null, so a price of 0 still gets its line, as 0.00.
  if (price === null) return null;
  return (
    <Text {...idOf('WrapperPricing')} style={styles.line}>
      <Text {...idOf('TextFrom')}>{join(t('ticket_text'), t('from_text'))}</Text>
      <Text {...idOf('WrapperVpRate')} style={styles.price}>
        <Text {...idOf('TextVpPrice')}>{commaFunction(price)}</Text>
        {!!productDcCode && <Text {...idOf('TextVpRateUnit')}>{`\u00a0${productDcCode}`}</Text>}
      </Text>
      <Text {...idOf('TextEnd')}>{besidePrice(t('price_ending_text'))}</Text>
    </Text>
  );
}

const styles = StyleSheet.create({
  line: { ...fontBook.bodyLight, marginTop: 12 },
  price: fontBook.bodyBoldRed,
});
