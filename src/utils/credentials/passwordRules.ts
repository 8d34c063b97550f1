import type { TextKey } from '../../i18n/textKeys';

const SIGNS = '@./#&+-';

/** The rules of a new password, in the order in which checklists show them. */
export const PASSWORD_RULES: readonly { text: TextKey; isMet: (password: string) => boolean }[] = [
  { text: 'auth.passwordValidation.length', isMet: ({ length }) => length >= 8 && length <= 15 },
  { text: 'auth.passwordValidation.numeric_char', isMet: (password) => /\d/.test(password) },
  { text: 'auth.passwordValidation.uppercase_char', isMet: (password) => /[A-Z]/.test(password) },
  { text: 'auth.passwordValidation.lowercase_char', isMet: (password) => /[a-z]/.test(password) },
  {
    text: 'auth.passwordValidation.contains_symbols',
    // A sign that isn't allowed breaks the rule too.
    isMet: (password) =>
      [...SIGNS].some((sign) => password.includes(sign)) && !/[^a-zA-Z\d@./#&+-]/.test(password),
  },
];
