import { StackActions } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Keyboard } from 'react-native';
import { useAlert } from '../../../components/dialogs/AlertProvider';
import { useFailureAlert } from '../../../components/dialogs/useFailureAlert';
import { useLostConnection } from '../../../components/dialogs/useLostConnection';
import { goToFirst, navigationRef } from '../../../navigation/goTo';
import type { ParamsOf } from '../../../navigation/params';
import { showRefreshedProfile } from '../../../services/account/memberRecord';
import { store } from '../../../store/store';
import { isTrue } from '../../../utils/isTrue';
import { forThisSignIn } from '../../../utils/waiting/currentSignIn';
import { useLatestOnly } from '../../../utils/waiting/useLatestOnly';
import { ACTIVATE_EWALLET } from '../../auth/api';
import { ewalletErrorText, RegisterPaymentPIN } from '../api';

const SHORTEST = 6;
/** This page and the one that took the code: another code is asked for on the page below them. */
const WAY_TO_NEW_CODE = 2;

/** Registers the payment PIN that the member chooses with the code just typed, then activates the wallet. */
export function usePinSetUp({ otp, action }: ParamsOf<'secure-pin-screen'>) {
  const { t } = useTranslation();
  const showAlert = useAlert();
  const showFailure = useFailureAlert();
  const tellFailure = useLostConnection();
  const begin = useLatestOnly();
  const [pin, setPin] = useState('');
  const [confirmation, setConfirmation] = useState('');
  const [isBusy, setIsBusy] = useState(false);
  /** The PIN whose registration got no answer, though it may have worked. */
  const unanswered = useRef<string>(undefined);
  /** The PIN that the wallet has taken. The code is used up by it, and would be refused a second time. */
  const registered = useRef<string>(undefined);

  async function activate() {
    const isCurrent = begin();
    const isStillThere = forThisSignIn();
    setIsBusy(true);
    try {
      const answer = await ACTIVATE_EWALLET();
      if (!isStillThere()) return;
      const isDone = isTrue(answer.isSuccessful) && !answer.error;
      const { profile } = store.getState().user;
      if (isDone && answer.result)
        showRefreshedProfile(store.dispatch, { ...answer.result, sessionId: profile?.sessionId });
      if (!isCurrent()) return;
      if (isDone) return goToFirst();
      if (answer.error) showAlert(ewalletErrorText(answer.error));
      else showFailure();
    } catch (error) {
      if (!isCurrent()) return;
      tellFailure(error, activate);
    }
    setIsBusy(false);
  }

  async function confirm() {
    Keyboard.dismiss();
    if (pin.length < SHORTEST) return showAlert(t('ewallet.pin_length'));
    if (pin !== confirmation) return showAlert(t('ewallet.pin_mismatch'));
    if (registered.current === pin) return activate();
    const isCurrent = begin();
    setIsBusy(true);
    try {
      const answer = await RegisterPaymentPIN(pin, otp);
      if (!isCurrent()) return;
      const { error } = answer;
      // A code works once: the refusal of the second try may mean that the first one has worked. Without a PIN the
      // wallet isn't activated; one that is to be reset has a PIN already, and tells nothing.
      const mayBeRegistered = action === 'SET_PIN' && unanswered.current === pin;
      if (isTrue(answer.isSuccessful) && (!error || mayBeRegistered)) {
        if (!error) registered.current = pin;
        return activate();
      }
      if (error)
        showAlert(ewalletErrorText(error), t('ok_text'), () =>
          navigationRef.dispatch(StackActions.pop(WAY_TO_NEW_CODE)),
        );
      else showFailure();
    } catch (error) {
      if (!isCurrent()) return;
      if (error instanceof Error) unanswered.current = pin;
      showFailure(error, { header: t('auth.oops_text') });
    }
    setIsBusy(false);
  }

  return {
    pin,
    confirmation,
    enterPin: (text: string) => setPin(text.replace(/\D/g, '')),
    enterConfirmation: (text: string) => setConfirmation(text.replace(/\D/g, '')),
    canConfirm: pin.length >= SHORTEST && confirmation.length >= SHORTEST,
    isBusy,
    confirm,
  };
}
