/*
 * Turns an account profile into the nested record with the older field names. Only the first
 * linked card is used, and its TIERINFO decides between a filled record and one of empty defaults.
 */
import { toText } from '../../utils/requests/plainValues';
import type { AccountProfile } from './accountTypes';

/** The profile in the member system's older shape, for the screens that read `customerdetails`. */
export function buildLegacyCustomerProfile(profile: AccountProfile) {
  // A missing list, an empty one and a first card without TIERINFO all lead to the defaults, even
  // if a second card has it.
  const card = profile.linkedCards?.[0];
  const shared = { CustomerName: profile.fullName, NATIONALITY: profile.nationality };
  if (!card?.TIERINFO)
    return {
      VP: '',
      POINTEARNTODAY: '0',
      NOTIFICATION: 0,
      PROFILEPICTURE: '',
      CUSTOMERPROFILE: {
        Addresses: { Address: undefined },
        Telephones: { Telephone: undefined },
        CustomerID: '',
        PDPS: '',
        TIERINFO: undefined,
        ...shared,
      },
      REPORT: { VP: '' },
      DISABLE_CHECKIN: false,
    };
  // `??` replaces only null and undefined, so a REPORT that is there is passed on whole, even
  // without a VP, while the outer VP then becomes ''.
  return {
    VP: card.REPORT?.VP ?? '',
    POINTEARNTODAY: card.POINTEARNTODAY,
    NOTIFICATION: 0,
    PROFILEPICTURE: card.PROFILEPICTURE || '',
    CUSTOMERPROFILE: {
      Addresses: card.ADDRESSES ?? { Address: undefined },
      Telephones: card.TELEPHONES ?? { Telephone: undefined },
      CustomerID: toText(card.cardId),
      PDPS: card.PDPS,
      CustomerTitle: card.CUSTOMER_TITLE,
      TIERINFO: card.TIERINFO,
      ICPassportNo: profile.nricPassport,
      ...shared,
    },
    REPORT: card.REPORT ?? { VP: '' },
    DISABLE_CHECKIN: card.DISABLE_CHECKIN ?? false,
  };
}
