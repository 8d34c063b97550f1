export type PhoneContact = {
  givenName: string;
  /** As stored, blanks and dashes included. */
  phoneNumbers: string[];
};
