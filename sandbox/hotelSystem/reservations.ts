/*
 * Reports the booked stays and their guests in the row format of the hotel system, and takes in
 * new guest lists. The readers turn a stay's words for status and phase into codes through STATUS
 * and PHASE. updateGuests is the one writer: it parses the list, checks the main guest against the
 * other stays and only then replaces the guests. The first guest in a stay's list is its main
 * guest, which isInHouse relies on.
 */
import { type Answer, type MemberCall, ok } from '../adapter';
import { dateTime, localTime, looseTime } from '../engine/days';
import { engineRow, looseList, textList } from '../engine/wire';
import { findMember, memberIdOf } from '../members/members';
import {
  aboutStay,
  checkInAt,
  forCheckIn,
  type Guest,
  isTooEarly,
  refuseStay,
  type Stay,
  stays,
  staysOf,
  tooEarly,
} from './stays';

/**
 * Kept as text for the rows; getReservation turns the status into a number.
 */
const STATUS = { open: '1', guaranteed: '2', cancelled: '3' };
const PHASE = { reserved: '1', checkedIn: '2', checkedOut: '3' };

/**
 * A guest who has left gets the time of leaving as CheckOutDate, otherwise the booked end with the
 * stay's check-out time.
 */
export function getBookedRooms({ member, language }: MemberCall): Answer {
  return ok(
    looseList(
      staysOf(member).map((stay) => ({
        ...engineRow(
          {
            FolioID: stay.folioId,
            RefNo: stay.reference,
            PropertyCode: stay.hotel.code,
            ProductID: stay.room.id,
            // It writes the hotels' names in one way only.
            ProductName: stay.hotel.name.en,
            ProductType: stay.room.name[language],
            RoomType: stay.room.code,
            CheckInDate: looseTime(checkInAt(stay)),
            CheckOutDate: looseTime(
              stay.leftAt ? localTime(stay.leftAt) : dateTime(stay.to, stay.checkOutTime),
            ),
            BookingDateTime: looseTime(localTime(stay.bookedAt)),
            ResvStatus: STATUS[stay.status],
            QrCode: textList(stay.reference),
          },
          '',
        ),
        CheckedIn: [String(stay.phase === 'checkedIn')],
      })),
    ),
  );
}

export const getReservation = aboutStay((stay) => {
  return ok({
    ResvStatus: Number(STATUS[stay.status]),
    ...engineRow(
      {
        InHouseStatus: PHASE[stay.phase],
        RoomTypeCode: stay.room.code,
        HKStatus: stay.isRoomClean ? 'VC' : 'VD',
        PreassignRoom: stay.preassignCharge === undefined ? '2' : '1',
      },
      '',
    ),
  });
});

/**
 * Compares the main guest only, so a companion who is checked in doesn't count. The stay in except
 * is ignored, which keeps a stay from being in conflict with itself.
 */
const isInHouse = (memberId: string | undefined, propertyCode: string | undefined, except?: Stay) =>
  stays.some(
    (stay) =>
      stay !== except &&
      stay.phase === 'checkedIn' &&
      stay.hotel.code === propertyCode &&
      stay.guests[0]?.memberId === memberId,
  );

export const getMainGuestStatus = ({ params, member }: MemberCall): Answer =>
  ok({ isCheckedIn: isInHouse(memberIdOf(member), params.propertyCode) });

export const getGuests = aboutStay((stay) => {
  return ok(
    looseList(
      stay.guests.map(({ type, memberId, contactNumber }) => ({
        GuestType: type,
        // Only a rewards card has a number there.
        KRXNumber: findMember(memberId)?.card?.cardId ?? '',
        ContactNumber: contactNumber,
      })),
    ),
  );
});

type GuestRow = Record<'krxId' | 'firstName' | 'lastName' | 'contactNo' | 'countryName' | 'isBarred', string>;

/**
 * Accepts the list as a whole or not at all: undefined stands for missing or broken JSON, an empty
 * list, an unknown member or a barred guest. Of three rows, the first becomes "MG" and the other
 * two "TW".
 */
function readGuests(text: string | undefined): Guest[] | undefined {
  try {
    const rows = JSON.parse(text ?? '') as GuestRow[];
    if (rows.length === 0 || rows.some(({ krxId, isBarred }) => !findMember(krxId) || isBarred === 'true'))
      return undefined;
    return rows.map((row, index) => ({
      type: index === 0 ? 'MG' : 'TW',
      memberId: row.krxId,
      contactNumber: row.contactNo,
      name: `${row.firstName} ${row.lastName}`,
      nationality: row.countryName,
    }));
  } catch {
    return undefined;
  }
}

export const updateGuests = forCheckIn((stay, { params }) => {
  if (isTooEarly(stay)) return tooEarly();
  const guests = readGuests(params.guestInfo);
  if (!guests)
    return refuseStay(
      'These guests can’t be registered. Please check their membership numbers.',
      '无法登记这些住客，请核对会员号码。',
    );
  // guests[0] exists here, because readGuests refuses an empty list.
  if (isInHouse(guests[0].memberId, stay.hotel.code, stay))
    return refuseStay(
      'The main guest has checked in to another room of this hotel.',
      '主要住客已入住本酒店的另一间客房。',
    );
  stay.guests = guests;
  return ok();
});
