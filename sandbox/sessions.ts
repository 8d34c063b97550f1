import { randomUUID } from 'node:crypto';
import { type Answer, type Params, refuse } from './adapter';
import { type Member, members } from './members/members';

type Session = { member: Member; end?: 'signedOut' | 'elsewhere' | 'revoked' };

const sessions = new Map<string, Session>();

export function openSession(member: Member) {
  const id = `logins${randomUUID()}`;
  sessions.set(id, { member });
  return id;
}

export const isSignedIn = (member: Member) =>
  [...sessions.values()].some((session) => session.member === member && !session.end);

/** The session id that came with a call; the app writes it under several names, and "null" for none. */
export const sessionIdOf = ({ sessionId, loginSessionId, sessionID }: Params) =>
  [loginSessionId, sessionId, sessionID].find((id) => id && id !== 'null');

/** The member whose live session has this id. */
export function sessionMember(id: string | undefined) {
  const session = sessions.get(id ?? '');
  return session && !session.end ? session.member : undefined;
}

export function endSession(id: string | undefined) {
  const session = sessions.get(id ?? '');
  if (session) session.end ??= 'signedOut';
}

/** Ends every live session of one member, or of all. */
export function endSessions(end: 'elsewhere' | 'revoked', member?: Member) {
  for (const session of sessions.values()) if (!member || session.member === member) session.end ??= end;
}

/** The answer to a call whose session isn't live. */
export function sessionExpired(id: string | undefined): Answer {
  const wasReplaced = sessions.get(id ?? '')?.end === 'elsewhere';
  const [msg, msgZH] = wasReplaced
    ? [
        'You have been signed out because your account was signed in on another device.',
        '您的帐号已在另一台设备上登录，您已被登出。',
      ]
    : ['Your session has expired. Please sign in again.', '您的登录已过期，请重新登录。'];
  return refuse(msg, msgZH, { isSessionExpired: true });
}

export function resetSessions() {
  sessions.clear();
  for (const member of members) if (member.isAwayAtStart) openSession(member);
}

resetSessions();
