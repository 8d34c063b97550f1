/*
 * Draws the charges of a check-in with their prices in ringgit and points, and the total below.
 * The lines and totals come ready from the summary. The two taxes are read from the check-in data
 * instead, because chargeLines leaves them out although totalsOf counts them. Every entry ends up
 * in a Row, the taxes by way of Tax.
 */
import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { Divider } from '../../../components/layout/Divider';
import type { HotelTaxItem } from '../../../store/checkinRecords';
import { useThemeAwareObject } from '../../../theme/ThemeProvider';
import type { Theme } from '../../../theme/theme';
import { CheckinCard } from '../CheckinCard';
import { ExplainedTitle } from '../ExplainedTitle';
import { priceText, totalText } from './charges';
import type { Summary } from './useSummary';

/** What has to be paid, line by line. */
export function ChargeCard({ summary: { checkin, lines, totals } }: { summary: Summary }) {
  const { t } = useTranslation();
  const styles = useThemeAwareObject(createStyles);
  // The lines have no id, so their index is the key. A title with a key, such as early_check_in,
  // is translated, while a plain string is shown as it is. The divider needs something above it:
  // when there are no lines, a total above 0 comes from the taxes.
  return (
    <CheckinCard>
      {lines.map(({ title, price, points }, index) => (
        <Row
          key={index}
          title={<Text style={styles.title}>{typeof title === 'string' ? title : t(title.key)}</Text>}
          price={priceText(price, points)}
        />
      ))}
      <Tax
        tax={checkin.sustainabilityChargeInfo}
        title={t('sustainability_charge_text')}
        about={t('tax_sc_caption')}
      />
      <Tax tax={checkin.tourismTaxInfo} title={t('tourismtax_text')} about={t('tourism_tax_text')} />
      {(lines.length > 0 || totals.totalPayment > 0) && <Divider />}
      <Row title={<Text style={styles.total}>{t('total_text')}</Text>} price={totalText(totals)} isTotal />
    </CheckinCard>
  );
}

interface RowProps {
  /**
   * A node and not just text, because a tax passes a title with an explanation attached. The
   * caller styles it; isTotal affects the price alone.
   */
  title: ReactNode;
  price: string;
  isTotal?: boolean;
}

function Row({ title, price, isTotal = false }: RowProps) {
  const styles = useThemeAwareObject(createStyles);
  return (
    <View style={styles.row}>
      <View style={styles.titleBox}>{title}</View>
      <Text style={[styles.price, isTotal && styles.total]}>{price}</Text>
    </View>
  );
}

interface TaxProps {
  tax: HotelTaxItem | null;
  title: string;
  /** Why it is asked for. */
  about: string;
}

function Tax({ tax, title, about }: TaxProps) {
  const styles = useThemeAwareObject(createStyles);
  // The negated test also catches an amount that isn't a number: NaN > 0 is false, so nothing is
  // drawn, whereas a test for <= 0 would let NaN through. '0.00' is left out as well.
  if (!tax || !(Number(tax.TotalAmount) > 0)) return null;
  return (
    <Row
      title={
        <ExplainedTitle title={title} titleStyle={styles.title}>
          {about}
        </ExplainedTitle>
      }
      price={priceText(tax.TotalAmount, tax.TotalVpAmount)}
    />
  );
}

const createStyles = ({ fonts, spacing }: Theme) =>
  StyleSheet.create({
    row: {
      flexDirection: 'row',
      flexWrap: 'wrap',
      alignItems: 'center',
      gap: spacing.double,
    },
    // In large text the price stands below a title that would find too little room beside it.
    titleBox: { flex: 1, alignItems: 'flex-start', minWidth: '35%' },
    title: fonts.mediumRegular,
    price: { ...fonts.mediumRegular, marginLeft: 'auto', textAlign: 'right' },
    total: fonts.mediumBold,
  });
