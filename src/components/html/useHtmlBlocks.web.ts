import { useEffect, useMemo, useState } from 'react';
import { filterCharacters } from '../../utils/text/htmlCharacters';
import type { HtmlBlock, parseHtml } from './parseHtml';

type Parse = typeof parseHtml;

const bareWords: Parse = (html): HtmlBlock[] => [
  {
    kind: 'text',
    tag: 'div',
    depth: 0,
    runs: [{ text: filterCharacters(html.replace(/<[^>]*>/g, ' ')).trim() }],
  },
];

let loaded: Parse | undefined;

export async function loadHtmlParser() {
  loaded = (await import('./parseHtml')).parseHtml;
  return loaded;
}

/** A browser loads the parser after its first screen. A text that comes sooner shows its bare words until then. */
export function useHtmlBlocks(html: string) {
  const [parse = bareWords, setParse] = useState(() => loaded);
  useEffect(() => {
    if (loaded) return;
    loadHtmlParser().then(
      (parser) => setParse(() => parser),
      () => {
        // Without a connection the words stay bare.
      },
    );
  }, []);
  return useMemo(() => parse(html), [html, parse]);
}
