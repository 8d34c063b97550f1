/*
 * Compares the app's encryption with an independent one built on Node's crypto, and checks which
 * inputs are refused.
 */
import { createCipheriv, createHash, createHmac } from 'node:crypto';
import { credentialCrypto } from './credentialCrypto';

/** The back end's side, with the keys of the test build. */
function encipher(text: string) {
  const password = 'test cipher key';
  // The first digest and the two of the loop make 48 bytes: 32 for the key, 16 for the vector.
  const rounds = [createHash('md5').update(password).digest()];
  for (const round of [1, 2]) {
    rounds.push(
      createHash('md5')
        .update(rounds[round - 1])
        .update(password)
        .digest(),
    );
  }
  const derived = Buffer.concat(rounds);
  const cipher = createCipheriv('aes-256-cbc', derived.subarray(0, 32), derived.subarray(32, 48));
  return cipher.update(text, 'utf8', 'hex') + cipher.final('hex');
}

it('protects a password in both forms that the back end reads', async () => {
  // The second form is the base64 text of the digest, enciphered in turn. The "ä" takes two bytes
  // in UTF-8, so a differing text encoding would show.
  const digest = createHmac('sha256', 'test digest key').update('Pässwort1@').digest('base64');
  expect(await credentialCrypto('Pässwort1@')).toEqual({
    code: 200,
    result: { encryptedText: encipher('Pässwort1@'), encryptedHashText: encipher(digest) },
  });
});

it.each([
  ['   ', 101, 'input is empty'],
  [null, 101, 'input is empty'],
  [123456, 102, 'Wrong input format'],
])('refuses %p', async (value, code, result) => {
  expect(await credentialCrypto(value)).toEqual({ code, result });
});
