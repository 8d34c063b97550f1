import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffectEvent, useState } from 'react';
import { UPDATE_PROFILE_ECASH } from '../../../services/account/storeUpdates';
import { useAppDispatch } from '../../../store/hooks';
import { isTrue } from '../../../utils/flags';
import { useLatestOnly } from '../../../utils/latestOnly';
import { type EcashAccountEnquiry, GetAccountEnquiryService } from '../api';
import { showRefusal } from '../showRefusal';
import { useBrokenCall } from '../useBrokenCall';
import { useCashMember } from '../useCashMember';

const readBalance = (answer: EcashAccountEnquiry) => ({
  ecash: Number(answer.ecashBalance) || 0,
  float: Number(answer.floatBalance) || 0,
  pendingVerification: Number(answer.amountPendingVerification) || 0,
  pendingRefund: Number(answer.amountPendingRefund) || 0,
  leastTopUp: Number(answer.minimumTransferAmount) || 0,
  mostTopUp: Number(answer.maximumTopupAmount) || 0,
});

/** The member's balances, asked for whenever the page comes to the front: the steps that lead back to it move money. */
export function useBalance() {
  const { cardId } = useCashMember();
  const dispatch = useAppDispatch();
  const begin = useLatestOnly();
  const tellBroken = useBrokenCall();
  const [isLoading, setIsLoading] = useState(true);
  const [balance, setBalance] = useState(() => readBalance({}));
  const [isLimitReached, setIsLimitReached] = useState(false);

  const enquire = useEffectEvent(async () => {
    const isCurrent = begin();
    try {
      const answer = await GetAccountEnquiryService(cardId);
      if (!isCurrent()) return;
      const isRefused = !isTrue(answer.success);
      if (!isRefused && answer.floatBalance === undefined) throw new Error('The answer holds no balance.');
      setIsLoading(false);
      if (isRefused) return showRefusal(answer);
      const present = readBalance(answer);
      setBalance(present);
      setIsLimitReached(present.mostTopUp <= 0);
      UPDATE_PROFILE_ECASH(dispatch, String(present.ecash));
    } catch (error) {
      if (isCurrent()) tellBroken(error, () => void enquire());
    }
  });
  useFocusEffect(useCallback(() => void enquire(), []));

  return { isLoading, balance, isLimitReached };
}
