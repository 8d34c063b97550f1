import { formatEngineDay } from '../dates/bookingDates';
import { isTrue } from '../isTrue';
import { type EngineResponse, type FlatEngineRecord, flattenAll, rowsOf } from './engineRows';

/** What a line is priced and removed by. */
const NEEDED_FIELDS = ['a:OTCSMID', 'a:ProductID', 'a:Rate1'] as const;
const OTHER_FIELDS = [
  'a:dcCode1',
  'a:DPMID1',
  'a:ProductName',
  'a:ProductType',
  'a:CheckInDate',
  'a:CheckOutDate',
  'a:PPID',
  'a:OTCdetailID',
  'a:ProductDate',
  'a:ProductQuantity',
  'a:OTCID',
  'a:sschCode',
  'a:ProductTime',
  'a:isPackage',
  'a:ShowSeat',
] as const;

type CartRow = FlatEngineRecord<(typeof NEEDED_FIELDS | typeof OTHER_FIELDS)[number]>;

export type CartLine = CartRow & {
  /** The price of one unit over all days of the line. */
  subTotal: string;
  /** The last day first. */
  daysValue: { dataVal: string; price: string }[];
};

export type CartGroup<Line> = { 'a:OTCSMID': string; details: Line[] };

/** "1" is money, "2" is points; other values say nothing. */
const PAYMENT_MODES = ['1', '2'];

const addAmounts = (one: string, other: string) =>
  String(Math.round((Number(one) + Number(other)) * 100) / 100);

/**
 * The quantity multiplies a line's rate, so only rows of one quantity can share a line. Two adults and two
 * children are different lines too.
 */
const belongsTo = (line: CartLine, row: CartRow) =>
  (['a:OTCSMID', 'a:ProductType', 'a:ProductQuantity', 'a:isPackage'] as const).every(
    (field) => line[field] === row[field],
  );

function addRow(line: CartLine, row: CartRow, day: CartLine['daysValue'][number]) {
  const rate = addAmounts(line['a:Rate1'], row['a:Rate1']);
  Object.assign(line, { 'a:Rate1': rate, subTotal: rate, daysValue: [day, ...line.daysValue] });
  if (PAYMENT_MODES.includes(row['a:DPMID1'])) line['a:DPMID1'] = row['a:DPMID1'];
}

/** Unlike `Number`, takes no empty text for 0. */
const isAmount = (text: string) => text.trim() !== '' && Number.isFinite(Number(text));

const hasPrice = (row: CartRow) =>
  isAmount(row['a:Rate1']) && (isTrue(row['a:isPackage']) || isAmount(row['a:ProductQuantity']));

/**
 * The lines of the cart; nothing when the answer holds none, or a row without a price: a cart is paid whole, so its
 * total must not leave out what the engine will charge.
 */
export function getCartResponse(response?: EngineResponse): CartLine[] | undefined {
  if (!response) return [];
  if (response.result === undefined) return undefined;
  const sent = rowsOf(response);
  const rows = flattenAll(sent, NEEDED_FIELDS, OTHER_FIELDS);
  if (rows.length < sent.length || !rows.every(hasPrice)) return undefined;
  const lines: CartLine[] = [];
  for (const row of rows) {
    const day = { dataVal: formatEngineDay(row['a:ProductDate']), price: row['a:Rate1'] };
    const line = lines.find((other) => belongsTo(other, row));
    if (line) addRow(line, row, day);
    else lines.push({ ...row, subTotal: row['a:Rate1'], daysValue: [day] });
  }
  return lines.length > 0 ? lines : undefined;
}

/** The lines of each product added to the cart, in the order of the cart. */
export function groupByOTCSMID<Line extends { 'a:OTCSMID': string }>(
  lines: readonly Line[],
): CartGroup<Line>[] {
  const groups = new Map<string, CartGroup<Line>>();
  for (const line of lines) {
    const id = line['a:OTCSMID'];
    const group = groups.get(id);
    if (group) group.details.push(line);
    else groups.set(id, { 'a:OTCSMID': id, details: [line] });
  }
  return [...groups.values()];
}
