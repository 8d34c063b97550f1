import { useState } from 'react';
import type { AdapterResponse } from '../../api/mfpAdapterRequest';
import i18n from '../../i18n/i18n';
import { isTrue } from '../../utils/isTrue';
import { getErrorMessage } from '../../utils/requests/errorMessage';
import { useLatestOnly } from '../../utils/waiting/useLatestOnly';
import { offerWayOn } from '../failureDialog';
import type { OtpRequestResult } from './oneTimePasswords';
import { askForCode, timeLeft } from './sentCodes';
import { useCodePage } from './useCodePage';

/** Only the words tell why another code is refused. An earlier one doesn't help when the contact is taken. */
const SAYS_TO_WAIT = /wait|later|second|minute|等|稍|秒|分钟/i;

type CodeRequest = {
  /** What the code is for, and where it goes. */
  action: string;
  contact: string;
  send: () => Promise<AdapterResponse<OtpRequestResult>>;
  /** Opens the page that takes the code. */
  openPage: (sent: OtpRequestResult | undefined, message: string) => void;
  /** `message` is the service's own, which may be empty. */
  tellRefusal: (message: string) => void;
  tellFailure: (error: unknown) => void;
};

/** Has a one-time code sent and opens the page that takes it. A refusal that says to wait leads there too, while an earlier code is good. */
export function useCodeRequest() {
  const [isBusy, setIsBusy] = useState(false);
  const begin = useLatestOnly();
  const openCodePage = useCodePage();

  async function requestCode({ action, contact, send, openPage, tellRefusal, tellFailure }: CodeRequest) {
    const isCurrent = begin();
    setIsBusy(true);
    try {
      const { answer, earlier } = await askForCode(action, contact, send);
      if (!isCurrent()) return;
      const message = getErrorMessage(answer);
      if (isTrue(answer.success)) openCodePage(message, () => openPage(answer.result, message));
      else if (earlier && SAYS_TO_WAIT.test(message))
        offerWayOn(message, i18n.t('otp.enterOtp'), () => openPage({ otpExpiry: timeLeft(earlier) }, ''));
      else tellRefusal(message);
    } catch (error) {
      if (!isCurrent()) return;
      tellFailure(error);
    }
    setIsBusy(false);
  }

  return { isBusy, requestCode };
}
