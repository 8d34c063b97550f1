/*
 * Holds the shape of the forgotten-password form, its starting values, the check that it can be
 * sent and its conversion into a code request. One rule runs through both functions: only the
 * contact of the chosen otpMethod counts.
 */
import { isValidEmail, isValidMobile } from '../../../utils/text/validation';
import type { CodeRequest } from '../params';

export type ForgotPasswordForm = {
  otpMethod: 'phone' | 'email';
  countryCode: string;
  mobile: string;
  email: string;
};

export const EMPTY_FORM: ForgotPasswordForm = {
  otpMethod: 'phone',
  countryCode: '+60',
  mobile: '',
  email: '',
};

export const isComplete = ({ otpMethod, countryCode, mobile, email }: ForgotPasswordForm) =>
  otpMethod === 'phone' ? isValidMobile(countryCode + mobile) : isValidEmail(email);

/** The request that sends the code, as the next page repeats it. */
export function codeRequestOf({
  otpMethod: type,
  countryCode,
  mobile,
  email,
}: ForgotPasswordForm): CodeRequest {
  // With 'phone', '+60' and '123456789' the request carries mobile '+60123456789' and email null.
  const isEmail = type === 'email';
  return {
    email: isEmail ? email : null,
    mobile: isEmail ? null : countryCode + mobile,
    otpMethod: type,
    actionType: '22',
    type,
  };
}
