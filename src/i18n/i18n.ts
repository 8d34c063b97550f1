import i18next from 'i18next';
import { initReactI18next } from 'react-i18next';
import { createLanguageDetector } from './languageDetector';
import { LANGUAGES, type LanguageCode } from './languages';
import { FIRST_TEXTS, LATER_TEXTS } from './texts';

export { LANGUAGES, type LanguageCode };

const i18n = i18next.createInstance();

const isLanguage = (code: string): code is LanguageCode => Object.hasOwn(LANGUAGES, code);

/** Fetches the texts of a language where they are not there yet. */
export async function loadTexts(code: string) {
  const load = isLanguage(code) && LATER_TEXTS[code];
  if (!load || i18n.hasResourceBundle(code, 'translation')) return;
  i18n.addResourceBundle(code, 'translation', await load());
}

i18n
  .use(initReactI18next)
  .use(createLanguageDetector(loadTexts))
  .init({
    resources: FIRST_TEXTS,
    fallbackLng: LANGUAGES.en,
    nsSeparator: false,
    initAsync: false,
    interpolation: { escapeValue: false },
    react: { useSuspense: false },
  });

/** Keeps the present language, and fails, where the texts of the other can't be fetched. */
export async function changeLanguage(code: LanguageCode) {
  await loadTexts(code);
  await i18n.changeLanguage(code);
}

/** The language that is shown. A component that asks redraws at a change when it calls `useTranslation` too. */
export const shownLanguage = (): LanguageCode => (isLanguage(i18n.language) ? i18n.language : LANGUAGES.en);

/**
 * For what the back ends have in these two languages only: Chinese is for Chinese, English for all others and for
 * what has no Chinese. What the app itself says stands in a record by language, read by `shownLanguage`.
 */
export const inLanguage = <English, Chinese>(english: English, chinese: Chinese) =>
  shownLanguage() === LANGUAGES.mandarin ? (chinese ?? english) : english;

export default i18n;
