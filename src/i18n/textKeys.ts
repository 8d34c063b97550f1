import type { EN_TRANSLATION } from './en/translation';

type DottedKeys<Table, Prefix extends string = ''> = {
  [Key in keyof Table & string]: Table[Key] extends string
    ? `${Prefix}${Key}`
    : DottedKeys<Table[Key], `${Prefix}${Key}.`>;
}[keyof Table & string];

/** Every key of the tables. A key put together at run time is given to `t` as a `TextKey`. */
export type TextKey = DottedKeys<typeof EN_TRANSLATION>;

declare module 'i18next' {
  interface CustomTypeOptions {
    // One flat record: walking the nested tables at every `t` would cost the compiler dearly.
    resources: { translation: Record<TextKey, string> };
    keySeparator: false;
    nsSeparator: false;
  }
}
