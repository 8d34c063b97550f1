/*
 * Asks for a further code by repeating the stored request of the flow: through the wallet for PIN
 * actions, through the registration call for action "18", and through the account service
 * otherwise. Each way ends in the same shape, where a present refusal, even an empty one, means
 * that no code was sent.
 */
import { REQUEST_OTP } from '../../../services/account/oneTimePasswords';
import { type PinAction, RequestOTP } from '../../../services/wallet/activation';
import { ewalletErrorText } from '../../../services/wallet/client';
import { isTrue } from '../../../utils/isTrue';
import { getErrorMessage } from '../../../utils/requests/errorMessage';
import { requestOtpRegister } from '../api';
import type { CodeRequest, OtpScreenParams } from '../params';
import type { SignUpRequest } from '../signUpRequest';

/** The new code's timings, or the words of a refusal. */
type Resent = { otpExpiry?: number; nextResend?: number; refusal?: string };

export const isPinAction = (action: string): action is PinAction =>
  action === 'SET_PIN' || action === 'FORGET_PIN';

async function resendPinCode(
  action: PinAction,
  { otpSentPlatform, otpSentTo }: OtpScreenParams,
): Promise<Resent> {
  const answer = await RequestOTP(otpSentPlatform ?? '', otpSentTo ?? '', action);
  if (answer.error) return { refusal: ewalletErrorText(answer.error) };
  // An empty object is a success without timings, so the countdowns fall back to 180 and 60
  // seconds. The empty refusal still counts as one, since the caller compares with undefined.
  return isTrue(answer.isSuccessful) ? {} : { refusal: '' };
}

/** Sends another code in the way in which the first one was sent. */
export async function resendCode(params: OtpScreenParams): Promise<Resent> {
  const { action, requestData } = params;
  if (isPinAction(action)) return resendPinCode(action, params);
  const { email, mobile, type, actionType, ic, oneId } = (requestData ?? {}) as CodeRequest;
  const answer =
    action === '18'
      ? await requestOtpRegister(requestData as SignUpRequest)
      : await REQUEST_OTP(email ?? '', mobile ?? '', type, actionType, ic, oneId);
  return isTrue(answer.success) ? (answer.result ?? {}) : { refusal: getErrorMessage(answer) };
}
