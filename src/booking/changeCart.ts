import type { AddToCartResult } from '../api/bookingEngine/addRoom';
import { RemoveFromCart } from '../api/bookingEngine/cart';
import type { AdapterResponse } from '../api/mfpAdapterRequest';
import { engineMember } from '../services/engine/engineMember';
import { ensureEngineSession } from '../services/engine/engineSession';
import { settleOnce } from '../services/settleOnce';
import { store } from '../store/store';
import { isTrue } from '../utils/isTrue';
import { callInVain } from '../utils/requests/inVain';
import { forThisSignIn } from '../utils/waiting/currentSignIn';
import { inTurn } from '../utils/waiting/inTurn';
import { type CartIds, keepCart, readCart, readCartIds, startNewCart } from './cart';
import { groupLines, isFor, keyOf, type LineGroup, newestGroup, type Wanted } from './findAdded';

const CART = 'cart';

/** Ends once the cart holds all that was asked for so far. */
export const whenCartRests = () => inTurn(CART, async () => {});

/** Gives a function that tells whether the member still fills the cart of this moment. */
function forThisCart() {
  const { ipsession } = store.getState().home;
  const isStillIn = forThisSignIn();
  return () => isStillIn() && store.getState().home.ipsession === ipsession;
}

/**
 * For whoever reads the cart: call it before asking for the cart, and what it gives with the rows of the answer. Later
 * adds are told from those.
 */
export function beginCartView() {
  const isInUse = forThisCart();
  return (rows: Parameters<typeof newestGroup>[0]) => {
    const { otcid, otcsmid, deviceip } = store.getState().home;
    const newest = newestGroup(rows);
    if (isInUse() && newest > Number(otcsmid)) keepCart({ otcid, deviceip, otcsmid: String(newest) });
  };
}

/** The rows of the cart; nothing when there is none, which is then forgotten, as the engine would add nothing to it. */
async function readRows() {
  const state = store.getState();
  if (!state.home.otcid) return [];
  const isInUse = forThisCart();
  const noteRows = beginCartView();
  const cart = await readCart({ ...engineMember(state), dcid: state.home.dcid });
  if (!cart) {
    if (isInUse()) startNewCart();
    return [];
  }
  if (!Array.isArray(cart.result)) throw new Error('The engine didn’t say what the cart holds.');
  noteRows(cart.result);
  return cart.result;
}

/** Ends an add before the engine was asked for it. */
export class NotAsked extends Error {
  constructor(readonly reason: 'noSession' | 'noRoom' | 'noPrice') {
    super(reason);
    callInVain(this);
  }
}

export type Addition = {
  wanted: Wanted;
  /** May end with `NotAsked`. */
  request: () => Promise<AdapterResponse<AddToCartResult[]>>;
};

/** Puts something into the cart a single time. When the answer gets lost, the cart itself tells. */
export const addToCart = ({ wanted, request }: Addition) =>
  settleOnce<CartIds, AdapterResponse, LineGroup>({
    key: `cart add ${keyOf(wanted)}`,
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
          return { done: cart, trace: cart.otcsmid };
        }
        if (hadCart) void inTurn(CART, readRows).catch(() => undefined);
        else startNewCart();
        return { refusal: answer };
      } catch (failure) {
        // Nobody knows the cart that a first add may have begun: the next one goes into another.
        if (!hadCart && isInUse()) startNewCart();
        throw hadCart ? failure : callInVain(failure as Error);
      }
    },
    traces: {
      list: CART,
      read: async () => groupLines(await readRows()),
      idOf: ({ id }) => id,
      rechecks: 1,
      async recall() {
        // Their ids only grow.
        const newest = Number(store.getState().home.otcsmid);
        return ({ id }) => Number(id) <= newest;
      },
      find(groups) {
        const group = groups.find((other) => isFor(wanted, other));
        const { otcid, otcsmid, deviceip } = store.getState().home;
        return group && { done: { otcid, otcsmid, deviceip }, rows: [group] };
      },
    },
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
    send: () =>
      inTurn(CART, async () => {
        const answer = await RemoveFromCart(request);
        return isTrue(answer.success) ? { done: endCart() } : { refusal: answer };
      }),
    lookUp: async () => {
      const groups = groupLines(await inTurn(CART, readRows));
      return groups.some(({ id }) => id === String(request.otcsmid)) ? undefined : endCart();
    },
  });
}
