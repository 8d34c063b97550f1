import { listOf, toText } from '../requests/plainValues';
import { findDialCode } from './dialCodes';

export type MobileDetail = { full: string; countryCode?: string; number?: string };

type Row = Record<string, unknown>;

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
    Telephones?: { Telephone?: unknown };
    Addresses?: { Address?: unknown };
  };
};

/** A number with its country code, as text. The "+" is lost when it comes as a number. */
export const fullMobile = (value: unknown) => (typeof value === 'number' ? `+${value}` : toText(value));

export function getMobileDetail(mobile: unknown): MobileDetail {
  const full = fullMobile(mobile);
  const countryCode = findDialCode(full);
  return countryCode ? { full, countryCode, number: full.slice(countryCode.length) } : { full };
}

const lastMarked = (rows: unknown, flag: string) =>
  listOf<Row>(rows).findLast((row) => toText(row[flag]) === '1');

/** The fields that the app keeps of a profile as the member adapter sends it. */
export function formatProfileData(record?: Record<string, unknown> | null) {
  if (!record) return {};
  const { CUSTOMERPROFILE: profile = {}, ...top } = record as MemberRecord;
  const telephone = lastMarked(profile.Telephones?.Telephone, 'BestNumberFlag');
  const address = lastMarked(profile.Addresses?.Address, 'CorrespondenceFlag');
  const line = (name: string) => toText(address?.[name]);
  return {
    POINTEARNTODAY: top.POINTEARNTODAY,
    NOTIFICATION: top.NOTIFICATION,
    PROFILEPICTURE: top.PROFILEPICTURE,
    VP: top.VP,
    DISABLE_CHECKIN: top.DISABLE_CHECKIN ?? false,
    PDPS: profile.PDPS,
    customerName: toText(profile.CustomerName),
    customerID: profile.CustomerID,
    currency: 'MYR',
    preferredLanguage: profile.PreferredLanguage === 'EN' ? 'en' : 'mandarin',
    emailAddress: profile.EmailAddress,
    dob: profile.DateOfBirth,
    icPassportNumber: profile.ICPassportNo,
    telephoneNumber: getMobileDetail(listOf(telephone?.TelNumber)[0]),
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
