/*
 * Gives a member the bookings that the sandbox pretends were made earlier. The member's first name
 * selects a seed, whose helpers write stays and tickets as cart items; `book` turns these into
 * bookings and returns the hotel stays, which are then adjusted to show a certain case. A set of
 * members already served makes this happen once for each, until `resetSeeds` starts over.
 */
import { assignRoom } from '../hotelSystem/rooms';
import { type Guest, mainGuest, type Stay, setPhase } from '../hotelSystem/stays';
import { findMember, type Member } from '../members/members';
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
  // One item for each night, all in group 0 and with the same `until`: three nights make three
  // items of one stay.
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

/** Without a day, the next one on which the product is offered. */
function tickets(productId: string, quantity: number, { seats, day }: { seats?: string; day?: Day } = {}) {
  const product = findProduct(productId)!;
  // Takes the first price group and the first time. The product id as group keeps tickets apart
  // from a stay in the same booking.
  const item: CartItem = {
    ...paid,
    id: productId,
    groupId: productId,
    productId: product.productId,
    name: product.name,
    kind: product.groups[0].name,
    day: day ?? openDays(product)[0],
    time: product.times[0],
    quantity,
    venue: product.venue,
    seats,
  };
  return item;
}

const daysFromNow = (count: number) => addDays(today(), count);

/** Past, present and future trips besides the stays. */
const leisure = () => [
  [tickets('501', 2, { day: today() })],
  [tickets('101', 2, { seats: 'G1, G2' })],
  [tickets('301', 2)],
  [tickets('201', 2, { day: daysFromNow(-30) }), ...stay('3', 'SUP', daysFromNow(-30), 2)],
];

type Seed = {
  /** A stay that begins today, and with it the case of the check-in that the member is there to show. */
  items: CartItem[];
  /**
   * Runs on each stay booked from `items`, not on those from `more`.
   */
  change?: (stay: Stay) => unknown;
  more?: CartItem[][];
};

/** Comes along without a rewards card. */
const childOf = ({ lastName, nationality }: Member): Guest => ({
  type: 'TW',
  memberId: '',
  contactNumber: '',
  name: `NUR ${lastName}`,
  nationality,
});

/**
 * Functions, so that `today()` is read when a member is seeded and not when the module loads.
 */
const seeds: Record<string, () => Seed> = {
  AISHA: () => ({
    items: [...stay('8', 'SUP', today(), 2), tickets('201', 2)],
    more: [...leisure(), stay('E', 'SUP', today(), 1), stay('2', 'DLX', daysFromNow(20), 3)],
    change: (own) => own.guests.push(childOf(own.member)),
  }),
  BEN: () => ({ items: stay('1', 'SUP', today(), 1), more: leisure() }),
  ELENA: () => ({ items: stay('2', 'STE', today(), 2), more: leisure() }),
  // The first stay ends tomorrow, the day on which the second begins in the same hotel and room
  // type.
  FARID: () => ({
    items: stay('4', 'SUP', today(), 1),
    more: [...leisure(), stay('4', 'SUP', daysFromNow(1), 2)],
  }),
  GRACE: () => ({
    items: stay('1', 'FAM', today(), 3),
    more: leisure(),
    change: (own) => {
      own.isRoomClean = false;
      own.preassignCharge = 0;
    },
  }),
  HANA: () => ({ items: stay('8', 'DLX', today(), 2), more: leisure() }),
  IVAN: () => ({
    items: stay('3', 'SUP', today(), 1),
    more: leisure(),
    change: (own) => {
      own.status = 'open';
    },
  }),
  JULIA: () => ({
    items: stay('1', 'DLX', today(), 2),
    more: leisure(),
    // The guest list is replaced, so the member who booked is no longer on it.
    change: (own) => {
      const hana = findMember('10045828');
      if (hana) own.guests = [mainGuest(hana)];
    },
  }),
  KEVIN: () => ({
    items: stay('3', 'DLX', today(), 2),
    more: leisure(),
    change: (own) => {
      assignRoom(own);
      setPhase(own, 'checkedIn');
    },
  }),
};

/**
 * A WeakSet can't be cleared, so a reset puts a new one in its place.
 */
let seeded = new WeakSet<Member>();
export const resetSeeds = () => {
  seeded = new WeakSet();
};

/** What a member had booked before the sandbox started. Tests add members like the seeded ones. */
export function seedBookings(member: Member) {
  if (seeded.has(member)) return;
  seeded.add(member);
  // Looks at own keys only, so a first name like "constructor" finds no seed.
  if (!Object.hasOwn(seeds, member.firstName)) return;
  // Forty days back, before the oldest trip, which began thirty days ago.
  const earlier = new Date(Date.now() - 40 * 24 * 3600_000);
  const { items, change, more = [] } = seeds[member.firstName]();
  for (const own of book(member, items, undefined, earlier)) change?.(own);
  // Stays that have ended by today are closed: one from 30 days ago with two nights ended 28 days
  // ago.
  for (const others of more)
    for (const own of book(member, others, undefined, earlier))
      if (own.to <= today()) own.phase = 'checkedOut';
}
