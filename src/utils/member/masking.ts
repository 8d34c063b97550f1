export function getMaskedEmail(email: string) {
  const [name, domain = ''] = email.split('@');
  return `${email.slice(0, 1)}****${name.slice(-1)}@${domain}`;
}

/** Keeps the country code, if any, and the last 4 digits. */
export const getMaskedMobile = (number: string) => `${number.slice(0, -9)}****${number.slice(-4)}`;

/** Landlines are hidden the same way. */
export const getMaskedPhone = getMaskedMobile;

export const getMaskedNRIC = (text: string) => `${text.slice(0, 1)}****${text.slice(-1)}`;

/** A name's length gives nothing away either. */
export const getMaskedName = (_name?: string) => '*********';

export const performTextMasking = (text: string) => (text.length > 1 ? getMaskedNRIC(text) : text);
