import type { Payment } from '../../services/payments/openPayments';
import type { CartGroup, CartLine } from '../../utils/engine/cartRows';
import { isTrue } from '../../utils/isTrue';
import { toAmountText, toCents } from '../../utils/money/amounts';
import { POINTS } from '../../utils/money/currency';

export type Group = CartGroup<CartLine>;

const IN_POINTS = '2';

export const currencyOf = (line: CartLine) => (line['a:DPMID1'] === IN_POINTS ? POINTS : line['a:dcCode1']);

/** The rate of a package covers all of its pieces. */
export const quantityOf = (line: CartLine) =>
  isTrue(line['a:isPackage']) ? 1 : Number.parseInt(line['a:ProductQuantity'], 10) || 0;

const centsOf = (line: CartLine) => toCents(line['a:Rate1']) * quantityOf(line);

/** What lines cost together: each rate is rounded before it is multiplied, as the engine does. */
export const sumOf = (lines: readonly CartLine[]) =>
  lines.reduce((sum, line) => sum + centsOf(line), 0) / 100;

type CheckoutRow = { title: string; amount: number; currency: string };

/** What is to be paid in money and in points, and a row for each line of the cart. */
export function calculateCartPayableCashAndVP(groups: readonly Group[]) {
  const lines = groups.flatMap(({ details }) => details);
  const inPoints = (line: CartLine) => currencyOf(line) === POINTS;
  const cartSummaryItems: CheckoutRow[] = lines.map((line) => ({
    title: `${line['a:ProductName']} (${line['a:ProductType']})`,
    amount: sumOf([line]),
    currency: currencyOf(line),
  }));
  return {
    cartSummaryItems,
    cartTotal: sumOf(lines),
    vpTotal: sumOf(lines.filter(inPoints)),
    cashTotal: sumOf(lines.filter((line) => !inPoints(line))),
  };
}

/** The grand total; points stand before money. */
export const renderTotalCheckOutPrice = (cashTotal: number, vpTotal: number, currency: string) =>
  [
    vpTotal !== 0 && `${toAmountText(vpTotal)} ${POINTS}`,
    cashTotal !== 0 && `${toAmountText(cashTotal)} ${currency}`,
  ]
    .filter(Boolean)
    .join(' + ');

/** A cart as a guest would fill and pay it again. */
export function purchaseOf(groups: readonly Group[], currency: string): Payment {
  const { cashTotal, vpTotal } = calculateCartPayableCashAndVP(groups);
  const lines = groups.flatMap(({ details }) => details);
  return {
    kind: 'purchase',
    amount: renderTotalCheckOutPrice(cashTotal, vpTotal, currency) || `${toAmountText(0)} ${currency}`,
    to: lines
      .map((line) => [line['a:PPID'], line['a:ProductQuantity'], line['a:CheckInDate']].join())
      .join(' '),
  };
}

/** The first two letters of its product id name a group's family. */
export const familyOf = ({ details }: Group) => details[0]['a:ProductID'].slice(0, 2);

const NOTICES = {
  HO: ['checkOutTerms.hotels.conditions1'],
  SH: [
    'checkOutTerms.shows.conditions1',
    'checkOutTerms.shows.conditions2',
    'checkOutTerms.shows.conditions3',
    'checkOutTerms.shows.conditions4',
  ],
} as const;

/** The notices of the families in a cart, in the order of the cart. */
export const noticesOf = (groups: readonly Group[]) =>
  [...new Set(groups.map(familyOf))].flatMap((family) => NOTICES[family as keyof typeof NOTICES] ?? []);
