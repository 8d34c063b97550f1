import dayjs from 'dayjs';
import { type EwalletTransaction, isDelivered, type PurseId } from '../../../services/wallet/client';
import { GetWalletHistory } from '../api';
import { toWalletTime } from './periods';

/** A phone's clock may be a little off. */
const CLOCK_MINUTES = 10;

/** What the history held before money was to be moved. */
export type HistoryBefore = {
  /** Whatever is looked for later came after this moment. */
  start: Date;
  /** Absent when the history couldn't be read in time: an earlier transaction then looks like a new one. */
  ids?: string[];
};

/** The newest transactions of a purse since a moment. It throws when the history gives no answer. */
export async function readHistory(purse: PurseId, start: Date) {
  const bounds = [dayjs(start).subtract(CLOCK_MINUTES, 'minute'), dayjs().add(CLOCK_MINUTES, 'minute')];
  const [startAt, endAt] = bounds.map(toWalletTime);
  const answer = await GetWalletHistory(startAt, endAt, purse);
  if (!isDelivered(answer) || answer.error) throw new Error('The history gave no answer');
  return answer.items ?? [];
}

/**
 * Transactions that the member has seen, on a receipt or in the history: whoever asks for the same after that wants
 * another one.
 */
const seen = new Set<string>();
export const noteSeen = (id: string) => void seen.add(id);

type Sought = {
  purse: PurseId;
  /** Whether kind and sum agree. */
  isAlike: (transaction: EwalletTransaction) => boolean;
  /** Whether what else is known agrees too. */
  isIt?: (transaction: EwalletTransaction) => boolean;
};

/**
 * What the history knows of a transaction whose answer got lost: the transaction itself, "unsure" when there is one
 * that may be it, or nothing.
 */
export async function findTransaction(
  { purse, isAlike, isIt = () => true }: Sought,
  { start, ids }: HistoryBefore = { start: new Date() },
): Promise<EwalletTransaction | 'unsure' | undefined> {
  const rows = await readHistory(purse, start);
  const alike = rows.filter((row) => isAlike(row) && !seen.has(row.id) && !ids?.includes(row.id));
  const found = ids && alike.find(isIt);
  return found ?? (alike.length > 0 ? 'unsure' : undefined);
}
