import { type AdapterResponse, MfpAdapterRequest } from '../../api/mfpAdapterRequest';
import { credentialCrypto } from '../../utils/credentials/credentialCrypto';
import { fullMobile } from '../../utils/member/profileData';
import { toText } from '../../utils/requests/plainValues';

/** What answers tell of a member in texts, which are not always texts when they arrive. */
const MEMBER_TEXTS: Record<string, (value: unknown) => string> = {
  oneId: toText,
  fullName: toText,
  firstName: toText,
  lastName: toText,
  email: toText,
  mobile: fullMobile,
  nationality: toText,
  country: toText,
  state: toText,
  nricPassport: toText,
  dob: toText,
};

const withTexts = <Result extends object>(record: Result): Result => ({
  ...record,
  ...Object.fromEntries(
    Object.entries(record).flatMap(([field, value]) =>
      Object.hasOwn(MEMBER_TEXTS, field) ? [[field, MEMBER_TEXTS[field](value)]] : [],
    ),
  ),
});

class AccountAdapter extends MfpAdapterRequest {
  override async sendRequest<Result = unknown>(
    ...request: Parameters<MfpAdapterRequest['sendRequest']>
  ): Promise<AdapterResponse<Result>> {
    const answer = await super.sendRequest<Result>(...request);
    const result = answer?.result;
    if (typeof result !== 'object' || result === null || Array.isArray(result)) return answer;
    return { ...answer, result: withTexts(result) };
  }
}

/** The member and account service. */
export const accountAdapter = new AccountAdapter('orgAdapter');

/** The only form in which a password leaves the phone; undefined for an empty one. */
export async function encryptPasswordHash(password?: string) {
  const protectedForms = await credentialCrypto(password);
  return protectedForms.code === 200 ? protectedForms.result.encryptedHashText : undefined;
}
