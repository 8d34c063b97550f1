import type { Dispatch } from '@reduxjs/toolkit';
import { StorageKeys } from '../../config/storageKeys';
import { getDeviceInfo } from '../../platform/device/deviceInfo';
import { getItem } from '../../platform/storage/plainStorage';
import { store } from '../../store/store';
import { UserActions } from '../../store/userSlice';
import { isTrue } from '../../utils/isTrue';
import { beginNextSignIn, forThisSignIn, guardThisSignIn } from '../../utils/waiting/currentSignIn';
import { AppAnalytics } from '../analytics';
import { CredentialCache } from '../credentialCache';
import { accountAdapter, encryptPasswordHash } from './accountAdapter';
import {
  type AccountProfile,
  type AccountResponse,
  CONFIRM_SIGN_IN,
  type LoginCredentials,
} from './accountTypes';
import { finishSaves } from './savesInTurn';
import { handleLoginResponse } from './signInResult';

const SIGNED_OUT = { noAuth: true };
/** Nobody looks at a spinner for a minute, and for another one when the first answer was lost. */
const AT_START = { timeout: 30_000 };
const confirmation = (isContinueLogin?: boolean) => (isContinueLogin ? { isContinueLogin } : {});

function identifierOf({ type, email, phone, member, otp = '' }: LoginCredentials) {
  switch (type) {
    case 'email':
      return { email, otp };
    case 'mobile':
      return { mobile: phone, otp };
    case 'memberId':
      return { cardId: member };
    default:
      throw new Error('Invalid login method');
  }
}

async function requestSignIn(credentials: LoginCredentials): Promise<AccountResponse> {
  const identifier = identifierOf(credentials);
  const [fcmToken, hmsToken, password] = await Promise.all([
    getItem(StorageKeys.fcmToken),
    getItem(StorageKeys.hwPushToken),
    encryptPasswordHash(credentials.password),
  ]);
  return accountAdapter.sendRequest<AccountProfile>(
    'loginV2',
    {
      ...identifier,
      password: password ?? '',
      fcmToken: fcmToken ?? '',
      hmsToken: hmsToken ?? '',
      deviceName: getDeviceInfo().deviceName,
      ...confirmation(credentials.isContinueLogin),
    },
    SIGNED_OUT,
  );
}

/**
 * Signs in by password. It gives the answer at once; the store follows a moment later, and the navigator
 * then shows the tabs.
 */
export async function login(dispatch: Dispatch, credentials: LoginCredentials): Promise<AccountResponse> {
  const isStillThere = forThisSignIn();
  void AppAnalytics.currentInstance.logLogin({ method: credentials.type });
  const response = await requestSignIn(credentials);
  void handleLoginResponse(dispatch, { response, credentials, isStillThere });
  return response;
}

const endSessionOnServer = (sessionId: string | null | undefined) =>
  accountAdapter.sendRequest('logout', { loginSessionId: sessionId, sessionId }).catch(() => undefined);

const requestTokenSignIn = async (isContinueLogin?: boolean): Promise<AccountResponse> =>
  accountAdapter.sendRequest<AccountProfile>(
    'authenticateBioV2',
    {
      loginToken: await CredentialCache.getBiometriceLoginToken(),
      oneId: await CredentialCache.getLoggedInOneId(),
      ...confirmation(isContinueLogin),
    },
    SIGNED_OUT,
  );

/**
 * Whether the last member's token still opens the account. Nobody is signed in by it: the service knows the token before
 * it asks back about a session, and one that it opens is ended.
 */
export async function isAccountThere() {
  const answer = await requestTokenSignIn();
  if (Number(answer.code) === CONFIRM_SIGN_IN) return true;
  if (!isTrue(answer.success)) return false;
  void endSessionOnServer(answer.result?.sessionId);
  return true;
}

/** Signs in with the token that the last sign-in on this phone has left. */
export async function authenticateBio(
  dispatch: Dispatch,
  { isContinueLogin }: { isContinueLogin?: boolean } = {},
): Promise<AccountResponse> {
  const isStillThere = forThisSignIn();
  const response = await requestTokenSignIn(isContinueLogin);
  void handleLoginResponse(dispatch, { response, isStillThere });
  return response;
}

