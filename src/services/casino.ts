import type { Dispatch } from '@reduxjs/toolkit';
import { type AdapterParams, type AdapterResponse, MfpAdapterRequest } from '../api/mfpAdapterRequest';
import { isTrue } from '../utils/isTrue';
import { dispatchForThisSignIn } from '../utils/waiting/currentSignIn';
import { UPDATE_PROFILE_ECASH } from './account/storeUpdates';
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

export type EcashAccountEnquiry = AdapterResponse & {
  minimumTransferAmount?: number | string;
  /** 0 when nothing more can be paid in. */
  maximumTopupAmount?: number | string;
  amountPendingRefund?: number | string;
  amountPendingVerification?: number | string;
  floatBalance?: number | string;
  ecashBalance?: number | string;
};

export const GetAccountEnquiryService = (cardId: string): Promise<EcashAccountEnquiry> =>
  askCasino(cashless, 'accountEnquiryService', { cardId });

/** Shows the present e-Cash in the profile, which keeps what it has when the casino doesn't tell. */
export async function refreshEcash(dispatch: Dispatch, cardId: string) {
  const write = dispatchForThisSignIn(dispatch);
  const answer = await GetAccountEnquiryService(cardId).catch(() => undefined);
  if (isTrue(answer?.success) && answer?.ecashBalance !== undefined)
    UPDATE_PROFILE_ECASH(write, String(answer.ecashBalance));
}
