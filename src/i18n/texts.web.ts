import { EN_TRANSLATION } from './en/translation';
import type { InEachLanguage } from './languages';

/** A browser gets the texts of the other languages when a guest chooses them, or after the first screen. */
export const FIRST_TEXTS = { en: { translation: EN_TRANSLATION } };

export const LATER_TEXTS: Omit<InEachLanguage<() => Promise<object>>, 'en'> = {
  mandarin: async () => (await import('./mandarin/translation')).MANDARIN_TRANSLATION,
};
