import type { PushProvider } from './push.types';

/** The browser build gets no push messages. */
export const choosePushProvider = async (): Promise<PushProvider | null> => null;
