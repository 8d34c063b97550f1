/*
 * Checks the pure functions of the sign-up form without rendering a screen. The cases start from
 * an empty form or a complete card form and change only what the case is about, so a reported
 * problem can be traced to that change.
 */
import {
  EMPTY_FORM,
  enterContact,
  enterDocument,
  findProblem,
  requestOf,
  type SignUpForm,
} from './signUpForm';

const PASSWORD = { password: 'Abcd123#', confirmPassword: 'Abcd123#' };
/**
 * Passes the card check as it stands. The passport goes with a foreign nationality, so changing
 * just the nationality to MALAYSIA makes the document invalid.
 */
const CARD: SignUpForm = {
  ...EMPTY_FORM,
  ...PASSWORD,
  mobile: '123456789',
  email: 'mei@example.com',
  firstName: 'MEI',
  lastName: 'ONG',
  nationality: 'CHINA',
  country: 'MALAYSIA',
  stateRegion: 'JOHOR',
  nricPassport: 'P1234567',
  dob: '19900517',
};
/**
 * Types a contact into a form with valid passwords. The result of enterContact is spread last, so
 * that it replaces the contact fields of the form it started from.
 */
const type = (text: string, form = EMPTY_FORM) => ({ ...form, ...PASSWORD, ...enterContact(form, text) });

// Compares the field only. An undefined field would also fit a problem that names none, such as
// two different passwords.
it.each([
  ['an empty form', EMPTY_FORM, 'input.phoneEmail'],
  ['a broken address', type('mei@example'), 'input.emailAddress'],
  ['a short number', type('12345'), undefined],
  ['no password', { ...type('mei@example.com'), password: '' }, 'input.password_text'],
  ['no confirmation', { ...type('mei@example.com'), confirmPassword: '' }, 'input.confirmPassword'],
])('names the first problem of an online account: %s', (_case, form, field) => {
  expect(findProblem(form, 'online')?.field).toBe(field);
});

it.each<[string, Partial<SignUpForm>, string | undefined]>([
  ['complete', {}, undefined],
  ['a Malaysian with a passport', { nationality: 'MALAYSIA' }, 'profile.invalid_nric_alert'],
  ['a foreigner without a document', { nricPassport: '' }, 'profile.invalid_passport_alert'],
  ['no date of birth', { dob: '' }, 'validation.required'],
  ['a password with a blank', { password: 'Abcd 123#' }, 'validation.passwordInvalid'],
  ['different passwords', { confirmPassword: 'Abcd123@' }, 'validation.passwordMismatch'],
])('checks a rewards-card form: %s', (_case, fields, text) => {
  expect(findProblem({ ...CARD, ...fields }, 'card')?.text).toBe(text);
});

it('reads birth date and nationality from a Malaysian card number, typed or pasted', () => {
  const read = { nricPassport: '880417-10-5012', dob: '19880417', nationality: 'MALAYSIA' };
  expect(enterDocument('880417105012')).toEqual(read);
  expect(enterDocument('880417-10-5012')).toEqual(read);
  expect(enterDocument('P 123-45')).toEqual({ nricPassport: 'P12345' });
});

// The text '1234' still counts as an address. With '12345 6789' the blank goes, the mode turns to
// mobile, and the email field is emptied.
it('moves a number that grows out of the address field into the mobile field', () => {
  const form = type('12345 6789', type('1234'));
  expect(form).toMatchObject({ email: '', mobile: '123456789' });
  expect(requestOf(form, 'online')).toEqual({
    type: 'mobile',
    mobile: '+60123456789',
    password: PASSWORD.password,
  });
});

// The card request also renames stateRegion to state and puts the dial code before the number.
it('keeps the repeated password out of the request', () => {
  expect(requestOf(CARD, 'card')).not.toHaveProperty('confirmPassword');
  expect(requestOf(CARD, 'card')).toMatchObject({ type: 'krx', mobile: '+60123456789', state: 'JOHOR' });
});
