/** The rewards points, as a currency that a member can pay in. */
export const POINTS = 'VP';

/** The resort's own currency. */
export const RESORT_CURRENCY = 'MYR';

/** In which members see cash who otherwise pay in points: some things can't be had for those. */
export const cashCurrencyOf = (dccode: string) => (dccode === POINTS ? RESORT_CURRENCY : dccode);
