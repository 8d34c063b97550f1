/*
 * Tests the minute at which the resort's date changes: 15:59 UTC is 23:59 there, 16:00 is already
 * New Year.
 */
import dayjs from 'dayjs';
import { resortToday } from './resortDay';

it.each([
  ['2026-12-31T15:59:00Z', '31/12/2026'],
  ['2026-12-31T16:00:00Z', '01/01/2027'],
])('at %s it is %s at the resort, wherever the phone is', (time, date) => {
  const today = resortToday(dayjs(time).valueOf());
  expect(today.format('DD/MM/YYYY')).toBe(date);
  expect(today.isSame(today.startOf('day'))).toBe(true);
});
