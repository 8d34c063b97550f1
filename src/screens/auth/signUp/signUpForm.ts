/*
 * Holds the rules of the sign-up form as pure functions: what an edit changes, what is still
 * wrong, and what is sent. The enter and choose functions return partial forms for the caller to
 * merge, since one input can settle several fields. Before sending, findProblem goes through
 * contact, card holder and password in that order and stops at the first problem. Then requestOf
 * builds the request; it checks nothing itself, so it relies on findProblem having found no
 * problem.
 */
import dayjs from 'dayjs';
import { entryModeOf } from '../../../components/forms/inputs/FormEmailMobileInput';
import { statesOf } from '../../../constants/states';
import type { TextKey } from '../../../i18n/textKeys';
import { extractIdentityDocumentInfo, identityNumberProblem } from '../../../utils/member/identityDocument';
import { isValidEmail, isValidEnhancedPassword, isValidMobile } from '../../../utils/text/validation';
import type { SignUpRequest } from '../signUpRequest';

export type SignUpForm = {
  /** The online account's single contact field. */
  emailMobile: string;
  /** Without its dial code. */
  mobile: string;
  /**
   * Kept apart from the number and joined to it for the check and for the request: '+60' and
   * '123456789' give '+60123456789'.
   */
  countryCode: string;
  email: string;
  password: string;
  confirmPassword: string;
  firstName: string;
  lastName: string;
  nationality: string;
  country: string;
  stateRegion: string;
  nricPassport: string;
  /** "YYYYMMDD". */
  dob: string;
};

export type AccountKind = 'online' | 'card';
/**
 * Empty texts count as missing in the checks below. The dial code has a value from the start, as
 * no check asks for it.
 */
export const EMPTY_FORM: SignUpForm = {
  emailMobile: '',
  mobile: '',
  countryCode: '+60',
  email: '',
  password: '',
  confirmPassword: '',
  firstName: '',
  lastName: '',
  nationality: '',
  country: '',
  stateRegion: '',
  nricPassport: '',
  dob: '',
};

/** What the online account's contact field holds, by its text: it begins as an e-mail address. */
export const contactModeOf = ({ emailMobile }: SignUpForm) => entryModeOf(emailMobile);

/** The contact shows on the rewards-card form too. */
export function enterContact(form: SignUpForm, text: string): Partial<SignUpForm> {
  const emailMobile = text.replace(/\s/g, '');
  const mode = entryModeOf(emailMobile);
  // Read from the form before the edit, to know which field the earlier text was filed under.
  const former = contactModeOf(form);
  // When the mode changes, the field of the former mode is emptied; otherwise the start of a phone
  // number would stay behind as an e-mail address. While the mode stays the same, the spread of
  // false adds nothing.
  return { emailMobile, ...(former !== mode && { [former]: '' }), [mode]: emailMobile };
}

/**
 * Sets the state together with the country, so that a state of the country chosen before isn't
 * kept.
 */
export const chooseCountry = (country: string): Partial<SignUpForm> => ({
  country,
  stateRegion: statesOf(country)[0],
});

/** A Malaysian card number tells the date of birth and the nationality too. */
export function enterDocument(text: string): Partial<SignUpForm> {
  // Hyphens go first, so that '880417105012' and '880417-10-5012' are read alike. Both come back
  // as '880417-10-5012' with the birth date 19880417.
  const { isMalaysianNRIC, nricPassport, dobDate } = extractIdentityDocumentInfo(text.replace(/-/g, ''));
  // Any other document leaves the date of birth and the nationality as the member entered them.
  if (!isMalaysianNRIC) return { nricPassport };
  return { nricPassport, dob: dayjs(dobDate).format('YYYYMMDD'), nationality: 'MALAYSIA' };
}

/** What the member is told: a text, and the field that it names. */
type Problem = { text: TextKey; field?: TextKey };

const missing = (field: TextKey): Problem => ({ text: 'validation.required', field });
const invalid = (field: TextKey): Problem => ({ text: 'validation.invalid', field });

function mobileProblem({ mobile, countryCode }: SignUpForm) {
  if (!mobile) return missing('input.phoneNumber');
  return isValidMobile(countryCode + mobile) ? undefined : invalid('input.phoneNumber');
}

function emailProblem({ email }: SignUpForm) {
  if (!email) return missing('input.emailAddress');
  return isValidEmail(email) ? undefined : invalid('input.emailAddress');
}

function documentProblem({ nationality, nricPassport }: SignUpForm): Problem | undefined {
  const text = identityNumberProblem(nationality, nricPassport);
  return text && { text };
}

/**
 * A filled field yields false, which lets the chain go on to the next one. The closing undefined
 * matters: findProblem joins the checks with ??, and a false left over here would end its search
 * before the password.
 */
const holderProblem = (form: SignUpForm): Problem | undefined =>
  (!form.firstName && missing('input.firstName')) ||
  (!form.lastName && missing('input.lastName')) ||
  (!form.nationality && missing('input.nationality')) ||
  (!form.country && missing('input.country')) ||
  (!form.stateRegion && missing('input.stateRegion_text')) ||
  documentProblem(form) ||
  (!form.dob && missing('input.dob')) ||
  undefined;

/**
 * The password is judged before its repetition, so nobody is asked to repeat one that will be
 * refused. 'Abcd 123#' ends at the second check.
 */
function passwordProblem({ password, confirmPassword }: SignUpForm): Problem | undefined {
  if (!password) return missing('input.password_text');
  if (!isValidEnhancedPassword(password)) return { text: 'validation.passwordInvalid' };
  if (!confirmPassword) return missing('input.confirmPassword');
  return confirmPassword === password ? undefined : { text: 'validation.passwordMismatch' };
}

/**
 * The online account has one raw field, so its text is put in the place of mobile or email, and
 * the same two checks serve both kinds.
 */
function contactProblem(form: SignUpForm, kind: AccountKind) {
  if (kind === 'card') return mobileProblem(form) ?? emailProblem(form);
  const { emailMobile } = form;
  if (!emailMobile) return missing('input.phoneEmail');
  return contactModeOf(form) === 'mobile'
    ? mobileProblem({ ...form, mobile: emailMobile })
    : emailProblem({ ...form, email: emailMobile });
}

/** The first thing that keeps the form from being sent. */
export const findProblem = (form: SignUpForm, kind: AccountKind) =>
  contactProblem(form, kind) ?? (kind === 'card' ? holderProblem(form) : undefined) ?? passwordProblem(form);

/** The repeated password and the raw contact field stay behind: nothing on the way needs them. */
export function requestOf(form: SignUpForm, kind: AccountKind): SignUpRequest {
  const { emailMobile, email, countryCode, mobile, password } = form;
  if (kind === 'online') {
    // The mode is both the type and the name of the contact's property. For '123456789' the
    // request holds type 'mobile' and mobile '+60123456789'; an address goes without the dial
    // code.
    const type = contactModeOf(form);
    return { type, password, [type]: type === 'mobile' ? countryCode + emailMobile : emailMobile };
  }
  const { firstName, lastName, nationality, country, stateRegion: state, nricPassport, dob } = form;
  const holder = { firstName, lastName, nationality, country, state, nricPassport, dob };
  // Leaves sendTo unset, as the form doesn't ask where the code should go.
  return { type: 'krx', email, mobile: countryCode + mobile, password, ...holder };
}
