import type { AdapterResponse } from '../../../api/mfpAdapterRequest';
import { type Outcome, settleOnce } from '../../../services/settleOnce';
import { getErrorMessage } from '../../../utils/requests/errorMessage';

/**
 * What a one-time code has led to, or the words of a refusal; nothing when the member has gone. It fails while nobody
 * can tell: the next try finds out.
 */
export async function redeemCode<Done>(change: Parameters<typeof settleOnce<Done, AdapterResponse>>[0]) {
  return readRedemption(await settleOnce(change));
}

export function readRedemption<Done>(outcome: Outcome<Done, AdapterResponse>) {
  if (outcome.kind === 'dropped') return undefined;
  if (outcome.kind === 'done') return { done: outcome.done };
  if (outcome.kind === 'refused' && !(outcome.failure instanceof Error))
    return { refusal: getErrorMessage(outcome.failure) };
  throw new Error('The code has no answer yet.');
}
