import dayjs from 'dayjs';
import { DAYS, DAYS_ZH } from '../../../constants/weekdays';
import { shownLanguage } from '../../../i18n/i18n';
import type { InEachLanguage } from '../../../i18n/languages';
import { tripDay } from '../../../utils/trips/tripItems';
import type { MyTripsData, TripEvent, TripHotel } from '../../../utils/trips/trips';

export type Trip =
  { kind: 'stay'; day: string; stay: TripHotel } | { kind: 'event'; day: string; event: TripEvent };

/** The booking engine lists such stays too; they would stand there until the hotels' own system has answered. */
export const isOver = ({ CheckOutDate }: TripHotel, today: string) =>
  !!CheckOutDate && tripDay(CheckOutDate) < today;

/** The bookings by day, the earliest first; within a day the stays come before the rest. */
export function groupByDay({ Hotels, Events }: Pick<MyTripsData, 'Hotels' | 'Events'>) {
  const trips: Trip[] = [
    ...Hotels.map((stay) => ({ kind: 'stay' as const, day: tripDay(stay.CheckInDate), stay })),
    ...Events.map((event) => ({ kind: 'event' as const, day: tripDay(event.ProductDate), event })),
  ];
  const days = new Map<string, Trip[]>();
  for (const trip of trips) days.set(trip.day, [...(days.get(trip.day) ?? []), trip]);
  return [...days]
    .map(([day, ofDay]) => ({ day, trips: ofDay }))
    .sort((one, other) => (one.day < other.day ? -1 : 1));
}

const WEEKDAYS: InEachLanguage<readonly string[]> = { en: DAYS, mandarin: DAYS_ZH };

/** Such as "Friday, 25 Dec 2026"; empty for bookings without a date. */
export function dayTitle(day: string) {
  const date = dayjs(day || null);
  if (!date.isValid()) return '';
  return `${WEEKDAYS[shownLanguage()][date.day()]}, ${date.format('DD MMM YYYY')}`;
}
