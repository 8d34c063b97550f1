import AsyncStorage from '@react-native-async-storage/async-storage';
import { isStorageKey, type StorageKey, StorageKeys } from '../config/storageKeys';

/** Small plain values that outlive the app. Credentials belong in the vault. */
export const getItem = (key: StorageKey): Promise<string | null> => AsyncStorage.getItem(key);
export const setItem = (key: StorageKey, text: string): Promise<void> => AsyncStorage.setItem(key, text);
export const removeItem = (key: StorageKey): Promise<void> => AsyncStorage.removeItem(key);

/** The phone's own tokens, by which push messages reach it. They come only when the app starts. */
const PHONE_TOKENS: string[] = [StorageKeys.fcmToken, StorageKeys.hwPushToken];

/** In a browser other pages of the same address share this storage: theirs stays. */
export async function removeAllOfApp() {
  const keys = await AsyncStorage.getAllKeys();
  await AsyncStorage.multiRemove(keys.filter((key) => isStorageKey(key) && !PHONE_TOKENS.includes(key)));
}
