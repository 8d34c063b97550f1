/** What a payer hands to the gateway; every field reaches it. */
export type PaymentRequest = {
  paymentId?: string;
  merchantCode: string;
  /** The payer's own reference, by which its back end finds the payment. */
  referenceNo: string;
  /** Exactly two decimals, and no comma between thousands. */
  amount: string;
  currency: string;
  productDescription: string;
  userName: string;
  userEmail: string;
  userContact?: string;
  remark?: string;
  utfLang?: string;
  country: string;
  pCode?: string;
  fixPaymentid?: string;
  /** Where the gateway reports the payment to the payer's back end. */
  backendUrl: string;
  actionType?: string;
  tokenId?: string;
};

type ResultField =
  | 'transactionID'
  | 'referenceNo'
  /** Percent-encoded, with commas between thousands: read it with `readGatewayAmount`. */
  | 'amount'
  | 'authorizationCode'
  | 'error'
  | 'ccNo'
  | 'ccName'
  | 's_bankname'
  | 's_country'
  | 'DateTime'
  | 'drsDocumentNumber';

export type PaymentResult = Partial<Record<ResultField, string>>;

export const GATEWAY_EVENTS = ['ipay88:success', 'ipay88:failed', 'ipay88:canceled'] as const;
export type GatewayEvent = (typeof GATEWAY_EVENTS)[number];

/** The gateway's page was closed without a word, which doesn't tell whether the money was taken. */
export const UNCLEAR = 'unclear';

export type GatewayListener = (event: GatewayEvent | typeof UNCLEAR, result: PaymentResult) => void;
