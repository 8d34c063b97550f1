/** @jest-environment node */
import { credentialCrypto } from '../src/utils/credentials/credentialCrypto';
import { generateMID } from '../src/utils/engine/memberSignature';
import { members } from './members/members';
import { isValidSignature } from './signature';
import { startSandbox } from './testClient';

const sandbox = startSandbox();
const { call } = sandbox;

/**
 * Turns a plain password into the encrypted text that the requests carry, with the app's own code.
 * A failed encryption throws here, so that it can't pass for a refusal by the sandbox.
 */
async function protect(password: string) {
  const answer = await credentialCrypto(password);
  if (answer.code !== 200) throw new Error(answer.result);
  return answer.result.encryptedHashText;
}
const aisha = { email: 'aisha@example.com' };
/**
 * The password of the first member listed. Other members are signed in with it too, so the tests
 * rely on the seeded members sharing one.
 */
const seeded = async () => (await sandbox.get('/sandbox/members'))[0].password as string;
/**
 * Fields in "more" are spread last, so they add to the request or replace what stands before them.
 */
const signIn = async (password: string, more = {}) =>
  call('loginV2', { ...aisha, password: await protect(password), ...more });
/**
 * Reads entry 0 of the outbox, so the tests count on the newest code standing first.
 */
const lastCode = async () => (await sandbox.get('/sandbox/outbox'))[0].code as string;
/** Six digits that are surely not the code. */
const wrong = (code: string) => String((Number(code) + 1) % 1_000_000).padStart(6, '0');

beforeAll(sandbox.open);
afterAll(sandbox.close);
// The tests change passwords, link cards and delete members on one running server, so each must
// start from the seeded state.
beforeEach(async () => void (await sandbox.control('/reset')));

it('answers adapter calls only with an access token, and closed ones only with a live session', async () => {
  // A made-up access token fails with HTTP status 401, while a made-up session is reported inside
  // the answer, as isSessionExpired.
  expect((await sandbox.adapter('v1_5teskadapter/nodeInitAPI', {}, 'made up')).status).toBe(401);
  expect(await call('retrieveMemberInfo', { sessionId: 'made up' })).toMatchObject({
    isSessionExpired: true,
  });

  const { result } = await signIn(await seeded());
  const session = { sessionId: result.sessionId };
  expect(await call('retrieveMemberInfo', session)).toMatchObject({ success: true, result: aisha });
  // The same session worked a moment ago, so its refusal after this call can only come from the
  // logout.
  await call('logout', session);
  expect(await call('retrieveMemberInfo', session)).toMatchObject({ success: false, isSessionExpired: true });
});

it('knows a number with the 0 of calls at home', async () => {
  const password = await protect(await seeded());
  // Compared as bare digits, +600125550101 becomes 600125550101, and its leading 600 shrinks to
  // 60, which leaves 60125550101. A number stored as +60125550101 reduces to the same text.
  expect(await call('loginV2', { mobile: '+600125550101', password })).toMatchObject({ result: aisha });
});

it('refuses a wrong password', async () => {
  const answer = await signIn('Wrong-12345');
  expect(answer).toMatchObject({ success: false, msg: expect.any(String), msgZH: expect.any(String) });
  // A refusal must hold no result at all, as that is where a successful sign-in puts the session.
  expect(answer.result).toBeUndefined();
});

it('asks before a second sign-in and then ends the first session', async () => {
  const password = await seeded();
  const first = (await signIn(password)).result.sessionId;
  // Code 250 is the question whether to go on. Asking it must leave the first session alive, which
  // the next check proves.
  expect(await signIn(password)).toMatchObject({ success: false, code: 250 });
  expect(await call('retrieveSessionInfo', { sessionId: first })).toMatchObject({ success: true });

  // The consent is the text 'true', not a boolean. It opens the new session and ends the first
  // one.
  expect(await signIn(password, { isContinueLogin: 'true' })).toMatchObject({ success: true });
  expect(await call('retrieveSessionInfo', { sessionId: first })).toMatchObject({ isSessionExpired: true });
});

