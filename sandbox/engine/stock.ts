import { bookings } from './bookings';
import { liveCarts } from './carts';

/** How much of a unit guests hold, in their carts or booked. What leaves a cart is free at once. */
export const takenOf = (unit: string) =>
  [...liveCarts(), ...bookings]
    .flatMap(({ items }) => items)
    .reduce((sum, item) => sum + (item.unit === unit ? item.quantity : 0), 0);
