/*
 * Runs the two steps that give a wallet its PIN: registering it with the one-time code, then
 * activating the wallet. confirm checks the entries, sends the PIN and passes on to activate; once
 * a PIN is registered, confirming it again only repeats the activation. After each wait the code
 * asks whether the same member is signed in or the run still counts, before it touches the store
 * or the page. Refusals, lost answers and other failures are told in different ways, because only
 * some of them allow another try with the same code.
 */
import { StackActions } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Keyboard } from 'react-native';
import { useAlert } from '../../../components/dialogs/AlertProvider';
import { useFailureAlert } from '../../../components/dialogs/useFailureAlert';
import { useLostConnection } from '../../../components/dialogs/useLostConnection';
import { PAYMENT_PIN } from '../../../constants/paymentPin';
import { goToFirst, navigationRef } from '../../../navigation/goTo';
import type { ParamsOf } from '../../../navigation/params';
import { showRefreshedProfile } from '../../../services/account/memberRecord';
import { sendSingleUse } from '../../../services/singleUse';
import { ACTIVATE_EWALLET, RegisterPaymentPIN } from '../../../services/wallet/activation';
import { ewalletErrorText, isDelivered } from '../../../services/wallet/client';
import { store } from '../../../store/store';
import { mayHaveArrived } from '../../../utils/requests/inVain';
import { forThisSignIn, guardThisSignIn } from '../../../utils/waiting/currentSignIn';
import { useInFront } from '../../../utils/waiting/useInFront';
import { useLatestOnly } from '../../../utils/waiting/useLatestOnly';

/** This page and the one that took the code. */
const WAY_TO_NEW_CODE = 2;

/** Registers the payment PIN that the member chooses with the code just typed, then activates the wallet. */
export function usePinSetUp({ otp }: ParamsOf<'secure-pin-screen'>) {
  const { t } = useTranslation();
  const showAlert = useAlert();
  const showFailure = useFailureAlert();
  const tellFailure = useLostConnection();
  const begin = useLatestOnly();
  const isInFront = useInFront();
  const [pin, setPin] = useState('');
  const [confirmation, setConfirmation] = useState('');
  const [isBusy, setIsBusy] = useState(false);
  /** The PIN that the wallet has taken. The code is used up by it, and would be refused a second time. */
  const registered = useRef<string>(undefined);

  // confirm passes its own isHere, so that both steps count as one run; a retry begins a new one.
  async function activate(isHere = begin()) {
    const isStillThere = forThisSignIn();
    setIsBusy(true);
    try {
      const answer = await ACTIVATE_EWALLET();
      // Comes before the store is touched, so that one member's profile can't land in the session
      // of the next.
      if (!isStillThere()) return;
      const isDone = isDelivered(answer) && !answer.error;
      const { profile } = store.getState().user;
      // The stored sessionId is laid over the answer, which may lack one. This happens before the
      // isHere check, so the store learns of the activation even when the page no longer counts.
      if (isDone && answer.result)
        showRefreshedProfile(store.dispatch, { ...answer.result, sessionId: profile?.sessionId });
      if (!isHere()) return;
      // On the way to the first page isBusy stays true, so the form can't be confirmed again while
      // it leaves.
      if (isDone) return isInFront() ? goToFirst() : setIsBusy(false);
      if (answer.error) showAlert(ewalletErrorText(answer.error));
      else showFailure(answer);
    } catch (error) {
      if (!isHere()) return;
      tellFailure(error, () => activate());
    }
    setIsBusy(false);
  }

  /** Another code is asked for on the page that a message leads back to. */
  const tellAndLeave = (message: string) =>
    showAlert(message, t('ok_text'), () => {
      if (isInFront()) navigationRef.dispatch(StackActions.pop(WAY_TO_NEW_CODE));
    });

  async function confirm() {
    Keyboard.dismiss();
    if (pin.length < PAYMENT_PIN.least) return showAlert(t('ewallet.pin_length'));
    if (pin !== confirmation) return showAlert(t('ewallet.pin_mismatch'));
    // The code is spent by now, so only the activation is repeated.
    if (registered.current === pin) return activate();
    const isHere = begin();
    // Taken before the request, to remember who is signed in while it is sent.
    const refuseNextMember = guardThisSignIn();
    setIsBusy(true);
    try {
      const { answer, isRepeated } = await sendSingleUse('payment PIN', () => RegisterPaymentPIN(pin, otp));
      if (isDelivered(answer) && !answer.error) {
        // Its result isn't used, so it stops the run by throwing. It must precede the activation,
        // which would otherwise be sent for whoever has signed in since.
        refuseNextMember();
        registered.current = pin;
        return activate(isHere);
      }
      if (!isHere()) return;
      // A refusal leads back to get another code. If an earlier try went unanswered, the message
      // adds that the PIN may already be set. Without an error text the member stays here.
      const refusal = answer.error && ewalletErrorText(answer.error);
      if (refusal === undefined) showFailure(answer, { header: t('auth.oops_text') });
      else tellAndLeave(isRepeated ? t('ewallet.pin_may_be_set', { refusal }) : refusal);
    } catch (error) {
      if (!isHere()) return;
      // The request may have reached the wallet, so this can't be told as a plain failure.
      if (mayHaveArrived(error)) showAlert(t('error.no_confirmation'));
      else showFailure(error, { header: t('auth.oops_text') });
    }
    setIsBusy(false);
  }

  return {
    pin,
    confirmation,
    // Keeps digits only: "24-68 02" becomes "246802".
    enterPin: (text: string) => setPin(text.replace(/\D/g, '')),
    enterConfirmation: (text: string) => setConfirmation(text.replace(/\D/g, '')),
    canConfirm: pin.length >= PAYMENT_PIN.least && confirmation.length >= PAYMENT_PIN.least,
    isBusy,
    confirm,
  };
}
