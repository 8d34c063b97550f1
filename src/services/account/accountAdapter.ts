import { MfpAdapterRequest } from '../../api/mfpAdapterRequest';
import { credentialCrypto } from '../../utils/credentials/credentialCrypto';

/** The member and account service. */
export const accountAdapter = new MfpAdapterRequest('orgAdapter');

/** The only form in which a password leaves the phone; undefined for an empty one. */
export async function encryptPasswordHash(password?: string) {
  const protectedForms = await credentialCrypto(password);
  return protectedForms.code === 200 ? protectedForms.result.encryptedHashText : undefined;
}
