import {
  deleteItemAsync,
  getItemAsync,
  setItemAsync,
  WHEN_UNLOCKED_THIS_DEVICE_ONLY,
} from 'expo-secure-store';
import { oneAfterAnother } from '../../utils/waiting/oneAfterAnother';
import type { Vault } from './vault.types';

/** A backup must not carry a session to another phone. */
const STAYS_HERE = { keychainAccessible: WHEN_UNLOCKED_THIS_DEVICE_ONLY };

const inTurn = oneAfterAnother();

export const getItem: Vault['getItem'] = (key) => inTurn(() => getItemAsync(key));
export const setItem: Vault['setItem'] = (key, text) =>
  inTurn(async () => {
    // An entry keeps the access that it was made with.
    await deleteItemAsync(key);
    await setItemAsync(key, text, STAYS_HERE);
  });
export const removeItem: Vault['removeItem'] = (key) => inTurn(() => deleteItemAsync(key));
