import i18next from 'i18next';
import { initReactI18next } from 'react-i18next';
import { EN_TRANSLATION } from './en/translation';
import { languageDetector } from './languageDetector';
import { MANDARIN_TRANSLATION } from './mandarin/translation';

/** The codes that the app stores and that the back ends' language variants are chosen by. */
export const LANGUAGES = { en: 'en', mandarin: 'mandarin' } as const;
export type LanguageCode = (typeof LANGUAGES)[keyof typeof LANGUAGES];

const i18n = i18next.createInstance();

i18n
  .use(initReactI18next)
  .use(languageDetector)
  .init({
    resources: {
      en: { translation: EN_TRANSLATION },
      // Run when the first Chinese text is shown.
      get mandarin() {
        return { translation: MANDARIN_TRANSLATION };
      },
    },
    fallbackLng: LANGUAGES.en,
    nsSeparator: false,
    initAsync: false,
    interpolation: { escapeValue: false },
    react: { useSuspense: false },
  });

export const changeLanguage = (code: LanguageCode) => i18n.changeLanguage(code);

export default i18n;
