import type { LoginCredentials, LoginMethod } from '../../../services/account/accountTypes';
import { isValidEmail, isValidKrxId, isValidMobile } from '../../../utils/validation';

export type SignInForm = {
  /** The text of the field that takes either contact. */
  emailMobile: string;
  /** The last text there that was a valid number, without its country code. */
  mobile: string;
  countryCode: string;
  /** The last text there that was a valid address. */
  email: string;
  memberId: string;
  password: string;
  loginMethod: LoginMethod;
};

export const EMPTY_FORM: SignInForm = {
  emailMobile: '',
  mobile: '',
  countryCode: '+60',
  email: '',
  memberId: '',
  password: '',
  loginMethod: 'mobile',
};

/** What the contact field changes: the text decides whether it is a number or an address. */
export function enterContact(text: string, countryCode: string): Partial<SignInForm> {
  const emailMobile = text.replace(/\s/g, '');
  if (isValidMobile(countryCode + emailMobile))
    return { emailMobile, mobile: emailMobile, loginMethod: 'mobile' };
  if (isValidEmail(emailMobile)) return { emailMobile, email: emailMobile, loginMethod: 'email' };
  return { emailMobile };
}

export function isComplete({
  loginMethod,
  mobile,
  countryCode,
  email,
  memberId,
  password,
}: SignInForm): boolean {
  const hasIdentifier = {
    mobile: isValidMobile(countryCode + mobile),
    email: isValidEmail(email),
    memberId: isValidKrxId(memberId),
  }[loginMethod];
  return hasIdentifier && password.length > 7;
}

export function credentialsOf(form: SignInForm): LoginCredentials {
  const { loginMethod: type, mobile, countryCode, email, memberId, password } = form;
  if (type === 'email') return { type, email, password };
  if (type === 'mobile') return { type, phone: countryCode + mobile, countryCode, password };
  return { type, member: memberId, password };
}
