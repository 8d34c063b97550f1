import { type EngineDay, pick, type RequestOf, send, sendForRows, version } from './client';
import type { EngineRecord } from './records';

export type PayModeOption = EngineRecord<'a:pmDisplayDesc' | 'a:PayMode' | 'a:PaymentId'>;

/** The ways to pay in a currency, named by its code. */
export const GetPayMode = (currency: string) =>
  sendForRows<PayModeOption>('nodeGetPayMode', { currency, ...version });

export type FixPaymentInfo = EngineRecord<'a:PFixPaymentId' | 'a:PCode'>;

/** The one way to pay that a cart's promotion may ask for. */
export const GetFixPaymentId = (request: RequestOf<['memberid', 'otcid', 'device_id']>) =>
  sendForRows<FixPaymentInfo>('nodeGetFixPaymentId', {
    ...pick(request, ['memberid', 'otcid', 'device_id']),
    ...version,
  });

export type PaymentRequestDetail = EngineRecord<
  'a:RefNo' | 'a:MERCHANT_TRANID' | 'a:AMOUNT' | 'a:CURRENCYCODE'
>;

const PAYMENT_FIELDS = [
  'memberid',
  'otcsmid',
  'otcid',
  'device_id',
  'mid',
  'ocuid',
  'dcid',
  'dccode',
  'dpmid',
  'cardtypecode',
  'paymode',
  'nationalityid',
] as const;

type PaymentRequest = RequestOf<typeof PAYMENT_FIELDS> & RequestOf<['cardtypeid', 'deviceip']>;

/** Asks the engine for the references with which the gateway charges a cart. */
export const DoOtherPayment = (request: PaymentRequest) =>
  send<{ GetPaymentRequestDetail_MobileResult?: PaymentRequestDetail[] }>('nodeDoOtherPayment', {
    ...pick(request, PAYMENT_FIELDS),
    cardtype: request.cardtypeid,
    ip: request.deviceip,
    ...version,
  });

export const BOOKING_STATUS = { paid: '1', failed: '0', pending: '6' } as const;

const STATUS_FIELDS = [
  'amount',
  'authcode',
  'ccno',
  'otcid',
  'refno',
  'transid',
  'memberid',
  'device_id',
  'errDesc',
] as const;

type StatusRequest = RequestOf<typeof STATUS_FIELDS> & {
  status: (typeof BOOKING_STATUS)[keyof typeof BOOKING_STATUS];
  /** When the gateway took the payment; now when it doesn't say. */
  transDate?: EngineDay;
};

export const UpdateBookingStatus = (request: StatusRequest) =>
  send<{ UpdateStatus_MResult?: string[] }>('nodeUpdateBookingStatus', {
    ...pick(request, STATUS_FIELDS),
    status: request.status,
    transDate: (request.transDate ?? new Date()).toISOString(),
    ...version,
  });
