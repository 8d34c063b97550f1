import { obtainAccessToken } from '../api/mfpAdapterRequest';
import { StorageKeys } from '../config/storageKeys';
import { isConnected } from '../platform/device/network';
import { getItem } from '../platform/storage/plainStorage';
import { CredentialCache } from '../services/credentialCache';
import { ErrorLogService } from '../services/errorLog';
import { init, type StartupError, setInitError } from '../services/startup';
import { store } from '../store/store';
import { isNetworkError } from '../utils/requests/errorMessage';

function kindOf(message: string): StartupError {
  if (isNetworkError(message)) return 'noNetwork';
  return /application/i.test(message) ? 'updateAvailable' : 'scheduledMaintenance';
}

async function reachBackEnd() {
  const { dispatch } = store;
  try {
    if (!(await isConnected())) throw new Error('no internet connection');
    await obtainAccessToken();
    await init(dispatch);
  } catch (error) {
    const { message } = error as Error;
    void ErrorLogService.logError(message);
    setInitError(dispatch, kindOf(message));
  }
}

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
  const isFirstLaunch = readFirstLaunch();
  // The sign-in screen shows its form at once when it knows that no session is stored.
  const session = isFirstLaunch.then(CredentialCache.getLoggedInSessionId).catch(() => null);
  return { isFirstLaunch, isKnown: Promise.all([reachBackEnd(), isFirstLaunch, session]) };
}
let prepared: ReturnType<typeof prepare> | undefined;

/** Gathers, once, what decides on the first screen. */
export function prepareFirstScreen() {
  prepared ??= prepare();
  return prepared;
}

/** Undefined until the stored flag has been read. */
export const isKnownFirstLaunch = () => isFirstLaunch;
