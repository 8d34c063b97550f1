import { AppConfig } from '../../config/appConfig';
import { accountAdapter } from './accountAdapter';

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
export const contactOf = (method: string, email?: string, mobile?: string) =>
  method === otpMethod.email ? { email } : { mobile };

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
