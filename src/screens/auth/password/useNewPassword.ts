import { useState } from 'react';
import { useAlert } from '../../../components/dialogs/AlertProvider';
import { goTo } from '../../../navigation/goTo';
import { AUTH_NAV } from '../../../navigation/routes';
import { useParams } from '../../../navigation/useParams';
import { showFailureDialog } from '../../../services/failureDialog';
import { isTrue } from '../../../utils/isTrue';
import { getErrorMessage } from '../../../utils/requests/errorMessage';
import { isValidEnhancedPassword } from '../../../utils/text/validation';
import { CHANGE_PASSWORD } from '../api';

export function useNewPassword() {
  const showAlert = useAlert();
  const [{ mode, dataObject, pendingRequestCode }] = useState(useParams('new-password-screen'));
  const [password, setPassword] = useState('');
  const [confirmation, setConfirmation] = useState('');
  const [isBusy, setIsBusy] = useState(false);

  async function save() {
    const { type, mobile, email } = dataObject;
    setIsBusy(true);
    try {
      const answer = await CHANGE_PASSWORD(
        mode,
        type,
        mobile,
        email,
        password,
        '',
        '',
        '',
        pendingRequestCode,
      );
      if (isTrue(answer?.success)) goTo(AUTH_NAV.newPasswordSuccessScreen);
      else if (answer) showAlert(getErrorMessage(answer));
    } catch {
      showFailureDialog();
    }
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
