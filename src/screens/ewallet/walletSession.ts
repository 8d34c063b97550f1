import type { Dispatch } from '@reduxjs/toolkit';
import { setItem } from '../../platform/vault';
import { UserActions } from '../../store/userSlice';
import { isTrue } from '../../utils/flags';
import { dispatchForThisSignIn, forThisSignIn } from '../../utils/signIn';
import { Authenticate } from './api';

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
