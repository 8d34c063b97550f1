/*
 * Builds the two requests of a sign-up: one for a one-time code, then the registration that
 * carries this code. Both choose their fields by the type of the request and are sent without a
 * login.
 */
import { AppConfig } from '../../config/appConfig';
import { accountAdapter, encryptPasswordHash } from '../../services/account/accountAdapter';
import type { OtpRequestResult } from '../../services/account/oneTimePasswords';
import { AppAnalytics } from '../../services/analytics';
import type { SignUpRequest } from './signUpRequest';

const SIGNED_OUT = { noAuth: true };
const { otpActionTypes } = AppConfig;

/**
 * Leaves out what the callers set themselves. The password matters most: `requestOtpRegister`
 * spreads these fields after the encrypted one, which a plain password would overwrite.
 */
const cardFieldsOf = ({ email, mobile, type, password, ...others }: SignUpRequest) => others;

export async function requestOtpRegister(request: SignUpRequest) {
  const { type, email, mobile, password } = request;
  // Functions, so that only the chosen one runs and the password is encrypted for a card sign-up
  // alone.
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
  // Not awaited, so the registration does not wait for the analytics.
  void AppAnalytics.currentInstance.logSignUp({ method: type });
  return accountAdapter.sendRequest(
    'register',
    { ...fields, password: await encryptPasswordHash(password), actionType: otpActionTypes.register },
    SIGNED_OUT,
  );
}
