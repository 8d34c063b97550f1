import type { Params } from '../adapter';
import { type Member, members } from '../members/members';

/**
 * Contacts are compared without blanks and letter case. The "+" of a number may be missing, and guests often type
 * the 0 with which a number begins at home.
 */
const bare = (contact: string) =>
  contact
    .replace(/[\s+]/g, '')
    .replace(/^600(?=\d+$)/, '60')
    .toLowerCase();
export const isSameContact = (one: string | undefined, other: string | undefined) =>
  !!one && !!other && bare(one) === bare(other);

/** Identity numbers are written with and without dashes. */
const bareDocument = (number: string) => number.replace(/[^a-z0-9]/gi, '').toUpperCase();
export const isSameDocument = (one: string | undefined, other: string | undefined) =>
  !!one && !!other && bareDocument(one) === bareDocument(other);

/** Whether a request holds the field; these texts stand for a missing value. */
export const isGiven = (params: Params, name: string) =>
  ![undefined, 'null', 'undefined'].includes(params[name]);

/** A field's text, or "" for a missing value. */
export const textOf = (params: Params, name: string) =>
  isGiven(params, name) ? (params[name] ?? '').trim() : '';

export type Contact = { kind: 'email' | 'mobile'; value: string };

/** The contact that a request names: the e-mail address or the mobile number. */
export function contactOf(params: Params): Contact | undefined {
  const email = textOf(params, 'email');
  const mobile = textOf(params, 'mobile');
  if (email) return { kind: 'email', value: email };
  return mobile ? { kind: 'mobile', value: mobile } : undefined;
}

/** Where a code goes: a card sign-up names both contacts and says which one is to have it. */
export const destinationOf = (params: Params) =>
  contactOf(textOf(params, 'sendTo') === 'mobile' ? { mobile: params.mobile } : params);

export const findByContact = ({ kind, value }: Contact): Member | undefined =>
  members.find((member) => isSameContact(member[kind], value));

/** Whether another member's account holds the contact. */
export const isTaken = (contact: Contact, owner?: Member) => {
  const holder = findByContact(contact);
  return !!holder && holder !== owner;
};

/** Whether another member's account holds the identity number. */
export const isDocumentTaken = (number: string | undefined, owner?: Member) =>
  members.some((member) => member !== owner && isSameDocument(member.nricPassport, number));
