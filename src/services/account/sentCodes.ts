import type { AdapterResponse } from '../../api/mfpAdapterRequest';
import { isTrue } from '../../utils/isTrue';
import type { OtpRequestResult } from './oneTimePasswords';

/*
 * Another one-time code is refused for a while. The member is told so, and can enter the one that came, though its
 * request got no answer or its page was closed.
 */

let last: { purpose: string; endsAt: number } | undefined;

const endOf = ({ otpExpiry }: OtpRequestResult = {}) => Date.now() + (Number(otpExpiry) || 180) * 1000;

/** Has a code sent. `secondsLeft` tells how long an earlier one for the same purpose is still good. */
export async function askForCode(purpose: string, send: () => Promise<AdapterResponse<OtpRequestResult>>) {
  const earlier = last;
  last = { purpose, endsAt: endOf() };
  const answer = await send();
  last = isTrue(answer.success) ? { purpose, endsAt: endOf(answer.result) } : earlier;
  const end = earlier?.purpose === purpose ? earlier.endsAt : 0;
  return { answer, secondsLeft: Math.round((end - Date.now()) / 1000) };
}

/** After "Try again" on the page that takes the code. */
export function renewSentCode(resent: OtpRequestResult) {
  if (last) last.endsAt = endOf(resent);
}

/** A code works once. */
export function forgetSentCode() {
  last = undefined;
}
