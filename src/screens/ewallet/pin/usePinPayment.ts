import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { useLostConnection } from '../../../components/dialogs/useLostConnection';
import { endOnHomePage } from '../../../navigation/resetTabs';
import { HOME_STACK_NAV } from '../../../navigation/routes';
import { systemAlert } from '../../../platform/systemAlert';
import { showFailureDialog } from '../../../services/failureDialog';
import { settleOnce } from '../../../services/settleOnce';
import { ewalletErrorText, isDelivered, readReply } from '../../../services/wallet/client';
import { refreshPurses } from '../../../services/wallet/purses';
import { useAppDispatch } from '../../../store/hooks';
import { getErrorMessage } from '../../../utils/requests/errorMessage';
import { useLatestOnly } from '../../../utils/waiting/useLatestOnly';
import { GetTransactionByQR, GetTransactionByQRwithPIN } from '../api';
import { useHistoryHint } from '../history/useHistoryHint';

/** The payment that was made with a code; nothing while it waits for its PIN. */
async function findPayment(code: string) {
  const answer = await GetTransactionByQR(code);
  if (!isDelivered(answer) || answer.error) throw new Error('The wallet tells nothing of the payment');
  return answer.item?.status === 'PENDING_PIN' ? undefined : answer.item;
}

/** Completes the payment that a merchant has begun with the member's code. */
export function usePinPayment(code: string) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const tellFailure = useLostConnection();
  const hintAtHistory = useHistoryHint();
  const begin = useLatestOnly();
  const [isBusy, setIsBusy] = useState(false);

  async function pay(pin: string) {
    const isHere = begin();
    setIsBusy(true);
    const outcome = await settleOnce({
      key: `payment ${code}`,
      async send() {
        const answer = await GetTransactionByQRwithPIN(code, pin);
        return readReply(answer, answer.item);
      },
      lookUp: () => findPayment(code),
      notice: { text: t('ewallet.payment_unconfirmed') },
    });
    // Money has moved, so this is told even to a member who has left the page meanwhile.
    if (outcome.kind === 'done') {
      refreshPurses(dispatch, outcome.done);
      return endOnHomePage(HOME_STACK_NAV.ewalletReceiptScreen, { result: { item: outcome.done } });
    }
    if (outcome.kind === 'unclear') hintAtHistory('ewallet.payment_unconfirmed');
    if (!isHere()) return;
    setIsBusy(false);
    if (outcome.kind !== 'refused') return;
    const { failure } = outcome;
    if (failure instanceof Error) tellFailure(failure, () => pay(pin));
    else if (failure.error) systemAlert('', ewalletErrorText(failure.error));
    else showFailureDialog(getErrorMessage(failure));
  }

  return { isBusy, pay };
}
