/*
 * Checks what CredentialCache keeps in memory, in plain storage and in the vault, and what each
 * way of signing out or clearing removes. Some tests write to the storage directly, to set up a
 * state that the memory copies don't know. Restarting loads the module anew, which tells a value
 * that was stored from one that was only remembered.
 */
import { StorageKeys } from '../config/storageKeys';
import * as storage from '../platform/storage/plainStorage';
import * as vault from '../platform/storage/vault';

/**
 * Only the type is imported here; the module itself is loaded by `restart`, so tests must use this
 * variable and not hold on to an older instance.
 */
let CredentialCache: typeof import('./credentialCache').CredentialCache;

/** As after a start of the app: nothing in memory. */
function restart() {
  jest.isolateModules(() => {
    CredentialCache = require('./credentialCache').CredentialCache;
  });
}

beforeEach(async () => {
  await storage.removeAllOfApp();
  restart();
  await CredentialCache.clear();
  // Clearing marks the session as known to be empty, so without a second restart
  // `isKnownSignedOut` would be true before anything was read.
  restart();
});

it("leaves nothing of a deleted member, and keeps what is the phone's own", async () => {
  await storage.setItem('notificationToken.fcm', 'phone');
  await storage.setItem('misc.isNotFirstLaunch', 'true');
  await storage.setItem('settings.preferredLanguage', 'mandarin');
  await CredentialCache.setLastLoginMethod('email');
  await CredentialCache.setLastLoginEmail('ben@example.com');
  await CredentialCache.setBiometricLoginToken('token');
  await CredentialCache.setIsBiologinEnabled(true);
  await CredentialCache.clear();

  const read = () =>
    Promise.all([
      CredentialCache.getLastLoginMethod(),
      CredentialCache.getLastLoginEmail(),
      CredentialCache.getBiometriceLoginToken(),
      CredentialCache.getIsBiologinEnabled(),
    ]);
  // Checked twice: first with the instance that did the clearing, then with one whose memory is
  // empty, so that only the storage can answer.
  expect(await read()).toEqual([null, null, null, false]);
  restart();
  expect(await read()).toEqual([null, null, null, false]);
  expect(await storage.getItem('notificationToken.fcm')).toBe('phone');
  expect(await storage.getItem('misc.isNotFirstLaunch')).toBe('true');
  expect(await storage.getItem('settings.preferredLanguage')).toBe('mandarin');
});

it('keeps the session id in protected storage only', async () => {
  const plainWrite = jest.spyOn(storage, 'setItem');
  await CredentialCache.setLoggedInSessionId('s-1');

  expect(await vault.getItem('auth.sessionId')).toBe('s-1');
  expect(plainWrite).not.toHaveBeenCalled();
});

it('gives a new value before its write has ended', async () => {
  // The copy in memory is set before the storage is called, so the read needn't wait for the
  // write.
  const write = CredentialCache.setLastLoginEmail('new@example.com');
  expect(await CredentialCache.getLastLoginEmail()).toBe('new@example.com');
  await write;
});

it('does not bring a session back when it is cleared during a read', async () => {
  // Written past the cache, so its copy is still empty and the read has to go to the vault.
  await vault.setItem('auth.sessionId', 'old');
  // Not awaited on purpose. Clearing raises the change count while the read is under way, so the
  // late 'old' is dropped and the read gives the empty copy.
  const reading = CredentialCache.getLoggedInSessionId();
  await CredentialCache.logoutClearCred();

  expect(await reading).toBeNull();
  expect(await CredentialCache.getLoggedInSessionId()).toBeNull();
});

it('knows that nobody is signed in only once the storage has said so', async () => {
  // False here means "not known yet", not "signed in".
  expect(CredentialCache.isKnownSignedOut()).toBe(false);
  await CredentialCache.getLoggedInSessionId();
  expect(CredentialCache.isKnownSignedOut()).toBe(true);
  const signIn = CredentialCache.setLoggedInSessionId('s-1');
  // The mark falls as soon as the write begins, before it is awaited.
  expect(CredentialCache.isKnownSignedOut()).toBe(false);
  await signIn;
});

it.each([
  ['sign-out', () => CredentialCache.logoutClearCred()],
  ['an expired session', () => CredentialCache.setLoggedInSessionId('')],
  ['the next sign-in', () => CredentialCache.setLoggedInSessionId('other member')],
])('forgets the wallet token at %s', async (_when, act) => {
  await CredentialCache.setLoggedInSessionId('s-1');
  // Stored after the sign-in, because setting a session id removes the wallet token itself.
  await vault.setItem('EWalletAccessToken', 'wallet');
  await act();
  expect(await vault.getItem('EWalletAccessToken')).toBeNull();
});

it('reads the biometric setting once and then follows its setter', async () => {
  // The setting is kept as text and only 'true' counts, so a missing value reads as false.
  expect(await CredentialCache.getIsBiologinEnabled()).toBe(false);
  await CredentialCache.setIsBiologinEnabled(true);
  expect(await CredentialCache.getIsBiologinEnabled()).toBe(true);
  expect(await storage.getItem(StorageKeys.enabledBiometric)).toBe('true');
});

it('removes the dial code with the mobile number', async () => {
  await CredentialCache.setLastLoginMobile({ mobile: '123456789', countryCode: '+60' });
  // `removeCred` works on the storage and leaves the copies in memory, so the checks look at the
  // storage.
  await CredentialCache.removeCred('auth.mobile');
  expect(await storage.getItem('auth.mobile')).toBeNull();
  expect(await storage.getItem('auth.mobileCountryCode')).toBeNull();
});
