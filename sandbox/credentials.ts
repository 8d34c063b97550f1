import { createDecipheriv, createHash, createHmac, getCipherInfo } from 'node:crypto';
import { settings } from './settings';

/** Key and start vector as OpenSSL derives them from a password: MD5, one round, no salt. */
function deriveKey(password: string, length: number) {
  let last = Buffer.alloc(0);
  let all = last;
  while (all.length < length) {
    last = createHash('md5').update(last).update(password).digest();
    all = Buffer.concat([all, last]);
  }
  return all;
}

/** What the app enciphered, in clear again; undefined when it isn't cipher text of this build's key. */
export function decipher(hex: string | undefined) {
  const { keyLength, ivLength = 0 } = getCipherInfo(settings.cipher) ?? { keyLength: 0 };
  const key = deriveKey(settings.cipherKey, keyLength + ivLength);
  try {
    const opened = createDecipheriv(
      settings.cipher,
      key.subarray(0, keyLength),
      ivLength ? key.subarray(keyLength, keyLength + ivLength) : null,
    );
    return opened.update(hex ?? '', 'hex', 'utf8') + opened.final('utf8');
  } catch {
    return undefined;
  }
}

/** The keyed digest under which a password is kept. A request carries the same digest, enciphered. */
export const digestOf = (password: string) =>
  createHmac(settings.digest, settings.digestKey).update(password).digest('base64');
