import type { RemoteConfig } from './remoteConfig.types';

let values: Record<string, string> = {};

/** A browser has no such service: the defaults stay in effect. */
export const remoteConfig: RemoteConfig = {
  setDefaults: async (defaults) => {
    values = defaults;
  },
  refresh: async () => {},
  getText: (key) => values[key] ?? '',
};
