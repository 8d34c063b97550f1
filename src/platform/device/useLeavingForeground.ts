import { useEffect, useEffectEvent } from 'react';
import { AppState } from 'react-native';

/** Calls back when the app leaves the front. Some phones tell of it twice. */
export function useLeavingForeground(onLeave: () => void) {
  const leave = useEffectEvent(onLeave);
  useEffect(() => {
    const subscription = AppState.addEventListener('change', (state) => {
      if (state !== 'active') leave();
    });
    return () => subscription.remove();
  }, []);
}
