/** The text forms that the back end receives; a nested record must come encoded already. */
export const stringifyObjectVal = (record: object): Record<string, string> =>
  Object.fromEntries(Object.entries(record).map(([name, value]) => [name, String(value)]));
