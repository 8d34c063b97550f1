/*
 * Runs the adapter client over a mock of the MobileFirst library, to show what reaches that
 * library and how its answers and failures come back to callers. Tests queue a result on
 * `sendFormParameters` or `grant`, make a call, then inspect the mocks or the error.
 */
import { isLostConnection, isServerError } from '../utils/requests/errorMessage';
import { connectClient, MfpAdapterRequest, obtainAccessToken } from './mfpAdapterRequest';

// Jest lifts this call above the imports, so the factory builds all that it needs itself.
// `virtual` lets the module be mocked even where it can't be resolved.
jest.mock(
  'react-native-ibm-mobilefirst',
  () => {
    // A single request object for all calls: `new` on a mock that returns an object yields that
    // object, so tests can watch it.
    const request = { setHeader: jest.fn(), sendFormParameters: jest.fn() };
    return {
      request,
      WLClient: { setServerUrl: jest.fn() },
      WLAuthorizationManager: { obtainAccessToken: jest.fn() },
      WLResourceRequest: Object.assign(
        jest.fn(() => request),
        { POST: 'POST' },
      ),
    };
  },
  { virtual: true },
);
const { request, WLClient, WLAuthorizationManager, WLResourceRequest } = jest.requireMock(
  'react-native-ibm-mobilefirst',
);
const { sendFormParameters } = request;
/**
 * Renamed because the client's own `obtainAccessToken` is imported above.
 */
const { obtainAccessToken: grant } = WLAuthorizationManager;

const adapter = new MfpAdapterRequest('orgAdapter');
const call = () => adapter.sendRequest('loginV2', { count: 1 }, { noAuth: true, timeout: 5000 });

const answerOf = (status: number, responseText: string, responseJSON?: unknown) => ({
  status,
  responseText,
  responseJSON,
});

it('sends a call to the operator’s server', async () => {
  sendFormParameters.mockResolvedValueOnce(answerOf(200, '{"success":true}', { success: true }));
  await expect(call()).resolves.toEqual({ success: true });
  expect(WLClient.setServerUrl.mock.calls).toEqual([['https://adapters.test']]);
  expect(WLResourceRequest).toHaveBeenCalledWith('/adapters/orgAdapter/loginV2', 'POST', 5000);
  expect(request.setHeader).toHaveBeenCalledWith('Accept-Language', 'en');
  // The record travels as JSON in a one-element list, with the number 1 turned into "1" and the
  // source added. `noAuth` keeps the session fields out.
  expect(sendFormParameters).toHaveBeenCalledWith({ params: '[{"count":"1","source":"MOBILE"}]' });
});

const LOST = { isLost: true, isBroken: false };
const BROKEN = { isLost: false, isBroken: true };
const OTHER = { isLost: false, isBroken: false };

// A status decides the kind. Status 0 counts as none, so the second row is a lost connection, and
// its code contains "TIMEOUT", which selects the time-out wording. With 500 or 403 the server has
// spoken, so neither is lost.
it.each([
  ['no connection', { errorCode: 'UNRESPONSIVE_HOST', errorMsg: 'offline' }, LOST, 'The request failed'],
  ['a time-out', { status: 0, errorCode: 'REQUEST_TIMEOUT' }, LOST, 'timed out'],
  ['a broken adapter', answerOf(500, 'oops'), BROKEN, '(500)'],
  ['a refused session', answerOf(403, '{}', {}), OTHER, 'refused the call (403)'],
])('gives screens the error that they know for %s', async (_, failure, kind, words) => {
  sendFormParameters.mockRejectedValueOnce(failure);
  // Turns the rejection into a value, so that one error can be checked for both kind and wording.
  const error = await call().catch((thrown) => thrown);
  expect({ isLost: isLostConnection(error), isBroken: isServerError(error) }).toEqual(kind);
  expect(error.message).toContain(words);
});

// With `responseJSON` null the client falls back to parsing the text, which fails on a page.
it('takes no page for an answer', async () => {
  sendFormParameters.mockResolvedValueOnce(answerOf(200, '<html>', null));
  await expect(call()).rejects.toThrow('no readable answer');
});

it('asks the makers’ client for a token, again after a failure, and logs why', async () => {
  const logError = jest.fn();
  connectClient({ readSessionId: async () => null, endSession: () => {}, logError });
  grant
    .mockRejectedValueOnce({ errorCode: 'UNRESPONSIVE_HOST' })
    .mockRejectedValueOnce({ status: 403 })
    .mockResolvedValueOnce('granted');
  // Starts with five retries: the first failure logs 5, the second logs 4, and the third attempt
  // is granted, so nothing more is asked or logged.
  await obtainAccessToken();
  expect(grant.mock.calls).toEqual(Array(3).fill(['RegisteredClient']));
  expect(logError.mock.calls).toEqual([
    [expect.stringMatching(/Internet connection.*UNRESPONSIVE_HOST.*retry 5$/)],
    [expect.stringMatching(/refused the call \(403\).*retry 4$/)],
  ]);
});

it('waits a minute for a token, not for ever', async () => {
  jest.useFakeTimers();
  grant.mockReturnValueOnce(new Promise(() => {}));
  const logError = jest.fn();
  connectClient({ readSessionId: async () => null, endSession: () => {}, logError });
  // No retries are left, so one time-out ends it. It isn't awaited, since the clock moves only on
  // the next line.
  void obtainAccessToken('RegisteredClient', 0);
  // The async form also lets promise callbacks run, which the logging after the time-out depends
  // on.
  await jest.advanceTimersByTimeAsync(60_000);
  expect(logError).toHaveBeenCalledWith(expect.stringContaining('timed out'));
  jest.useRealTimers();
});
