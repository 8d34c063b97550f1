/**
 * Repeatable randomness: a seed yields a stream of numbers between 0 and 1, and the line noise
 * draws its table of 256 values from such a stream.
 */
export type Random = () => number;

/** The same seed always gives the same picture. */
export function seeded(seed: number): Random {
  // A state of zero would stay zero for ever under the shifts below, so it becomes 1.
  let state = (seed * 2654435761) >>> 0 || 1;
  return () => {
    state ^= state << 13;
    state ^= state >>> 17;
    state ^= state << 5;
    state >>>= 0;
    return state / 4294967296;
  };
}

export const between = (random: Random, low: number, high: number) => low + random() * (high - low);

/** Smooth noise along a line, between -1 and 1. */
export function smoothNoise(seed: number): (x: number) => number {
  const random = seeded(seed);
  const knots = Array.from({ length: 256 }, () => random() * 2 - 1);
  return (x) => {
    const left = Math.floor(x);
    const t = x - left;
    // Flattens the slope at the knots, which hides the joins.
    const eased = t * t * (3 - 2 * t);
    // The mask wraps the index, also for negative x, so the noise repeats every 256 units.
    const a = knots[left & 255] as number;
    const b = knots[(left + 1) & 255] as number;
    return a + (b - a) * eased;
  };
}
