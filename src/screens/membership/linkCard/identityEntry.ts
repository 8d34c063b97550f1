import { isValidPassport } from '../../../utils/validation';

const groupsOf = (number: string) => [number.slice(0, 6), number.slice(6, 8), number.slice(8)].join('-');

/** What was typed as the card system writes it: the twelve digits of a Malaysian card in three groups. */
export function formatIdentityEntry(typed: string) {
  const plain = typed.replace(/[^a-zA-Z\d]/g, '');
  return /^\d{12}$/.test(plain) ? groupsOf(plain) : plain;
}

/** Malaysian and Singaporean cards have the form of a passport number too. */
export const isIdentityNumber = (entry: string) => isValidPassport(entry.replaceAll('-', ''));
