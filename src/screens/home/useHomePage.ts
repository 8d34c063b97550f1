import { useCallback, useEffect, useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { inLanguage } from '../../i18n/i18n';
import { getContentPage } from '../../services/content/contentPage';
import { useAppSelector } from '../../store/hooks';
import { type HomePage, readHomePage } from './homePage';

/** The front page in the shown language. A page that is shown stays until the next one has arrived. */
export function useHomePage() {
  // Redraws when the language changes.
  useTranslation();
  const home = useAppSelector((state) => state.home);
  const { aemUrl = '', aemHomePathV2 } = home.apiStatus?.init ?? {};
  const address = aemUrl + (inLanguage(aemHomePathV2?.en, aemHomePathV2?.mandarin) ?? '');

  const [page, setPage] = useState<HomePage | null>(null);
  const [hasFailed, setHasFailed] = useState(false);
  const current = useRef(address);
  current.current = address;

  const load = useCallback(async () => {
    setHasFailed(false);
    try {
      const content = await getContentPage(address);
      // The language may have changed meanwhile.
      if (current.current === address) setPage(readHomePage(content));
    } catch {
      if (current.current === address) setHasFailed(true);
    }
  }, [address]);

  // Whatever a booking or a new session changes in the store is also the moment to look for a newer page.
  // biome-ignore lint/correctness/useExhaustiveDependencies: `home` is such a change
  useEffect(() => void load(), [load, home]);

  return { page, hasFailed: hasFailed && !page, reload: load };
}
