import type { Dispatch } from '@reduxjs/toolkit';
import { AppConfig } from '../../config/appConfig';
import { accountAdapter, encryptPasswordHash } from '../../services/account/accountAdapter';
import type { AccountProfile, AccountResponse } from '../../services/account/accountTypes';
import { AppAnalytics } from '../../services/analytics';
import { CredentialCache } from '../../services/credentialCache';
import { showFailureDialog } from '../../services/failureDialog';
import { UserActions } from '../../store/userSlice';
import { CHANGE_PASSWORD_TYPE } from '../../utils/credentials/changePasswordType';
import { credentialCrypto } from '../../utils/credentials/credentialCrypto';
import { isTrue } from '../../utils/isTrue';
import type { EwalletResponse } from '../ewallet/api';
import type { SignUpRequest } from './signUpRequest';

/* The operations of the member and account service besides sign-in and session, which are in `services/account`. */

const SIGNED_OUT = { noAuth: true };
const { otpActionTypes, otpMethod } = AppConfig;

export type OtpRequestResult = {
  otpSentTo?: string;
  /** "email" in any letter case; anything else is the mobile number. */
  otpSentPlatform?: string;
  /** Seconds until another code may be asked for. */
  nextResend?: number;
  /** Seconds for which the code is good. */
  otpExpiry?: number;
};

/** A request names one contact: the e-mail address, or for any other method the mobile number. */
const contactOf = (method: string, email?: string, mobile?: string) =>
  method === otpMethod.email ? { email } : { mobile };

/* One-time codes and registration */

const cardFieldsOf = ({ email, mobile, type, password, ...others }: SignUpRequest) => others;

export async function requestOtpRegister(request: SignUpRequest) {
  const { type, email, mobile, password } = request;
  const fields = {
    mobile: () => ({ mobile }),
    email: () => ({ email }),
    krx: async () => ({
      mobile,
      email,
      regKRX: true,
      password: await encryptPasswordHash(password),
      ...cardFieldsOf(request),
    }),
  }[type];
  if (!fields) throw new Error('Invalid registration type');
  return accountAdapter.sendRequest<OtpRequestResult>(
    'requestOTP',
    { ...(await fields()), actionType: otpActionTypes.register },
    SIGNED_OUT,
  );
}

export async function register(request: SignUpRequest, otp: string) {
  const { type, email, mobile, password } = request;
  const fields = {
    mobile: { mobile, otp },
    email: { email, otp },
    krx: { mobile, email, otp, regKRX: true, ...cardFieldsOf(request) },
  }[type];
  if (!fields) throw new Error('Invalid registration type');
  void AppAnalytics.currentInstance.logSignUp({ method: type });
  return accountAdapter.sendRequest(
    'register',
    { ...fields, password: await encryptPasswordHash(password), actionType: otpActionTypes.register },
    SIGNED_OUT,
  );
}

export const REQUEST_OTP = (
  email: string | undefined,
  mobile: string | undefined,
  method: string,
  actionType: string,
  nricPassport = '',
  oneId = '',
) =>
  accountAdapter.sendRequest<OtpRequestResult>('requestOTP', {
    ...contactOf(method, email, mobile),
    actionType,
    ...(actionType === otpActionTypes.changeEmailMobile ? { oneId } : { nricPassport }),
  });

export const verifyOtpChgPwd = (
  email: string | undefined,
  mobile: string | undefined,
  method: string,
  otp: string,
) =>
  accountAdapter.sendRequest<{ pendingRequestCode?: string }>('verifyOTPChgPwd', {
    ...contactOf(method, email, mobile),
    otp,
  });

export const VERIFY_OTP_FOR_EWALLET = (
  email: string | undefined,
  mobile: string | undefined,
  method: string,
  otp: string,
) => accountAdapter.sendRequest('verifyOTPForEwallet', { ...contactOf(method, email, mobile), otp });

/** Stores a new e-mail address or mobile number that the code proves. */
export const ACTIVE_CONTACT = (
  email: string | undefined,
  mobile: string | undefined,
  method: string,
  oneId: string,
  otp: string,
  sessionId: string | undefined,
) =>
  accountAdapter.sendRequest('activateContact', {
    ...contactOf(method, email, mobile),
    oneId,
    otp,
    sessionId: sessionId ?? '',
  });

/* Passwords */

type PasswordChangeType = (typeof CHANGE_PASSWORD_TYPE)[keyof typeof CHANGE_PASSWORD_TYPE];

