import dayjs from 'dayjs';
import { pause } from '../../../utils/waiting/pause';
import { type EwalletTransaction, GetWalletHistory, isDelivered, type PurseId } from '../api';
import { toWalletTime } from './periods';

/** Transactions that the app has shown a receipt for; another of the same amount is another one. */
const known = new Set<string>();
export const noteTransaction = ({ id }: EwalletTransaction) => void known.add(id);

/** A phone's clock may be a little off. */
const CLOCK_MINUTES = 10;
const LOOKS = 3;
const BETWEEN_LOOKS = 2000;

type Sought = {
  purse: PurseId;
  /** When it was asked for. */
  at: Date;
  isIt: (transaction: EwalletTransaction) => boolean;
};

async function lookFor({ purse, at, isIt }: Sought) {
  const [start, end] = [dayjs(at).subtract(CLOCK_MINUTES, 'minute'), dayjs().add(CLOCK_MINUTES, 'minute')];
  const answer = await GetWalletHistory(toWalletTime(start), toWalletTime(end), purse);
  if (!isDelivered(answer) || answer.error) throw new Error('The history gave no answer');
  return answer.items?.find((transaction) => isIt(transaction) && !known.has(transaction.id));
}

/**
 * What the history knows of a transaction whose answer got lost: the transaction itself, "missing", or "unknown" while
 * the history can't be reached.
 */
export async function findTransaction(
  sought: Sought,
  looks = LOOKS,
): Promise<EwalletTransaction | 'missing' | 'unknown'> {
  let found: EwalletTransaction | 'missing' | 'unknown' = 'unknown';
  for (let look = 1; look <= looks; look += 1) {
    found = await lookFor(sought).then(
      (transaction) => transaction ?? 'missing',
      () => 'unknown',
    );
    if (typeof found !== 'string') return found;
    if (look < looks) await pause(BETWEEN_LOOKS);
  }
  return found;
}
