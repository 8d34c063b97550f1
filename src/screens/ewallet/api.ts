import type { Dispatch } from '@reduxjs/toolkit';
import { type AdapterResponse, MfpAdapterRequest } from '../../api/mfpAdapterRequest';
import { AppConfig } from '../../config/appConfig';
import { inLanguage } from '../../i18n/i18n';
import { getItem, setItem } from '../../platform/storage/vault';
import { accountAdapter } from '../../services/account/accountAdapter';
import { CredentialCache } from '../../services/credentialCache';
import type { Reply } from '../../services/settleOnce';
import { EwalletActions, type WalletPurse } from '../../store/ewalletSlice';
import { store } from '../../store/store';
import { UserActions } from '../../store/userSlice';
import { isTrue } from '../../utils/isTrue';
import { fromCents } from '../../utils/money/amounts';
import { getErrorMessage } from '../../utils/requests/errorMessage';
import { dispatchForThisSignIn, forThisSignIn } from '../../utils/waiting/currentSignIn';

const wallet = new MfpAdapterRequest('eWalletAdapterDEV');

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

/** Somebody who can be sent money. */
export type EwalletUser = {
  id: string;
  name?: string;
  countryCode?: string;
  /** Without the country code. */
  phoneNumber?: string;
  /** PNG as base64. */
  picture?: string | null;
  /** The member id. */
  krxid?: string;
  status?: string;
};

export type EwalletTopupOrder = { paymentRedirectUrl?: string };

export type EwalletAuthResult = {
  accessToken?: string;
  userKey?: string;
  /** Key of the one-time number in the member's payment code. */
  secretKey?: string;
  /** The phone number has no country code. */
  user?: { email?: string; phoneNumber?: string };
  /** Minor units. */
  balance?: { pointType: string; amount: number }[];
};

export const UPDATE_EWALLET_LIST = (dispatch: Dispatch, purses: WalletPurse[]) =>
  void dispatch(EwalletActions.updateEwalletList(purses));

export const UPDATE_SELECTED_EWALLET = (dispatch: Dispatch, purse: WalletPurse | null) =>
  void dispatch(EwalletActions.updateSelectedEwallet(purse));

/** Shows what the purses hold since a transaction. Some transactions don't tell. */
export function refreshPurses(dispatch: Dispatch, { pointAfter }: Pick<EwalletTransaction, 'pointAfter'>) {
  const purses = store.getState().ewallet.ewallet;
  if (!purses || !pointAfter) return;
  const refreshed = purses.map((purse) => {
    const amount = pointAfter[AppConfig.ewalletId[purse.id]];
    return amount === undefined ? purse : { ...purse, amount: fromCents(amount) };
  });
  UPDATE_EWALLET_LIST(dispatch, refreshed);
}

/** Whether the answer is the wallet's own. It may still hold a refusal in `error`. */
export const isDelivered = ({ isSuccessful, success = true }: EwalletResponse) =>
  isTrue(isSuccessful) && isTrue(success);

const heldBack = new WeakSet<object>();

/** For a call that failed: whether it had gone out, so that what it asked for may have been done. */
export const mayHaveArrived = (failure: unknown) => failure instanceof Error && !heldBack.has(failure);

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

/** The wallet knows nothing of the app's sessions, so each operation asks first; a refusal is what it fails with. */
export async function checkLoginSession() {
  const sessionId = await CredentialCache.getLoggedInSessionId();
  const answer = await accountAdapter.sendRequest('retrieveSessionInfo', { sessionId });
  if (!isTrue(answer.success)) return Promise.reject(answer);
  return sessionId;
}

/** Sends a call that the access token signs; it is read each time, as a new session may have brought another. */
async function sendSigned<Item>(
  procedure: string,
  fields: object = {},
  options?: { noAuth: boolean },
): Promise<EwalletResponse<Item>> {
  const token = await getItem('EWalletAccessToken');
  return (await wallet.sendRequest(procedure, { token, ...fields }, options)) as EwalletResponse<Item>;
}

