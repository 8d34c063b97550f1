/*
 * Runs the adapter client over a replaced `fetch`, checking what is sent, when an ended session is
 * reported and how failures are worded. `answerWith` queues the replies and `sent` keeps the
 * decoded adapter calls. The values queued on `readSessionId` steer the session tests: a call with
 * a session reads it once before sending and again when the answer says that the session has
 * expired.
 */
import { mayHaveArrived } from '../utils/requests/inVain';
import { beginNextSignIn } from '../utils/waiting/currentSignIn';
import { connectClient, MfpAdapterRequest, obtainAccessToken } from './mfpAdapterRequest';

type Reply = { status?: number; body?: unknown } | Error;

const callbacks = { readSessionId: jest.fn(), endSession: jest.fn(), logError: jest.fn() };
const sent = jest.fn();

/** Gives the replies to adapter calls in turn; tokens are always granted. */
function answerWith(...replies: Reply[]) {
  global.fetch = jest.fn(async (address: string, request: { body: string }) => {
    // Token requests use up no reply and aren't recorded, so counts of `sent` are of adapter calls
    // alone.
    if (address.endsWith('/token')) return reply({ body: { access_token: 'granted' } });
    // Undoes the form encoding and takes the one record out of its list.
    const [record] = JSON.parse(decodeURIComponent(request.body.replace('params=', '')));
    sent({ address, record });
    return reply(replies.shift() ?? { body: { success: true } });
  }) as unknown as typeof fetch;
}

function reply(given: Reply) {
  // Thrown inside the async mock, this becomes a rejected promise, as when `fetch` finds no
  // connection.
  if (given instanceof Error) throw given;
  const { status = 200, body = {} } = given;
  // A string goes out as it is, so a test can answer with something that isn't JSON.
  return { status, text: async () => (typeof body === 'string' ? body : JSON.stringify(body)) };
}

const adapter = new MfpAdapterRequest('orgAdapter');

beforeEach(() => {
  jest.clearAllMocks();
  // Set anew each time, because `clearAllMocks` forgets calls but keeps implementations, such as
  // the null session that some tests leave behind.
  callbacks.readSessionId.mockResolvedValue('session 1');
  connectClient(callbacks);
});

it('sends every value as text, with the session under both names', async () => {
  answerWith();
  // "WEB" doesn't survive: the client writes its own source over the caller's.
  await adapter.sendRequest('getProfile', { count: 0, isNew: false, note: null, source: 'WEB' });
  expect(sent).toHaveBeenCalledWith({
    address: 'https://adapters.test/adapters/orgAdapter/getProfile',
    record: {
      count: '0',
      isNew: 'false',
      note: 'null',
      source: 'MOBILE',
      loginSessionId: 'session 1',
      sessionId: 'session 1',
    },
  });
});

it.each([
  ['a call without a login', {}, { noAuth: true }, { source: 'MOBILE' }],
  ['a caller with a session of its own', { sessionId: 'own' }, {}, { sessionId: 'own', source: 'MOBILE' }],
])('adds no session to %s', async (_, params, options, record) => {
  answerWith();
  await adapter.sendRequest('login', params, options);
  expect(sent.mock.calls[0][0].record).toEqual(record);
});

it('sends nothing once its member has gone', async () => {
  answerWith();
  const call = adapter.sendRequest('updateProfile');
  // `sendRequest` is still waiting for the session id here, so the sign-in changes before anything
  // is sent and the client refuses to go on.
  beginNextSignIn();
  expect(mayHaveArrived(await call.catch((failure) => failure))).toBe(false);
  expect(sent).not.toHaveBeenCalled();
});

it.each([
  ['the present session', 'session 1', 'session 1', 1],
  ['a session that is over', 'session 1', null, 0],
  ['the session before the present one', 'session 1', 'session 2', 0],
  ['nobody', null, null, 0],
])('hears of an ended session when the call was sent for %s', async (_, sentFor, present, times) => {
  const expired = { isSessionExpired: '1', msg: 'Please sign in again' };
  answerWith({ body: expired });
  // The first value goes out with the call, the second is what the client finds when the answer
  // arrives. Only an equal, non-empty pair ends the session.
  callbacks.readSessionId.mockResolvedValueOnce(sentFor).mockResolvedValue(present);
  await expect(adapter.sendRequest('getProfile')).resolves.toEqual(expired);
  expect(callbacks.endSession).toHaveBeenCalledTimes(times);
});

