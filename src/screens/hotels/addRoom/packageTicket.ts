import dayjs from 'dayjs';
import customParseFormat from 'dayjs/plugin/customParseFormat';
import type { PackageDateAnswer, PackageTicketDateRecord } from '../../../api/bookingEngine/roomRates';

dayjs.extend(customParseFormat);

/** The ticket of a package and the days on which it can be used. */
export type PackageTicket = {
  name: string;
  dates: PackageTicketDateRecord[];
  /** The ticket has several parts, each with times of its own. */
  isCombo: boolean;
};

export function readPackageTicket(answer: PackageDateAnswer | undefined): PackageTicket {
  const single = answer?.['a:Value_lstEventBalance'];
  const dates = single ?? answer?.['a:Value_lstComboBalance'] ?? [];
  if (dates.length === 0) throw new Error('The package has no ticket dates.');
  return { name: answer?.['a:TicketName'] ?? '', dates, isCombo: !single };
}

/** The engine writes the month first, then a time that says nothing. */
export const ticketDay = ({ 'a:sschDate': text }: PackageTicketDateRecord) =>
  dayjs(text.split(' ')[0], 'M/D/YYYY');
