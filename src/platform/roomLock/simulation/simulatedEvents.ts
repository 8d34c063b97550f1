/*
 * Gives a simulated module its own set of listeners; `send` calls those with a matching name at
 * once, in the order in which they were added.
 */
import type { Listen, LockCode } from '../lockModule.types';

/** The event channels of a simulated module. */
export function simulatedEvents() {
  const listeners = new Set<{ name: LockCode; listener: (event: never) => void }>();
  const listen: Listen = (name, listener) => {
    const entry = { name, listener };
    listeners.add(entry);
    return { remove: () => void listeners.delete(entry) };
  };
  const send = (name: LockCode, event: unknown) => {
    // The copy lets a listener add or remove entries while an event goes out.
    for (const entry of [...listeners]) if (entry.name === name) entry.listener(event as never);
  };
  return { listen, send };
}
