import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { AppConfig } from '../../../config/appConfig';
import { goTo } from '../../../navigation/goTo';
import { AUTH_NAV } from '../../../navigation/routes';
import { getErrorMessage } from '../../../utils/errorMessage';
import { isTrue } from '../../../utils/flags';
import { useLatestOnly } from '../../../utils/latestOnly';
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
    setIsBusy(true);
    try {
      const answer = await requestOtpRegister(request);
      if (!isCurrent()) return;
      const message = getErrorMessage(answer);
      if (isTrue(answer.success))
        goTo(AUTH_NAV.authOtpScreen, { ...answer.result, action, message, requestData: request });
      else showMessage(message || t('error.defaultErrorMessage'));
    } catch {
      if (!isCurrent()) return;
      showMessage(t('error.defaultErrorMessage'));
    }
    setIsBusy(false);
  }
  return { isBusy, sendCode };
}
