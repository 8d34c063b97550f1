/*
 * Serves settings from Firebase Remote Config over defaults kept in memory. `connect` loads the
 * service on demand and keeps it, so `getText`, which cannot wait, answers from the defaults until
 * `setDefaults` or `refresh` has connected.
 */
import type * as Service from '@react-native-firebase/remote-config';
import type { RemoteConfig } from './remoteConfig.types';

let service: typeof Service | undefined;
let defaults: Record<string, string> = {};

/** Nothing when the build has no project of the service. */
async function connect() {
  const { getApps } = await import('@react-native-firebase/app');
  if (getApps().length > 0) service ??= await import('@react-native-firebase/remote-config');
  return service;
}

export const remoteConfig: RemoteConfig = {
  async setDefaults(values) {
    defaults = values;
    const config = (await connect())?.getRemoteConfig();
    if (!config) return;
    config.defaultConfig = values;
    // With its usual interval Firebase could answer a `refresh` from an earlier fetch.
    config.settings = { ...config.settings, minimumFetchIntervalMillis: 0 };
  },
  async refresh() {
    const connected = await connect();
    await connected?.fetchAndActivate(connected.getRemoteConfig());
  },
  getText: (key) => service?.getString(service.getRemoteConfig(), key) || defaults[key] || '',
};
