import dayjs, { type Dayjs } from 'dayjs';
import type { PointsHistoryRow } from '../api';

const DAY = 'DDMMYYYY';
const ROW_LIMIT = 15;

/** The period that the page asks for: at first about a month, then two months more. */
export function historyPeriod(isWidened: boolean, today = dayjs()) {
  const start = isWidened ? today.subtract(2, 'month') : today.subtract(28, 'day');
  return {
    startdate: start.startOf('month').format(DAY),
    enddate: today.subtract(2, 'day').format(DAY),
  };
}

export type HistoryEntry = { id: number; name: string; value: string; date: Dayjs };
/** The entries of today, or of the month in which `date` lies. */
export type HistorySection = { isToday: boolean; date: Dayjs; entries: HistoryEntry[] };

/** The newest transactions: today's, then by month. */
export function historySections(rows: readonly PointsHistoryRow[], today = dayjs()): HistorySection[] {
  const newestFirst = rows
    .map(({ date, title_remark, title_pcd, value }, id) => ({
      id,
      name: title_remark || title_pcd || '',
      value: String(value ?? ''),
      date: dayjs(date ?? ''),
    }))
    .filter(({ date }) => date.isValid())
    .sort((one, other) => other.date.valueOf() - one.date.valueOf() || other.id - one.id)
    .slice(0, ROW_LIMIT);

  const sections: HistorySection[] = [];
  for (const entry of newestFirst) {
    const isToday = entry.date.isSame(today, 'day');
    const last = sections.at(-1);
    if (last?.isToday === isToday && last.date.isSame(entry.date, 'month')) last.entries.push(entry);
    else sections.push({ isToday, date: entry.date, entries: [entry] });
  }
  return sections;
}
