/*
 * Lays out a history row as a receipt inside a dialog, with a button that shares it and one that
 * closes it. The row's raw texts pass through readMovement, readMoment and readPlace before they
 * become labelled lines. A ref marks the part to be shared, so the dialog's buttons stay out of
 * the picture.
 */
import { useRef } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { ActionButtonV2 } from '../../../components/buttons/ActionButtonV2';
import { DialogCard } from '../../../components/dialogs/DialogCard';
import { Divider } from '../../../components/layout/Divider';
import { shareReceipt } from '../../../services/shareReceipt';
import { colorPalette } from '../../../theme/styleTables';
import { useThemeAwareObject } from '../../../theme/ThemeProvider';
import type { Theme } from '../../../theme/theme';
import { RESORT_CURRENCY } from '../../../utils/money/currency';
import type { EcashHistoryRow } from '../api';
import { readMoment, readMovement, readPlace } from './movement';

interface ReceiptDialogProps {
  row: EcashHistoryRow;
  /**
   * Called by the close button and by the dialog's own cancel alike. The owner must then stop
   * rendering the dialog, which keeps no open state itself.
   */
  onClose: () => void;
}

/** A movement as a receipt, which can be shared as a picture. */
export function ReceiptDialog({ row, onClose }: ReceiptDialogProps) {
  const { t } = useTranslation();
  const styles = useThemeAwareObject(createStyles);
  // Points at the receipt's native view for shareReceipt. That view is marked collapsable={false},
  // because Android may otherwise flatten it away and leave nothing to capture.
  const receipt = useRef<View>(null);
  const { isOut, amount } = readMovement(row.topupAmount);
  // '05 Sep 2026, 9:05PM' gives the lines '05 Sep 2026' and '9:05pm'. A text that can't be read
  // stands whole in the date line, and the time line stays empty.
  const { date, time } = readMoment(row.transactionDatetime);
  // Pairs of label and value. The label is also the React key, so no two lines may share one. A
  // missing value is drawn as empty text after the colon. The location line is dropped for an
  // empty text, but a row without any locationArea keeps it with nothing after the colon.
  const lines = [
    [t('trxRefNo'), row.trxid],
    [t('amountLabel'), `${amount} ${RESORT_CURRENCY}`],
    [t('statusLabel'), row.trxStatus],
    [t('typeLabel'), row.transactionType],
    [t('dateLabel'), date],
    [t('timeLabel'), time],
    ...(row.locationArea === '' ? [] : [[t('locationLabel'), readPlace(row.locationArea)]]),
  ];

  return (
    <DialogCard
      onCancel={onClose}
      buttons={
        <>
          <ActionButtonV2
            buttonText={t('shareReceipt')}
            onPress={() => shareReceipt(receipt)}
            buttonStyle={styles.button}
          />
          <ActionButtonV2
            outline
            buttonText={t('ecash.prompt.closeLabel')}
            onPress={onClose}
            buttonStyle={styles.button}
          />
        </>
      }
    >
      <View ref={receipt} collapsable={false} style={styles.receipt}>
        <View style={styles.top}>
          <Text style={styles.type}>{row.transactionType}</Text>
          <View style={styles.sum}>
            <Text style={[styles.amount, isOut && styles.out]}>
              {`${isOut ? '-' : '+'}${amount}\u00a0${RESORT_CURRENCY}`}
            </Text>
            <Text style={styles.date}>{row.transactionDatetime}</Text>
          </View>
        </View>
        <Divider />
        <Divider />
        {lines.map(([label, value = '']) => (
          <View key={label} style={styles.line}>
            <Text style={styles.label}>{label}</Text>
            <Text style={styles.value}>{`: ${value}`}</Text>
          </View>
        ))}
      </View>
    </DialogCard>
  );
}

/**
 * The receipt has padding and a white ground of its own, since the shared picture doesn't include
 * the dialog around it.
 */
const createStyles = ({ color, fonts, spacing }: Theme) =>
  StyleSheet.create({
    receipt: { gap: spacing.single, padding: spacing.single, backgroundColor: color.white },
    top: { flexDirection: 'row', justifyContent: 'space-between', gap: spacing.single },
    type: { ...fonts.mediumBold, flexShrink: 1 },
    sum: { alignItems: 'flex-end' },
    amount: { ...fonts.mediumBold, color: color.success },
    out: { color: colorPalette.valmoraRed },
    date: { ...fonts.smallRegular, fontSize: 13, color: color.quietText },
    line: { flexDirection: 'row', gap: spacing.single },
    label: { ...fonts.smallRegular, flex: 1 },
    value: { ...fonts.smallRegular, flex: 1.2 },
    button: { marginVertical: 0 },
  });
