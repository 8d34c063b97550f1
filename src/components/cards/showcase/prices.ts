export type Price = number | string | null | undefined;

const isAbsent = (price: Price) => price === undefined || price === null || price === '';

/** NaN for what is not a number, which fails every comparison. */
const toNumber = (price: Price) => (isAbsent(price) ? Number.NaN : Number(price));

/** The lowest rates of a hotel: null leaves out the price line, an empty record means sold out. */
export function hotelRates(cash: Price, points: Price): { cash?: string; points?: string } | null {
  if ((isAbsent(cash) && isAbsent(points)) || (cash === 'NA' && points === 'NA')) return null;
  const [cashRate, pointsRate] = [toNumber(cash), toNumber(points)];
  return {
    cash: cashRate > -1 ? cashRate.toFixed(2) : undefined,
    points: pointsRate > -1 ? String(Math.trunc(pointsRate)) : undefined,
  };
}

/** The cash price of a ticket, whatever its sign; null without one. */
export const ticketPrice = (cash: Price) => (isAbsent(cash) ? null : toNumber(cash).toFixed(2));

/** A card without any price can be pressed; one that is sold out can't. */
export const isSoldOut = (cash: Price, points: Price) => toNumber(cash) < 0 && !(toNumber(points) >= 0);
