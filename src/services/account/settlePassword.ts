import type { AdapterResponse } from '../../api/mfpAdapterRequest';
import { isTrue } from '../../utils/isTrue';
import { whenSignInEnds } from '../../utils/waiting/currentSignIn';
import { type Reply, sendOrFind, settleOnce } from '../settleOnce';

type PasswordChange = {
  kind: string;
  password: string;
  /** Gives no answer when the password was refused before sending; the member has been told. */
  send: () => Promise<AdapterResponse | undefined>;
  /** Whether the account has this password by now. */
  holds: (password: string) => Promise<boolean>;
  checksRefusals?: boolean;
};

/** Passwords whose change has no answer yet. None is kept after the next sign-in, which tells by itself. */
const unsettled = new Map<string, string>();

/** Sets a new password. "Done" names the one that the account has now: perhaps that of an earlier try. */
export async function settlePassword({ kind, password, send, holds, checksRefusals }: PasswordChange) {
  const first = unsettled.get(kind) ?? password;
  unsettled.set(kind, first);
  whenSignInEnds(() => unsettled.delete(kind));
  const lookUp = async () => {
    for (const sent of new Set([first, password])) if (await holds(sent)) return sent;
  };
  const change = async (): Promise<Reply<string, AdapterResponse | undefined>> => {
    const answer = await send();
    return isTrue(answer?.success) ? { done: password } : { refusal: answer };
  };
  const outcome = await settleOnce({
    key: `${kind} password`,
    send: checksRefusals ? () => sendOrFind(change, lookUp) : change,
    lookUp,
  });
  if (outcome.kind !== 'unclear') unsettled.delete(kind);
  return outcome;
}
