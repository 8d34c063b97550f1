import { type AdapterResponse, MfpAdapterRequest } from '../../api/mfpAdapterRequest';
import type { AppConfig } from '../../config/appConfig';
import { inLanguage } from '../../i18n/i18n';
import { getItem } from '../../platform/storage/vault';
import type { WalletPurse } from '../../store/ewalletSlice';
import { isTrue } from '../../utils/isTrue';
import { getErrorMessage } from '../../utils/requests/errorMessage';
import { callInVain } from '../../utils/requests/inVain';
import { listOf } from '../../utils/requests/plainValues';
import { guardThisSignIn } from '../../utils/waiting/currentSignIn';
import { checkLoginSession } from '../account/session';
import type { Reply } from '../payments/openPayments';

export const wallet = new MfpAdapterRequest('eWalletAdapterDEV');

type EwalletError = {
  message?: string;
  messages?: { CN?: string };
  descriptions?: { EN?: string; CN?: string };
};

/** `isSuccessful` tells that the wallet answered; `error` that it refused. */
export type EwalletResponse<Item = unknown> = AdapterResponse & {
  error?: EwalletError;
  item?: Item;
  /** Answers with a list have it here. */
  items?: Item[];
  /** Where the history goes on; absent on its last page. */
  cursor?: string;
};

/** The wallet's names of its purses: cash, treats and points. */
export type PurseId = (typeof AppConfig.ewalletId)[WalletPurse['id']];

/** Amounts are minor units. */
export type EwalletTransaction = {
  id: string;
  type: string;
  status: string;
  total: number;
  /** The reference for receipts. */
  transactionID?: string;
  transactedAt: string;
  /** What the purses hold since. */
  pointAfter?: Partial<Record<PurseId, number>> | null;
  error?: EwalletError | null;
  storeName?: string | null;
  recipientName?: string | null;
  /** "DEBIT" is money in. */
  orders?: { amount: number; option: string; walletType: string }[];
};

/** Whether the answer is the wallet's own. It may still hold a refusal in `error`. */
export const isDelivered = ({ isSuccessful, success = true }: EwalletResponse) =>
  isTrue(isSuccessful) && isTrue(success);

/** The wallet's own words for a refusal, in the shown language. */
export const ewalletErrorText = ({ message = '', messages }: EwalletError) =>
  inLanguage(message, messages?.CN || message);

/** Reads the answer to a change: what it has led to, or a refusal. Any other answer is as good as a lost one. */
export function readReply<Done>(
  answer: EwalletResponse,
  done: Done | undefined,
): Reply<Done, EwalletResponse> {
  if (answer.error || (!isDelivered(answer) && getErrorMessage(answer))) return { refusal: answer };
  if (done === undefined) throw new Error('The answer tells nothing');
  return { done };
}

/** Why a transaction has failed, in the shown language; empty when it doesn't tell. */
export function failureReason({ error }: Partial<EwalletTransaction>) {
  const { EN = '', CN = '' } = error?.descriptions ?? {};
  return inLanguage(EN, CN || EN);
}

/** Sends a call that the access token signs; it is read each time, as a new session may have brought another. */
export async function sendSigned<Item>(
  procedure: string,
  fields: object = {},
  options?: { noAuth: boolean },
): Promise<EwalletResponse<Item>> {
  const refuseNextMember = guardThisSignIn();
  const token = await getItem('EWalletAccessToken');
  refuseNextMember();
  const answer = await wallet.sendRequest(procedure, { token, ...fields }, options);
  return { ...answer, items: listOf(answer.items) } as EwalletResponse<Item>;
}

export async function ask<Item>(...call: Parameters<typeof sendSigned>) {
  await checkLoginSession().catch((failure) => {
    throw callInVain(failure);
  });
  return sendSigned<Item>(...call);
}
