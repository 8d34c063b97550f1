import { commaFunction } from '../../utils/text/numbers';
import { addDays } from './calendarUtils';
import type { DayRole } from './dayLook';

/** What the night that begins on a day costs: a number or a whole number as text, -1 or less when sold out. */
export type NightlyRate = number | string | null | undefined;

/** The last answer for every day drawn so far, by day start. */
export type RecordedRates = ReadonlyMap<number, NightlyRate>;

export const isRateMissing = (rate: NightlyRate): rate is null | undefined | '' =>
  rate === undefined || rate === null || rate === '';

export const isNightUnavailable = (rate: NightlyRate) => isRateMissing(rate) || Number(rate) <= -1;

export function rateLabel(rate: NightlyRate): string {
  if (isRateMissing(rate)) return '――';
  if (Number(rate) < 0 || rate === '-0') return 'N/A';
  return rate === 0 ? 'FREE' : commaFunction(rate);
}

/** One rate per night, from the arrival day up to the day before the departure. */
export function ratesOfStay(recorded: RecordedRates, arrival: number | null, departure: number | null) {
  const rates: NightlyRate[] = [];
  if (arrival === null || departure === null) return rates;
  for (let night = arrival; night < departure; night = addDays(night, 1)) rates.push(recorded.get(night));
  return rates;
}

export const isStrongRate = (rate: NightlyRate, chosenAs: DayRole) =>
  rate === 0 || Number(rate) < -1 || (chosenAs !== 'none' && chosenAs !== 'end');
