import { createHash } from 'node:crypto';
import { findMember } from './members/members';
import { settings } from './settings';

/**
 * Whether `mid` is the signature that the app makes for this member: an upper-case SHA-512 text of the
 * padded id, the identity number and the agreed word. Each byte is written without a leading zero.
 */
export function isValidSignature(memberId: string | undefined, mid: string | undefined) {
  const member = findMember(memberId);
  if (!member || !memberId) return false;
  const text = `${memberId.padStart(10, '0')}&${member.nricPassport}&${settings.signatureWord}`;
  const bytes = [...createHash('sha512').update(text).digest()];
  return (
    mid ===
    bytes
      .map((byte) => byte.toString(16))
      .join('')
      .toUpperCase()
  );
}
