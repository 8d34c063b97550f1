/*
 * Fetches a member code, counts it down each second and cancels it when it ends. State drives what
 * the page shows, while a ref holds the code that still has to be cancelled. Expiry, leaving the
 * front and closing the page all meet in `cancelCode`.
 */
import { useCallback, useEffect, useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { goBack } from '../../../navigation/goTo';
import { brightness } from '../../../platform/device/brightness';
import { useLeavingForeground } from '../../../platform/device/useLeavingForeground';
import { systemAlert } from '../../../platform/systemAlert';
import { CancelCustomerQrCode, GetCustomerQr } from '../../../services/memberCodes';
import { timeLeftUntil } from '../../../utils/dates/timeLeft';
import { isTrue } from '../../../utils/isTrue';
import { getErrorMessage } from '../../../utils/requests/errorMessage';
import { useLatestOnly } from '../../../utils/waiting/useLatestOnly';
import type { MemberCodeParams } from '../params';

type Code = { payload: string; endsAt: number };

/**
 * A code that lets the resort's desks and machines know the member. It ends with its time, when the app leaves the
 * front, and with the page.
 */
export function useQrCode({ memberid, brightness: formerLevel }: MemberCodeParams) {
  const { t } = useTranslation();
  const begin = useLatestOnly();
  const [status, setStatus] = useState<'loading' | 'failed' | 'valid' | 'expired'>('loading');
  const [code, setCode] = useState<Code>();
  const [timeLeft, setTimeLeft] = useState('');
  // Emptied on cancelling, unlike `code`, whose payload stays available to the page after expiry.
  const validCode = useRef<string>(undefined);

  const cancelCode = useCallback(() => {
    const qrCode = validCode.current;
    if (!qrCode) return;
    // Cleared before the request goes out, so expiry followed by closing the page cancels the code
    // once.
    validCode.current = undefined;
    CancelCustomerQrCode({ memberId: memberid, qrCode }).catch(() => {
      // It ends by itself soon.
    });
  }, [memberid]);

  const expire = useCallback(() => {
    // Without a valid code the status stays as it is, so leaving the app during loading or after a
    // failure doesn't turn it into 'expired'.
    if (!validCode.current) return;
    cancelCode();
    setTimeLeft('');
    setStatus('expired');
  }, [cancelCode]);

  const giveLightBack = useCallback(() => {
    // No former level means that this hook hasn't raised the brightness either.
    if (formerLevel !== undefined) brightness.giveBack(formerLevel).catch(() => undefined);
  }, [formerLevel]);

  const fetchCode = useCallback(async () => {
    const isCurrent = begin();
    setStatus('loading');
    try {
      const answer = await GetCustomerQr(memberid);
      if (!isCurrent()) return;
      const { QRClkInCode: payload, expiresIn } = answer;
      if (isTrue(answer.success) && payload) {
        validCode.current = payload;
        if (formerLevel !== undefined) brightness.set(1).catch(() => undefined);
        // The lifetime comes in seconds: 120 gives an end 120,000 milliseconds from now.
        setCode({ payload, endsAt: Date.now() + Number(expiresIn) * 1000 });
        setStatus('valid');
      } else {
        const message = getErrorMessage(answer) || t('auth.went_wrong');
        // The status stays 'loading' behind the alert, whose button leaves the page.
        systemAlert(t('auth.oops_text'), message, [{ text: t('ok_text'), onPress: goBack }]);
      }
    } catch {
      if (isCurrent()) setStatus('failed');
    }
  }, [memberid, formerLevel, begin, t]);

  useEffect(() => void fetchCode(), [fetchCode]);

  useEffect(() => {
    // The timer runs for a valid code alone, and a change of code or status replaces it.
    if (!code || status !== 'valid') return;
    const timer = setInterval(() => {
      const left = timeLeftUntil(code.endsAt);
      if (left) setTimeLeft(left);
      else expire();
    }, 1000);
    return () => clearInterval(timer);
  }, [code, status, expire]);

  useLeavingForeground(() => {
    expire();
    giveLightBack();
  });

  // Also runs when the member id changes, and the old `cancelCode` then still cancels under the
  // old id.
  useEffect(
    () => () => {
      cancelCode();
      giveLightBack();
    },
    [cancelCode, giveLightBack],
  );

  return { status, payload: code?.payload, timeLeft, fetchCode };
}
