import type { AdapterResponse } from '../../../api/mfpAdapterRequest';
import { noteOpenPayment, type Payment, type Reply } from '../../../services/payments/openPayments';
import { payOnce } from '../../../services/payments/payOnce';
import { isTrue } from '../../../utils/isTrue';
import { askUntilAnswered } from '../../../utils/waiting/askUntilAnswered';
import { forThisSignIn } from '../../../utils/waiting/currentSignIn';
import { pause } from '../../../utils/waiting/pause';
import { type EcashTransferStatus, getTransferRequestStatus, redeemAndTransferCredit } from '../api';

/** How long a transfer is followed through the casino's queue. */
const FOLLOWED_FOR = 59_000;
const ASK_AGAIN_AFTER = 2000;

type Transfer = Parameters<typeof redeemAndTransferCredit>;

/** A refused question tells nothing about the money, no more than one that got lost does. */
async function askStatus(transfer: Transfer) {
  const status = await getTransferRequestStatus(...transfer);
  if (!isTrue(status.success)) throw new Error('The casino didn’t say what became of the transfer.');
  return status;
}

/** Follows a transfer until it has ended, and gives its last status, which may still name the queue. */
async function follow(transfer: Transfer, isStillIn: () => boolean) {
  const end = Date.now() + FOLLOWED_FOR;
  for (;;) {
    const status = await askUntilAnswered(() => askStatus(transfer), isStillIn);
    if (!status) throw new Error('Nobody knows what became of the transfer.');
    if (!isTrue(status.requestInQueue) || Date.now() >= end) return status;
    await pause(Number(status.requeryInterval) || ASK_AGAIN_AFTER);
  }
}

/**
 * Asks for a registered transfer, and gives the status in which it has ended. `onAsk` is called when it goes out, which
 * the member may have to agree to first.
 */
export async function moveCredit(payment: Payment, transfer: Transfer, onAsk: () => void) {
  const isStillIn = forThisSignIn();
  const reply = await payOnce({
    payment,
    async send(): Promise<Reply<EcashTransferStatus, AdapterResponse>> {
      onAsk();
      const answer = await redeemAndTransferCredit(...transfer).catch(() => undefined);
      return answer && !isTrue(answer.success)
        ? { refusal: answer }
        : { done: await follow(transfer, isStillIn) };
    },
  });
  // The member is told that it is still in the queue, and is asked before the same goes there again.
  if (reply && 'done' in reply && isTrue(reply.done.requestInQueue))
    await noteOpenPayment({ ...payment, isTold: true });
  return reply;
}
