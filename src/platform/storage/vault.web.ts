import { oneAfterAnother } from '../../utils/waiting/oneAfterAnother';
import type { Vault } from './vault.types';

/*
 * A browser has no protected storage: values lie in IndexedDB, enciphered with a key that the browser
 * keeps there too and never hands out.
 */
const NAME = 'vault';
const KEY_ENTRY = '#key';

type Sealed = { iv: Uint8Array<ArrayBuffer>; data: ArrayBuffer };

const answerOf = <T>(request: IDBRequest<T>) =>
  new Promise<T>((resolve, reject) => {
    request.onsuccess = () => resolve(request.result);
    request.onerror = () => reject(request.error);
  });

let database: Promise<IDBDatabase> | undefined;

/** Opening takes long compared with a read, so the connection stays until the browser ends it. */
function openDatabase() {
  const request = indexedDB.open(NAME, 1);
  request.onupgradeneeded = () => request.result.createObjectStore(NAME);
  const opened = answerOf(request);
  const forget = () => {
    if (database === opened) database = undefined;
  };
  opened.then((open) => {
    open.onclose = forget;
    // Another tab wants to delete or change the database.
    open.onversionchange = () => {
      open.close();
      forget();
    };
  }, forget);
  return opened;
}

async function openTable() {
  database ??= openDatabase();
  return (await database).transaction(NAME, 'readwrite').objectStore(NAME);
}

async function getCipherKey(): Promise<CryptoKey> {
  const kept = await answerOf<CryptoKey | undefined>((await openTable()).get(KEY_ENTRY));
  if (kept) return kept;
  const made = await crypto.subtle.generateKey({ name: 'AES-GCM', length: 256 }, false, [
    'encrypt',
    'decrypt',
  ]);
  const wasFirst = await answerOf((await openTable()).add(made, KEY_ENTRY)).catch(() => false);
  // Another tab may have been quicker.
  return wasFirst ? made : answerOf<CryptoKey>((await openTable()).get(KEY_ENTRY));
}

const inTurn = oneAfterAnother();

export const getItem: Vault['getItem'] = (key) =>
  inTurn(async () => {
    const sealed = await answerOf<Sealed | undefined>((await openTable()).get(key));
    if (!sealed) return null;
    const data = await crypto.subtle.decrypt(
      { name: 'AES-GCM', iv: sealed.iv },
      await getCipherKey(),
      sealed.data,
    );
    return new TextDecoder().decode(data);
  });

export const setItem: Vault['setItem'] = (key, text) =>
  inTurn(async () => {
    const iv = crypto.getRandomValues(new Uint8Array(12));
    const data = await crypto.subtle.encrypt(
      { name: 'AES-GCM', iv },
      await getCipherKey(),
      new TextEncoder().encode(text),
    );
    await answerOf((await openTable()).put({ iv, data } satisfies Sealed, key));
  });

export const removeItem: Vault['removeItem'] = (key) =>
  inTurn(async () => {
    await answerOf((await openTable()).delete(key));
  });
