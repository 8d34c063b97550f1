import type { LanguageDetectorAsyncModule } from 'i18next';
import { StorageKeys } from '../config/storageKeys';
import { whenOpened } from '../platform/device/whenOpened';
import { getItem, setItem } from '../platform/storage/plainStorage';

/** Finds the language that the guest has chosen. */
export function createLanguageDetector(): LanguageDetectorAsyncModule {
  let isDetecting = false;

  return {
    type: 'languageDetector',
    async: true,
    init: () => undefined,
    detect: async (callback) => {
      await whenOpened();
      const chosen = await getItem(StorageKeys.preferredLanguage).catch(() => null);
      // i18next hands the detected language back to be stored. Storing the "en" that stands for a
      // failed read would lose the guest's choice.
      isDetecting = true;
      callback(chosen || 'en');
      isDetecting = false;
    },
    cacheUserLanguage: (code) => {
      if (!isDetecting) setItem(StorageKeys.preferredLanguage, code).catch(() => undefined);
    },
  };
}
