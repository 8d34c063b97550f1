/*
 * Turns the rate ids of a request into cart items for a hotel stay. Both entry points take the
 * same path: they require a session text, rebuild the stay from its rates, check for free rooms
 * and pass one item per night to addItems. Plans without a ticket go through addRoom and plans
 * with one through addPackage; either answers unknownProduct for the other kind. Prices come from
 * the rates that were looked up, not from the request.
 */
import type { Answer, Call } from '../../adapter';
import type { Member } from '../../members/members';
import { addItems } from '../cart/cartOperations';
import type { NewItem } from '../cart/carts';
import { addDays, type Day, daysBetween, readDay, today } from '../days';
import { findRate, type Rate } from '../rates';
import { invalidStay, noEngineSession, soldOut, unknownProduct } from '../refusals';
import { readList, readText } from '../wire';
import { pickedTickets } from './packageTickets';
import { type RatePlan, ratePlans } from './ratePlans';
import { freeRooms, roomUnit } from './roomRates';

type Stay = { plan: RatePlan; rates: Rate[]; from: Day; to: Day };

/** The stay that the rate ids stand for: one rate for each night, all of one plan. */
function readRates(ids: string | undefined, from: Day | undefined, nights: number): Stay | undefined {
  const rates = readList(ids).map(findRate);
  const plan = ratePlans.find(({ id }) => id === rates[0]?.planId);
  // Days compare correctly as text because the year comes first. The length check also refuses a
  // night count that is NaN, as NaN equals no length.
  if (!plan || !from || from < today() || rates.length !== nights) return undefined;
  // The ids must come in the order of the nights: three nights from the 10th need rates for the
  // 10th, 11th and 12th, and `to` becomes the 13th. An id without a rate fails here too, which is
  // what the cast below relies on.
  const isWhole = rates.every((rate, night) => rate?.planId === plan.id && rate.day === addDays(from, night));
  return isWhole ? { plan, rates: rates as Rate[], from, to: addDays(from, nights) } : undefined;
}

/**
 * `until` is the checkout day of the whole stay, the same on each night's item. `more` is spread
 * last, so it overrides the quantity of 1.
 */
const itemsOf = ({ plan, rates, to }: Stay, more: Partial<NewItem> = {}): NewItem[] =>
  rates.map(({ day, mode, amount }) => ({
    productId: plan.room.id,
    name: plan.hotel.name,
    kind: plan.room.name,
    day,
    until: to,
    quantity: 1,
    price: amount,
    mode,
    ratePlanId: plan.ppid,
    unit: roomUnit(plan.room, day),
    ...more,
  }));

const isFree = ({ plan, rates }: Stay, rooms: number) =>
  rates.every(({ day }) => freeRooms(plan.room, day) >= rooms);

export function addRoom(call: Call & { member: Member }): Answer {
  const { params } = call;
  const [from, to] = [readDay(params.checkindate), readDay(params.checkoutdate)];
  const session = readText(params.device_id);
  if (!session) return noEngineSession();
  if (!from || !to) return invalidStay();
  // A checkout on or before the checkin gives zero or a negative count, which readRates refuses.
  const stay = readRates(params.rainmakerid, from, daysBetween(from, to));
  if (!stay || stay.plan.ticket) return unknownProduct();
  if (!isFree(stay, 1)) return soldOut();
  return addItems(call, itemsOf(stay));
}

export function addPackage(call: Call & { member: Member }): Answer {
  const { params } = call;
  const session = readText(params.SessionID);
  // A missing, zero or non-numeric count becomes one room.
  const rooms = Number(params.noOfRoom) || 1;
  if (!session) return noEngineSession();
  const stay = readRates(params.RainmakerRateID, readDay(params.dtStayDate), Number(params.NoOfNight));
  if (!stay?.plan.ticket) return unknownProduct();
  const slots = readText(params.otcsstrItems).split('-');
  const extras = pickedTickets(stay.plan, stay.from, stay.to, readText(params.sschid), slots);
  if (!extras) return unknownProduct();
  if (!isFree(stay, rooms)) return soldOut();
  const items = itemsOf(stay, { quantity: rooms, isPackage: true });
  // The extras belong to the stay and not to a night, so the first item alone carries them. There
  // is a first item, since readRates finds no plan for an empty list.
  items[0].extras = extras;
  return addItems(call, items);
}
