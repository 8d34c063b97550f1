import { showAmount, toAmountText, toCents } from '../../../utils/money/amounts';

/** The amount field: its text, and the ringgit that it stands for. */
export type Amount = { value: number; text: string };

export const NO_AMOUNT: Amount = { value: 0, text: '0.00' };
/** The field empties for typing. */
export const EMPTIED: Amount = { value: 0, text: '' };

export const presetAmount = (value: number): Amount => ({ value, text: toAmountText(value) });

/** An amount as it is typed. What is no number counts as none. Many countries' phones offer a comma in place of the point. */
export function typeAmount(typed: string): Amount {
  const text = /^\d*,\d{0,2}$/.test(typed) ? typed.replace(',', '.') : typed;
  const value = /^\d*\.?\d*$/.test(text) ? Number(text) : 0;
  return value ? { value, text } : NO_AMOUNT;
}

/** An amount once its field is left. */
export function settleAmount({ value }: Amount): Amount {
  const rounded = toCents(value) / 100;
  return { value: rounded, text: showAmount(rounded) };
}
