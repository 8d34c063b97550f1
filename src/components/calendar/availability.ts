/*
 * Decides which days can be pressed and which are struck out. createAvailability first derives the
 * limits that follow from the rules, the rates and an open start, then returns a function that
 * tests one day against them. It must be called again when the selection or the rates change,
 * since the limits are fixed at that moment.
 */
import { addDays } from './calendarUtils';
import type { ChosenDays } from './dayLook';
import { isNightUnavailable, type RecordedRates } from './nightlyRates';

/** One length for every start, or a length for each of some starts. */
export type RangeDuration = number | ReadonlyMap<number, number>;

/** All days are day starts. */
export interface AvailabilityRules {
  allowRangeSelection: boolean;
  minDate?: number;
  maxDate?: number;
  disabledDates: ReadonlySet<number>;
  enabledDates?: ReadonlySet<number>;
  minRangeDuration?: RangeDuration;
  maxRangeDuration?: RangeDuration;
  maxRangeSelectionDays: number;
}

interface DayAvailability {
  isBlocked: boolean;
  isStruckOut: boolean;
}

/**
 * A map without an entry for this start gives undefined, which means no limit.
 */
const durationFrom = (start: number, duration?: RangeDuration) =>
  typeof duration === 'object' ? duration.get(start) : duration;

/** The first later night that the rates, as last drawn, show as not bookable. A stay can end there, not cross it. */
function firstSoldOutNight(start: number, recorded: RecordedRates): number {
  // Stays infinite when no such night is found, so the rates then set no limit.
  let first = Number.POSITIVE_INFINITY;
  for (const [night, rate] of recorded)
    if (night > start && night < first && isNightUnavailable(rate)) first = night;
  return first;
}

/** Tells for each day whether it can be chosen, given what has been chosen so far. */
export function createAvailability(rules: AvailabilityRules, chosen: ChosenDays, recorded: RecordedRates) {
  const { allowRangeSelection, minDate, disabledDates, enabledDates } = rules;
  const { start, end } = chosen;
  // Set only while a range waits for its end; once the end is chosen, the limits below fall away.
  const openStart = allowRangeSelection && end === null ? start : null;
  // An empty list gives infinity here, so every day is blocked but none is struck out.
  const firstEnabled = enabledDates ? Math.min(...enabledDates) : null;

  let lastDate = rules.maxDate ?? Number.POSITIVE_INFINITY;
  let lastDeparture = Number.POSITIVE_INFINITY;
  if (openStart !== null) {
    // The first disabled day from the start on becomes the last possible end.
    lastDate = Math.min(lastDate, ...[...disabledDates].filter((date) => date >= openStart));
    lastDeparture = Math.min(
      firstSoldOutNight(openStart, recorded),
      addDays(openStart, rules.maxRangeSelectionDays),
    );
  }

  const isUnavailable = (date: number) => {
    if (date > lastDeparture || enabledDates?.has(date) === false) return true;
    const isStayEnd = openStart !== null && date > openStart;
    // An end is judged by the night before it: with 14 disabled, 14 may end the stay but 15 may
    // not.
    if (isStayEnd) return disabledDates.has(addDays(date, -1));
    return date !== openStart && disabledDates.has(date);
  };

  // For a start on 10, a shortest length of 2 blocks 11, and a longest of 8 blocks 19 onwards.
  const isOfWrongLength = (date: number) => {
    if (!allowRangeSelection || start === null || date <= start) return false;
    const shortest = durationFrom(start, rules.minRangeDuration);
    const longest = durationFrom(start, rules.maxRangeDuration);
    return (
      (shortest !== undefined && date < addDays(start, shortest)) ||
      (longest !== undefined && date > addDays(start, longest))
    );
  };

  return (date: number): DayAvailability => {
    // Comes first because a disabled day may have been chosen as the end, and would otherwise turn
    // blocked once openStart is null.
    if (allowRangeSelection && date === end) return { isBlocked: false, isStruckOut: false };
    const unavailable = isUnavailable(date);
    return {
      isBlocked:
        unavailable || date > lastDate || (minDate !== undefined && date < minDate) || isOfWrongLength(date),
      isStruckOut: unavailable && (allowRangeSelection || (firstEnabled !== null && date > firstEnabled)),
    };
  };
}
