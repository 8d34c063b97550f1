/*
 * Enciphers text with AES in CBC mode and makes keyed digests, with algorithms and keys from the
 * app's configuration. Missing keys and unknown algorithm names throw, which the async functions
 * turn into rejected promises.
 */
import { cbc } from '@noble/ciphers/aes.js';
import { hmac } from '@noble/hashes/hmac.js';
import { md5, sha1 } from '@noble/hashes/legacy.js';
import { sha256, sha384, sha512 } from '@noble/hashes/sha2.js';
import { bytesToHex, concatBytes, utf8ToBytes } from '@noble/hashes/utils.js';
import { AppConfig } from '../../config/appConfig';

const IV_LENGTH = 16;
const DIGESTS = { md5, sha1, sha256, sha384, sha512 };

function settingOf(name: string, value: string) {
  if (!value) throw new Error(`The build has no ${name}`);
  return value;
}

/**
 * Bits become bytes: "aes-256-cbc" gives 32.
 */
function keyLengthOf(cipher: string) {
  const bits = /^aes-?(128|192|256)-cbc$/i.exec(cipher)?.[1];
  if (!bits) throw new Error(`Unknown cipher ${cipher}`);
  return Number(bits) / 8;
}

/**
 * "SHA-256" and "sha256" find the same entry.
 */
function digestOf(name: string) {
  const digest = DIGESTS[name.toLowerCase().replace('-', '') as keyof typeof DIGESTS];
  if (!digest) throw new Error(`Unknown digest ${name}`);
  return digest;
}

/** Key and initialisation vector as OpenSSL derives them from a password: MD5, one round, no salt. */
function deriveKey(password: string, length: number) {
  let derived = new Uint8Array();
  // Each round digests the previous digest and the password, adding 16 bytes. A 24-byte key with
  // its vector needs 40, so three rounds give 48 and the slice drops 8.
  for (let last = derived; derived.length < length; derived = concatBytes(derived, last)) {
    last = md5(concatBytes(last, utf8ToBytes(password)));
  }
  return derived.slice(0, length);
}

function toBase64(bytes: Uint8Array) {
  // Passes every byte as an argument, which suits the short digests given here.
  return btoa(String.fromCharCode(...bytes));
}

export async function encrypt(text: string): Promise<string> {
  const { authEncAlgo, authEncKey } = AppConfig.api;
  const keyLength = keyLengthOf(authEncAlgo);
  const derived = deriveKey(settingOf('cipher key', authEncKey), keyLength + IV_LENGTH);
  // The key comes first in the derived bytes, then the vector.
  return bytesToHex(cbc(derived.slice(0, keyLength), derived.slice(keyLength)).encrypt(utf8ToBytes(text)));
}

export async function hash256(text: string): Promise<string> {
  const { authHashAlgo, authHashKey } = AppConfig.api;
  const key = utf8ToBytes(settingOf('digest key', authHashKey));
  return toBase64(hmac(digestOf(authHashAlgo), key, utf8ToBytes(text)));
}
