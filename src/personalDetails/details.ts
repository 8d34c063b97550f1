import { isMalaysia, statesOf } from '../constants/states';
import type { MemberProfile } from '../store/userSlice';
import { readDate } from '../utils/dates/readDate';
import { formatIdentityNumber } from '../utils/member/identityDocument';
import { getFilteredName } from '../utils/member/memberNames';
import { toText } from '../utils/requests/plainValues';

/** The personal details that a form changes, as the account record names them. */
export const DETAIL_FIELDS = [
  'firstName',
  'lastName',
  'nationality',
  'country',
  'state',
  'nricPassport',
  'dob',
] as const;

export type DetailField = (typeof DETAIL_FIELDS)[number];
/** Those that are typed. */
export type TextDetail = Extract<DetailField, 'firstName' | 'lastName' | 'nricPassport'>;
export type Details = Record<DetailField, string>;

/** What the rewards programme and the wallet must know of a member, contacts included. */
export const REQUIRED_DETAILS = [
  'email',
  'mobile',
  'firstName',
  'lastName',
  'nationality',
  'dob',
  'nricPassport',
] as const;

export const detailsOf = (profile: MemberProfile = {}) =>
  Object.fromEntries(DETAIL_FIELDS.map((field) => [field, toText(profile[field])])) as Details;

/** Whether the member may change the field in the app. */
export const isEditable = ({ editableFields }: MemberProfile = {}, field: DetailField) =>
  Array.isArray(editableFields) && editableFields.includes(field);

/*
 * What one action of the member changes. The functions below give all fields that go together, to be laid over
 * the others.
 */

export const enterName = (field: 'firstName' | 'lastName', text: string): Partial<Details> => ({
  [field]: getFilteredName(text),
});

/** An identity card belongs to Malaysians: another number goes when the member becomes one. */
export function chooseNationality(nationality: string, nricPassport: string): Partial<Details> {
  const isWrongNumber = isMalaysia(nationality) && nricPassport.replace(/\D/g, '').length !== 12;
  return { nationality, ...(isWrongNumber && { nricPassport: '' }) };
}

export const chooseCountry = (country: string): Partial<Details> => ({
  country,
  state: statesOf(country)[0],
});

/** The date of birth that a Malaysian identity number begins with, as "YYYYMMDD"; nothing when there is no such day. */
function birthDateIn(number: string) {
  const year = 1900 + Number(number.slice(0, 2));
  const century = new Date().getFullYear() - year >= 100 ? '20' : '19';
  const date = century + number.slice(0, 2) + number.slice(2, 6);
  return readDate(date, 'YYYYMMDD') && date;
}

/** With `readsBirthDate`, a Malaysian number sets the date of birth too. */
export function enterIdentityNumber(text: string, readsBirthDate: boolean): Partial<Details> {
  const nricPassport = formatIdentityNumber(text);
  const isMalaysian = nricPassport.includes('-');
  const dob = readsBirthDate && isMalaysian && birthDateIn(nricPassport);
  return { nricPassport, ...(dob && { dob }) };
}
