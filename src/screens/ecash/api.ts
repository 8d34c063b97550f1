import { type AdapterResponse, MfpAdapterRequest } from '../../api/mfpAdapterRequest';
import { askCasino, cashless } from '../../services/casino';
import { showFailureDialog } from '../../services/failureDialog';
import { credentialCrypto } from '../../utils/credentials/credentialCrypto';
import { plainRows } from '../../utils/requests/plainValues';

const books = new MfpAdapterRequest('crintAdapter');

/** Steps of a transfer to a slot machine go through the casino's queue. */
const QUEUED = { withQueue: 'true' };

export type EcashHistoryRow = {
  trxid?: string;
  /** "DD MMM YYYY, h:mmA" */
  transactionDatetime?: string;
  transactionType?: string;
  trxStatus?: string;
  /** Negative for money out. */
  topupAmount?: number | string;
  /** Plain text, or the JSON text of a record whose values name the place. */
  locationArea?: string;
};

/** Oldest first. */
export async function PlayerHistoryTransaction(cardId: string) {
  const answer = await askCasino(cashless, 'playerHistoryTransaction', { cardId });
  return { ...answer, historyTransactions: plainRows<EcashHistoryRow>(answer.historyTransactions) };
}

export type EcashQrVerificationResult = AdapterResponse & {
  slotLocationNumber?: string;
  /** The member's status at this machine. */
  vipStatus?: string;
  isSlotQr?: unknown;
};

export const ecashQrVerification = (cardId: string, qrString: string): Promise<EcashQrVerificationResult> =>
  askCasino(cashless, 'ecashQrVerification', { cardId, qrString, ...QUEUED });

export type EcashRedemptionRegistration = AdapterResponse & {
  transferlimit?: number | string;
  transactiontoken?: string;
  trxid?: string;
};

export const redemptionEnquiryAndRegistration = (
  cardId: string,
  customerName: string,
  locationCode: string,
  balanceType: string,
): Promise<EcashRedemptionRegistration> =>
  askCasino(cashless, 'redemptionEnquiryAndRegistration', {
    cardId,
    customerName,
    locationCode,
    balanceType,
    ...QUEUED,
  });

/** Nothing, when the PIN is none that could be sent: the member has been told. */
export async function VerifyEcashPin(cardId: string, pin: string): Promise<AdapterResponse | undefined> {
  const { code, result } = await credentialCrypto(pin);
  if (code !== 200) return showFailureDialog(result as string) as undefined;
  return askCasino(cashless, 'verifyEcashPin', { cardId, ecashPin: result.encryptedText });
}

type TransferArguments = [
  cardId: string,
  transactionId: string,
  transactionToken: string,
  transferAmount: number,
  balanceType: string,
];

const transferFields = ([
  cardId,
  transactionId,
  transactionToken,
  transferAmount,
  balanceType,
]: TransferArguments) => ({
  transactionId,
  transactionToken,
  cardId,
  balanceType,
  transferAmount,
  ...QUEUED,
});

/** Asks for a registered transfer. Asking for the same one again moves nothing twice. */
export const redeemAndTransferCredit = (...transfer: TransferArguments) =>
  askCasino(cashless, 'redeemAndTransferCredit', transferFields(transfer));

export type EcashTransferStatus = AdapterResponse & {
  requestInQueue?: unknown;
  /** Milliseconds to wait before asking again. */
  requeryInterval?: number | string;
  /** 1: transferred. */
  status?: number | string;
  paymentCompletedTime?: string;
  ecashbal?: number | string;
  errormessages?: string;
};

export const getTransferRequestStatus = (...transfer: TransferArguments): Promise<EcashTransferStatus> =>
  askCasino(cashless, 'getTransferRequestStatus', transferFields(transfer));

export type EcashFundRegistration = AdapterResponse & {
  transactiontoken?: string;
  /** The payment's reference at the gateway. */
  trxid?: string;
};

export const FundTransactionRegistration = (
  cardId: string,
  customerName: string,
  topUpAmount: number,
): Promise<EcashFundRegistration> =>
  askCasino(cashless, 'fundTransactionRegistration', { cardId, customerName, topUpAmount });

export type EcashTopupResult = AdapterResponse & {
  /** 1: in the float; 2: waits for verification; 0: failed. */
  status?: number | string;
  paymentCompletedTime?: string;
};

/** How a payment ended at the gateway; both reports carry it. */
export type PaymentReport = {
  ccName: string;
  ccNo: string;
  bankName: string;
  /** "1" when the money was taken, else "0". */
  paymentSuccess: '0' | '1';
  authorizationCode: string;
  error?: string;
};

const COUNTRY = 'MALAYSIA';

/** Tells the cashless system how a float top-up ended. */
export const transactionPaymentService = (
  topUp: {
    transactionId: string;
    transactionToken: string;
    ipayTransactionId: string;
    cardId: string;
    topUpAmount: number;
  },
  { bankName, error = '', ...payment }: PaymentReport,
): Promise<EcashTopupResult> =>
  askCasino(cashless, 'transactionPaymentService', {
    ...topUp,
    ...payment,
    sBankName: bankName,
    sCountry: COUNTRY,
    failureReason: error,
  });

/** Tells the casino's books what the gateway has answered. */
export const updatePaymentStatus = (
  charge: { transactionId: string; referenceNo: string; amount: number; paymentPurpose: 'CMTS' },
  { bankName, error = '', ...payment }: PaymentReport,
) =>
  askCasino(books, 'updatePaymentStatus', {
    ...charge,
    ...payment,
    s_bankname: bankName,
    s_country: COUNTRY,
    error,
  });
