import { EN_TRANSLATION } from './en/translation';
import { MANDARIN_TRANSLATION } from './mandarin/translation';

/** The texts that are there from the start, by language. */
export const FIRST_TEXTS = {
  en: { translation: EN_TRANSLATION },
  // Run when the first Chinese text is shown.
  get mandarin() {
    return { translation: MANDARIN_TRANSLATION };
  },
};

export const loadChineseTexts = async () => MANDARIN_TRANSLATION;
