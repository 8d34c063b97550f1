/*
 * Signs members in by password or by biometric token, signs them out and returns their account
 * record. Both ways in find the member and check the proof, then meet in signIn, which settles
 * what happens to an older session and opens the new one.
 */
import { createHmac } from 'node:crypto';
import { type Answer, type OpenProcedure, ok, type Params, type Procedure, refuse } from '../adapter';
import { decipher } from '../credentials';
import { findMember, type Member, memberIdOf, members } from '../members/members';
import { endSession, endSessions, isSignedIn, openSession, sessionIdOf } from '../sessions';
import { settings } from '../settings';
import { contactOf, findByContact, textOf } from './contacts';
import { changedProfile, memberProfile } from './profile';

const base64 = (record: object) => Buffer.from(JSON.stringify(record)).toString('base64url');

/** The token for biometric sign-in. The password's digest is signed with it, so a new password ends it. */
function loginToken(member: Member) {
  const text = `${base64({ alg: 'HS256', typ: 'JWT' })}.${base64({ oneId: member.oneId })}`;
  // With the current digest in the key, a changed password gives another signature, and tokens
  // handed out earlier no longer match.
  const key = settings.digestKey + member.passwordDigests[0];
  return `${text}.${createHmac('sha256', key).update(text).digest('base64url')}`;
}

/**
 * Fields in more are spread last and replace those of the profile: after a sign-in, the shorter
 * linkedCards of changedProfile takes the place of the full one.
 */
const signedIn = (member: Member, sessionId: string | undefined, more: object = {}): Answer =>
  ok(
    { ...memberProfile(member), sessionId, ...more },
    { code: 200, id: memberIdOf(member), msg: 'You have login successfully', msgZH: '您已成功登录。' },
  );

/** A member has one session: a second sign-in must be confirmed and ends the older one. */
function signIn(member: Member, params: Params): Answer {
  if (isSignedIn(member) && params.isContinueLogin !== 'true')
    return refuse(
      'Your account is signed in on another device. Do you want to continue and sign out there?',
      '您的帐号已在另一台设备上登录。是否继续并登出该设备？',
      { code: 250 },
    );
  // Must run before openSession, or the new session would be among those that it ends.
  endSessions('elsewhere', member);
  return signedIn(member, openSession(member), { ...changedProfile(member), loginToken: loginToken(member) });
}

const loginV2: OpenProcedure = ({ params }) => {
  const contact = contactOf(params);
  const cardId = textOf(params, 'cardId');
  // A contact takes precedence: when one is given, the card number is not looked at, even if no
  // member has that contact.
  const member = contact
    ? findByContact(contact)
    : members.find(({ card }) => card && card.cardId === cardId);
  const digest = decipher(params.password);
  // An unknown member and a wrong password get the same answer, so it does not reveal which
  // accounts exist.
  if (!member || !digest || digest !== member.passwordDigests[0])
    return refuse('Your sign-in details are incorrect. Please try again.', '您的登录资料不正确，请重试。', {
      code: 401,
    });
  return signIn(member, params);
};

const authenticateBioV2: OpenProcedure = ({ params }) => {
  const member = findMember(params.oneId);
  // The token is not unpacked. It is computed anew for the member named by oneId and compared as a
  // whole.
  if (!member || params.loginToken !== loginToken(member))
    return refuse('Please sign in with your password first.', '请先使用密码登录。', { code: 401 });
  return signIn(member, params);
};

const logout: OpenProcedure = ({ params }) => {
  endSession(sessionIdOf(params));
  return ok();
};

/**
 * Unlike a sign-in, this keeps the full card records and opens no session: it hands back the id
 * that came with the call.
 */
const retrieveMemberInfo: Procedure = ({ member, params }) => signedIn(member, sessionIdOf(params));

export const signInProcedures = {
  open: { loginV2, authenticateBioV2, logout },
  procedures: { retrieveMemberInfo, retrieveSessionInfo: () => ok() },
};
