/*
 * Turns a request for tickets or annual passes into cart items, or into a refusal. The request
 * names rates given out earlier; the plan behind a rate tells the product, price group and slot,
 * and for ordinary tickets these must agree with the schedule and day that were sent. Both
 * exported functions look at the session first, then at the rates, then at the free seats, and
 * call addItems last, so a refusal made here leaves the cart untouched. The new items carry
 * seatUnit as their unit, the same key under which freeSeats looks up what is taken.
 */
import { type Answer, type Call, type Params, refuse } from '../../adapter';
import type { Member } from '../../members/members';
import { addItems } from '../cart/cartOperations';
import type { NewItem } from '../cart/carts';
import { readDay } from '../days';
import { findRate, type Rate } from '../rates';
import { noEngineSession, soldOut, unknownProduct } from '../refusals';
import { holdingsOf, holdingsOfMember } from '../stock';
import { readList, readText } from '../wire';
import type { TicketGroup, TicketProduct } from './ticketProduct';
import {
  findSchedule,
  freeSeats,
  partId,
  readPlan,
  type Schedule,
  scheduleId,
  seatUnit,
} from './ticketRates';

/**
 * The group is an index into schedule.product.groups, not an id.
 */
type Order = { rate: Rate; schedule: Schedule; group: number; count: number };

/**
 * Pairs each rate id with the count at the same position, so the two lists must run in parallel.
 * One row that doesn't fit voids them all; a missing, zero, negative or fractional count is such a
 * misfit.
 */
function readOrders({ pprdid, totalNumberOfTickets, sschID, checkindate }: Params): Order[] | undefined {
  const counts = readList(totalNumberOfTickets).map(Number);
  const orders = readList(pprdid).map((id, index): Order | undefined => {
    const rate = findRate(id);
    const plan = rate && readPlan(rate.planId, rate.day);
    const count = counts[index];
    const isWanted = plan && scheduleId(plan) === sschID && rate.day === readDay(checkindate);
    // readPlan only takes the plan id apart. That the day is open and the slot exists is checked
    // by findSchedule.
    if (!isWanted || !findSchedule(plan.product.id, rate.day, sschID)) return undefined;
    return Number.isInteger(count) && count > 0
      ? { rate, schedule: plan, group: plan.group, count }
      : undefined;
  });
  return orders.includes(undefined) ? undefined : (orders as Order[]);
}

/** The times that were picked for a combined ticket, such as "11|21|"; nothing when one doesn't exist. */
function pickParts({ parts = [] }: TicketGroup, day: string, picks: string | undefined) {
  // Picks belong to parts by position. For the combo of the indoor park, "12|21|" gives 14:00 for
  // the first part and 16:00 for the second; the empty text after the last bar matches no part.
  const ids = readText(picks).split('|');
  const picked = parts.flatMap(({ name, times }, part) => {
    const time = times.find((_, index) => partId(part, index) === ids[part]);
    return time ? [{ name, day, time, count: 1 }] : [];
  });
  return picked.length === parts.length ? picked : undefined;
}

/** The engine's own reasons to turn an add down, the seats apart. */
function refusalOf(member: Member, { refusal, limit, productId }: TicketProduct, count: number) {
  if (refusal) return refuse(refusal.en, refusal.zh);
  // Without a limit any count passes. With a limit of 4, a member who holds 3 may add 1 but not 2.
  if (!limit || holdingsOfMember(member, productId) + count <= limit) return undefined;
  return refuse(
    `Each guest may buy at most ${limit} of these tickets.`,
    `每位宾客最多可购买${limit}张此门票。`,
  );
}

/** The first seats of a category that nobody holds. */
function seatsFor({ schedule, group, count }: Order) {
  // The separator has to be the one that joins the seats below. With B1 and B2 held in the second
  // group, an order for 2 gets "B3, B4". The letters serve six groups at most.
  const held = holdingsOf(seatUnit(schedule, group)).flatMap(({ seats }) => seats?.split(', ') ?? []);
  return Array.from(
    { length: schedule.product.groups[group].seats },
    (_, index) => `${'ABCDEF'[group]}${index + 1}`,
  )
    .filter((seat) => !held.includes(seat))
    .slice(0, count)
    .join(', ');
}

export function addTickets(call: Call & { member: Member }): Answer {
  const { params, member } = call;
  const session = readText(params.device_id);
  if (!session) return noEngineSession();
  const orders = readOrders(params);
  if (!orders || orders.some(({ schedule }) => schedule.product.isAnnualPass)) return unknownProduct();
  if (orders.some(({ schedule, group, count }) => freeSeats(schedule, group) < count)) return soldOut();

  // Used up from the front by shift() below, so the picks must stand in the order of the combined
  // rows.
  const picks = readList(params.comboIds);
  const [{ schedule: first }] = orders;
  // The limit applies to all groups together: 2 adults and 1 child count as 3.
  const wanted = orders.reduce((sum, { count }) => sum + count, 0);
  const refused = refusalOf(member, first.product, wanted);
  if (refused) return refused;

  const items = orders.map((order): NewItem | undefined => {
    const { rate, schedule, group, count } = order;
    const { product, day, slot } = schedule;
    const chosen = product.groups[group];
    // Only combined tickets have an entry in the list of picks.
    const extras = chosen.parts && pickParts(chosen, day, picks.shift());
    if (chosen.parts && !extras) return undefined;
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
      scheduleId: scheduleId(schedule),
      scheduleCode: `${product.id}-${slot + 1}`,
      venue: product.venue,
      seats: product.list === 'shows' ? seatsFor(order) : undefined,
      extras,
    };
  });
  // One wrong pick keeps the whole request out of the cart.
  return items.includes(undefined) ? unknownProduct() : addItems(call, items as NewItem[]);
}

type PassHolder = Partial<Record<'firstname' | 'lastname' | 'nric' | 'email' | 'phonenum', string>>;

/** The holders as the form sends them; nothing when one lacks a name or an identity number. */
function readHolders(text: string | undefined) {
  // A missing text becomes '', which JSON.parse rejects; JSON that isn't a list throws at every().
  // Both end in the catch.
  try {
    const holders: PassHolder[] = JSON.parse(text ?? '');
    return holders.every(({ firstname, lastname, nric }) => firstname && lastname && nric)
      ? holders
      : undefined;
  } catch {
    return undefined;
  }
}

/** Annual passes come with the names of their holders, and are a product family of their own. */
export function addAnnualPasses(call: Call & { member: Member }): Answer {
  const { params } = call;
  const session = readText(params.device_id);
  if (!session) return noEngineSession();
  const rate = findRate(params.pprdid);
  const plan = rate && readPlan(rate.planId, rate.day);
  const count = Number(params.ticketno);
  // Negated so that NaN, from a missing or unreadable number, is refused too.
  if (!rate || !plan?.product.isAnnualPass || !(count > 0)) return unknownProduct();
  // Unreadable holders have no length and fail here as well, as does a fractional ticketno.
  if (readHolders(params.guestInfo)?.length !== count)
    return refuse('Please complete the details of every pass holder.', '请填写每位持票人的资料。');
  if (freeSeats(plan, plan.group) < count) return soldOut();
  const { product, day, slot, group } = plan;
  // The pass enters the cart under another product family: TP300214 becomes PD300214.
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
  return addItems(call, [pass]);
}
