/*
 * Runs the code page: it keeps the typed code, counts refusals, and ties the countdowns to
 * checking and resending. A check is picked by the action in the params and answers with the words
 * of a refusal, or undefined when it is accepted. An accepted code stops the countdown, a refused
 * one is told and counted, and a thrown error leaves the code in the field for another try. The
 * page closes at the third refusal or when the code expires.
 */
import { useEffect, useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Keyboard } from 'react-native';
import { useStore } from 'react-redux';
import { useAlert } from '../../../components/dialogs/AlertProvider';
import { goTo } from '../../../navigation/goTo';
import { AUTH_NAV } from '../../../navigation/routes';
import { useClosePage } from '../../../navigation/useClosePage';
import { forgetSentCode, renewSentCode } from '../../../services/account/sentCodes';
import { retrieveMemberInfoAndCache } from '../../../services/account/session';
import { offerWayOn } from '../../../services/failureDialog';
import { sendSingleUse } from '../../../services/singleUse';
import { useAppDispatch } from '../../../store/hooks';
import type { RootState } from '../../../store/store';
import { forThisSignIn } from '../../../utils/waiting/currentSignIn';
import { useInFront } from '../../../utils/waiting/useInFront';
import { useLatestOnly } from '../../../utils/waiting/useLatestOnly';
import type { OtpScreenParams } from '../params';
import { isPinAction, resendCode } from './resend';
import { useCountdowns } from './useCountdowns';
import { MAY_HAVE_WORKED, VERIFICATIONS } from './verifications';

const MAX_REFUSALS = 3;

export function useOtp(params: OtpScreenParams) {
  const { t } = useTranslation();
  const showAlert = useAlert();
  const store = useStore<RootState>();
  const dispatch = useAppDispatch();
  const isInFront = useInFront();
  const closePage = useClosePage();
  // Checks and resends have separate guards, so asking for another code does not make a running
  // check outdated.
  const beginCheck = useLatestOnly();
  const beginResend = useLatestOnly();
  const [code, setCode] = useState('');
  const [isVerifying, setIsVerifying] = useState(false);
  const [isResending, setIsResending] = useState(false);
  // A ref, so that the count is current at once and causes no render. Another code does not set it
  // back.
  const refusals = useRef(0);

  // Ticks go on after zero until stop is called, so an expiry that was held back by a running
  // check or an absent member is caught by a later tick.
  const { seconds, start, stop } = useCountdowns((secondsLeft) => {
    // A code that is being checked was typed in time. Whoever is elsewhere hears of it on coming back.
    if (secondsLeft < 1 && !isVerifying && isInFront()) leave(t('profile.otp_timeout'));
  });
  useEffect(() => start(params.otpExpiry, params.nextResend), [params, start]);

  function leave(message: string) {
    showAlert(message);
    // Without this the next tick would find the code expired and leave a second time.
    stop();
    closePage();
  }

  function tellRefusal(refusal: string, isRepeated: boolean) {
    const { action } = params;
    refusals.current += 1;
    const mayHaveWorked = isRepeated && MAY_HAVE_WORKED[action];
    const words = mayHaveWorked ? t(mayHaveWorked, { refusal }) : refusal;
    // The profile is to show what the first try has led to.
    if (isRepeated) retrieveMemberInfoAndCache(dispatch).catch(() => undefined);
    // Comes before the sign-up branch, so the last refusal closes the page there too.
    if (refusals.current >= MAX_REFUSALS) leave(words);
    else if (isRepeated && action === '18')
      offerWayOn(words, t('button.login_now'), () => goTo(AUTH_NAV.signinScreen));
    else showAlert(words);
  }

  async function verify() {
    Keyboard.dismiss();
    const check = VERIFICATIONS[params.action];
    if (!check) return showAlert(t('error.defaultErrorMessage'));
    const isOpen = beginCheck();
    const isStillThere = forThisSignIn();
    // Reads the store at each call, so a check sees what changed while its request was under way.
    const readUser = () => store.getState().user;
    setIsVerifying(true);
    try {
      const { answer: refusal, isRepeated } = await sendSingleUse(`code ${params.action}`, () =>
        check({ params, code, readUser, dispatch, isInFront, isStillThere }),
      );
      // An empty string is a refusal without words, so only undefined may count as accepted.
      if (refusal === undefined) {
        void forgetSentCode();
        stop();
      } else if (isOpen()) tellRefusal(refusal, isRepeated);
      // Reached only after an answer. When the request throws, the digits stay for the next try.
      setCode('');
    } catch {
      if (isOpen()) showAlert(t('error.no_confirmation'));
    }
    setIsVerifying(false);
  }

  async function resend() {
    const isOpen = beginResend();
    setIsResending(true);
    try {
      const resent = await resendCode(params);
      if (!isOpen()) return;
      if (resent.refusal !== undefined) showAlert(resent.refusal);
      else {
        void renewSentCode(resent);
        start(resent.otpExpiry, resent.nextResend);
      }
    } catch {
      if (isOpen()) showAlert(t('error.defaultErrorMessage'));
    }
    if (isPinAction(params.action)) setCode('');
    setIsResending(false);
  }

  return {
    code,
    // Dropping other characters before the cut matters: "123 456" gives "123456", whereas cutting
    // first would lose the last digit.
    enterCode: (text: string) => setCode(text.replace(/\D/g, '').slice(0, 6)),
    seconds,
    isVerifying,
    isResending,
    verify,
    resend,
  };
}
