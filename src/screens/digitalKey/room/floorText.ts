import { inLanguage } from '../../../i18n/i18n';

const SUFFIXES: Record<string, string> = { 1: 'st', 2: 'nd', 3: 'rd' };

/**
 * The floor as the room key shows it, by the last character of its code: tower floors such as "B1" have letters.
 * Chinese does without the ending.
 */
export function processFloorNoString(floor?: string): string {
  if (!floor) return '';
  const isTeen = ['11', '12', '13'].includes(floor);
  const suffix = isTeen ? 'th' : (SUFFIXES[floor.slice(-1)] ?? 'th');
  return floor + inLanguage(suffix, '');
}
