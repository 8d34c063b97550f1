import { amountText, CASH, type Currency, IN_POINTS, toMoney } from '../currencies';
import { dateTime } from '../days';
import { engineRow, type Text } from '../wire';
import type { Cart, CartItem } from './carts';

/** The price of a row: for one piece, or for all of a package, whose quantity doesn't multiply it. */
const ratedPrice = ({ price, quantity, isPackage }: CartItem) => (isPackage ? price * quantity : price);

export const cartRow = (cart: Cart, item: CartItem, words: (text: Text) => string, currency: Currency) =>
  engineRow({
    OTCID: cart.id,
    OTCSMID: item.groupId,
    OTCdetailID: item.id,
    ProductID: item.productId,
    ProductName: words(item.name),
    ProductType: words(item.kind),
    ProductDate: dateTime(item.day),
    ProductTime: dateTime(item.day, item.time),
    ProductQuantity: item.quantity,
    CheckInDate: dateTime(cart.items.find(({ groupId }) => groupId === item.groupId)?.day ?? item.day),
    CheckOutDate: dateTime(item.until ?? item.day),
    Rate1: amountText(ratedPrice(item), item.mode, currency),
    PPID: item.ratePlanId,
    SSCHID: item.scheduleId ?? '0',
    sschCode: item.scheduleCode ?? '',
    // Points have no currency, and money is what isn't points.
    dcCode1: item.mode === IN_POINTS ? null : currency.code,
    DPMID1: item.mode === IN_POINTS ? IN_POINTS : null,
    isPackage: Boolean(item.isPackage),
    isSpecialEvent: false,
    ShowSeat: item.seats ?? '',
  });

/** What the rows of a cart add up to, each rounded as it is shown. */
export function cartTotals({ items }: Cart, currency: Currency) {
  let [cash, points] = [0, 0];
  for (const item of items) {
    const count = item.isPackage ? 1 : item.quantity;
    if (item.mode === CASH) cash += toMoney(ratedPrice(item), currency) * count;
    else points += ratedPrice(item) * count;
  }
  return { cash: Math.round(cash * 100) / 100, points };
}
