/*
 * Runs prepareFirstScreen on three states of the plain storage and checks both its answer and the
 * fate of a stored session. A missing mark clears the session, while an unreadable storage counts
 * as a first launch but keeps it.
 */
import type AsyncStorage from '@react-native-async-storage/async-storage';

jest.mock('../api/mfpAdapterRequest', () => ({
  ...jest.requireActual('../api/mfpAdapterRequest'),
  obtainAccessToken: async () => {},
}));

// The module keeps its result in a variable; without the reset the later cases would get the first
// one's answer.
beforeEach(() => jest.resetModules());

it.each<[string, (storage: typeof AsyncStorage) => unknown, boolean, string | null]>([
  ['the app was deleted and installed again', () => undefined, true, null],
  ['the app has run before', (storage) => storage.setItem('misc.isNotFirstLaunch', 'true'), false, 's-1'],
  [
    'the storage can’t be read',
    (storage) => jest.mocked(storage.getItem).mockRejectedValue(new Error('locked')),
    true,
    's-1',
  ],
])('when %s', async (_, prepare, isFirstLaunch, sessionId) => {
  // Everything anew, as at the start of the app; the phone's own stores come first.
  const vault = require('../platform/storage/vault');
  await vault.setItem('auth.sessionId', 's-1');
  await prepare(require('@react-native-async-storage/async-storage'));

  const { prepareFirstScreen } = require('./firstScreen');
  const { CredentialCache } = require('../services/credentialCache');
  expect(await prepareFirstScreen()).toBe(isFirstLaunch);
  expect(await CredentialCache.getLoggedInSessionId()).toBe(sessionId);
});
