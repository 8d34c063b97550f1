import { useRef } from 'react';
import { useGatewayCharge } from '../../../booking/useGatewayCharge';
import { toAmountText } from '../../../utils/money/amounts';
import { type FixedPayment, type PayChoice, pendingReport, reportOf, requestCharge } from './payment';
import type { OpenOrder, PaymentReports } from './usePaymentReport';

/** How long the gateway may take before the payment counts as pending. */
const GATEWAY_TIME = 360_000;

type GatewayPayment = {
  payment: OpenOrder;
  fixedPayment: FixedPayment;
  payChoice: PayChoice | undefined;
  cashTotal: number;
  backendUrl: string;
};

/** Has the gateway take the money, and reports what came of it, once. */
export function useGatewayPayment({ reportPayment, findOut }: PaymentReports) {
  const open = useRef<OpenOrder>(undefined);

  const { charge, gatewayHandlers } = useGatewayCharge((outcome, result) => {
    const payment = open.current;
    if (!payment) return;
    if (outcome === 'late') void reportPayment(payment, pendingReport(payment.booking));
    else if (outcome === 'unclear') void findOut(payment);
    else
      void reportPayment(payment, reportOf(outcome === 'paid' ? 'paid' : 'failed', result, payment.booking));
  }, GATEWAY_TIME);

  const pay = ({ payment, fixedPayment, payChoice, cashTotal, backendUrl }: GatewayPayment) => {
    const { booking } = payment;
    open.current = payment;
    const cashText = toAmountText(cashTotal);
    const request = requestCharge({ ...payment, fixedPayment, choice: payChoice, cashText, backendUrl });
    // No event would follow, and the guest would hear in six minutes that the booking is being processed.
    if (!request || !charge(request)) void reportPayment(payment, reportOf('failed', {}, booking));
  };

  return { pay, gatewayHandlers };
}
