import { useMemo } from 'react';
import { parseHtml } from './parseHtml';

/** The texts and pictures of an HTML text, ready to be drawn. */
export const useHtmlBlocks = (html: string) => useMemo(() => parseHtml(html), [html]);

export const loadHtmlParser = async () => parseHtml;
