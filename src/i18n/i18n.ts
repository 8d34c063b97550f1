import i18next from 'i18next';
import { initReactI18next } from 'react-i18next';
import { createLanguageDetector } from './languageDetector';
import { LANGUAGES, type LanguageCode } from './languages';
import { TEXTS } from './texts';

export { LANGUAGES, type LanguageCode };

const i18n = i18next.createInstance();

const isLanguage = (code: string): code is LanguageCode => Object.hasOwn(LANGUAGES, code);

i18n
  .use(initReactI18next)
  .use(createLanguageDetector())
  .init({
    resources: TEXTS,
    fallbackLng: LANGUAGES.en,
    nsSeparator: false,
    initAsync: false,
    interpolation: { escapeValue: false },
    react: { useSuspense: false },
  });

export const changeLanguage = (code: LanguageCode) => i18n.changeLanguage(code);

/** The language that is shown. A component that asks redraws at a change when it calls `useTranslation` too. */
export const shownLanguage = (): LanguageCode => (isLanguage(i18n.language) ? i18n.language : LANGUAGES.en);

/**
 * For what the back ends have in these two languages only: Chinese is for Chinese, English for all others and for
 * what has no Chinese. What the app itself says stands in a record by language, read by `shownLanguage`.
 */
export const inLanguage = <English, Chinese>(english: English, chinese: Chinese) =>
  shownLanguage() === LANGUAGES.mandarin ? (chinese ?? english) : english;

export default i18n;
