/** What decides whether a guest counter may step. */
export interface StepRules {
  count: number;
  enabled: boolean;
  enabledMinus: boolean;
  maxNo?: number;
  minNo: number;
  supportMinNo: boolean;
  /** Seats left, as the booking engine gives them; absent when it tells nothing. */
  seatbalance?: number | string;
}

const DEFAULT_HIGHEST = 6;

export const highestCount = ({ maxNo }: Pick<StepRules, 'maxNo'>) => maxNo || DEFAULT_HIGHEST;

const seatsLeft = (seatbalance: StepRules['seatbalance']) =>
  seatbalance === undefined ? Number.POSITIVE_INFINITY : Number(seatbalance);

export const isSoldOut = (seatbalance: StepRules['seatbalance']) => seatsLeft(seatbalance) < 1;

export const isAtLowest = ({ supportMinNo, count, minNo }: StepRules) => supportMinNo && count === minNo;

export const canLower = (rules: StepRules) => rules.enabledMinus && rules.count > 0 && !isAtLowest(rules);

export const canRaise = (rules: StepRules) =>
  rules.enabled && rules.count < highestCount(rules) && rules.count < seatsLeft(rules.seatbalance);

/** The engine's price in the display currency. Without a usable rate it stays as it is. */
export const unitPrice = (price: number | string, exchangeRate?: number | string) =>
  (Number(price) / (Number(exchangeRate) || 1)).toFixed(2);
