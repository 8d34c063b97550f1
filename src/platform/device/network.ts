import NetInfo from '@react-native-community/netinfo';
import { Platform } from 'react-native';

// Whether a connection leads anywhere is left to our own requests: the library would ask a server of its choice.
NetInfo.configure({ reachabilityShouldRun: () => false });

/** Android begins with it and calls it not connected. For a browser it is the word for having no connection. */
const isUnknown = (type: string) => type === 'unknown' && Platform.OS !== 'web';

/** Reports each change between connected and not; an unknown state is no change. Gives the function that ends it. */
export function watchConnection(onChange: (isConnected: boolean) => void): () => void {
  let last: boolean | undefined;
  return NetInfo.addEventListener(({ type, isConnected: now }) => {
    if (isUnknown(type) || now === null || now === last) return;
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
