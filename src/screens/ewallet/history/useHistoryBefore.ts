import { useEffect, useRef } from 'react';
import type { PurseId } from '../../../services/wallet/client';
import { pause } from '../../../utils/waiting/pause';
import { type HistoryBefore, readHistory } from './findTransaction';

/** Nobody waits longer to pay because of the history. */
const PATIENCE = 1000;

/**
 * Remembers what a purse's history holds before money is moved. It is read while the member fills in the page, and
 * again before a second try there.
 */
export function useHistoryBefore(purse: PurseId) {
  const readAhead = useRef<Promise<string[] | undefined>>(undefined);
  const readIds = () =>
    readHistory(purse, new Date()).then(
      (rows) => rows.map(({ id }) => id),
      () => undefined,
    );

  // biome-ignore lint/correctness/useExhaustiveDependencies: once, when the screen opens
  useEffect(() => {
    readAhead.current = readIds();
  }, []);

  return async (): Promise<HistoryBefore> => {
    const start = new Date();
    const ahead = readAhead.current;
    readAhead.current = undefined;
    const ids = async () => (await ahead) ?? readIds();
    return { start, ids: (await Promise.race([ids(), pause(PATIENCE)])) ?? undefined };
  };
}
