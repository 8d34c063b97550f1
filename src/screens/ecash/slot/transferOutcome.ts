import { isTrue } from '../../../utils/isTrue';
import type { EcashTransferStatus } from '../api';

/** What the last known status of a transfer means for its page. */
export function transferOutcome({ status, requestInQueue }: EcashTransferStatus) {
  if (isTrue(requestInQueue))
    return { isMoved: false, label: 'ecash.inQueueStatus', message: 'ecash.inQueueMessage' } as const;
  const code = Number(status);
  return {
    isMoved: code === 1,
    label: code === 1 || code === 2 ? 'ecash.trxStatusSuccessful' : 'ecash.trxStatusUnsuccessful',
    message: code === 1 ? 'ecash.succesfull_message_summary' : 'ecash.unsuccesful_message_summary',
  } as const;
}
