import { randomInt } from 'node:crypto';

export type Message = { to: string; action: string; code: string; at: string };

type Issued = Message & { expires: number; tries: number };

export const codeLifeSeconds = 180;
export const resendSeconds = 60;
const maxTries = 5;

/** Everything that was "sent", newest first: the sandbox's phones and mailboxes. */
export const outbox: Message[] = [];
/** The one code that is good for each destination and action. */
const issued = new Map<string, Issued>();

const place = (to: string, action: string) => `${action} ${to.trim().toLowerCase()}`;

/** Sends a code; a newer one takes the place of the former. */
export function sendCode(to: string, action: string) {
  const message = {
    to,
    action,
    code: String(randomInt(1_000_000)).padStart(6, '0'),
    at: new Date().toISOString(),
  };
  issued.set(place(to, action), { ...message, expires: Date.now() + codeLifeSeconds * 1000, tries: 0 });
  outbox.unshift(message);
  outbox.length = Math.min(outbox.length, 200);
}

/** Whether the code is the one sent to this destination for this action. A right code works once. */
export function useCode(to: string, action: string, code: string | undefined) {
  const key = place(to, action);
  const held = issued.get(key);
  if (!held || held.expires < Date.now() || held.tries >= maxTries) return false;
  held.tries += 1;
  if (held.code !== code) return false;
  issued.delete(key);
  return true;
}

export function resetCodes() {
  outbox.length = 0;
  issued.clear();
}
