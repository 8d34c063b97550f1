import { memberPhoto } from '../../../components/contact/memberPhoto';
import type { PhoneContact } from '../../../platform/device/contacts.types';
import { toText } from '../../../utils/requests/plainValues';
import type { EwalletUser } from '../api';

/** The first number of each contact that has a name, for one question about all of them. */
export const numbersOf = (contacts: PhoneContact[]) =>
  contacts
    .filter(({ givenName }) => givenName)
    .flatMap(({ phoneNumbers }) => phoneNumbers.slice(0, 1))
    .join(',');

export const usersNamed = (users: EwalletUser[], text: string) =>
  users.filter(({ name }) => toText(name).toLowerCase().includes(text.toLowerCase()));

const MIN_PICTURE = 10;

/** Pictures come as base64 text, with the line breaks and tabs of its source written out. */
export function avatarOf({ picture }: EwalletUser) {
  const data = (picture ?? '').replace(/\\[nt]/g, '');
  return memberPhoto(data.length > MIN_PICTURE ? data : '');
}
