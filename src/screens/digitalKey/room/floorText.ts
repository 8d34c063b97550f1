import { inLanguage } from '../../../i18n/i18n';

const SUFFIXES: Record<string, string> = { 1: 'st', 2: 'nd', 3: 'rd' };

/** The floor's code with an English ordinal's ending, which Chinese does without. */
export function processFloorNoString(floor?: string): string {
  if (!floor) return '';
  const isTeen = ['11', '12', '13'].includes(floor);
  const suffix = isTeen ? 'th' : (SUFFIXES[floor.slice(-1)] ?? 'th');
  return floor + inLanguage(suffix, '');
}
