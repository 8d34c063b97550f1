/*
 * Checks the date on which a birth date picker opens: a date outside the bounds, even one too
 * early, gives the latest allowed.
 */
import dayjs from 'dayjs';
import { openingDate } from './birthDates';

const bounds = { minimumDate: new Date(1926, 0, 1), maximumDate: new Date(2008, 0, 1) };

it.each([
  ['1992-09-03', '1992-09-03'],
  ['2015-09-03', '2008-01-01'],
  ['1900-01-01', '2008-01-01'],
  [null, '2008-01-01'],
])('opens the picker of somebody born on %s on %s', (held, expected) => {
  const date = openingDate(held ? dayjs(held) : null, bounds);
  expect(dayjs(date).format('YYYY-MM-DD')).toBe(expected);
});
