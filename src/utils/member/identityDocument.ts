import { isMalaysia } from '../../constants/states';
import type { TextKey } from '../../i18n/textKeys';
import { readDate } from '../dates/readDate';
import { isMalaysiaNRIC, isValidMalaysianNRIC, isValidPassport } from '../text/validation';

/** A Malaysian card number in its printed form: date of birth, place and serial number. */
const printed = (number: string) => `${number.slice(0, 6)}-${number.slice(6, 8)}-${number.slice(8)}`;

/** The number of an identity card or passport as fields keep it while it is typed. */
export function formatIdentityNumber(text: string) {
  const number = text.replace(/[^a-zA-Z\d]/g, '');
  return isMalaysiaNRIC(number) ? printed(number) : number;
}

/** What is wrong with a number: Malaysians have an identity card, all others a passport. */
export function identityNumberProblem(nationality: string, text: string): TextKey | undefined {
  const number = text.replace(/\W/g, '');
  if (isMalaysia(nationality)) return isValidMalaysianNRIC(number) ? undefined : 'profile.invalid_nric_alert';
  return isValidPassport(number) ? undefined : 'profile.invalid_passport_alert';
}

export type IdentityDocumentInfo =
  | { isMalaysianNRIC: false; nricPassport: string; dobDate?: undefined }
  | { isMalaysianNRIC: true; nricPassport: string; dobDate: Date };

/** A Malaysian card number begins with the date of birth, two digits each for year, month and day. */
function readBirthDate(number: string) {
  const presentDecade = String(new Date().getFullYear())[2];
  const century = number[0] < presentDecade ? '20' : '19';
  return readDate(century + number.slice(0, 6), 'YYYYMMDD');
}

export function extractIdentityDocumentInfo(text = ''): IdentityDocumentInfo {
  const other = { isMalaysianNRIC: false, nricPassport: text.replace(/[^a-zA-Z\d]/g, '') } as const;
  if (!isMalaysiaNRIC(text)) return other;
  const birthDate = readBirthDate(text);
  if (!birthDate) return other;
  return {
    isMalaysianNRIC: true,
    nricPassport: printed(text),
    dobDate: birthDate.toDate(),
  };
}
