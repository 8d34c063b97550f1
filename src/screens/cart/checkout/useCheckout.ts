import { useEffect, useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { forgetCart, keepCart } from '../../../booking/cart';
import { useBookingMessage } from '../../../booking/useBookingMessage';
import { AppConfig } from '../../../config/appConfig';
import { resetBookingStack } from '../../../navigation/bookingStack';
import { systemAlert } from '../../../platform/systemAlert';
import { contentAddress } from '../../../services/content/contentUrls';
import { renewEngineSession } from '../../../services/engine/engineSession';
import { store } from '../../../store/store';
import { toAmountText } from '../../../utils/money/amounts';
import { getErrorMessage } from '../../../utils/requests/errorMessage';
import { useLatestOnly } from '../../../utils/waiting/useLatestOnly';
import { endExpiredCart, isPaymentBypassed, readOrder, spendPoints } from '../orderState';
import { NO_REFERENCE } from '../params';
import { goToConfirm, goToFailed, preloadResultPages, unclearTexts } from '../result/resultPages';
import { type PayChoice, type PaymentAnswer, payModeOf, requestPayment } from './payment';
import { useGatewayPayment } from './useGatewayPayment';
import { usePaymentReport } from './usePaymentReport';

type Checkout = {
  cart: { otcid: string; otcsmid: string; deviceip: string };
  cashTotal: number;
  vpTotal: number;
  payChoice: PayChoice | undefined;
  /** Once the guest has read that the cart has expired. */
  onExpired: () => void;
};

/** Where the gateway reports what it has taken; without that nobody would know of a payment. */
const getPaymentBackendURL = () => contentAddress('NUVARIPAYMENTURL', '');

type Answer<Kind> = Extract<PaymentAnswer, { kind: Kind }>;

/**
 * Pays a cart: the engine gives a reference, the gateway takes the money, the engine hears of it, and a result
 * page follows. A cart can be checked out once, so that nobody pays twice.
 */
export function useCheckout({ cart, cashTotal, vpTotal, payChoice, onExpired }: Checkout) {
  const { t } = useTranslation();
  const showMessage = useBookingMessage('app');
  const beginRequest = useLatestOnly();
  const [isLocked, setIsLocked] = useState(false);
  const [isRequesting, setIsRequesting] = useState(false);
  const [isCartPending, setIsCartPending] = useState(false);
  const hasBegun = useRef(false);

  useEffect(() => void preloadResultPages(), []);

  const confirm = (refNo: string) => {
    spendPoints(vpTotal);
    goToConfirm(refNo);
  };
  const { isReporting, _UpdateBookingStatus, findOut } = usePaymentReport(confirm);
  const { pay, gatewayHandlers } = useGatewayPayment({ reportPayment: _UpdateBookingStatus, findOut });

  const showRefusal = ({ answer }: Answer<'refused'>) => {
    const leave = () => {
      if (!answer.errorCode) renewEngineSession(store.dispatch);
      resetBookingStack();
    };
    const message = getErrorMessage(answer) || t('auth.booking_failed');
    systemAlert(t('booking_text'), message, [{ text: t('retry_text'), onPress: leave }], {
      cancelable: false,
    });
  };

  const DoOtherPayment = async () => {
    if (hasBegun.current) return;
    hasBegun.current = true;
    const isWanted = beginRequest();
    setIsLocked(true);
    setIsRequesting(true);
    const order = readOrder(store.getState(), cart);
    const backendUrl = cashTotal > 0 ? await getPaymentBackendURL() : '';
    const answer: PaymentAnswer =
      cashTotal > 0 && !backendUrl
        ? { kind: 'notRequested' }
        : await requestPayment(order, {
            payMode: payModeOf(payChoice, order.dccode),
            isWanted,
            // From here on the next booking gets a cart of its own.
            onRequest: forgetCart,
            // Points are spent with the request, money only at the gateway.
            notice:
              cashTotal === 0
                ? { title: t('purchase_unclear_text'), text: t('booking_unclear_text') }
                : undefined,
          });
    const hasExpired = answer.kind === 'notRequested' && answer.answer && (await endExpiredCart());
    if (!isWanted()) return;
    setIsRequesting(false);
    if (answer.kind === 'refused') return showRefusal(answer);
    if (answer.kind === 'notRequested')
      return showMessage({
        text: (answer.answer && getErrorMessage(answer.answer)) || t('auth.booking_failed'),
        onClose: hasExpired ? onExpired : undefined,
      });
    if (answer.kind === 'lost') {
      // Without the gateway's part the booking may be made already, and the cart gone.
      if (cashTotal === 0) return goToFailed(unclearTexts(t, NO_REFERENCE));
      keepCart(cart);
      return showMessage({ text: t('auth.booking_failed') });
    }

    const { booking, fixedPayment } = answer;
    const payment = { order, booking };
    setIsCartPending(true);
    if (booking.amount === 0) return confirm(booking.refNo);
    if (!isPaymentBypassed(store.getState()))
      return pay({ payment, fixedPayment, payChoice, cashTotal, backendUrl });
    await _UpdateBookingStatus(payment, {
      status: 'paid',
      authcode: AppConfig.api.paymentBypassAuthCode,
      transid: booking.merchantTransactionId,
      refno: booking.refNo,
      amount: toAmountText(cashTotal),
      errDesc: '',
    });
  };

  return { DoOtherPayment, gatewayHandlers, isLocked, isCartPending, isWorking: isRequesting || isReporting };
}
