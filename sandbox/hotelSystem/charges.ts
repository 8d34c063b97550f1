/*
 * Works out what a stay owes before check-in and follows its payment. The taxes, early charge,
 * room charge and features add up to one amount, which createTransaction compares with the app's
 * total before it puts a pending payment on the stay. That payment becomes paid through the
 * gateway's records or through points, and failed when the app reports so. The payment object on
 * the stay is the state they all share, so createTransaction has to come before the other steps.
 */
import { type Answer, type MemberCall, ok, refuse } from '../adapter';
import { findPayment, payments } from '../engine/cart/gateway';
import { daysBetween } from '../engine/days';
import { engineRow } from '../engine/wire';
import { changePoints } from '../members/members';
import { aboutStay, forCheckIn, refuseStay, type Stay, wholeStay } from './stays';

/** MYR for each night. */
const TOURISM_TAX = 10;
const SUSTAINABILITY_FEE = 3;
/** The hotels in the state that asks for the fee. */
const HOTELS_WITH_FEE = ['2', '4', 'E'];

/**
 * Adds up the nights of all parts of the stay: parts of two and one nights are taxed as three.
 */
const nightsOf = (stay: Stay) =>
  wholeStay(stay).reduce((sum, { from, to }) => sum + daysBetween(from, to), 0);

/**
 * Both rows are always there, with a price of 0 where one doesn't apply, and TT stays first
 * because getTourismTax takes row 0. A stay without a first guest counts as one from abroad.
 */
function taxesOf(stay: Stay) {
  const isFromAbroad = stay.guests[0]?.nationality !== 'MALAYSIA';
  return [
    { code: 'TT', price: isFromAbroad ? TOURISM_TAX : 0 },
    { code: 'SC', price: HOTELS_WITH_FEE.includes(stay.hotel.code) ? SUSTAINABILITY_FEE : 0 },
  ];
}

const taxRows = (stay: Stay) =>
  taxesOf(stay).map(({ code, price }) =>
    engineRow(
      {
        RequestCode: code,
        NoOfNights: nightsOf(stay),
        UnitPrice: price.toFixed(2),
        TotalAmount: (price * nightsOf(stay)).toFixed(2),
      },
      '',
    ),
  );

export const getTaxes = aboutStay((stay) => ok({ DataDetail: taxRows(stay) }));

export const getTourismTax = aboutStay((stay) => ok(taxRows(stay)[0]));

const asItIs = (price: number) => price;

/** Everything that has to be paid before the room can be had, in MYR. */
export function amountDue(stay: Stay, featurePrice = asItIs) {
  // Before a room is assigned there is neither an early charge nor a feature, and the taxes still
  // count.
  const { earlyCharge = 0, features = [] } = stay.assigned ?? {};
  const prices = [
    earlyCharge,
    stay.preassignCharge ?? 0,
    ...features.map(({ price }) => featurePrice(price)),
    ...taxesOf(stay).map(({ price }) => price * nightsOf(stay)),
  ];
  // An early charge of 50, a feature at 20.50 and two nights with both taxes (20 and 6) give
  // "96.50". With Math.floor for the features it is "96.00".
  return prices.reduce((sum, price) => sum + price, 0).toFixed(2);
}

export function getPaymentModes({ member, language }: MemberCall): Answer {
  const mode = (en: string, zh: string, PaymentCode: string, PaymentId: string) => ({
    PaymentMode: { en, zh }[language],
    PaymentCode,
    PaymentId,
  });
  const paymentModes = [
    mode('Credit / Debit Card', '信用卡／借记卡', 'VC', '2'),
    mode('Online Banking', '网上银行', 'VC', '16'),
  ];
  // The code VP comes back as the payment's kind, and payWithPoints accepts no other.
  if (member.card) paymentModes.push(mode('Valmora Points', '澜岫积分', 'VP', '0'));
  return ok(undefined, { paymentModes });
}

/** In points a feature costs its whole ringgit only. */
const pointsDue = (stay: Stay) => Number(amountDue(stay, Math.floor));

