/*
 * Draws a transaction's receipt and words its title, status and notice. The record from
 * readReceipt carries an outcome of success, open or failure, and that one value picks the wording
 * in WORDS, the notice and the colour of the status row. titleOf is exported because useReceipt
 * heads its system message with the same words. The receipt keeps no state of its own, and its ref
 * reaches the outer view.
 */
import type { TFunction } from 'i18next';
import type { Ref } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, type TextStyle, View } from 'react-native';
import { SpokenText } from '../../../components/layout/SpokenText';
import type { TextKey } from '../../../i18n/textKeys';
import { useThemeAwareObject } from '../../../theme/ThemeProvider';
import type { Theme } from '../../../theme/theme';
import type { ReceiptRecord } from './readReceipt';

/**
 * Keyed by the outcomes that readReceipt gives. A new outcome needs an entry here and a style of
 * the same name in createStyles.
 */
const WORDS = {
  success: { title: 'receipt_success', status: 'success_text' },
  open: { title: 'ewallet.in_process', status: 'ewallet.in_process' },
  failure: { title: 'receipt_unsuccess', status: 'failed_text' },
} as const;

/**
 * A failed QUICKPAY joins the texts of receipt_quick_pay and receipt_unsuccess with a space.
 */
export const titleOf = ({ title, outcome }: ReceiptRecord, t: TFunction) =>
  `${t(title)} ${t(WORDS[outcome].title)}`;

/** What is shared as a picture: the receipt without the page around it. */
export function Receipt({ receipt, ref }: { receipt: ReceiptRecord; ref: Ref<View> }) {
  const { t } = useTranslation();
  const styles = useThemeAwareObject(createStyles);
  const { outcome, reason } = receipt;
  const words = WORDS[outcome];

  // Without collapsable={false}, Android may flatten this view away and leave the ref with nothing
  // to picture. The reason is made a boolean first, since && would otherwise put a bare empty
  // string outside a Text, which React Native doesn't allow.
  return (
    <View ref={ref} collapsable={false} style={styles.receipt}>
      <Text role="heading" style={styles.title}>
        {titleOf(receipt, t)}
      </Text>
      {outcome !== 'success' && (
        <View style={styles.notice}>
          <SpokenText role="alert" style={styles.noticeText}>
            {t(noticeOf(receipt)).trim()}
          </SpokenText>
        </View>
      )}
      <Row label="trxRefNo" values={[receipt.reference, receipt.secondReference]} />
      <Row label="trxStatus_text" values={[t(words.status)]} style={styles[outcome]} />
      {!!reason && <Row label="trxFailedReason" values={[reason]} style={styles.failure} />}
      <Row label="trxDate" values={[receipt.date]} />
      <Row label="trxTime" values={[receipt.time]} />
      <Row label="trxAmount" values={[receipt.amount]} style={styles.failure} />
    </View>
  );
}

/**
 * Asked only when the outcome isn't success, so whatever is left after open is a failure.
 */
function noticeOf({ outcome, isWithdrawal }: ReceiptRecord): TextKey {
  if (outcome === 'open') return 'ewallet.in_process_message';
  return isWithdrawal ? 'attemptFailed' : 'ewallet_fail_message_tranfer';
}

interface RowProps {
  label: TextKey;
  values: (string | undefined)[];
  style?: TextStyle;
}

/**
 * Leaves out undefined and empty values, so a failed QUICKPAY shows its first reference alone. A
 * value is also its own React key, so the values of one row have to differ.
 */
function Row({ label, values, style }: RowProps) {
  const { t } = useTranslation();
  const styles = useThemeAwareObject(createStyles);
  return (
    <View style={styles.row}>
      <Text style={styles.label}>{t(label)}</Text>
      {values.filter(Boolean).map((value) => (
        <Text key={value} selectable style={[styles.value, style]}>
          {value}
        </Text>
      ))}
    </View>
  );
}

/**
 * The status row looks up success, open and failure by the outcome's name. The amount wears the
 * failure style whatever the outcome.
 */
const createStyles = ({ color, fonts, spacing }: Theme) =>
  StyleSheet.create({
    receipt: { gap: spacing.double, padding: spacing.wide, backgroundColor: color.background },
    title: fonts.xlargeBold,
    notice: { padding: spacing.double, borderRadius: 8, backgroundColor: color.warning },
    noticeText: fonts.mediumRegular,
    row: { gap: 4, paddingBottom: spacing.single, borderBottomWidth: 1, borderBottomColor: color.lightGrey },
    label: { ...fonts.smallRegular, color: color.quietText },
    value: fonts.mediumBold,
    success: { color: color.success },
    open: { color: color.darkGrey },
    failure: { color: color.primary },
  });
