import { hotels } from '../engine/hotels/hotels';
import type { TicketList } from '../engine/tickets/ticketProduct';
import { findProduct } from '../engine/tickets/tickets';
import type { Text } from '../engine/wire';

/** The product types by which a page tells what its Book button books. */
export const productTypes = {
  hotel: '1',
  shows: '2',
  parks: '3',
  outdoor: '3',
  night: '4',
  transport: '5',
  lifestyle: '6',
} as const satisfies Record<TicketList | 'hotel', string>;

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
  isInEnglishOnly?: true;
  /** Left out: there is nothing to book. */
  product?: Product;
};

/** What an article about one product shows and books: the picture is that of the booking lists. */
export function about(bookingID: string): Pick<Article, 'picture' | 'product'> {
  const hotel = hotels.find(({ id }) => id === bookingID);
  const ticket = findProduct(bookingID);
  if (hotel) return { picture: hotel.picture, product: { type: productTypes.hotel, bookingID } };
  if (!ticket) throw new Error(`There is no product ${bookingID}`);
  return { picture: ticket.picture, product: { type: productTypes[ticket.list], bookingID } };
}

/** A list page. Its items are articles, or further lists. */
export type Showcase = { path: string; picture: string; title: Text; items: (Article | Showcase)[] };

export const isShowcase = (page: Article | Showcase): page is Showcase => 'items' in page;

/** Paragraphs, then what one wants to know at a glance. */
export const body = (paragraphs: string[], facts: string[] = []) =>
  paragraphs.map((text) => `<p>${text}</p>`).join('') +
  (facts.length ? `<ul>${facts.map((fact) => `<li>${fact}</li>`).join('')}</ul>` : '');
