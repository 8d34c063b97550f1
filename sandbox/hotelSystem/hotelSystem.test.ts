/** @jest-environment node */
import { endPayment, mobileReports } from '../engine/cart/gateway';
import { addDays, dateTime, today } from '../engine/days';
import { hotels } from '../engine/hotels/hotels';
import { startEngine } from '../engine/testGuest';
import { keyCodeOf } from './roomKey';
import { earlyCharge } from './rooms';
import { checkOutAt, findFolio, type Stay, stays } from './stays';

const sandbox = startEngine();
type Guest = Awaited<ReturnType<typeof sandbox.signIn>>;
type Reply = { success: boolean; code?: number; msg?: { en: string }; result: never };

beforeAll(sandbox.open);
afterAll(sandbox.close);
// The tests write to stays directly, so a reset goes before each one to keep them from meeting
// each other's changes.
beforeEach(() => sandbox.control('/reset'));

/**
 * Signs a guest in and returns the live stay, not a copy, so that a test can alter it between
 * calls. The first request is needed because the adapter brings the member's stays up to date on a
 * call, and the search in stays relies on that. Check-in time is forced to have come, so that
 * results don't hang on the hour at which the tests run.
 */
async function arrive(firstName: string) {
  const guest = await sandbox.signIn(firstName);
  const ask = async (procedure: string, params = {}) =>
    (await guest.ask(procedure, params, 'vhpmsAdapter')) as unknown as Reply;
  await ask('GetAllBookedRoomInfo');
  const stay = stays.find(({ member }) => member === guest.member) as Stay;
  stay.isAfterCheckInTime = true;
  // Adds the stay's folio and hotel to a call. The given params come last and can replace them, as
  // the test about other guests' stays does with reservationNo.
  const about = (procedure: string, params = {}) =>
    ask(procedure, { reservationNo: stay.folioId, propertyCode: stay.hotel.code, ...params });
  return { guest, ask, about, stay };
}

/**
 * Ends a payment at the gateway as paid, with the folio as the reference that ties it to the stay.
 */
const pay = (guest: Guest, stay: Stay, amount: string) =>
  endPayment(
    {
      merchantCode: 'M',
      referenceNo: stay.folioId,
      amount,
      currency: 'MYR',
      userName: guest.memberid,
      backendUrl: mobileReports,
    },
    'paid',
  );

it('leads a stay from the room to the key and out again', async () => {
  const { ask, about, stay } = await arrive('AISHA');
  // No room has been assigned yet, which checkInGuest refuses.
  expect((await about('CheckInGuest')).msg?.en).toContain('not ready');
  const { result } = await about('RoomSearchAndAssignWithMiwaUpd');
  const [roomNo] = (result as { RoomNo: string[] }).RoomNo;
  expect((await about('CheckInGuest')).success).toBe(true);
  // The second attempt meets the phase checkedIn and is refused.
  expect((await about('CheckInGuest')).success).toBe(false);

  const key = () => about('GetMobileKey', { roomNo });
  // Being checked in is not enough for a key; the code has to be scanned first.
  expect((await key()).success).toBe(false);
  // Has the right beginning but equals no stay's full code, which also holds the folio and the
  // secret.
  expect((await ask('ValidateQrCode', { payload: 'valmora-key:1' })).success).toBe(false);
  // validateQrCode decodes its payload, so the code is sent encoded.
  const payload = encodeURIComponent(keyCodeOf(stay));
  expect((await ask('ValidateQrCode', { payload })).success).toBe(true);
  expect((await key()).success).toBe(true);
  expect((await key()).success).toBe(false);
  // A key is remembered with the check-out it was made for. The call before was refused because
  // that was the same, and a new time makes the two differ.
  stay.checkOutTime = '14:00';
  expect((await key()).success).toBe(true);

  expect((await about('CheckOutGuest', { roomNo })).success).toBe(true);
  // The ended phase is tested before the activation, so the answer is 990 although the code was
  // scanned.
  expect((await key()).code).toBe(990);
});

it('takes a payment once, and only what is due', async () => {
  const { guest, about, stay } = await arrive('HANA');
  // This feature leaves 40 to pay, which is why a note of 20 fails below and one of 40 passes.
  await about('RoomSearchAndAssignWithMiwaUpd', { roomFeatureList: 'HFL' });
  const note = (totalAmt: string) =>
    about('CreateAndCheckTransactionRecord', { totalAmt, paymentModeCode: 'VC' });
  expect((await note('20')).success).toBe(false);
  expect((await note('40')).success).toBe(true);
  // The app's own report of success is refused while the gateway has not ended the payment, and
  // the check-in stays closed.
  expect((await about('UpdateTransactionRecord', { status: 'PAYMENT_SUCCESS' })).success).toBe(false);
  expect((await about('CheckInGuest')).success).toBe(false);

  pay(guest, stay, '40.00');
  // Once the gateway has ended the payment, the same note is answered with 985 instead of opening
  // a second payment.
  expect((await note('40')).msg?.en).toContain('985');
  expect((await about('CheckInGuest')).success).toBe(true);
});