/**
 * The member record of the stored session, asked for again when the member has changed something meanwhile: the answer
 * would undo that. The first argument is accepted for older callers.
 */
export async function retrieveMemberInfo(
  _sessionId?: string,
  autoLogin = 'false',
  skipDrsProfileSync = '',
): Promise<AccountResponse> {
  const isStillThere = forThisSignIn();
  const { profile: before } = store.getState().user;
  const answer = await accountAdapter.sendRequest<AccountProfile>(
    'retrieveMemberInfo',
    { sessionId: await CredentialCache.getLoggedInSessionId(), skipDrsProfileSync, autoLogin },
    autoLogin === 'true' ? AT_START : undefined,
  );
  const isOld = isTrue(answer.success) && isStillThere() && store.getState().user.profile !== before;
  return isOld ? retrieveMemberInfo(_sessionId, autoLogin, skipDrsProfileSync) : answer;
}

type Reload = { autoLogin?: 'true'; skipDrsProfileSync?: string; noSession: string; refused: string };

async function reloadMember(dispatch: Dispatch, reload: Reload): Promise<AccountResponse> {
  const isStillThere = forThisSignIn();
  if (!(await CredentialCache.getLoggedInSessionId())) throw new Error(reload.noSession);
  const ask = () => retrieveMemberInfo(undefined, reload.autoLogin, reload.skipDrsProfileSync);
  // Whoever opens the app again needn't type the password because one answer was lost.
  const response = await ask().catch((error) => (reload.autoLogin ? ask() : Promise.reject(error)));
  if (!isTrue(response.success) || !response.result) throw new Error(reload.refused);
  void handleLoginResponse(dispatch, { response, isStillThere });
  return response;
}

/** Signs in again with the session that was stored when the app was last open. */
export const attemptAutoLogin = (dispatch: Dispatch) =>
  reloadMember(dispatch, {
    autoLogin: 'true',
    noSession: 'Auto login failed, no saved session ID',
    refused: 'Auto login failed, session ID is invalid/ expired',
  });

/** Refreshes the signed-in member's profile. */
export const retrieveMemberInfoAndCache = (dispatch: Dispatch, skipDrsProfileSync = '') =>
  reloadMember(dispatch, {
    skipDrsProfileSync,
    noSession: 'retrieve member info failed, no saved session ID',
    refused: 'retrieve member info failed',
  });

/** After points were spent, which not every member has a wallet to tell of. */
export const refreshPoints = (dispatch: Dispatch) =>
  void retrieveMemberInfoAndCache(dispatch).catch(() => {
    // The balances follow at the next refresh.
  });

/** Ends the session here and on the server, whose answer nobody waits for. */
export async function logout(dispatch: Dispatch) {
  const isStillThere = forThisSignIn();
  await finishSaves();
  if (!isStillThere()) return;
  // A refresh that is still under way must not bring the member back.
  beginNextSignIn();
  // With a deleted account the phone has forgotten the session already.
  const sessionId =
    (await CredentialCache.getLoggedInSessionId()) || store.getState().user.customerdetails.sessionid;
  void endSessionOnServer(sessionId);
  await CredentialCache.logoutClearCred().catch(() => undefined);
  void AppAnalytics.currentInstance.resetUser();
  // The slices all answer this one action.
  dispatch(UserActions.logout());
}

/** Without a message it forgets the one that was shown; the member's data went when it arrived. */
export const setSessionExpiredMessage = (dispatch: Dispatch, message = '') =>
  void dispatch(UserActions.setSessionExpiredMessage(message));

export const SET_LOGIN_EXPIRED = (dispatch: Dispatch) =>
  void dispatch(UserActions.loginFailure('expired', false));

/**
 * For services that know nothing of the app's sessions: their operations ask first. A refusal is what it fails with, and
 * it fails once the member has gone, whose operation must not follow then.
 */
export async function checkLoginSession() {
  const refuseNextMember = guardThisSignIn();
  const sessionId = await CredentialCache.getLoggedInSessionId();
  const answer = await accountAdapter.sendRequest('retrieveSessionInfo', { sessionId });
  if (!isTrue(answer.success)) return Promise.reject(answer);
  refuseNextMember();
  return sessionId;
}
