import type { AdapterResponse } from '../../../api/mfpAdapterRequest';
import i18n from '../../../i18n/i18n';
import { type Reply, settleOnce } from '../../../services/settleOnce';
import { isTrue } from '../../../utils/isTrue';
import { forThisSignIn } from '../../../utils/waiting/currentSignIn';
import { pause } from '../../../utils/waiting/pause';
import { type EcashTransferStatus, getTransferRequestStatus, redeemAndTransferCredit } from '../api';

/** How long a transfer is followed through the casino's queue. */
const FOLLOWED_FOR = 59_000;
const ASK_AGAIN_AFTER = 2000;

/**
 * Follows a transfer until it has ended, and gives its last status, which may still name the queue. A refused question
 * tells nothing about the money, no more than one that got lost does.
 */
async function follow(transfer: Parameters<typeof getTransferRequestStatus>): Promise<EcashTransferStatus> {
  const isStillIn = forThisSignIn();
  const end = Date.now() + FOLLOWED_FOR;
  for (;;) {
    const status = await getTransferRequestStatus(...transfer);
    if (!isTrue(status.success)) throw new Error('The casino didn’t say what became of the transfer.');
    if (!isTrue(status.requestInQueue) || Date.now() >= end) return status;
    await pause(Number(status.requeryInterval) || ASK_AGAIN_AFTER);
    if (!isStillIn()) throw new Error('The member has signed out.');
  }
}

/** Where the member can look for a transfer of which nothing more is known here. */
export const openTransferText = (transactionId: string) =>
  `${i18n.t('ecash.unclearTransfer')}\n\n${i18n.t('reference_no')}: ${transactionId}`;

/** Asks for a registered transfer, and gives the status in which it has ended. */
export function moveCredit(transfer: Parameters<typeof redeemAndTransferCredit>) {
  const [, transactionId] = transfer;
  return settleOnce({
    key: `slot transfer ${transactionId}`,
    send: async (): Promise<Reply<EcashTransferStatus, AdapterResponse>> => {
      const answer = await redeemAndTransferCredit(...transfer);
      return isTrue(answer.success) ? { done: await follow(transfer) } : { refusal: answer };
    },
    lookUp: () => follow(transfer),
    notice: { title: i18n.t('ecash.alertTitle'), text: openTransferText(transactionId) },
  });
}
