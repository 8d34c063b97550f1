import { randomUUID } from 'node:crypto';
import { type Member, members } from '../members/members';

/** Seconds for which a member's code is good. */
export const CODE_LIFE = 120;

/** The codes that members show and that still hold. */
const codes = new Map<string, { member: Member; endsAt: number }>();

export function issueMemberCode(member: Member) {
  const code = `MB${randomUUID()}`;
  codes.set(code, { member, endsAt: Date.now() + CODE_LIFE * 1000 });
  return code;
}

export const cancelMemberCode = (code: string, member: Member) =>
  codes.get(code)?.member === member && codes.delete(code);

/** Who shows a code, for the resort's desks and gaming tables; nobody once it has ended. */
export function memberOfCode(code: string) {
  const shown = codes.get(code.trim());
  return shown && shown.endsAt > Date.now() && members.includes(shown.member) ? shown.member : undefined;
}

/** The codes that can be used now, newest first. */
export const shownCodes = () =>
  [...codes]
    .filter(([, { endsAt }]) => endsAt > Date.now())
    .map(([code, { member }]) => ({ code, member }))
    .reverse();

export const resetMemberCodes = () => codes.clear();
