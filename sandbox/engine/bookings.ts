import type { Member } from '../members';
import type { CartItem } from './carts';

/** A paid cart. */
export type Booking = {
  reference: string;
  member: Member;
  cartId: string;
  items: CartItem[];
  bookedAt: Date;
};

export const bookings: Booking[] = [];
