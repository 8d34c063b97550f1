/*
 * Joins stays that follow each other in one hotel, so that they can share a room.
 * getMultiNightInfo finds the chain, and the caller then sends its folios back as a list to merge,
 * break, assign or release. These four resolve the whole list first, so a foreign folio stops them
 * before any stay is changed.
 */
import { type Answer, type MemberCall, ok } from '../adapter';
import { dateTime } from '../engine/days';
import { engineRow, readList } from '../engine/wire';
import type { Member } from '../members/members';
import { releaseRoom } from './rooms';
import { checkedInAlready, findStay, refuseStay, type Stay, staysOf, unknownStay } from './stays';

/** The stay and those that follow it day by day in the same hotel. */
function chainOf(stay: Stay, member: Member): Stay[] {
  // Looks forward only: a stay that ends on the 3rd is followed by one that begins on the 3rd.
  const next = staysOf(member).find(
    ({ hotel, from, phase, status }) =>
      hotel === stay.hotel && from === stay.to && phase === 'reserved' && status === 'guaranteed',
  );
  return next ? [stay, ...chainOf(next, member)] : [stay];
}

/** Tells that the stays are merged already. */
const MERGED_BEFORE = 982;

export function getMultiNightInfo({ params, member }: MemberCall): Answer {
  const stay = findStay(member, params.reservationNo);
  const chain = stay ? chainOf(stay, member) : [];
  // An unknown folio gives an empty chain and gets the same refusal as a stay without a successor.
  if (chain.length < 2) return refuseStay('There is nothing to merge.', '没有可合并的预订。');
  return ok(
    chain.map(({ folioId, from, to }) =>
      engineRow({ RoomTypeFolioID: folioId, ArrivalDate: dateTime(from), DepartureDate: dateTime(to) }, ''),
    ),
    chain[0].merged.length > 0 ? { code: MERGED_BEFORE } : {},
  );
}

/** All stays of a list, or none when one of them isn't the caller's. */
function readStays({ params, member }: MemberCall) {
  const found = readList(params.reservationNoList).map((folioId) => findStay(member, folioId));
  return found.every((stay) => stay !== undefined) ? found : undefined;
}

export function mergeStays(call: MemberCall): Answer {
  const merged = readStays(call);
  if (!merged) return unknownStay();
  // Each stay holds the full list, its own folio included.
  for (const stay of merged) stay.merged = merged.map(({ folioId }) => folioId);
  return ok();
}

export function breakStays(call: MemberCall): Answer {
  const merged = readStays(call);
  if (!merged) return unknownStay();
  // One stay that is no longer reserved keeps the whole group together.
  if (merged.some(({ phase }) => phase !== 'reserved')) return checkedInAlready();
  for (const stay of merged) stay.merged = [];
  return ok();
}

export function assignMergedRooms(call: MemberCall): Answer {
  const merged = readStays(call);
  const first = merged?.find(({ assigned }) => assigned?.number === call.params.roomNo);
  if (!merged || !first?.assigned) return unknownStay();
  // The stay that already has the room keeps its early charge and features; the others get none,
  // so nothing is charged twice.
  for (const stay of merged)
    if (stay !== first) stay.assigned = { number: first.assigned.number, earlyCharge: 0, features: [] };
  return ok();
}

export function unassignMergedRooms(call: MemberCall): Answer {
  const merged = readStays(call);
  if (!merged) return unknownStay();
  merged.forEach(releaseRoom);
  return ok();
}
