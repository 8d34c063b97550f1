/*
 * Builders of recorded answers. The booking engine's XML came through as JSON: each name has a prefix, and each
 * value stands in a one-element list.
 */

type SampleRow = Record<string, unknown[]>;

export const XML_INSTANCE = 'http://www.w3.org/2001/XMLSchema-instance';
/** The engine's word for "no value". */
const NIL = { $: { 'i:nil': 'true' } };
const contractOf = (name: string) => `eComm.B2C.DataContract${name && `.${name}`}`;

const namesIn = (list: string) => list.split(/\s+/).filter(Boolean);

/** A row of single values; most of its fields say nothing, so these are listed by the text that they share. */
export function sampleRow(
  prefix: 'a:' | 'b:' | '',
  values: Record<string, unknown>,
  sharedTexts: Record<string, string> = {},
  nilFields = '',
): SampleRow {
  const shared = Object.entries(sharedTexts).flatMap(([text, list]) =>
    namesIn(list).map((name) => [name, text]),
  );
  const nils = namesIn(nilFields).map((name) => [name, NIL]);
  const fields = [...shared, ...nils, ...Object.entries(values)];
  return Object.fromEntries(fields.map(([name, value]) => [`${prefix}${name}`, [value]]));
}

/** A list within a row. Without rows it holds its declaration alone. */
export const sampleList = (contract: string, rows: SampleRow[] = [], rowName = contract) => [
  { $: { 'xmlns:b': contractOf(contract) }, ...(rows.length > 0 && { [`b:${rowName}`]: rows }) },
];

export const nilList = (contract = '') => [{ $: { 'i:nil': 'true', 'xmlns:b': contractOf(contract) } }];

/** What the adapter puts around an answer. */
export const sampleAnswer = <Result>(result: Result, totalTime: number, responseTime = totalTime) => ({
  result,
  statusReason: 'OK',
  isSuccessful: true,
  success: true,
  responseTime,
  totalTime,
  statusCode: 200,
});

/** The engine fills codes up to their full length. */
export const CARD = 'CC'.padEnd(10);
export const NO_MODE = ' '.repeat(10);
export const NO_DATE = '0001-01-01T00:00:00';
export const NEVER = '1900-01-01T00:00:00';

/** What comes with the room of every sample. */
export const ENTITLEMENTS =
  'Best Available Rates Entitlements: \n- Colour TV with free movie channels\n- Room only';

/** So many days from the first one, each as the engine writes its midnight. The days must lie in one month. */
export const sampleDays = (month: string, first: number, count: number) =>
  Array.from({ length: count }, (_, at) => `${month}-${String(first + at).padStart(2, '0')}T00:00:00`);
