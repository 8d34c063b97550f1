/*
 * Connects a sign-up request with the shared code request: it picks the channel, sends the request
 * and passes everything on to the code screen.
 */
import { useTranslation } from 'react-i18next';
import { AppConfig } from '../../../config/appConfig';
import { goTo } from '../../../navigation/goTo';
import { AUTH_NAV } from '../../../navigation/routes';
import { useCodeRequest } from '../../../services/account/useCodeRequest';
import { requestOtpRegister } from '../api';
import type { SignUpRequest } from '../signUpRequest';

const { register: action } = AppConfig.otpActionTypes;

/** Has the code for a new account sent, and opens the page that takes it. */
export function useSignUpCode(showMessage: (message: string) => void) {
  const { t } = useTranslation();
  const { isBusy, requestCode } = useCodeRequest();

  function sendCode(request: SignUpRequest) {
    // A chosen sendTo wins. Without one, type 'email' uses the address, and 'mobile' or 'krx' the
    // number.
    const method = request.sendTo ?? (request.type === 'email' ? 'email' : 'mobile');
    return requestCode({
      action,
      contact: request[method] ?? '',
      send: () => requestOtpRegister(request),
      // The order of the spread counts: sent may replace otpSentPlatform, but not action, message
      // or requestData.
      openPage: (sent, message) =>
        goTo(AUTH_NAV.authOtpScreen, {
          otpSentPlatform: method,
          ...sent,
          action,
          message,
          requestData: request,
        }),
      // A refusal shows its own words if it has some.
      tellRefusal: (message) => showMessage(message || t('error.defaultErrorMessage')),
      tellFailure: () => showMessage(t('error.defaultErrorMessage')),
    });
  }
  return { isBusy, sendCode };
}
