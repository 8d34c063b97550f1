import { useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { useStore } from 'react-redux';
import { useAlert } from '../../../components/dialogs/AlertProvider';
import { useLostConnection } from '../../../components/dialogs/useLostConnection';
import { replaceWith } from '../../../navigation/goTo';
import { PROFILE_STACK_NAV } from '../../../navigation/routes';
import { CONFIRM_SIGN_IN } from '../../../services/account/accountTypes';
import { login } from '../../../services/account/session';
import type { RootState } from '../../../store/store';
import { CHANGE_PASSWORD_TYPE } from '../../../utils/credentials/changePasswordType';
import { isTrue } from '../../../utils/isTrue';
import { getErrorMessage } from '../../../utils/requests/errorMessage';
import { isValidEnhancedPassword } from '../../../utils/text/validation';
import { useLatestOnly } from '../../../utils/waiting/useLatestOnly';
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
  const lostPassword = useRef<string>(undefined);

  /**
   * The request whose answer was lost may have changed the password, which the next one then names wrongly as the
   * present one. A sign-in tells: the service knows the password before it asks back about the session here.
   */
  async function wasChangedBefore() {
    if (lostPassword.current !== passwords.new) return false;
    const { email, mobile } = store.getState().user.profile ?? {};
    const contact = email
      ? ({ type: 'email', email } as const)
      : ({ type: 'mobile', phone: mobile } as const);
    const answer = await login(store.dispatch, { ...contact, password: passwords.new });
    return isTrue(answer.success) || Number(answer.code) === CONFIRM_SIGN_IN;
  }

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
        profile?.sessionId ?? '',
      );
      const isChanged = isTrue(answer?.success) || (answer && (await wasChangedBefore()));
      if (!isCurrent()) return;
      if (isChanged) {
        setPasswords(NOTHING_TYPED);
        replaceWith(PROFILE_STACK_NAV.passwordUpdatedSuccessScreen, {
          mode: CHANGE_PASSWORD_TYPE.UPDATE,
          screen,
        });
      } else if (answer) {
        // With another new password in the form, the lost one may still be the present one.
        const isUnclear = lostPassword.current !== undefined && lostPassword.current !== passwords.new;
        showAlert(isUnclear ? t('updatePassword.password_unclear') : getErrorMessage(answer));
        lostPassword.current = undefined;
      }
    } catch (error) {
      if (!isCurrent()) return;
      lostPassword.current = passwords.new;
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
