import type { AdapterResponse } from '../../../api/mfpAdapterRequest';
import { type Outcome, type Reply, sendOrFind, settleOnce } from '../../../services/settleOnce';
import { getErrorMessage } from '../../../utils/requests/errorMessage';

type Redemption<Done> = {
  key: string;
  send: () => Promise<Reply<Done, AdapterResponse>>;
  lookUp: () => Promise<Done | undefined>;
};

/**
 * What a one-time code has led to, or the words of a refusal; nothing when the member has gone. It fails while nobody
 * can tell: the next try finds out.
 */
export async function redeemCode<Done>({ key, send, lookUp }: Redemption<Done>) {
  return readRedemption(await settleOnce({ key, send: () => sendOrFind(send, lookUp), lookUp }));
}

export function readRedemption<Done>(outcome: Outcome<Done, AdapterResponse>) {
  if (outcome.kind === 'dropped') return undefined;
  if (outcome.kind === 'done') return { done: outcome.done };
  if (outcome.kind === 'refused' && !(outcome.failure instanceof Error))
    return { refusal: getErrorMessage(outcome.failure) };
  throw new Error('The code has no answer yet.');
}
