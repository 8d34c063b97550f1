/*
 * Registers the transfer as soon as the page mounts, and keeps the casino's answer in state for
 * the page to read. Until that answer comes, the limit is 0 and both ids are empty. A refusal is
 * shown and closes the page, while a thrown error goes to the broken-call alert, whose retry runs
 * the same registration again.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { useFailureAlert } from '../../../components/dialogs/useFailureAlert';
import { useClosePage } from '../../../navigation/useClosePage';
import { isTrue } from '../../../utils/isTrue';
import { useLatestOnly } from '../../../utils/waiting/useLatestOnly';
import { redemptionEnquiryAndRegistration } from '../api';
import type { ECashTopUpParams } from '../params';
import { useBrokenCall } from '../useBrokenCall';
import { useCashMember } from '../useCashMember';

/** Registers a transfer to a slot machine, which tells how much it may move. */
export function useTransferRegistration({ slotNumber, balanceType }: ECashTopUpParams) {
  const { cardId, customerName } = useCashMember();
  const begin = useLatestOnly();
  const closePage = useClosePage();
  const tellBroken = useBrokenCall();
  const showFailure = useFailureAlert();
  const [registration, setRegistration] = useState({ limit: 0, transactiontoken: '', trxid: '' });

  const register = useEffectEvent(async () => {
    const isCurrent = begin();
    try {
      const answer = await redemptionEnquiryAndRegistration(cardId, customerName, slotNumber, balanceType);
      // A call that is no longer the current one must neither fill the state nor close a page.
      if (!isCurrent()) return;
      if (isTrue(answer.success)) {
        // Thrown inside the try, so that a success without an id is told as a broken call and not
        // stored.
        if (!answer.trxid) throw new Error('The casino named no transfer.');
        // A missing limit becomes 0, since Number(undefined) is NaN.
        return setRegistration({
          limit: Number(answer.transferlimit) || 0,
          transactiontoken: String(answer.transactiontoken ?? ''),
          trxid: String(answer.trxid),
        });
      }
      showFailure(answer);
      closePage();
    } catch (error) {
      if (isCurrent()) tellBroken(error, () => void register());
    }
  });
  useEffect(() => void register(), []);

  return registration;
}