/** A password that can't be protected is refused here, with an alert. */
async function protectOrRefuse(password: string) {
  const protectedForms = await credentialCrypto(password);
  if (protectedForms.code === 200) return protectedForms.result.encryptedHashText;
  showFailureDialog(protectedForms.result);
  return undefined;
}

/** Gives no answer when a password was refused before sending; the member has been told. */
export async function CHANGE_PASSWORD(
  type: PasswordChangeType,
  method: string,
  mobile: string,
  email: string,
  password: string,
  oneId = '',
  oldPassword = '',
  sessionId = '',
  pendingRequestCode = '',
) {
  const newPassword = await protectOrRefuse(password);
  if (!newPassword) return undefined;
  const contact = contactOf(method, email, mobile);

  if (type === CHANGE_PASSWORD_TYPE.RESET)
    return accountAdapter.sendRequest('changePassword', {
      type,
      ...contact,
      newPassword,
      pendingRequestCode,
    });
  if (type === CHANGE_PASSWORD_TYPE.FORCE)
    return accountAdapter.sendRequest('changePassword', {
      newPassword,
      sessionId: await CredentialCache.getLoggedInSessionId(),
      type,
    });

  const currentPassword = await protectOrRefuse(oldPassword);
  if (!currentPassword) return undefined;
  return accountAdapter.sendRequest('changePassword', {
    oneId,
    type,
    ...contact,
    newPassword,
    currentPassword,
    sessionId,
  });
}

/* Cards and contacts */

/** The contact of the answer is held by another record: the e-mail address or the mobile number. */
export const DUPLICATE_CONTACT = { email: 221, mobile: 222 } as const;

type CardLink = {
  type?: string;
  email?: string;
  mobile?: string;
  nricPassport?: string;
  oneId: string;
  code: string;
};

export const LINK_CARDS = (
  { type = '', email, mobile, nricPassport, oneId, code }: CardLink,
  sessionId?: string,
): Promise<AccountResponse> =>
  accountAdapter.sendRequest<AccountProfile>('linkCards', {
    nricPassport,
    ...contactOf(type, email, mobile),
    oneId,
    otp: code,
    sessionId: sessionId ?? '',
  });

export type FoundCards = { email?: string; mobile?: string; cardId?: string };

export const RETRIEVE_CARDS_BY_NRIC = (sessionId: string, nricPassport: string) =>
  accountAdapter.sendRequest<FoundCards>('retrieveCardsByICPassport', { sessionId, nricPassport });

export const SYNC_CONTACTS = async (contactType: string, syncSource: string): Promise<AccountResponse> =>
  accountAdapter.sendRequest<AccountProfile>('syncContacts', {
    sessionId: await CredentialCache.getLoggedInSessionId(),
    contactType,
    syncSource,
  });

export const UPGRADE_TO_KRX = async () =>
  accountAdapter.sendRequest('upgradeToKRX', { sessionId: await CredentialCache.getLoggedInSessionId() });

/* Profile, consent and account */

export async function ACCEPT_PDPA(dispatch: Dispatch) {
  const sessionId = await CredentialCache.getLoggedInSessionId();
  if (!sessionId) throw new Error('Auto login failed, no saved session ID');
  const answer = await accountAdapter.sendRequest('updateProfile', { pdps: 'true', sessionId });
  if (isTrue(answer.success)) dispatch(UserActions.updatePdps());
  return answer;
}

export const DELETE_PROFILE = async (beforeSignOut?: () => Promise<void>) =>
  accountAdapter.sendRequest(
    'deleteProfile',
    { sessionId: await CredentialCache.getLoggedInSessionId() },
    { beforeSignOut },
  );

export async function GET_MEMBER_POINT_DETAILS(dispatch: Dispatch, memberId: string) {
  try {
    const answer = await accountAdapter.sendRequest<{ visiblePointsEarnedToday?: number }>(
      'getMemberPointDetails',
      { memberId },
    );
    if (isTrue(answer.success) && answer.result) dispatch(UserActions.updatePointDetails(answer.result));
  } catch {
    // The card shows what it has.
  }
}

/* Wallet activation */

type PreActivation = { cardLinked?: unknown; cardId?: string; email?: string; mobile?: string };

export const PRE_ACTIVATE_EWALLET = (sessionId: string) =>
  accountAdapter.sendRequest<PreActivation>('preActivateEwallet', { sessionId });

/** The wallet's refusals come in `error`. */
export const ACTIVATE_EWALLET = (): Promise<AccountResponse & Pick<EwalletResponse, 'error'>> =>
  accountAdapter.sendRequest<AccountProfile>('activateEwallet');
