import type { AdapterResponse } from '../../api/mfpAdapterRequest';
import { isTrue } from '../../utils/isTrue';
import { type Reply, settleOnce } from '../settleOnce';

type PasswordChange = {
  kind: string;
  password: string;
  /** Gives no answer when the password was refused before sending; the member has been told. */
  send: () => Promise<AdapterResponse | undefined>;
  /** Whether the account has this password by now. */
  holds: (password: string) => Promise<boolean>;
  checksRefusals?: boolean;
};

/** Sets a new password. "Done" names the one that the account has now: perhaps that of an earlier try. */
export const settlePassword = ({ kind, password, send, holds, checksRefusals }: PasswordChange) =>
  settleOnce({
    key: `${kind} password`,
    recall: async () => password,
    send: async (): Promise<Reply<string, AdapterResponse | undefined>> => {
      const answer = await send();
      return isTrue(answer?.success) ? { done: password } : { refusal: answer };
    },
    lookUp: async (first = password) => {
      for (const sent of new Set([first, password])) if (await holds(sent)) return sent;
    },
    checksRefusals,
    endsWithSignIn: true,
  });
