/** How bright the screen is while the app shows, from 0 to 1. */
export type Brightness = {
  read: () => Promise<number>;
  set: (level: number) => Promise<void>;
};
