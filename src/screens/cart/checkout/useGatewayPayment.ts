import { useEffect, useRef } from 'react';
import { useTranslation } from 'react-i18next';
import {
  missingFields,
  Pay,
  type PaymentHandlers,
  type PaymentResult,
} from '../../../platform/paymentGateway';
import { toAmountText } from '../cartTotals';
import { type FixedPayment, gatewayRequest, type PayChoice, pendingReport, reportOf } from './payment';
import type { OpenPayment, PaymentReports } from './usePaymentReport';

/** How long the gateway may take before the payment counts as pending. */
const GATEWAY_TIME = 360_000;

type GatewayPayment = {
  payment: OpenPayment;
  fixedPayment: FixedPayment;
  payChoice: PayChoice | undefined;
  cashTotal: number;
  backendUrl: string;
};

/** Has the gateway take the money, and reports what came of it, once. */
export function useGatewayPayment({ reportPayment, findOut }: PaymentReports) {
  const { t } = useTranslation();
  const open = useRef<OpenPayment>(undefined);
  const hasOutcome = useRef(false);
  const pendingTimer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(pendingTimer.current), []);

  const pay = ({ payment, fixedPayment, payChoice, cashTotal, backendUrl }: GatewayPayment) => {
    const { booking } = payment;
    open.current = payment;
    const giveUp = (error = '') => void reportPayment(payment, reportOf('failed', { error }, booking));
    const cashText = toAmountText(cashTotal);
    // The engine would book nothing for another amount than its own.
    if (booking.amount >= 0 && toAmountText(booking.amount) !== cashText)
      return giveUp(t('booking_price_changed_text'));
    const request = gatewayRequest({ ...payment, fixedPayment, choice: payChoice, cashText, backendUrl });
    // No event would follow, and the guest would hear in six minutes that the booking is being processed.
    if (!request || missingFields(request).length > 0) return giveUp();
    pendingTimer.current = setTimeout(() => {
      hasOutcome.current = true;
      void reportPayment(payment, pendingReport(booking));
    }, GATEWAY_TIME);
    Pay(request);
  };

  const report = (status: 'paid' | 'failed' | 'unclear', result: PaymentResult) => {
    const payment = open.current;
    // Only its reference tells a payment from an earlier one, whose outcome may come late.
    if (!payment || (result.referenceNo && result.referenceNo !== payment.booking.refNo)) return;
    // After the wait or another outcome nothing else counts any more, but for money that was taken.
    if (status !== 'paid' && hasOutcome.current) return;
    hasOutcome.current = true;
    clearTimeout(pendingTimer.current);
    if (status === 'unclear') void findOut(payment);
    else void reportPayment(payment, reportOf(status, result, payment.booking));
  };
  const gatewayHandlers: PaymentHandlers = {
    successNotify: (result) => report('paid', result),
    failedNotify: (result) => report('failed', result),
    cancelNotify: (result) => report('failed', result),
    unclearNotify: (result) => report('unclear', result),
  };

  return { pay, gatewayHandlers };
}
