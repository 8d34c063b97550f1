import { StorageKeys } from '../config/storageKeys';
import { whenOpened } from '../platform/device/whenOpened';
import { getItem } from '../platform/storage/plainStorage';
import { CredentialCache } from '../services/credentialCache';
import { init } from '../services/startup';
import { store } from '../store/store';

let isFirstLaunch: boolean | undefined;

async function readFirstLaunch() {
  // Undefined: the storage can't be read, which says nothing about earlier launches.
  const mark = await getItem(StorageKeys.isNotFirstLaunch).catch(() => undefined);
  // An iPhone keeps credentials when the app is deleted. They belong to whoever had it then.
  if (mark === null) await CredentialCache.clearVault().catch(() => undefined);
  isFirstLaunch = !mark;
  return isFirstLaunch;
}

function prepare() {
  const isOpened = whenOpened();
  const isFirstLaunch = isOpened.then(readFirstLaunch);
  // The sign-in screen shows its form at once when it knows that no session is stored.
  const session = isFirstLaunch.then(CredentialCache.getLoggedInSessionId).catch(() => null);
  return {
    isFirstLaunch,
    isKnown: Promise.all([isOpened.then(() => init(store.dispatch)), isFirstLaunch, session]),
  };
}
let prepared: ReturnType<typeof prepare> | undefined;

/** Gathers, once, what decides on the first screen. */
export function prepareFirstScreen() {
  prepared ??= prepare();
  return prepared;
}

/** Undefined until the stored flag has been read. */
export const isKnownFirstLaunch = () => isFirstLaunch;
