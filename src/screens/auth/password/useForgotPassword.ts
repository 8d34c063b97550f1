import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { useAlert } from '../../../components/dialogs/AlertProvider';
import { AppConfig } from '../../../config/appConfig';
import { goTo } from '../../../navigation/goTo';
import { AUTH_NAV } from '../../../navigation/routes';
import { AppAnalytics } from '../../../services/analytics';
import { errorHtmlWithHeader, getErrorMessage } from '../../../utils/errorMessage';
import { isTrue } from '../../../utils/flags';
import { useLatestOnly } from '../../../utils/latestOnly';
import { REQUEST_OTP } from '../api';
import { codeRequestOf, EMPTY_FORM, type ForgotPasswordForm, isComplete } from './forgotPasswordForm';

const { resetPassword: action } = AppConfig.otpActionTypes;

export function useForgotPassword() {
  const { t } = useTranslation();
  const showAlert = useAlert();
  const [form, setForm] = useState(EMPTY_FORM);
  const [isBusy, setIsBusy] = useState(false);
  const begin = useLatestOnly();

  async function requestCode() {
    if (!isComplete(form)) return;
    const { email, otpMethod: type } = form;
    const mobile = form.countryCode + form.mobile;
    const isCurrent = begin();
    setIsBusy(true);
    try {
      const answer = await REQUEST_OTP(email, mobile, type, action);
      const isSent = isTrue(answer.success);
      void AppAnalytics.currentInstance.trackEvent(
        `Request OTP Forgot password via ${type} ${isSent ? 'success' : 'failed'}`,
      );
      if (!isCurrent()) return;
      const message = getErrorMessage(answer);
      if (!isSent) showAlert(message);
      else if (!answer.result) throw new Error('The answer has no result.');
      else {
        const requestData = codeRequestOf(form);
        goTo(AUTH_NAV.authOtpScreen, { ...answer.result, email, mobile, type, action, message, requestData });
      }
    } catch {
      if (!isCurrent()) return;
      showAlert(errorHtmlWithHeader(t('error.defaultErrorMessage'), t('auth.oops_text')));
    }
    setIsBusy(false);
  }

  return {
    form,
    change: (fields: Partial<ForgotPasswordForm>) => setForm((held) => ({ ...held, ...fields })),
    selectMethod: (otpMethod: ForgotPasswordForm['otpMethod']) => setForm({ ...EMPTY_FORM, otpMethod }),
    canContinue: isComplete(form),
    isBusy,
    requestCode,
  };
}
