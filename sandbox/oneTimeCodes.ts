import { randomInt } from 'node:crypto';

export type Message = { to: string; action: string; code: string; at: string };

/** What a code is for, as the app numbers it. */
export const codeActions = {
  register: '18',
  changeContact: '19',
  linkCards: '21',
  resetPassword: '22',
  activateWallet: '25',
} as const;

type Issued = { code: string; sent: number; tries: number };

export const codeLifeSeconds = 180;
export const resendSeconds = 60;
/** After so many wrong codes a new one must be sent. */
const maxTries = 3;

/** Everything that was "sent", newest first: the sandbox's phones and mailboxes. */
export const outbox: Message[] = [];
/** The one code that is good for each destination and action. */
const issued = new Map<string, Issued>();

const place = (to: string, action: string) => `${action} ${to.replace(/[\s+]/g, '').toLowerCase()}`;
const secondsSince = (time: number) => (Date.now() - time) / 1000;

/** Seconds to wait until another code may be sent; 0 when it may go now. */
export function secondsToResend(to: string, action: string) {
  const held = issued.get(place(to, action));
  if (!held || held.tries >= maxTries) return 0;
  return Math.max(0, Math.ceil(resendSeconds - secondsSince(held.sent)));
}

/** Sends a code; a newer one takes the place of the former. */
export function sendCode(to: string, action: string) {
  const code = String(randomInt(1_000_000)).padStart(6, '0');
  issued.set(place(to, action), { code, sent: Date.now(), tries: 0 });
  outbox.unshift({ to, action, code, at: new Date().toISOString() });
  outbox.length = Math.min(outbox.length, 200);
}

/** Whether the code is the one sent to this destination for this action. A right code works once. */
export function redeemCode(to: string, action: string, code: string | undefined) {
  const key = place(to, action);
  const held = issued.get(key);
  if (!held || secondsSince(held.sent) > codeLifeSeconds || held.tries >= maxTries) return false;
  held.tries += 1;
  if (held.code !== code) return false;
  issued.delete(key);
  return true;
}

export function resetCodes() {
  outbox.length = 0;
  issued.clear();
}
