import { CredentialCache } from '../../../services/credentialCache';
import type { SignInForm } from './signInForm';

/** What the member signed in with last on this phone, as the form's fields. */
export async function readRememberedIdentifier(): Promise<Partial<SignInForm>> {
  switch (await CredentialCache.getLastLoginMethod()) {
    case 'email': {
      const email = (await CredentialCache.getLastLoginEmail()) ?? '';
      return { loginMethod: 'email', email, emailMobile: email };
    }
    case 'mobile': {
      const { mobile: stored, countryCode } = await CredentialCache.getLastLoginMobile();
      if (!stored || !countryCode) return {};
      const mobile = stored.replace(countryCode, '');
      return { loginMethod: 'mobile', mobile, emailMobile: mobile, countryCode };
    }
    case 'memberId':
      return { loginMethod: 'memberId', memberId: (await CredentialCache.getLastLoginKrxID()) ?? '' };
    default:
      return {};
  }
}
