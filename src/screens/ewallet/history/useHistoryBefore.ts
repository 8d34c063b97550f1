import { useEffect, useRef } from 'react';
import type { EwalletTransaction, PurseId } from '../../../services/wallet/client';
import { pause } from '../../../utils/waiting/pause';
import { readHistory } from './walletTraces';

/** Nobody waits longer to pay because of the history. */
const PATIENCE = 1000;

/**
 * Remembers what a purse's history holds before money is moved. It is read while the member fills in the page, and
 * again before a second try there.
 */
export function useHistoryBefore(purse: PurseId) {
  const readAhead = useRef<Promise<Set<string> | undefined>>(undefined);
  const readIds = () =>
    readHistory(purse, new Date()).then(
      (rows) => new Set(rows.map(({ id }) => id)),
      () => undefined,
    );

  // biome-ignore lint/correctness/useExhaustiveDependencies: once, when the screen opens
  useEffect(() => {
    readAhead.current = readIds();
  }, []);

  return async () => {
    const ahead = readAhead.current;
    readAhead.current = undefined;
    const readNow = async () => (await ahead) ?? readIds();
    const ids = await Promise.race([readNow(), pause(PATIENCE)]);
    if (!ids) throw new Error('The history wasn’t read in time');
    return ({ id }: EwalletTransaction) => ids.has(id);
  };
}
