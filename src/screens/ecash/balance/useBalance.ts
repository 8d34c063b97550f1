import { useFocusEffect, useIsFocused } from '@react-navigation/native';
import { useCallback, useEffectEvent, useState } from 'react';
import { UPDATE_PROFILE_ECASH } from '../../../services/account/storeUpdates';
import { type EcashAccountEnquiry, GetAccountEnquiryService } from '../../../services/casino';
import { useRenewal } from '../../../services/renewal';
import { useAppDispatch } from '../../../store/hooks';
import { isTrue } from '../../../utils/isTrue';
import { useLatestOnly } from '../../../utils/waiting/useLatestOnly';
import { showRefusal } from '../showRefusal';
import { useBrokenCall } from '../useBrokenCall';
import { useCashMember } from '../useCashMember';

export type Balance = ReturnType<typeof readBalance>;
const readBalance = (answer: EcashAccountEnquiry) => ({
  ecash: Number(answer.ecashBalance) || 0,
  float: Number(answer.floatBalance) || 0,
  pendingVerification: Number(answer.amountPendingVerification) || 0,
  pendingRefund: Number(answer.amountPendingRefund) || 0,
  leastTopUp: Number(answer.minimumTransferAmount) || 0,
  mostTopUp: Number(answer.maximumTopupAmount) || 0,
});

type BalanceState = { status: 'loading' | 'refused' } | { status: 'ready'; balance: Balance };

/**
 * The member's balances, asked for whenever the page comes to the front: the steps that lead back to it move money, so
 * that earlier amounts no longer hold.
 */
export function useBalance() {
  const { cardId } = useCashMember();
  const dispatch = useAppDispatch();
  const begin = useLatestOnly();
  const tellBroken = useBrokenCall();
  const isInFront = useIsFocused();
  const [state, setState] = useState<BalanceState>({ status: 'loading' });

  const enquire = async () => {
    const isCurrent = begin();
    setState({ status: 'loading' });
    try {
      const answer = await GetAccountEnquiryService(cardId);
      if (!isCurrent()) return;
      if (!isTrue(answer.success)) {
        setState({ status: 'refused' });
        return showRefusal(answer);
      }
      if (answer.floatBalance === undefined) throw new Error('The answer holds no balance.');
      const balance = readBalance(answer);
      setState({ status: 'ready', balance });
      UPDATE_PROFILE_ECASH(dispatch, String(balance.ecash));
    } catch (error) {
      if (isCurrent()) tellBroken(error, () => void enquire());
    }
  };
  const enquireAnew = useEffectEvent(enquire);
  useFocusEffect(
    useCallback(() => {
      void enquireAnew();
      // What is still under way when another page opens is asked for again, and can fail unheard.
      return () => void begin();
    }, [begin]),
  );
  // Who left a transfer comes back to this page, and would take an old balance for a failed transfer.
  useRenewal(() => {
    if (isInFront) void enquire();
  });

  return { state, enquire };
}
