import { useEffect } from 'react';
import { Platform } from 'react-native';
import { loadHtmlParser } from '../components/html/useHtmlBlocks';
import { LANGUAGES, loadTexts } from '../i18n/i18n';
import { preloadScreen } from '../navigation/lazyScreen';

/** What the first screen did without. With the home screen comes what all other screens share. */
const LATER_PARTS: (() => Promise<unknown>)[] = [
  ...Object.values(LANGUAGES).map((code) => () => loadTexts(code)),
  loadHtmlParser,
  () => import('../utils/credentials/credentialCipher'),
  () => preloadScreen('HomeScreen'),
];

/** Time for the first screen to stand and to get its pictures. */
const DELAY = 1_000;

/** Lets a browser fetch the rest quietly, so that it is there when the connection isn't. Phones have it all. */
export function useLaterParts() {
  useEffect(() => {
    if (Platform.OS !== 'web') return;
    const timer = setTimeout(() => {
      for (const load of LATER_PARTS)
        load().catch(() => {
          // Whoever needs it tries again.
        });
    }, DELAY);
    return () => clearTimeout(timer);
  }, []);
}
