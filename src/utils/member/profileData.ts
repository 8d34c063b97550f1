import { plainText } from '../text/plainText';
import { findDialCode } from './dialCodes';

export type MobileDetail = { full: string; countryCode?: string; number?: string };

/** Telephones and addresses come as the member system writes them: each value in a one-element list. */
type Row = Record<string, unknown[] | undefined>;

type MemberRecord = {
  POINTEARNTODAY?: string;
  NOTIFICATION?: unknown;
  PROFILEPICTURE?: string;
  VP?: string;
  DISABLE_CHECKIN?: boolean | null;
  CUSTOMERPROFILE?: {
    PDPS?: string;
    CustomerName?: unknown;
    CustomerID?: string;
    PreferredLanguage?: string;
    EmailAddress?: string;
    DateOfBirth?: string;
    ICPassportNo?: string;
    Telephones?: { Telephone?: Row[] };
    Addresses?: { Address?: Row[] };
  };
};

/** A number with its country code, as text. The "+" is lost when it comes as a number. */
export const fullMobile = (value: unknown) => (typeof value === 'number' ? `+${value}` : plainText(value));

export function getMobileDetail(mobile: unknown): MobileDetail {
  const full = fullMobile(mobile);
  const countryCode = findDialCode(full);
  return countryCode ? { full, countryCode, number: full.slice(countryCode.length) } : { full };
}

const lastMarked = (rows: unknown, flag: string) =>
  Array.isArray(rows) ? (rows as Row[]).findLast((row) => row?.[flag]?.[0] === '1') : undefined;

/** The fields that the app keeps of a profile as the member adapter sends it. */
export function formatProfileData(record?: Record<string, unknown> | null) {
  if (!record) return {};
  const { CUSTOMERPROFILE: profile = {}, ...top } = record as MemberRecord;
  const telephone = lastMarked(profile.Telephones?.Telephone, 'BestNumberFlag');
  const address = lastMarked(profile.Addresses?.Address, 'CorrespondenceFlag');
  const line = (name: string) => plainText(address?.[name]?.[0]);
  return {
    POINTEARNTODAY: top.POINTEARNTODAY,
    NOTIFICATION: top.NOTIFICATION,
    PROFILEPICTURE: top.PROFILEPICTURE,
    VP: top.VP,
    DISABLE_CHECKIN: top.DISABLE_CHECKIN ?? false,
    PDPS: profile.PDPS,
    customerName: plainText(profile.CustomerName),
    customerID: profile.CustomerID,
    currency: 'MYR',
    preferredLanguage: profile.PreferredLanguage === 'EN' ? 'en' : 'mandarin',
    emailAddress: profile.EmailAddress,
    dob: profile.DateOfBirth,
    icPassportNumber: profile.ICPassportNo,
    telephoneNumber: getMobileDetail(telephone?.TelNumber?.[0]),
    address: {
      address1: line('Address1'),
      address2: line('Address2'),
      address3: line('Address3'),
      city: line('City'),
      state: line('State'),
      country: line('Country'),
      postalCode: line('PostCode'),
    },
  };
}
