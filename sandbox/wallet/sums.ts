/** Reads a sum in ringgit that a tester has typed; 0 when it is none. */
export const minorUnits = (text: unknown) =>
  /^\d{1,7}(\.\d\d?)?$/.test(String(text)) ? Math.round(Number(text) * 100) : 0;

export const ringgit = (amount: number) => `RM ${(amount / 100).toFixed(2)}`;
