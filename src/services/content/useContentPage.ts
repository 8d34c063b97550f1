import { useCallback, useEffect, useRef, useState } from 'react';
import { useAppSelector } from '../../store/hooks';
import { type ContentPage, getContentPage } from './contentPage';

/**
 * What `read` finds on a page of the content service. It stays until the page at the next path has arrived. Keep `read`
 * outside of the component; each change of `occasion` is a reason to look for a newer page.
 */
export function useContentPage<Content>(
  path: string,
  read: (page: ContentPage) => Content | undefined,
  occasion?: unknown,
) {
  const address = useAppSelector(({ home }) => home.apiStatus?.init.aemUrl ?? '') + path;
  const [content, setContent] = useState<Content>();
  const [hasFailed, setHasFailed] = useState(false);
  const current = useRef(address);
  current.current = address;

  const load = useCallback(async () => {
    setHasFailed(false);
    const found = await getContentPage(address)
      .then(read)
      .catch(() => undefined);
    // The path may have changed meanwhile.
    if (current.current !== address) return;
    if (found) setContent(found);
    else setHasFailed(true);
  }, [address, read]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: `occasion` is there for this
  useEffect(() => void load(), [load, occasion]);

  return { content, hasFailed: hasFailed && !content, reload: load };
}
