/** Day starts; in range mode the end is null until it has been chosen. */
export interface ChosenDays {
  start: number | null;
  end: number | null;
}

/** What a day is to the selection; `openStart` waits for its end, `onlyDay` is start and end at once. */
export type DayRole = 'none' | 'single' | 'openStart' | 'start' | 'end' | 'onlyDay' | 'between';

export function dayRole(date: number, { start, end }: ChosenDays, allowRangeSelection: boolean): DayRole {
  if (start === null) return 'none';
  if (!allowRangeSelection) return date === start ? 'single' : 'none';
  if (end === null) return date === start ? 'openStart' : 'none';
  if (date === start) return start === end ? 'onlyDay' : 'start';
  if (date === end) return 'end';
  return date > start && date < end ? 'between' : 'none';
}

/**
 * Whether a blank carries the range on, from one month into the next. `date` is the day of the month nearest to
 * the blank. A range over New Year leaves its blanks plain.
 */
export function isBlankInRange(date: number, isBeforeFirst: boolean, { start, end }: ChosenDays): boolean {
  if (start === null || end === null) return false;
  if (new Date(start).getMonth() >= new Date(end).getMonth()) return false;
  return isBeforeFirst ? start < date && date <= end : start <= date && date < end;
}
