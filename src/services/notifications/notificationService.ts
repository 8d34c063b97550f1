import { AppState, Platform } from 'react-native';
import { StorageKeys } from '../../config/storageKeys';
import { localNotifications } from '../../platform/notifications/localNotifications';
import { choosePushProvider } from '../../platform/notifications/push';
import type { PushProvider, PushProviderId } from '../../platform/notifications/push.types';
import { getItem, setItem } from '../../platform/storage/plainStorage';
import { imageOf, type PushMessage, parseFcmMessage, parseHmsMessage } from './pushMessage';

const PARSERS: Record<PushProviderId, (message: object) => PushMessage> = {
  fcm: parseFcmMessage,
  hms: parseHmsMessage,
};
const TOKEN_KEYS = { fcm: StorageKeys.fcmToken, hms: StorageKeys.hwPushToken } as const;

type DataHandler = (data: PushMessage['data']) => void;

let handleData: DataHandler | undefined;
let removeMessageReceivedSubscription: (() => void) | undefined;
let removeTokenRefreshSubscription: (() => void) | undefined;

/** Asks for the permission only when told to: a member who has refused is not asked again. */
async function requestAnroidNotificationPermission(requestIfDenied = false) {
  if (await localNotifications.isPermitted()) return true;
  return requestIfDenied && localNotifications.askPermission();
}

/** Sign-in sends the token that lies here. */
const cacheNotificationToken = (provider: PushProviderId, token: string) =>
  setItem(TOKEN_KEYS[provider], token);

async function processNotificationReceived(message: PushMessage) {
  const channelId = await localNotifications.createChannel();
  handleData?.(message.data);
  const { title, body } = message;
  await localNotifications.display({ title, body, image: imageOf(message) }, channelId);
}

const handleMessage = (provider: PushProviderId) => async (message: object) => {
  await processNotificationReceived(PARSERS[provider](message)).catch(() => undefined);
};

/** Messages that come in the background are shown by the phone, unless the app has started there. */
function listen(provider: PushProvider) {
  const show = handleMessage(provider.id);
  const ignore = async () => {};
  const isInFront = AppState.currentState === 'active';
  removeMessageReceivedSubscription = provider.onMessage(isInFront ? show : ignore);
  provider.setBackgroundHandler(isInFront ? ignore : show);
}

async function start(isFirstLaunch: boolean) {
  await localNotifications.ignorePresses();
  const provider = await choosePushProvider();
  if (!provider) return;
  const isPermitted =
    Platform.OS === 'ios'
      ? await localNotifications.askPermission()
      : await requestAnroidNotificationPermission(isFirstLaunch);
  if (!isPermitted) return;

  const token = await provider.getToken();
  if (!token) return;
  const keep = (newToken: string) => cacheNotificationToken(provider.id, newToken);
  await keep(token);
  removeTokenRefreshSubscription = provider.onToken((newToken) => void keep(newToken).catch(() => undefined));
  listen(provider);
}

/** Connects the app to a push provider. Without permission or provider push stays off, and nobody is told. */
export const NotificationService = {
  async initNotificationService() {
    try {
      // Read before the welcome screen sets it.
      const isFirstLaunch = !(await getItem(StorageKeys.isNotFirstLaunch));
      await start(isFirstLaunch);
    } catch {
      // The token of an earlier run stays and is still sent at sign-in.
    }
  },

  /** The function gets the data of each message before it is shown. */
  setDataHandlerFunc(handler: DataHandler) {
    handleData = handler;
  },

  getSubscriptionRemover: () => ({ removeMessageReceivedSubscription, removeTokenRefreshSubscription }),

  requestAnroidNotificationPermission,
  cacheNotificationToken,
  parseFcmMessage,
  parseHmsMessage,
  processNotificationReceived,
  handleMessage,
};
