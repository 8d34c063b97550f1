import type { ChosenDays } from './dayLook';
import { isRateMissing, type NightlyRate } from './nightlyRates';

interface CalendarMode {
  allowRangeSelection: boolean;
  isRateCalendar: boolean;
}

/** The selection after a press, or null when the press changes nothing. */
export function pressDay(
  { start, end }: ChosenDays,
  pressed: number,
  rate: NightlyRate,
  { allowRangeSelection, isRateCalendar }: CalendarMode,
): ChosenDays | null {
  const isRangeOpen = allowRangeSelection && start !== null && end === null;
  if (isRangeOpen && pressed > start) return { start, end: pressed };
  // A stay may end on a day without a rate, but not begin on one.
  if (isRateCalendar && isRateMissing(rate)) return null;

  const isNewRange = allowRangeSelection && end !== null;
  return pressed === start && !isNewRange ? null : { start: pressed, end: null };
}
