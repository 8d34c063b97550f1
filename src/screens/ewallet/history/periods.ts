import dayjs from 'dayjs';
import type { TextKey } from '../../../i18n/textKeys';
import { toWalletTime } from '../../../services/wallet/history';

/** The periods that the history can be asked for. Their places in the list are their codes. */
export const PERIODS: TextKey[] = [
  'ewallet.sort.today',
  'ewallet.sort.this_month',
  'ewallet.sort.last_month',
  'ewallet.sort.display_90days',
];

/** First and last second of a period of the member's own calendar. */
export function periodBounds(period: number, now = new Date()): [start: string, end: string] {
  const today = dayjs(now);
  const lastMonth = today.subtract(1, 'month');
  const [start, end] = [
    [today.startOf('day'), today.endOf('day')],
    [today.startOf('month'), today.endOf('month')],
    [lastMonth.startOf('month'), lastMonth.endOf('month')],
    [today.subtract(90, 'day').startOf('day'), today.endOf('day')],
  ][period];
  return [toWalletTime(start), toWalletTime(end)];
}
