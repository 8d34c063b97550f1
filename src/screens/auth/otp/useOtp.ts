import { useEffect, useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Keyboard } from 'react-native';
import { useStore } from 'react-redux';
import { useAlert } from '../../../components/dialogs/AlertProvider';
import { goBack } from '../../../navigation/goTo';
import { forgetSentCode, renewSentCode } from '../../../services/account/sentCodes';
import { showFailureDialog } from '../../../services/failureDialog';
import { useAppDispatch } from '../../../store/hooks';
import type { RootState } from '../../../store/store';
import { useLatestOnly } from '../../../utils/waiting/useLatestOnly';
import type { OtpScreenParams } from '../params';
import { isPinAction, resendCode } from './resend';
import { useCountdowns } from './useCountdowns';
import { VERIFICATIONS } from './verifications';

const MAX_REFUSALS = 3;

export function useOtp(params: OtpScreenParams) {
  const { t } = useTranslation();
  const showAlert = useAlert();
  const store = useStore<RootState>();
  const dispatch = useAppDispatch();
  const beginCheck = useLatestOnly();
  const beginResend = useLatestOnly();
  const [code, setCode] = useState('');
  const [isVerifying, setIsVerifying] = useState(false);
  const [isResending, setIsResending] = useState(false);
  const refusals = useRef(0);

  const { seconds, start, stop } = useCountdowns((secondsLeft) => {
    // A code that is being checked was typed in time.
    if (secondsLeft < 1 && !isVerifying) leave(t('profile.otp_timeout'));
  });
  useEffect(() => start(params.otpExpiry, params.nextResend), [params, start]);

  function leave(message: string) {
    showAlert(message);
    stop();
    goBack();
  }

  function tellFailure() {
    if (params.action === '22') showFailureDialog();
    else showAlert(t('error.defaultErrorMessage'));
  }

  async function verify() {
    Keyboard.dismiss();
    const check = VERIFICATIONS[params.action];
    if (!check) return showAlert(t('error.defaultErrorMessage'));
    const isOpen = beginCheck();
    setIsVerifying(true);
    try {
      const refusal = await check({
        params,
        code,
        readUser: () => store.getState().user,
        dispatch,
        isOpen,
      });
      if (refusal === undefined) {
        void forgetSentCode();
        stop();
      } else if (isOpen()) {
        refusals.current += 1;
        if (refusals.current < MAX_REFUSALS) showAlert(refusal);
        else leave(refusal);
      }
    } catch {
      if (isOpen()) tellFailure();
    }
    setIsVerifying(false);
    setCode('');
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
    enterCode: (text: string) => setCode(text.replace(/\D/g, '').slice(0, 6)),
    seconds,
    isVerifying,
    isResending,
    verify,
    resend,
  };
}
