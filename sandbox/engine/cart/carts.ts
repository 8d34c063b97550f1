import type { Member } from '../../members/members';
import type { PayMode } from '../currencies';
import type { Day } from '../days';
import type { Text } from '../wire';

/** What the guest takes for one day at one price: a night of a stay, or the tickets of one kind. */
export type CartItem = {
  id: string;
  /** The items of one add share a line group. */
  groupId: string;
  /** The first two letters tell the product family. */
  productId: string;
  name: Text;
  /** Room type, seat category or age group. */
  kind: Text;
  day: Day;
  /** "HH:mm" */
  time?: string;
  /** Day of departure, for stays. */
  until?: Day;
  quantity: number;
  /** MYR or points for one piece. */
  price: number;
  mode: PayMode;
  ratePlanId: string;
  /** The stock that the item takes from. */
  unit: string;
  scheduleId?: string;
  scheduleCode?: string;
  seats?: string;
  venue?: Text;
  isPackage?: boolean;
  /** Tickets that come with each piece, without a price of their own. */
  extras?: { name: Text; day: Day; time?: string; count: number }[];
};

export type NewItem = Omit<CartItem, 'id' | 'groupId'>;

export type Cart = {
  id: string;
  member: Member;
  /** The engine session that opened the cart. */
  session: string;
  items: CartItem[];
  touchedAt: number;
  /** A payment was asked for: nothing may change any more. */
  isPending: boolean;
};

const LIFETIME = 30 * 60_000;
/** How long a cart waits for its payment, which may take longer than the app does. */
const PAYMENT_TIME = 60 * 60_000;

let carts: Cart[] = [];
let lastId = 0;
function nextId() {
  lastId += 1;
  return String(lastId);
}

export function resetCarts() {
  carts = [];
  lastId = 400_000;
}
resetCarts();

/** Carts that still hold their rooms and seats. */
export function liveCarts() {
  carts = carts.filter(
    ({ isPending, touchedAt }) => Date.now() - touchedAt < (isPending ? PAYMENT_TIME : LIFETIME),
  );
  return carts;
}

/** Each cart belongs to one member and one engine session. */
export function findCart(id: string | undefined, member: Member, session: string | undefined) {
  const cart = liveCarts().find((one) => one.id === id && one.member === member && one.session === session);
  if (cart) cart.touchedAt = Date.now();
  return cart;
}

export function dropCart(cart: Cart) {
  carts = carts.filter((one) => one !== cart);
}

/** Ends the carts that members are filling, as time does. */
export function expireCarts() {
  carts = carts.filter((cart) => cart.isPending);
}

/** Who adds something, and to which cart: "0" is the session's own, no id a new one. */
export type CartOwner = { member: Member; session: string; cartId: string };

const SESSION_CART = '0';

/** The cart that an add names, for as long as it can be filled. */
const openCart = ({ member, session, cartId }: CartOwner) =>
  liveCarts().find(
    (one) =>
      one.member === member &&
      one.session === session &&
      !one.isPending &&
      (cartId === SESSION_CART || cartId === one.id),
  );

/** A checked-out cart is closed, and its guest begins a new one; any other that isn't there has run out. */
const hasRunOut = ({ member, cartId }: CartOwner) =>
  !['', SESSION_CART].includes(cartId) &&
  !liveCarts().some((one) => one.id === cartId && one.member === member && one.isPending);

/** Whoever begins anew leaves earlier carts behind, so their rooms and seats are free again. */
export function leaveEarlierCarts(owner: CartOwner) {
  if (openCart(owner) || hasRunOut(owner)) return;
  carts = liveCarts().filter((one) => one.member !== owner.member || one.isPending);
}

/** Puts items into a cart; nothing when the one that was named has run out. */
export function addToCart(owner: CartOwner, items: NewItem[]) {
  const { member, session } = owner;
  let cart = openCart(owner);
  if (!cart) {
    if (hasRunOut(owner)) return undefined;
    cart = { id: nextId(), member, session, items: [], touchedAt: Date.now(), isPending: false };
    carts.push(cart);
  }
  cart.touchedAt = Date.now();
  const groupId = nextId();
  cart.items.push(...items.map((item) => ({ ...item, id: nextId(), groupId })));
  return { cart, groupId };
}

/** False when the cart has no such line group, or can't be changed any more. */
export function removeGroup(cart: Cart, groupId: string | undefined) {
  const rest = cart.items.filter((item) => item.groupId !== groupId);
  if (cart.isPending || rest.length === cart.items.length) return false;
  cart.items = rest;
  if (rest.length === 0) dropCart(cart);
  return true;
}
