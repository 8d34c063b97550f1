/*
 * Defines the sign-in form and its path to credentials: enterContact() classifies the text,
 * isComplete() tests the chosen identifier and the password, and credentialsOf() builds the fields
 * to send. Call credentialsOf() on a complete form, as it checks nothing itself.
 */
import type { LoginCredentials, LoginMethod } from '../../../services/account/accountTypes';
import { isValidEmail, isValidKrxId, isValidMobile } from '../../../utils/text/validation';

export type SignInForm = {
  /** The text of the field that takes either contact. */
  emailMobile: string;
  countryCode: string;
  memberId: string;
  password: string;
  loginMethod: LoginMethod;
};

export const EMPTY_FORM: SignInForm = {
  emailMobile: '',
  countryCode: '+60',
  memberId: '',
  password: '',
  loginMethod: 'mobile',
};

/** What the contact field changes: the text decides whether it is a number or an address. */
export function enterContact(text: string, countryCode: string): Partial<SignInForm> {
  const emailMobile = text.replace(/\s/g, '');
  // Tested with the code in front: '12 345 6789' and '+60' are checked as '+60123456789'.
  if (isValidMobile(countryCode + emailMobile)) return { emailMobile, loginMethod: 'mobile' };
  if (isValidEmail(emailMobile)) return { emailMobile, loginMethod: 'email' };
  // The earlier method stays, and isComplete() tests the new text against it: 'someone@exa' typed
  // over a number is still 'mobile' and so incomplete.
  return { emailMobile };
}

export function isComplete({ loginMethod, emailMobile, countryCode, memberId, password }: SignInForm) {
  const hasIdentifier = {
    mobile: isValidMobile(countryCode + emailMobile),
    email: isValidEmail(emailMobile),
    memberId: isValidKrxId(memberId),
  }[loginMethod];
  return hasIdentifier && password.length > 7;
}

export function credentialsOf(form: SignInForm): LoginCredentials {
  const { loginMethod: type, emailMobile, countryCode, memberId, password } = form;
  if (type === 'email') return { type, email: emailMobile, password };
  // The code goes out twice, inside the number and by itself.
  if (type === 'mobile') return { type, phone: countryCode + emailMobile, countryCode, password };
  return { type, member: memberId, password };
}
