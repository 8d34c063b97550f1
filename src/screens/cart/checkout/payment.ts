import dayjs from 'dayjs';
import customParseFormat from 'dayjs/plugin/customParseFormat';
import {
  BOOKING_STATUS,
  DoOtherPayment,
  GetFixPaymentId,
  type PayModeOption,
  UpdateBookingStatus,
} from '../../../api/bookingEngine/payment';
import { readText } from '../../../api/bookingEngine/records';
import type { EngineCurrency, EngineMember } from '../../../api/bookingEngine/session';
import type { AdapterResponse } from '../../../api/mfpAdapterRequest';
import { gatewayRequest } from '../../../booking/useGatewayCharge';
import { AppConfig } from '../../../config/appConfig';
import {
  type PaymentRequest,
  type PaymentResult,
  readGatewayAmount,
} from '../../../platform/payment/paymentGateway';
import { isTrue } from '../../../utils/isTrue';
import { cashCurrencyOf, POINTS, RESORT_CURRENCY } from '../../../utils/money/currency';
import { addZeroToFront } from '../../../utils/text/numbers';
import { askUntilAnswered } from '../../../utils/waiting/askUntilAnswered';

dayjs.extend(customParseFormat);

/* What the booking engine is asked and told while a cart is paid. */

/** The cart and its member, as they were when checkout was pressed. */
export type Order = EngineMember &
  Pick<EngineCurrency, 'dccode' | 'dcid' | 'dpmid'> & { mid: string; deviceip: string };

/** The engine's reference for the booking, and what it expects to be paid. */
export type Booking = { refNo: string; merchantTransactionId: string; amount: number; currency: string };

export type PayChoice = { label: string; options: PayModeOption[] };

const IN_POINTS = '2';
const BY_CARD = 'CC';

/** The engine's code for the way to pay; nothing when the chosen way isn't one. */
export function payModeOf(choice: PayChoice | undefined, dccode: string): string | undefined {
  if (!choice) return dccode === POINTS ? IN_POINTS : BY_CARD;
  return choice.options[0] && (readText(choice.options[0], 'a:PayMode') || BY_CARD);
}

export type FixedPayment = { id: string; code: string };

export type PaymentAnswer =
  /** Nothing was asked for yet: the cart is as it was. */
  | { kind: 'notRequested'; answer?: AdapterResponse }
  /** The engine may have taken the cart, and has booked it if no money was due. */
  | { kind: 'lost' }
  | { kind: 'refused'; answer: AdapterResponse }
  | { kind: 'accepted'; booking: Booking; fixedPayment: FixedPayment };

type Steps = {
  payMode: string | undefined;
  /** False once the member has left: then no payment is asked for. */
  isWanted: () => boolean;
  /** Runs right before the payment is asked for. */
  onRequest: () => Promise<void>;
};

/** Asks the engine for the booking reference with which a cart is paid. */
export async function requestPayment(
  order: Order,
  { payMode, isWanted, onRequest }: Steps,
): Promise<PaymentAnswer> {
  let fixedPayment: FixedPayment;
  try {
    const answer = await GetFixPaymentId(order);
    if (!isTrue(answer.success)) return { kind: 'notRequested', answer };
    const row = answer.result?.[0];
    const [id, code] = [readText(row, 'a:PFixPaymentId'), readText(row, 'a:PCode')];
    fixedPayment = { id: id === '0' ? '' : id, code: Number(code) === 0 ? '0' : code };
  } catch {
    return { kind: 'notRequested' };
  }
  if (!payMode || !isWanted()) return { kind: 'notRequested' };

  await onRequest();
  try {
    const request = { ...order, memberid: addZeroToFront(order.memberid), paymode: payMode };
    const { success = true, ...rest } = await DoOtherPayment(request);
    const [detail] = rest.result?.GetPaymentRequestDetail_MobileResult ?? [];
    // With neither a refusal nor a reference, the engine may have taken the cart.
    if (isTrue(success) && !detail) return { kind: 'lost' };
    const booking = {
      refNo: readText(detail, 'a:RefNo'),
      merchantTransactionId: readText(detail, 'a:MERCHANT_TRANID'),
      amount: readGatewayAmount(readText(detail, 'a:AMOUNT')),
      currency: readText(detail, 'a:CURRENCYCODE') || RESORT_CURRENCY,
    };
    if (isTrue(success) && booking.refNo) return { kind: 'accepted', booking, fixedPayment };
    return { kind: 'refused', answer: { ...rest, success } };
  } catch {
    return { kind: 'lost' };
  }
}

