import type { Dispatch } from '@reduxjs/toolkit';
import { type AdapterResponse, MfpAdapterRequest } from '../../api/mfpAdapterRequest';
import { inLanguage } from '../../i18n/i18n';
import { getItem, setItem } from '../../platform/vault';
import { accountAdapter } from '../../services/account/accountAdapter';
import { CredentialCache } from '../../services/credentialCache';
import { UserActions } from '../../store/userSlice';
import { isTrue } from '../../utils/flags';
import { dispatchForThisSignIn, forThisSignIn } from '../../utils/signIn';

const wallet = new MfpAdapterRequest('eWalletAdapterDEV');

type EwalletError = {
  message?: string;
  messages?: { CN?: string };
  descriptions?: { EN?: string; CN?: string };
};

/** `isSuccessful` tells that the wallet answered; `error` that it refused. */
export type EwalletResponse<Item = unknown> = AdapterResponse & { error?: EwalletError; item?: Item };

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

/** The wallet's own words for a refusal, in the shown language. */
export const ewalletErrorText = ({ message = '', messages }: EwalletError) =>
  inLanguage(message, messages?.CN || message);

/** The wallet knows nothing of the app's sessions, so each operation asks first; a refusal is what it fails with. */
export async function checkLoginSession() {
  const sessionId = await CredentialCache.getLoggedInSessionId();
  const answer = await accountAdapter.sendRequest('retrieveSessionInfo', { sessionId });
  if (!isTrue(answer.success)) return Promise.reject(answer);
  return sessionId;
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
export async function RequestOTP(
  channel: string,
  destination: string,
  type: PinAction,
): Promise<EwalletResponse<EwalletOtpResult>> {
  await checkLoginSession();
  const token = await getItem('EWalletAccessToken');
  return wallet.sendRequest('RequestOTP', { token, channel, destination, type }, { noAuth: true }) as Promise<
    EwalletResponse<EwalletOtpResult>
  >;
}
