/*
 * Tests how the booking engine's dates are read and written, mostly with tables that pair inputs
 * with the expected result. The expected dates are built from local date parts by two small
 * helpers, so they follow the time zone of the machine. Instants are compared as numbers, since
 * two date objects are never identical.
 */
import dayjs from 'dayjs';
import {
  convertCMSDateToAppData,
  formatDateToLongString,
  getDateRoller,
  readEngineDate,
} from './bookingDates';

const january = (day: number) => dayjs(new Date(2026, 0, day));
const march = (day: number) => new Date(2026, 2, day);

// 12:30 in UTC is 20:30 on the resort's clock, while an offset of +08:00 is dropped without
// shifting the time. A day that the month lacks, hour 24 and a missing time give null.
it.each([
  ['2026-01-04T20:30:00', january(4).hour(20).minute(30)],
  ['2026-01-04T20:30:00.127+08:00', january(4).hour(20).minute(30)],
  ['2026-01-04T12:30:00.000Z', january(4).hour(20).minute(30)],
  ['2026-01-04 20:30', january(4).hour(20).minute(30)],
  ['2026-01-04 12:30:00Z', january(4).hour(20).minute(30)],
  ['2026-02-30T00:00:00', null],
  ['2026-01-04T24:00:00', null],
  ['2026-01-04', null],
  [undefined, null],
])("reads the engine's date %p", (text, date) => {
  expect(readEngineDate(text)?.valueOf()).toBe(date?.valueOf());
});

// From 1 to 20 January there are 19 nights, so the step is floor(19 / 5) = 3; the 20th falls
// between steps and is appended.
it.each([
  [null, null, ['-']],
  [null, january(4), ['04 Jan']],
  [january(4), january(4), ['04 Jan']],
  [january(1), january(4), ['01 Jan', '02 Jan', '03 Jan', '04 Jan']],
  [january(4), january(1), ['04 Jan', '03 Jan', '02 Jan', '01 Jan']],
  [january(1), january(20), ['01 Jan', '04 Jan', '07 Jan', '10 Jan', '13 Jan', '16 Jan', '19 Jan', '20 Jan']],
])('rolls from %s to %s', (from, to, labels) => {
  expect(getDateRoller(from, to)).toEqual(labels);
});

it.each([
  [march(1), null, '01 Mar 2026'],
  ['03/01/2026', '03/01/2026', '01 Mar 2026'],
  [march(1), march(3), '01 Mar - 03 Mar 2026 '],
  [new Date(2025, 11, 31), january(2), '31 Dec 2025 - 02 Jan 2026'],
  [null, march(1), ''],
])('writes %s to %s as "%s"', (first, second, text) => {
  expect(formatDateToLongString(first, second)).toBe(text);
});

it('lists the days of an availability text', () => {
  const days = [1, 2, 3, 10, 11].map((day) => january(day).valueOf());
  expect(convertCMSDateToAppData('20260101-20260103,20260110')).toEqual(days);
  expect(convertCMSDateToAppData('')).toEqual([]);
  // An unreadable end drops its whole item rather than turning it into a single date.
  expect(convertCMSDateToAppData('soon,20260110-20261332')).toEqual([]);
});
