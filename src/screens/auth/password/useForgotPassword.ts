import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { useAlert } from '../../../components/dialogs/AlertProvider';
import { AppConfig } from '../../../config/appConfig';
import { goTo } from '../../../navigation/goTo';
import { AUTH_NAV } from '../../../navigation/routes';
import { type OtpRequestResult, REQUEST_OTP } from '../../../services/account/oneTimePasswords';
import { askForCode, offerCodePage } from '../../../services/account/sentCodes';
import { AppAnalytics } from '../../../services/analytics';
import { isTrue } from '../../../utils/isTrue';
import { errorHtmlWithHeader, getErrorMessage } from '../../../utils/requests/errorMessage';
import { useLatestOnly } from '../../../utils/waiting/useLatestOnly';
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
    const contact = type === 'email' ? email : mobile;
    const openCodePage = (sent: OtpRequestResult = {}, message = '') =>
      goTo(AUTH_NAV.authOtpScreen, {
        otpSentPlatform: type,
        ...sent,
        email,
        mobile,
        type,
        action,
        message,
        requestData: codeRequestOf(form),
      });
    const isCurrent = begin();
    setIsBusy(true);
    try {
      const { answer, earlier } = await askForCode(action, contact, () =>
        REQUEST_OTP(email, mobile, type, action),
      );
      const isSent = isTrue(answer.success);
      void AppAnalytics.currentInstance.trackEvent(
        `Request OTP Forgot password via ${type} ${isSent ? 'success' : 'failed'}`,
      );
      if (!isCurrent()) return;
      const message = getErrorMessage(answer);
      if (isSent) {
        if (!answer.result) throw new Error('The answer has no result.');
        openCodePage(answer.result, message);
      } else if (!offerCodePage(earlier, message, openCodePage)) showAlert(message);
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
