export const toCents = (amount: string | number) => Math.round(Number(amount) * 100);

/** With two decimals and no comma between thousands, as payments are sent. */
export const toAmountText = (amount: string | number) => (toCents(amount) / 100).toFixed(2);
