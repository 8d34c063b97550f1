import type { Params } from '../adapter';

/*
 * The engine's answers are XML turned into JSON: each member has a prefix, and its value stands as text in
 * a one-element list.
 */

export type Text = { en: string; zh: string };

type Value = string | number | boolean | null | undefined | object;

/** An absent value has attributes alone. */
const NIL = { $: { 'i:nil': 'true' } };

/** Texts are escaped twice on their way. */
const textOf = (value: string | number | boolean) => String(value).replaceAll('&', '&amp;amp;');

const element = (value: Value) =>
  value === null || value === undefined ? NIL : typeof value === 'object' ? value : textOf(value);

export const engineRow = (members: Record<string, Value>, prefix: 'a:' | 'b:' | '' = 'a:') =>
  Object.fromEntries(Object.entries(members).map(([name, value]) => [prefix + name, [element(value)]]));

/** Rows as some operations leave them: a single one stands by itself, and none is an empty text. */
export const bareRows = (rows: object[]) => (rows.length > 1 ? rows : (rows[0] ?? ''));

/** A list within a member. */
export const nestedRows = (name: string, rows: object[]) =>
  rows.length === 0
    ? ''
    : {
        $: { 'xmlns:b': 'http://schemas.datacontract.org/2004/07/Engine' },
        [name]: bareRows(rows),
      };

/** Lists lose their form on the way: an empty one is null, and the record of a list of one stands alone. */
export const looseList = <Row>(rows: Row[]) => (rows.length > 1 ? rows : (rows[0] ?? null));

/** A list of texts in a namespace of its own, as codes come. */
export const textList = (text: string) => ({
  $: { 'xmlns:c': 'http://schemas.microsoft.com/2003/10/Serialization/Arrays' },
  'c:string': [text],
});

/** An element with attributes has its text under "_". */
export const attributedText = (text: string | number) => ({ _: textOf(text), $: { xmlns: '' } });

/** The language id comes under several names: 1 is English, 2 Chinese. */
export const wordsFor =
  ({ language, lgid, langid }: Params) =>
  (text: Text) =>
    [language, lgid, langid].includes('2') ? text.zh : text.en;

/** Lists travel joined by commas; a value that the app doesn't have arrives as "null" or "undefined". */
export const readList = (text: string | undefined) => readText(text).split(',');
export const readText = (text: string | undefined) =>
  text === undefined || text === 'null' || text === 'undefined' ? '' : text;
