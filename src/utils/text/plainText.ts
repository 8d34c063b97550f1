/** A name, number or other short text of a record: back ends write null for one that is missing, and some as numbers. */
export const plainText = (value: unknown) => String(value ?? '');