it('takes points for a stay that someone else has booked, and only as many as are due', async () => {
  const { stay } = await arrive('JULIA');
  // The calls from here on are made as this guest, about the stay of the first one.
  const { ask } = await arrive('HANA');
  const about = (procedure: string, params = {}) =>
    ask(procedure, { reservationNo: stay.folioId, propertyCode: stay.hotel.code, ...params });
  expect((await about('GetRoomAvailablility', { roomTypeList: stay.room.code })).success).toBe(true);
  await about('RoomSearchAndAssignWithMiwaUpd', { roomFeatureList: 'VIE' });
  // The note is for 55.5; below, 1 point is refused and 55 are accepted.
  await about('CreateAndCheckTransactionRecord', { totalAmt: '55.5', paymentModeCode: 'VP' });
  const pay = (amount: string) => about('DeductPrepaidCreditByLocation', { amount });
  expect((await pay('1')).success).toBe(false);
  expect((await pay('55')).success).toBe(true);
});

it('keeps one room through merged stays', async () => {
  const { ask, about, stay } = await arrive('FARID');
  // Asked about the first stay, this returns the chain in order of dates, so folios[1] is the
  // night that follows.
  const folios = (await about('GetMultiNightInfo')).result as { RoomTypeFolioID: string[] }[];
  const reservationNoList = folios.map(({ RoomTypeFolioID }) => RoomTypeFolioID[0]).join(',');
  const list = { reservationNoList, propertyCode: stay.hotel.code };
  expect(folios).toHaveLength(2);
  expect((await ask('MergeMultiNight', list)).success).toBe(true);
  await about('RoomSearchAndAssignWithMiwaUpd');
  // Gives the first stay's room to the other stay in the list.
  await ask('MultiNightRoomAssignmentWithUpdateMIWA', { ...list, roomNo: stay.assigned?.number });
  const next = findFolio(folios[1].RoomTypeFolioID[0]);
  expect(next?.assigned?.number).toBe(stay.assigned?.number);

  await about('MultiNightRoomUnAssignmentWithUpdateMIWA', list);
  // Releasing by the list takes the room from both stays, not just from the one in the call.
  expect([stay.assigned, next?.assigned]).toEqual([undefined, undefined]);
});

it('ends merged stays with the last night, whichever was booked first', async () => {
  const { about, stay } = await arrive('FARID');
  const next = stays.find(({ member, from }) => member === stay.member && from === stay.to) as Stay;
  // Moves the first night to the end of stays, so that the later night now stands before it. The
  // end of merged stays must come from their dates, not from their place in the list.
  stays.push(...stays.splice(stays.indexOf(stay), 1));
  const reservationNoList = `${stay.folioId},${next.folioId}`;
  expect((await about('MergeMultiNight', { reservationNoList })).success).toBe(true);
  expect(checkOutAt(stay)).toContain(next.to);
});

it('has no room left when all are taken, and tells nobody of other guests’ stays', async () => {
  const first = await arrive('AISHA');
  const second = await arrive('BEN');
  // The one suite of this hotel.
  const hotel = hotels.find(({ code }) => code === 'E')!;
  const room = hotel.rooms.find(({ code }) => code === 'STE')!;
  // Puts both guests into the same room type with a single room, so that they compete for it.
  for (const { stay } of [first, second]) Object.assign(stay, { hotel, room });

  expect((await first.about('RoomSearchAndAssignWithMiwaUpd')).success).toBe(true);
  expect((await second.about('GetRoomAvailablility', { roomTypeList: 'STE' })).success).toBe(false);
  expect((await second.about('RoomSearchAndAssignWithMiwaUpd')).success).toBe(false);
  // Only after the first guest gives the room back can the second one have it.
  await first.about('RoomUnAssignWithMiwaUpd');
  expect((await second.about('RoomSearchAndAssignWithMiwaUpd')).success).toBe(true);

  const { folioId } = first.stay;
  expect((await second.about('GetReservation', { reservationNo: folioId })).result).toBeUndefined();
});

