import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ActionButtonV2 } from '../../../components/buttons/ActionButtonV2';
import { InfoPopover } from '../../../components/dialogs/InfoPopover';
import { goBack } from '../../../navigation/goTo';
import { useParams } from '../../../navigation/useParams';
import { colorPalette } from '../../../theme/styleTables';
import { useThemeAwareObject } from '../../../theme/ThemeProvider';
import type { Theme } from '../../../theme/theme';
import { automationId } from '../../../utils/automationId';
import { showAmount } from '../../../utils/money';
import { completionTime } from '../completionTime';
import { DetailRow } from '../DetailRow';
import { receiptOf } from './receipt';

/** What became of a float top-up. */
export function EcashReceiptScreen() {
  const { t } = useTranslation();
  const styles = useThemeAwareObject(createStyles);
  const { top, bottom } = useSafeAreaInsets();
  const { result, amount, referenceNo, isPaid, error = '' } = useParams('ecash-receipt-screen');
  const [{ date, time }] = useState(() => completionTime(result.paymentCompletedTime));
  const { isSuccessful, isVerified, hasReason, label, message } = receiptOf(result.status, isPaid);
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
      <View style={styles.rows}>
        <DetailRow label={t('trxRefNo')} value={referenceNo} />
        <DetailRow
          label={t('trxStatus_text')}
          value={status}
          color={isSuccessful ? colorPalette.green : colorPalette.valmoraRed}
        >
          {!isVerified && (
            <View style={styles.verification}>
              <InfoPopover label={t('ecash.verificationRequiredLabel')}>
                <Text style={styles.info}>
                  {`${t('ecash.verificationInProgress')}\n\n${t('ecash.verificationInfo')}\n\n${t('ecash.otherwiseRefund')}`}
                </Text>
              </InfoPopover>
              <Text style={styles.required}>{t('ecash.verificationRequiredLabel')}</Text>
            </View>
          )}
        </DetailRow>
        {hasReason && (
          <DetailRow label={t('trxFailedReason')} value={error} color={colorPalette.valmoraRed} />
        )}
        <DetailRow label={t('trxDate')} value={date} />
        <DetailRow label={t('trxTime')} value={time} />
        <DetailRow label={t('trxAmount')} value={showAmount(amount)} color={colorPalette.valmoraRed} />
      </View>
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
    rows: { flexGrow: 1, alignSelf: 'stretch' },
    verification: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'flex-end',
      gap: spacing.single,
    },
    required: { ...fonts.smallRegular, flexShrink: 1, color: color.primary },
    info: fonts.smallRegular,
  });
