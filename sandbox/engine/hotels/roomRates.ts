import { CASH, type PayMode } from '../currencies';
import { type Day, daysBetween, today, weekday } from '../days';
import { takenOf } from '../stock';
import type { Room } from './hotels';
import type { RatePlan } from './ratePlans';

/** The price of a night that can't be booked. */
export const NOT_BOOKABLE = -1;
const POINTS_PER_MYR = 8;

/** Nights before the weekend cost more, and prices go up and down a little from day to day. */
function seasonOf(day: Day) {
  const weekend = [1.1, 1, 1, 1, 1, 1.35, 1.4][weekday(day)];
  return weekend * (1 + (Number(day.slice(-2)) % 5) * 0.03);
}

export const roomUnit = (room: Room, day: Day) => `${room.id} ${day}`;

/** Free rooms of a type for a night. */
export function freeRooms(room: Room, day: Day) {
  const offset = daysBetween(today(), day);
  if (offset < 0 || room.fullOn.includes(offset % 14)) return 0;
  return Math.max(0, room.count - takenOf(roomUnit(room, day)));
}

const listPrice = ({ room, factor }: RatePlan, day: Day) => Math.round(room.price * factor * seasonOf(day));

/** MYR or points for one room and night, whether it is free or not; nothing when it isn't sold that way. */
export function nightPrice(plan: RatePlan, day: Day, mode: PayMode) {
  if (mode !== CASH && plan.isCashOnly) return undefined;
  if (weekday(day) === plan.freeOn) return 0;
  const price = listPrice(plan, day);
  return mode === CASH ? price : price * POINTS_PER_MYR;
}

/** The price of a night as the engine shows it. */
export const bookablePrice = (plan: RatePlan, day: Day, mode: PayMode, rooms = 1) =>
  freeRooms(plan.room, day) < rooms ? NOT_BOOKABLE : (nightPrice(plan, day, mode) ?? NOT_BOOKABLE);

/** The lowest price among the nights of a stay, or none when one of them is full. */
export function lowestPrice(plan: RatePlan, nights: Day[], mode: PayMode, rooms = 1) {
  const prices = nights.map((day) => bookablePrice(plan, day, mode, rooms));
  return prices.length === 0 || prices.includes(NOT_BOOKABLE) ? NOT_BOOKABLE : Math.min(...prices);
}

/** What the lowest night would cost without the discount. */
export const priceBefore = (amount: number, discount = 0) =>
  amount > 0 && discount > 0 ? Math.round(amount / (1 - discount / 100)) : amount;
