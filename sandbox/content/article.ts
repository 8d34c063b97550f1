import type { Text } from '../engine/wire';

/** The product types by which a page tells what its Book button books. */
export const productTypes = {
  hotel: '1',
  show: '2',
  park: '3',
  nightLife: '4',
  transport: '5',
  lifestyle: '6',
} as const;

export type Product = {
  type: (typeof productTypes)[keyof typeof productTypes];
  bookingID?: string;
  promocode?: string;
  ppid?: string;
  /** Days from today on which the offer can be booked: first and last. */
  days?: [first: number, last: number];
};

export type Article = {
  /** Address below the folder of each language. */
  path: string;
  /** A file of `sandbox/pictures`. */
  picture: string;
  title: Text;
  /** HTML. */
  body: Text;
  /** Page of the operator's web site with more about it. */
  readMore?: string;
  /** Left out: there is nothing to book. */
  product?: Product;
};

/** A list page. Its items are articles, or further lists. */
export type Showcase = { path: string; picture: string; title: Text; items: (Article | Showcase)[] };

export const isShowcase = (page: Article | Showcase): page is Showcase => 'items' in page;

/** Paragraphs, then what one wants to know at a glance. */
export const body = (paragraphs: string[], facts: string[] = []) =>
  paragraphs.map((text) => `<p>${text}</p>`).join('') +
  (facts.length ? `<ul>${facts.map((fact) => `<li>${fact}</li>`).join('')}</ul>` : '');
