/*
 * Follows the booking engine's session through the real store while the adapter's answers are made
 * up. ensureEngineSession is called as a booking would call it, and the store then shows what was
 * opened, renewed, kept or dropped. Several tests hold an answer back or change the store while a
 * request is under way, because the outcome depends on that order. The last group does the same
 * for CLEAR_CART.
 */
import { MfpAdapterRequest } from '../../api/mfpAdapterRequest';
import { HomeActions } from '../../store/homeSlice';
import { store } from '../../store/store';
import { UserActions } from '../../store/userSlice';
import { CLEAR_CART, ensureEngineSession } from './engineSession';

const send = jest.spyOn(MfpAdapterRequest.prototype, 'sendRequest');
/**
 * There is no nationality in this row, so the store is expected to get the fallback '196'.
 */
const session = {
  'a:OCUID': ['881'],
  'a:MemberID': ['1234567'],
  'a:CardTypeID': ['4'],
  'a:CardTypeCode': ['G'],
};
const currencies = [
  {
    'a:dcCode': ['MYR'],
    'a:dclDisplayDesc': ['Malaysian Ringgit'],
    'a:paymentid': ['2'],
    'a:dcMyrExchangeRate': ['1'],
    'a:DPMID': ['1'],
    'a:DCID': ['1'],
  },
];

/**
 * Any procedure but nodeRetrieveOCUID gets the currency list, which a first session asks for right
 * after it is opened.
 */
const answerSession = (row: object) =>
  send.mockImplementation(async (procedure) =>
    procedure === 'nodeRetrieveOCUID'
      ? { success: true, result: { RetrieveOCUIDResult: [row] } }
      : { success: true, result: currencies },
  );

// The store is shared by the tests. Signing out and in again gives each one a member without a
// held session, so that the next call has to open one.
beforeEach(() => {
  send.mockReset();
  store.dispatch(UserActions.logout());
  store.dispatch(UserActions.loginSuccess('1234567'));
});

it('opens one session for all who ask at the same time', async () => {
  answerSession(session);
  const [first, second] = await Promise.all([
    ensureEngineSession(store.dispatch),
    ensureEngineSession(store.dispatch),
  ]);
  expect([first, second]).toEqual([true, true]);
  // The list of currencies goes through the same mock, so only the session requests are counted.
  expect(send.mock.calls.filter(([procedure]) => procedure === 'nodeRetrieveOCUID')).toHaveLength(1);
  const { home } = store.getState();
  expect(home).toMatchObject({
    ocuid: '881',
    cardtypeid: '4',
    nationalityid: '196',
    isRetrievingOcuid: false,
  });
  // The member id 1234567 is padded to ten digits, and the time in milliseconds follows the dot.
  expect(home.ipsession).toMatch(/^Mob0001234567\.\d+$/);
});

it('renews the session text that an emptied cart has taken', async () => {
  answerSession(session);
  await ensureEngineSession(store.dispatch);
  // Emptying the cart takes the session text but leaves the ocuid. The next call therefore finds a
  // held session and only writes a new text, built from the member id in the store.
  store.dispatch(HomeActions.clearCart());
  await ensureEngineSession(store.dispatch);
  expect(store.getState().home.ipsession).toMatch(/^Mob0001234567\./);
});

it('has bookings wait for the currency of a session that is being opened', async () => {
  let arrive = () => {};
  const list = new Promise<void>((resolve) => {
    arrive = resolve;
  });
  send.mockImplementation(async (procedure) => {
    if (procedure === 'nodeRetrieveOCUID')
      return { success: true, result: { RetrieveOCUIDResult: [session] } };
    // The session is answered at once but the currency list waits for arrive(), which holds the
    // opening between its two steps.
    await list;
    return { success: true, result: currencies };
  });
  void ensureEngineSession(store.dispatch);
  await new Promise(setImmediate);
  // The ocuid is held already, so a check of the store alone would let the booking go on in the
  // wrong currency. The second call has to join the opening that is under way.
  expect(store.getState().home.ocuid).toBe('881');
  const isReady = jest.fn();
  const booking = ensureEngineSession(store.dispatch).then(isReady);
  await new Promise(setImmediate);
  expect(isReady).not.toHaveBeenCalled();
  arrive();
  await booking;
  expect(isReady).toHaveBeenCalledWith(true);
});

