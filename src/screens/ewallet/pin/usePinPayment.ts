import { useState } from 'react';
import { useLostConnection } from '../../../components/dialogs/useLostConnection';
import { endOnHomePage } from '../../../navigation/resetTabs';
import { HOME_STACK_NAV } from '../../../navigation/routes';
import { systemAlert } from '../../../platform/systemAlert';
import { showFailureDialog } from '../../../services/failureDialog';
import { ewalletErrorText, isDelivered, readReply } from '../../../services/wallet/client';
import { refreshPurses } from '../../../services/wallet/purses';
import { useAppDispatch } from '../../../store/hooks';
import { getErrorMessage } from '../../../utils/requests/errorMessage';
import { forThisSignIn } from '../../../utils/waiting/currentSignIn';
import { useLatestOnly } from '../../../utils/waiting/useLatestOnly';
import { GetTransactionByQR, GetTransactionByQRwithPIN } from '../api';

async function pay(code: string, pin: string) {
  const answer = await GetTransactionByQRwithPIN(code, pin);
  return readReply(answer, answer.item);
}

/** What became of a payment without an answer, of which the code tells. */
async function findPayment(code: string, failure: unknown) {
  const answer = await GetTransactionByQR(code);
  if (!isDelivered(answer) || !answer.item || answer.item.status === 'PENDING_PIN') throw failure;
  return { done: answer.item };
}

/** Completes the payment that a merchant has begun with the member's code. It can be sent again: a code pays once. */
export function usePinPayment(code: string) {
  const dispatch = useAppDispatch();
  const tellFailure = useLostConnection();
  const begin = useLatestOnly();
  const [isBusy, setIsBusy] = useState(false);

  async function payWithPin(pin: string) {
    const isHere = begin();
    const isStillIn = forThisSignIn();
    setIsBusy(true);
    try {
      const reply = await pay(code, pin).catch((failure) => findPayment(code, failure));
      // Money has moved, so this is told even to a member who has left the page meanwhile.
      if ('done' in reply && isStillIn()) {
        refreshPurses(dispatch, reply.done);
        return endOnHomePage(HOME_STACK_NAV.ewalletReceiptScreen, { result: { item: reply.done } });
      }
      if (isHere() && 'refusal' in reply) {
        const { error } = reply.refusal;
        if (error) systemAlert('', ewalletErrorText(error));
        else showFailureDialog(getErrorMessage(reply.refusal));
      }
    } catch (failure) {
      if (isHere()) tellFailure(failure, () => payWithPin(pin));
    }
    if (isHere()) setIsBusy(false);
  }

  return { isBusy, pay: payWithPin };
}
