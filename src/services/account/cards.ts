/*
 * Sends the requests about a member's cards to the account service: finding them, linking them,
 * syncing contacts and upgrading. The first two take the session id from the caller, while the
 * others read the saved one of the signed-in member. Nothing here changes the store or catches an
 * error, so both are left to the callers.
 */
import { CredentialCache } from '../credentialCache';
import { accountAdapter } from './accountAdapter';
import type { AccountProfile, AccountResponse } from './accountTypes';
import { contactOf } from './oneTimePasswords';

/** The contact of the answer is held by another record: the e-mail address or the mobile number. */
export const DUPLICATE_CONTACT = { email: 221, mobile: 222 } as const;

type CardLink = {
  type?: string;
  email?: string;
  mobile?: string;
  nricPassport?: string;
  oneId: string;
  code: string;
};

/**
 * `oneId`, `otp` and `sessionId` follow the spread, so no field from contactOf can replace them.
 * Without a session id an empty text is sent.
 */
export const LINK_CARDS = (
  { type = '', email, mobile, nricPassport, oneId, code }: CardLink,
  sessionId?: string,
): Promise<AccountResponse> =>
  accountAdapter.sendRequest<AccountProfile>('linkCards', {
    nricPassport,
    ...contactOf(type, email, mobile),
    oneId,
    otp: code,
    sessionId: sessionId ?? '',
  });

export type FoundCards = { email?: string; mobile?: string; cardId?: string };

export const RETRIEVE_CARDS_BY_NRIC = (sessionId: string, nricPassport: string) =>
  accountAdapter.sendRequest<FoundCards>('retrieveCardsByICPassport', { sessionId, nricPassport });

/**
 * The session id is read first; if that fails, the promise rejects and nothing is sent.
 */
export const SYNC_CONTACTS = async (contactType: string, syncSource: string): Promise<AccountResponse> =>
  accountAdapter.sendRequest<AccountProfile>('syncContacts', {
    sessionId: await CredentialCache.getLoggedInSessionId(),
    contactType,
    syncSource,
  });

export const UPGRADE_TO_KRX = async () =>
  accountAdapter.sendRequest('upgradeToKRX', { sessionId: await CredentialCache.getLoggedInSessionId() });
