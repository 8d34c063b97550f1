import type { Brightness } from './brightness.types';

/** Pages can't change a screen's light: the level is only remembered. */
let level = 0.5;

async function set(next: number) {
  level = next;
}

export const brightness: Brightness = { read: async () => level, set, giveBack: set };