it('finds a room by itself for those who wait', async () => {
  const { ask, about, stay } = await arrive('BEN');
  // Undoes what arrive has set: the request is noted, but no search may begin yet.
  stay.isAfterCheckInTime = false;
  await about('UpdateCheckInStatus', { requestAutoCheckIn: 'true' });
  const status = async () => (await ask('GetCheckInStatus')).result as Record<string, unknown>;
  expect(await status()).toMatchObject({ requestedAutoCheckIn: true, isAfterCheckInTime: false });
  stay.isAfterCheckInTime = true;
  // This call starts the search and sets searchingSince to now, so the five seconds have not
  // passed.
  expect(await status()).toMatchObject({ isCheckedIn: false });
  // Sets the start a minute back, well beyond the five seconds, so the test needs no real wait.
  stay.searchingSince = Date.now() - 60_000;
  expect(await status()).toMatchObject({ isCheckedIn: true, isRoomAssigned: true, GuestType: 'MG' });
});

it('knows a guest who has got a rewards card since booking', async () => {
  const { guest, about } = await arrive('BEN');
  const numbers = async () => ((await about('GetGuestInfo')).result as { KRXNumber: string }).KRXNumber;
  expect(await numbers()).toBe('');
  await guest.ask('upgradeToKRX', {}, 'orgAdapter');
  // The stay was booked without a card; getGuests looks the number up in the member at each call,
  // so the new card shows at once.
  expect(await numbers()).toBe(guest.member.card?.cardId);
});

it('stops a guest who comes a day early before anything is paid', async () => {
  const { about, stay } = await arrive('AISHA');
  // Lets the stay begin on its last day, which puts its start after today.
  stay.from = stay.to;
  expect((await about('UpdateGuestInfo')).msg?.en).toContain('not begun');
});

it('checks nobody in to a stay that was cancelled on the way', async () => {
  const { ask, about, stay } = await arrive('AISHA');
  await about('RoomSearchAndAssignWithMiwaUpd');
  // The room is assigned before this, so the refusals below come from the status and not from a
  // missing room.
  stay.status = 'cancelled';
  expect((await about('CreateAndCheckTransactionRecord', { totalAmt: '0' })).msg?.en).toContain('front desk');
  expect((await about('CheckInGuest')).msg?.en).toContain('front desk');
  // Even a wait that is long over must not check the guest in: runAutoCheckIn wants a guaranteed
  // stay, and currentStay leaves cancelled ones out, so the call is refused.
  Object.assign(stay, { wantsAutoCheckIn: true, searchingSince: Date.now() - 60_000 });
  expect((await ask('GetCheckInStatus')).success).toBe(false);
  expect(stay.phase).toBe('reserved');
});

it('ends a stay when its guest checks out, however early', async () => {
  const { ask, about, stay } = await arrive('KEVIN');
  const booked = async () => {
    // Wrapping and flattening reads a single row and a list of rows alike.
    const rows = [(await ask('GetAllBookedRoomInfo')).result as Record<string, unknown[]>].flat();
    const { CheckedIn, CheckOutDate } = rows.find(({ FolioID }) => FolioID[0] === stay.folioId)!;
    return { isCheckedIn: CheckedIn[0] === 'true', isOver: new Date(String(CheckOutDate[0])) <= new Date() };
  };
  expect(await booked()).toEqual({ isCheckedIn: true, isOver: false });
  // Checking out gives the stay a time of leaving, which then replaces the booked end in
  // CheckOutDate.
  await about('CheckOutGuest', { roomNo: stay.assigned?.number });
  expect(await booked()).toEqual({ isCheckedIn: false, isOver: true });
});

// Each row holds the day of arrival counted from today, the hour and the expected charge: arriving
// today at 14:00 costs 50, while a stay begun yesterday costs 0 even at 09:00.
it.each([
  ['on its first day before three', 0, '14:00', 50],
  ['on its first day after three', 0, '16:00', 0],
  ['on its second day, at any hour', -1, '09:00', 0],
])('charges an early check-in to a stay %s', async (_case, begunDaysAgo, hour, charge) => {
  const { stay } = await arrive('AISHA');
  // Takes back the override from arrive, so that the clock decides.
  stay.isAfterCheckInTime = undefined;
  stay.from = addDays(today(), begunDaysAgo);
  // The clock is faked only after the sign-in, whose requests run on real timers.
  jest.useFakeTimers({ now: new Date(dateTime(today(), hour)) });
  const price = earlyCharge(stay);
  // Restored before the expectation, so that a failed one can't leave a false clock to the tests
  // that follow.
  jest.useRealTimers();
  expect(price).toBe(charge);
});
