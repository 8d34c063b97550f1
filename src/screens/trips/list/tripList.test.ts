/*
 * Checks the pure helpers behind the list of trips. One set of bookings is grouped into days a
 * single time, and the tests read that shared result for its headings, its order and what remains
 * under each choice of filters. The end of a stay is checked apart, with the current day passed in
 * as text, so that no test depends on the clock.
 */
import { createTripFilters } from '../../../constants/tripFilters';
import { isShown, pressFilter } from './filters';
import { dayTitle, groupByDay, isOver } from './tripDays';

const stay = (ProductName: string, day: string) => ({
  ProductID: 'HO1',
  ProductName,
  CheckInDate: `${day}T15:00:00`,
});
const event = (ProductID: string, day: string) => ({
  ProductID,
  ProductName: ProductID,
  ProductDate: `${day}T00:00:00`,
});

/**
 * The bookings are given out of day order, so the order expected below has to come from
 * groupByDay.
 */
const days = groupByDay({
  Hotels: [stay('Later', '2026-12-31'), stay('Today', '2026-12-25')],
  Events: [event('SH1', '2026-12-25'), event('TP1', '2026-12-24'), event('XX1', '2026-12-25')],
});
const names = (trips: (typeof days)[number]['trips']) =>
  trips.map((trip) => (trip.kind === 'stay' ? trip.stay : trip.event).ProductName);

it('stands the trips under their days, stays first', () => {
  expect(days.map(({ day, trips }) => [dayTitle(day), ...names(trips)])).toEqual([
    ['Thursday, 24 Dec 2026', 'TP1'],
    ['Friday, 25 Dec 2026', 'Today', 'SH1', 'XX1'],
    ['Thursday, 31 Dec 2026', 'Later'],
  ]);
});

it('drops a stay the day after its check-out', () => {
  const leaving = { CheckOutDate: '2026-12-25T00:00:00' };
  expect(['2026-12-25', '2026-12-26'].map((today) => isOver(leaving, today))).toEqual([false, true]);
  // A record without a check-out date isn't over.
  expect(isOver({}, '2026-12-25')).toBe(false);
});

it.each([
  ['at first', [], ['TP1', 'Today', 'SH1', 'XX1', 'Later']],
  ['stays', [2], ['Today', 'Later']],
  ['stays and shows', [2, 4], ['Today', 'SH1', 'Later']],
  ['all again', [2, 4, 1], ['TP1', 'Today', 'SH1', 'XX1', 'Later']],
  ['nothing', [1], []],
])('shows %s', (_, pressed, expected) => {
  // Each press acts on the result of the one before: 2 and 4 narrow the list to stays and shows,
  // then 1 brings all five back, while 1 pressed first empties it.
  const filters = pressed.reduce(pressFilter, createTripFilters());
  expect(days.flatMap(({ trips }) => names(trips.filter((trip) => isShown(filters, trip))))).toEqual(
    expected,
  );
});
