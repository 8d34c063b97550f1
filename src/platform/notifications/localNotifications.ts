/*
 * Shows notifications on the phone through `react-native-notify-kit`, which each method gets from
 * `load`, so nothing is imported before the first call. `display` needs the id that
 * `createChannel` resolves to, and doesn't check the permission itself.
 */
import type * as Kit from 'react-native-notify-kit';
import type { LocalNotifications } from './localNotifications.types';

/**
 * Bare, as Android names its sound resources; `display` adds `.wav` for iOS.
 */
const SOUND = 'doorbell_2';
/** A resource of the Android project. */
const ICON = 'notification_icon';

const load = () => import('react-native-notify-kit');

/**
 * Provisional permission counts too: iOS then delivers notifications quietly, without having asked
 * the user.
 */
const isAuthorized = (kit: typeof Kit, { authorizationStatus }: Kit.NotificationSettings) =>
  authorizationStatus === kit.AuthorizationStatus.AUTHORIZED ||
  authorizationStatus === kit.AuthorizationStatus.PROVISIONAL;

export const localNotifications: LocalNotifications = {
  async ignorePresses() {
    (await load()).default.onBackgroundEvent(async () => {});
  },
  async isPermitted() {
    const kit = await load();
    return isAuthorized(kit, await kit.default.getNotificationSettings());
  },
  async askPermission() {
    const kit = await load();
    return isAuthorized(kit, await kit.default.requestPermission({ alert: true, sound: true, badge: true }));
  },
  async createChannel() {
    const { default: notifications, AndroidImportance } = await load();
    return notifications.createChannel({
      id: 'default',
      name: 'Default Channel',
      sound: SOUND,
      importance: AndroidImportance.HIGH,
    });
  },
  // On iOS a picture takes the place of the sound, so such a notification is silent there. On
  // Android the sound is set on the channel.
  async display({ title, body, image }, channelId) {
    const { default: notifications, AndroidImportance } = await load();
    await notifications.displayNotification({
      title,
      body,
      android: {
        channelId,
        smallIcon: ICON,
        importance: AndroidImportance.HIGH,
        pressAction: { id: 'default' },
        ...(image ? { largeIcon: image } : {}),
      },
      ios: image ? { attachments: [{ url: image }] } : { sound: `${SOUND}.wav` },
    });
  },
};
