import dayjs from 'dayjs';
import type { TextKey } from '../../../i18n/textKeys';

/** The periods that the history can be asked for. Their places in the list are their codes. */
export const PERIODS: TextKey[] = [
  'ewallet.sort.today',
  'ewallet.sort.this_month',
  'ewallet.sort.last_month',
  'ewallet.sort.display_90days',
];

const START = 'YYYY-MM-DD[T00:00:00Z]';
const END = 'YYYY-MM-DD[T23:59:59Z]';

/**
 * First and last second of a period as the wallet takes them. The present day is told in universal time; of the longer
 * periods the wallet expects the calendar dates as they are.
 */
export function periodBounds(period: number, now = new Date()): [start: string, end: string] {
  const today = dayjs(now);
  if (period === 1) return [today.startOf('month').format(START), today.endOf('month').format(END)];
  if (period === 2) {
    const month = today.subtract(1, 'month');
    return [month.startOf('month').format(START), month.endOf('month').format(END)];
  }
  if (period === 3) return [today.subtract(90, 'day').format(START), today.format(END)];
  const toSecond = (time: dayjs.Dayjs) => time.toISOString().replace(/\.\d+/, '');
  return [toSecond(today.startOf('day')), toSecond(today.endOf('day'))];
}
