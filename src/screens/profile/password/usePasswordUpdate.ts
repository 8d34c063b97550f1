import { useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { useStore } from 'react-redux';
import { useAlert } from '../../../components/dialogs/AlertProvider';
import { useLostConnection } from '../../../components/dialogs/useLostConnection';
import { replaceWith } from '../../../navigation/goTo';
import { PROFILE_STACK_NAV } from '../../../navigation/routes';
import type { RootState } from '../../../store/store';
import { CHANGE_PASSWORD_TYPE } from '../../../utils/changePasswordType';
import { getErrorMessage } from '../../../utils/errorMessage';
import { isTrue } from '../../../utils/flags';
import { useLatestOnly } from '../../../utils/latestOnly';
import { isValidEnhancedPassword } from '../../../utils/validation';
import { CHANGE_PASSWORD } from '../../auth/api';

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
  const hasLostAnswer = useRef(false);

  async function update() {
    const isCurrent = begin();
    const { customerdetails, profile } = store.getState().user;
    setIsBusy(true);
    try {
      const answer = await CHANGE_PASSWORD(
        CHANGE_PASSWORD_TYPE.UPDATE,
        profile?.email ? 'email' : 'phone',
        (profile?.mobile ?? '').replaceAll('+', ''),
        profile?.email ?? '',
        passwords.new,
        customerdetails.oneid,
        passwords.old,
        String(profile?.sessionId ?? ''),
      );
      if (!isCurrent()) return;
      if (isTrue(answer?.success)) {
        setPasswords(NOTHING_TYPED);
        replaceWith(PROFILE_STACK_NAV.passwordUpdatedSuccessScreen, {
          mode: CHANGE_PASSWORD_TYPE.UPDATE,
          screen,
        });
      } else if (answer) {
        // The request whose answer was lost may have changed the password that this one names as the present one.
        showAlert(hasLostAnswer.current ? t('updatePassword.password_unclear') : getErrorMessage(answer));
        hasLostAnswer.current = false;
      }
    } catch (error) {
      if (!isCurrent()) return;
      hasLostAnswer.current = true;
      tellFailure(error, update);
    }
    setIsBusy(false);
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
