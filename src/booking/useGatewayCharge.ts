import { useEffect, useRef } from 'react';
import { AppConfig } from '../config/appConfig';
import { BuildConfig } from '../config/buildConfig';
import {
  missingFields,
  Pay,
  type PaymentHandlers,
  type PaymentRequest,
  type PaymentResult,
} from '../platform/payment/paymentGateway';
import { toAmountText } from '../utils/money/amounts';
import { RESORT_CURRENCY } from '../utils/money/currency';

type Charge = Omit<
  PaymentRequest,
  'productDescription' | 'userEmail' | 'utfLang' | 'country' | 'actionType' | 'tokenId' | 'currency'
> & { currency?: string };

/** A gateway request with the fields that are the same for whatever is paid. */
export const gatewayRequest = (charge: Charge): PaymentRequest => ({
  currency: RESORT_CURRENCY,
  ...charge,
  productDescription: 'Mobile',
  // The gateway wants an address; the member's own is none of its business.
  userEmail: BuildConfig.GATEWAY_EMAIL,
  utfLang: 'ISO-8859-1',
  country: 'MY',
  actionType: '',
  tokenId: '',
});

/** What check-in and e-cash have the gateway charge: builds for the staging systems take one ringgit. */
export const chargedAmount = (amount: number) =>
  AppConfig.envCode === 'staging' ? '1.00' : toAmountText(amount);

/** `unclear`: the money may have been taken. `late`: the gateway hasn't answered within the time limit. */
export type ChargeOutcome = 'paid' | 'failed' | 'cancelled' | 'unclear' | 'late';

/**
 * Has the gateway take money, and hears once how that ended. Only a payment that was made after all is told of
 * after another outcome. Place `<IPay {...gatewayHandlers} />` on the screen.
 */
export function useGatewayCharge(
  onOutcome: (outcome: ChargeOutcome, result: PaymentResult) => void,
  timeLimit?: number,
) {
  const reference = useRef<string>(undefined);
  const told = useRef<ChargeOutcome>(undefined);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const latest = useRef(onOutcome);
  latest.current = onOutcome;
  useEffect(() => () => clearTimeout(timer.current), []);

  const report = (outcome: ChargeOutcome, result: PaymentResult) => {
    // Only its reference tells a payment from an earlier one, whose outcome may come late.
    if (!reference.current || (result.referenceNo && result.referenceNo !== reference.current)) return;
    if (told.current && (outcome !== 'paid' || told.current === 'paid')) return;
    told.current = outcome;
    clearTimeout(timer.current);
    latest.current(outcome, result);
  };

  /** False: a field is missing, so the gateway was not opened and no outcome follows. */
  const charge = (request: PaymentRequest) => {
    if (missingFields(request).length > 0) return false;
    reference.current = request.referenceNo;
    told.current = undefined;
    if (timeLimit) timer.current = setTimeout(() => report('late', {}), timeLimit);
    Pay(request);
    return true;
  };

  const gatewayHandlers: PaymentHandlers = {
    successNotify: (result) => report('paid', result),
    failedNotify: (result) => report('failed', result),
    cancelNotify: (result) => report('cancelled', result),
    unclearNotify: (result) => report('unclear', result),
  };

  return { charge, gatewayHandlers };
}
