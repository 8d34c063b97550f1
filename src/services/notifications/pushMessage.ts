/*
 * Brings the messages of two push services into one shape, from which `imageOf` picks the picture.
 */
import { Platform } from 'react-native';

type Values = Record<string, unknown>;

export type PushMessage = {
  title?: string;
  body?: string;
  data?: Values;
  /** The Android part of a message by Google's service. */
  android?: Values;
};

type FcmMessage = { notification?: { title?: string; body?: string; android?: Values }; data?: Values };
type HmsMessage = { msg?: Values & { title?: string; body?: string } };

export function parseFcmMessage({ notification, data }: FcmMessage): PushMessage {
  const { title, body, android } = notification ?? {};
  // On Android the handler's data is the notification's `android` part; the message's own `data`
  // is passed on only on iOS.
  return { title, body, data: Platform.OS === 'ios' ? data : android, android };
}

export const parseHmsMessage = ({ msg }: HmsMessage): PushMessage => ({
  title: msg?.title,
  body: msg?.body,
  data: msg,
});

export function imageOf({ data, android }: PushMessage): string | undefined {
  const options = data?.fcm_options as Values | undefined;
  // The first non-empty value wins: `||` passes over an empty string too.
  const image = options?.image || android?.imageUrl || data?.imageUrl || data?.ImageUrl;
  return image ? String(image) : undefined;
}
