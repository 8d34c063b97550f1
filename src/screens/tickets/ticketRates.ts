import { listOf, toText } from '../../utils/requests/plainValues';

/** A seat category or an age group, with the ids that its price is booked by. */
export type TicketRate = {
  label: string;
  /** For one ticket: points, or MYR whatever the member's currency. */
  price: string;
  productId: string;
  pprdid: string;
  ppid: string;
  pid: string;
  ptqmid: string;
  /** Shows have a code for each seat type, other tickets one for each time. */
  sttCode: string;
  sschCode: string;
  /** Absent when the engine tells nothing. */
  seatsLeft?: number;
  /** What a combined ticket holds besides. The guest picks a time of each. */
  parts: TicketPart[];
};

export type TicketPart = { name: string; times: { id: string; label: string }[] };

type Row = Record<string, unknown>;
const COMBINED = '1';

const readPart = (part: Row): TicketPart => ({
  name: toText(part['a:subEventName']),
  times: listOf<Row>(part['a:lstSubEventSchedules']).map((time) => ({
    id: toText(time['a:ComboID']),
    label: toText(time['a:TimeDetail']),
  })),
});

/** The text of a member of a rate row. */
export const readRate = (row: object, member: string) => toText((row as Row)[`b:${member}`]);

/** The rates of a day and time, in the engine's order. */
export function readTicketRates(rows: readonly object[]): TicketRate[] {
  return (rows as readonly Row[]).map((row) => {
    const read = (member: string) => readRate(row, member);
    const seats = read('SeatBalance');
    return {
      label: read('pplDisplayDesc'),
      price: read('prhmRate1'),
      productId: read('ProductID'),
      pprdid: read('PPRDID'),
      ppid: read('PPID'),
      pid: read('PID'),
      ptqmid: read('PTQMID'),
      sttCode: read('sttCode'),
      sschCode: read('sschCode'),
      seatsLeft: seats === '' ? undefined : Number(seats),
      parts: read('EventType') === COMBINED ? listOf<Row>(row.comboItemSchedule).map(readPart) : [],
    };
  });
}
