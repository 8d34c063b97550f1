import type { PhoneContact } from './contacts.types';

/** Browsers have no address book: a sample one with members of the sandbox, who have a wallet or not. */
const SAMPLE: PhoneContact[] = [
  { givenName: 'Ben', phoneNumbers: ['+60 12-555 0102'] },
  { givenName: 'Farid', phoneNumbers: ['012-555 0106'] },
  { givenName: 'Grace', phoneNumbers: ['+60 12-555 0107', '+60 3-5550 1000'] },
  { givenName: 'Hana', phoneNumbers: ['+60125550108'] },
  { givenName: 'Aisha', phoneNumbers: ['+60125550101'] },
];

export const readContacts = async (_rationale: { title: string; message: string }) => SAMPLE;
