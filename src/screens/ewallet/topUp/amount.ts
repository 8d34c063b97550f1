import { showAmount, toAmountText, toCents } from '../../../utils/money/amounts';

/** The amount field: its text, and the ringgit that it stands for. */
export type Amount = { value: number; text: string };

export const NO_AMOUNT: Amount = { value: 0, text: '0.00' };
/** The field empties for typing. */
export const EMPTIED: Amount = { value: 0, text: '' };

export const presetAmount = (value: number): Amount => ({ value, text: toAmountText(value) });

/** An amount as it is typed. What is no number counts as none. */
export function typeAmount(text: string): Amount {
  const value = /^\d*\.?\d*$/.test(text) ? Number(text) : 0;
  return value ? { value, text } : NO_AMOUNT;
}

/** An amount once its field is left. */
export function settleAmount({ value }: Amount): Amount {
  const rounded = toCents(value) / 100;
  return { value: rounded, text: showAmount(rounded) };
}
