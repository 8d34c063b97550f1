/*
 * Lists the staying guests, the rows of charges and the total. It adds nothing up: the rows come
 * ready from `summaryRows` and the totals from the caller, and `priceText` and `totalText` form
 * the texts.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { Divider } from '../../../components/layout/Divider';
import type { CheckinGuest } from '../../../store/checkinRecords';
import { useThemeAwareObject } from '../../../theme/ThemeProvider';
import type { Theme } from '../../../theme/theme';
import { LabelledValue } from '../LabelledValue';
import { priceText, totalText } from '../summary/charges';
import type { CheckinSummaryItem } from './summaryRows';

interface SummaryTableProps {
  guests: readonly CheckinGuest[];
  /**
   * A row's title is both its translation key and its React key, so no two rows may share one.
   */
  rows: readonly CheckinSummaryItem[];
  /**
   * Shown as passed and not compared with the rows, so the caller has to keep the two in step.
   */
  totals: { totalPayment: number; totalVp: number };
}

/** The guests, the charges and their sum. */
export function SummaryTable({ guests, rows, totals }: SummaryTableProps) {
  const { t } = useTranslation();
  const styles = useThemeAwareObject(createStyles);
  // Without guests their heading goes too, and without rows the total does, so a stay free of
  // charges shows no sum of zero.
  return (
    <>
      {guests.length > 0 && <Text style={styles.heading}>{t('staying_guest')}</Text>}
      {guests.map(({ first_name, last_name }, index) => (
        <LabelledValue
          key={index}
          label={`${t('guest_text')} ${index + 1}`}
          value={`${first_name} ${last_name}`}
        />
      ))}
      {rows.map(({ title, content, price, vp }) => (
        <View key={title} style={styles.item}>
          <View style={styles.row}>
            <Text style={styles.text}>{t(title)}</Text>
            <Text style={styles.text}>{priceText(price, vp)}</Text>
          </View>
          {!!content && <Text style={styles.content}>{content}</Text>}
          <Divider />
        </View>
      ))}
      {rows.length > 0 && (
        <View style={styles.row}>
          <Text style={styles.heading}>{t('total_text')}</Text>
          <Text style={styles.heading}>{totalText(totals)}</Text>
        </View>
      )}
    </>
  );
}

/**
 * React Native doesn't shrink a row's children by default; `flexShrink` lets a long title wrap
 * beside its price.
 */
const createStyles = ({ color, fonts, spacing }: Theme) =>
  StyleSheet.create({
    item: { gap: spacing.single },
    row: { flexDirection: 'row', justifyContent: 'space-between', gap: spacing.double },
    heading: fonts.mediumBold,
    text: { ...fonts.mediumRegular, flexShrink: 1 },
    content: { ...fonts.smallRegular, color: color.quietText },
  });
