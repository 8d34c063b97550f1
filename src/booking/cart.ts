import type { AddToCartResult } from '../api/bookingEngine/addRoom';
import { type AddOnFamily, GetBookingDetailAddOnList, ViewCart } from '../api/bookingEngine/cart';
import { readText } from '../api/bookingEngine/records';
import type { AdapterResponse } from '../api/mfpAdapterRequest';
import { goTo } from '../navigation/goTo';
import type { ParamsOf } from '../navigation/params';
import { BOOKING_STACK_NAV } from '../navigation/routes';
import { engineMember, memberCurrency } from '../services/engine/engineMember';
import { PASS_OTCID, renewEngineSession } from '../services/engine/engineSession';
import { store } from '../store/store';
import { getAddonDetails } from '../utils/engine/engineRows';
import { isTrue } from '../utils/isTrue';
import { memberQueue } from '../utils/waiting/memberQueue';
import { pause } from '../utils/waiting/pause';

/* The engine's cart: its ids, what it holds, and the page that shows it. */

/** Adds, removals and the checkout take turns. What runs in a turn must take none itself. */
export const changeCart = memberQueue();

/** Settles once whatever was asked for before has ended, so that nobody is shown or charged an older cart. */
export const whenCartRests = () => changeCart(async () => {});

/** The engine's temporary cart, the line group of the last add, and the address that the cart is tied to. */
export type CartIds = { otcid: string; otcsmid: string; deviceip: string };

export function readCartIds({ result }: AdapterResponse<AddToCartResult[]>): CartIds {
  const row = result?.[0];
  const read = (name: keyof AddToCartResult) => readText(row, name);
  const ids = { otcid: read('a:OTCID'), otcsmid: read('a:OTCSMID'), deviceip: read('a:IPAddress') };
  if (!ids.otcid || !ids.otcsmid) throw new Error('The booking engine named no cart.');
  return ids;
}

/** Later adds join this cart. */
export const keepCart = ({ otcsmid, otcid, deviceip }: CartIds) =>
  PASS_OTCID(store.dispatch, otcsmid, otcid, deviceip);

export const forgetCart = () => keepCart({ otcsmid: '', otcid: '', deviceip: '' });

/** Leaves the cart behind: whatever is added next goes into a new one. */
export function startNewCart() {
  forgetCart();
  renewEngineSession(store.dispatch);
}

/**
 * The engine's answer with the cart, or null when it says that there is none. An answer that says neither fails as a
 * lost one does: the cart may well be there.
 */
export async function readCart(request: Parameters<typeof ViewCart>[0]) {
  const answer = await ViewCart(request);
  // There are no empty carts.
  if (isTrue(answer.success)) return answer.result?.length === 0 ? null : answer;
  const { success, isSuccessful = true } = answer;
  if (success === undefined || !isTrue(isSuccessful)) throw new Error('The engine said nothing of the cart.');
  return null;
}

/** The member's cart, as the engine's cart procedures take it. */
export function readCartSession() {
  const state = store.getState();
  return { ...engineMember(state), dcid: memberCurrency(state).dcid, deviceip: state.home.deviceip };
}

/**
 * For whoever has been refused something: whether the engine has the member's cart no more. It is then forgotten, so
 * that its end is told once.
 */
export async function endExpiredCart() {
  const session = readCartSession();
  const isGone = await readCart(session).then(
    (cart) => cart === null,
    () => false,
  );
  const { otcid, ipsession } = store.getState().home;
  if (isGone && otcid === session.otcid && ipsession === session.device_id) startNewCart();
  return isGone;
}

export async function getAddOns(cart: CartIds, prodType: AddOnFamily) {
  const request = { ...engineMember(store.getState()), ...cart, prodType };
  return getAddonDetails(await GetBookingDetailAddOnList(request));
}

const PAUSE = 10_000;

type SummaryParams = ParamsOf<'summary-tab'>;

/** How the cart is shown after an add. */
export type CartView = {
  /** That suggestions are asked for. */
  family: AddOnFamily;
  summary?: SummaryParams;
  /** The currency id in which the cart is read. */
  dcid: string;
  /** How often a cart that the engine doesn't show yet is looked for again. */
  rechecks: number;
};

/** Whether the engine holds the cart; it doesn't when the cart has expired. */
async function confirmCart(cart: CartIds, { dcid, rechecks }: CartView, isWanted: () => boolean) {
  for (let left = rechecks; isWanted(); left -= 1) {
    if (await readCart({ ...engineMember(store.getState()), ...cart, dcid })) return true;
    if (left === 0) return false;
    await pause(PAUSE);
  }
  return true;
}

/**
 * Opens the cart that something was just added to, unless it has expired meanwhile or its guest has left. Lost answers
 * don't count: guests who were told of a failure now would add it a second time. The cart's page asks for everything
 * again, and can be tried again.
 */
export async function showAddedCart(cart: CartIds, view: CartView, isWanted: () => boolean) {
  const [addOnDetails, isConfirmed] = await Promise.all([
    getAddOns(cart, view.family).catch(() => null),
    confirmCart(cart, view, isWanted).catch(() => true),
  ]);
  if (!isConfirmed) return 'expired';
  if (!isWanted()) return 'unseen';
  openCart(cart, { addOnDetails, ...view.summary });
  return 'opened';
}

/** Opens the cart after an add, with whatever else the summary has to know about it. */
export const openCart = ({ otcid, otcsmid, deviceip }: CartIds, more: SummaryParams) =>
  goTo(BOOKING_STACK_NAV.summaryTab, { otcID: otcid, otcsmid, ip: deviceip, ...more });