it('resets a password with a code that works once, for one contact and one purpose', async () => {
  const old = await seeded();
  const requested = await call('requestOTP', { ...aisha, actionType: '22', sessionId: 'null' });
  const otp = await lastCode();
  // The code may be learnt only from the outbox. If the answer held it, knowing it would prove
  // nothing about owning the contact.
  expect(JSON.stringify(requested)).not.toContain(otp);

  // The two failures come first, a wrong code and then the right code under Ben's contact, and
  // neither may use the code up. The right attempt then redeems it, so the repeat after it fails.
  expect(await call('verifyOTPChgPwd', { ...aisha, otp: wrong(otp) })).toMatchObject({ success: false });
  expect(await call('verifyOTPChgPwd', { email: 'ben@example.com', otp })).toMatchObject({ success: false });
  const { pendingRequestCode } = (await call('verifyOTPChgPwd', { ...aisha, otp })).result;
  expect(await call('verifyOTPChgPwd', { ...aisha, otp })).toMatchObject({ success: false });

  const reset = async (password: string) =>
    call('changePassword', {
      ...aisha,
      type: 'reset',
      newPassword: await protect(password),
      pendingRequestCode,
    });
  // Going back to the old password is refused without spending pendingRequestCode, for the next
  // reset succeeds with the same one. That success spends it, so the third reset fails.
  expect(await reset(old)).toMatchObject({ success: false });
  expect(await reset('Sunny-2468')).toMatchObject({ success: true });
  expect(await reset('Rainy-1357')).toMatchObject({ success: false });
  expect(await signIn(old)).toMatchObject({ success: false });
  expect(await signIn('Sunny-2468')).toMatchObject({ success: true });
});

it('signs a new member up, who can then sign in', async () => {
  const contact = { mobile: '+60125550777' };
  await call('requestOTP', { ...contact, actionType: '18' });
  const request = { ...contact, actionType: '18', password: await protect('Sunny-2468') };
  const otp = await lastCode();

  // A wrong code must not spoil the sign-up: the right one still works directly afterwards.
  expect(await call('register', { ...request, otp: wrong(otp) })).toMatchObject({ success: false });
  expect(await call('register', { ...request, otp })).toMatchObject({ success: true });
  // The number now belongs to an account, so a code for another sign-up is refused.
  expect(await call('requestOTP', { ...contact, actionType: '18' })).toMatchObject({ success: false });
  // The sign-up request doubles as the sign-in, since it already holds the mobile number and the
  // encrypted password.
  expect(await call('loginV2', request)).toMatchObject({ success: true, result: contact });
});

it('links a card and asks which of two mobile numbers stays', async () => {
  const ivan = { email: 'ivan@example.com' };
  const { result } = await call('loginV2', { ...ivan, password: await protect(await seeded()) });
  const session = { sessionId: result.sessionId };
  // Ivan's identity number leads to his waiting card. The answer names the card's own mobile
  // number, and the code has to go there, not to the number of his account.
  const found = await call('retrieveCardsByICPassport', { ...session, nricPassport: '830715055229' });
  await call('requestOTP', { ...session, mobile: found.result.mobile, actionType: '21' });

  const linked = await call('linkCards', { ...session, mobile: found.result.mobile, otp: await lastCode() });
  // Code 222 asks about the mobile number: the account has the one ending in 0109, the card the
  // one ending in 0199. The card is joined already at this point; only the choice is open.
  expect(linked).toMatchObject({
    code: 222,
    result: { linkedKRX: 'True', orgContact: '+60125550109', drsContact: '+60125550199' },
  });
  // DRS picks the card's number, so the account moves from 0109 to 0199 while the session goes on.
  const chosen = await call('syncContacts', { ...session, contactType: 'mobile', syncSource: 'DRS' });
  expect(chosen).toMatchObject({ success: true, result: { ...session, mobile: '+60125550199' } });
});

it('ends every session of a deleted account, which can never sign in again', async () => {
  const password = await seeded();
  const { result } = await signIn(password);
  const session = { sessionId: result.sessionId };
  expect(await call('deleteProfile', session)).toMatchObject({ success: true });
  expect(await call('retrieveMemberInfo', session)).toMatchObject({ isSessionExpired: true });
  expect(await signIn(password)).toMatchObject({ success: false });
  // The login token from the earlier sign-in needs no password, so it has to be tried separately.
  const token = { oneId: result.oneId, loginToken: result.loginToken };
  expect(await call('authenticateBioV2', token)).toMatchObject({ success: false });
});

it('accepts the member signature that the app makes, and no other', async () => {
  // These members come straight from the module, not over HTTP. The first must hold a card,
  // because its number goes into the signature; the second only lends its oneId.
  const [member, other] = members;
  const [id, signature] = await generateMID(member.card!.cardId, member.nricPassport);
  expect(isValidSignature(id, signature)).toBe(true);
  // The signature is genuine but made for another id, which shows that the two are checked as a
  // pair.
  expect(isValidSignature(other.oneId, signature)).toBe(false);
});

