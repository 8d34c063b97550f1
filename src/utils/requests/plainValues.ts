import { filterCharacters } from '../text/htmlCharacters';

/*
 * The back ends pass on XML turned into JSON, written by many hands: a value may stand in a list of its own, an empty
 * list may be null, "" or missing, and a list of one a bare record. Each reply is made plain by these functions where
 * it is read, so that no page needs care of its own.
 */

/** The elements of a list, however it was written. */
export function listOf<Row>(value: unknown): Row[] {
  const list = Array.isArray(value) ? value : [value];
  return list.filter((element) => element !== null && element !== undefined && element !== '');
}

/** A value that is HTML, as it stands: "" when there is none. An element with attributes has its text under "_". */
export function toHtml(value: unknown): string {
  const [first] = listOf<unknown>(value);
  if (typeof first === 'object' && first !== null) return '_' in first ? toHtml(first._) : '';
  return String(first ?? '');
}

/** The text of a value. Some texts were escaped twice on their way. */
export const toText = (value: unknown) => filterCharacters(filterCharacters(toHtml(value)));

/**
 * A value without the lists of one element around it or, at any depth, in it. What isn't true or false is a text, as
 * some systems write numbers and others texts for the same codes.
 */
export function plain<Plain>(value: unknown): Plain {
  if (Array.isArray(value)) return (value.length > 1 ? value.map(plain) : plain(value[0])) as Plain;
  if (typeof value === 'boolean') return value as Plain;
  if (typeof value !== 'object' || value === null || '_' in value) return toText(value) as Plain;
  return Object.fromEntries(Object.entries(value).map(([field, inner]) => [field, plain(inner)])) as Plain;
}

/** The records of a list, each of them plain. */
export const plainRows = <Row>(value: unknown) => listOf(value).map((row) => plain<Row>(row));
