import type { PayMode } from './currencies';
import type { Day } from './days';

/** A price that the engine has given out. Whoever books names its id; the amount in the request is ignored. */
export type Rate = {
  id: string;
  /** The room's rate plan or the ticket's price group. */
  planId: string;
  day: Day;
  mode: PayMode;
  /** MYR or points. */
  amount: number;
};

const rates = new Map<string, Rate>();
const idsByOffer = new Map<string, string>();

/** The same offer keeps its id. */
export function rateFor(offer: Omit<Rate, 'id'>): Rate {
  const key = [offer.planId, offer.day, offer.mode, offer.amount].join('|');
  const id = idsByOffer.get(key) ?? String(700_001 + rates.size);
  const rate = { ...offer, id };
  idsByOffer.set(key, id);
  rates.set(id, rate);
  return rate;
}

export const findRate = (id: string | undefined) => rates.get(id ?? '');

export function resetRates() {
  rates.clear();
  idsByOffer.clear();
}
