/*
 * Runs itineraryDays and tripDates on the same groups of bookings, so that the listed days and the
 * heading are checked against each other.
 */
import { isHotelItem } from '../../../utils/trips/tripItems';
import { itineraryDays, tripDates } from './itineraryDays';

/**
 * The arrival is fixed on 30 December; a case varies the departure and, for two rooms, the folio.
 */
const stay = (until: string, FolioID?: string) => ({
  ProductID: 'HO1',
  CheckInDate: '2026-12-30T15:00:00',
  CheckOutDate: `${until}T12:00:00`,
  FolioID,
});
/**
 * The type is HO_E throughout, so whether a group counts as a stay depends on its hotel list
 * alone.
 */
const groupOf = (hotel: ReturnType<typeof stay>[], events = [] as { ProductDate: string }[]) => ({
  tripDate: [],
  hotel,
  events,
  type: 'HO_E' as const,
});
/**
 * Makes each day one string, such as "30 Dec Check-in", so that order and empty days show in a
 * plain comparison.
 */
const outline = (group: ReturnType<typeof groupOf>) =>
  itineraryDays({ index: group, type: group.type }).map(({ day, items }) =>
    [day.format('DD MMM'), ...items.map((item) => (isHotelItem(item) ? item.desc : 'event'))].join(' '),
  );

it.each([
  [
    'a night',
    groupOf([stay('2026-12-31')]),
    ['30 Dec Check-in', '31 Dec Check-out'],
    '30 Dec - 31 Dec 2026 ',
  ],
  [
    'two rooms over the year’s end',
    groupOf([stay('2027-01-02', '1'), stay('2027-01-02', '2')]),
    ['30 Dec Check-in Check-in', '31 Dec', '01 Jan', '02 Jan Check-out Check-out'],
    '30 Dec 2026 - 02 Jan 2027',
  ],
  [
    'two tickets',
    groupOf([], [{ ProductDate: '2026-12-30T00:00:00' }, { ProductDate: '2026-12-30T00:00:00' }]),
    ['30 Dec event event'],
    '30 Dec 2026',
  ],
])('plans %s', (_, group, days, dates) => {
  expect(outline(group)).toEqual(days);
  expect(tripDates(group)).toBe(dates);
});