/** The gateway's word counts, whatever the app has said. */
function readPayment(stay: Stay) {
  // Looks for a paid request with this folio and the amount fixed when the payment began, so
  // paying another sum doesn't count. A payment marked as failed still turns to paid once the
  // gateway has it.
  const { payment, folioId } = stay;
  if (payment && payment.state !== 'paid') {
    const asked = { referenceNo: folioId, amount: payment.amount, currency: 'MYR' };
    if (findPayment(asked, 'paid')) payment.state = 'paid';
  }
  return payment;
}
export const isPaid = (stay: Stay) => readPayment(stay)?.state === 'paid';

const codedRefusals: Record<string, () => Answer> = {
  '983': () => refuseStay('983: This payment is being made already.', '983：此付款已在进行中。'),
  '984': () => refuseStay('984: Your bank is still working on your payment.', '984：银行正在处理您的付款。'),
  '985': () => refuseStay('985: This stay has been paid for.', '985：此预订已付款。'),
};

const changedCharges = () =>
  refuseStay(
    'The charges of your stay have changed. Please go back and check them again.',
    '您的住宿费用已变更，请返回重新核对。',
  );

export const createTransaction = forCheckIn((stay, { params }) => {
  const isWaiting = payments.some(
    ({ request, state }) => request.referenceNo === stay.folioId && state === 'waiting',
  );
  // A stay that is paid comes first, then the code set for the next attempt, then a payment still
  // waiting at the gateway.
  const code = isPaid(stay) ? '985' : stay.nextPaymentCode || (isWaiting && '984');
  // The set code serves one attempt only, and is used up even when the stay turns out to be paid.
  stay.nextPaymentCode = '';
  const due = amountDue(stay);
  // A set code of 985 has to leave the stay really paid, or the message would contradict isPaid.
  if (code === '985') stay.payment = { kind: params.paymentModeCode ?? '', amount: due, state: 'paid' };
  if (code) return codedRefusals[code]();
  // Compared as numbers, so "96.5" matches "96.50"; a missing total becomes NaN and is refused.
  if (Number(params.totalAmt) !== Number(due)) return changedCharges();
  stay.payment = { kind: params.paymentModeCode ?? '', amount: due, state: 'pending' };
  return ok();
});

export const updateTransaction = aboutStay((stay, { params }) => {
  const payment = readPayment(stay);
  // The app's claim of success is only confirmed, never recorded. Any other status fails a pending
  // payment but leaves a paid one alone.
  if (params.status === 'PAYMENT_SUCCESS')
    return payment?.state === 'paid'
      ? ok()
      : refuseStay('We have not received your payment.', '我们尚未收到您的付款。');
  if (payment?.state === 'pending') payment.state = 'failed';
  return ok();
});

/** The outcome that the app has seen; of a payment at the gateway the stay's bill knows already. */
export const postPayment = aboutStay(({ payment }, { params }) => {
  if (payment?.state === 'pending' && params.transactionSuccess === 'false') payment.state = 'failed';
  return ok();
});

/** Points come from the account of whoever is signed in, whatever id the request names. */
export const payWithPoints = forCheckIn((stay, { params, member }) => {
  const { payment } = stay;
  if (isPaid(stay)) return codedRefusals['985']();
  // Points need a payment begun with the kind VP; one that has failed must be started again.
  if (payment?.state !== 'pending' || payment.kind !== 'VP')
    return refuseStay('Please start your payment again.', '请重新付款。');
  const points = Number(params.amount);
  // Written as a negation so that NaN is refused along with zero and negative amounts. The amount
  // must equal the rounded total, 96 in the example of amountDue, although createTransaction asked
  // for 96.50.
  if (!(points > 0) || points !== pointsDue(stay)) return changedCharges();
  if (points > member.points)
    return refuse('You don’t have enough points for this payment.', '您的积分不足以支付此款项。');
  changePoints(member, -points, `Check-in ${stay.folioId}`);
  payment.state = 'paid';
  return ok({ CreditBalance: String(member.points) });
});
