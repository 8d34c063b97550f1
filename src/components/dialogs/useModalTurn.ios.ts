import { useLayoutEffect, useState } from 'react';
import type { ModalTurn } from './useModalTurn';

/** As long as the slowest of them takes to leave the screen. */
const CLOSING_MS = 600;

let lastIsGoneAt = 0;

/**
 * Whether a modal may open. While another one still leaves the screen, or an alert lies over the page, iOS ignores the
 * call to show the next, which would then never appear. Nor does it appear before its page is in front.
 */
export function useModalTurn(isWanted: boolean, isUnderAlert = false): ModalTurn {
  const [isTurn, setIsTurn] = useState(false);
  const [hasShown, setHasShown] = useState(false);
  const mustWait = isUnderAlert && !isTurn;
  useLayoutEffect(() => {
    if (!isWanted || mustWait) return;
    const wait = lastIsGoneAt - Date.now();
    const timer = wait > 0 ? setTimeout(() => setIsTurn(true), wait) : undefined;
    if (!timer) setIsTurn(true);
    return () => {
      clearTimeout(timer);
      setIsTurn(false);
      setHasShown(false);
      lastIsGoneAt = Date.now() + CLOSING_MS;
    };
  }, [isWanted, mustWait]);
  const isOpen = isWanted && isTurn;
  return { isOpen, isShown: isOpen && hasShown, onShow: () => setHasShown(true) };
}
