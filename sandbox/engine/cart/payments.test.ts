/** @jest-environment node */
import { getCartResponse } from '../../../src/utils/engine/cartRows';
import { settings } from '../../settings';
import { ratePlans } from '../hotels/ratePlans';
import { column, inDays, startEngineWithGuest } from '../testGuest';

/**
 * All tests share this guest, whose points carry over from one to the next. They therefore look
 * for their own reference among the bookings and don't count the whole list.
 */
const { engine, guest } = startEngineWithGuest();

const plan = ratePlans.find(({ hotel }) => hotel.code === '8')!;
/**
 * Despite its name this is an offset from today, not a number of nights. If the room is full on
 * day 1 but not on day 2, it is 2, and the one-night stay runs from day 2 to day 3.
 */
const nights = [1, 2, 3].find((day) => !plan.room.fullOn.includes(day))!;
const stay = { checkindate: inDays(nights), checkoutdate: inDays(nights + 1) };

type Charge = { RefNo: string; AMOUNT: string };

/**
 * `more` is spread last, so a test can replace a field such as `mid`.
 */
async function checkOut(cart: { otcid: string }, more: object = {}) {
  const { memberid, mid, ask } = guest;
  const answer = await ask('nodeDoOtherPayment', { memberid, mid, dccode: 'MYR', ...cart, ...more });
  const { result } = answer as unknown as {
    result?: { GetPaymentRequestDetail_MobileResult: Record<string, string[]>[] };
  };
  // A refusal has no such row, so both texts of the charge are then undefined and the test can
  // still read `success`.
  const row = result?.GetPaymentRequestDetail_MobileResult[0];
  return { ...answer, charge: { RefNo: row?.['a:RefNo'][0], AMOUNT: row?.['a:AMOUNT'][0] } as Charge };
}

/** A guest at the gateway's page; gives the message that the page sends to the app. */
async function atGateway({ RefNo, AMOUNT }: Charge, outcome: string, reason = '') {
  // Holds every field that the gateway requires. Reference, amount and currency must equal those
  // of the charge, or the engine doesn't take the payment as its own.
  const request = {
    merchantCode: 'LOCAL',
    referenceNo: RefNo,
    amount: AMOUNT,
    currency: 'MYR',
    productDescription: 'Mobile',
    userName: '10045821',
    userEmail: 'guest@example.com',
    country: 'MY',
    backendUrl: 'http://localhost/gateway/reports/booking',
  };
  const { body } = await engine.post('/gateway/pay', { request: JSON.stringify(request), outcome, reason });
  // The page writes "<" as an escape inside its script, and JSON.parse turns it back. A payment
  // that waits gives {}.
  return JSON.parse(/postMessage\((.*), '\*'\)/.exec(body)?.[1] ?? 'null');
}

/**
 * This is the app's own report, apart from the gateway's. The answer is the text 'true' or
 * 'false', not a boolean.
 */
async function report({ RefNo }: Charge, status: string, more = {}) {
  const { result } = await guest.ask('nodeUpdateBookingStatus', { refno: RefNo, status, ...more });
  return (result as unknown as { UpdateStatus_MResult: string[] }).UpdateStatus_MResult[0];
}

const references = async () =>
  column((await guest.ask('GetAllBookedRoomInfo', {}, 'vhpmsAdapter')).result, 'RefNo');

const fillCart = async () => guest.cartOf(await guest.addRoom(plan, stay));

it('books a cart for exactly the amount that the engine asked for', async () => {
  const cart = await fillCart();
  const [line] = getCartResponse(await guest.view(cart))!;
  const { charge } = await checkOut(cart);
  expect(Number(charge.AMOUNT)).toBe(Number(line.subTotal));

  // The app's word alone books nothing, but status 1 leaves the charge open, so it can still be
  // paid below.
  expect(await report(charge, '1')).toBe('false');
  // The gateway first marks this payment as paid, then the back end rejects the amount and it
  // becomes void, which the page reports as failed. The charge stays open.
  expect(await atGateway({ ...charge, AMOUNT: '1.00' }, 'paid')).toMatchObject({ event: 'ipay88:failed' });
  expect(await report(charge, '1')).toBe('false');
  expect(await references()).not.toContain(charge.RefNo);

  const paid = await atGateway(charge, 'paid');
  expect(paid).toMatchObject({ event: 'ipay88:success', result: { referenceNo: charge.RefNo } });
  expect(await report(charge, '1')).toBe('true');
  expect(await references()).toContain(charge.RefNo);
  // The same page sent twice takes the money once.
  expect((await atGateway(charge, 'paid')).result.transactionID).toBe(paid.result.transactionID);
  expect((await references()).filter((one) => one === charge.RefNo)).toHaveLength(1);
});

