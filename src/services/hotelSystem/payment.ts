import type { PaymentResultStatus } from '../../constants/checkinCodes';
import type { PaymentResult } from '../../platform/payment/paymentGateway';
import type { CheckinGuest, CheckinReservation } from '../../store/checkinRecords';
import { plain, plainRows } from '../../utils/requests/plainValues';
import { failureText, order } from './client';
import { stayKey } from './reservation';

export type CheckinPaymentMode = {
  /** The label. */
  PaymentMode: string;
  /** A `POST_PAYMENT_TYPE`. */
  PaymentCode: string;
  /** The gateway's id of the method. */
  PaymentId: string;
};

export async function GET_PAYMENT_MODE(propertyCode: string) {
  const answer = await order('GetPaymentModes', { propertyCode });
  return plainRows<CheckinPaymentMode>(answer.paymentModes);
}

/** The charges as the system takes them: a JSON list. */
export type RoomRequestWireList = string;

/** What is paid, and how. */
export type CheckinCharge = {
  reservation: CheckinReservation;
  /** Ringgit, as text. */
  totalAmt: string;
  roomRequest: RoomRequestWireList;
  /** A `POST_PAYMENT_TYPE`. */
  paymentModeCode: string;
  paymentId: string;
};

/** Fields that the system wants in every payment record, though the app has nothing to say in them. */
const LEFT_EMPTY = {
  remarks: '',
  statusUpdate: '0',
  refName: '',
  refNo: '',
  refDate: '',
  billingTo: '',
  billingAddress: '',
  advPaymentType: '1',
  postTransactionId: '',
  retryPost: '0',
};

type PaymentRecord<More extends string> = Record<
  | keyof typeof LEFT_EMPTY
  | keyof ReturnType<typeof stayKey>
  | keyof Omit<CheckinCharge, 'reservation'>
  | 'transactionId'
  | 'CCName'
  | 'CCNo'
  | 'S_bankname'
  | 'S_country'
  | 'authorizationCode'
  | More,
  string | boolean
>;
type CheckinTransactionRecord = PaymentRecord<
  'krxId' | 'guestFirstName' | 'guestLastName' | 'checkInDate' | 'checkOutDate' | 'paymentStatus'
>;
type AdvancePaymentPosting = PaymentRecord<
  'transactionSuccess' | 'transactionStatus' | 'transactionStatusReason'
>;

/**
 * Notes down a payment before it is made. A refusal may hold one of the codes "983", "984" and "985" in its
 * text; "985" says that the stay is paid already.
 */
export async function CHECK_AND_ADD_TRANSACTION_RECORD(
  { reservation, totalAmt, roomRequest, paymentModeCode, paymentId }: CheckinCharge,
  [mainGuest]: CheckinGuest[],
  paymentStatus: PaymentResultStatus,
) {
  await order('CreateAndCheckTransactionRecord', {
    krxId: mainGuest?.user_id ?? '',
    guestFirstName: mainGuest?.first_name ?? '',
    guestLastName: mainGuest?.last_name ?? '',
    checkInDate: reservation.CheckInDateTime,
    checkOutDate: reservation.CheckOutDateTime,
    ...stayKey(reservation),
    paymentModeCode,
    totalAmt: Number(totalAmt) ? totalAmt : '',
    ...LEFT_EMPTY,
    roomRequest,
    transactionId: '',
    CCName: '',
    CCNo: '',
    S_bankname: '',
    S_country: '',
    authorizationCode: '',
    paymentId,
    paymentStatus,
  } satisfies CheckinTransactionRecord);
}

/** Whether the system has refused a payment because it knows of one that was made. */
export const isPaidAlready = (refusal: unknown) => failureText(refusal).includes('985');

/** Tells how the payment that was noted down has ended. */
export async function UPDATE_TRANSACTION_RECORD(
  { FolioID }: Pick<CheckinReservation, 'FolioID'>,
  status: PaymentResultStatus,
) {
  await order('UpdateTransactionRecord', { reservationNo: FolioID, status });
}

/** Posts the outcome of a payment to the stay's bill; a status only when it failed. */
export async function POST_FIT_ADV_PAYMENT_WITH_ROOM_REQ(
  { reservation, totalAmt, roomRequest, paymentModeCode, paymentId }: CheckinCharge,
  gatewayResult: Partial<PaymentResult>,
  failure?: PaymentResultStatus,
) {
  await order('PostFITAdvPaymentWithRoomReq', {
    ...stayKey(reservation),
    paymentModeCode,
    totalAmt,
    ...LEFT_EMPTY,
    refNo: gatewayResult.drsDocumentNumber ?? '',
    roomRequest,
    transactionId: gatewayResult.transactionID ?? '',
    transactionSuccess: !failure,
    transactionStatus: failure ?? '',
    transactionStatusReason: (failure && gatewayResult.error) ?? '',
    CCName: gatewayResult.ccName ?? '',
    CCNo: gatewayResult.ccNo ?? '',
    S_bankname: gatewayResult.s_bankname ?? '',
    S_country: gatewayResult.s_country ?? '',
    authorizationCode: gatewayResult.authorizationCode ?? '',
    paymentId,
  } satisfies AdvancePaymentPosting);
}

/** Pays with points, and gives the member's new balance. */
export async function PAY_BY_VP(
  memberid: string,
  { FolioID, PropertyCode }: CheckinReservation,
  amount: string,
  /** The request codes of the charges: a JSON list. */
  reqCode: string,
) {
  const answer = await order('DeductPrepaidCreditByLocation', {
    memberid,
    folioId: FolioID,
    propertyCode: PropertyCode,
    amount,
    reqCode,
  });
  return plain<{ CreditBalance?: string | number }>(answer.result ?? {});
}
