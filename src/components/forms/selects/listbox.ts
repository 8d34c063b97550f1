/** Properties of an open list, which let the arrow keys walk its options. Only browsers need them. */
export const listbox = (_label: string): object => ({});
