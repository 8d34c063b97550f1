import * as Contacts from 'expo-contacts/legacy';
import type { PhoneContact } from './contacts.types';
import { mayReadContacts } from './contactsPermission';

/** The phone's address book; empty when the member doesn't open it to the app. */
export async function readContacts(rationale: { title: string; message: string }): Promise<PhoneContact[]> {
  if (!(await mayReadContacts(rationale))) return [];
  const { data } = await Contacts.getContactsAsync({
    fields: [Contacts.Fields.FirstName, Contacts.Fields.PhoneNumbers],
  });
  return data.map(({ firstName = '', phoneNumbers = [] }) => ({
    givenName: firstName,
    phoneNumbers: phoneNumbers.flatMap(({ number }) => number ?? []),
  }));
}
