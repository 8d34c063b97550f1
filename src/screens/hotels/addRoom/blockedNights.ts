import type { Stay } from '../../../booking/stay';
import type { RateCalendarMap } from '../../../utils/engineRows';

/** Whether a night of the stay can't be booked. A night without a known price is left to the engine. */
export function hasBlockedNight({ start, end }: Stay, rates: RateCalendarMap) {
  for (let night = start.startOf('day'); end && night.isBefore(end, 'day'); night = night.add(1, 'day')) {
    if (rates[night.valueOf()]?.price <= -1) return true;
  }
  return false;
}
