import { useCallback } from 'react';
import { useLatestOnly } from './useLatestOnly';

const DELAY = 500;

/**
 * Makes the action of a "Try again" button: it tries a moment after the press, unless the screen has closed
 * or the member has signed out since the button was shown.
 */
export function useRetryLater() {
  const begin = useLatestOnly();
  return useCallback(
    (retry: () => void) => {
      const isCurrent = begin();
      return () => void setTimeout(() => isCurrent() && retry(), DELAY);
    },
    [begin],
  );
}
