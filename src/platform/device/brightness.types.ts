/** How bright the screen is, from 0 to 1. */
export type Brightness = {
  read: () => Promise<number>;
  set: (level: number) => Promise<void>;
  /** Leaves the light to the phone again, which had this level. */
  giveBack: (level: number) => Promise<void>;
};
