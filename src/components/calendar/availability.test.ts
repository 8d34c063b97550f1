/*
 * Checks createAvailability by turning its answers for 1 to 20 January 2025 into one string, such
 * as '4* 14*'. Each case gives only what differs from a range calendar without limits on its
 * dates, and blockedDays fills in the rest.
 */
import { type AvailabilityRules, createAvailability } from './availability';
import type { NightlyRate } from './nightlyRates';

/**
 * Local midnight, the same form of day start that addDays returns, so the sets and maps match by
 * exact number.
 */
const january = (day: number) => new Date(2025, 0, day).getTime();
const days = (...numbers: number[]) => new Set(numbers.map(january));

interface Case {
  rules?: Partial<AvailabilityRules>;
  start?: number;
  end?: number;
  /**
   * Keyed by the day of January; blockedDays turns the keys into day starts.
   */
  rates?: Record<number, NightlyRate>;
}

/** The blocked days of 1 to 20 January, those struck out with an asterisk. */
function blockedDays({ rules, start, end, rates = {} }: Case) {
  // The case's rules are spread last and so replace these defaults. Thirty nights from the 10th
  // reach beyond the 20th, so the default cap does not show.
  const availabilityOf = createAvailability(
    { allowRangeSelection: true, disabledDates: new Set(), maxRangeSelectionDays: 30, ...rules },
    { start: start ? january(start) : null, end: end ? january(end) : null },
    new Map(Object.entries(rates).map(([day, rate]) => [january(Number(day)), rate])),
  );
  return Array.from({ length: 20 }, (_, index) => index + 1)
    .filter((day) => availabilityOf(january(day)).isBlocked)
    .map((day) => `${day}${availabilityOf(january(day)).isStruckOut ? '*' : ''}`)
    .join(' ');
}

// With 4 and 14 disabled and a start on 10, day 4 is struck out as disabled, 14 stays open as a
// possible end, and 15 is struck out because its night before is disabled; 16 to 20 are only past
// the last date. In the sold-out case, 15 is the first unavailable night after the start, so 16 is
// the first day blocked.
it.each<[string, Case, string]>([
  ['nothing outside the limits', { rules: { minDate: january(3), maxDate: january(17) } }, '1 2 18 19 20'],
  [
    'a stay ends on the first night without a rate',
    { start: 10, rates: { 11: 100, 12: '100', 13: undefined, 14: 100 } },
    '14* 15* 16* 17* 18* 19* 20*',
  ],
  [
    'a stay ends on the first sold-out night',
    { start: 10, rates: { 9: '-1', 11: 0, 12: '-0', 15: '-2', 17: '-1' } },
    '16* 17* 18* 19* 20*',
  ],
  ['rates block nothing once the stay is complete', { start: 10, end: 13, rates: { 13: '-2' } }, ''],
  [
    'a stay ends on a disabled day and crosses none',
    { rules: { disabledDates: days(4, 14) }, start: 10 },
    '4* 15* 16 17 18 19 20',
  ],
  [
    "a disabled day never lifts the caller's own limit",
    { rules: { disabledDates: days(18), maxDate: january(15) }, start: 10 },
    '16 17 18 19* 20',
  ],
  ['disabled days before a start is chosen', { rules: { disabledDates: days(4, 14) } }, '4* 14*'],
  ['the chosen end stays as it is', { rules: { disabledDates: days(14) }, start: 10, end: 14 }, ''],
  ['seven nights at most', { rules: { maxRangeSelectionDays: 7 }, start: 10 }, '18* 19* 20*'],
  ['too short', { rules: { minRangeDuration: 2 }, start: 10 }, '11'],
  ['too long', { rules: { maxRangeDuration: 8 }, start: 10 }, '19 20'],
  [
    'lengths for other starts only',
    { rules: { minRangeDuration: new Map([[january(9), 5]]) }, start: 10 },
    '',
  ],
  [
    'one day from a list',
    {
      rules: { allowRangeSelection: false, enabledDates: days(5, 9) },
      start: 5,
    },
    '1 2 3 4 6* 7* 8* 10* 11* 12* 13* 14* 15* 16* 17* 18* 19* 20*',
  ],
])('%s', (_, situation, blocked) => {
  expect(blockedDays(situation)).toBe(blocked);
});
