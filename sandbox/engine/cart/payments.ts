import { type Answer, type Call, ok, refuse } from '../../adapter';
import { changePoints, type Member } from '../../members/members';
import { settings } from '../../settings';
import { isValidSignature } from '../../signature';
import { switches } from '../../switches';
import { book, newReference } from '../bookings';
import { currencyOf } from '../currencies';
import { cartExpired } from '../refusals';
import { engineRow, readText } from '../wire';
import { cartTotals } from './cartRows';
import { type Cart, dropCart, findCart, liveCarts } from './carts';
import { backEnds, findPayment } from './gateway';

/** What the engine asks for before it books a cart. */
type Charge = {
  reference: string;
  cart: Cart;
  /** Cash with two decimals, and its currency. */
  amount: string;
  currency: string;
  points: number;
  state: 'open' | 'booked' | 'dropped';
};

const charges: Charge[] = [];
export const resetCharges = () => void charges.splice(0);

/** The gateway reports bookings to this address. */
export const bookingReports = '/gateway/reports/booking';

function bookCharge(charge: Charge) {
  const { cart, reference, points } = charge;
  charge.state = 'booked';
  book(cart.member, cart.items, reference);
  dropCart(cart);
  if (points > 0) changePoints(cart.member, -points, `Booking ${reference}`);
}

const isPaid = ({ reference, amount, currency }: Charge) =>
  !!findPayment({ referenceNo: reference, amount, currency }, 'paid');

/** The charges, of which those that waited too long for their money hold their carts no more. */
function presentCharges() {
  const carts = liveCarts();
  for (const charge of charges)
    if (charge.state === 'open' && !carts.includes(charge.cart)) charge.state = 'dropped';
  return charges;
}

/** Books a cart once the gateway holds exactly what was asked for. */
function settle(charge: Charge) {
  if (charge.state !== 'open' || switches.lateBookings) return;
  if (isPaid(charge)) bookCharge(charge);
}

/** Books what was paid while the engine kept its members waiting. */
export const settleAll = () => presentCharges().forEach(settle);

backEnds[bookingReports] = ({ request, state }) => {
  const charge = presentCharges().find(({ reference }) => reference === request.referenceNo);
  if (!charge || state !== 'paid') return false;
  settle(charge);
  return (
    charge.state !== 'dropped' && request.amount === charge.amount && request.currency === charge.currency
  );
};

/** Points that wait for the cash part of their payment can't be spent twice. */
const promisedPoints = (member: Member) =>
  presentCharges()
    .filter((one) => one.cart.member === member && one.state === 'open')
    .reduce((sum, { points }) => sum + points, 0);

const detailOf = ({ reference, amount, currency }: Charge) =>
  ok({
    GetPaymentRequestDetail_MobileResult: [
      engineRow({
        RefNo: reference,
        MERCHANT_TRANID: `M${reference}`,
        AMOUNT: Number(amount) === 0 ? '0' : amount,
        CURRENCYCODE: currency,
      }),
    ],
  });

/** The charge of a cart that was checked out before, booked or not. */
const chargeOf = (cartId: string | undefined, member: Member) =>
  presentCharges().find(
    ({ cart, state }) => cart.id === cartId && cart.member === member && state !== 'dropped',
  );

/** Some products can only be paid one way; none of these. */
export const getFixedPayment = ({ params, member }: Call & { member: Member }): Answer =>
  findCart(params.otcid, member, params.device_id) || chargeOf(params.otcid, member)
    ? ok(engineRow({ PFixPaymentId: 0, PCode: 0 }))
    : cartExpired();

/** Asks for the payment of a cart. Asking again gives the same reference, so that nobody pays twice. */
export function requestPayment({ params, member }: Call & { member: Member }): Answer {
  if (!isValidSignature(params.memberid, params.mid))
    return refuse('The booking system doesn’t know this member.', '预订系统无法识别此会员。');
  const earlier = chargeOf(params.otcid, member);
  if (earlier) return detailOf(earlier);
  const cart = findCart(params.otcid, member, params.device_id);
  if (!cart) return cartExpired();

  const currency = currencyOf(params);
  const { cash, points } = cartTotals(cart, currency);
  if (points > member.points - promisedPoints(member))
    return refuse('You don’t have enough points for this booking.', '您的积分不足以支付此预订。');
  const charge: Charge = {
    reference: newReference(),
    cart,
    amount: cash.toFixed(2),
    currency: currency.code,
    points,
    state: 'open',
  };
  charges.push(charge);
  cart.isPending = true;
  if (cash === 0) bookCharge(charge);
  return detailOf(charge);
}

const PAID = '1';
const PENDING = '6';

const isBypass = (code: string | undefined) =>
  switches.paymentBypass && settings.bypassCode !== '' && code === settings.bypassCode;

/**
 * Takes the outcome of a payment as the app has seen it. Only the gateway's word makes a booking, and no
 * later "pending" or "failed" undoes one.
 */
export function updateStatus({ params, member }: Call & { member: Member }): Answer {
  const accept = (isAccepted: boolean) => ok({ UpdateStatus_MResult: [String(isAccepted)] });
  const charge = presentCharges().find(
    ({ reference, cart }) => reference === readText(params.refno) && cart.member === member,
  );
  if (!charge) return accept(false);
  settle(charge);
  if (params.status === PENDING) return accept(false);
  if (params.status === PAID) {
    if (charge.state === 'open' && isBypass(params.authcode)) bookCharge(charge);
    return accept(charge.state === 'booked');
  }
  if (charge.state === 'open' && !isPaid(charge)) {
    charge.state = 'dropped';
    dropCart(charge.cart);
  }
  // A "failed" for a booking that stands is the only one that the engine has something to say about.
  return accept(charge.state === 'booked');
}
