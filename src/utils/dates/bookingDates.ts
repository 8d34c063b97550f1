import dayjs, { type Dayjs } from 'dayjs';
import { readDate } from './readDate';
import { toResortTime } from './resortDay';

type DateValue = Dayjs | Date;

const ENGINE_DATE = /^(\d{4}-\d\d-\d\d)T([01]\d|2[0-3]):([0-5]\d):([0-5]\d)(\.\d+)?([+-]\d\d:?\d\d)?$/;

/**
 * A date and time as the booking engine writes it: the resort's own, whatever offset it adds. Null when it is none.
 * A time that the phone's clock skips is read as the first one after it: in some places summer time begins at
 * midnight, and that day at one o'clock.
 */
export function readEngineDate(text: unknown): Dayjs | null {
  const [, day, hour, minute, second] = ENGINE_DATE.exec(toResortTime(String(text))) ?? [];
  const date = readDate(day, 'YYYY-MM-DD');
  if (!date) return null;
  return dayjs(
    new Date(date.year(), date.month(), date.date(), Number(hour), Number(minute), Number(second)),
  );
}

/** The day of an engine's date as people read it; what can't be read stays as it came. */
export const formatEngineDay = (text: string) => readEngineDate(text)?.format('DD MMM YYYY') ?? text;

/** The time of day in an engine's date, whatever the phone's clock does on that day; empty when there is none. */
export const formatEngineTime = (text: unknown) =>
  readEngineDate(String(text).replace(/^\d{4}-\d\d-\d\d/, '2000-01-01'))?.format('hh:mm a') ?? '';

/** The same for a product's own time. One without a time comes with midnight, on a day that says nothing. */
export const formatTimeIfAny = (text: string) => (/[T ]00:00/.test(text) ? '' : formatEngineTime(text));

/** The first moment of the day so many days later, which isn't midnight everywhere. */
export const addDays = (day: DateValue, count: number) => dayjs(day).add(count, 'day').startOf('day');

/** The form in which the booking engine takes dates. */
export const formateDateToNuvariFormat = (date: DateValue, format = 'DD/MM/YYYY') =>
  dayjs(date).format(format);

/** Nights between two days, whatever the times of day. */
export const getNoOfNights = (start: DateValue, end: DateValue) =>
  // Rounded, as the day on which the clocks change has 23 or 25 hours.
  Math.abs(Math.round(dayjs(end).startOf('day').diff(dayjs(start).startOf('day'), 'day', true)));

/** Labels of a rolling date display: each day of a short span, about every fifth part of a longer one. */
export function getDateRoller(
  from: DateValue | null | undefined,
  to: DateValue | null | undefined,
  format = 'DD MMM',
  placeholder = '-',
): string[] {
  if (!to) return placeholder ? [placeholder] : [];
  const last = dayjs(to);
  if (!from || last.isSame(from)) return [last.format(format)];
  if (last.isBefore(from)) return getDateRoller(to, from, format).reverse();

  const first = dayjs(from);
  const days = getNoOfNights(first, last);
  const step = days > 5 ? Math.floor(days / 5) : 1;
  const labels: string[] = [];
  for (let count = 0; first.add(count, 'day').isBefore(last); count += step) {
    labels.push(first.add(count, 'day').format(format));
  }
  const end = last.format(format);
  return labels.at(-1) === end ? labels : [...labels, end];
}

/** A day, or the span of two; empty without a first day. */
export function formatDateToLongString(
  first: DateValue | string | null | undefined,
  second?: DateValue | string | null,
  inFormat = 'MM/DD/YYYY',
): string {
  const [start, end] = [readDate(first, inFormat), readDate(second, inFormat)];
  if (!start) return '';
  if (!end || end.isSame(start)) return start.format('DD MMM YYYY');
  // Screens put further text right behind a span of one year: its last blank belongs to it.
  if (end.isSame(start, 'year')) return `${start.format('DD MMM')} - ${end.format('DD MMM YYYY')} `;
  return `${start.format('DD MMM YYYY')} - ${end.format('DD MMM YYYY')}`;
}

const DAY_FORMAT = 'YYYYMMDD';

/**
 * The days of a content record's availability text, such as "20260101-20260103,20260110", each as the
 * time of its local midnight. A single date stands for that day and the next.
 */
export function convertCMSDateToAppData(text?: string | null): number[] {
  return (text ?? '').split(',').flatMap((item) => {
    const [from, to] = item.split('-').map((day) => readDate(day.trim(), DAY_FORMAT));
    if (!from || to === null) return [];
    const last = to ?? addDays(from, 1);
    const days: number[] = [];
    for (let day = from; !day.isAfter(last); day = addDays(day, 1)) days.push(day.valueOf());
    return days;
  });
}
