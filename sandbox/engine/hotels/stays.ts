import type { Member } from '../../members';
import type { CartItem } from '../cart/carts';
import type { Day } from '../days';
import { type Hotel, hotels, type Room } from './hotels';

/** A reservation in the hotels' own system: one for each room. */
export type Stay = {
  folioId: string;
  /** The reference of the booking that it belongs to. */
  reference: string;
  member: Member;
  hotel: Hotel;
  room: Room;
  from: Day;
  to: Day;
  bookedAt: Date;
  /** "1" is reserved, "3" cancelled. */
  status: string;
};

export const stays: Stay[] = [];

export const staysOf = (member: Member) => stays.filter((stay) => stay.member === member);

function roomOf(productId: string) {
  for (const hotel of hotels) {
    const room = hotel.rooms.find(({ id }) => id === productId);
    if (room) return { hotel, room };
  }
  return undefined;
}

/** Makes the reservations of the rooms in a booking; the nights of one stay share a line group. */
export function reserveRooms(member: Member, reference: string, items: CartItem[], bookedAt: Date) {
  const firstNights = items.filter(
    (item, index) => items.findIndex(({ groupId }) => groupId === item.groupId) === index,
  );
  for (const { productId, day, until, quantity } of firstNights) {
    const place = roomOf(productId);
    if (!place || !until) continue;
    for (let count = 0; count < quantity; count += 1) {
      const folioId = String(3_100_001 + stays.length);
      stays.push({ folioId, reference, member, ...place, from: day, to: until, bookedAt, status: '1' });
    }
  }
}
