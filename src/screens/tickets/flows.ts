import type { AddOnFamily } from '../../api/bookingEngine/cart';
import type { TextKey } from '../../i18n/textKeys';
import type { ParamsOf } from '../../navigation/params';

/** What is particular to each kind of ticket, from its list of products to the cart. */
export type TicketFlow = {
  /** Over the pages and their messages. */
  title: TextKey;

  /** Seats of a show are booked by an operation of their own. */
  isShow?: boolean;
  /** Tickets in points name them as their currency; the others name the member's own all the same. */
  sendsPointsCurrency?: boolean;
  /** The most tickets of one add. */
  highestCount: number;
  /** The family that suggestions are asked for. */
  family: AddOnFamily;
  /** What the cart has to know of the tickets. */
  summary: ParamsOf<'summary-tab'>;
  /** How often a cart that the engine doesn't show yet is looked for again. */
  rechecks: number;
  /** Over the message that the engine refused the tickets. */
  refusalTitle: TextKey;
  /** When nobody knows whether the tickets were added. */
  failure: { text: TextKey; button: TextKey };
};

const retryCart = { text: 'please_retry_cart_text', button: 'retry_text' } as const;
const errorOccurred = { text: 'error_occurred_text', button: 'ok_text' } as const;
const ticket = {
  highestCount: 6,
  summary: { type: 'TP' },
  rechecks: 3,
  refusalTitle: 'booking_text',
  failure: errorOccurred,
} as const;

export const TICKET_FLOWS = {
  shows: {
    ...ticket,
    title: 'shows_text',
    isShow: true,
    family: 'SH',
    summary: { type: 'SH' },
    refusalTitle: 'shows_text',
    failure: retryCart,
  },
  nightLife: { ...ticket, title: 'nocta_valmora_text', family: 'NC' },
  lifestyle: { ...ticket, title: 'lifestyles_text', family: 'NC' },
  transport: {
    ...ticket,
    title: 'vantrels_text',
    family: 'TR',
    summary: { type: 'TP', isTransportProduct: true },
    rechecks: 0,
  },
  themePark: {
    ...ticket,
    title: 'theme_parks',
    sendsPointsCurrency: true,
    highestCount: 10,
    family: 'TP',
    refusalTitle: 'theme_parks',
    failure: retryCart,
  },
} satisfies Record<string, TicketFlow>;
