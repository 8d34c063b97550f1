import { members } from '../members';
import { book } from './bookings';
import type { CartItem } from './carts';
import { CASH } from './currencies';
import { addDays, type Day, nightsOf, today } from './days';
import { hotels } from './hotels';
import { roomUnit } from './roomRates';
import { findProduct, openDays } from './tickets';

const paid = { groupId: '0', mode: CASH, price: 0, ratePlanId: '' };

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
    unit: roomUnit(room, day),
  }));
}

function tickets(productId: string, quantity: number, seats?: string): CartItem {
  const product = findProduct(productId)!;
  return {
    ...paid,
    id: productId,
    groupId: productId,
    productId: product.productId,
    name: product.name,
    kind: product.groups[0].name,
    day: openDays(product)[0],
    time: product.times[0],
    quantity,
    unit: '',
    venue: product.venue,
    seats,
  };
}

const membersCalled = (...names: string[]) => members.filter(({ firstName }) => names.includes(firstName));
const lastWeek = () => new Date(Date.now() - 7 * 24 * 3600_000);

/** What some members have booked before the sandbox starts. */
export function seedBookings() {
  for (const member of membersCalled('AISHA', 'GRACE')) {
    book(member, [...stay('8', 'SUP', today(), 2), tickets('201', 2)], undefined, lastWeek());
    book(member, stay('2', 'DLX', addDays(today(), 20), 3), undefined, lastWeek());
    book(member, [tickets('101', 2, 'A1, A2')], undefined, lastWeek());
  }
  for (const member of membersCalled('BEN'))
    book(member, stay('1', 'SUP', today(), 1), undefined, lastWeek());
}
