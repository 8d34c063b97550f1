import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { AppConfig } from '../../../config/appConfig';
import { goTo } from '../../../navigation/goTo';
import { AUTH_NAV } from '../../../navigation/routes';
import type { OtpRequestResult } from '../../../services/account/oneTimePasswords';
import { askForCode, offerCodePage } from '../../../services/account/sentCodes';
import { isTrue } from '../../../utils/isTrue';
import { getErrorMessage } from '../../../utils/requests/errorMessage';
import { useLatestOnly } from '../../../utils/waiting/useLatestOnly';
import { requestOtpRegister } from '../api';
import type { SignUpRequest } from '../signUpRequest';

const { register: action } = AppConfig.otpActionTypes;

/** Has the code for a new account sent, and opens the page that takes it. */
export function useSignUpCode(showMessage: (message: string) => void) {
  const { t } = useTranslation();
  const [isBusy, setIsBusy] = useState(false);
  const begin = useLatestOnly();

  async function sendCode(request: SignUpRequest) {
    const isCurrent = begin();
    const method = request.sendTo ?? (request.type === 'email' ? 'email' : 'mobile');
    const openCodePage = (sent: OtpRequestResult = {}, message = '') =>
      goTo(AUTH_NAV.authOtpScreen, {
        otpSentPlatform: method,
        ...sent,
        action,
        message,
        requestData: request,
      });
    setIsBusy(true);
    try {
      const { answer, earlier } = await askForCode(action, request[method] ?? '', () =>
        requestOtpRegister(request),
      );
      if (!isCurrent()) return;
      const message = getErrorMessage(answer);
      const refusal = message || t('error.defaultErrorMessage');
      if (isTrue(answer.success)) openCodePage(answer.result, message);
      else if (!offerCodePage(earlier, refusal, openCodePage)) showMessage(refusal);
    } catch {
      if (!isCurrent()) return;
      showMessage(t('error.defaultErrorMessage'));
    }
    setIsBusy(false);
  }
  return { isBusy, sendCode };
}
