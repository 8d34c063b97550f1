import { EN_TRANSLATION } from './en/translation';

/** A browser gets the Chinese texts when a guest chooses them, or after the first screen. */
export const FIRST_TEXTS = { en: { translation: EN_TRANSLATION } };

export const loadChineseTexts = async () => (await import('./mandarin/translation')).MANDARIN_TRANSLATION;
