/*
 * Handles a press on the e-cash top-up. The stored eCash flag decides first: active starts a
 * verification request, isPrompt alone shows a message, and neither does nothing. The answer to
 * the request then either opens the balance screen or raises an alert, provided that the request
 * is still the latest and the screen is in front.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { useAlert } from '../../../components/dialogs/AlertProvider';
import { goTo } from '../../../navigation/goTo';
import { PROFILE_STACK_NAV } from '../../../navigation/routes';
import { systemAlert } from '../../../platform/systemAlert';
import { GetVerificationService } from '../../../services/casino';
import { showFailureDialog } from '../../../services/failureDialog';
import { useAppSelector } from '../../../store/hooks';
import { isTrue } from '../../../utils/isTrue';
import { getErrorMessage } from '../../../utils/requests/errorMessage';
import { useInFront } from '../../../utils/waiting/useInFront';
import { useLatestOnly } from '../../../utils/waiting/useLatestOnly';

/** The way into the casino's e-cash account, which the casino may bar. */
export function useEcashAccount() {
  const { t } = useTranslation();
  const showAlert = useAlert();
  const begin = useLatestOnly();
  const isInFront = useInFront();
  const [isBusy, setIsBusy] = useState(false);
  const flag = useAppSelector(({ home }) => home.apiStatus?.eCash);
  const memberId = useAppSelector(({ user }) => user.memberid);

  async function verifyAndOpen() {
    const isCurrent = begin();
    setIsBusy(true);
    try {
      const answer = await GetVerificationService(String(memberId ?? ''));
      // Without this check a late answer could navigate or raise an alert over another screen.
      if (!isCurrent() || !isInFront()) return;
      const isAdmitted = isTrue(answer.success) && !isTrue(answer.isBarred);
      if (isAdmitted) goTo(PROFILE_STACK_NAV.ecashBalanceScreen);
      const message = getErrorMessage(answer);
      // A refusal is announced even without a message, and a message is shown even when the member
      // is admitted.
      if (message || !isAdmitted) showAlert(message);
    } catch {
      if (isCurrent() && isInFront()) showFailureDialog();
    } finally {
      // An older request must not stop the spinner of a newer one.
      if (isCurrent()) setIsBusy(false);
    }
  }

  function open() {
    // Active is tested first, so it wins when both flags are set.
    if (isTrue(flag?.active)) void verifyAndOpen();
    else if (isTrue(flag?.isPrompt)) systemAlert(t('alert_error_text'), getErrorMessage(flag ?? {}));
  }

  return { isBusy, isOffered: isTrue(flag?.active) || isTrue(flag?.isPrompt), open };
}
