import { useSyncExternalStore } from 'react';

/*
 * Browsers reach no door. What a phone would meet there is set by whoever tries the app, on the panel of the
 * key's page.
 */

export const OUTCOMES = ['opens', 'times out', 'fails'] as const;

type Door = {
  isBluetoothOn: boolean;
  /** Whether the app may use it. */
  isBluetoothAllowed: boolean;
  isInRange: boolean;
  /** How the next attempt ends; the ones after it open the door again. */
  nextUnlock: (typeof OUTCOMES)[number];
};

let door: Door = { isBluetoothOn: true, isBluetoothAllowed: true, isInRange: true, nextUnlock: 'opens' };
const watchers = new Set<() => void>();

export const getDoor = () => door;

export function changeDoor(changes: Partial<Door>) {
  door = { ...door, ...changes };
  for (const watcher of watchers) watcher();
}

export function watchDoor(watcher: () => void) {
  watchers.add(watcher);
  return () => void watchers.delete(watcher);
}

export const useDoor = () => useSyncExternalStore(watchDoor, getDoor);
