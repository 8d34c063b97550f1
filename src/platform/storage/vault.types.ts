import type { VaultKey } from '../../config/storageKeys';

/** Protected storage for credentials. Calls take effect in the order in which they are made. */
export type Vault = {
  getItem: (key: VaultKey) => Promise<string | null>;
  setItem: (key: VaultKey, text: string) => Promise<void>;
  removeItem: (key: VaultKey) => Promise<void>;
};
