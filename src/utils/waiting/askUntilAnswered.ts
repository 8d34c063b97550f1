import { pause } from './pause';

const RETRIES_AFTER = [2_000, 3_000, 4_000, 5_000];
/** No pause begins after this time: a request that hangs may have taken a minute of it already. */
const PATIENCE = 30_000;

/** Asks until an answer comes; nothing when the other side can't be reached, or nobody wants to know any more. */
export async function askUntilAnswered<Answer>(ask: () => Promise<Answer>, isWanted: () => boolean) {
  const end = Date.now() + PATIENCE;
  for (const wait of [0, ...RETRIES_AFTER]) {
    if (wait && Date.now() > end) return undefined;
    // It may last long: Android stops the app's timers while another app is in front. Then it is time to ask.
    if (wait) await pause(wait);
    if (!isWanted()) return undefined;
    try {
      return await ask();
    } catch {
      // Asked again after a pause.
    }
  }
}
