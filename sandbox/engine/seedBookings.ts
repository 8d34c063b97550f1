import type { Member } from '../members';
import { book } from './bookings';
import type { CartItem } from './cart/carts';
import { CASH } from './currencies';
import { addDays, type Day, nightsOf, today } from './days';
import { hotels } from './hotels/hotels';
import { findProduct, openDays } from './tickets/tickets';

/** These bookings take no room or seat from the stock, however many members have them. */
const paid = { groupId: '0', mode: CASH, price: 0, ratePlanId: '', unit: '' };

function stay(hotelCode: string, roomCode: string, from: Day, nights: number): CartItem[] {
  const hotel = hotels.find(({ code }) => code === hotelCode)!;
  const room = hotel.rooms.find(({ code }) => code === roomCode)!;
  const until = addDays(from, nights);
  return nightsOf(from, until).map((day) => ({
    ...paid,
    id: day,
    productId: room.id,
    name: hotel.name,
    kind: room.name,
    day,
    until,
    quantity: 1,
  }));
}

function tickets(productId: string, quantity: number, seats?: string): CartItem {
  const product = findProduct(productId)!;
  const [day] = openDays(product);
  return {
    ...paid,
    id: productId,
    groupId: productId,
    productId: product.productId,
    name: product.name,
    kind: product.groups[0].name,
    day,
    time: product.times[0],
    quantity,
    venue: product.venue,
    seats,
  };
}

const seeds: Record<string, () => CartItem[][]> = {
  AISHA: () => [
    [...stay('8', 'SUP', today(), 2), tickets('201', 2)],
    stay('2', 'DLX', addDays(today(), 20), 3),
    [tickets('101', 2, 'G1, G2')],
  ],
  BEN: () => [stay('1', 'SUP', today(), 1)],
  GRACE: () => [stay('E', 'STE', today(), 3)],
};

let seeded = new WeakSet<Member>();
export const resetSeeds = () => {
  seeded = new WeakSet();
};

/** What a member had booked a week before the sandbox started. Tests add members like the seeded ones. */
export function seedBookings(member: Member) {
  if (seeded.has(member)) return;
  seeded.add(member);
  const lastWeek = new Date(Date.now() - 7 * 24 * 3600_000);
  const carts = Object.hasOwn(seeds, member.firstName) ? seeds[member.firstName]() : [];
  for (const items of carts) book(member, items, undefined, lastWeek);
}
