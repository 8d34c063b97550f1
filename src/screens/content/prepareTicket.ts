/*
 * Turns a product type and id into the route and params of the screen where its tickets are
 * chosen. The type picks a `TicketKind`, whose texts from `PAGES` and whose calls and route from
 * `TICKET_KINDS` make up one `flow`. The product list is asked for first, then the days of the
 * product found in it; a park sold by category branches off to `toCategories` before that. A
 * product or day that can't be found is thrown as a `BookingFailure`.
 */
import { GetOTPDetails_MyKad, type ProductRecord } from '../../api/bookingEngine/products';
import { readText } from '../../api/bookingEngine/records';
import type { EngineCurrency, EngineMember } from '../../api/bookingEngine/session';
import type { AdapterResponse } from '../../api/mfpAdapterRequest';
import { ask, BookingFailure, type PreparedRoute } from '../../booking/bookingSteps';
import { parkKind, toTicketTypes } from '../../booking/parkSteps';
import { TICKET_KINDS, type TicketKind } from '../../booking/ticketKinds';
import { toTicketDates } from '../../booking/ticketSteps';
import i18n from '../../i18n/i18n';
import type { TextKey } from '../../i18n/textKeys';
import { BOOKING_STACK_NAV } from '../../navigation/routes';
import { getTPDates } from '../../utils/engine/engineRows';
import { getErrorMessage } from '../../utils/requests/errorMessage';
import { ProductType } from './contentDetail';

type TicketPage = {
  /** Over the alerts about the product list. */
  title: TextKey;
  /** Over a refusal of the dates, and over a lost answer. */
  datesTitle: { refused: TextKey; lost: TextKey };
  notFound: string;
  /** Without products there is nothing left to do on the page. */
  closesWithoutList?: boolean;
  /**
   * Spread last into the route's params, so these win over the ones made from the product and its
   * days.
   */
  params?: Record<string, unknown>;
};

const parkDates = { refused: 'Theme Park', lost: 'theme_parks' } as const;
const notFound = 'Selected product not found.';

const PAGES: Record<TicketKind, TicketPage> = {
  themePark: {
    title: 'theme_parks',
    datesTitle: parkDates,
    notFound: 'Selected themepark not found.',
  },
  nightLife: {
    title: 'nightlifes',
    datesTitle: parkDates,
    notFound,
    closesWithoutList: true,
  },
  lifestyle: {
    title: 'Lifestyle',
    datesTitle: parkDates,
    notFound,
  },
  transport: {
    title: 'Vantrel',
    datesTitle: { refused: 'Vantrel', lost: 'Vantrel' },
    notFound,
    params: { type: 'from_transports_content_detail_page' },
  },
};

type TicketBooking = {
  type: string;
  /** Empty: the first product of the list. */
  bookingID: string;
  member: EngineMember;
  currency: Pick<EngineCurrency, 'dpmid' | 'dcid' | 'exchangerate'>;
};

/**
 * Gives a handler rather than a failure, because the text has to come from the refusing answer.
 */
const refusedUnder = (title: TextKey) => (answer: AdapterResponse) =>
  new BookingFailure(i18n.t(title), getErrorMessage(answer));

/** Finds the page's product and its days; parks that sell by category go to the categories first. */
export async function prepareTicket({
  type,
  bookingID,
  member,
  currency,
}: TicketBooking): Promise<PreparedRoute> {
  const kind = (Object.keys(PAGES) as TicketKind[]).find((name) => ProductType[name] === type);
  if (!kind) throw new Error(`Unknown tickets: ${type}`);
  const flow = { ...PAGES[kind], ...TICKET_KINDS[kind] };
  // `closesWithoutList` is undefined except for night life, and undefined falls back to false
  // here.
  const wentWrong = (closesPage = false) =>
    new BookingFailure(i18n.t(flow.title), i18n.t('auth.went_wrong'), closesPage);

  const { result: products } = await ask(flow.listProducts({ ...member, ...currency }), {
    lost: () => wentWrong(flow.closesWithoutList),
    refused: refusedUnder(flow.title),
  });
  // A park asked for by id goes on even with an empty list and ends as not found below. So for id
  // '201' and no products, type '3' tells 'Selected themepark not found.', while type '4' tells
  // that something went wrong and closes the page.
  if (products.length === 0 && (!bookingID || type !== ProductType.themePark))
    throw wentWrong(flow.closesWithoutList);
  const product = bookingID ? products.find((row) => readText(row, 'a:tpId') === bookingID) : products[0];
  if (!product) throw new BookingFailure(flow.notFound);
  // Read from the row, since `bookingID` is empty when the first product is meant.
  const productId = readText(product, 'a:tpId');

  if (type === ProductType.themePark) {
    const sale = parkKind(product);
    if (!sale) throw new BookingFailure('Something wrong, please try again later.');
    if (sale === 'byCategory') return toCategories(product, { member, currency });
  }

  // A lost answer has a fixed text, while a refusal takes its text from the answer; their titles
  // can differ too.
  const schedule = await ask(flow.listDates({ ...member, sid: productId }), {
    lost: () => new BookingFailure(i18n.t(flow.datesTitle.lost), i18n.t('error_occurred_text')),
    refused: refusedUnder(flow.datesTitle.refused),
  });
  const days = getTPDates(schedule);
  // Called without an argument, so the page stays open here, even for night life.
  if (days.length === 0) throw wentWrong();
  return {
    route: flow.datesRoute,
    params: { ...toTicketDates(product, days, products), ...flow.params },
  };
}

async function toCategories(
  product: ProductRecord,
  { member, currency }: Pick<TicketBooking, 'member' | 'currency'>,
): Promise<PreparedRoute> {
  // Only theme parks come this way, so the title is fixed instead of taken from a `flow`.
  const wentWrong = () => new BookingFailure(i18n.t('theme_parks'), i18n.t('auth.went_wrong'));
  const { result: categories } = await ask(GetOTPDetails_MyKad({ ...member, ...currency }), {
    lost: wentWrong,
    refused: wentWrong,
  });
  return { route: BOOKING_STACK_NAV.ticketTypeTab, params: toTicketTypes(product, categories) };
}
