import { useEffect, useEffectEvent } from 'react';
import { watchConnection } from '../platform/device/network';
import { useReturnToForeground } from '../platform/device/useReturnToForeground';

const listeners = new Set<() => void>();

/** Call it when a change has ended whose page may have closed: whatever is in front may show old amounts. */
export function renewShownAmounts() {
  for (const listener of listeners) listener();
}

/** For what the member takes for the present state: loads it again when the app or the connection is back, too. */
export function useRenewal(onRenew: () => void) {
  const renew = useEffectEvent(onRenew);
  useReturnToForeground(onRenew);
  useEffect(() => {
    const listener = () => renew();
    listeners.add(listener);
    let wasAway = false;
    const endWatch = watchConnection((isConnected) => {
      if (isConnected && wasAway) renew();
      wasAway = !isConnected;
    });
    return () => {
      listeners.delete(listener);
      endWatch();
    };
  }, []);
}
