import { randomInt } from 'node:crypto';
import type { Member } from '../members/members';

/** A movement as the member's history tells it. */
export type Movement = {
  id: string;
  at: Date;
  type: string;
  /** The app marks what contains "Pending" or "Refund". */
  status: string;
  /** Negative for money that left the float. */
  amount: number;
  place?: { area: string; machine: string };
};

/** Every member's movements, oldest first. */
const histories = new WeakMap<Member, Movement[]>();

const daysAgo = (days: number) => new Date(Date.now() - days * 24 * 3600_000);

export const newId = (kind: string) => `${kind}${randomInt(10_000_000, 100_000_000)}`;

function earlierMovements({ cashless }: Member): Movement[] {
  const topUp = { type: 'Float Top-Up', status: 'Successful' };
  const movements = [
    { id: newId('FT'), at: daysAgo(12), ...topUp, amount: 1500 },
    {
      id: newId('ST'),
      at: daysAgo(11),
      type: 'Slot Transfer',
      status: 'Successful',
      amount: -250,
      place: { area: 'Sky Casino Level 1', machine: '0142' },
    },
    { id: newId('FT'), at: daysAgo(2), ...topUp, status: 'Refund', amount: cashless.pendingRefund },
    { id: newId('FT'), at: daysAgo(1), ...topUp, status: 'Pending', amount: cashless.pendingVerification },
  ];
  return cashless.float > 0 ? movements.filter(({ amount }) => amount !== 0) : [];
}

export function movementsOf(member: Member) {
  const movements = histories.get(member) ?? earlierMovements(member);
  histories.set(member, movements);
  return movements;
}

/** The history explains the balances of the start, so it begins before the first of them changes. */
function openAccount(member: Member) {
  movementsOf(member);
  return member.cashless;
}

/** The least that can be paid in at once. */
export const LEAST_TOP_UP = 50;

/** From this amount on the casino looks into where the money came from. */
const CHECKED_FROM = 2000;

/** What the float may hold, by the card's tier. */
const FLOAT_LIMITS = [1000, 3000, 5000, 10_000];

const toSen = (amount: number) => Math.round(amount * 100) / 100;

export function largestTopUp({ card, cashless }: Member) {
  const limit = FLOAT_LIMITS[(card?.rank ?? 1) - 1];
  return Math.max(0, toSen(limit - cashless.float - cashless.pendingVerification));
}

/** Moves money from the float to the e-Cash. */
export function moveToEcash(member: Member, amount: number) {
  const cashless = openAccount(member);
  cashless.float = toSen(cashless.float - amount);
  member.eCash = toSen(member.eCash + amount);
}

/** Credits what was paid in. A large amount first waits until the casino has checked where it came from. */
export function payIn(member: Member, amount: number) {
  const cashless = openAccount(member);
  const isChecked = amount >= CHECKED_FROM;
  const target = isChecked ? 'pendingVerification' : 'float';
  cashless[target] = toSen(cashless[target] + amount);
  return isChecked ? 'Pending' : 'Successful';
}

/** An amount as the app sends it; NaN when it is none that could be moved. */
export function readAmount(text = '') {
  return /^\d+(\.\d{1,2})?$/.test(text) && Number(text) > 0 ? Number(text) : Number.NaN;
}
