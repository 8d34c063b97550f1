/*
 * Shows the member's e-cash movements as a list of tiles, and a pressed one as a receipt above it.
 * useHistory loads the rows when the screen appears, and its status decides whether the loader,
 * the retry notice or the list is drawn. The retry notice calls the same load again.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text } from 'react-native';
import { LoaderV2 } from '../../../components/layout/LoaderV2';
import { RetryNotice } from '../../../components/layout/RetryNotice';
import { useThemeAwareObject } from '../../../theme/ThemeProvider';
import type { Theme } from '../../../theme/theme';
import type { EcashHistoryRow } from '../api';
import { EcashPage } from '../EcashPage';
import { EcashTransactionHistoryTile } from './EcashTransactionHistoryTile';
import { ReceiptDialog } from './ReceiptDialog';
import { useHistory } from './useHistory';

/** The latest movements of the e-cash account. */
export function ECashTransactionHistoryScreen() {
  const { t } = useTranslation();
  const styles = useThemeAwareObject(createStyles);
  // Rows are drawn under 'ready' alone, so those of an earlier load stay hidden while a new one
  // runs. An empty history is 'ready' too and shows just the note.
  const { status, rows, load } = useHistory();
  // Holds the row itself, not its place in the list, and undefined means that no receipt is open.
  const [shownRow, setShownRow] = useState<EcashHistoryRow>();

  return (
    <EcashPage title={t('accountCard.transactionHistory')}>
      {status === 'loading' && <LoaderV2 />}
      {status === 'refused' && <RetryNotice onRetry={() => void load()} />}
      {status === 'ready' && (
        <>
          {rows.map((row, index) => (
            <EcashTransactionHistoryTile
              key={row.trxid ?? index}
              displayName={row.trxStatus}
              subtitleName={row.trxStatus?.includes('Pending') ? `(${t('ecash.pendingVerification')})` : ''}
              displayNameTextProps={{ numberOfLines: 2, ellipsizeMode: 'tail' }}
              value={row.topupAmount}
              date={row.transactionDatetime}
              status={row.trxStatus}
              onPress={() => setShownRow(row)}
            />
          ))}
          <Text style={styles.note}>{`${t('ecash.history_text1')}\n${t('ecash.history_text2')}`}</Text>
        </>
      )}
      {shownRow && <ReceiptDialog row={shownRow} onClose={() => setShownRow(undefined)} />}
    </EcashPage>
  );
}

/**
 * The note is drawn after the last tile and scrolls or stands with the list's content.
 */
const createStyles = ({ color, fonts, spacing }: Theme) =>
  StyleSheet.create({
    note: { ...fonts.smallRegular, padding: spacing.wide, color: color.quietText, textAlign: 'center' },
  });
