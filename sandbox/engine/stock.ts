import type { Member } from '../members/members';
import { bookings } from './bookings';
import { liveCarts } from './cart/carts';

/** What guests hold of a unit, in their carts or booked. What leaves a cart is free at once. */
export const holdingsOf = (unit: string) =>
  [...liveCarts(), ...bookings].flatMap(({ items }) => items).filter((item) => item.unit === unit);

export const takenOf = (unit: string) => holdingsOf(unit).reduce((sum, { quantity }) => sum + quantity, 0);

/** How many of a product one guest holds already. */
export const holdingsOfMember = (member: Member, productId: string) =>
  [...liveCarts(), ...bookings]
    .filter((held) => held.member === member)
    .flatMap(({ items }) => items)
    .filter((item) => item.productId === productId)
    .reduce((sum, { quantity }) => sum + quantity, 0);
