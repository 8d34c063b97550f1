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

/** Takes the lists of one element off a record's values, at any depth; what is null becomes "". */
export function plain<Plain>(value: unknown): Plain {
  if (Array.isArray(value) && value.length <= 1) return plain(value[0] ?? '');
  if (typeof value !== 'object' || value === null) return (value ?? '') as Plain;
  if (Array.isArray(value)) return value.map((element) => plain(element)) as Plain;
  return Object.fromEntries(Object.entries(value).map(([field, inner]) => [field, plain(inner)])) as Plain;
}
