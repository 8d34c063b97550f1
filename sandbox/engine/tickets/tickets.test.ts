/** @jest-environment node */
import { getCartResponse } from '../../../src/utils/engine/cartRows';
import {
  getAddonDetails,
  getShowDates,
  getShowRates,
  getTPDates,
  ticketRateRows,
} from '../../../src/utils/engine/engineRows';
import { column, slashed, startEngineWithGuest } from '../testGuest';

/**
 * The whole file shares one engine and one guest, so what one test buys can show up in the next.
 * That is why the tests compare seats with an earlier reading instead of a fixed number.
 */
const { engine, guest } = startEngineWithGuest();

/**
 * Each row names the calls for products, dates and rates, in the order in which findTickets makes
 * them. Later tests pick rows by index, so a new row belongs at the end.
 */
const lists = [
  ['GetAllThemeParkProduct', 'GetTPDateForSID', 'GetTPRate'],
  ['GetAllThemeParkProduct_Nocta', 'GetTPDateForSID', 'GetAllRates_Nocta'],
  ['GetAllThemeParkProduct_FB', 'GetTPDateForSID', 'GetAllRates_Nocta'],
  ['GetAllTransportProduct', 'GetDateForTransportProduct', 'GetAllRatesForTransport'],
];

/** The first day and time of a product, with its rates. */
async function findTickets([products, dates, rates]: string[]) {
  // Each answer holds the key to the next question: the product id asks for the days, and the
  // day's schedule id for the rates. Only the first product and its first day are tried, so that
  // product needs an open day.
  const tpid = column((await guest.ask(products)).result, 'a:tpId')[0];
  const [day] = getTPDates(await guest.ask(dates, { sid: tpid }));
  // A day with time slots has the schedule id on each slot, a day without them has it on itself.
  const sschid = day['a:TimeSlotList']?.[0].TPSCHID ?? day['a:TPSCHID'];
  const date = slashed(day['a:sschDate'][0].slice(0, 10));
  const rows = ticketRateRows(await guest.ask(rates, { tpid, sschid, tpdate: date })) as Parameters<
    typeof column
  >[0];
  return { rows, order: { type: 'TP', checkindate: date, sschID: sschid } };
}

it.each(lists)('sells what %s lists', async (...operations) => {
  const { rows, order } = await findTickets(operations);
  // The first kind is bought once and the second twice, so quantities that got swapped would show
  // in the seat balances.
  const kinds = rows.slice(0, 2);
  const counts = kinds.map((_, index) => index + 1);
  // The request claims a price of 1 for each kind, yet the cart has to show the listed rates:
  // prices come from the engine, not from the caller.
  const added = await guest.ask('NUVInsertMultProductValidTempCart', {
    ...order,
    pprdid: column(kinds, 'b:PPRDID').join(','),
    totalNumberOfTickets: counts.join(','),
    sellingprice: '1,1',
  });
  const cart = await guest.view(guest.cartOf(added));
  expect(column(cart.result, 'a:Rate1')).toEqual(column(kinds, 'b:prhmRate1'));
  expect(getCartResponse(cart)).toHaveLength(kinds.length);

  // Nothing has been paid here, so the cart alone must hold the seats. Balances of 150 and 8 would
  // have to come back as 149 and 6.
  const left = (await findTickets(operations)).rows.slice(0, 2);
  expect(column(left, 'b:SeatBalance').map(Number)).toEqual(
    column(kinds, 'b:SeatBalance').map((seats, index) => Number(seats) - counts[index]),
  );
});

it('gives seats to a show and lists each ticket among the trips once it is paid', async () => {
  const sid = column((await guest.ask('nodeGetShowList')).result, 'a:SID')[0];
  const [day] = getShowDates(await guest.ask('nodeGetShowDate', { sid }));
  // getShowDates gives the date as plain text, so there is no [0] here as there is with
  // getTPDates.
  const checkindate = slashed(day['a:sschDate'].slice(0, 10));
  const order = { type: 'SH', checkindate, sschID: day['a:SSCHID'] };
  const rates = await guest.ask('nodeGetShowRate', {
    sid,
    showdate: checkindate,
    sschid: day['a:SSCHID'],
    dpmid: '2',
  });
  const pprdid = getShowRates(rates)[0]['b:PPRDID'];
  const add = (totalNumberOfTickets: string) =>
    guest.ask('NUVInsertMultProductValidTempCart', { ...order, pprdid, totalNumberOfTickets });
  // The refused order goes first, and the seats are then checked on the cart of the accepted one.
  expect(await add('13')).toMatchObject({ success: false });
  const cart = guest.cartOf(await add('2'));
  const [line] = getCartResponse(await guest.view(cart))!;
  expect(line['a:ShowSeat'].split(', ')).toHaveLength(2);

  const { memberid, mid, ask } = guest;
  await ask('nodeDoOtherPayment', { memberid, mid, ...cart });
  // These answers are plain JSON and not the engine's rows, hence the casts. Events is a list only
  // when it has more than one ticket; the two bought here see to that.
  const history = (await ask('GetNuvariTicket')).result as unknown as { Events: { ProductName: string }[] }[];
  const names = history[0].Events.map(({ ProductName }) => ProductName);
  const theatre = (await ask('GetTTSTicket')).result as unknown as Record<string, string>[];
  // Every text includes the empty one, so a ticket without a seat would match any cart line. The
  // dash stands in for the missing seat and keeps such tickets out.
  const own = theatre.filter(({ RowSeatNo }) => line['a:ShowSeat'].includes(RowSeatNo || '-'));
  expect(own).toHaveLength(2);
  expect(names).toEqual(expect.arrayContaining(own.map(({ productDesc }) => productDesc)));
});

