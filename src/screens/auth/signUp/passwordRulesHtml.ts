import type { TFunction } from 'i18next';

const RULES = [
  'length',
  'numericChar',
  'lowercaseChar',
  'uppercaseChar',
  'containsSymbols',
  'allowedSpecialCharacters',
] as const;

/** What the alert lists when a password breaks the rules. */
export const passwordRulesHtml = (t: TFunction) =>
  `${t('validation.passwordInvalid')}<ul style="margin:0px; font-size:10pt; line-height:10pt; width:90%">${RULES.map(
    (rule) => `<li>${t(`validation.passwordRules.${rule}`)}</li>`,
  ).join('')}</ul>`;
