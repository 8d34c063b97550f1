/*
 * Fetches a member's points transactions for a period and keeps what a page shows of them: the
 * grouped sections, the expiry date, the load status and a failure text. Mounting starts the load
 * of the short period; loadMore runs the same function with the wider one, and retry repeats the
 * period last asked for. Each answer is turned into sections before it reaches the state.
 */
import { useCallback, useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { isTrue } from '../../../utils/isTrue';
import { getErrorMessage } from '../../../utils/requests/errorMessage';
import { useLatestOnly } from '../../../utils/waiting/useLatestOnly';
import { GET_TRANSACTION_HISTORY } from '../api';
import { type HistorySection, historyPeriod, historySections } from './historySections';

/** The member's latest points transactions, first of about a month, then of a longer time. */
export function usePointsHistory(memberid: string) {
  const { t } = useTranslation();
  const begin = useLatestOnly();
  const [status, setStatus] = useState<'loading' | 'ready' | 'empty'>('loading');
  const [failure, setFailure] = useState('');
  const [isWidened, setIsWidened] = useState(false);
  const [sections, setSections] = useState<HistorySection[]>([]);
  const [expiryDate, setExpiryDate] = useState('');

  const load = useCallback(
    async (shouldWiden: boolean) => {
      // The check is asked again after the wait, in the failure branch too, so that the late
      // answer of an earlier load can't overwrite what a newer one has shown.
      const isCurrent = begin();
      setStatus('loading');
      setFailure('');
      // Set before the request, so that a retry after a failed wider load asks for the wider
      // period again.
      setIsWidened(shouldWiden);
      try {
        const answer = await GET_TRANSACTION_HISTORY({ memberid, ...historyPeriod(shouldWiden) });
        if (!isCurrent()) return;
        const refusal = isTrue(answer.success) ? '' : getErrorMessage(answer);
        if (refusal) return setFailure(refusal);
        setExpiryDate(answer.EXPIRYDATE);
        // Without a word, a refusal tells that there is nothing.
        const found = historySections(answer.HISTORY);
        // With nothing found the former sections stay in the state, and only the status tells the
        // page that this period is empty.
        if (found.length) setSections(found);
        setStatus(found.length ? 'ready' : 'empty');
      } catch {
        if (isCurrent()) setFailure(t('transaction.failed'));
      }
    },
    [memberid, begin, t],
  );
  useEffect(() => void load(false), [load]);

  return {
    status,
    /** What went wrong, when something did. */
    failure,
    sections,
    expiryDate,
    canLoadMore: status === 'ready' && !isWidened,
    loadMore: () => load(true),
    retry: () => load(isWidened),
  };
}
