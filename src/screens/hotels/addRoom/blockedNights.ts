import type { Stay } from '../../../booking/stay';
import { addDays } from '../../../utils/dates/bookingDates';
import type { RateCalendarMap } from '../../../utils/engine/engineRows';

/** Whether a night of the stay can't be booked. A night without a known price is left to the engine. */
export function hasBlockedNight({ start, end }: Stay, rates: RateCalendarMap) {
  for (let night = start.startOf('day'); end && night.isBefore(end, 'day'); night = addDays(night, 1)) {
    if (rates[night.valueOf()]?.price <= -1) return true;
  }
  return false;
}
