import { inLanguage } from '../../i18n/i18n';
import { useContentPage } from '../../services/content/useContentPage';
import { useAppSelector } from '../../store/hooks';
import { readHomePage } from './homePage';

/** The front page in the shown language. */
export function useHomePage() {
  // Whatever a booking or a new session changes in the store is also the moment to look for a newer page.
  const home = useAppSelector((state) => state.home);
  const { en, mandarin } = home.apiStatus?.init.aemHomePathV2 ?? {};
  const { content, ...rest } = useContentPage(inLanguage(en, mandarin) ?? '', readHomePage, home);
  return { page: content ?? null, ...rest };
}
