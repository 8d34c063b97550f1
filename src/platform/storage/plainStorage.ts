import AsyncStorage from '@react-native-async-storage/async-storage';
import { isStorageKey, type StorageKey } from '../../config/storageKeys';

/** Small plain values that outlive the app. Credentials belong in the vault. */
export const getItem = (key: StorageKey): Promise<string | null> => AsyncStorage.getItem(key);
export const setItem = (key: StorageKey, text: string): Promise<void> => AsyncStorage.setItem(key, text);
export const removeItem = (key: StorageKey): Promise<void> => AsyncStorage.removeItem(key);

/** In a browser other pages of the same address share this storage: theirs stays. */
export async function removeAllOfApp(except: readonly StorageKey[] = []) {
  const keys = (await AsyncStorage.getAllKeys()).filter(isStorageKey);
  await AsyncStorage.multiRemove(keys.filter((key) => !except.includes(key)));
}
