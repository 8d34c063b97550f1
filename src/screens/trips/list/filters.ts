import type { createTripFilters } from '../../../constants/tripFilters';
import type { Trip } from './tripDays';

type TripFilters = ReturnType<typeof createTripFilters>;

const isAll = ({ type }: TripFilters[number]) => type === undefined;

/** "All" and the kinds shut one another out; several kinds may be chosen together. */
export function pressFilter(filters: TripFilters, id: number): TripFilters {
  const isPressedAll = filters.some((filter) => filter.id === id && isAll(filter));
  return filters.map((filter) => {
    if (filter.id === id) return { ...filter, selected: !filter.selected };
    return isAll(filter) || isPressedAll ? { ...filter, selected: false } : filter;
  });
}

/** The filter of a booking's kind, which the first two letters of its product tell. */
export function filterOf(filters: TripFilters, trip: Trip) {
  const { ProductID } = trip.kind === 'stay' ? trip.stay : trip.event;
  return filters.find(({ type }) => type !== undefined && type === ProductID?.slice(0, 2));
}

export const isShown = (filters: TripFilters, trip: Trip) =>
  filters.some((filter) => isAll(filter) && filter.selected) || filterOf(filters, trip)?.selected === true;
