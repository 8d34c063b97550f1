import { type Answer, type MemberCall, ok, refuse } from '../../adapter';
import { currencyOf } from '../currencies';
import { customerIdOf } from '../engineSession';
import { cartExpired } from '../refusals';
import { engineRow, readText, wordsFor } from '../wire';
import { cartRow } from './cartRows';
import {
  addToCart,
  type CartItem,
  type CartOwner,
  dropCart,
  findCart,
  leaveEarlierCarts,
  type NewItem,
  removeGroup,
} from './carts';

const ownerOf = ({ params, member }: MemberCall): CartOwner => ({
  member,
  session: readText(params.device_id ?? params.SessionID),
  cartId: readText(params.otcid ?? params.OTCID),
});

/** An operation that adds something. What the guest's own earlier carts hold doesn't stand in its way. */
export const adding = (add: (call: MemberCall) => Answer) => (call: MemberCall) => {
  leaveEarlierCarts(ownerOf(call));
  return add(call);
};

/** Puts items into the member's cart and answers with the cart's ids. */
export function addItems(call: MemberCall, items: NewItem[]): Answer {
  const { member } = call;
  const owner = ownerOf(call);
  const added = addToCart(owner, items);
  if (!added) return cartExpired();
  const { cart, groupId } = added;
  const row = engineRow({
    OTCID: cart.id,
    OTCSMID: groupId,
    OCUID: customerIdOf(member),
    ProductID: items[0].productId,
    SessionID: owner.session,
  });
  return ok([row]);
}

/** The engine lists the nights of a stay from the last to the first. */
const lastNightFirst = (one: CartItem, other: CartItem) =>
  Number(one.groupId) - Number(other.groupId) || other.day.localeCompare(one.day);

/** A cart that has ended is a list of nothing. */
export function viewCart({ params, member }: MemberCall): Answer {
  const cart = findCart(params.otcid, member, params.device_id);
  if (!cart) return ok([]);
  const [words, currency] = [wordsFor(params), currencyOf(params)];
  return ok(cart.items.toSorted(lastNightFirst).map((item) => cartRow(cart, item, words, currency)));
}

export function removeFromCart({ params, member }: MemberCall): Answer {
  const cart = findCart(params.OTCID, member, params.device_id);
  if (!cart) return cartExpired();
  if (removeGroup(cart, params.otcsmid)) return ok();
  return refuse('This item can’t be removed from your cart any more.', '此项目已无法从购物车中移除。');
}

/** Empties the cart when its member leaves; one that waits for its payment stays. */
export function emptyCart({ params, member }: MemberCall): Answer {
  const cart = findCart(params.otcid, member, params.device_id);
  if (cart && !cart.isPending) dropCart(cart);
  return ok();
}
