const accepts = (pattern: RegExp) => (text: unknown) => typeof text === 'string' && pattern.test(text);

const IPV4_IN_BRACKETS = String.raw`\[\d{1,3}\.\d{1,3}\.\d{1,3}\.\d{1,3}\]`;
const HOST = String.raw`(?:[a-zA-Z\d-]+\.)+[a-zA-Z]{2,}`;
const EMAIL_WORD = String.raw`[^<>()[\]\\.,;:\s@"]+`;

const hasEmailForm = accepts(
  new RegExp(String.raw`^(?:${EMAIL_WORD}(?:\.${EMAIL_WORD})*|".+")@(?:${IPV4_IN_BRACKETS}|${HOST})$`),
);

export const isValidEmail = (text: unknown) => hasEmailForm(text) && (text as string).length <= 100;

/** A country code of up to 3 digits may precede the 7 to 13 digits of the number. */
export const isValidMobile = accepts(/^\+?\d{7,16}$/);

/** The number of a rewards card. */
export const isValidKrxId = accepts(/^\d{2,10}$/);

/** A member id as the booking engine takes it. */
export const isValidMemberId = accepts(/^\d{2,20}$/);

/** Recognises the number of a Malaysian identity card, also while it is typed. */
export const isMalaysiaNRIC = accepts(/^\d{12}$/);

/** The same as a rule that an entry must meet. */
export const isValidMalaysianNRIC = isMalaysiaNRIC;

export const isSingaporeanIC = accepts(/^[ST]\d{7}[A-Z]$/i);

export const isValidPassport = accepts(/^[a-zA-Z\d]{5,30}$/);

export const isValidWebURL = accepts(
  new RegExp(String.raw`^(?:https?://)?(?:www\.)?${HOST}(?:/[\w.?=-]*)*$`),
);

/** The rule that the texts "auth.invalid_password_format" and "validation.passwordRules.length" tell the member. */
export const isValidEnhancedPassword = accepts(
  /^(?=.*\d)(?=.*[a-z])(?=.*[A-Z])(?=.*[@./#&+-])[a-zA-Z\d@./#&+-]{8,15}$/,
);
