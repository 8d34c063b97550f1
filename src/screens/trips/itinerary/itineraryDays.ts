import dayjs, { type Dayjs } from 'dayjs';
import { addDays, formatDateToLongString } from '../../../utils/dates/bookingDates';
import {
  type TripTimelineItem,
  toCheckInItem,
  toCheckOutItem,
  toEventItem,
  tripDay,
} from '../../../utils/trips/tripItems';
import type { ItineraryGroup } from '../../../utils/trips/trips';
import type { TripPackageParams } from '../params';

export type ItineraryDay = { day: Dayjs; items: TripTimelineItem[] };

const dayOf = (date: string | undefined) => dayjs(tripDay(date) || null);

const isStayTrip = ({ index, type }: TripPackageParams) =>
  type === 'HO' || (type === 'HO_E' && index.hotel.length > 0);

/** The days of a trip. A stay has nothing between its arrival and its departure; events have one day. */
export function itineraryDays(trip: TripPackageParams): ItineraryDay[] {
  const { hotel, events } = trip.index;
  if (!isStayTrip(trip)) return [{ day: dayOf(events[0]?.ProductDate), items: events.map(toEventItem) }];

  const [first, last] = [dayOf(hotel[0]?.CheckInDate), dayOf(hotel[0]?.CheckOutDate)];
  const between: ItineraryDay[] = [];
  for (let day = addDays(first, 1); day.isBefore(last); day = addDays(day, 1))
    between.push({ day, items: [] });
  return [
    { day: first, items: hotel.map(toCheckInItem) },
    ...between,
    { day: last, items: hotel.map(toCheckOutItem) },
  ];
}

/** The day of a trip's events, or the days of its stay. */
export function tripDates({ hotel, events }: ItineraryGroup) {
  const [stay] = hotel;
  return stay
    ? formatDateToLongString(dayOf(stay.CheckInDate), dayOf(stay.CheckOutDate))
    : formatDateToLongString(dayOf(events[0]?.ProductDate));
}
