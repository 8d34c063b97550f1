import { store } from '../store/store';
import { mayHaveArrived } from '../utils/requests/inVain';

/** What has been sent without an answer so far: it may have worked. */
const unanswered = new Set<string>();

/**
 * Sends what works once only: a code, a password, a PIN. After a lost answer it is simply sent again; "isRepeated" then
 * tells that a refusal may only mean that the first try has worked.
 */
export async function sendSingleUse<Answer>(what: string, send: () => Promise<Answer>) {
  const key = `${store.getState().user.memberid} ${what}`;
  const isRepeated = unanswered.has(key);
  unanswered.add(key);
  try {
    const answer = await send();
    unanswered.delete(key);
    return { answer, isRepeated };
  } catch (error) {
    if (!isRepeated && !mayHaveArrived(error)) unanswered.delete(key);
    throw error;
  }
}
