import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Keyboard } from 'react-native';
import { showFailureDialog } from '../../../services/failureDialog';
import { CHANGE_PASSWORD_TYPE } from '../../../utils/credentials/changePasswordType';
import { isTrue } from '../../../utils/isTrue';
import { getErrorMessage } from '../../../utils/requests/errorMessage';
import { isValidEnhancedPassword } from '../../../utils/text/validation';
import { useLatestOnly } from '../../../utils/waiting/useLatestOnly';
import { CHANGE_PASSWORD } from '../api';

export function useForcedChange() {
  const { t } = useTranslation();
  const [password, setPassword] = useState('');
  const [isBusy, setIsBusy] = useState(false);
  const [hasChanged, setHasChanged] = useState(false);
  const begin = useLatestOnly();

  async function save() {
    Keyboard.dismiss();
    // The button acts a moment after the press, when the field may hold something else.
    if (!isValidEnhancedPassword(password)) return showFailureDialog(t('auth.invalid_password_format'));
    const isOpen = begin();
    setIsBusy(true);
    try {
      const answer = await CHANGE_PASSWORD(CHANGE_PASSWORD_TYPE.FORCE, '', '', '', password);
      // An ended session has its own message.
      if (!isOpen()) return;
      if (isTrue(answer?.success)) setHasChanged(true);
      else if (answer) showFailureDialog(getErrorMessage(answer));
    } catch {
      if (!isOpen()) return;
      showFailureDialog();
    }
    setIsBusy(false);
  }
  return { password, setPassword, isBusy, hasChanged, save };
}
