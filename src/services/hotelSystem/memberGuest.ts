import type { CheckinGuest } from '../../store/checkinRecords';
import type { UserState } from '../../store/userSlice';
import { identityNumber } from '../../utils/identityNumber';
import { getUserFirstName, getUserLastName } from '../../utils/names';
import { readDate } from '../../utils/readDate';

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

/** The signed-in member as the main guest. */
export function guestOfMember(
  user: Pick<UserState, 'customerdetails' | 'profile' | 'memberid'>,
): CheckinGuest {
  const { customerdetails: details, profile = {}, memberid } = user;
  const hasBrackets = details.customerName.includes('[');
  const report = details.REPORT as Record<string, unknown>;
  return {
    ...NO_GUEST,
    user_id: details.customerID || memberid || '',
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
