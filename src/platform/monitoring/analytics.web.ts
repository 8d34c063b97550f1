import type { Analytics } from './analytics.types';

/** A browser has no such service: events stand in its own performance timeline, where a developer sees them. */
const mark = async (name: string, detail?: unknown) => {
  performance.mark(`analytics ${name}`, { detail });
};

export const analytics: Analytics = {
  logEvent: mark,
  setUserId: async () => {},
  setUserProperties: async () => {},
};
