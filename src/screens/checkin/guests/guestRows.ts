import dayjs from 'dayjs';
import type { CheckinMemberDetail } from '../../../services/hotelSystem/guests';
import type { CheckinGuest } from '../../../store/checkinRecords';
import type { UserState } from '../../../store/userSlice';
import { identityNumber } from '../../../utils/identityNumber';
import { getUserFirstName, getUserLastName } from '../../../utils/names';
import { getMobileDetail } from '../../../utils/profile';
import { readDate } from '../../../utils/readDate';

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

/** The main guest and the sharer, whose row is blank when there is none. */
export const twoGuests = ([main = NO_GUEST, sharer = NO_GUEST]: readonly CheckinGuest[]) =>
  [main, sharer] as const;

/** The guests who stay: a sharer without a membership number is none. */
export const stayingGuests = (guests: readonly CheckinGuest[]) => {
  const [main, sharer] = twoGuests(guests);
  return sharer.user_id ? [main, sharer] : [main];
};

const DATE_OF_BIRTH = 'DD/MM/YYYY';
const MINIMUM_AGE = 19;

/** Whether someone may check in as the main guest. The front desk looks at a date that the app can't read. */
export function isOldEnough(dob: string) {
  const birthday = readDate(dob, DATE_OF_BIRTH);
  if (!birthday) return true;
  return birthday.year() >= 1900 && !birthday.add(MINIMUM_AGE, 'year').isAfter(dayjs());
}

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

/** A card holder who was looked up. The hotel may know a newer telephone number than the card's. */
export function guestOfCard(user_id: string, member: CheckinMemberDetail, contactNumber = ''): CheckinGuest {
  const mobile = member.telephone ? getMobileDetail(contactNumber || member.telephone) : undefined;
  return {
    ...NO_GUEST,
    user_id,
    salutation: member.customerTitle,
    first_name: getUserFirstName(member.customerName),
    last_name: getUserLastName(member.customerName),
    id_no: member.icPassportNo,
    nationality: member.nationality,
    countryCode: mobile ? mobile.countryCode : '',
    mobile_number: mobile ? (mobile.number ?? mobile.full) : '',
    dob: member.dateOfBirth,
    country: member.country,
    state: member.state,
    isCompSuspended: member.isCompSuspended,
    isBarred: member.isBarred,
  };
}

/** The guests as the hotels' system takes them. */
export const guestListText = (guests: readonly CheckinGuest[]) =>
  JSON.stringify(
    guests.map((guest) => ({
      titleCode: guest.salutation,
      lastName: guest.last_name,
      firstName: guest.first_name,
      krxId: guest.user_id,
      icPassportNo: guest.id_no,
      dob: guest.dob,
      contactNo: `${guest.countryCode ?? ''}${guest.mobile_number}`,
      countryName: guest.nationality,
      stateName: guest.state,
      isCompSuspended: String(guest.isCompSuspended ?? ''),
      isBarred: String(guest.isBarred ?? ''),
    })),
  );
