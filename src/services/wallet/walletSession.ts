import type { Dispatch } from '@reduxjs/toolkit';
import { setItem } from '../../platform/storage/vault';
import { UserActions } from '../../store/userSlice';
import { isTrue } from '../../utils/isTrue';
import { dispatchForThisSignIn, forThisSignIn } from '../../utils/waiting/currentSignIn';
import { checkLoginSession } from '../account/session';
import { ask, type EwalletResponse, wallet } from './client';

export type EwalletAuthResult = {
  accessToken?: string;
  userKey?: string;
  /** Key of the one-time number in the member's payment code. */
  secretKey?: string;
  /** The phone number has no country code. */
  user?: { email?: string; phoneNumber?: string };
  /** Minor units. */
  balance?: { pointType: string; amount: number }[] | null;
};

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

export const GetProfile = () => ask<EwalletAuthResult>('Profile');
