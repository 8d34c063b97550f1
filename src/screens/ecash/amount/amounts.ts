const EMPTY = '0.00';

/**
 * What an amount field shows after a change. Only whole ringgit can be typed; a digit typed into "0.00" takes its
 * place.
 */
export function typeAmount(shown: string, typed: string): string {
  const isIntoEmpty = shown === EMPTY && Number(typed) !== 0 && !/^\d+$/.test(typed);
  const text = isIntoEmpty ? typed.replace(/[.0]/g, '') : typed;
  return /^\d+$/.test(text) && Number(text) > 0 ? text : EMPTY;
}

/** The larger limit wins where the two contradict each other. */
export const withinLimits = (amount: number, least: number, most: number) =>
  Math.round((amount > most ? most : Math.max(amount, least)) * 100) / 100;
