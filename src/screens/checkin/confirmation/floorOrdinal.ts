import { inLanguage } from '../../../i18n/i18n';

const ENDINGS: Record<number, string> = { 1: 'st', 2: 'nd', 3: 'rd' };

/** The floor's code with an English ordinal's ending, which Chinese does without. */
export function floorOrdinal(floor: string): string {
  const number = Number(floor);
  const isTeen = [11, 12, 13].includes(number % 100);
  return floor + inLanguage((!isTeen && ENDINGS[number % 10]) || 'th', '');
}
