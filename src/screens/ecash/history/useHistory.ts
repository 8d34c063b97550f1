import { useEffect, useEffectEvent, useState } from 'react';
import { isTrue } from '../../../utils/isTrue';
import { useLatestOnly } from '../../../utils/waiting/useLatestOnly';
import { type EcashHistoryRow, PlayerHistoryTransaction } from '../api';
import { showRefusal } from '../showRefusal';
import { useBrokenCall } from '../useBrokenCall';
import { useCashMember } from '../useCashMember';

/** The latest movements, newest first. */
export function useHistory() {
  const { cardId } = useCashMember();
  const begin = useLatestOnly();
  const tellBroken = useBrokenCall();
  const [isLoading, setIsLoading] = useState(true);
  const [rows, setRows] = useState<EcashHistoryRow[]>([]);

  const load = useEffectEvent(async () => {
    const isCurrent = begin();
    try {
      const answer = await PlayerHistoryTransaction(cardId);
      if (!isCurrent()) return;
      setIsLoading(false);
      if (isTrue(answer.success)) setRows([...(answer.historyTransactions ?? [])].reverse());
      else showRefusal(answer);
    } catch (error) {
      if (isCurrent()) tellBroken(error, () => void load());
    }
  });
  useEffect(() => void load(), []);

  return { isLoading, rows };
}
