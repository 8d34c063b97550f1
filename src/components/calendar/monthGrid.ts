import { dayStart, getDaysInMonth, MAX_COLUMNS, type YearMonth } from './calendarUtils';

interface GridCell {
  /** 1 to 31, or null for a blank before the 1st or after the last day. */
  day: number | null;
  /** Day start; a blank stands for the nearest day of the month. */
  date: number;
  column: number;
}

/** The month's cells, row by row. */
export function layOutMonth({ currentMonth, currentYear }: YearMonth, startFromMonday = false): GridCell[][] {
  const days = getDaysInMonth(currentMonth, currentYear);
  const firstWeekday = new Date(currentYear, currentMonth, 1).getDay();
  const offset = startFromMonday ? (firstWeekday + 6) % MAX_COLUMNS : firstWeekday;

  return Array.from({ length: Math.ceil((days + offset) / MAX_COLUMNS) }, (_, row) =>
    Array.from({ length: MAX_COLUMNS }, (_, column) => {
      const position = row * MAX_COLUMNS + column - offset + 1;
      const nearest = Math.min(Math.max(position, 1), days);
      return {
        day: position === nearest ? position : null,
        date: dayStart(currentYear, currentMonth, nearest),
        column,
      };
    }),
  );
}
