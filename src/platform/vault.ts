/*
 * Hands each read, write and removal to one shared `inTurn`, as a function it can start, rather
 * than calling the secure store directly.
 */
import { deleteItemAsync, getItemAsync, setItemAsync } from 'expo-secure-store';
import { oneAfterAnother } from '../utils/inTurn';
import type { Vault } from './vault.types';

const inTurn = oneAfterAnother();

export const getItem: Vault['getItem'] = (key) => inTurn(() => getItemAsync(key));
export const setItem: Vault['setItem'] = (key, text) => inTurn(() => setItemAsync(key, text));
export const removeItem: Vault['removeItem'] = (key) => inTurn(() => deleteItemAsync(key));
