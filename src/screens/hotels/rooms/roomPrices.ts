import type { RoomInfo } from '../../../booking/roomInfo';

/** The smallest discount, as a share, that is worth a banner. */
const DISCOUNT = 0.05;

const toNumber = (price = '') => (price === '' ? Number.NaN : Number(price));

type Prices = Pick<RoomInfo, 'priceInCurrency' | 'priceInVP'> & { maxPriceInCurrency?: string };

/** What a room's card says about its price: the parts that are absent aren't for sale. */
export function roomPrices({ priceInCurrency, priceInVP, maxPriceInCurrency }: Prices) {
  const [cash, points, highest] = [priceInCurrency, priceInVP, maxPriceInCurrency].map(toNumber);
  const isSoldOut = cash <= -1 && points <= -1;
  const isPointsOnly = cash <= -1 && points > -1;
  return {
    isSoldOut,
    isDiscounted: !isSoldOut && highest > 0 && (highest - cash) / highest >= DISCOUNT,
    cash: isSoldOut || isPointsOnly || Number.isNaN(cash) ? undefined : cash.toFixed(2),
    points: !isSoldOut && points > -1 ? String(Math.round(points)) : undefined,
  };
}
