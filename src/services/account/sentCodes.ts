import type { AdapterResponse } from '../../api/mfpAdapterRequest';
import { getItem, removeItem, setItem } from '../../platform/storage/plainStorage';
import { isTrue } from '../../utils/isTrue';
import type { OtpRequestResult } from './oneTimePasswords';

/*
 * Another one-time code is refused for a while. The member is told so, and can enter the one that came, though its
 * request got no answer or its page was closed: the phone may end the app while they fetch the code from their mail.
 */

type SentCode = { action: string; contact: string; endsAt: number };

const endOf = ({ otpExpiry }: OtpRequestResult = {}) => Date.now() + (Number(otpExpiry) || 180) * 1000;

async function readSentCode(): Promise<SentCode | undefined> {
  try {
    const code: SentCode | null = JSON.parse((await getItem('sentCode')) ?? 'null');
    return code && code.endsAt > Date.now() ? code : undefined;
  } catch {
    return undefined;
  }
}

/** A code works once. */
export const forgetSentCode = () => removeItem('sentCode').catch(() => undefined);

const keepSentCode = (code: SentCode | undefined) =>
  code ? setItem('sentCode', JSON.stringify(code)).catch(() => undefined) : forgetSentCode();

/** Has a code sent. With a refusal comes the earlier code for the same, if it is still good. */
export async function askForCode(
  action: string,
  contact: string,
  send: () => Promise<AdapterResponse<OtpRequestResult>>,
) {
  const last = await readSentCode();
  const earlier = last?.action === action && last.contact === contact ? last : undefined;
  await keepSentCode({ action, contact, endsAt: endOf() });
  const answer = await send();
  await keepSentCode(isTrue(answer.success) ? { action, contact, endsAt: endOf(answer.result) } : last);
  return { answer, earlier };
}

/** After "Try again" on the page that takes the code. */
export async function renewSentCode(resent: OtpRequestResult) {
  const code = await readSentCode();
  if (code) await keepSentCode({ ...code, endsAt: endOf(resent) });
}

/** In seconds. */
export const timeLeft = ({ endsAt }: SentCode) => Math.max(1, Math.round((endsAt - Date.now()) / 1000));
