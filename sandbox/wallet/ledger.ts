import { randomInt } from 'node:crypto';
import { changePoints, type Member } from '../members/members';
import { errorRecord, type Wording } from './replies';

/** Cash, treats and points. */
export const purseIds = ['SLCC', 'VP', 'SLRC'] as const;
export type PurseId = (typeof purseIds)[number];
export type Balances = Record<PurseId, number>;

type Kind = 'INAPP_TOPUP' | 'TOPUP' | 'TRANSFER' | 'QUICKPAY' | 'WITHDRAW' | 'AWARD';
type Status = 'SUCCESS' | 'FAILED' | 'PENDING_PIN' | 'IN_PROCESS' | 'FULLY_REFUNDED' | 'PARTIALLY_REFUNDED';

/** A transaction as receipts and the history show it. Amounts are minor units. */
export type WalletTransaction = {
  id: string;
  type: Kind;
  status: Status;
  total: number;
  transactionID: string;
  transactedAt: string;
  pointAfter: Balances | null;
  error?: ReturnType<typeof errorRecord>;
  /** Who was paid, or where the money came from. */
  storeName: string;
  recipientName: string;
  /** "DEBIT" is money in. */
  orders: { amount: number; option: 'DEBIT' | 'CREDIT'; walletType: PurseId }[];
};

/** What is to be moved: money in when `amount` is positive, out when it is negative. */
export type Movement = {
  type: Kind;
  purse: PurseId;
  amount: number;
  storeName?: string;
  recipientName?: string;
};

const transactions = new WeakMap<Member, WalletTransaction[]>();

/** Everything that has happened in a member's wallet, newest first. */
export function transactionsOf(member: Member) {
  const kept = transactions.get(member) ?? [];
  transactions.set(member, kept);
  return kept;
}

/** Every balance in minor units; a point counts as one ringgit. */
export const balancesOf = (member: Member): Balances => ({
  SLCC: member.wallet.cash,
  VP: Math.round(member.points * 100),
  SLRC: member.wallet.treats,
});

export const isPurse = (id: string | undefined): id is PurseId => purseIds.some((purse) => purse === id);

export const canMove = (member: Member, { purse, amount }: Pick<Movement, 'purse' | 'amount'>) =>
  balancesOf(member)[purse] + amount >= 0;

/** A transaction that has moved nothing yet. */
export const draft = (movement: Movement): WalletTransaction => {
  const { type, purse, amount, storeName = '', recipientName = '' } = movement;
  const total = Math.abs(amount);
  return {
    id: `W${randomInt(10 ** 11, 10 ** 12)}`,
    type,
    status: 'IN_PROCESS',
    total,
    transactionID: `ZP${randomInt(10 ** 9, 10 ** 10)}`,
    transactedAt: new Date().toISOString(),
    pointAfter: null,
    storeName,
    recipientName,
    orders: [{ amount: total, option: amount > 0 ? 'DEBIT' : 'CREDIT', walletType: purse }],
  };
};

/** Moves the money and notes it. Ask `canMove` before: a purse never holds less than nothing. */
export function move(
  member: Member,
  movement: Movement,
  transaction: WalletTransaction = draft(movement),
): WalletTransaction {
  const { purse, amount, type, storeName, recipientName } = movement;
  if (!canMove(member, movement)) throw new Error(`${purse} holds less than ${-amount}`);
  if (purse === 'SLCC') member.wallet.cash += amount;
  if (purse === 'SLRC') member.wallet.treats += amount;
  if (purse === 'VP') changePoints(member, amount / 100, storeName || recipientName || type);
  Object.assign(transaction, { status: 'SUCCESS', pointAfter: balancesOf(member) });
  transactionsOf(member).unshift(transaction);
  return transaction;
}

/** Notes that nothing was moved, and why. */
export function fail(member: Member, transaction: WalletTransaction, reason: Wording) {
  Object.assign(transaction, { status: 'FAILED', error: errorRecord(reason) });
  transactionsOf(member).unshift(transaction);
  return transaction;
}
