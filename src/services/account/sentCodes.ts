import i18n from '../../i18n/i18n';
import { systemAlert } from '../../platform/systemAlert';

/*
 * The one-time codes that are on their way, or in the member's inbox. Another one is refused for a while: the member
 * is told so, and can enter the one that came, though its request got no answer or its page was closed.
 */

/** In seconds. */
type Timings = { nextResend?: number; otpExpiry?: number };

type SentCode = { contact: string; endsAt: number; resendAt: number };

/** By what they are for. */
const sent = new Map<string, SentCode>();

const secondsUntil = (time: number) => Math.round((time - Date.now()) / 1000);

export function noteSentCode(action: string, contact = '', { nextResend, otpExpiry }: Timings = {}) {
  const after = (seconds: number) => Date.now() + seconds * 1000;
  sent.set(action, {
    contact: contact || (sent.get(action)?.contact ?? ''),
    endsAt: after(Number(otpExpiry) || 180),
    resendAt: after(Number(nextResend) || 60),
  });
}

/** A code works once. */
export const forgetSentCode = (action: string) => void sent.delete(action);

/** Tells a refusal together with the way to the page that takes the code; false when no code can have come. */
export function offerCodePage(
  action: string,
  contact: string | undefined,
  refusal: string,
  openPage: (timings: Timings) => void,
) {
  const code = sent.get(action);
  if (!code || !contact || code.contact !== contact || secondsUntil(code.endsAt) < 1) return false;
  const open = () =>
    openPage({
      otpExpiry: Math.max(1, secondsUntil(code.endsAt)),
      nextResend: Math.max(1, secondsUntil(code.resendAt)),
    });
  systemAlert('', refusal, [
    { text: i18n.t('button.close_text'), style: 'cancel' },
    { text: i18n.t('otp.enterOtp'), onPress: open },
  ]);
  return true;
}
