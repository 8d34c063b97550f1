import { requireOptionalNativeModule } from 'expo';
import { AppRegistry } from 'react-native';
import type { PushProvider } from './push.types';

/** Our native module around Push Kit; builds for other shops come without it. */
type HuaweiPushModule = {
  isAvailable: () => Promise<boolean>;
  getToken: () => Promise<string | null>;
  turnOnPush: () => Promise<void>;
  addListener: {
    (event: 'onToken', listener: (event: { token: string }) => void): { remove: () => void };
    (event: 'onMessage', listener: (message: object) => void): { remove: () => void };
  };
};

/** The name under which the module runs the handler while the app is in the background. */
const BACKGROUND_TASK = 'HuaweiPushMessage';

export function huaweiPush(): PushProvider | null {
  const kit = requireOptionalNativeModule<HuaweiPushModule>('HuaweiPush');
  if (!kit) return null;
  return {
    id: 'hms',
    async getToken() {
      if (!(await kit.isAvailable())) return null;
      const token = await kit.getToken();
      if (token) await kit.turnOnPush();
      return token;
    },
    onToken(listener) {
      const subscription = kit.addListener('onToken', ({ token }) => listener(token));
      return () => subscription.remove();
    },
    onMessage(listener) {
      const subscription = kit.addListener('onMessage', listener);
      return () => subscription.remove();
    },
    setBackgroundHandler: (handler) => AppRegistry.registerHeadlessTask(BACKGROUND_TASK, () => handler),
  };
}
