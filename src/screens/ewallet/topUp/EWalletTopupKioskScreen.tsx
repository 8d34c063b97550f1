/*
 * Shows a payment code for a kiosk to scan and handles each way in which the transaction can go
 * on. usePaymentCode calls back with a result, a wish for the PIN, a refusal or a failure, and
 * each callback leads to a page or a message. PaymentCodePage draws the code from the same object.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text } from 'react-native';
import { useFailureAlert } from '../../../components/dialogs/useFailureAlert';
import { goTo } from '../../../navigation/goTo';
import { HOME_STACK_NAV } from '../../../navigation/routes';
import { systemAlert } from '../../../platform/systemAlert';
import { useAppDispatch } from '../../../store/hooks';
import { useThemeAwareObject } from '../../../theme/ThemeProvider';
import type { Theme } from '../../../theme/theme';
import { PaymentCodePage } from '../pay/PaymentCodePage';
import { usePaymentCode } from '../pay/usePaymentCode';
import { useReceipt } from '../receipt/useReceipt';
import { showToppedUpPurse } from './cashPurse';

/** The member's payment code, for a kiosk that takes cash for the wallet. */
export function EWalletTopupKioskScreen() {
  const { t } = useTranslation();
  const styles = useThemeAwareObject(createStyles);
  const dispatch = useAppDispatch();
  const showFailure = useFailureAlert();
  const showReceipt = useReceipt();
  const paymentCode = usePaymentCode({
    // An answer may come without an item, and then the purse is left alone. The receipt is asked
    // for either way, and showReceipt itself chooses between the page and a message, depending on
    // whether this screen is in front.
    onDone: (result) => {
      if (result.item) showToppedUpPurse(dispatch, result.item);
      showReceipt({ result });
    },
    // The transaction goes along as a param, so the PIN page knows which one to continue.
    onPinWanted: (transaction) => goTo(HOME_STACK_NAV.ewalletEnterPinScreen, { transaction }),
    onRefused: (message) => systemAlert('', message),
    onFailed: (failure) => showFailure(failure, { header: t('auth.oops_text') }),
  });

  return (
    <PaymentCodePage title={t('top_up_ewallet')} paymentCode={paymentCode}>
      <Text style={styles.instruction}>{t('qr.scanqr_kiosk')}</Text>
    </PaymentCodePage>
  );
}

const createStyles = ({ fonts }: Theme) =>
  StyleSheet.create({ instruction: { ...fonts.mediumBold, fontSize: 18, textAlign: 'center' } });
