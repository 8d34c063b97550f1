import type { AddToCartResult } from '../api/bookingEngine/addRoom';
import { RemoveFromCart } from '../api/bookingEngine/cart';
import { readText } from '../api/bookingEngine/records';
import type { AdapterResponse } from '../api/mfpAdapterRequest';
import { engineMember } from '../services/engine/engineMember';
import { ensureEngineSession } from '../services/engine/engineSession';
import { beginLookAt, settleOnce } from '../services/settleOnce';
import { store } from '../store/store';
import { isTrue } from '../utils/isTrue';
import { forThisSignIn } from '../utils/waiting/currentSignIn';
import { oneAfterAnother } from '../utils/waiting/oneAfterAnother';
import { type CartIds, keepCart, readCart, readCartIds, startNewCart } from './cart';
import { holdsAdded, keyOf, newestGroup, type Wanted } from './findAdded';

/** Two adds at a time would begin a cart each, and one that is sent while the last line leaves would be refused. */
const inTurn = oneAfterAnother();

/** Ends once the cart holds all that was asked for so far. */
export const whenCartRests = () => inTurn(async () => {});

/** Gives a function that tells whether the member still fills the cart of this moment. */
function forThisCart() {
  const { ipsession } = store.getState().home;
  const isStillIn = forThisSignIn();
  return () => isStillIn() && store.getState().home.ipsession === ipsession;
}

/** The rows of the cart; nothing when there is none, which is then forgotten, as the engine would add nothing to it. */
async function readRows() {
  const state = store.getState();
  if (!state.home.otcid) return undefined;
  const isInUse = forThisCart();
  const cart = await readCart({ ...engineMember(state), dcid: state.home.dcid });
  if (!cart && isInUse()) startNewCart();
  if (cart && !Array.isArray(cart.result)) throw new Error('The engine didn’t say what the cart holds.');
  return cart?.result;
}

/** Ends an add before the engine was asked for it. */
export class NotAsked extends Error {
  constructor(readonly reason: 'noSession' | 'noRoom' | 'noPrice') {
    super(reason);
  }
}

export type Addition = {
  wanted: Wanted;
  /** May end with `NotAsked`. */
  request: () => Promise<AdapterResponse<AddToCartResult[]>>;
};

/** Puts something into the cart a single time. When the answer gets lost, the cart itself tells. */
export const addToCart = ({ wanted, request }: Addition) =>
  settleOnce<CartIds, AdapterResponse, number>({
    key: `cart add ${keyOf(wanted)}`,
    inTurn,
    recall: async () => Number(store.getState().home.otcsmid),
    send: async () => {
      if (!(await ensureEngineSession(store.dispatch))) throw new NotAsked('noSession');
      const hadCart = Boolean(store.getState().home.otcid);
      const isInUse = forThisCart();
      try {
        const answer = await request();
        const cart = isTrue(answer.success) && readCartIds(answer);
        if (!isInUse()) throw new Error('The member has begun another cart.');
        if (cart) {
          keepCart(cart);
          return { done: cart };
        }
        if (hadCart) void inTurn(readRows).catch(() => undefined);
        else startNewCart();
        return { refusal: answer };
      } catch (failure) {
        // Nobody knows the cart that a first add may have begun: the next one goes into another.
        if (!hadCart && isInUse()) startNewCart();
        throw failure;
      }
    },
    mayHaveArrived: (failure) => !(failure instanceof NotAsked) && Boolean(store.getState().home.otcid),
    lookUp: async (before = 0) => {
      const rows = await readRows();
      if (!rows || !holdsAdded(rows, wanted, before)) return undefined;
      const { otcid, deviceip } = store.getState().home;
      const cart = { otcid, deviceip, otcsmid: String(newestGroup(rows)) };
      keepCart(cart);
      return cart;
    },
    rechecks: 1,
  });

type Removal = Parameters<typeof RemoveFromCart>[0] & {
  /** The cart ends with its last line group. */
  isLast: boolean;
};

/** Takes a line group out of the cart. */
export function removeFromCart({ isLast, ...request }: Removal) {
  const isInUse = forThisCart();
  const endCart = () => {
    if (isLast && isInUse()) startNewCart();
    return true as const;
  };
  return settleOnce<true, AdapterResponse>({
    key: `cart remove ${request.otcsmid}`,
    inTurn,
    send: async () => {
      const answer = await RemoveFromCart(request);
      return isTrue(answer.success) ? { done: endCart() } : { refusal: answer };
    },
    lookUp: async () => {
      const rows = await readRows();
      const isThere = rows?.some((row) => readText(row, 'a:OTCSMID') === String(request.otcsmid));
      return isThere ? undefined : endCart();
    },
  });
}

/**
 * For whoever shows the cart: call it before asking for the cart, and what it gives once its rows show. What is added
 * again after that is a further one.
 */
export function beginCartView() {
  const noteSeen = beginLookAt('cart');
  const isInUse = forThisCart();
  return (rows: Parameters<typeof newestGroup>[0]) => {
    noteSeen();
    const { otcid, otcsmid, deviceip } = store.getState().home;
    const newest = newestGroup(rows);
    if (isInUse() && newest > Number(otcsmid)) keepCart({ otcid, deviceip, otcsmid: String(newest) });
  };
}
