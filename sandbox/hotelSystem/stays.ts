import { randomUUID } from 'node:crypto';
import { type Answer, type MemberCall, type Procedure, refuse } from '../adapter';
import type { CartItem } from '../engine/cart/carts';
import { type Day, dateTime, today } from '../engine/days';
import { type Hotel, hotels, type Room } from '../engine/hotels/hotels';
import { type Member, memberIdOf } from '../members/members';

export type Guest = {
  /** Main guest, or travelling with one. */
  type: 'MG' | 'TW';
  memberId: string;
  contactNumber: string;
  name: string;
  nationality: string;
};

/** What is charged besides the night, by the code under which the app sends it back. */
export type RoomFeature = { code: string; price: number };

export type AssignedRoom = {
  number: string;
  /** MYR for having it before the usual time. */
  earlyCharge: number;
  features: RoomFeature[];
};

export type StayPayment = { kind: string; amount: string; state: 'pending' | 'paid' | 'failed' };

/** A reservation in the hotels' own system: one for each room. */
export type Stay = {
  folioId: string;
  /** The reference of the booking that it belongs to. */
  reference: string;
  /** Who booked it. */
  member: Member;
  hotel: Hotel;
  room: Room;
  from: Day;
  to: Day;
  /** Such as "12:00". */
  checkOutTime: string;
  bookedAt: Date;
  status: 'open' | 'guaranteed' | 'cancelled';
  phase: 'reserved' | 'checkedIn' | 'checkedOut';
  /** When the guest checked out; the stay ends then, whatever was booked. */
  leftAt?: Date;
  guests: Guest[];
  /** The folios of all stays that were merged, its own among them. */
  merged: string[];

  assigned?: AssignedRoom;
  /** The hotel chose the room before the guest asked, for this many MYR. */
  preassignCharge?: number;
  isRoomClean: boolean;
  /** A tester's word that the hotel has no room for this stay. */
  isHotelFull: boolean;
  /** A tester's word on whether it is past 3 pm; the clock's when absent. */
  isAfterCheckInTime?: boolean;

  wantsAutoCheckIn: boolean;
  /** Since when the hotel looks for a room by itself. */
  searchingSince?: number;
  payment?: StayPayment;
  /** A tester's wish: the next payment is answered with this code. */
  nextPaymentCode: string;

  /** In the code that the kiosk or the reception shows. */
  secret: string;
  isQrVerified: boolean;
  /** Who has been given a key, with the check-out time that it is good for. */
  keys: Record<string, string>;
  isKeyWithdrawn: boolean;
  doorOpenings: Date[];
};

export const stays: Stay[] = [];

const isGuestOf = (member: Member, { guests }: Stay) =>
  guests.some(({ memberId }) => memberId === memberIdOf(member));

/** The stays that a member has booked or comes along to. */
export const staysOf = (member: Member) =>
  stays.filter((stay) => stay.member === member || isGuestOf(member, stay));

export const findFolio = (folioId: string | undefined) => stays.find((stay) => stay.folioId === folioId);
/** Nobody learns or changes anything of other people's stays. */
export const findStay = (member: Member, folioId: string | undefined) =>
  staysOf(member).find((stay) => stay.folioId === folioId);

/** The stay with those that were merged with it, by day: the later nights may have been booked first. */
export const wholeStay = (stay: Stay) =>
  stay.merged.length > 0
    ? stays
        .filter(({ folioId }) => stay.merged.includes(folioId))
        .sort((one, other) => one.from.localeCompare(other.from))
    : [stay];

/** Merged stays begin and end together. */
export function setPhase(stay: Stay, phase: Stay['phase']) {
  const leftAt = phase === 'checkedOut' ? new Date() : undefined;
  for (const one of wholeStay(stay)) Object.assign(one, { phase, leftAt });
}

export const checkInAt = ({ from }: Stay) => dateTime(from, '15:00');
export function checkOutAt(stay: Stay) {
  const last = wholeStay(stay).at(-1) ?? stay;
  return dateTime(last.to, last.checkOutTime);
}

/** A refusal in the hotels' way, with both languages in one record. */
export const refuseStay = (en: string, zh: string, more: Record<string, unknown> = {}) => ({
  ...refuse(en, zh, more),
  msg: { en, zh },
  msgZH: undefined,
});
export const unknownStay = () => refuseStay('This reservation does not belong to you.', '此预订不属于您。');

/** Told before the guest pays, and again when the room would be handed over. */
export const isTooEarly = ({ from }: Stay) => from > today();
export const tooEarly = () => refuseStay('Your stay has not begun yet.', '您的住宿日期尚未开始。');

export const checkedInAlready = () =>
  refuseStay('You have checked in to this stay already.', '您已办理此预订的入住手续。');

/** For the procedures that are about one stay: they hear of it only from its own guests. */
export const aboutStay =
  (answer: (stay: Stay, call: MemberCall) => Answer): Procedure =>
  (call) => {
    const { reservationNo, folioId } = call.params;
    const stay = findStay(call.member, reservationNo ?? folioId);
    return stay ? answer(stay, call) : unknownStay();
  };

/** For the steps of a check-in, which the hotel may have cancelled the stay between. */
export const forCheckIn = (answer: Parameters<typeof aboutStay>[0]) =>
  aboutStay((stay, call) =>
    stay.status === 'guaranteed'
      ? answer(stay, call)
      : refuseStay(
          'This reservation can’t be checked in. Please ask at the front desk.',
          '此预订无法办理入住，请向前台查询。',
        ),
  );

function roomOf(productId: string) {
  for (const hotel of hotels) {
    const room = hotel.rooms.find(({ id }) => id === productId);
    if (room) return { hotel, room };
  }
  return undefined;
}

export const mainGuest = (member: Member): Guest => ({
  type: 'MG',
  /** Who has booked with an online account may hold a card, and its number, when the stay begins. */
  get memberId() {
    return memberIdOf(member);
  },
  contactNumber: member.mobile,
  name: `${member.firstName} ${member.lastName}`,
  nationality: member.nationality,
});

/** Makes the reservations of the rooms in a booking; the nights of one stay share a line group. */
export function reserveRooms(member: Member, reference: string, items: CartItem[], bookedAt: Date) {
  const firstNights = items.filter(
    (item, index) => items.findIndex(({ groupId }) => groupId === item.groupId) === index,
  );
  const made = firstNights.flatMap(({ productId, day, until, quantity }) => {
    const place = roomOf(productId);
    if (!place || !until) return [];
    return Array.from({ length: quantity }, () => ({ ...place, from: day, to: until }));
  });
  const first = stays.length;
  stays.push(
    ...made.map(
      (place, index): Stay => ({
        ...place,
        folioId: String(3_100_001 + first + index),
        reference,
        member,
        checkOutTime: place.hotel.name.en === 'Brennock Hotel' ? '11:00' : '12:00',
        bookedAt,
        status: 'guaranteed',
        phase: 'reserved',
        guests: [mainGuest(member)],
        merged: [],
        isRoomClean: true,
        isHotelFull: false,
        wantsAutoCheckIn: false,
        nextPaymentCode: '',
        secret: randomUUID(),
        isQrVerified: false,
        keys: {},
        isKeyWithdrawn: false,
        doorOpenings: [],
      }),
    ),
  );
  return stays.slice(first);
}
