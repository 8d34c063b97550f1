/*
 * Takes a new password from a member who has to replace theirs and sends it to the account
 * service. save() checks the format first, then begins a run with useLatestOnly, sends the change
 * through sendSingleUse, and asks isOpen() after the wait before it shows anything. Success sets
 * hasChanged and leaves the rest to the caller, while a refusal is shown and the member's record
 * is fetched again.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Keyboard } from 'react-native';
import { CHANGE_PASSWORD } from '../../../services/account/passwords';
import { retrieveMemberInfoAndCache } from '../../../services/account/session';
import { showFailureDialog } from '../../../services/failureDialog';
import { sendSingleUse } from '../../../services/singleUse';
import { useAppDispatch } from '../../../store/hooks';
import { CHANGE_PASSWORD_TYPE } from '../../../utils/credentials/changePasswordType';
import { isTrue } from '../../../utils/isTrue';
import { getErrorMessage } from '../../../utils/requests/errorMessage';
import { isValidEnhancedPassword } from '../../../utils/text/validation';
import { useLatestOnly } from '../../../utils/waiting/useLatestOnly';

export function useForcedChange() {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const [password, setPassword] = useState('');
  const [isBusy, setIsBusy] = useState(false);
  const [hasChanged, setHasChanged] = useState(false);
  const begin = useLatestOnly();

  async function save() {
    Keyboard.dismiss();
    // The button acts a moment after the press, when the field may hold something else.
    if (!isValidEnhancedPassword(password)) return showFailureDialog(t('auth.invalid_password_format'));
    // Begun only after the format check, so a rejected entry neither marks the hook busy nor
    // starts a run.
    const isOpen = begin();
    setIsBusy(true);
    try {
      const { answer, isRepeated } = await sendSingleUse('password', () =>
        CHANGE_PASSWORD(CHANGE_PASSWORD_TYPE.FORCE, '', '', '', password),
      );
      // An ended session has its own message.
      if (!isOpen()) return;
      if (isTrue(answer?.success)) setHasChanged(true);
      else if (answer) {
        const refusal = getErrorMessage(answer);
        showFailureDialog(isRepeated ? t('updatePassword.may_have_worked', { refusal }) : refusal);
        // Changed by the first try or elsewhere, perhaps: then nothing is owed any more, and this prompt closes.
        retrieveMemberInfoAndCache(dispatch).catch(() => undefined);
      }
    } catch {
      // No usable answer arrived, so the change may or may not have been made; the message is
      // about a missing confirmation, not a refusal.
      if (isOpen()) showFailureDialog(t('error.no_confirmation'));
    }
    setIsBusy(false);
  }
  return { password, setPassword, isBusy, hasChanged, save };
}
