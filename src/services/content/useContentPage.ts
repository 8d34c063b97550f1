import { useCallback, useEffect, useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { shownLanguage } from '../../i18n/i18n';
import { useAppSelector } from '../../store/hooks';
import { type ContentPage, getContentPage } from './contentPage';
import { pathInLanguage } from './pathInLanguage';

/**
 * What `read` finds on a page of the content service, in the shown language. It stays until that of the next language
 * has arrived. Keep `read` outside of the component; each change of `occasion` is a reason to look for a newer page.
 */
export function useContentPage<Content>(
  path: string,
  read: (page: ContentPage) => Content | undefined,
  occasion?: unknown,
) {
  // Redraws when the language changes.
  useTranslation();
  const init = useAppSelector(({ home }) => home.apiStatus?.init);
  const base = init?.aemUrl ?? '';
  const [firstLanguage] = useState(shownLanguage);
  // A page may link to one that exists in the other language only.
  const isLinkGood = shownLanguage() === firstLanguage;
  const address = base + (isLinkGood ? path : pathInLanguage(path, init?.aemHomePathV2));
  const linked = base + path;

  const [content, setContent] = useState<Content>();
  const [hasFailed, setHasFailed] = useState(false);
  const current = useRef(address);
  current.current = address;

  const load = useCallback(async () => {
    setHasFailed(false);
    const found = await getContentPage(address)
      .catch((error) => {
        if (address === linked) throw error;
        return getContentPage(linked);
      })
      .then(read)
      .catch(() => undefined);
    // The language may have changed meanwhile.
    if (current.current !== address) return;
    if (found) setContent(found);
    else setHasFailed(true);
  }, [address, linked, read]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: `occasion` is there for this
  useEffect(() => void load(), [load, occasion]);

  return { content, hasFailed: hasFailed && !content, reload: load };
}
