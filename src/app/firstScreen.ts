import { StorageKeys } from '../config/storageKeys';
import { whenOpened } from '../platform/device/whenOpened';
import { getItem } from '../platform/storage/plainStorage';
import { CredentialCache } from '../services/credentialCache';
import { init } from '../services/startup';
import { store } from '../store/store';

async function readFirstLaunch() {
  // Undefined: the storage can't be read, which says nothing about earlier launches.
  const mark = await getItem(StorageKeys.isNotFirstLaunch).catch(() => undefined);
  // An iPhone keeps credentials when the app is deleted. They belong to whoever had it then.
  if (mark === null) await CredentialCache.clearVault().catch(() => undefined);
  return !mark;
}

async function prepare() {
  await whenOpened();
  void init(store.dispatch);
  const isFirstLaunch = await readFirstLaunch();
  // The sign-in screen shows its form at once when it knows that no session is stored.
  CredentialCache.getLoggedInSessionId().catch(() => null);
  return isFirstLaunch;
}
let prepared: ReturnType<typeof prepare> | undefined;

/** Gathers, once, what decides on the first screen; tells whether the app is opened for the first time. */
export function prepareFirstScreen() {
  prepared ??= prepare();
  return prepared;
}
