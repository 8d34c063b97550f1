export type LocalNotification = { title?: string; body?: string; image?: string };

/** What the phone itself shows. */
export type LocalNotifications = {
  /** A press on a notification only brings the app forward. */
  ignorePresses: () => Promise<void>;
  isPermitted: () => Promise<boolean>;
  /** Asks the member where the phone still lets us ask. */
  askPermission: () => Promise<boolean>;
  createChannel: () => Promise<string>;
  display: (notification: LocalNotification, channelId: string) => Promise<void>;
};
