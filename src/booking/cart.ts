import type { AddToCartResult } from '../api/bookingEngine/addRoom';
import { type AddOnFamily, GetBookingDetailAddOnList, ViewCart } from '../api/bookingEngine/cart';
import { readText } from '../api/bookingEngine/records';
import type { AdapterResponse } from '../api/mfpAdapterRequest';
import { goTo } from '../navigation/goTo';
import type { ParamsOf } from '../navigation/params';
import { BOOKING_STACK_NAV } from '../navigation/routes';
import { engineMember } from '../services/engine/engineMember';
import { PASS_OTCID, renewEngineSession } from '../services/engine/engineSession';
import { store } from '../store/store';
import { getAddonDetails } from '../utils/engine/engineRows';
import { isTrue } from '../utils/isTrue';
import { forThisSignIn } from '../utils/waiting/currentSignIn';
import { pause } from '../utils/waiting/pause';

/*
 * What follows every successful add, of a room as of tickets: keep the cart's ids, ask for suggestions,
 * confirm that the engine holds the cart, and show it.
 */

/** The engine's temporary cart, the line group of the last add, and the address that the cart is tied to. */
export type CartIds = { otcid: string; otcsmid: string; deviceip: string };

function readCartIds({ result }: AdapterResponse<AddToCartResult[]>): CartIds {
  const row = result?.[0];
  const read = (name: keyof AddToCartResult) => String([row?.[name]].flat()[0] ?? '');
  const ids = { otcid: read('a:OTCID'), otcsmid: read('a:OTCSMID'), deviceip: read('a:IPAddress') };
  if (!ids.otcid || !ids.otcsmid) throw new Error('The booking engine named no cart.');
  return ids;
}

/** Later adds join this cart. */
export const keepCart = ({ otcsmid, otcid, deviceip }: CartIds) =>
  PASS_OTCID(store.dispatch, otcsmid, otcid, deviceip);

export const forgetCart = () => keepCart({ otcsmid: '', otcid: '', deviceip: '' });

/** Asks the engine to put something into the cart. */
export type AddRequest = () => Promise<AdapterResponse<AddToCartResult[]>>;

/** The cart that the guest was filling, when it holds more than the app was told of: the engine's ids only grow. */
async function findLostAdd(): Promise<CartIds | undefined> {
  const { otcid, otcsmid, deviceip, dcid } = store.getState().home;
  if (!otcid) return undefined;
  const cart = await readCart({ ...engineMember(store.getState()), dcid }).catch(() => null);
  const groups = (cart?.result ?? []).map((row) => Number(readText(row, 'a:OTCSMID')));
  const newest = Math.max(...groups);
  return newest > Number(otcsmid) ? { otcid, otcsmid: String(newest), deviceip } : undefined;
}

/**
 * Adds something a single time, even when the engine's answer gets lost on its way: the cart itself tells then. Say
 * `isAgain` when the guest tries again after a failure, as the first try may have worked.
 */
export async function addOnce(
  request: AddRequest,
  isAgain = false,
): Promise<{ cart: CartIds } | { refusal: AdapterResponse }> {
  const earlier = isAgain ? await findLostAdd() : undefined;
  if (earlier) return { cart: earlier };
  try {
    const answer = await request();
    return isTrue(answer.success) ? { cart: readCartIds(answer) } : { refusal: answer };
  } catch (failure) {
    const cart = await findLostAdd();
    if (cart) return { cart };
    throw failure;
  }
}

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
  if (isTrue(answer.success)) return answer;
  const { success, isSuccessful = true } = answer;
  if (success === undefined || !isTrue(isSuccessful)) throw new Error('The engine said nothing of the cart.');
  return null;
}

/** The engine refuses to add to a cart that has run out, until the app names it no more. */
async function forgetExpiredCart() {
  const { home } = store.getState();
  if (!home.otcid) return;
  const isStillThere = forThisSignIn();
  const isStillInUse = () => isStillThere() && store.getState().home.otcid === home.otcid;
  try {
    const cart = await readCart({ ...engineMember(store.getState()), dcid: home.dcid });
    if (!cart && isStillInUse()) startNewCart();
  } catch {
    // Nobody knows: the cart stays.
  }
}

/**
 * After a failed add the next one begins a new cart, as the failed one may have left something in the old.
 * A cart that the guest had filled before stays as it is, unless it has expired.
 */
export function recoverCart(failure: 'expired' | 'refused' | 'failed', hadCart: boolean) {
  if (failure === 'refused' && hadCart) forgetExpiredCart();
  else if (failure === 'expired' || !hadCart) startNewCart();
}

export async function getAddOns(cart: CartIds, prodType: AddOnFamily) {
  const request = { ...engineMember(store.getState()), ...cart, prodType };
  return getAddonDetails(await GetBookingDetailAddOnList(request));
}

const PAUSE = 10_000;

type ConfirmationRules = {
  /** The currency id in which the cart is read. */
  dcid: string;
  /** How often a cart that the engine doesn't show yet is looked for again. */
  rechecks: number;
  /** False once the screen that waits has closed. */
  isWanted: () => boolean;
};

/** Whether the engine holds the cart; it doesn't when the cart has expired. */
async function confirmCart(cart: CartIds, { dcid, rechecks, isWanted }: ConfirmationRules) {
  for (let left = rechecks; isWanted(); left -= 1) {
    if (await readCart({ ...engineMember(store.getState()), ...cart, dcid })) return true;
    if (left === 0) return false;
    await pause(PAUSE);
  }
  return false;
}

type SummaryParams = ParamsOf<'summary-tab'>;

type AddedCart = ConfirmationRules & { family: AddOnFamily; summary?: SummaryParams };

/**
 * Opens the cart that something was just added to; false when it has expired meanwhile. Lost answers don't count:
 * guests who were told of a failure now would add it a second time. The cart's page asks for everything again, and
 * can be tried again.
 */
export async function showAddedCart(cart: CartIds, { family, summary, ...rules }: AddedCart) {
  const addOnDetails = (await getAddOns(cart, family).catch(() => null)) ?? undefined;
  const isConfirmed = await confirmCart(cart, rules).catch(() => true);
  if (!isConfirmed) return false;
  keepCart(cart);
  if (rules.isWanted()) openCart(cart, { addOnDetails, ...summary });
  return true;
}

/** Opens the cart after an add, with whatever else the summary has to know about it. */
const openCart = ({ otcid, otcsmid, deviceip }: CartIds, more: SummaryParams) =>
  goTo(BOOKING_STACK_NAV.summaryTab, { otcID: otcid, otcsmid, ip: deviceip, ...more });
