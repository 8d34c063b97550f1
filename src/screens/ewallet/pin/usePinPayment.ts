import { useState } from 'react';
import { useLostConnection } from '../../../components/dialogs/useLostConnection';
import { systemAlert } from '../../../platform/systemAlert';
import { showFailureDialog } from '../../../services/failureDialog';
import {
  type EwalletResponse,
  ewalletErrorText,
  isDelivered,
  readReply,
} from '../../../services/wallet/client';
import { refreshPurses } from '../../../services/wallet/purses';
import { useAppDispatch } from '../../../store/hooks';
import { getErrorMessage } from '../../../utils/requests/errorMessage';
import { forThisSignIn } from '../../../utils/waiting/currentSignIn';
import { useLatestOnly } from '../../../utils/waiting/useLatestOnly';
import { GetTransactionByQR, GetTransactionByQRwithPIN } from '../api';
import { useReceipt } from '../receipt/useReceipt';

async function pay(code: string, pin: string) {
  const answer = await GetTransactionByQRwithPIN(code, pin);
  return readReply(answer, answer.item);
}

/** How a payment has ended, of which the code tells; nothing as long as it waits for its PIN. */
async function findPayment(code: string) {
  const answer = await GetTransactionByQR(code).catch(() => undefined);
  const payment = answer && isDelivered(answer) ? answer.item : undefined;
  return payment?.status === 'PENDING_PIN' ? undefined : payment;
}

function tellRefusal(refusal: EwalletResponse) {
  if (refusal.error) systemAlert('', ewalletErrorText(refusal.error));
  else showFailureDialog(getErrorMessage(refusal));
}

/** Completes the payment that a merchant has begun with the member's code. It can be sent again: a code pays once. */
export function usePinPayment(code: string) {
  const dispatch = useAppDispatch();
  const tellFailure = useLostConnection();
  const begin = useLatestOnly();
  const showReceipt = useReceipt();
  const [isBusy, setIsBusy] = useState(false);

  async function payWithPin(pin: string) {
    const isHere = begin();
    const isStillIn = forThisSignIn();
    setIsBusy(true);
    const reply = await pay(code, pin).catch((failure: unknown) => ({ failure }));
    // A refusal, too, may only mean that an earlier try has worked.
    const payment = 'done' in reply ? reply.done : isStillIn() && (await findPayment(code));
    if (payment && isStillIn()) {
      refreshPurses(dispatch, payment);
      showReceipt({ result: { item: payment } });
    } else if (isHere()) {
      if ('failure' in reply) tellFailure(reply.failure, () => payWithPin(pin));
      if ('refusal' in reply) tellRefusal(reply.refusal);
    }
    if (isHere()) setIsBusy(false);
  }

  return { isBusy, pay: payWithPin };
}
