import { randomInt } from 'node:crypto';
import { reserveRooms, stays } from '../hotelSystem/stays';
import type { Member } from '../members/members';
import type { CartItem } from './cart/carts';

/** A paid cart. */
export type Booking = { reference: string; member: Member; items: CartItem[]; bookedAt: Date };

export const bookings: Booking[] = [];

/** Eight digits and two letters. */
export const newReference = () => `${randomInt(10_000_000, 100_000_000)}AD`;

/** Gives the hotel stays of the booking. */
export function book(member: Member, items: CartItem[], reference = newReference(), bookedAt = new Date()) {
  bookings.push({ reference, member, items, bookedAt });
  return reserveRooms(member, reference, items, bookedAt);
}

export function resetBookings() {
  bookings.length = 0;
  stays.length = 0;
}
