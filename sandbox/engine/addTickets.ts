/*
 * Turns the parameters of a purchase into cart items, for tickets and for annual passes. Both ways
 * check a session first, then the rates, then the free seats. Only after that is addItems called,
 * once with the whole list, so a refusal here comes before anything is added. A rate id leads to a
 * rate, and its plan to the schedule and group being sold.
 */
import type { Answer, Call, Params } from '../adapter';
import type { Member } from '../members';
import { addItems } from './cartOperations';
import type { NewItem } from './carts';
import { readDay } from './days';
import { findRate, type Rate } from './rates';
import { noEngineSession, soldOut, unknownProduct } from './refusals';
import { holdingsOf } from './stock';
import {
  findSchedule,
  freeSeats,
  partId,
  readPlan,
  type Schedule,
  scheduleId,
  seatUnit,
} from './ticketRates';
import type { TicketGroup } from './tickets';
import { readList, readText } from './wire';

type Order = { rate: Rate; schedule: Schedule; group: number; count: number };

/**
 * The two lists run in parallel: the second count belongs to the second rate id. One bad pair,
 * even a count of 0, makes the whole result undefined, so an order is never cut down to its good
 * lines.
 */
function readOrders({ pprdid, totalNumberOfTickets, sschID, checkindate }: Params): Order[] | undefined {
  const counts = readList(totalNumberOfTickets).map(Number);
  const orders = readList(pprdid).map((id, index): Order | undefined => {
    const rate = findRate(id);
    const plan = rate && readPlan(rate.planId, rate.day);
    const count = counts[index];
    // The rate has to match both the time and the day of the request.
    const isWanted = plan && scheduleId(plan) === sschID && rate.day === readDay(checkindate);
    if (!isWanted || !findSchedule(plan.product.id, rate.day, sschID)) return undefined;
    return Number.isInteger(count) && count > 0
      ? { rate, schedule: plan, group: plan.group, count }
      : undefined;
  });
  return orders.includes(undefined) ? undefined : (orders as Order[]);
}

/** The times that were picked for a combined ticket, such as "11|21|". */
function pickParts({ parts = [] }: TicketGroup, day: string, picks: string | undefined) {
  // "11|21|" splits into "11", "21" and an empty piece, which two parts never read.
  const ids = readText(picks).split('|');
  return parts.map(({ name, times }, part) => {
    // A missing or unknown pick falls back on the first time.
    const time = times.find((_, index) => partId(part, index) === ids[part]) ?? times[0];
    return { name, day, time, count: 1 };
  });
}

/** The first seats of a category that nobody holds. */
function seatsFor({ schedule, group, count }: Order) {
  // With A1 and A3 held and two wanted, the result is "A2, A4", so seats needn't be neighbours.
  // The separator has to match the join below.
  const held = holdingsOf(seatUnit(schedule, group)).flatMap(({ seats }) => seats?.split(', ') ?? []);
  return Array.from(
    { length: schedule.product.groups[group].seats },
    (_, index) => `${'ABCDEF'[group]}${index + 1}`,
  )
    .filter((seat) => !held.includes(seat))
    .slice(0, count)
    .join(', ');
}

export function addTickets({ params, member }: Call & { member: Member }): Answer {
  const session = readText(params.device_id);
  if (!session) return noEngineSession();
  const orders = readOrders(params);
  if (!orders) return unknownProduct();
  if (orders.some(({ schedule, group, count }) => freeSeats(schedule, group) < count)) return soldOut();

  // The map below takes picks from the front, so they have to follow the order of the combined
  // tickets.
  const picks = readList(params.comboIds);
  const items = orders.map((order): NewItem => {
    const { rate, schedule, group, count } = order;
    const { product, day, slot } = schedule;
    const chosen = product.groups[group];
    return {
      productId: product.productId,
      name: product.name,
      kind: chosen.name,
      day,
      time: product.times[slot],
      quantity: count,
      price: rate.amount,
      mode: rate.mode,
      ratePlanId: `${product.id}${group}`,
      unit: seatUnit(schedule, group),
      scheduleCode: `${product.id}-${slot + 1}`,
      venue: product.venue,
      seats: product.list === 'shows' ? seatsFor(order) : undefined,
      // Only combined tickets have an entry in the list of picks.
      extras: chosen.parts && pickParts(chosen, day, picks.shift()),
    };
  });
  return addItems(member, session, items);
}

/** Annual passes come with the names of their holders, and are a product family of their own. */
export function addAnnualPasses({ params, member }: Call & { member: Member }): Answer {
  const session = readText(params.device_id);
  if (!session) return noEngineSession();
  const rate = findRate(params.pprdid);
  const plan = rate && readPlan(rate.planId, rate.day);
  const count = Number(params.ticketno);
  // A missing ticketno becomes NaN, which fails count > 0 and is refused; count <= 0 would let it
  // pass.
  if (!plan || !(count > 0)) return unknownProduct();
  if (freeSeats(plan, plan.group) < count) return soldOut();
  const { product, day, slot, group } = plan;
  const pass: NewItem = {
    productId: product.productId.replace('TP', 'PD'),
    name: product.name,
    kind: product.groups[group].name,
    day,
    time: product.times[slot],
    quantity: count,
    price: rate.amount,
    mode: rate.mode,
    ratePlanId: `${product.id}${group}`,
    unit: seatUnit(plan, group),
  };
  return addItems(member, session, [pass]);
}
