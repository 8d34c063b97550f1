/** What stands out from the page, by how far it does. */
export const SHADOWS = {
  low: { boxShadow: '0px 1px 3px rgba(0, 0, 0, 0.16)' },
  button: { boxShadow: '1px 2px 4px rgba(0, 0, 0, 0.2)' },
  card: { boxShadow: '0px 4px 16px rgba(0, 0, 0, 0.1)' },
};
