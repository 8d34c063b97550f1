import { randomUUID } from 'node:crypto';
import { type OpenProcedure, ok, refuse } from '../adapter';
import { decipher } from '../credentials';
import type { Member } from '../members/members';
import { endSessions, sessionExpired, sessionIdOf } from '../sessions';
import { contactOf, findByContact } from './contacts';
import { refusals } from './refusals';

const resetMinutes = 10;
/** Members who have proved a contact and may set a new password, by the code that they were given. */
const resets = new Map<string, { member: Member; expires: number }>();

export function allowReset(member: Member) {
  const code = randomUUID();
  resets.set(code, { member, expires: Date.now() + resetMinutes * 60_000 });
  return code;
}

/** Stores the new password unless it is one of the last three; the answer tells the member. */
function setPassword(member: Member, enciphered: string | undefined) {
  const digest = decipher(enciphered);
  if (!digest) return refuse('The new password is not valid.', '新密码无效。');
  if (member.passwordDigests.includes(digest)) return refusals.passwordReused();
  member.passwordDigests = [digest, ...member.passwordDigests].slice(0, 3);
  member.knownPassword = undefined;
  member.mustChangePassword = false;
  return ok(undefined, { msg: 'Your password has been updated.', msgZH: '您的密码已更新。' });
}

const changePassword: OpenProcedure = ({ params, member }) => {
  if (params.type === 'reset') {
    const reset = resets.get(params.pendingRequestCode ?? '');
    const contact = contactOf(params);
    if (!reset || reset.expires < Date.now() || !contact || findByContact(contact) !== reset.member)
      return refuse(
        'Your request has expired. Please request a new OTP.',
        '您的请求已过期，请重新索取验证码。',
      );
    const answer = setPassword(reset.member, params.newPassword);
    if (answer.success) {
      resets.delete(params.pendingRequestCode ?? '');
      endSessions('revoked', reset.member);
    }
    return answer;
  }

  if (!member) return sessionExpired(sessionIdOf(params));
  // Whoever must change the password has just signed in with it; anybody else names it again.
  const mayOmitPassword = params.type === 'force' && member.mustChangePassword;
  if (!mayOmitPassword && decipher(params.currentPassword) !== member.passwordDigests[0])
    return refusals.wrongPassword();
  return setPassword(member, params.newPassword);
};

export const passwordProcedures = { open: { changePassword } };
