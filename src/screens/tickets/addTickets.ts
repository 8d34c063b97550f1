import { AddSHItemToCart, AddTPItemToCart } from '../../api/bookingEngine/addTickets';
import type { EngineCurrency } from '../../api/bookingEngine/session';
import type { Addition } from '../../booking/addToCart';
import { engineMember, memberCurrency, paymentCurrency } from '../../services/engine/engineMember';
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

/** What puts tickets into the cart. Call it when the guest presses: the prices are those of its currency. */
export function ticketAddition(flow: TicketFlow, order: TicketOrder): Addition {
  const state = store.getState();
  const currency = flow.sendsPointsCurrency ? paymentCurrency(state) : memberCurrency(state);
  return () => (flow.isShow ? addSeats(order, currency) : addTickets(order, currency));
}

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

const addSeats = ({ day, scheduleId, scheduleCode = '', tickets }: TicketOrder, currency: EngineCurrency) =>
  AddSHItemToCart({
    ...engineMember(store.getState()),
    ...currency,
    ...listsOf(tickets),
    checkindate: day,
    sschID: scheduleId,
    sschCode: scheduleCode,
  });

function addTickets({ day, scheduleId, tickets }: TicketOrder, currency: EngineCurrency) {
  const combined = tickets.flatMap(({ timeIds = [] }) =>
    timeIds.length > 0 ? [timeIds.map((id) => `${id}|`).join('')] : [],
  );
  return AddTPItemToCart({
    ...engineMember(store.getState()),
    ...currency,
    ...listsOf(tickets),
    checkindate: day,
    sschID: scheduleId,
    comboIds: combined.join(','),
  });
}
