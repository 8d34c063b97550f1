import dayjs from 'dayjs';
import type { CheckinMemberDetail, GuestInfoWireList } from '../../../services/hotelSystem/guests';
import { DATE_OF_BIRTH, NO_GUEST } from '../../../services/hotelSystem/memberGuest';
import type { CheckinGuest } from '../../../store/checkinRecords';
import { readDate } from '../../../utils/dates/readDate';
import { getUserFirstName, getUserLastName } from '../../../utils/member/memberNames';
import { getMobileDetail } from '../../../utils/member/profileData';

/** The main guest and the sharer, whose row is blank when there is none. */
export const twoGuests = ([main = NO_GUEST, sharer = NO_GUEST]: readonly CheckinGuest[]) =>
  [main, sharer] as const;

/** The guests who stay: a sharer without a membership number is none. */
export const stayingGuests = (guests: readonly CheckinGuest[]) => {
  const [main, sharer] = twoGuests(guests);
  return sharer.user_id ? [main, sharer] : [main];
};

/** A number was searched for, and nobody was found. */
export const isUnknownGuest = ({ user_id, first_name, last_name, id_no }: CheckinGuest) =>
  user_id !== '' && !first_name && !last_name && !id_no;

const MINIMUM_AGE = 19;

/** Whether someone may check in as the main guest. The front desk looks at a date that the app can't read. */
export function isOldEnough(dob: string) {
  const birthday = readDate(dob, DATE_OF_BIRTH);
  if (!birthday) return true;
  return birthday.year() >= 1900 && !birthday.add(MINIMUM_AGE, 'year').isAfter(dayjs());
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

export const guestListText = (guests: readonly CheckinGuest[]): GuestInfoWireList =>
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