it('fails as switched, ends sessions on demand and recovers with a reset', async () => {
  const { result } = await signIn(await seeded());
  await sandbox.control('/switches', { revokeSessions: true });
  expect(await call('retrieveSessionInfo', { sessionId: result.sessionId })).toMatchObject({
    isSessionExpired: true,
  });

  // Sets one kind of failure for loginV2. The kinds differ in how far a call gets: "error" answers
  // with status 500, "lost" gives no answer, so the request itself rejects, and "refusal" answers
  // normally but without success, even for the right password. An unknown kind is turned down with
  // 400.
  const fail = (kind: string) =>
    sandbox.control('/switches', { failures: [{ adapter: 'orgAdapter', procedure: 'loginV2', kind }] });
  await fail('error');
  expect((await sandbox.adapter('orgAdapter/loginV2', {})).status).toBe(500);
  await fail('lost');
  await expect(sandbox.adapter('orgAdapter/loginV2', {})).rejects.toThrow();
  await fail('refusal');
  expect(await signIn(await seeded())).toMatchObject({ isSuccessful: true, success: false });
  expect((await fail('nonsense')).status).toBe(400);

  // The dotted name reaches one flag inside a group: hotel goes off while shows, also under
  // booking, stays active.
  await sandbox.control('/switches', { flags: { 'booking.hotel': false }, maintenance: false });
  const init = JSON.parse((await sandbox.adapter('v1_5teskadapter/nodeInitAPI', {})).body);
  expect(init.apistatus.booking).toMatchObject({ hotel: { active: false }, shows: { active: true } });

  // The switches would still make loginV2 fail here if the reset brought back the members alone.
  await sandbox.control('/reset');
  expect(await signIn(await seeded())).toMatchObject({ success: true });
});

it('changes the details that are open to the member, and answers with the profile as kept', async () => {
  const password = await protect(await seeded());
  const details = {
    firstName: 'Chloe',
    lastName: 'Tan',
    dob: '19990305',
    nricPassport: '990305-10-5318',
    nationality: 'Malaysia',
    country: 'Malaysia',
    state: 'Johor',
    mobile: '+60129999999',
  };
  // Chloe's fields are open to her. The form's mobile number must be ignored, the state comes back
  // in capitals, and with every identity field filled she no longer counts as signing in for the
  // first time.
  const chloe = { sessionId: (await call('loginV2', { mobile: '+60125550103', password })).result.sessionId };
  expect(await call('updateProfile', { ...details, ...chloe })).toMatchObject({
    success: true,
    result: {
      ...chloe,
      dob: '19990305',
      state: 'JOHOR',
      mobile: '+60125550103',
      isFirstTimeLogin: false,
      completeProfile: true,
    },
  });
  // This identity number belongs to another member, so the form is refused.
  const taken = await call('updateProfile', { ...details, nricPassport: '920903146021', ...chloe });
  expect(taken).toMatchObject({ success: false });
  // An empty text clears the number, whereas the first name, which isn't sent, keeps the value
  // stored before.
  expect(await call('updateProfile', { nricPassport: '', ...chloe })).toMatchObject({
    result: { nricPassport: '', firstName: 'CHLOE' },
  });

  // Aisha's fields are closed. The same form still succeeds, but her name and state stay as they
  // were.
  const aishas = { sessionId: (await call('loginV2', { ...aisha, password })).result.sessionId };
  expect(await call('updateProfile', { ...details, ...aishas })).toMatchObject({
    success: true,
    result: { firstName: 'AISHA', state: 'SELANGOR' },
  });
});

it('replaces a password that must be changed without asking for it again, any other only with it', async () => {
  const password = await protect(await seeded());
  // Signs the member in and asks for a forced change, unless "more" names another type. Daniel has
  // to change his password, so this is enough for him; Grace doesn't, so she is refused; Ben gives
  // his current password with an ordinary update.
  const change = async (email: string, more = {}) => {
    const { sessionId } = (await call('loginV2', { email, password })).result;
    const newPassword = await protect('Sunny-2468');
    return call('changePassword', { type: 'force', sessionId, newPassword, ...more });
  };
  expect(await change('daniel@example.com')).toMatchObject({ success: true });
  expect(await change('grace@example.com')).toMatchObject({ success: false });
  expect(await change('ben@example.com', { type: 'update', currentPassword: password })).toMatchObject({
    success: true,
  });
});
