import i18next from 'i18next';
import { initReactI18next } from 'react-i18next';
import { createLanguageDetector } from './languageDetector';
import { FIRST_TEXTS, loadChineseTexts } from './texts';

/** The codes that the app stores and that the back ends' language variants are chosen by. */
export const LANGUAGES = { en: 'en', mandarin: 'mandarin' } as const;
export type LanguageCode = (typeof LANGUAGES)[keyof typeof LANGUAGES];

const i18n = i18next.createInstance();

/** Fetches the texts of a language where they are not there yet. */
export async function loadTexts(code: string) {
  if (code !== LANGUAGES.mandarin || i18n.hasResourceBundle(code, 'translation')) return;
  i18n.addResourceBundle(code, 'translation', await loadChineseTexts());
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
export const shownLanguage = (): LanguageCode =>
  i18n.language === LANGUAGES.mandarin ? LANGUAGES.mandarin : LANGUAGES.en;

/** The one of two values that belongs to the shown language. */
export const inLanguage = <English, Chinese>(english: English, chinese: Chinese) =>
  shownLanguage() === LANGUAGES.en ? english : chinese;

export default i18n;