it('keeps a paid booking when "failed" or "pending" comes late', async () => {
  const { charge } = await checkOut(await fillCart());
  await atGateway(charge, 'paid');
  // Only an open charge can be dropped, and this one was booked as soon as the gateway reported
  // the money.
  await report(charge, '0');
  await report(charge, '6');
  expect(await references()).toContain(charge.RefNo);
  expect(await report(charge, '1')).toBe('true');
});

it('books a payment that ends after the app has stopped waiting', async () => {
  const { charge } = await checkOut(await fillCart());
  expect(await atGateway(charge, 'waiting')).toEqual({});
  expect(await report(charge, '6')).toBe('false');
  // The same request finds the waiting payment and ends it. The gateway's report then makes the
  // booking, without another word from the app.
  await atGateway(charge, 'paid');
  expect(await references()).toContain(charge.RefNo);
});

it('frees the room after a failed payment and takes no money for it any more', async () => {
  const { charge } = await checkOut(await fillCart());
  expect(await atGateway(charge, 'failed', 'Card <expired>')).toMatchObject({
    event: 'ipay88:failed',
    result: { error: 'Card <expired>' },
  });
  // The gateway's failure alone leaves the charge open; this report drops it together with its
  // cart. The payment tried next finds a dropped charge and is voided.
  expect(await report(charge, '0')).toBe('false');
  expect(await atGateway(charge, 'paid')).toMatchObject({ event: 'ipay88:failed' });
  expect(await references()).not.toContain(charge.RefNo);
});

it('waits an hour for the money, and takes none after that', async () => {
  const { charge } = await checkOut(await fillCart());
  const now = Date.now();
  // A cart with a pending payment lives 60 minutes, so at 61 it is gone and its charge is dropped
  // when the gateway reports.
  const clock = jest.spyOn(Date, 'now').mockReturnValue(now + 61 * 60_000);
  expect(await atGateway(charge, 'paid')).toMatchObject({ event: 'ipay88:failed' });
  clock.mockRestore();
  expect(await references()).not.toContain(charge.RefNo);
});

it('asks once for a cart, however often the app asks, and changes nothing in between', async () => {
  const cart = await fillCart();
  const { charge } = await checkOut(cart);
  // The second request finds the charge of the first and repeats it, with the same reference and
  // amount.
  expect((await checkOut(cart)).charge).toEqual(charge);
  // Asking for the payment made the cart pending, and a pending cart gives up no line group.
  expect(await guest.ask('RemoveTempCartTypeZ', { OTCID: cart.otcid, otcsmid: cart.otcsmid })).toMatchObject({
    success: false,
  });
  // The signature is checked before any cart is looked up, so a wrong `mid` is refused even with a
  // full cart.
  expect(await checkOut(await fillCart(), { mid: 'made up' })).toMatchObject({ success: false });
});

it('takes points from the balance, and no more than there are', async () => {
  const inPoints = { ...stay, dccode: 'VP', dpmid: '2' };
  const balance = guest.member.points;
  const cart = guest.cartOf(await guest.addRoom(plan, inPoints));
  const [line] = getCartResponse(await guest.view(cart))!;
  expect(line).toMatchObject({ 'a:DPMID1': '2' });

  const { charge } = await checkOut(cart);
  // A cart paid wholly in points has no cash part, so the engine books it within the request
  // itself and takes the points there, without the gateway.
  expect(charge.AMOUNT).toBe('0');
  expect(guest.member.points).toBe(balance - Number(line.subTotal));
  expect(await references()).toContain(charge.RefNo);

  // The balance is now below the price. The refusal comes before a charge exists, so the 10 points
  // stay untouched.
  guest.member.points = 10;
  const second = guest.cartOf(await guest.addRoom(plan, inPoints));
  expect(await checkOut(second)).toMatchObject({ success: false });
  expect(guest.member.points).toBe(10);
});

// A bypass needs the switch on, a code in the settings and the same code in the report. The first
// two attempts each lack one of these and leave the charge open, so the last can book it.
it('bypasses the gateway only with the switch and the code of the build', async () => {
  const { charge } = await checkOut(await fillCart());
  settings.bypassCode = '';
  await engine.control('/switches', { paymentBypass: true });
  expect(await report(charge, '1', { authcode: '' })).toBe('false');
  settings.bypassCode = '12345abcd';
  await engine.control('/switches', { paymentBypass: false });
  expect(await report(charge, '1', { authcode: '12345abcd' })).toBe('false');
  await engine.control('/switches', { paymentBypass: true });
  expect(await report(charge, '1', { authcode: '12345abcd' })).toBe('true');
});
