import { useRef } from 'react';
import { useTranslation } from 'react-i18next';
import { useGatewayCharge } from '../../../booking/useGatewayCharge';
import { toAmountText } from '../../../utils/money/amounts';
import {
  type FixedPayment,
  hasOtherPrice,
  type PayChoice,
  pendingReport,
  reportOf,
  requestCharge,
} from './payment';
import type { PaymentReports, PendingCart } from './usePaymentReport';

/** How long the gateway may take before the payment counts as pending. */
const GATEWAY_TIME = 360_000;

type GatewayPayment = {
  cart: PendingCart;
  fixedPayment: FixedPayment;
  payChoice: PayChoice | undefined;
  cashTotal: number;
  backendUrl: string;
};

/** Has the gateway take the money, and reports what came of it, once. */
export function useGatewayPayment({ reportPayment, findOut }: PaymentReports) {
  const { t } = useTranslation();
  const pending = useRef<PendingCart>(undefined);

  const { charge, gatewayHandlers } = useGatewayCharge((outcome, result) => {
    const cart = pending.current;
    if (!cart) return;
    if (outcome === 'late') void reportPayment(cart, pendingReport(cart.booking));
    else if (outcome === 'unclear') void findOut(cart);
    else void reportPayment(cart, reportOf(outcome === 'paid' ? 'paid' : 'failed', result, cart.booking));
  }, GATEWAY_TIME);

  const pay = ({ cart, fixedPayment, payChoice, cashTotal, backendUrl }: GatewayPayment) => {
    const { booking, order } = cart;
    pending.current = cart;
    const giveUp = (error = '') => void reportPayment(cart, reportOf('failed', { error }, booking));
    if (hasOtherPrice(booking, order, cashTotal)) return giveUp(t('booking_price_changed_text'));
    const cashText = toAmountText(cashTotal);
    const request = requestCharge({ ...cart, fixedPayment, choice: payChoice, cashText, backendUrl });
    // No event would follow, and the guest would hear in six minutes that the booking is being processed.
    if (!request || !charge(request)) giveUp();
  };

  return { pay, gatewayHandlers };
}