describe('a cart', () => {
  const add = async (otcid: string) => {
    const { rows, order } = await findTickets(lists[1]);
    const request = { ...order, otcid, pprdid: rows[0]['b:PPRDID'][0], totalNumberOfTickets: '1' };
    return guest.ask('NUVInsertMultProductValidTempCart', request);
  };
  // Asks for the rates anew each time, because the balance has to reflect what the carts hold at
  // that moment.
  const seatsLeft = async () => Number((await findTickets(lists[1])).rows[0]['b:SeatBalance'][0]);

  it('is joined by its id alone', async () => {
    const first = guest.cartOf(await add(''));
    // Only the cart's id is handed over. An empty id opens a new cart, and one that belongs to no
    // cart is refused rather than created.
    const second = guest.cartOf(await add(first.otcid));
    expect(getCartResponse(await guest.view(second))).toHaveLength(2);
    const other = guest.cartOf(await add(''));
    expect(other.otcid).not.toBe(first.otcid);
    expect(await add('999')).toMatchObject({ success: false });
  });

  it('gives its seats back when something leaves it, and when it runs out', async () => {
    const before = await seatsLeft();
    const { otcid, otcsmid } = guest.cartOf(await add(''));
    expect(await seatsLeft()).toBe(before - 1);
    await guest.ask('RemoveTempCartTypeZ', { OTCID: otcid, otcsmid });
    expect(await seatsLeft()).toBe(before);
    // This ticket is never removed by a request, so its seat can only return because the cart
    // expires.
    await add('');
    await engine.control('/switches', { expireCarts: true });
    expect(await seatsLeft()).toBe(before);
  });
});

it('suggests add-ons for the days in the cart', async () => {
  const { rows, order } = await findTickets(lists[0]);
  const cart = guest.cartOf(
    await guest.ask('NUVInsertMultProductValidTempCart', {
      ...order,
      pprdid: rows[0]['b:PPRDID'][0],
      totalNumberOfTickets: '1',
    }),
  );
  const request = { OTCID: cart.otcid, prodType: 'TP' };
  const addOns = getAddonDetails(await guest.ask('nodeGetBookingDetailAddOnList', request));
  // Other types may be suggested too, and in any order; a missing list fails the comparison.
  expect(addOns?.map(({ type }) => type)).toEqual(expect.arrayContaining(['SH', 'HO']));
});

describe('the outdoor park', () => {
  /** The rates of a promotion, for its first day. */
  async function findPromotion(name: string) {
    const promotions = (await guest.ask('GetOTPThemePromotion', { isMyKad: 'true' })).result;
    // Promotions are found by their English display text, so renaming one in the catalogue breaks
    // these tests at the next line.
    const row = promotions.find(({ 'a:plDisplayDesc': [text] }) => text === name)!;
    const tpid = row['a:tpId'][0];
    const [day] = getTPDates(await guest.ask('GetOutdoorTPScheduler', { sid: tpid }));
    const sschID = day['a:TimeSlotList']?.[0].TPSCHID ?? day['a:TPSCHID'];
    const checkindate = slashed(day['a:sschDate'][0].slice(0, 10));
    const rates = await guest.ask('GetOutdoorTPRate', { tpid, sschid: sschID, tpdate: checkindate });
    return { pprdid: rates.result[0]['b:PPRDID'][0], sschID, checkindate };
  }
  const add = (request: object) => guest.ask('NUVInsertMultProductValidTempCart', { type: 'TP', ...request });

  it('sells a combined ticket with the times that were picked', async () => {
    const order = { ...(await findPromotion('1 Day 2 Park')), totalNumberOfTickets: '1' };
    // The two requests differ in the second id alone, so the refusal must be about 99.
    expect(await add({ ...order, comboIds: '11|99|' })).toMatchObject({ success: false });
    expect(await add({ ...order, comboIds: '11|22|' })).toMatchObject({ success: true });
  });

  it('counts what a guest has of a limited ticket', async () => {
    const order = await findPromotion('Speed Pass');
    const { otcid } = guest.cartOf(await add({ ...order, totalNumberOfTickets: '3' }));
    // Two is less than the three just accepted, so the order's own size can't be the reason for
    // the refusal; it has to be the five that the cart would hold.
    expect(await add({ ...order, otcid, totalNumberOfTickets: '2' })).toMatchObject({ success: false });
  });

  it('sells annual passes only with their holders', async () => {
    const order = { ...(await findPromotion('Annual Pass')), ticketno: '2' };
    const holder = { firstname: 'Mei', lastname: 'Ong', nric: 'A1234567' };
    const insert = (...holders: object[]) =>
      guest.ask('InsertOTPAnnualPassTicket', { ...order, guestInfo: JSON.stringify(holders) });
    // Passes are refused by the ordinary call, and by their own call when two passes come with one
    // holder.
    expect(await add({ ...order, totalNumberOfTickets: '2' })).toMatchObject({ success: false });
    expect(await insert(holder)).toMatchObject({ success: false });
    const [line] = getCartResponse(await guest.view(guest.cartOf(await insert(holder, holder))))!;
    // Trip history tells an annual pass by the same PD prefix.
    expect(line).toMatchObject({ 'a:ProductQuantity': '2', 'a:ProductID': expect.stringMatching(/^PD/) });
  });
});
