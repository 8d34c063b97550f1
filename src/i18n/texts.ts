import { EN_TRANSLATION } from './en/translation';
import type { InEachLanguage } from './languages';
import { MANDARIN_TRANSLATION } from './mandarin/translation';

/** The texts that are there from the start. */
export const FIRST_TEXTS: InEachLanguage<{ translation: object }> = {
  en: { translation: EN_TRANSLATION },
  // Run when the first Chinese text is shown.
  get mandarin() {
    return { translation: MANDARIN_TRANSLATION };
  },
};

/** How the others are fetched. */
export const LATER_TEXTS: Partial<InEachLanguage<() => Promise<object>>> = {};