it('hears of an ended session from a call that named none, unless another member has signed in since', async () => {
  const expired = { body: { isSessionExpired: true } };
  answerWith(expired, expired);
  await adapter.sendRequest('InsertTransactionPin', {}, { noAuth: true });
  expect(callbacks.endSession).toHaveBeenCalledTimes(1);
  const late = adapter.sendRequest('InsertTransactionPin', {}, { noAuth: true });
  // With no session in the record, the client compares sign-ins instead. `readSessionId` still
  // gives "session 1", so this change alone keeps the count at 1.
  beginNextSignIn();
  await late;
  expect(callbacks.endSession).toHaveBeenCalledTimes(1);
});

it('gives no answer about an ended session before its member has gone', async () => {
  answerWith({ body: { isSessionExpired: true } }, { body: { isSessionExpired: true } });
  let finish = () => {};
  // `finish` gets its real value only once `endSession` is called, and until then the end of the
  // session stays pending.
  callbacks.endSession.mockImplementationOnce(() => new Promise<void>((resolve) => (finish = resolve)));
  callbacks.readSessionId.mockResolvedValueOnce('session 1').mockResolvedValueOnce('session 1');
  const first = adapter.sendRequest('getProfile');
  // A timer runs after the pending promise steps, so the first call has by now reached
  // `endSession` and waits there.
  await new Promise((then) => setTimeout(then));
  // The second call leaves with "session 1" but finds no session on its answer, so it doesn't end
  // one itself; it must still wait for the end under way.
  callbacks.readSessionId.mockResolvedValueOnce('session 1').mockResolvedValue(null);
  const heard = jest.fn();
  const second = adapter.sendRequest('ViewCart').then(heard);
  await new Promise((then) => setTimeout(then));
  expect(heard).not.toHaveBeenCalled();
  finish();
  await Promise.all([first, second]);
  expect(callbacks.endSession).toHaveBeenCalledTimes(1);
});

it('lets the end of a session ask by a call without one, whatever the answer', async () => {
  answerWith({ body: { isSessionExpired: true } }, { body: { isSessionExpired: true } });
  callbacks.endSession.mockImplementationOnce(async () => {
    callbacks.readSessionId.mockResolvedValue(null);
    // This call is part of the end that `getProfile` is waiting for. Were it to wait for that end
    // as well, neither could finish; `noAuth` and the missing session let it through.
    await adapter.sendRequest('authenticateBioV2', {}, { noAuth: true });
  });
  await adapter.sendRequest('getProfile');
  expect(callbacks.endSession).toHaveBeenCalledTimes(1);
});

it('sends a call again when its token was refused', async () => {
  answerWith({ status: 401 }, { body: { success: true, result: 'kept' } });
  await expect(adapter.sendRequest('getProfile')).resolves.toMatchObject({ result: 'kept' });
  // Two adapter calls: the refused one and its repeat.
  expect(sent).toHaveBeenCalledTimes(2);
});

// The last row parses well, but an empty record says not even whether the operation worked, so it
// counts as no answer.
it.each<[string, Reply, string]>([
  ['no connection', new TypeError('Failed to fetch'), 'Internet connection'],
  ['a broken adapter', { status: 500, body: 'oops' }, 'Internal Server Error'],
  ['an answer that is no JSON', { body: '<html>' }, 'no readable answer'],
  ['an answer that says nothing', { body: {} }, 'no readable answer'],
])('words the failure of %s', async (_, given, words) => {
  answerWith(given);
  await expect(adapter.sendRequest('getProfile')).rejects.toThrow(words);
});

it('tries for a token six times, logs each failure and never fails itself', async () => {
  // Replaces `answerWith`, which would grant every token.
  global.fetch = jest.fn().mockRejectedValue(new TypeError('Failed to fetch'));
  await obtainAccessToken();
  // The log message ends with the number of retries left, so its last character is the count: 5
  // down to 0 makes six attempts.
  const counts = callbacks.logError.mock.calls.map(([message]) => message.slice(-1));
  expect(counts).toEqual(['5', '4', '3', '2', '1', '0']);
});
