import dayjs from 'dayjs';
import { pause } from '../../../utils/pause';
import { type EwalletTransaction, GetWalletHistory, isDelivered, type PurseId } from '../api';

/** Transfers that the app has shown a receipt for; another of the same amount is another transfer. */
const known = new Set<string>();
export const noteTransfer = ({ id }: EwalletTransaction) => void known.add(id);

/** A phone's clock may be a little off. */
const CLOCK_MINUTES = 10;
const LOOKS = 3;
const BETWEEN_LOOKS = 2000;

type Sent = { amount: number; purse: PurseId; at: Date };

async function lookFor({ amount, purse, at }: Sent) {
  const [start, end] = [-CLOCK_MINUTES, CLOCK_MINUTES].map((minutes) =>
    dayjs(at).add(minutes, 'minute').toISOString().replace(/\.\d+/, ''),
  );
  const answer = await GetWalletHistory(start, end, purse);
  if (!isDelivered(answer) || answer.error) throw new Error('The history gave no answer');
  return answer.items?.find(
    ({ id, type, total, orders }) =>
      type === 'TRANSFER' && total === amount && orders?.[0]?.option !== 'DEBIT' && !known.has(id),
  );
}

/**
 * What the history knows of a transfer whose answer got lost: the transfer itself, "missing", or "unknown" while the
 * history can't be reached.
 */
export async function findTransfer(sent: Sent): Promise<EwalletTransaction | 'missing' | 'unknown'> {
  let found: EwalletTransaction | 'missing' | 'unknown' = 'unknown';
  for (let look = 1; look <= LOOKS; look += 1) {
    found = await lookFor(sent).then(
      (transfer) => transfer ?? 'missing',
      () => 'unknown',
    );
    if (typeof found !== 'string') return found;
    if (look < LOOKS) await pause(BETWEEN_LOOKS);
  }
  return found;
}
