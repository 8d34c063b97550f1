/*
 * Exercises sign-in, refresh and sign-out against the real store, with the adapter's request
 * method replaced by a spy that hands out prepared answers. A sign-in returns its answer first and
 * fills the credential cache and the store afterwards, so signIn waits a little before a case
 * looks at them. Store and storage outlive a case, which is why a logout runs before each one.
 */
import { MfpAdapterRequest } from '../../api/mfpAdapterRequest';
import { getItem, setItem } from '../../platform/storage/plainStorage';
import { HomeActions } from '../../store/homeSlice';
import { store } from '../../store/store';
import { UserActions } from '../../store/userSlice';
import { identityNumber } from '../../utils/member/identityNumber';
import { AppAnalytics } from '../analytics';
import { CredentialCache } from '../credentialCache';
import type { AccountProfile, AccountResponse } from './accountTypes';
import { showRefreshedProfile } from './memberRecord';
import {
  attemptAutoLogin,
  authenticateBio,
  login,
  logout,
  retrieveMemberInfo,
  retrieveMemberInfoAndCache,
} from './session';

const send = jest.spyOn(MfpAdapterRequest.prototype, 'sendRequest');
const { dispatch, getState } = store;

const BEN: AccountProfile = {
  oneId: '4102',
  sessionId: 's-1',
  loginToken: 'token-of-ben',
  fullName: '[LIM] BEN',
  nricPassport: '920903-14-6021',
  pwChangeStatus: 2,
  availNotificationIds: ['m1'],
};
/**
 * An empty TIERINFO is enough for showProfile to treat this as a full card and rebuild the older
 * record from it.
 */
const CARD = { cardId: '10045821', TIERINFO: {}, CUSTOMER_TITLE: 'MR', REPORT: { VP: '500' } };

/**
 * The answer stands for every later request, the one that logout sends included, until another is
 * set.
 */
const answerWith = (result?: AccountProfile) => send.mockResolvedValue({ success: true, result });
/** The handler works on after the answer has been given. */
const settle = () => new Promise((resolve) => setTimeout(resolve, 20));

async function signIn(profile: AccountProfile) {
  answerWith(profile);
  await login(dispatch, { type: 'email', email: 'ben@example.com', password: 'Secret#123' });
  await settle();
}

beforeEach(async () => {
  // The reset also drops the prepared answers, and logout itself sends a request, so a new answer
  // has to be in place before it runs.
  send.mockReset();
  answerWith();
  await logout(dispatch);
});

it('sends only the digest of the password, without a session', async () => {
  await signIn(BEN);
  // The logout before the case has been recorded too; the sign-in is the last call.
  const [procedure, params, options] = send.mock.calls.at(-1) ?? [];
  expect(procedure).toBe('loginV2');
  expect(params).toMatchObject({ email: 'ben@example.com', otp: '', fcmToken: '' });
  // The key must be missing altogether, not merely false: it is added only when the member has
  // confirmed.
  expect(params).not.toHaveProperty('isContinueLogin');
  expect(JSON.stringify(params)).not.toContain('Secret#123');
  expect(options).toEqual({ noAuth: true });
});

it('keeps the identity number of a member without a card', async () => {
  await signIn(BEN);
  expect(getState().user).toMatchObject({ loggedIn: true, memberid: '4102' });
  expect(identityNumber(getState().user)).toBe('920903-14-6021');
});

it('knows a card member by the card, with the card in the older shape', async () => {
  await signIn({ ...BEN, linkedCards: [CARD] });
  expect(getState().user.memberid).toBe('10045821');
  expect(getState().user.customerdetails).toMatchObject({
    VP: '500',
    customerID: '10045821',
    CUSTOMERPROFILE: { CustomerTitle: 'MR', ICPassportNo: '920903-14-6021' },
  });
});

it('reads a record without a name and with numbers for texts', async () => {
  // The cast at signIn lets these wrong types through. The number 60125550102 should become the
  // text +60125550102, and the card's telephone should split into +60 and 125550102.
  const record = { ...BEN, oneId: 4102, fullName: null, firstName: null, mobile: 60125550102 };
  const Telephone = [{ TelNumber: [60125550102], BestNumberFlag: ['1'] }];
  await signIn({ ...record, linkedCards: [{ ...CARD, TELEPHONES: { Telephone } }] } as never);
  expect(getState().user).toMatchObject({
    profile: { oneId: '4102', fullName: '', firstName: '', mobile: '+60125550102' },
    customerdetails: { customerName: '', telephoneNumber: { countryCode: '+60', number: '125550102' } },
  });
});

it('knows a member by the new card after an upgrade', async () => {
  await signIn(BEN);
  dispatch(HomeActions.updateOcSession('77', 'Mob4102', 'signature', '1', 'EO', '196'));
  dispatch(HomeActions.passOtcid('1', '41', ''));
  const upgraded = { ...BEN, linkedCards: [CARD] };
  // The member id goes from 4102 to 10045821 here, and that change is what empties ocuid.
  showRefreshedProfile(dispatch, upgraded);
  expect(getState().user.memberid).toBe('10045821');
  // The session's text is that of the cart, which stays.
  expect(getState().home).toMatchObject({ ocuid: '', ipsession: 'Mob4102' });

  // The engine's session goes on when the record changes and the card stays.
  dispatch(HomeActions.updateOcSession('78', 'Mob10045821', 'signature', '1', '31A', '196'));
  showRefreshedProfile(dispatch, { ...upgraded, fullName: '[LIM] BENJAMIN' });
  expect(getState().home.ocuid).toBe('78');
});

