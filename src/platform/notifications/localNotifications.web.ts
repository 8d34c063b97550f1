import type { LocalNotifications } from './localNotifications.types';

/** The browser build gets no push messages and shows no notifications. */
export const localNotifications: LocalNotifications = {
  ignorePresses: async () => {},
  isPermitted: async () => false,
  askPermission: async () => false,
  createChannel: async () => '',
  display: async () => {},
};
