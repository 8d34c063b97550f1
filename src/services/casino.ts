import { type AdapterParams, type AdapterResponse, MfpAdapterRequest } from '../api/mfpAdapterRequest';
import { CredentialCache } from './credentialCache';

/*
 * The casino's cashless system. Its answers hold their fields at the top level, and its amounts are ringgit with
 * decimals, not minor units.
 */

export const cashless = new MfpAdapterRequest('cmtsAdapter');

export const askCasino = async (adapter: MfpAdapterRequest, procedure: string, fields: AdapterParams) =>
  adapter.sendRequest(procedure, {
    ...fields,
    loginSessionId: await CredentialCache.getLoggedInSessionId(),
  });

export type EcashVerificationResult = AdapterResponse & { isBarred?: unknown };

/** Whether the casino admits the member to the e-cash account. */
export const GetVerificationService = (cardId: string): Promise<EcashVerificationResult> =>
  askCasino(cashless, 'verificationService', { cardId });
