/*
 * Asks the wallet for a code by SMS or email and turns the answer into a refusal, a failure or the
 * opened code page. The caller passes in how the first two are shown, so screens with different
 * dialogs can share the request.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { goTo } from '../../../navigation/goTo';
import { PROFILE_STACK_NAV } from '../../../navigation/routes';
import { useCodePage } from '../../../services/account/useCodePage';
import { type PinAction, RequestOTP } from '../../../services/wallet/activation';
import { ewalletErrorText } from '../../../services/wallet/client';
import { isTrue } from '../../../utils/isTrue';
import { getErrorMessage } from '../../../utils/requests/errorMessage';
import { useLatestOnly } from '../../../utils/waiting/useLatestOnly';

const CHANNELS = { mobile: 'SMS', email: 'EMAIL' } as const;

type Timings = { nextResend?: number; otpExpiry?: number };

type Tell = {
  /** The wallet's own words. */
  refusal: (message: string) => void;
  /**
   * Gets a general text, or the account service's words if it threw an answer of its own.
   */
  failure: (message: string) => void;
};

/** Has the wallet send a code for the payment PIN, and opens the page that takes it. */
export function usePinCode(tell: Tell) {
  const { t } = useTranslation();
  const [isBusy, setIsBusy] = useState(false);
  const begin = useLatestOnly();
  const openCodePage = useCodePage();

  async function send(
    method: keyof typeof CHANNELS,
    destination: string,
    action: PinAction,
    timings?: Timings,
  ) {
    // Taken before the wait. An answer that is outdated by then returns early and leaves the busy
    // flag alone, as a later `send` may have set it.
    const isCurrent = begin();
    setIsBusy(true);
    try {
      const answer = await RequestOTP(CHANNELS[method], destination, action);
      if (!isCurrent()) return;
      // Checked before the success flag, so that the wallet's reason wins over the general text.
      if (answer.error) tell.refusal(ewalletErrorText(answer.error));
      else if (!isTrue(answer.isSuccessful)) tell.failure(t('auth.went_wrong'));
      else {
        const message = getErrorMessage(answer);
        openCodePage(message, () =>
          goTo(PROFILE_STACK_NAV.otpViewScreen, {
            type: action,
            action,
            otpSentTo: answer.item?.destination,
            otpSentPlatform: answer.item?.channel,
            message,
            ...timings,
          }),
        );
      }
    } catch (error) {
      if (!isCurrent()) return;
      // The check of the member's session fails with the account service's own answer.
      const words = error instanceof Error ? '' : getErrorMessage((error ?? {}) as { msg?: string });
      // A thrown `Error` leaves `words` empty, so its technical message is not shown and the
      // general text takes its place.
      tell.failure(words || t('auth.went_wrong'));
    }
    setIsBusy(false);
  }
  return { isBusy, send };
}
