/*
 * Reads the last login method from the credential cache and fetches the matching identifier. The
 * result is a patch to merge into the form, an empty one for an unknown method or an incomplete
 * number.
 */
import { CredentialCache } from '../../../services/credentialCache';
import type { SignInForm } from './signInForm';

/** What the member signed in with last on this phone, as the form's fields. */
export async function readRememberedIdentifier(): Promise<Partial<SignInForm>> {
  switch (await CredentialCache.getLastLoginMethod()) {
    case 'email':
      return { loginMethod: 'email', emailMobile: (await CredentialCache.getLastLoginEmail()) ?? '' };
    case 'mobile': {
      const { mobile: stored, countryCode } = await CredentialCache.getLastLoginMobile();
      if (!stored || !countryCode) return {};
      // The form keeps the code apart: '+60123456789' with '+60' gives '123456789'.
      return { loginMethod: 'mobile', emailMobile: stored.replace(countryCode, ''), countryCode };
    }
    case 'memberId':
      return { loginMethod: 'memberId', memberId: (await CredentialCache.getLastLoginKrxID()) ?? '' };
    default:
      return {};
  }
}
