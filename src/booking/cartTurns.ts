import { store } from '../store/store';
import { inTime } from '../utils/waiting/inTime';
import { memberQueue } from '../utils/waiting/memberQueue';

/*
 * Adds, removals and the checkout take turns, and the cart's page waits for them before it reads: nobody is shown or
 * charged an older cart.
 */

/** Two late answers fit in. Nobody waits longer for a request that hangs. */
const PATIENCE = 30_000;

const inTurn = memberQueue();
const watchers = new Set<() => void>();

/** Hears of changes that came too late for others to wait for them: the cart is to be read again then. */
export function watchLateChanges(watcher: () => void) {
  watchers.add(watcher);
  return () => void watchers.delete(watcher);
}

/** Runs what changes the cart when its turn comes. It must take no turn itself. */
export async function changeCart<T>(change: () => Promise<T>): Promise<T> {
  const { outcome } = await inTurn(async () => {
    const hasCart = store.getState().home.otcid !== '';
    const outcome = change();
    const end = outcome.then(
      () => {},
      () => {},
    );
    // A first add begins the cart, so that all others need its number.
    if (!hasCart) await end;
    else
      await inTime(end, PATIENCE, 'The change hangs').catch(() => {
        void end.then(() => watchers.forEach((watcher) => void watcher()));
      });
    // Within a record: a bare promise would keep the turn until it settles.
    return { outcome };
  });
  return outcome;
}

/** Settles once whatever was begun before is in the cart, or hangs. */
export const whenCartRests = () => changeCart(async () => {});
