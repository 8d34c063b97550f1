import { encrypt, hash256 } from './credentialCipher';

export type CredentialCryptoResult =
  | { code: 101 | 102; result: string }
  | { code: 200; result: { encryptedText: string; encryptedHashText: string } };

/** Both protected forms of a password or PIN; the caller sends the one that its procedure expects. */
export async function credentialCrypto(value: unknown): Promise<CredentialCryptoResult> {
  if (value === undefined || value === null) return { code: 101, result: 'input is empty' };
  if (typeof value !== 'string') return { code: 102, result: 'Wrong input format' };
  if (!value.trim()) return { code: 101, result: 'input is empty' };
  const [encryptedText, encryptedHashText] = await Promise.all([
    encrypt(value),
    hash256(value).then(encrypt),
  ]);
  return { code: 200, result: { encryptedText, encryptedHashText } };
}
