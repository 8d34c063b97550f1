import { randomInt } from 'node:crypto';
import { digestOf } from '../credentials';
import type { Member } from './member';
import { seededMembers } from './seededMembers';

export type { Card, Member } from './member';

/** The seeded members' password: a fresh one for each start, unless the tester has chosen one. */
export const seededPassword =
  process.env.SANDBOX_PASSWORD || `Guest-${String(randomInt(1_000_000)).padStart(6, '0')}`;

/** Every account of the resort. Registered ones are added, deleted ones removed. */
export const members: Member[] = [];

export function resetMembers() {
  const seeded = seededMembers().map((seed) => ({
    ...seed,
    knownPassword: seededPassword,
    passwordDigests: [digestOf(seededPassword)],
  }));
  members.splice(0, members.length, ...seeded);
}

/** Adds points to the balance, or spends them when negative, and notes it in the history. */
export function changePoints(member: Member, points: number, title: string) {
  // Wallets move parts of a point.
  member.points = Math.round((member.points + points) * 100) / 100;
  if (points > 0) member.pointsEarnedToday += points;
  member.pointsHistory.push({ at: new Date(), title, points });
}

/** The id that the other systems know a member by: the rewards card's, else the account's. */
export const memberIdOf = (member: Member) => member.card?.cardId ?? member.oneId;

/** Finds a member by card or account id; some callers pad the id with zeros in front. */
export function findMember(id: string | undefined) {
  const bare = (id ?? '').replace(/^0+/, '');
  return members.find((member) => bare !== '' && (member.card?.cardId === bare || member.oneId === bare));
}

resetMembers();
