/*
 * Fetches a code when the page opens, gives its text to the page, and looks each second whether it
 * has to end. Its ways out go through `leave`, which closes the page once, and `invalidate` also
 * has the code cancelled first. The code and its end are kept in one state, so that the timer
 * starts with them.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { AppConfig } from '../../../config/appConfig';
import { useClosePage } from '../../../navigation/useClosePage';
import { useAwakeScreen } from '../../../platform/device/useAwakeScreen';
import { useLeavingForeground } from '../../../platform/device/useLeavingForeground';
import { getItem } from '../../../platform/storage/plainStorage';
import { systemAlert } from '../../../platform/systemAlert';
import { CancelCustomerQrCode, GetCustomerQr } from '../../../services/memberCodes';
import { isTrue } from '../../../utils/isTrue';
import { getErrorMessage } from '../../../utils/requests/errorMessage';
import { useLatestOnly } from '../../../utils/waiting/useLatestOnly';
import { useBrokenCall } from '../useBrokenCall';
import { useCashMember } from '../useCashMember';

/** The dealer gets a little longer than the code is said to hold. */
const GRACE_SECONDS = 30;

/** The code by which a dealer moves money for the member. The page closes with it. */
export function useTableCode() {
  const { t } = useTranslation();
  const { cardId } = useCashMember();
  const begin = useLatestOnly();
  const closePage = useClosePage();
  const tellBroken = useBrokenCall();
  const [code, setCode] = useState<{ text: string; endsAt: number }>();
  // Timer, app state and alert button can each want to close the page, and a second close could
  // hit the page beneath it.
  const hasLeft = useRef(false);

  function leave() {
    if (hasLeft.current) return;
    hasLeft.current = true;
    closePage();
  }

  function invalidate() {
    // This has to look at `hasLeft` before `leave` sets it. The request isn't waited for, so the
    // page closes even when cancelling fails, and without a code there is nothing to cancel.
    if (code && !hasLeft.current)
      CancelCustomerQrCode({ memberId: cardId, qrCode: code.text }).catch(() => {
        // It ends by itself soon.
      });
    leave();
  }

  const fetchCode = useEffectEvent(async () => {
    const isCurrent = begin();
    try {
      const answer = await GetCustomerQr(cardId);
      if (!isCurrent()) return;
      const { QRClkInCode: text, expiresIn } = answer;
      // For an `expiresIn` of '30' the end is (30 + 30) * 1000 = 60,000 ms from now, counted from
      // the arrival of the answer on the phone's own clock.
      if (isTrue(answer.success) && text)
        return setCode({ text, endsAt: Date.now() + (Number(expiresIn) + GRACE_SECONDS) * 1000 });
      const message = getErrorMessage(answer) || t('auth.went_wrong');
      systemAlert(t('auth.oops_text'), message, [{ text: t('ok_text'), onPress: leave }]);
    } catch (error) {
      if (isCurrent()) tellBroken(error, () => void fetchCode());
    }
  });
  useEffect(() => void fetchCode(), []);

  // As an effect event it sees the present `code` on each tick, without being a dependency that
  // would restart the timer.
  const checkCode = useEffectEvent(async () => {
    // Set by an earlier version of the app, it closes the page.
    const flag = await getItem(AppConfig.eCash.TABLEGAME).catch(() => null);
    if (flag === 'true') leave();
    else if (code && Date.now() >= code.endsAt) invalidate();
  });
  // Nothing is checked before there is a code. The timer goes when the code changes or the page
  // closes.
  useEffect(() => {
    if (!code) return;
    const timer = setInterval(checkCode, 1000);
    return () => clearInterval(timer);
  }, [code]);

  useAwakeScreen();
  // A code that was on show must not stay usable once the app is out of sight, so it is cancelled
  // and not just hidden.
  useLeavingForeground(invalidate);

  return code?.text;
}
