import { AddSHItemToCart, AddTPItemToCart } from '../../api/bookingEngine/addTickets';
import type { AdapterResponse } from '../../api/mfpAdapterRequest';
import { type AddRequest, addOnce, keepCart, showAddedCart } from '../../booking/cart';
import { engineMember, memberCurrency, paymentCurrency } from '../../services/engine/engineMember';
import { ensureEngineSession } from '../../services/engine/engineSession';
import { store } from '../../store/store';
import type { TicketFlow } from './flows';
import type { TicketRate } from './ticketRates';

export type ChosenTickets = {
  rate: TicketRate;
  count: number;
  /** One time for each part of a combined ticket. */
  timeIds?: string[];
};

/** Tickets for one day and time of one product. */
export type TicketOrder = {
  day: Date;
  scheduleId: string;
  /** Of a show's day; other tickets have a code with each rate. */
  scheduleCode?: string;
  /** In the order of the rates. */
  tickets: ChosenTickets[];
};

export type AddTicketsOutcome =
  { kind: 'opened' | 'failed' | 'expired' } | { kind: 'refused'; answer: AdapterResponse };

type Attempt = {
  flow: TicketFlow;
  request: AddRequest;
  /** The guest tries once more after a failure. */
  isAgain: boolean;
  /** False once the screen has closed. */
  isWanted: () => boolean;
};

/** Puts tickets into the cart and opens the cart. What went wrong comes back as the outcome. */
export async function addTicketsToCart({
  flow,
  request,
  isAgain,
  isWanted,
}: Attempt): Promise<AddTicketsOutcome> {
  try {
    if (!(await ensureEngineSession(store.dispatch))) return { kind: 'failed' };
    const added = await addOnce(request, isAgain);
    if ('refusal' in added) return { kind: 'refused', answer: added.refusal };
    const { cart } = added;
    keepCart(cart);
    const { dcid } = store.getState().home;
    const { family, summary, rechecks } = flow;
    const isOpened = await showAddedCart(cart, { family, summary, dcid, rechecks, isWanted });
    return { kind: isOpened ? 'opened' : 'expired' };
  } catch {
    return { kind: 'failed' };
  }
}

export const requestTickets = (flow: TicketFlow, order: TicketOrder) =>
  flow.isShow ? addSeats(order) : addTickets(order, flow);

/** The engine takes parallel lists, with one element for each kind of ticket. */
function listsOf(tickets: ChosenTickets[]) {
  const column = (member: keyof Omit<TicketRate, 'seatsLeft' | 'parts'>) =>
    tickets.map(({ rate }) => rate[member]);
  return {
    ppid: column('ppid'),
    productID: column('productId'),
    sellingprice: column('price'),
    pprdid: column('pprdid'),
    ptqmid: column('ptqmid'),
    pid: column('pid'),
    tictype: column('sttCode'),
    sstdesc: column('label'),
    sschCode: column('sschCode'),
    totalNumberOfTickets: tickets.map(({ count }) => count),
    typeno: tickets.length,
  };
}

const addSeats = ({ day, scheduleId, scheduleCode = '', tickets }: TicketOrder) =>
  AddSHItemToCart({
    ...engineMember(store.getState()),
    ...memberCurrency(store.getState()),
    ...listsOf(tickets),
    checkindate: day,
    sschID: scheduleId,
    sschCode: scheduleCode,
  });

function addTickets({ day, scheduleId, tickets }: TicketOrder, { sendsPointsCurrency }: TicketFlow) {
  const state = store.getState();
  const combined = tickets.flatMap(({ timeIds = [] }) =>
    timeIds.length > 0 ? [timeIds.map((id) => `${id}|`).join('')] : [],
  );
  return AddTPItemToCart({
    ...engineMember(state),
    ...(sendsPointsCurrency ? paymentCurrency(state) : memberCurrency(state)),
    ...listsOf(tickets),
    checkindate: day,
    sschID: scheduleId,
    comboIds: combined.join(','),
  });
}
