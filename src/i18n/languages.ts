/** The codes that the app stores and that the back ends' language variants are chosen by. */
export const LANGUAGES = { en: 'en', mandarin: 'mandarin' } as const;
export type LanguageCode = (typeof LANGUAGES)[keyof typeof LANGUAGES];

/** What the app itself says in each language. */
export type InEachLanguage<Value = string> = Readonly<Record<LanguageCode, Value>>;
