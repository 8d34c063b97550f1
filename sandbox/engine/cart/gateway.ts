import { randomInt } from 'node:crypto';

type Asked = { referenceNo: string; amount: string; currency: string };

/** What a payer hands to the gateway; every value is a text. */
export type PaymentRequest = Record<string, string> & Asked;

export type Payment = {
  transactionId: string;
  request: PaymentRequest;
  /** "void": the money went back, as the payer's own system had no use for it. */
  state: 'waiting' | 'paid' | 'failed' | 'canceled' | 'void';
  error: string;
  authorizationCode: string;
  at: Date;
};

/** Takes a payer's back end's view of a payment: false gives the money back. */
type BackEnd = (payment: Payment) => boolean;

/** The back-end addresses to which the gateway reports, by path. */
export const backEnds: Record<string, BackEnd> = {};

/** Check-in and e-cash payments are reported here; their systems look them up by reference. */
export const mobileReports = '/gateway/reports/mobile';
backEnds[mobileReports] = () => true;

/** Every payment that was tried, newest first. */
export const payments: Payment[] = [];

const required = [
  'merchantCode',
  'referenceNo',
  'amount',
  'currency',
  'productDescription',
  'userName',
  'userEmail',
  'country',
  'backendUrl',
];

const pathOf = (address: string) => (URL.canParse(address) ? new URL(address).pathname : address);

/** Why the gateway can't take a request; nothing when it can. */
export function problemWith(request: PaymentRequest) {
  const missing = required.find((field) => !request[field]);
  if (missing) return `The request has no ${missing}.`;
  if (!/^\d+\.\d\d$/.test(request.amount) || Number(request.amount) <= 0) return 'The amount is not valid.';
  if (!backEnds[pathOf(request.backendUrl)]) return 'The back-end address is not known.';
  return undefined;
}

/** A payment of exactly this reference, amount and currency. */
export const findPayment = ({ referenceNo, amount, currency }: Asked, state: Payment['state']) =>
  payments.find(
    ({ request, ...payment }) =>
      payment.state === state &&
      request.referenceNo === referenceNo &&
      request.amount === amount &&
      request.currency === currency,
  );

/** Ends a payment the way the payer chose and reports it. A payment that was made is never made twice. */
export function endPayment(request: PaymentRequest, state: Payment['state'], error = ''): Payment {
  const made = findPayment(request, 'paid');
  if (made) return made;

  let payment = findPayment(request, 'waiting');
  if (!payment) {
    const transactionId = `T${randomInt(100_000_000, 1_000_000_000)}`;
    payment = { transactionId, request, state, error, authorizationCode: '', at: new Date() };
    payments.unshift(payment);
  }
  Object.assign(payment, { state, error, at: new Date() });
  if (state === 'paid') payment.authorizationCode = String(randomInt(100_000, 1_000_000));
  if (state !== 'waiting' && !backEnds[pathOf(request.backendUrl)](payment) && state === 'paid')
    Object.assign(payment, { state: 'void', error: 'The merchant did not accept this payment' });
  return payment;
}
