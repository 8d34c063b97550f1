import type { AddOnFamily } from '../../api/bookingEngine/cart';
import {
  GET_SHOWRATE,
  GetAllRates_Nocta,
  GetAllRatesForTransport,
  type GetOutdoorTPRate,
  GetTPRate,
} from '../../api/bookingEngine/ticketRates';
import type { AdapterResponse } from '../../api/mfpAdapterRequest';
import { TICKET_KINDS, type TicketKind } from '../../booking/ticketKinds';
import type { TextKey } from '../../i18n/textKeys';
import type { ParamsOf } from '../../navigation/params';
import type { engineMember, ticketCurrency } from '../../services/engine/engineMember';
import type { FirstTime } from './dates/useTicketDay';

type ProductsRequest = ReturnType<typeof engineMember> & ReturnType<typeof ticketCurrency>;
export type ListProducts<Product> = (request: ProductsRequest) => Promise<AdapterResponse<Product[]>>;

type RatesRequest = Parameters<typeof GetOutdoorTPRate>[0];

/** What is particular to each kind of ticket, from its list of products to the cart. */
export type TicketFlow = {
  /** By which test tools know the pages. */
  id: string;
  /** Over the pages and their messages. */
  title: TextKey;

  /** The same for the list of products and its loader, which have other names. */
  productsId: string;
  productsLoaderId?: string;

  /** Over the choice of a day, in place of the title. */
  datesTitle?: TextKey;
  /** On the button that leads on to the number of tickets. */
  nextText: TextKey;
  /** By which test tools know that button. */
  nextId?: string;
  /** How the time of a newly chosen day is picked before the guest does. */
  firstTime: FirstTime;
  /** The rates of a day and time. */
  listRates: (request: RatesRequest) => Promise<AdapterResponse<object[]>>;
  /** Offers to ask for the rates once more when the server is down. */
  retriesRates?: boolean;
  /** Begins a new engine session once the rates didn't come. */
  renewsSession?: boolean;

  /** Over the number of tickets, and on the bar that books them. */
  countsTitle: TextKey;
  bookText: TextKey;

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
  /** Stands above the engine's own reason. */
  refusalText?: TextKey;
  /** When nobody knows whether the tickets were added. */
  failure: { text: TextKey; button: TextKey };
};

const retryCart = { text: 'please_retry_cart_text', button: 'retry_text' } as const;
const errorOccurred = { text: 'error_occurred_text', button: 'ok_text' } as const;
const ticket = {
  nextText: 'button.next_text',
  firstTime: 'only',
  listRates: GetAllRates_Nocta,
  countsTitle: 'ticket_text',
  bookText: 'ticket_booking',
  highestCount: 6,
  summary: { type: 'TP' },
  rechecks: 3,
  refusalTitle: 'booking_text',
  failure: errorOccurred,
} as const;

/** All tickets but those of shows are products of one form, in lists of their own. */
export type ProductFlow = TicketFlow & (typeof TICKET_KINDS)[TicketKind];

export const TICKET_FLOWS = {
  shows: {
    ...ticket,
    id: 'Shows',
    productsId: 'ShowsLandingPage',
    title: 'shows_text',
    datesTitle: 'date_and_time',
    nextText: 'show_seat_select_text',
    nextId: '_Show_seatselect',
    firstTime: 'first',
    listRates: ({ tpid, tpdate, ...request }) => GET_SHOWRATE({ ...request, sid: tpid, showdate: tpdate }),
    countsTitle: 'shows_seats',
    bookText: 'book_this_show_text',
    isShow: true,
    family: 'SH',
    summary: { type: 'SH' },
    refusalTitle: 'shows_text',
    failure: retryCart,
  },
  nightLife: {
    ...ticket,
    ...TICKET_KINDS.nightLife,
    id: 'NightLife',
    productsId: 'NightLifesProductScreen',
    title: 'nocta_valmora_text',
    family: 'NC',
  },
  lifestyle: {
    ...ticket,
    ...TICKET_KINDS.lifestyle,
    id: 'NightLife',
    productsId: 'LifestyleProductScreen',
    title: 'lifestyles_text',
    family: 'NC',
  },
  transport: {
    ...ticket,
    ...TICKET_KINDS.transport,
    id: 'Transport',
    productsId: 'TransportBookingLandingView',
    productsLoaderId: 'Loader01',
    title: 'vantrels_text',
    nextId: '_Vantrelnext',
    firstTime: 'none',
    listRates: GetAllRatesForTransport,
    retriesRates: true,
    family: 'TR',
    summary: { type: 'TP', isTransportProduct: true },
    rechecks: 0,
  },
  themePark: {
    ...ticket,
    ...TICKET_KINDS.themePark,
    id: 'ThemePark',
    productsId: 'ThemeParksBookingLandingView',
    title: 'theme_parks',
    nextText: 'show_date_select',
    nextId: 'TPsearchticket',
    listRates: GetTPRate,
    renewsSession: true,
    sendsPointsCurrency: true,
    highestCount: 10,
    family: 'TP',
    refusalTitle: 'theme_parks',
    failure: retryCart,
  },
} satisfies Record<TicketKind, ProductFlow> & { shows: TicketFlow };
