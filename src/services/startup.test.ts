/*
 * Runs the start-up check against a real store with only the token step and the server's answer
 * replaced. Each case feeds one answer or failure to the adapter, runs init and reads the home
 * state, where either an error code or the server's flags must have arrived.
 */
import { MfpAdapterRequest } from '../api/mfpAdapterRequest';
import { AppConfig } from '../config/appConfig';
import { createStore } from '../store/store';
import { pause } from '../utils/waiting/pause';
import { init } from './startup';

// The real class stays in the mock, because startup.ts builds its adapter from it while loading.
jest.mock('../api/mfpAdapterRequest', () => ({
  ...jest.requireActual('../api/mfpAdapterRequest'),
  obtainAccessToken: async () => {},
}));

/**
 * Spying on the prototype also reaches the adapter instance that startup.ts keeps to itself.
 */
const answer = jest.spyOn(MfpAdapterRequest.prototype, 'sendRequest');

// The first case appends a 0 to the app's version: the list is compared by whole entries, so a
// longer text containing the version doesn't match.
it.each([
  [
    'a version that is not on the list',
    { success: true, apistatus: { init: { version: [`${AppConfig.appVersion}0`] } } },
    'updateAvailable',
  ],
  ['maintenance', { success: false }, 'scheduledMaintenance'],
  ['an answer without flags', { success: true }, 'scheduledMaintenance'],
  ['flags without versions', { success: true, apistatus: {} }, 'scheduledMaintenance'],
  ['no connection', new Error('Please check your Internet connection.'), 'noNetwork'],
  ['a server in trouble', new Error('Internal Server Error (500)'), 'noNetwork'],
])('stops the start at %s', async (_, given, code) => {
  if (given instanceof Error) answer.mockRejectedValueOnce(given);
  else answer.mockResolvedValueOnce(given);
  const store = createStore();
  await init(store.dispatch);
  const { apiStatus, initError } = store.getState().home;
  expect(apiStatus).toBeNull();
  expect(initError).toMatch(new RegExp(`^${code}\\|\\d+$`));
});

it('lets a supported version start, also after a failure', async () => {
  const store = createStore();
  answer.mockRejectedValueOnce(new Error('connection'));
  await init(store.dispatch);
  // The text '1' counts as success too, and the flags that arrive must clear the error of the
  // first try.
  answer.mockResolvedValueOnce({
    success: '1',
    apistatus: { init: { version: ['2.1.0', AppConfig.appVersion] } },
  });
  await init(store.dispatch);
  expect(store.getState().home).toMatchObject({ initError: '', apiStatus: { init: {} } });
});

it('gives up on a connected network that leads nowhere, and goes by no answer that comes later', async () => {
  jest.useFakeTimers();
  const store = createStore();
  // The answer comes after 40 seconds, 10 after init has given up. The second advance reaches 60
  // seconds, so a late maintenance answer would show if it still counted.
  answer.mockImplementationOnce(() => pause(40_000).then(() => ({ success: false })));
  void init(store.dispatch);
  await jest.advanceTimersByTimeAsync(30_000);
  expect(store.getState().home.initError).toContain('noNetwork');
  await jest.advanceTimersByTimeAsync(30_000);
  expect(store.getState().home.initError).toContain('noNetwork');
  jest.useRealTimers();
});
