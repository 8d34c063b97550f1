import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { useStore } from 'react-redux';
import { useAlert } from '../../../components/dialogs/AlertProvider';
import { useLostConnection } from '../../../components/dialogs/useLostConnection';
import { replaceWith } from '../../../navigation/goTo';
import { PROFILE_STACK_NAV } from '../../../navigation/routes';
import { CHANGE_PASSWORD } from '../../../services/account/passwords';
import { opensAccount, signInContact } from '../../../services/account/session';
import { settlePassword } from '../../../services/account/settlePassword';
import type { RootState } from '../../../store/store';
import { CHANGE_PASSWORD_TYPE } from '../../../utils/credentials/changePasswordType';
import { getErrorMessage } from '../../../utils/requests/errorMessage';
import { isValidEnhancedPassword } from '../../../utils/text/validation';
import { useLatestOnly } from '../../../utils/waiting/useLatestOnly';

const NOTHING_TYPED = { old: '', new: '', confirmation: '' };
const MIN_LENGTH = 8;

export type Passwords = typeof NOTHING_TYPED;

/** `screen` names the page that the member came from, for the one that confirms the change. */
export function usePasswordUpdate(screen?: string) {
  const { t } = useTranslation();
  const store = useStore<RootState>();
  const showAlert = useAlert();
  const tellFailure = useLostConnection();
  const begin = useLatestOnly();
  const [passwords, setPasswords] = useState(NOTHING_TYPED);
  const [isBusy, setIsBusy] = useState(false);

  async function update() {
    const isCurrent = begin();
    const { customerdetails, profile } = store.getState().user;
    const { email = '', mobile = '', sessionId = '' } = profile ?? {};
    setIsBusy(true);
    const outcome = await settlePassword({
      kind: 'updated',
      password: passwords.new,
      send: () =>
        CHANGE_PASSWORD(
          CHANGE_PASSWORD_TYPE.UPDATE,
          email ? 'email' : 'phone',
          mobile.replaceAll('+', ''),
          email,
          passwords.new,
          customerdetails.oneid,
          passwords.old,
          sessionId,
        ),
      holds: (sent) =>
        opensAccount({
          ...signInContact(profile),
          password: sent,
        }),
      // The member's last try may have worked: the present password is then named wrongly.
      checksRefusals: passwords.old !== passwords.new,
    });
    // Whoever has left the page must still know which password holds.
    const isHere = isCurrent();
    if (isHere) setIsBusy(false);
    if (outcome.kind === 'done') {
      if (outcome.done !== passwords.new) showAlert(t('updatePassword.earlier_password_holds'));
      else if (!isHere) showAlert(t('profile.password_changed'));
      if (!isHere) return;
      setPasswords(NOTHING_TYPED);
      replaceWith(PROFILE_STACK_NAV.passwordUpdatedSuccessScreen, {
        mode: CHANGE_PASSWORD_TYPE.UPDATE,
        screen,
      });
    } else if (outcome.kind === 'unclear') showAlert(t('updatePassword.password_unclear'));
    else if (outcome.kind === 'refused') {
      if (outcome.failure instanceof Error) tellFailure(outcome.failure, update);
      else if (outcome.failure) showAlert(getErrorMessage(outcome.failure));
    }
  }

  return {
    passwords,
    enter: (field: keyof Passwords, text: string) => setPasswords((typed) => ({ ...typed, [field]: text })),
    canUpdate:
      isValidEnhancedPassword(passwords.new) &&
      passwords.old.length >= MIN_LENGTH &&
      passwords.confirmation === passwords.new,
    isBusy,
    update,
  };
}
