import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Keyboard } from 'react-native';
import { CHANGE_PASSWORD } from '../../../services/account/passwords';
import {
  opensAccount,
  retrieveMemberInfo,
  retrieveMemberInfoAndCache,
  signInContact,
} from '../../../services/account/session';
import { settlePassword } from '../../../services/account/settlePassword';
import { showFailureDialog } from '../../../services/failureDialog';
import { useAppDispatch } from '../../../store/hooks';
import { store } from '../../../store/store';
import { CHANGE_PASSWORD_TYPE } from '../../../utils/credentials/changePasswordType';
import { isTrue } from '../../../utils/isTrue';
import { getErrorMessage } from '../../../utils/requests/errorMessage';
import { isValidEnhancedPassword } from '../../../utils/text/validation';
import { useLatestOnly } from '../../../utils/waiting/useLatestOnly';
import { isPasswordOwed } from './promptQueue';

/** The change takes what the member's record owes, so the record tells whether it was made. */
async function isStillOwed() {
  const { success, result } = await retrieveMemberInfo();
  if (!isTrue(success) || !result) throw new Error('Nothing is known of the member.');
  return isPasswordOwed(result.pwForceChanged ?? result.pwChangeStatus);
}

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
    const isOpen = begin();
    const contact = signInContact(store.getState().user.profile);
    setIsBusy(true);
    const outcome = await settlePassword({
      kind: 'forced',
      password,
      send: () => CHANGE_PASSWORD(CHANGE_PASSWORD_TYPE.FORCE, '', '', '', password),
      holds: async (sent) => !(await isStillOwed()) && (await opensAccount({ ...contact, password: sent })),
    });
    // An ended session has its own message.
    if (!isOpen()) return;
    setIsBusy(false);
    if (outcome.kind === 'done') {
      if (outcome.done !== password) showFailureDialog(t('updatePassword.earlier_password_holds'));
      return setHasChanged(true);
    }
    if (outcome.kind === 'unclear') return showFailureDialog();
    if (outcome.kind !== 'refused' || !outcome.failure) return;
    if (outcome.failure instanceof Error) return showFailureDialog();
    showFailureDialog(getErrorMessage(outcome.failure));
    // Changed elsewhere meanwhile, perhaps: then nothing is owed any more, and this prompt closes.
    retrieveMemberInfoAndCache(dispatch).catch(() => undefined);
  }
  return { password, setPassword, isBusy, hasChanged, save };
}