it('keeps what it knows of a card when an answer tells only its number', async () => {
  await signIn({ ...BEN, linkedCards: [CARD] });
  // CARD has no such balance, so finding 120.00 at the end proves that the held record was updated
  // and not built anew.
  dispatch(UserActions.updateProfileEcash('120.00'));
  const short = { cardId: '10045821', cardType: '31A' };
  showRefreshedProfile(dispatch, {
    ...BEN,
    fullName: '[LIM] BENJAMIN',
    nricPassport: 'K1',
    linkedCards: [short],
  });
  expect(getState().user.customerdetails).toMatchObject({
    customerName: '[LIM] BENJAMIN',
    VP: '500',
    REPORT: { VP: '500', ECash: '120.00' },
    CUSTOMERPROFILE: { CustomerTitle: 'MR', TIERINFO: {} },
  });
  expect(identityNumber(getState().user)).toBe('K1');
});

it('forgets a deletion without an answer once the account has shown that it is there', async () => {
  // The key ends in the member's oneId, so only a sign-in of that same account removes it.
  await setItem('accountDeletion4102', '4102');
  await signIn(BEN);
  expect(await getItem('accountDeletion4102')).toBeNull();
});

it("takes the former member's biometric sign-in away when another one signs in", async () => {
  await signIn(BEN);
  await CredentialCache.setIsBiologinEnabled(true);
  await signIn(BEN);
  expect(await CredentialCache.getIsBiologinEnabled()).toBe(true);

  // With a token in this answer, the cache would hold the new member's token after the wipe, and
  // the last check could not tell that the old one had gone.
  await signIn({ ...BEN, oneId: '4103', loginToken: undefined });
  expect(await CredentialCache.getIsBiologinEnabled()).toBe(false);
  expect(await CredentialCache.getBiometriceLoginToken()).toBeFalsy();
});

it('changes nothing when the service asks to confirm', async () => {
  // Without success the handler returns before it touches cache or store, while the caller still
  // gets the code to ask the member about.
  send.mockResolvedValue({ success: false, code: 250, msg: 'Continue?' });
  expect(await authenticateBio(dispatch, { isContinueLogin: true })).toMatchObject({ code: 250 });
  await settle();
  expect(getState().user.loggedIn).toBe(false);
});

it('signs in again with a stored session only', async () => {
  await expect(attemptAutoLogin(dispatch)).rejects.toThrow('no saved session ID');
  await CredentialCache.setLoggedInSessionId('s-1');
  answerWith(BEN);
  // Used up by the first request; the automatic sign-in then asks once more and gets BEN.
  send.mockRejectedValueOnce(new Error('One lost answer'));
  await attemptAutoLogin(dispatch);
  await settle();
  const params = { sessionId: 's-1', skipDrsProfileSync: '', autoLogin: 'true' };
  expect(send).toHaveBeenLastCalledWith('retrieveMemberInfo', params, { timeout: 30_000 });
  expect(getState().user.loggedIn).toBe(true);
});

it('does not bring a member back whose refresh ends after the sign-out', async () => {
  await signIn(BEN);
  // A placeholder until the promise below is created, which puts its own resolve here so that the
  // case decides when the answer comes.
  let arrive: (answer: AccountResponse) => void = () => {};
  send.mockReturnValue(
    new Promise((resolve) => {
      arrive = resolve;
    }),
  );
  const refresh = retrieveMemberInfoAndCache(dispatch);
  // Gives the refresh time to read the stored session and send its request before logout clears
  // that session.
  await settle();
  await logout(dispatch);
  // Watched only from here on, because the sign-in above reports the user rightly.
  const setUser = jest.spyOn(AppAnalytics.currentInstance, 'setUser');
  arrive({ success: true, id: '4102', result: BEN });
  await refresh;
  await settle();
  expect(setUser).not.toHaveBeenCalled();

  expect(getState().user.loggedIn).toBe(false);
  expect(await CredentialCache.getLoggedInSessionId()).toBeNull();
});

it('reads the record again when the member has changed something meanwhile', async () => {
  await signIn(BEN);
  const saved = { ...BEN, state: 'JOHOR' };
  // The store changes while the request is under way, so the profile is no longer the object noted
  // before it. This answer is dropped, and the second request gets the saved record.
  send.mockImplementationOnce(async () => {
    dispatch(UserActions.updateProfileInfo(saved));
    return { success: true, result: BEN };
  });
  answerWith(saved);
  expect((await retrieveMemberInfo()).result).toEqual(saved);
});

// BEN's record offers m1: it is news beside a stored m0, but not once m1 is stored too. A list
// that can't be parsed raises no mark.
it.each([
  ['a message that was not downloaded', '["m0"]', true],
  ['downloaded messages only', '["m0","m1"]', false],
  ['an unreadable list', 'm1', false],
])('marks the inbox for %s', async (_case, stored, hasNew) => {
  // Stored before signing in, since the sign-in itself compares the lists.
  await setItem('notification.downloadedMessageIds', stored);
  await signIn(BEN);
  expect(getState().user.customerdetails.hasNewNotification).toBe(hasNew);
});
