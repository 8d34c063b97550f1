import { useCallback, useEffect, useRef } from 'react';
import { forThisSignIn } from './currentSignIn';

/**
 * For whoever waits for an answer or a timer. Call the returned function when a request begins; what it
 * gives tells, when the answer arrives, whether it still counts: not after a newer request, after the
 * screen has closed, or after the member has signed out.
 *
 *     const isCurrent = beginLoad();
 *     const answer = await getHotels(stay);
 *     if (!isCurrent()) return;
 */
export function useLatestOnly() {
  const latest = useRef(0);
  useEffect(
    () => () => {
      latest.current += 1;
    },
    [],
  );
  return useCallback(() => {
    latest.current += 1;
    const mine = latest.current;
    const isStillThere = forThisSignIn();
    return () => latest.current === mine && isStillThere();
  }, []);
}
