import dayjs, { type Dayjs } from 'dayjs';
import { addDays } from '../utils/dates/bookingDates';
import { resortToday } from '../utils/dates/resortDay';

/** What a calendar has chosen; without an end while the guest is still choosing. */
export type Stay = { start: Dayjs; end: Dayjs | null };

/** Tonight, or the first night of those that are offered. */
export function defaultStay(
  availableDates: readonly number[] = [],
  today = resortToday(),
): { start: Dayjs; end: Dayjs } {
  const offered = availableDates.find((day) => day >= today.valueOf());
  const start = offered === undefined ? today : dayjs(offered);
  return { start, end: addDays(start, 1) };
}
