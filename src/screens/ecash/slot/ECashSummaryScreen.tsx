/*
 * Shows how a transfer to a slot machine ended, using the result that the route brings along.
 * transferOutcome turns it into the message, the status label and isMoved, which in turn decides
 * the status colour and whether the balance is shown. After some successful transfers an alert
 * also offers to open the QR scanner for clocking in.
 */
import { useEffect } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { ActionButtonV2 } from '../../../components/buttons/ActionButtonV2';
import { SpokenText } from '../../../components/layout/SpokenText';
import { goBack, goTo } from '../../../navigation/goTo';
import { PROFILE_STACK_NAV } from '../../../navigation/routes';
import { useParams } from '../../../navigation/useParams';
import { systemAlert } from '../../../platform/systemAlert';
import { useThemeAwareObject } from '../../../theme/ThemeProvider';
import type { Theme } from '../../../theme/theme';
import { isTrue } from '../../../utils/isTrue';
import { showAmount } from '../../../utils/money/amounts';
import { EcashPage } from '../EcashPage';
import { DetailRow } from '../receipt/DetailRow';
import { ReceiptRows } from '../receipt/ReceiptRows';
import { transferOutcome } from './transferOutcome';

/** What became of a transfer to a slot machine. */
export function ECashSummaryScreen() {
  const { t } = useTranslation();
  const styles = useThemeAwareObject(createStyles);
  const { result, from, amount, referenceNo, isSlotQr } = useParams('ecash-summary-screen');
  const { isMoved, label, message } = transferOutcome(result);
  // A transfer still in the queue has neither moved nor failed, so it gets no reason row. A failed
  // one always gets the row, with empty text if the casino gave no message.
  const hasFailed = !isMoved && !isTrue(result.requestInQueue);
  // A requeryInterval that is missing, 0 or not a number passes this test, while 30 blocks the
  // offer.
  const canClockIn = from === 'ECASH' && !Number(result.requeryInterval) && isMoved && isTrue(isSlotQr);

  // Runs after drawing, so the alert comes up over the finished summary and not again on renders
  // that leave canClockIn and t unchanged.
  useEffect(() => {
    if (!canClockIn) return;
    // Runs on the button with the 'cancel' style, which is the yes here; the no has no handler and
    // just closes the alert. With cancelable false, a tap outside doesn't dismiss it on Android.
    const scan = () => goTo(PROFILE_STACK_NAV.zoomQRScreen);
    systemAlert(
      t('clockInPromptTitle'),
      t('clockInPromptMessage'),
      [{ text: t('clockInYes'), style: 'cancel', onPress: scan }, { text: t('clockInNo') }],
      { cancelable: false },
    );
  }, [canClockIn, t]);

  return (
    <EcashPage title={t('eCashTitle')} showBack={false}>
      <SpokenText role="status" style={styles.message}>
        {t(message)}
      </SpokenText>
      <View style={styles.rows}>
        <ReceiptRows
          referenceNo={referenceNo}
          status={t(label)}
          isSuccessful={isMoved}
          reason={hasFailed ? (result.errormessages ?? '') : undefined}
          completedAt={result.paymentCompletedTime}
          amount={amount}
        >
          {isMoved && (
            <DetailRow label={t('ecash.trxEcashBalance')} value={showAmount(result.ecashbal ?? 0)} />
          )}
        </ReceiptRows>
      </View>
      <ActionButtonV2 buttonText="Ok" onPress={goBack} />
    </EcashPage>
  );
}

const createStyles = ({ color, fonts, spacing }: Theme) =>
  StyleSheet.create({
    message: {
      ...fonts.mediumRegular,
      alignSelf: 'stretch',
      padding: spacing.wide,
      backgroundColor: color.warning,
      textAlign: 'center',
    },
    rows: { flexGrow: 1, alignSelf: 'stretch', paddingHorizontal: spacing.wide },
  });
