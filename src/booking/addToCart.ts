import type { AddToCartResult } from '../api/bookingEngine/addRoom';
import type { AdapterResponse } from '../api/mfpAdapterRequest';
import { ensureEngineSession } from '../services/engine/engineSession';
import { store } from '../store/store';
import { isTrue } from '../utils/isTrue';
import { forThisSignIn, guardThisSignIn } from '../utils/waiting/currentSignIn';
import { type CartIds, changeCart, endExpiredCart, keepCart, readCartIds, startNewCart } from './cart';

/** Ends an add before the engine was asked for it. */
export class NotAsked extends Error {
  constructor(readonly reason: 'noSession' | 'noRoom' | 'noPrice') {
    super(reason);
  }
}

/** Asks the engine to put something into the cart. It may end with `NotAsked`. */
export type Addition = () => Promise<AdapterResponse<AddToCartResult[]>>;

/** Why something isn't in the cart. After a lost answer it may be there all the same. */
export type AddFailure =
  { kind: NotAsked['reason'] | 'lost' | 'expired' } | { kind: 'refused'; answer: AdapterResponse };

type Added = {
  cart: CartIds;
  /** The cart that it was meant for has ended. */
  isOtherCart: boolean;
};

async function add(request: Addition): Promise<Added | AddFailure> {
  const isStillIn = forThisSignIn();
  const refuseNextMember = guardThisSignIn();
  if (!(await ensureEngineSession(store.dispatch))) return { kind: 'noSession' };
  const { otcid, ipsession } = store.getState().home;
  const isInUse = () => isStillIn() && store.getState().home.ipsession === ipsession;
  try {
    refuseNextMember();
    const answer = await request();
    if (!isTrue(answer.success)) {
      if (otcid) void endExpiredCart();
      else if (isInUse()) startNewCart();
      return { kind: 'refused', answer };
    }
    const cart = readCartIds(answer);
    // The member has begun another cart meanwhile.
    if (!isInUse()) return { kind: 'lost' };
    keepCart(cart);
    return { cart, isOtherCart: otcid !== '' && otcid !== cart.otcid };
  } catch (failure) {
    if (failure instanceof NotAsked) return { kind: failure.reason };
    // Nobody knows the cart that a first add may have begun: the next one goes into another.
    if (!otcid && isInUse()) startNewCart();
    return { kind: 'lost' };
  }
}

/** Puts something into the cart, after what was asked for before. */
export const addToCart = (request: Addition): Promise<Added | AddFailure> =>
  // Without a turn the member has left.
  changeCart(() => add(request)).catch(() => ({ kind: 'lost' }));
