import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { goTo } from '../../../navigation/goTo';
import { AUTH_NAV } from '../../../navigation/routes';
import { useParams } from '../../../navigation/useParams';
import { systemAlert } from '../../../platform/systemAlert';
import { CHANGE_PASSWORD } from '../../../services/account/passwords';
import { opensAccount, signInContact } from '../../../services/account/session';
import { settlePassword } from '../../../services/account/settlePassword';
import { showFailureDialog } from '../../../services/failureDialog';
import { getErrorMessage } from '../../../utils/requests/errorMessage';
import { isValidEnhancedPassword } from '../../../utils/text/validation';
import { useLatestOnly } from '../../../utils/waiting/useLatestOnly';

export function useNewPassword() {
  const { t } = useTranslation();
  const begin = useLatestOnly();
  const [{ mode, dataObject, pendingRequestCode }] = useState(useParams('new-password-screen'));
  const [password, setPassword] = useState('');
  const [confirmation, setConfirmation] = useState('');
  const [isBusy, setIsBusy] = useState(false);

  /** The page itself leads only forward, so each message also offers the way on. */
  const showMessage = (message: string, wayOn: string, leave: () => void) =>
    systemAlert('', message, [
      { text: t('button.close_text'), style: 'cancel' },
      { text: wayOn, onPress: leave },
    ]);
  const signIn = () => goTo(AUTH_NAV.signinScreen);

  async function save() {
    const isOpen = begin();
    const { type, mobile, email } = dataObject;
    setIsBusy(true);
    const outcome = await settlePassword({
      kind: `reset ${pendingRequestCode}`,
      password,
      send: () => CHANGE_PASSWORD(mode, type, mobile, email, password, '', '', '', pendingRequestCode),
      holds: (sent) =>
        opensAccount({
          ...signInContact({ mobile, email: type === 'email' ? email : '' }),
          password: sent,
        }),
    });
    if (!isOpen()) return;
    setIsBusy(false);
    if (outcome.kind === 'done') {
      if (outcome.done === password) return goTo(AUTH_NAV.newPasswordSuccessScreen);
      return systemAlert('', t('updatePassword.earlier_password_holds'), [
        { text: t('button.login_now'), onPress: signIn },
      ]);
    }
    if (outcome.kind === 'unclear')
      return showMessage(t('updatePassword.password_unclear'), t('button.login_now'), signIn);
    if (outcome.kind !== 'refused' || !outcome.failure) return;
    if (outcome.failure instanceof Error) return showFailureDialog();
    // The request may have run out, and only another code begins a new one.
    showMessage(
      getErrorMessage(outcome.failure) || t('error.defaultErrorMessage'),
      t('forgotPassword.header'),
      () => goTo(AUTH_NAV.forgotPasswordScreen),
    );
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
