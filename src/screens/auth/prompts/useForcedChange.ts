import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Keyboard } from 'react-native';
import { showFailureDialog } from '../../../services/failureDialog';
import { CHANGE_PASSWORD_TYPE } from '../../../utils/changePasswordType';
import { getErrorMessage } from '../../../utils/errorMessage';
import { isTrue } from '../../../utils/flags';
import { isValidEnhancedPassword } from '../../../utils/validation';
import { CHANGE_PASSWORD } from '../api';

export function useForcedChange() {
  const { t } = useTranslation();
  const [password, setPassword] = useState('');
  const [isBusy, setIsBusy] = useState(false);
  const [hasChanged, setHasChanged] = useState(false);

  async function save() {
    Keyboard.dismiss();
    // The button acts a moment after the press, when the field may hold something else.
    if (!isValidEnhancedPassword(password)) return showFailureDialog(t('auth.invalid_password_format'));
    setIsBusy(true);
    try {
      const answer = await CHANGE_PASSWORD(CHANGE_PASSWORD_TYPE.FORCE, '', '', '', password);
      if (isTrue(answer?.success)) setHasChanged(true);
      else if (answer) showFailureDialog(getErrorMessage(answer));
    } catch {
      showFailureDialog();
    }
    setIsBusy(false);
  }
  return { password, setPassword, isBusy, hasChanged, save };
}
