import type { Brightness } from './brightness.types';

/** Pages can't change a screen's light: the level is only remembered. */
let level = 0.5;

export const brightness: Brightness = {
  read: async () => level,
  set: async (next) => {
    level = next;
  },
};
