import type { AdapterResponse } from '../../../api/mfpAdapterRequest';
import { AppConfig } from '../../../config/appConfig';
import { goTo } from '../../../navigation/goTo';
import { AUTH_NAV } from '../../../navigation/routes';
import { opensAccount, signInContact } from '../../../services/account/session';
import { isUnsettled, type Reply, settleOnce } from '../../../services/settleOnce';
import { isTrue } from '../../../utils/isTrue';
import { register } from '../api';
import type { SignUpRequest } from '../signUpRequest';

const keyOf = ({ email = '', mobile = '' }: SignUpRequest) => `sign-up ${email} ${mobile}`;

/** The new account opens with the password that was just chosen. */
const isOpened = (request: SignUpRequest) =>
  opensAccount({ ...signInContact(request), password: request.password });

/** Opens an account a single time, though the answer gets lost. */
export const registerOnce = (request: SignUpRequest, code: string) =>
  settleOnce({
    key: keyOf(request),
    send: async (): Promise<Reply<AdapterResponse, AdapterResponse>> => {
      const answer = await register(request, code);
      return isTrue(answer.success) ? { done: answer } : { refusal: answer };
    },
    lookUp: async () => ((await isOpened(request)) ? {} : undefined),
  });

/** Whether an earlier try, whose answer was lost, has opened the account that is now asked for again. */
export const wasRegistered = async (request: SignUpRequest) =>
  isUnsettled(keyOf(request)) && (await isOpened(request).catch(() => false));

export function showSignedUp({ sendTo }: SignUpRequest, answer: AdapterResponse = {}) {
  // The pages of the sign-up close; the sign-in screen lies under the last one.
  goTo(AUTH_NAV.signinScreen);
  goTo(AUTH_NAV.signupSuccessScreen, {
    ...answer,
    action: AppConfig.otpActionTypes.register,
    isSignUpKRX: sendTo,
  });
}
