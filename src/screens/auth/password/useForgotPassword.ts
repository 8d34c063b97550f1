/*
 * Runs the forgotten-password form: it holds the entries, asks for a one-time code and opens the
 * page where the code is entered. It hands useCodeRequest the sending step along with callbacks
 * for the next page, a refusal and a failure, and so only says what each outcome looks like. The
 * next page also gets request data built from the same form.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { useAlert } from '../../../components/dialogs/AlertProvider';
import { AppConfig } from '../../../config/appConfig';
import { goTo } from '../../../navigation/goTo';
import { AUTH_NAV } from '../../../navigation/routes';
import { REQUEST_OTP } from '../../../services/account/oneTimePasswords';
import { useCodeRequest } from '../../../services/account/useCodeRequest';
import { AppAnalytics } from '../../../services/analytics';
import { isTrue } from '../../../utils/isTrue';
import { errorHtmlWithHeader } from '../../../utils/requests/errorMessage';
import { codeRequestOf, EMPTY_FORM, type ForgotPasswordForm, isComplete } from './forgotPasswordForm';

const { resetPassword: action } = AppConfig.otpActionTypes;

export function useForgotPassword() {
  const { t } = useTranslation();
  const showAlert = useAlert();
  const [form, setForm] = useState(EMPTY_FORM);
  const { isBusy, requestCode } = useCodeRequest();
  const { email, otpMethod: type } = form;
  const mobile = form.countryCode + form.mobile;

  async function send() {
    const answer = await REQUEST_OTP(email, mobile, type, action);
    const isSent = isTrue(answer.success);
    void AppAnalytics.currentInstance.trackEvent(
      `Request OTP Forgot password via ${type} ${isSent ? 'success' : 'failed'}`,
    );
    // A success without a result is thrown instead of returned, while a refused answer is passed
    // back as it stands.
    if (isSent && !answer.result) throw new Error('The answer has no result.');
    return answer;
  }

  const sendCode = () =>
    requestCode({
      action,
      contact: type === 'email' ? email : mobile,
      send,
      // The order of the fields matters: a field in sent can replace otpSentPlatform, but not
      // email, mobile or the others set after it.
      openPage: (sent, message) =>
        goTo(AUTH_NAV.authOtpScreen, {
          otpSentPlatform: type,
          ...sent,
          email,
          mobile,
          type,
          action,
          message,
          requestData: codeRequestOf(form),
        }),
      tellRefusal: showAlert,
      tellFailure: () => showAlert(errorHtmlWithHeader(t('error.defaultErrorMessage'), t('auth.oops_text'))),
    });

  return {
    form,
    change: (fields: Partial<ForgotPasswordForm>) => setForm((held) => ({ ...held, ...fields })),
    // Changing the method starts again from EMPTY_FORM, so a contact typed for the other method is
    // dropped and the country code returns to '+60'.
    selectMethod: (otpMethod: ForgotPasswordForm['otpMethod']) => setForm({ ...EMPTY_FORM, otpMethod }),
    canContinue: isComplete(form),
    isBusy,
    // The check is repeated here, so an incomplete form sends nothing even when the caller ignores
    // canContinue.
    requestCode: () => isComplete(form) && sendCode(),
  };
}
