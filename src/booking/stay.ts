import dayjs, { type Dayjs } from 'dayjs';
import { addDays } from '../utils/dates/bookingDates';
import { resortToday } from '../utils/dates/resortDay';

/** What a calendar has chosen; without an end while the guest is still choosing. */
export type Stay = { start: Dayjs; end: Dayjs | null };

/** The stay that the guest looks for. */
export type RoomDetails = {
  START_DATE: Dayjs;
  END_DATE: Dayjs;
  roomCount: number;
  guestCount: number;
};

/** Tonight, or the first night of those that are offered. */
export function defaultStay(
  availableDates: readonly number[] = [],
  today = resortToday(),
): { start: Dayjs; end: Dayjs } {
  const offered = availableDates.find((day) => day >= today.valueOf());
  const start = offered === undefined ? today : dayjs(offered);
  return { start, end: addDays(start, 1) };
}
