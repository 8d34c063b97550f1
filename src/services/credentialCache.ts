import { isVaultKey, type StorageKey, StorageKeys, VAULT_KEYS, type VaultKey } from '../config/storageKeys';
import * as storage from '../platform/storage/plainStorage';
import * as vault from '../platform/storage/vault';
import { cachedValue } from './cachedValue';

const { auth } = StorageKeys;

const loginMethod = cachedValue(storage, auth.lastLoginMethod);
const email = cachedValue(storage, auth.lastLoginEmail);
const mobile = cachedValue(storage, auth.lastLoginMobile);
const mobileCountryCode = cachedValue(storage, auth.lastLoginMobileCountryCode);
const krxId = cachedValue(storage, auth.lastLoginKrxID);
const oneId = cachedValue(storage, auth.loggedInOneId);
const sessionId = cachedValue(vault, auth.loginSessionID);
const isBiologinEnabled = cachedValue(storage, StorageKeys.enabledBiometric);
const biometricToken = cachedValue(vault, auth.biometricLoginToken);

const CACHED_VALUES = [
  loginMethod,
  email,
  mobile,
  mobileCountryCode,
  krxId,
  oneId,
  sessionId,
  isBiologinEnabled,
  biometricToken,
];

/**
 * What is the phone's own, whoever holds it: push messages reach it by its tokens, which come only when the
 * app starts, and without the mark of the first launch the next start would forget the next member.
 * The language stays too: whoever signs in next can read it.
 */
const OF_THE_PHONE = [
  StorageKeys.fcmToken,
  StorageKeys.hwPushToken,
  StorageKeys.isNotFirstLaunch,
  StorageKeys.preferredLanguage,
];

/** The wallet's token belongs to one sign-in: it goes with the session. */
const removeWalletToken = () => vault.removeItem('EWalletAccessToken');

/** The sign-in values, kept in memory in front of the storage. */
export const CredentialCache = {
  getLastLoginMethod: loginMethod.read,
  setLastLoginMethod: loginMethod.write,

  getLastLoginEmail: email.read,
  setLastLoginEmail: email.write,

  async getLastLoginMobile() {
    return { mobile: await mobile.read(), countryCode: await mobileCountryCode.read() };
  },
  async setLastLoginMobile(last: { mobile: string; countryCode: string }) {
    await Promise.all([mobile.write(last.mobile), mobileCountryCode.write(last.countryCode)]);
  },

  getLastLoginKrxID: krxId.read,
  setLastLoginKrxID: krxId.write,

  getLoggedInSessionId: sessionId.read,
  isKnownSignedOut: sessionId.isKnownEmpty,
  /** Called at sign-in, and with an empty text when the session has expired. */
  async setLoggedInSessionId(id: string) {
    await Promise.all([sessionId.write(id), removeWalletToken()]);
  },

  getLoggedInOneId: oneId.read,
  setLoggedInOneId: oneId.write,

  getBiometriceLoginToken: biometricToken.read,
  setBiometricLoginToken: biometricToken.write,

  getIsBiologinEnabled: async () => (await isBiologinEnabled.read()) === 'true',
  setIsBiologinEnabled: (isEnabled: boolean) => isBiologinEnabled.write(String(isEnabled)),

  /** Set when a booked stay was missing from the hotel's own system. */
  getNoRecordFlag: () => storage.getItem(StorageKeys.noVhpmsRecord),
  setNoRecordFlag: (flag: string) => storage.setItem(StorageKeys.noVhpmsRecord, flag),
  clearNoRecordFlag: () => storage.removeItem(StorageKeys.noVhpmsRecord),

  getNoRecordDate: () => storage.getItem(StorageKeys.recordDate),
  setRecordDate: (date: string) => storage.setItem(StorageKeys.recordDate, date),

  getAfterPaymentDelay: () => storage.getItem(StorageKeys.afterPaymentDelay),
  setAfterPaymentDelay: (time: string) => storage.setItem(StorageKeys.afterPaymentDelay, time),

  /** Removes a stored value; what is in memory serves until the app ends. */
  async removeCred(key: StorageKey | VaultKey) {
    if (isVaultKey(key)) return vault.removeItem(key);
    await storage.removeItem(key);
    if (key === auth.lastLoginMobile) await storage.removeItem(auth.lastLoginMobileCountryCode);
  },

  async logoutClearCred() {
    await Promise.all([sessionId.clear(), removeWalletToken()]);
  },

  async clearVault() {
    await Promise.all(VAULT_KEYS.map(vault.removeItem));
  },

  /** Leaves nothing of a member in the app's storage, the protected one included, nor in memory. */
  async clear() {
    await Promise.all([...CACHED_VALUES.map(({ clear }) => clear()), CredentialCache.clearVault()]);
    await storage.removeAllOfApp(OF_THE_PHONE);
  },
};
