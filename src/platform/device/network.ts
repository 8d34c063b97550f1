import NetInfo from '@react-native-community/netinfo';

// Whether a connection leads anywhere is left to our own requests: the library would ask a server of its choice.
NetInfo.configure({ reachabilityShouldRun: () => false });

/**
 * Reports each change between connected and not; an unknown state is no change, though Android, which always begins
 * with it, calls it not connected. Gives the function that ends it.
 */
export function watchConnection(onChange: (isConnected: boolean) => void): () => void {
  let last: boolean | undefined;
  return NetInfo.addEventListener(({ type, isConnected: now }) => {
    if (type === 'unknown' || now === null || now === last) return;
    last = now;
    onChange(now);
  });
}

/**
 * Watches for a phone without any network, in a lift or on a flight. The function that it gives ends this, and is true
 * when there was none all the time: then nothing has left the phone.
 */
export function watchIsolation(): () => boolean {
  const states: boolean[] = [];
  const end = watchConnection((isConnected) => states.push(isConnected));
  return () => {
    end();
    return states.length === 1 && !states[0];
  };
}

/** The phone's address in its network; empty when it gives none. */
export async function getIpAddress(): Promise<string> {
  const { details } = await NetInfo.fetch();
  return details && 'ipAddress' in details ? String(details.ipAddress ?? '') : '';
}
