/*
 * Joins the payment code's life to the rest of the app. The hook makes the code and asks what
 * became of it, the page draws it, and the handlers here lead on to the receipt, the PIN screen or
 * an alert. A refusal or failure only raises an alert; the code stays on display.
 */
import { useTranslation } from 'react-i18next';
import { Image } from 'react-native';
import { useAlert } from '../../../components/dialogs/AlertProvider';
import { useFailureAlert } from '../../../components/dialogs/useFailureAlert';
import { goTo } from '../../../navigation/goTo';
import { HOME_STACK_NAV } from '../../../navigation/routes';
import { refreshPurses } from '../../../services/wallet/purses';
import { useAppDispatch } from '../../../store/hooks';
import { Images } from '../../../theme/images';
import { useReceipt } from '../receipt/useReceipt';
import { PaymentCodePage } from './PaymentCodePage';
import { usePaymentCode } from './usePaymentCode';

/** The member's payment code, for a merchant to scan. */
export function EWalletPayScreen() {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const showAlert = useAlert();
  const showFailure = useFailureAlert();
  const showReceipt = useReceipt();
  const paymentCode = usePaymentCode({
    onDone: (result) => {
      // This also runs for a payment that ended as FAILED, as onDone covers both endings.
      if (result.item) refreshPurses(dispatch, result.item);
      showReceipt({ result });
    },
    // Without "from", the PIN screen takes this as a payment begun by a code, not a transfer.
    onPinWanted: (transaction) => goTo(HOME_STACK_NAV.ewalletEnterPinScreen, { transaction }),
    onRefused: (message) => showAlert(message),
    onFailed: (failure) => showFailure(failure, { header: t('auth.oops_text') }),
  });

  return (
    <PaymentCodePage title={t('navbar.zin_qr')} paymentCode={paymentCode}>
      <Image source={Images.zin_shortcut} resizeMode="contain" style={LOGO} />
    </PaymentCodePage>
  );
}

const LOGO = { width: 96, height: 96 };
