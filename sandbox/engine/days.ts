import dayjs from 'dayjs';
import customParseFormat from 'dayjs/plugin/customParseFormat';

dayjs.extend(customParseFormat);

/** A calendar day of the resort, written "YYYY-MM-DD". */
export type Day = string;

const DAY = 'YYYY-MM-DD';
/** The forms in which requests name a day. */
const FORMS = ['DD/MM/YYYY', 'DD MMM YYYY', DAY];

export function readDay(text: string | undefined): Day | undefined {
  const date = dayjs(text ?? '', FORMS, true);
  return date.isValid() ? date.format(DAY) : undefined;
}

export const today = (): Day => dayjs().format(DAY);
export const addDays = (day: Day, days: number): Day => dayjs(day).add(days, 'day').format(DAY);
export const daysBetween = (from: Day, to: Day) => Math.round(dayjs(to).diff(dayjs(from), 'day', true));
/** 0 is Sunday. */
export const weekday = (day: Day) => dayjs(day).day();

/** The days from the first up to, but without, the last: the nights of a stay. */
export const nightsOf = (from: Day, to: Day): Day[] =>
  Array.from({ length: Math.max(0, daysBetween(from, to)) }, (_, index) => addDays(from, index));

export const dateTime = (day: Day, time = '00:00') => `${day}T${time}:00`;
export const localTime = (date: Date) => dayjs(date).format('YYYY-MM-DDTHH:mm:ss');
/** As the hotels and the theme park write it: a blank before the time, and no seconds. */
export const looseTime = (dateTime: string) => dateTime.slice(0, 16).replace('T', ' ');
/** Month first, with a 12-hour clock, as the package operations write it. */
export const packageDate = (dateTime: string) => dayjs(dateTime).format('M/D/YYYY hh:mm:ss A');
