import { requireOptionalNativeModule } from 'expo';
import { Platform } from 'react-native';
import { huaweiPush } from './huaweiPush';
import type { PushProvider } from './push.types';

type GmsAvailability = { isGMSAvailable: () => Promise<boolean> };

/** A build without the check is one for phones with Google's services. */
async function hasGoogleServices() {
  const check = requireOptionalNativeModule<GmsAvailability>('GMSAvailability');
  return check ? check.isGMSAvailable() : true;
}

async function firebasePush(): Promise<PushProvider | null> {
  const { getApps } = await import('@react-native-firebase/app');
  if (getApps().length === 0) return null;
  const service = await import('@react-native-firebase/messaging');
  const messaging = service.getMessaging();
  return {
    id: 'fcm',
    getToken: () => service.getToken(messaging),
    onToken: (listener) => service.onTokenRefresh(messaging, listener),
    onMessage: (listener) => service.onMessage(messaging, listener),
    setBackgroundHandler: (handler) => service.setBackgroundMessageHandler(messaging, handler),
  };
}

/** Google's service on iOS and on most Android phones, Huawei's on those without Google's. */
export const choosePushProvider = async (): Promise<PushProvider | null> =>
  Platform.OS === 'ios' || (await hasGoogleServices()) ? firebasePush() : huaweiPush();
