/**
 * @jest-environment ./scripts/jestTimeZone.js
 * @jest-environment-options {"timeZone": "America/Santiago"}
 */
import dayjs from 'dayjs';
import { transformRateCalendarJSONToAppData } from '../engine/engineRows';
import {
  addDays,
  convertCMSDateToAppData,
  formatEngineTime,
  getDateRoller,
  getNoOfNights,
  readEngineDate,
} from './bookingDates';

/** Summer time begins at midnight: 5 September 2027 starts at one o'clock. */
const september = (day: number) => new Date(2027, 8, day);
const write = (time: number) => dayjs(time).format('DD HH:mm');

it('runs where a day has no midnight', () => {
  // The tests below depend on this: in a zone where this day has a midnight they could pass
  // without proving anything.
  expect(september(5).getHours()).toBe(1);
});

it('reads that day as its first moment, and its times as they stand', () => {
  expect(readEngineDate('2027-09-05T00:00:00')?.toDate()).toEqual(september(5));
  // The time is read on 1 January 2000 instead, because on the day itself 00:30 is skipped and
  // would come out as 01:30.
  expect(formatEngineTime('2027-09-05T00:30:00')).toBe('12:30 am');
});

it('walks over it without drifting', () => {
  // Each step must return to the start of its day. Otherwise the 01:00 of the 5th would carry
  // over, and the 7th at 01:00 would lie after the span's end at 00:00 and be lost.
  expect(convertCMSDateToAppData('20270904-20270907,20270905').map(write)).toEqual([
    '04 00:00',
    '05 01:00',
    '06 00:00',
    '07 00:00',
    '05 01:00',
    '06 00:00',
  ]);
  expect(getDateRoller(september(5), september(7))).toEqual(['05 Sep', '06 Sep', '07 Sep']);
  expect([4, 5, 6].map((day) => addDays(september(day), 1).toDate())).toEqual([5, 6, 7].map(september));
});

// From the 5th at 01:00 to the 6th at 00:00 there are 23 hours, about 0.96 of a day, which must
// still count as one night.
it.each([
  [4, 5, 1],
  [5, 6, 1],
  [4, 6, 2],
  [5, 12, 7],
])('counts the nights from the %i. to the %i.', (from, to, nights) => {
  expect(getNoOfNights(september(from), september(to))).toBe(nights);
});

it('knows the price of its night', () => {
  const night = {
    'a:dtStayDate': ['2027-09-05T00:00:00'],
    'a:prhmRate1': ['350'],
    'a:PPID': ['1'],
    'a:PPRDID': ['2'],
    'a:ppdProductID': ['HO3'],
  };
  const rates = transformRateCalendarJSONToAppData({ isSuccessful: true, result: [night] });
  // The key is the day's first moment, here 01:00, so a lookup has to build it from local date
  // parts too.
  expect(rates[september(5).getTime()]?.price).toBe(350);
});
