export const WEEKDAYS = ['Sun', 'Mon', 'Tue', 'Wed', 'Thu', 'Fri', 'Sat'];
export const WEEKDAYS_MON = ['Mon', 'Tue', 'Wed', 'Thu', 'Fri', 'Sat', 'Sun'];
export const MONTHS = [
  'January',
  'February',
  'March',
  'April',
  'May',
  'June',
  'July',
  'August',
  'September',
  'October',
  'November',
  'December',
];
export const MAX_COLUMNS = 7;

/** `month` counts from 0. */
export const getDaysInMonth = (month: number, year: number) => new Date(year, month + 1, 0).getDate();

/**
 * The calendar's rules work on day starts: the milliseconds of a day's local midnight. Neighbouring days are
 * found by date, since the day on which the clocks change is not 24 hours long.
 */
export const dayStart = (year: number, month: number, day: number) => new Date(year, month, day).getTime();

export function addDays(start: number, days: number): number {
  const date = new Date(start);
  return dayStart(date.getFullYear(), date.getMonth(), date.getDate() + days);
}

export interface YearMonth {
  currentMonth: number;
  currentYear: number;
}

export function addMonths({ currentMonth, currentYear }: YearMonth, step: number): YearMonth {
  const date = new Date(currentYear, currentMonth + step, 1);
  return { currentMonth: date.getMonth(), currentYear: date.getFullYear() };
}
