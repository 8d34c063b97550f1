import type { AppConfig } from '../../config/appConfig';

export type PushProviderId = keyof typeof AppConfig.notificationProvider;

/** A service that brings messages to this phone. Each function that subscribes gives the one that ends it. */
export type PushProvider = {
  id: PushProviderId;
  /** Readies the service; empty when the phone can't use it. */
  getToken: () => Promise<string | null>;
  onToken: (listener: (token: string) => void) => () => void;
  onMessage: (listener: (message: object) => void) => () => void;
  setBackgroundHandler: (handler: (message: object) => Promise<void>) => void;
};
