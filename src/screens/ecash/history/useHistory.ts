/*
 * Loads the card's movements once on mount and again whenever load is called. An answer overtaken
 * by a newer load is dropped, so status and rows belong to the latest one.
 */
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
  const [status, setStatus] = useState<'loading' | 'refused' | 'ready'>('loading');
  const [rows, setRows] = useState<EcashHistoryRow[]>([]);

  const load = async () => {
    const isCurrent = begin();
    setStatus('loading');
    try {
      const answer = await PlayerHistoryTransaction(cardId);
      if (!isCurrent()) return;
      if (!isTrue(answer.success)) {
        setStatus('refused');
        return showRefusal(answer);
      }
      // The casino's list is turned round in place, and its last entry becomes the first row.
      setRows(answer.historyTransactions.reverse());
      setStatus('ready');
    } catch (error) {
      if (isCurrent()) tellBroken(error, () => void load());
    }
  };
  // An effect event may be left out of the dependencies, so the effect doesn't load again on each
  // render.
  const loadFirst = useEffectEvent(load);
  useEffect(() => void loadFirst(), []);

  return { status, rows, load };
}
