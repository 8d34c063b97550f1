/*
 * Shows the outcome of a float top-up from the route's parameters alone, with no request of its
 * own. receiptOf turns the casino's status and the fact of payment into flags and translation
 * keys, and the screen turns these into the title, the message and the rows. The flags also switch
 * on the extras: a note while verification is open, and a reason when the casino reports a
 * failure.
 */
import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ActionButtonV2 } from '../../../components/buttons/ActionButtonV2';
import { InfoPopover } from '../../../components/dialogs/InfoPopover';
import { goBack } from '../../../navigation/goTo';
import { useParams } from '../../../navigation/useParams';
import { useThemeAwareObject } from '../../../theme/ThemeProvider';
import type { Theme } from '../../../theme/theme';
import { automationId } from '../../../utils/automationId';
import { ReceiptRows } from '../receipt/ReceiptRows';
import { receiptOf } from './receipt';

/** What became of a float top-up. */
export function EcashReceiptScreen() {
  const { t } = useTranslation();
  const styles = useThemeAwareObject(createStyles);
  // Added to the padding, so the content clears the edges of the screen while the white page runs
  // beneath them: a top inset of 44 gives 68.
  const { top, bottom } = useSafeAreaInsets();
  // isPaid is needed beside the status: a paid top-up with no status is called unconfirmed, not
  // unsuccessful.
  const { result, amount, referenceNo, isPaid, error = '' } = useParams('ecash-receipt-screen');
  // Status 2 gives isSuccessful true with isVerified false, so the receipt shows a success and the
  // verification note together. Status 0 sets hasReason, without which error is not shown even if
  // the route carries one.
  const { isSuccessful, isVerified, hasReason, label, message } = receiptOf(result.status, isPaid);
  // Translated once for both the title and the status row, so that they can't differ.
  const status = t(label);

  return (
    <ScrollView
      {...automationId('CollapsableNavbar.index')}
      style={styles.page}
      contentContainerStyle={[styles.content, { paddingTop: top + 24, paddingBottom: bottom + 24 }]}
    >
      <Text role="heading" style={styles.title}>
        {`${t('ecash.trxTransferLabel')}${status}`}
      </Text>
      <Text style={styles.message}>{t(message)}</Text>
      <ReceiptRows
        referenceNo={referenceNo}
        status={status}
        isSuccessful={isSuccessful}
        statusNote={
          !isVerified && (
            <View style={styles.verification}>
              <InfoPopover label={t('ecash.verificationRequiredLabel')}>
                <Text style={styles.info}>
                  {`${t('ecash.verificationInProgress')}\n\n${t('ecash.verificationInfo')}\n\n${t('ecash.otherwiseRefund')}`}
                </Text>
              </InfoPopover>
              <Text style={styles.required}>{t('ecash.verificationRequiredLabel')}</Text>
            </View>
          )
        }
        reason={hasReason ? error : undefined}
        completedAt={result.paymentCompletedTime}
        amount={amount}
      />
      <ActionButtonV2
        {...automationId('TransportBookingLandingView')}
        buttonText={t('ok_text')}
        onPress={goBack}
      />
    </ScrollView>
  );
}

const createStyles = ({ color, fonts, spacing }: Theme) =>
  StyleSheet.create({
    page: { flex: 1, backgroundColor: color.white },
    content: { flexGrow: 1, alignItems: 'center', gap: spacing.wide, paddingHorizontal: spacing.wide },
    title: { ...fonts.largeBold, fontSize: 23, lineHeight: 28, textAlign: 'center' },
    message: {
      ...fonts.mediumRegular,
      alignSelf: 'stretch',
      padding: spacing.double,
      borderRadius: 4,
      backgroundColor: color.warning,
      textAlign: 'center',
    },
    verification: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'flex-end',
      gap: spacing.single,
    },
    required: { ...fonts.smallRegular, flexShrink: 1, color: color.primary },
    info: fonts.smallRegular,
  });
