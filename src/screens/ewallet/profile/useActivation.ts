/*
 * Runs the requests behind the profile page: it loads the member when the page opens and, on
 * accepting, saves the form, asks for the activation and moves on to the contact page. `load`,
 * `activate` and `accept` share one `begin`, so starting any of them outdates the run before it.
 * An outdated run stops after its wait without touching the page, and the current one clears the
 * busy flag.
 */
import { useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Keyboard } from 'react-native';
import { useLostConnection } from '../../../components/dialogs/useLostConnection';
import { AppConfig } from '../../../config/appConfig';
import { goTo } from '../../../navigation/goTo';
import { HOME_STACK_NAV } from '../../../navigation/routes';
import type { DetailsForm } from '../../../personalDetails/useDetailsForm';
import { setItem } from '../../../platform/storage/plainStorage';
import { systemAlert } from '../../../platform/systemAlert';
import { showRefreshedProfile } from '../../../services/account/memberRecord';
import { retrieveMemberInfo } from '../../../services/account/session';
import { AppAnalytics } from '../../../services/analytics';
import { PRE_ACTIVATE_EWALLET } from '../../../services/wallet/activation';
import { store } from '../../../store/store';
import { isTrue } from '../../../utils/isTrue';
import { getErrorMessage } from '../../../utils/requests/errorMessage';
import { useInFront } from '../../../utils/waiting/useInFront';
import { useLatestOnly } from '../../../utils/waiting/useLatestOnly';

const { activeEwallet } = AppConfig.otpActionTypes;

/** Shows the member's details as the account holds them now, and begins the activation of the wallet with them. */
export function useActivation(form: DetailsForm) {
  const { t } = useTranslation();
  const tellFailure = useLostConnection();
  const begin = useLatestOnly();
  const isInFront = useInFront();
  // Starts as true because the load begins in an effect, after the first render. With false, the
  // page would look ready for a moment.
  const [isBusy, setIsBusy] = useState(true);

  // The general text stands in when the answer brings no message, so the alert isn't left empty.
  const tellRefusal = (answer: { msg?: string; msgZH?: string }) =>
    systemAlert('', getErrorMessage(answer) || t('auth.went_wrong'));

  async function load() {
    const isCurrent = begin();
    setIsBusy(true);
    try {
      const answer = await retrieveMemberInfo();
      // Returns without clearing the busy flag, which now belongs to the newer run.
      if (!isCurrent()) return;
      // Success alone isn't enough: without a `result` there is nothing to show, and the answer is
      // told like a refusal.
      if (isTrue(answer.success) && answer.result) showRefreshedProfile(store.dispatch, answer.result);
      else tellRefusal(answer);
    } catch (error) {
      if (!isCurrent()) return;
      tellFailure(error, load);
    }
    setIsBusy(false);
  }
  // biome-ignore lint/correctness/useExhaustiveDependencies: once, when the screen opens
  useEffect(() => void load(), []);

  async function activate() {
    // Outdates the run of `accept` that called it. That does no harm, as `accept` has nothing left
    // to do after this call, and it lets a retry start here without saving again.
    const isCurrent = begin();
    setIsBusy(true);
    void AppAnalytics.currentInstance.trackEvent('ORG Click preActivate eWallet');
    try {
      // Read at the time of the call, so it reflects what saving the form has put in the store.
      const { profile } = store.getState().user;
      const answer = await PRE_ACTIVATE_EWALLET(profile?.sessionId ?? '');
      if (!isCurrent()) return;
      if (!isTrue(answer.success)) tellRefusal(answer);
      // Nothing has changed for whoever has gone elsewhere: "ACCEPT" leads on when they are back.
      else if (isInFront()) await chooseContact(answer);
    } catch (error) {
      if (!isCurrent()) return;
      tellFailure(error, activate);
    }
    setIsBusy(false);
  }

  /** A wallet needs a card. A member without one first links the card that was just prepared. */
  async function chooseContact(answer: Awaited<ReturnType<typeof PRE_ACTIVATE_EWALLET>>) {
    // A missing `result` leaves these undefined, which leads to linking a card below.
    const { cardLinked, email, mobile, cardId } = answer.result ?? {};
    const message = getErrorMessage(answer);
    // Takes a flag as well as a count. 1 and '2' pass as numbers above zero, while 0 fails, and so
    // does undefined, because NaN > 0 is false.
    if (isTrue(cardLinked) || Number(cardLinked) > 0) {
      const action = 'preActivate';
      return goTo(HOME_STACK_NAV.contactAuth, {
        actionType: activeEwallet,
        action,
        message,
        email,
        mobile,
        cardId,
      });
    }
    // Awaited so that the flag is written before the next page opens. A storage error is
    // swallowed, since it shouldn't keep the member from going on.
    await setItem('flagPreActivate', 'true').catch(() => undefined);
    const ic = store.getState().user.profile?.nricPassport;
    goTo(HOME_STACK_NAV.contactAuth, { action: 'linkCards', message, ic, email, mobile });
  }

  return {
    isBusy,
    /** Waits until every detail on the page is saved, and activates the wallet with them. */
    async accept() {
      const isCurrent = begin();
      // The wait starts while the field still has focus, and dismissing the keyboard then takes
      // that focus away. The promise is awaited after the loader is shown, so the page is covered
      // while it saves.
      const saved = form.waitUntilSaved();
      Keyboard.dismiss();
      setIsBusy(true);
      const isSaved = await saved;
      if (!isCurrent()) return;
      // When something couldn't be saved, the page is just freed again and no activation is asked
      // for. Otherwise `activate` clears the busy flag itself.
      if (isSaved) await activate();
      else setIsBusy(false);
    },
  };
}
