/*
 * Gathers the tables by language code in the form that i18next takes as `resources`, with
 * `translation` as its default namespace.
 */
import { EN_TRANSLATION } from './en/translation';
import type { InEachLanguage } from './languages';
import { MANDARIN_TRANSLATION } from './mandarin/translation';

/**
 * The type asks for an entry for each `LanguageCode`, so a code added to `LANGUAGES` does not
 * compile until it has a table here.
 */
export const TEXTS: InEachLanguage<{ translation: object }> = {
  en: { translation: EN_TRANSLATION },
  mandarin: { translation: MANDARIN_TRANSLATION },
};
