import { commaFunction } from '../text/numbers';

export const toCents = (amount: string | number) => Math.round(Number(amount) * 100);

export const fromCents = (cents: number) => (cents / 100).toFixed(2);

/** With two decimals and no comma between thousands, as payments are sent. */
export const toAmountText = (amount: string | number) => fromCents(toCents(amount));

/** "1,250.00", for people to read. */
export const showAmount = (amount: number | string) => commaFunction((Number(amount) || 0).toFixed(2));
