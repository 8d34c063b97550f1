import { pause } from './pause';

const RETRIES_AFTER = [2_000, 3_000, 4_000, 5_000];
/** Nothing is asked again after this time: a request that hangs may have taken a minute of it already. */
const PATIENCE = 30_000;

/** Asks until an answer comes; nothing when the other side can't be reached, or nobody wants to know any more. */
export async function askUntilAnswered<Answer>(ask: () => Promise<Answer>, isWanted: () => boolean) {
  const end = Date.now() + PATIENCE;
  for (const wait of [0, ...RETRIES_AFTER]) {
    if (wait) await pause(wait);
    if (!isWanted() || Date.now() > end) return undefined;
    try {
      return await ask();
    } catch {
      // Asked again after a pause.
    }
  }
}
