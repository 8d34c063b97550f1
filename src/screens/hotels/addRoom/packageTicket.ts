import dayjs from 'dayjs';
import customParseFormat from 'dayjs/plugin/customParseFormat';
import type {
  ComboTimeRecord,
  PackageDateAnswer,
  PackageTicketDateRecord,
} from '../../../api/bookingEngine/roomRates';
import { listOf, toText } from '../../../utils/requests/plainValues';

dayjs.extend(customParseFormat);

/** The ticket of a package and the days on which it can be used. */
export type PackageTicket = {
  name: string;
  dates: PackageTicketDateRecord[];
  /** The ticket has several parts, each with times of its own. */
  isCombo: boolean;
};

export function readPackageTicket(answer: PackageDateAnswer | undefined): PackageTicket {
  const single = listOf<PackageTicketDateRecord>(answer?.['a:Value_lstEventBalance']);
  const isCombo = single.length === 0;
  const dates = isCombo ? listOf<PackageTicketDateRecord>(answer?.['a:Value_lstComboBalance']) : single;
  if (dates.length === 0) throw new Error('The package has no ticket dates.');
  return { name: toText(answer?.['a:TicketName']), dates, isCombo };
}

/** The engine writes the month first, then a 12-hour time. */
export const ticketDay = ({ 'a:sschDate': text }: PackageTicketDateRecord) =>
  dayjs(text.split(' ')[0], 'M/D/YYYY');

/** The days of a ticket, with the time where a day comes more than once. */
export function labelDates(dates: readonly PackageTicketDateRecord[]) {
  const days = dates.map((date) => ticketDay(date).format('DD MMM YYYY'));
  return dates.map((date, index) => {
    const day = days[index];
    if (days.indexOf(day) === days.lastIndexOf(day)) return { date, label: day };
    const [, time = '', half = ''] = date['a:sschDate'].split(' ');
    return { date, label: `${day}, ${time.slice(0, -3)} ${half}` };
  });
}

/** A part of a combined ticket with the times at which it can be used. */
export type TicketPart = { name: string; times: { id: string; label: string }[] };

export const readTicketPart = (part: ComboTimeRecord): TicketPart => ({
  name: toText(part['a:SubItemName']),
  times: listOf<ComboTimeRecord['a:subSSCH'][number]>(part['a:subSSCH']).map((time) => ({
    id: time['a:SCEID'],
    label: time['a:TimeDetail'],
  })),
});