it('signs for a member who has changed their details meanwhile, and keeps the cart', async () => {
  answerSession(session);
  await ensureEngineSession(store.dispatch);
  store.dispatch(HomeActions.passOtcid('42', '41', '127.0.0.1'));
  const before = store.getState().home;
  // The identity number is part of both the signature and the details remembered at opening.
  // Changing it makes the held session count as outdated, so a second one is requested with a new
  // mid. The session text is reused, since the engine knows the cart by it.
  store.dispatch(UserActions.updateIc('A1234567'));
  await ensureEngineSession(store.dispatch);
  const { mid, ...after } = store.getState().home;
  expect(mid).not.toBe(before.mid);
  expect(after).toMatchObject({ otcid: '41', ipsession: before.ipsession });
  // The second opening has stored the new details, so this third call sends nothing and the count
  // stays at two.
  await ensureEngineSession(store.dispatch);
  expect(send.mock.calls.filter(([procedure]) => procedure === 'nodeRetrieveOCUID')).toHaveLength(2);
});

it('goes on with the held session when no other is given for changed details', async () => {
  answerSession(session);
  await ensureEngineSession(store.dispatch);
  // An ocuid of '0' counts as a refusal. As '881' is held, only the retrieving flag is put back
  // and ocuidFailed stays false.
  answerSession({ 'a:OCUID': ['0'] });
  store.dispatch(UserActions.updateIc('A1234567'));
  await expect(ensureEngineSession(store.dispatch)).resolves.toBe(true);
  expect(store.getState().home).toMatchObject({ ocuid: '881', ocuidFailed: false, isRetrievingOcuid: false });
});

it('reports a refused session', async () => {
  answerSession({ 'a:OCUID': ['0'] });
  await expect(ensureEngineSession(store.dispatch)).resolves.toBe(false);
  expect(store.getState().home.ocuidFailed).toBe(true);
});

it('drops a session that arrives after the member has gone', async () => {
  let arrive = () => {};
  send.mockReturnValue(
    new Promise((resolve) => {
      arrive = () => resolve({ success: true, result: { RetrieveOCUIDResult: [session] } });
    }),
  );
  const opening = ensureEngineSession(store.dispatch);
  // Lets the request get under way for the first member before the sign-out.
  await new Promise((resolve) => setTimeout(resolve, 0));
  store.dispatch(UserActions.logout());
  arrive();
  await opening;
  expect(store.getState().home.ocuid).toBe('');
});

describe('a cart that the engine has emptied', () => {
  const sent = { otcid: '41', ipsession: 'Mob1.1' };
  const fill = ({ otcid, ipsession }: typeof sent) => {
    store.dispatch(HomeActions.updateIpSession('881', ipsession, 'SIGNED'));
    store.dispatch(HomeActions.passOtcid('42', otcid, '127.0.0.1'));
  };
  // The next member gets the same cart number and session text as were sent, so only the change of
  // sign-in tells the two carts apart.
  const nextMember = () => {
    store.dispatch(UserActions.logout());
    store.dispatch(UserActions.loginSuccess('7654321'));
    fill(sent);
  };
  it.each([
    ['is forgotten', () => {}, ''],
    ['is no matter once another has begun', () => fill({ ...sent, otcid: '43' }), '43'],
    ['is no matter of the next member', nextMember, '41'],
  ])('%s', async (_, meanwhile, left) => {
    fill(sent);
    send.mockImplementation(async () => {
      // Runs after CLEAR_CART has noted the sign-in and before the answer is given, as a late
      // answer would find it.
      meanwhile();
      return { isSuccessful: true, success: true };
    });
    await CLEAR_CART(store.dispatch, sent);
    expect(store.getState().home.otcid).toBe(left);
  });
});
