/*
 * Pins down which period is asked for and how the rows that come back are grouped, with a fixed
 * day passed in so that the real date plays no part.
 */
import dayjs from 'dayjs';
import { historyPeriod, historySections } from './historySections';

// The period ends two days before today and starts on the first of a month: on 10 January that is
// still 1 December, on 29 January it is 1 January. Widening moves that start back two months.
it.each([
  ['2027-01-10', false, '01122026', '08012027'],
  ['2027-01-29', false, '01012027', '27012027'],
  ['2027-01-29', true, '01112026', '27012027'],
])('asks on %s, widened: %s, from %s to %s', (today, isWidened, startdate, enddate) => {
  expect(historyPeriod(isWidened, dayjs(today))).toEqual({ startdate, enddate });
});

const row = (date: string, title_remark = date) => ({ date, title_remark, title_pcd: 'Points', value: '5' });
const told = (rows: Parameters<typeof historySections>[0]) =>
  historySections(rows, dayjs('2027-01-10T12:00')).map(({ isToday, date, entries }) => [
    isToday ? 'today' : date.format('MMM'),
    ...entries.map(({ name }) => name),
  ]);

// The two December rows share a time, and the later one in the input comes first. An empty remark
// falls back to `title_pcd`, and a row whose date can't be read is dropped.
it('lists today first, then the months, each from its newest entry', () => {
  const rows = [
    row('2026-12-24T10:00', 'dinner'),
    row('2027-01-10T09:00', 'breakfast'),
    row('2027-01-02T10:00', ''),
    row('2026-12-24T10:00', 'show'),
    row('2027-01-10T10:00', 'ride'),
    row('soon'),
  ];
  expect(told(rows)).toEqual([
    ['today', 'ride', 'breakfast'],
    ['Jan', 'Points'],
    ['Dec', 'show', 'dinner'],
  ]);
});

it('stops after fifteen entries, and names no month without any', () => {
  const january = Array.from({ length: 15 }, (_, index) => row(`2027-01-09T10:${10 + index}`));
  const [section, ...others] = told([row('2026-12-24T10:00'), ...january]);
  // The month's label and its fifteen entries. The December row comes first in the input but is
  // the oldest, so it is the one left out.
  expect(section).toHaveLength(16);
  expect(others).toEqual([]);
});
