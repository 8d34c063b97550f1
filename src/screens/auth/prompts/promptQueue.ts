import type { UserState } from '../../../store/userSlice';

export type PromptKey = 'pdpaPrompt' | 'changePasswordPrompt';

export function owesConsent({ loggedIn, profile, customerdetails }: UserState) {
  const consent: unknown = profile?.pdps ?? customerdetails.PDPS;
  return loggedIn && !(typeof consent === 'string' && consent.includes('Y'));
}

/** The record's mark for a password that must be changed. */
export const isPasswordOwed = (mark: unknown) => String(mark) === '1';

export const owesNewPassword = ({ profile, pwChangeStatus }: UserState) =>
  isPasswordOwed(profile?.pwForceChanged ?? pwChangeStatus);

/** The queue with a prompt at its end, or without it; the same queue when nothing changes. */
export function withPrompt(queue: readonly PromptKey[], key: PromptKey, isOwed: boolean) {
  if (queue.includes(key) === isOwed) return queue;
  return isOwed ? [...queue, key] : queue.filter((other) => other !== key);
}
