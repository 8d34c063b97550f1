import { useEffect, useRef } from 'react';
import { AppState } from 'react-native';

/** Calls back each time the app comes to the front again. */
export function useReturnToForeground(onReturn: () => void) {
  const latest = useRef(onReturn);
  latest.current = onReturn;
  useEffect(() => {
    let last = AppState.currentState;
    const subscription = AppState.addEventListener('change', (next) => {
      if (next === 'active' && last !== 'active') latest.current();
      last = next;
    });
    return () => subscription.remove();
  }, []);
}
