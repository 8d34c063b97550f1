/*
 * Passes events, the user's id and properties to Firebase Analytics. Each call goes through
 * `connect`, which imports the packages when they are needed, and does nothing when no Firebase
 * app is set up. A failure rejects the returned promise, so callers have to handle it.
 */
import type { Analytics } from './analytics.types';

/** Nothing when the build has no project of the service. */
async function connect() {
  const { getApps } = await import('@react-native-firebase/app');
  if (getApps().length === 0) return;
  const service = await import('@react-native-firebase/analytics');
  return { ...service, analytics: service.getAnalytics() };
}

export const analytics: Analytics = {
  async logEvent(name, values) {
    const service = await connect();
    await service?.logEvent(service.analytics, name as string, values);
  },
  async setUserId(id) {
    const service = await connect();
    await service?.setUserId(service.analytics, id);
  },
  async setUserProperties(properties) {
    const service = await connect();
    await service?.setUserProperties(service.analytics, properties);
  },
};
