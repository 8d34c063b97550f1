import dayjs, { type Dayjs } from 'dayjs';
import type { CartItemRecord } from '../api/bookingEngine/cart';
import { readText } from '../api/bookingEngine/records';

type Day = Dayjs | Date;

/** What a guest puts into the cart at once, as the cart lists it afterwards. */
export type Wanted = {
  /** A rate plan may hold for several rooms. */
  roomId?: string;
  /** A room, or each kind of ticket, by its rate plan. */
  lines: { ppid: string; count: number }[];
  day: Day | null;
  /** The day on which a stay ends. */
  until?: Day;
  /** The time of a ticket. */
  scheduleId?: string;
  /** What the cart doesn't list, but tells this choice from another, such as the names of pass holders. */
  details?: unknown;
};

const dayText = (day: Day) => dayjs(day).format('YYYY-MM-DD');

/** The same for the same choice. */
export const keyOf = ({ day, until, ...wanted }: Wanted) =>
  JSON.stringify([day && dayText(day), until && dayText(until), wanted]);

/** Ids of line groups only grow, so the newest one tells what came later. */
export const newestGroup = (rows: readonly CartItemRecord[]) =>
  Math.max(0, ...rows.map((row) => Number(readText(row, 'a:OTCSMID'))));

/** What was put into the cart at once. */
export type LineGroup = { id: string; rows: CartItemRecord[] };

export function groupLines(lines: readonly CartItemRecord[]): LineGroup[] {
  const groups = new Map<string, CartItemRecord[]>();
  for (const line of lines) {
    const id = readText(line, 'a:OTCSMID');
    groups.set(id, [...(groups.get(id) ?? []), line]);
  }
  return [...groups].map(([id, rows]) => ({ id, rows }));
}

export function isFor({ roomId, lines, day, until, scheduleId }: Wanted, { rows }: LineGroup) {
  const every = (member: keyof CartItemRecord, isRight: (text: string) => boolean) =>
    rows.every((row) => isRight(readText(row, member)));
  // A stay has a row for each night, all of one rate plan.
  const listed = new Set(
    rows.map((row) => `${readText(row, 'a:PPID')} ${readText(row, 'a:ProductQuantity')}`),
  );
  const isLine = ({ ppid, count }: Wanted['lines'][number]) => listed.has(`${ppid} ${count}`);
  return (
    listed.size === lines.length &&
    lines.every(isLine) &&
    (!day || every('a:CheckInDate', (date) => date.startsWith(dayText(day)))) &&
    (!until || every('a:CheckOutDate', (date) => date.startsWith(dayText(until)))) &&
    (!roomId || every('a:ProductID', (id) => id === roomId)) &&
    (!scheduleId || every('a:SSCHID', (id) => id === scheduleId))
  );
}
