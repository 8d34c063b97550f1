import { useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import type { AdapterResponse } from '../../../api/mfpAdapterRequest';
import { DELETE_PROFILE } from '../../../services/account/memberDetails';
import { logout } from '../../../services/account/session';
import { CredentialCache } from '../../../services/credentialCache';
import { putCurrencyInForce } from '../../../services/engine/currency';
import { hotelIdOf } from '../../../services/hotelSystem/memberGuest';
import { removeStoredKey } from '../../../services/hotelSystem/storedRoom';
import { store } from '../../../store/store';
import { isTrue } from '../../../utils/isTrue';
import { forThisSignIn } from '../../../utils/waiting/currentSignIn';

const presentMember = () => hotelIdOf(store.getState().user);

async function forgetMember(memberId: string) {
  // Its record, by which the key is found, goes with the rest.
  await removeStoredKey(memberId).catch(() => undefined);
  await CredentialCache.clear().catch(() => undefined);
}

/**
 * Deletes the member's account. Call it where it outlives the dialog: a guest may close that while the request
 * runs, and finds the answer on opening it again.
 */
export function useAccountDeletion() {
  const { t } = useTranslation();
  const [isOpen, setIsOpen] = useState(false);
  const [isBusy, setIsBusy] = useState(false);
  const [result, setResult] = useState<AdapterResponse>();
  const hasLostAnswer = useRef(false);

  async function confirm() {
    const isStillThere = forThisSignIn();
    const memberId = presentMember();
    const forget = () => forgetMember(memberId);
    setIsBusy(true);
    try {
      // When an answer was lost, an ended session tells that the account went with that request. The sign-in
      // screen, which opens at once then, must not find the member any more.
      const answer = await DELETE_PROFILE(hasLostAnswer.current ? forget : undefined);
      const isNobodyElse = isStillThere() || !store.getState().user.loggedIn;
      if (isTrue(answer.success) && isNobodyElse) await forget();
      setResult(answer);
    } catch {
      hasLostAnswer.current = true;
      const message = t('auth.went_wrong');
      setResult({ success: false, msg: message, msgZH: message });
    }
    setIsBusy(false);
  }

  /** The account is gone: so is the member from this phone. */
  async function leave() {
    setIsBusy(true);
    await forgetMember(presentMember());
    await logout(store.dispatch);
    putCurrencyInForce(store.dispatch);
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