async function ask<Item>(...call: Parameters<typeof sendSigned>) {
  await checkLoginSession().catch((failure) => {
    heldBack.add(failure);
    throw failure;
  });
  return sendSigned<Item>(...call);
}

export async function Authenticate(): Promise<EwalletResponse<EwalletAuthResult>> {
  const sessionID = await checkLoginSession();
  return wallet.sendRequest('Auth', { sessionID }) as Promise<EwalletResponse<EwalletAuthResult>>;
}

/** Opens the member's wallet session and keeps its token and keys; the caller reads the rest of the answer. */
export async function openWalletSession(dispatch: Dispatch) {
  const isStillThere = forThisSignIn();
  const dispatchIfThere = dispatchForThisSignIn(dispatch);
  const answer = await Authenticate();
  if (!isTrue(answer.isSuccessful) || answer.error || !answer.item || !isStillThere()) return answer;
  const { accessToken, userKey, secretKey } = answer.item;
  if (accessToken) await setItem('EWalletAccessToken', accessToken).catch(() => undefined);
  dispatchIfThere(UserActions.updateUserKey(userKey ?? ''));
  dispatchIfThere(UserActions.updateSecretKey(secretKey ?? ''));
  return answer;
}

export type EwalletOtpResult = { destination?: string; channel?: string };
export type PinAction = 'SET_PIN' | 'FORGET_PIN';

/** Sends a code for the payment PIN. The wallet checks it when the PIN is registered. */
export const RequestOTP = (channel: string, destination: string, type: PinAction) =>
  ask<EwalletOtpResult>('RequestOTP', { channel, destination, type }, { noAuth: true });

export const RegisterPaymentPIN = (pin: string, verificationCode: string) =>
  ask('ProfileRegisterPaymentPin', { pin, verificationCode });

export const GetProfile = () => ask<EwalletAuthResult>('Profile');

/** Begins an online top-up of so many minor units. */
export const Topup = (amount: number) => ask<EwalletTopupOrder>('Topup', { amount });

export const PinTopup = (code: string) => ask<EwalletTransaction>('PinCodeTopup', { code });

/** Takes phone numbers joined by commas, and gives those who have a wallet. */
export const GetFriend = (phoneNumbers: string) => ask<EwalletUser>('TransferGetFriend', { phoneNumbers });

export const GetRecentTransferUser = () => ask<EwalletUser>('GetRecentTransferUser');

/** Takes what a member's transfer code says. */
export const GetFriendById = (id: string) => ask<{ user?: EwalletUser }>('GetFriendsByID', { id });

export type TransferResult = { transaction?: EwalletTransaction };

/** Sends so many minor units from one of the member's purses. */
export const TransferFund = (recipientID: string, amount: number, walletType: PurseId, pin = '') =>
  ask<TransferResult>('TransferFund', { recipientID, amount, currencyType: 'MYR', walletType, pin });

const STATUSES = '&status=SUCCESS&status=FULLY_REFUNDED&status=PARTIALLY_REFUNDED';

/** What was moved between two moments, written like "2024-05-01T00:00:00Z"; no purse id means all purses. */
export function GetWalletHistory(start: string, end: string, purseId: PurseId | '', cursor?: string) {
  const purse = purseId ? `walletTypes=${purseId}&` : '';
  const next = cursor ? `&cursor=${cursor}` : '';
  const parameters = `?${purse}startAt=${start}&endAt=${end}${STATUSES}${next}`;
  return ask<EwalletTransaction>('TransactionHistory', { parameters });
}

/** Asks what became of a payment code; the answer has no item until somebody has used it. */
export const GetTransactionByQR = (id: string) => ask<EwalletTransaction>('GetTransactionByQR', { id });

/** Completes a payment that waits for its PIN. Sending it again pays nothing again. */
export const GetTransactionByQRwithPIN = (id: string, pin: string) =>
  sendSigned<EwalletTransaction>('InsertTransactionPin', { id, pin }, { noAuth: true });
