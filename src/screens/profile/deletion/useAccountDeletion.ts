import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import type { AdapterResponse } from '../../../api/mfpAdapterRequest';
import { systemAlert } from '../../../platform/systemAlert';
import { deleteAccount, forgetMember } from '../../../services/account/deletion';
import { logout } from '../../../services/account/session';
import { store } from '../../../store/store';
import { forThisSignIn } from '../../../utils/waiting/currentSignIn';

/**
 * Deletes the member's account. Call it where it outlives the dialog: a guest may close that while the request
 * runs, and finds the answer on opening it again.
 */
export function useAccountDeletion() {
  const { t } = useTranslation();
  const [isOpen, setIsOpen] = useState(false);
  const [isBusy, setIsBusy] = useState(false);
  const [result, setResult] = useState<AdapterResponse>();

  async function confirm() {
    setIsBusy(true);
    const isStillThere = forThisSignIn();
    const answer = await deleteAccount();
    if (!isStillThere()) return setIsBusy(false);
    if (answer instanceof Error) {
      const message = t('auth.went_wrong');
      setResult({ success: false, msg: message, msgZH: message });
    } else if (answer) setResult(answer);
    else {
      setIsOpen(false);
      systemAlert('', t('profile.deletion_unclear'));
    }
    setIsBusy(false);
  }

  /** The account is gone: so is the member from this phone, with what was stored since. */
  async function leave() {
    setIsBusy(true);
    await forgetMember();
    await logout(store.dispatch);
  }

  return {
    open: () => setIsOpen(true),
    dialog: {
      visible: isOpen,
      modalToggle: setIsOpen,
      isLoading: isBusy,
      result,
      onPressConfirmDelete: confirm,
      onDeleteSuccess: leave,
      onDeleteFailed: () => setResult(undefined),
    },
  };
}
