import type { CheckinGuest } from '../../store/checkinRecords';
import type { UserState } from '../../store/userSlice';
import { readDate } from '../../utils/dates/readDate';
import { identityNumber } from '../../utils/member/identityNumber';
import { getUserFirstName, getUserLastName } from '../../utils/member/memberNames';

export const DATE_OF_BIRTH = 'DD/MM/YYYY';

export const NO_GUEST: CheckinGuest = {
  user_id: '',
  salutation: '',
  first_name: '',
  last_name: '',
  id_no: '',
  nationality: '',
  countryCode: '',
  mobile_number: '',
  dob: '',
  country: '',
  state: '',
  phoneErrorMessage: null,
  acknowledgedVaxDeclaration: false,
};

const text = (value: unknown) => (typeof value === 'string' ? value : '');

type Member = Pick<UserState, 'customerdetails' | 'profile' | 'memberid'>;

/**
 * By what the hotels and the desks know the member: the rewards card's number, or the account's where there is no card.
 * The profile names the card only once the member system has answered.
 */
export const hotelIdOf = ({ customerdetails, memberid }: Pick<Member, 'customerdetails' | 'memberid'>) =>
  customerdetails.customerID || memberid || '';

/** The signed-in member as the main guest. */
export function guestOfMember(user: Member): CheckinGuest {
  const { customerdetails: details, profile = {} } = user;
  const hasBrackets = details.customerName.includes('[');
  const report = details.REPORT as Record<string, unknown>;
  return {
    ...NO_GUEST,
    user_id: hotelIdOf(user),
    salutation: text(details.CUSTOMERPROFILE?.CustomerTitle),
    first_name: hasBrackets ? getUserFirstName(details.customerName) : (profile.firstName ?? ''),
    last_name: hasBrackets ? getUserLastName(details.customerName) : (profile.lastName ?? ''),
    id_no: identityNumber(user),
    nationality: text(details.CUSTOMERPROFILE?.NATIONALITY),
    countryCode: details.telephoneNumber.countryCode ?? '',
    mobile_number: details.telephoneNumber.number ?? '',
    dob: readDate(profile.dob, 'YYYYMMDD')?.format(DATE_OF_BIRTH) ?? '',
    country: details.address.country,
    state: details.address.state,
    isCompSuspended: report.isCompSuspended,
    isBarred: report.isBarred,
  };
}
