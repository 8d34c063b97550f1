/*
 * Tells the guest at checkout which terms apply to a cart and how it can be paid. The terms follow
 * from the products in the member's live cart, so a cart that has ended is refused. The ways to
 * pay depend on the requested currency alone and need no cart.
 */
import { type Answer, type Call, type MemberCall, ok } from '../../adapter';
import { cartExpired } from '../refusals';
import { bareRows, engineRow, type Text, wordsFor } from '../wire';
import { findCart } from './carts';

const terms: Record<string, Text> = {
  HO: {
    en: '<h5>Hotel stays</h5><p>Check-in is from 3 pm. A booked stay can’t be cancelled or moved.</p>',
    zh: '<h5>酒店住宿</h5><p>下午3时起办理入住。预订后不可取消或改期。</p>',
  },
  SH: {
    en: '<h5>Shows</h5><p>Doors open 30 minutes before the show. Tickets are not refunded.</p>',
    zh: '<h5>演出</h5><p>开演前30分钟入场。门票不予退款。</p>',
  },
  TP: {
    en: '<h5>Parks and cable car</h5><p>Tickets are valid on the booked day only.</p>',
    zh: '<h5>乐园与缆车</h5><p>门票仅限预订当日使用。</p>',
  },
  NC: {
    en: '<h5>Night life and dining</h5><p>Please bring an identity document.</p>',
    zh: '<h5>夜生活与餐饮</h5><p>请携带身份证件。</p>',
  },
  PD: {
    en: '<h5>Annual passes</h5><p>A pass is for the named holder only.</p>',
    zh: '<h5>年票</h5><p>年票仅限持票人本人使用。</p>',
  },
};

/** The terms of each product family in a cart. */
export function getTerms({ params, member }: MemberCall): Answer {
  const cart = findCart(params.otcid, member, params.device_id);
  if (!cart) return cartExpired();
  // The set keeps each family once, in order of first appearance: two HO nights and an SH ticket
  // give two rows, HO before SH.
  const families = new Set(cart.items.map(({ productId }) => productId.slice(0, 2)));
  const words = wordsFor(params);
  // Dining has those of night life.
  return ok([...families].map((family) => engineRow({ Value: words(terms[family] ?? terms.NC) })));
}

const card = { label: 'Credit / Debit Card', mode: 'CC', paymentId: '2' };
/**
 * These follow the card only when the currency is exactly MYR; with another one, or none, the card
 * is the sole choice.
 */
const localBanks = [
  { label: 'Online Banking (FPX)', mode: 'FPX', paymentId: '16' },
  { label: 'Maybank2u', mode: 'MBB', paymentId: '6' },
];

/** Local banks only take MYR. */
export const getPayModes = ({ params }: Call): Answer =>
  ok(
    bareRows(
      [card, ...(params.currency === 'MYR' ? localBanks : [])].map(({ label, mode, paymentId }) =>
        engineRow({ pmDisplayDesc: label, PayMode: mode, PaymentId: paymentId }),
      ),
    ),
  );
