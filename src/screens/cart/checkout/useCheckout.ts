import { useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { changeCart, endExpiredCart, forgetCart, startNewCart } from '../../../booking/cart';
import { useBookingMessage } from '../../../booking/useBookingMessage';
import { AppConfig } from '../../../config/appConfig';
import { resetBookingStack } from '../../../navigation/bookingStack';
import { systemAlert } from '../../../platform/systemAlert';
import { contentAddress } from '../../../services/content/contentUrls';
import { ensureEngineSession, renewEngineSession } from '../../../services/engine/engineSession';
import { noteOpenPayment, type Payment } from '../../../services/payments/openPayments';
import { mayPay } from '../../../services/payments/payOnce';
import { store } from '../../../store/store';
import { toAmountText } from '../../../utils/money/amounts';
import { getErrorMessage } from '../../../utils/requests/errorMessage';
import { useLatestOnly } from '../../../utils/waiting/useLatestOnly';
import { isPaymentBypassed, readOrder, spendPoints } from '../orderState';
import { NO_REFERENCE } from '../params';
import { goToConfirm, goToFailed, unclearTexts } from '../result/resultPages';
import { type PayChoice, type PaymentAnswer, payModeOf, requestPayment } from './payment';
import { useGatewayPayment } from './useGatewayPayment';
import { usePaymentReport } from './usePaymentReport';

type Checkout = {
  cart: { otcid: string; otcsmid: string; deviceip: string };
  cashTotal: number;
  vpTotal: number;
  payChoice: PayChoice | undefined;
  /** By what a guest would repeat. */
  payment: Payment;
  /** Once the guest has read that the cart has ended. */
  onEnded: () => void;
};

/** Where the gateway reports what it has taken; without that nobody would know of a payment. */
const getPaymentBackendURL = () => contentAddress('NUVARIPAYMENTURL', '');

type Answer<Kind> = Extract<PaymentAnswer, { kind: Kind }>;

/**
 * Pays a cart: the engine gives a reference, the gateway takes the money, the engine hears of it, and a result
 * page follows. A cart can be checked out once, so that nobody pays twice.
 */
export function useCheckout({ cart, cashTotal, vpTotal, payChoice, payment, onEnded }: Checkout) {
  const { t } = useTranslation();
  const showMessage = useBookingMessage('app');
  const beginRequest = useLatestOnly();
  const [isLocked, setIsLocked] = useState(false);
  const [isRequesting, setIsRequesting] = useState(false);
  const [isCartPending, setIsCartPending] = useState(false);
  const hasBegun = useRef(false);

  const confirm = (refNo: string) => {
    spendPoints(vpTotal);
    goToConfirm(refNo);
  };
  const { isReporting, _UpdateBookingStatus, findOut } = usePaymentReport(confirm);
  const { pay, gatewayHandlers } = useGatewayPayment({ reportPayment: _UpdateBookingStatus, findOut });

  /** The cart is as it was, and can be paid after all. */
  const unlock = () => {
    hasBegun.current = false;
    setIsLocked(false);
    setIsRequesting(false);
  };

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
    if (!(await mayPay(payment))) return isWanted() && unlock();

    // The engine wants the signature of the present member, who may have completed their details since.
    await ensureEngineSession(store.dispatch);
    const order = readOrder(store.getState(), cart);
    const backendUrl = cashTotal > 0 ? await getPaymentBackendURL() : '';
    let forgetPayment = async () => {};
    const answer: PaymentAnswer =
      cashTotal > 0 && !backendUrl
        ? { kind: 'notRequested' }
        : await changeCart(() =>
            requestPayment(order, {
              payMode: payModeOf(payChoice, order.dccode),
              isWanted,
              async onRequest() {
                forgetPayment = await noteOpenPayment(payment);
                // A cart that was handed over is over: the next booking gets one of its own.
                forgetCart();
              },
            }),
          ).catch(() => ({ kind: 'notRequested' }));
    const hasExpired = answer.kind === 'notRequested' && answer.answer && (await endExpiredCart());
    if (!isWanted()) return;
    if (answer.kind === 'notRequested') {
      unlock();
      const text = (answer.answer && getErrorMessage(answer.answer)) || t('auth.booking_failed');
      return showMessage({ text, onClose: hasExpired ? onEnded : undefined });
    }

    setIsRequesting(false);
    if (answer.kind === 'lost') {
      // Without the gateway's part the booking may be made already.
      if (cashTotal === 0) return goToFailed(unclearTexts(t, NO_REFERENCE));
      void forgetPayment();
      startNewCart();
      return showMessage({ text: t('cart_ended_text'), onClose: onEnded });
    }
    if (answer.kind === 'refused') {
      void forgetPayment();
      return showRefusal(answer);
    }

    const { booking, fixedPayment } = answer;
    const pending = { order, booking, forgetPayment };
    setIsCartPending(true);
    await noteOpenPayment({ ...payment, reference: booking.refNo });
    if (booking.amount === 0) {
      void forgetPayment();
      return confirm(booking.refNo);
    }
    if (!isPaymentBypassed(store.getState()))
      return pay({ cart: pending, fixedPayment, payChoice, cashTotal, backendUrl });
    await _UpdateBookingStatus(pending, {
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
