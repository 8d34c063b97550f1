import dayjs from 'dayjs';
import customParseFormat from 'dayjs/plugin/customParseFormat';
import { isValidMalaysianNRIC } from './validation';

dayjs.extend(customParseFormat);

export type IdentityDocumentInfo =
  | { isMalaysianNRIC: false; nricPassport: string; dobDate?: undefined }
  | { isMalaysianNRIC: true; nricPassport: string; dobDate: Date };

/** A Malaysian card number begins with the date of birth, two digits each for year, month and day. */
function readBirthDate(number: string) {
  const presentDecade = String(new Date().getFullYear())[2];
  const century = number[0] < presentDecade ? '20' : '19';
  return dayjs(century + number.slice(0, 6), 'YYYYMMDD', true);
}

export function extractIdentityDocumentInfo(text = ''): IdentityDocumentInfo {
  const other = { isMalaysianNRIC: false, nricPassport: text.replace(/[^a-zA-Z\d]/g, '') } as const;
  if (!isValidMalaysianNRIC(text)) return other;
  const birthDate = readBirthDate(text);
  if (!birthDate.isValid()) return other;
  return {
    isMalaysianNRIC: true,
    nricPassport: `${text.slice(0, 6)}-${text.slice(6, 8)}-${text.slice(8)}`,
    dobDate: birthDate.toDate(),
  };
}
