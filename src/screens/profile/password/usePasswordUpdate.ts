/*
 * Holds the three passwords, says whether they can be sent, and sends them. `update` takes the
 * account's data from the store, sends the change through `sendSingleUse` and, before it acts on
 * the answer, asks whether the same sign-in still holds; after a success it also asks whether the
 * page is in front. A success empties the fields, while a refusal or a lost answer keeps them for
 * another try.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { useStore } from 'react-redux';
import { useAlert } from '../../../components/dialogs/AlertProvider';
import { replaceWith } from '../../../navigation/goTo';
import { PROFILE_STACK_NAV } from '../../../navigation/routes';
import { CHANGE_PASSWORD } from '../../../services/account/passwords';
import { sendSingleUse } from '../../../services/singleUse';
import type { RootState } from '../../../store/store';
import { CHANGE_PASSWORD_TYPE } from '../../../utils/credentials/changePasswordType';
import { isTrue } from '../../../utils/isTrue';
import { getErrorMessage } from '../../../utils/requests/errorMessage';
import { isValidEnhancedPassword } from '../../../utils/text/validation';
import { forThisSignIn } from '../../../utils/waiting/currentSignIn';
import { useInFront } from '../../../utils/waiting/useInFront';

const NOTHING_TYPED = { old: '', new: '', confirmation: '' };
/**
 * Applies to the old password; the new one has to pass `isValidEnhancedPassword` instead.
 */
const MIN_LENGTH = 8;

export type Passwords = typeof NOTHING_TYPED;

/** `screen` names the page that the member came from, for the one that confirms the change. */
export function usePasswordUpdate(screen?: string) {
  const { t } = useTranslation();
  const store = useStore<RootState>();
  const showAlert = useAlert();
  const isInFront = useInFront();
  const [passwords, setPasswords] = useState(NOTHING_TYPED);
  const [isBusy, setIsBusy] = useState(false);

  async function update() {
    // Taken before the request, so that it stands for the sign-in that began it.
    const isStillThere = forThisSignIn();
    const { customerdetails, profile } = store.getState().user;
    const { email = '', mobile = '', sessionId = '' } = profile ?? {};
    setIsBusy(true);
    try {
      // The arguments go by position, and the new password stands before the old one; swapped,
      // they would still compile. The mobile number loses its plus sign: '+60125550102' is sent as
      // '60125550102'.
      const { answer, isRepeated } = await sendSingleUse('password', () =>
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
      );
      if (!isStillThere()) return;
      // With no answer at all neither branch runs: no alert comes from here, and only the busy
      // state ends.
      if (isTrue(answer?.success)) {
        setPasswords(NOTHING_TYPED);
        const mode = CHANGE_PASSWORD_TYPE.UPDATE;
        if (isInFront()) replaceWith(PROFILE_STACK_NAV.passwordUpdatedSuccessScreen, { mode, screen });
        // Whoever has left the page must still know which password holds.
        else showAlert(t('profile.password_changed'));
      } else if (answer) {
        const refusal = getErrorMessage(answer);
        // If an earlier try succeeded but its answer was lost, the old password no longer holds
        // and the repeat is refused. The longer text tells the member of that possibility.
        showAlert(isRepeated ? t('updatePassword.may_have_worked', { refusal }) : refusal);
      }
    } catch {
      if (isStillThere()) showAlert(t('error.no_confirmation'));
    }
    setIsBusy(false);
  }

  return {
    passwords,
    // Builds on the latest state, not on the rendered one, so several entries before the next
    // render don't undo each other.
    enter: (field: keyof Passwords, text: string) => setPasswords((typed) => ({ ...typed, [field]: text })),
    canUpdate:
      isValidEnhancedPassword(passwords.new) &&
      passwords.old.length >= MIN_LENGTH &&
      passwords.confirmation === passwords.new,
    isBusy,
    update,
  };
}
