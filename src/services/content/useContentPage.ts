import { useCallback, useEffect, useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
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
  const address = (init?.aemUrl ?? '') + pathInLanguage(path, init?.aemHomePathV2);

  const [content, setContent] = useState<Content>();
  const [hasFailed, setHasFailed] = useState(false);
  const current = useRef(address);
  current.current = address;

  const load = useCallback(async () => {
    setHasFailed(false);
    const found = await getContentPage(address)
      .then(read)
      .catch(() => undefined);
    // The language may have changed meanwhile.
    if (current.current !== address) return;
    if (found) setContent(found);
    else setHasFailed(true);
  }, [address, read]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: `occasion` is there for this
  useEffect(() => void load(), [load, occasion]);

  return { content, hasFailed: hasFailed && !content, reload: load };
}