/** Prices are rounded piece by piece, which makes some cents. Nothing costs less than this. */
const ROUNDING = 1;

/** Whether the engine expects another sum than the guest has seen, and would book nothing for that one. */
export const hasOtherPrice = ({ amount, currency }: Booking, { dccode }: Order, cashTotal: number) =>
  currency === cashCurrencyOf(dccode) && Math.abs(amount - cashTotal) >= ROUNDING;

type Charge = {
  order: Order;
  booking: Booking;
  fixedPayment: FixedPayment;
  choice: PayChoice | undefined;
  cashText: string;
  backendUrl: string;
};

const MAYBANK = { label: 'Maybank2u', paymentId: '6' };

/** What the gateway is asked to charge; nothing when no way to pay was chosen. */
export function requestCharge(charge: Charge): PaymentRequest | undefined {
  const { order, booking, fixedPayment, choice } = charge;
  const paymentId =
    choice?.label === MAYBANK.label ? MAYBANK.paymentId : readText(choice?.options[0], 'a:PaymentId');
  if (!paymentId) return undefined;
  return gatewayRequest({
    paymentId,
    merchantCode: AppConfig.api.nuvrMerchantCode,
    referenceNo: booking.refNo,
    amount: charge.cashText,
    currency: cashCurrencyOf(order.dccode),
    userName: order.memberid,
    userContact: '0123456789',
    remark: 'MY',
    pCode: fixedPayment.code,
    fixPaymentid: fixedPayment.id,
    backendUrl: charge.backendUrl,
  });
}

type PaymentStatus = keyof typeof BOOKING_STATUS;

export type StatusReport = {
  status: PaymentStatus;
  authcode: string;
  transid: string;
  refno: string;
  amount: number | string;
  errDesc: string;
  ccno?: string;
  transDate?: Date;
};

const NO_CODE = '00000';

/** Gateways write the day first, which the phone would take for the month. */
const GATEWAY_TIMES = ['DD/MM/YYYY HH:mm:ss', 'YYYY-MM-DD HH:mm:ss', 'YYYY-MM-DDTHH:mm:ss'];

/** The gateway's result as the engine wants to hear it. */
export function reportOf(status: 'paid' | 'failed', result: PaymentResult, booking: Booking): StatusReport {
  const date = dayjs(result.DateTime ?? '', GATEWAY_TIMES, true);
  const amount = readGatewayAmount(result.amount);
  return {
    status,
    authcode: status === 'paid' ? (result.authorizationCode ?? '') : NO_CODE,
    transid: result.transactionID ?? '',
    refno: result.referenceNo || booking.refNo,
    amount: Number.isNaN(amount) ? booking.amount : amount,
    errDesc: status === 'paid' ? '' : String(result.error ?? ''),
    ccno: result.ccNo ?? '',
    transDate: date.isValid() ? date.toDate() : undefined,
  };
}

/** The gateway has said nothing within the time that a payment may take. */
export const pendingReport = ({ refNo, amount }: Booking): StatusReport => ({
  status: 'pending',
  authcode: NO_CODE,
  transid: NO_CODE,
  refno: refNo,
  amount,
  errDesc: '',
});

type PaymentOutcome = 'confirmed' | 'failed' | 'pending' | 'unclear';

/** What the engine's answer to a status means for the guest. */
function outcomeOf(status: PaymentStatus, isUpdated: string): PaymentOutcome {
  if (isUpdated === 'true' && status === 'paid') return 'confirmed';
  if (isUpdated !== 'false') return 'unclear';
  return status === 'failed' ? 'failed' : 'pending';
}

/**
 * Tells the engine how the payment ended. When it can't be reached, a payment that was made is shown as one
 * that is being processed: the gateway has reported it to the engine too.
 */
export async function reportPayment(
  order: Order,
  { status, ccno = '', ...rest }: StatusReport,
  isWanted: () => boolean,
): Promise<PaymentOutcome> {
  const isUpdated = await askUntilAnswered(async () => {
    const answer = await UpdateBookingStatus({ ...order, ...rest, ccno, status: BOOKING_STATUS[status] });
    const [updated] = answer.result?.UpdateStatus_MResult ?? [];
    if (updated === undefined) throw new Error('The engine didn’t say whether it took the status.');
    return String(updated);
  }, isWanted);
  return outcomeOf(status, isUpdated ?? 'false');
}
