import { useLayoutEffect, useState } from 'react';

/** As long as the slowest of them takes to leave the screen. */
const CLOSING_MS = 600;

let lastIsGoneAt = 0;

/**
 * Whether a modal may open. While another one still leaves the screen, iOS ignores the call to show the next, which
 * would then never appear.
 */
export function useModalTurn(isWanted: boolean) {
  const [isTurn, setIsTurn] = useState(false);
  useLayoutEffect(() => {
    if (!isWanted) return;
    const wait = lastIsGoneAt - Date.now();
    const timer = wait > 0 ? setTimeout(() => setIsTurn(true), wait) : undefined;
    if (!timer) setIsTurn(true);
    return () => {
      clearTimeout(timer);
      setIsTurn(false);
      lastIsGoneAt = Date.now() + CLOSING_MS;
    };
  }, [isWanted]);
  return isWanted && isTurn;
}
