import { useCallback, useEffect, useRef } from 'react';

const DELAY = 500;

/** Tries again a moment after the guest has asked for it, unless the screen has closed by then. */
export function useRetryLater() {
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);
  return useCallback((retry: () => void) => {
    timer.current = setTimeout(retry, DELAY);
  }, []);
}
