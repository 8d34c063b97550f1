/*
 * Runs typed input through enterContact() and checks whether isComplete() accepts the form and
 * which credentials come out of it.
 */
import { credentialsOf, EMPTY_FORM, enterContact, isComplete, type SignInForm } from './signInForm';

/**
 * Eight characters, the shortest length isComplete() takes; 'Secret1' below has seven.
 */
const password = 'Secret#1';
/**
 * Types over an earlier form, so a case can begin with the login method that the previous text had
 * set.
 */
const typed = (text: string, form = EMPTY_FORM): SignInForm => ({
  ...form,
  password,
  ...enterContact(text, '+60'),
});

// An undefined third value means that the form must not be complete.
it.each<[string, SignInForm, object | undefined]>([
  ['a number', typed('12 345 6789'), { type: 'mobile', phone: '+60123456789', countryCode: '+60' }],
  ['an address', typed('a@example.com'), { type: 'email', email: 'a@example.com' }],
  [
    'a card',
    { ...typed(''), loginMethod: 'memberId', memberId: '10045821' },
    { type: 'memberId', member: '10045821' },
  ],
  ['neither', typed('123'), undefined],
  ['half an address over a number', typed('someone@exa', typed('123456789')), undefined],
  ['a number cut short', typed('123', typed('a@example.com')), undefined],
  ['a short password', { ...typed('123456789'), password: 'Secret1' }, undefined],
])('signs in with %s', (_case, form, credentials) => {
  expect(isComplete(form)).toBe(!!credentials);
  if (credentials) expect(credentialsOf(form)).toEqual({ ...credentials, password });
});
