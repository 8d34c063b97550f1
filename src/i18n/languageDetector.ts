import type { LanguageDetectorAsyncModule } from 'i18next';
import { StorageKeys } from '../config/storageKeys';
import { getItem, setItem } from '../platform/storage';

let isDetecting = false;

export const languageDetector: LanguageDetectorAsyncModule = {
  type: 'languageDetector',
  async: true,
  init: () => undefined,
  detect: async (callback) => {
    const stored = await getItem(StorageKeys.preferredLanguage).catch(() => null);
    // i18next hands the detected language back to be stored. Storing the "en" that stands for a
    // failed read would lose the guest's choice.
    isDetecting = true;
    callback(stored || 'en');
    isDetecting = false;
  },
  cacheUserLanguage: (code) => {
    if (!isDetecting) setItem(StorageKeys.preferredLanguage, code).catch(() => undefined);
  },
};
