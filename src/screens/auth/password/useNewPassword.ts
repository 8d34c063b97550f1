/*
 * Holds the two entries of a new password and sends the change. save runs the request through
 * sendSingleUse and then chooses one way on: the success page, a dialog leading to sign-in when a
 * repeated request was refused, a dialog leading back to the code request after a plain refusal,
 * or an alert when the call throws. Pages and dialogs open only while the isOpen check, taken at
 * the start of each save, still holds.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { goTo } from '../../../navigation/goTo';
import { AUTH_NAV } from '../../../navigation/routes';
import { useParams } from '../../../navigation/useParams';
import { systemAlert } from '../../../platform/systemAlert';
import { CHANGE_PASSWORD } from '../../../services/account/passwords';
import { offerWayOn } from '../../../services/failureDialog';
import { sendSingleUse } from '../../../services/singleUse';
import { isTrue } from '../../../utils/isTrue';
import { getErrorMessage } from '../../../utils/requests/errorMessage';
import { isValidEnhancedPassword } from '../../../utils/text/validation';
import { useLatestOnly } from '../../../utils/waiting/useLatestOnly';

export function useNewPassword() {
  const { t } = useTranslation();
  const begin = useLatestOnly();
  // Putting the params into state keeps those of the first render, so a later change of the
  // route's params doesn't alter what is sent.
  const [{ mode, dataObject, pendingRequestCode }] = useState(useParams('new-password-screen'));
  const [password, setPassword] = useState('');
  const [confirmation, setConfirmation] = useState('');
  const [isBusy, setIsBusy] = useState(false);

  async function save() {
    const isOpen = begin();
    const { type, mobile, email } = dataObject;
    setIsBusy(true);
    try {
      const { answer, isRepeated } = await sendSingleUse('password', () =>
        CHANGE_PASSWORD(mode, type, mobile, email, password, '', '', '', pendingRequestCode),
      );
      if (!isOpen()) return;
      const refusal = (answer && getErrorMessage(answer)) || t('error.defaultErrorMessage');
      // The page itself leads only forward, so each refusal also offers the way on.
      if (isTrue(answer?.success)) goTo(AUTH_NAV.newPasswordSuccessScreen);
      else if (answer && isRepeated)
        offerWayOn(t('updatePassword.may_have_worked', { refusal }), t('button.login_now'), () =>
          goTo(AUTH_NAV.signinScreen),
        );
      // The request may have run out, and only another code begins a new one.
      else if (answer)
        offerWayOn(refusal, t('forgotPassword.header'), () => goTo(AUTH_NAV.forgotPasswordScreen));
    } catch {
      // A throw leaves it open whether the password was changed, so this speaks of a missing
      // confirmation and not of a refusal.
      if (isOpen()) systemAlert('', t('error.no_confirmation'));
    }
    // Success, refusal and a throw all end here; only the early return above skips it.
    setIsBusy(false);
  }

  return {
    password,
    setPassword,
    confirmation,
    setConfirmation,
    canSave: isValidEnhancedPassword(password) && confirmation === password,
    isBusy,
    save,
  };
}
