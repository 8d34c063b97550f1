import dayjs from 'dayjs';
import { type ReactNode, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { useTheme } from '../../../theme/ThemeProvider';
import { showAmount } from '../../../utils/money/amounts';
import { DetailRow } from './DetailRow';

/** Date and time of a transaction; the present ones when the casino has told none that can be read. */
function completionTime(text: string | undefined) {
  const told = dayjs(text);
  const time = told.isValid() ? told : dayjs();
  return { date: time.format('DD MMM YYYY'), time: time.format('h:mm a') };
}

interface ReceiptRowsProps {
  referenceNo: string;
  status: string;
  isSuccessful: boolean;
  /** Stands under the status. */
  statusNote?: ReactNode;
  /** Why it failed; left out where there is nothing to explain. */
  reason?: string;
  completedAt?: string;
  amount: number;
  /** Further rows. */
  children?: ReactNode;
}

/** What every receipt of a transfer tells. */
export function ReceiptRows({
  referenceNo,
  status,
  isSuccessful,
  reason,
  amount,
  ...more
}: ReceiptRowsProps) {
  const { t } = useTranslation();
  const { success, primary } = useTheme().theme.color;
  const [{ date, time }] = useState(() => completionTime(more.completedAt));
  return (
    <View style={styles.rows}>
      <DetailRow label={t('trxRefNo')} value={referenceNo} />
      <DetailRow label={t('trxStatus_text')} value={status} color={isSuccessful ? success : primary}>
        {more.statusNote}
      </DetailRow>
      {reason !== undefined && <DetailRow label={t('trxFailedReason')} value={reason} color={primary} />}
      <DetailRow label={t('trxDate')} value={date} />
      <DetailRow label={t('trxTime')} value={time} />
      <DetailRow label={t('trxAmount')} value={showAmount(amount)} color={primary} />
      {more.children}
    </View>
  );
}

const styles = StyleSheet.create({ rows: { flexGrow: 1, alignSelf: 'stretch' } });
