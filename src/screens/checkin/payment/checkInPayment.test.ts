/*
 * Runs `useCheckInPayment` against a scripted hotel and checks what it sends, what it tells the
 * guest and how it ends. `answerWith` sets the hotel's replies and `openSummary` renders the hook;
 * `press`, `hear` and `answer` then play the guest and the gateway, while `sent`, `told` and
 * `isConfirmed` read the outcome. The store is shared by the tests, so it is set up anew before
 * each of them. Timers are faked, and waiting happens through `pass`.
 */
import { act, renderHook } from '@testing-library/react-native';
import { MfpAdapterRequest } from '../../../api/mfpAdapterRequest';
import i18n from '../../../i18n/i18n';
import { openGateway } from '../../../platform/payment/gatewayPages';
import { systemAlert } from '../../../platform/systemAlert';
import { openStay } from '../../../services/hotelSystem/reservation';
import { UNASSIGN_ROOM } from '../../../services/hotelSystem/rooms';
import { paymentOf, recallPayments } from '../../../services/hotelSystem/stayPayments';
import { CheckinActions } from '../../../store/checkinSlice';
import { store } from '../../../store/store';
import { UserActions } from '../../../store/userSlice';
import { useCheckInPayment } from './useCheckInPayment';

jest.mock('../../../platform/payment/gatewayPages', () => ({ openGateway: jest.fn() }));
/**
 * Jest lifts `jest.mock` calls above the imports and lets their factories use a variable of the
 * file if its name starts with `mock`. The value is read at each call, so a test can change it
 * after the module was loaded.
 */
let mockIsInFront = true;
jest.mock('../../../utils/waiting/useInFront', () => ({ useInFront: () => () => mockIsInFront }));
jest.mock('../../../platform/systemAlert', () => ({ systemAlert: jest.fn() }));
jest.mock('../../../config/buildConfig', () => {
  const actual = jest.requireActual('../../../config/buildConfig');
  const settings = { ...actual.BuildConfig, NUVR_MERCHANT_CODE: 'M1', GATEWAY_EMAIL: 'guest@example.com' };
  return { ...actual, BuildConfig: settings };
});

/**
 * `lost` is a request without an answer, after which the hook can't know whether the hotel acted.
 * A refusal is an object, made by `no`.
 */
type Reply = object | 'lost';
/**
 * Spied on the prototype, so requests are caught whichever instance sends them.
 */
const hotel = jest.spyOn(MfpAdapterRequest.prototype, 'sendRequest');
const sent = (procedure: string) => hotel.mock.calls.filter(([name]) => name === procedure);
/**
 * `ok` and `no` are both answers that arrived, hence `isSuccessful: true` in each; `success` tells
 * them apart.
 */
const ok = (result?: unknown) => ({ isSuccessful: true, success: true, result });
const no = (en: string) => ({ isSuccessful: true, success: false, msg: { en, zh: en } });
const room = ok({ FolioID: 3100001, RoomData: { RoomNumber: '1204' }, EarlyCheckInCharge: { Amount: 0 } });

/** Each procedure gives its replies in turn, and the last one for good. */
function answerWith(replies: Record<string, Reply[]>) {
  // By default the room is known and can be assigned. A test's own replies come last and replace
  // these.
  const left: Record<string, Reply[]> = {
    GetCheckedInFolioInfo: [room],
    RoomSearchAndAssignWithMiwaUpd: [ok({ RoomNo: ['1204'] })],
    ...replies,
  };
  hotel.mockImplementation(async (procedure) => {
    // Replies are used up until one is left: `['lost', ok()]` fails the first call and succeeds
    // from the second on. A procedure without a list gives a bare `ok()`.
    const own = left[procedure] ?? [ok()];
    const reply = own.length > 1 ? own.shift() : own[0];
    if (reply === 'lost') throw new Error('The request failed. Please check your Internet connection.');
    return reply as never;
  });
}

const card = { PaymentMode: 'Card', PaymentCode: 'VC', PaymentId: '2' };
const points = { PaymentMode: 'Points', PaymentCode: 'VP', PaymentId: '0' };
const goBackToGuests = jest.fn();
const showPresentCharges = jest.fn();
const endings = { checkedIn: jest.fn(), requested: jest.fn() };

function openSummary({ payMode = card, isAutoCheckIn = false, backendUrl = 'https://hotel.test/paid' } = {}) {
  // A total with one decimal shows that the gateway gets two: `30.30`.
  const totals = { totalPayment: 30.3, totalVp: 30 };
  return renderHook(() =>
    useCheckInPayment({
      totals,
      isAutoCheckIn,
      payMode,
      backendUrl,
      goBackToGuests,
      showPresentCharges,
      endings,
    }),
  );
}
type Page = ReturnType<typeof openSummary>;

/**
 * Even with 0 ms the async version lets settled promises run on, and `act` applies the state they
 * set.
 */
const pass = (time = 0) => act(() => jest.advanceTimersByTimeAsync(time));
async function press(page: Page, button: 'onPayPressed' | 'onCheckInPressed' = 'onPayPressed') {
  // The handler isn't awaited, because it may stay pending until the gateway reports or an alert
  // is answered.
  act(() => void page.result.current[button]());
  await pass();
}
async function hear(page: Page, event: 'successNotify' | 'failedNotify' | 'cancelNotify' | 'unclearNotify') {
  const result = { referenceNo: '3100001', transactionID: 'T1', error: 'Declined' };
  act(() => page.result.current.gatewayHandlers[event](result));
  // The hook stays committed for a while after a report, and the two seconds take the test past
  // that.
  await pass(2000);
}
/** Presses a button of the alert that shows, by default its only one. */
async function answer(text = 'OK') {
  // The third argument of the latest alert holds its buttons. If none has the wanted text, nothing
  // is pressed and no error is thrown, so a wrong text shows up in a later expectation.
  const buttons = jest.mocked(systemAlert).mock.lastCall?.[2];
  act(() => buttons?.find((button) => button.text === text)?.onPress?.());
  await pass();
}
/**
 * Alerts without a title are listed by their text.
 */
const told = () => jest.mocked(systemAlert).mock.calls.map(([title, text]) => title || text);
/**
 * `checkedIn` gets a flag that says whether the room is known. A call with false counts here like
 * no call.
 */
const isConfirmed = () => endings.checkedIn.mock.lastCall?.[0] === true;

beforeEach(async () => {
  mockIsInFront = true;
  jest.useFakeTimers();
  jest.clearAllMocks();
  endings.checkedIn.mockReset();
  await i18n.changeLanguage('en');
  // The order matters: the old user is logged out, the member logged in, the stay opened, and then
  // its room assigned.
  store.dispatch(UserActions.logout());
  store.dispatch(UserActions.loginSuccess('10045821', ''));
  openStay(store.dispatch, {
    PropertyCode: '8',
    FolioID: '3100001',
    BookingDateTime: '',
    CheckInDateTime: '2026-12-25T15:00:00',
    CheckOutDateTime: '2026-12-27T11:00:00',
    RoomType: 'SUP',
  });
  store.dispatch(CheckinActions.roomSearchAndAssignWithMiwaUpd({ RoomNo: '1204' }));
  // `clearAllMocks` forgets calls but keeps implementations, so the replies of the previous test
  // have to be replaced.
  answerWith({});
});
afterEach(() => jest.useRealTimers());

it('charges the card once, whatever is pressed, and checks in', async () => {
  const page = openSummary();
  // Both presses fall into one `act`, before a render could disable the button, so the hook itself
  // has to stop the second.
  act(() => {
    void page.result.current.onPayPressed();
    void page.result.current.onPayPressed();
  });
  await pass();
  expect(openGateway).toHaveBeenCalledTimes(1);
  expect(openGateway).toHaveBeenCalledWith(
    expect.objectContaining({ referenceNo: '3100001', amount: '30.30', paymentId: '2' }),
  );
  // While the gateway is open the button is locked, but the page isn't replaced by the loader.
  expect(page.result.current).toMatchObject({ isRunning: true, isBusy: false });
  await hear(page, 'successNotify');
  expect(sent('UpdateTransactionRecord')[0][1]).toMatchObject({ status: 'PAYMENT_SUCCESS' });
  expect(isConfirmed()).toBe(true);
});

it('lets a guest try a declined card again, but gives the room back after the third time', async () => {
  const page = openSummary();
  // The first two failures leave the room assigned. The third changes the alert, and answering it
  // gives the room back, once.
  for (const last of [false, false, true]) {
    await press(page);
    await hear(page, 'failedNotify');
    expect(told().at(-1)).toBe(last ? 'Maximum Payment Attempts' : 'Payment Unsuccessful');
    await answer();
  }
  expect(sent('PostFITAdvPaymentWithRoomReq')).toHaveLength(3);
  expect(sent('RoomUnAssignWithMiwaUpd')).toHaveLength(1);
  expect(goBackToGuests).toHaveBeenCalledTimes(1);
});

it('keeps the guest, and the room, while the money is under way', async () => {
  answerWith({ UpdateTransactionRecord: ['lost'] });
  const page = openSummary();
  await press(page);
  // An open gateway alone doesn't hold the guest; the report of success does, until the lost
  // update has been dealt with.
  expect(page.result.current.isCommitted.current).toBe(false);
  act(() => page.result.current.gatewayHandlers.successNotify({ referenceNo: '3100001' }));
  await pass();
  expect(page.result.current.isCommitted.current).toBe(true);
  await pass(2000);
  expect(page.result.current.isCommitted.current).toBe(false);
});

// Each row has a title, the payment mode, the replies, the state that must be remembered and the
// alert's button to press.
it.each([
  ['was paid', card, { CheckInGuest: [no('Not ready')], GetCheckedInFolioInfo: [no('')] }, 'paid', 'Cancel'],
  ['is at the bank', card, { CreateAndCheckTransactionRecord: [no('984: at the bank')] }, 'unclear', 'OK'],
  [
    'may be paid in points',
    points,
    { DeductPrepaidCreditByLocation: ['lost'], CreateAndCheckTransactionRecord: [ok(), 'lost'] },
    'unclear',
    'OK',
  ],
] as const)(
  'keeps the room of a stay that %s, even after a restart',
  async (_, payMode, replies, payment, button) => {
    answerWith(replies as unknown as Record<string, Reply[]>);
    const page = openSummary({ payMode });
    await press(page);
    await hear(page, 'successNotify');
    await answer(button);
    page.unmount();
    const stay = store.getState().checkin.checkinRoomData!;
    // Emptying the payments in the store plays the restart; `recallPayments` then has to bring
    // them back.
    store.dispatch(CheckinActions.setStayPayments({}));
    await act(() => recallPayments(store.dispatch));
    expect(paymentOf(stay)).toBe(payment);
    // Called directly, and still must send nothing, since a room that is paid for or may be paid
    // for isn't given up.
    await UNASSIGN_ROOM(store.dispatch, stay);
    expect(sent('RoomUnAssignWithMiwaUpd')).toEqual([]);
  },
);

it('tells a guest of the money whose session ends before the payment is known', async () => {
  // Both the deduction and the question about it go unanswered, so the payment is still unclear
  // when the session ends.
  answerWith({ DeductPrepaidCreditByLocation: ['lost'], CreateAndCheckTransactionRecord: [ok(), 'lost'] });
  const page = openSummary({ payMode: points });
  await press(page);
  // Clears the alerts up to here, so the expectation counts what the end of the session adds.
  jest.mocked(systemAlert).mockClear();
  act(() => void store.dispatch(UserActions.setSessionExpiredMessage('Your session has expired.')));
  page.unmount();
  expect(told()).toEqual([expect.stringContaining('may have been made')]);
});

it('gives the room back when the payment is cancelled', async () => {
  const page = openSummary({ payMode: { ...card, PaymentCode: 'OB' } });
  await press(page);
  await hear(page, 'cancelNotify');
  // The two procedures get different codes for one choice: the check is sent with `VC`, while the
  // posting keeps the chosen `OB`.
  expect(sent('CreateAndCheckTransactionRecord')[0][1]).toMatchObject({ paymentModeCode: 'VC' });
  expect(sent('PostFITAdvPaymentWithRoomReq')[0][1]).toMatchObject({ paymentModeCode: 'OB' });
  expect(told()).toEqual(['Payment Cancelled']);
  await answer();
  expect(goBackToGuests).toHaveBeenCalled();
});

it.each([
  ['is known to be made', no('985: paid'), 1, true],
  ['was not made', ok(), 0, false],
])('finds out whether a payment %s when the gateway was closed', async (_, reply, checkIns, isDone) => {
  // The first reply lets the payment start; the second answers the question asked after the
  // gateway closed. `985: paid` leads to a check-in, while a plain `ok()` means that nothing was
  // paid and just frees the page.
  answerWith({ CreateAndCheckTransactionRecord: [ok(), reply] });
  const page = openSummary();
  await press(page);
  await hear(page, 'unclearNotify');
  expect(sent('CheckInGuest')).toHaveLength(checkIns);
  expect(isConfirmed()).toBe(isDone);
  expect(page.result.current.isBusy).toBe(false);
});

it('checks a guest in who looks at another page after paying, and tells them there', async () => {
  await press(openSummary({ payMode: points }));
  expect(endings.checkedIn).toHaveBeenCalledTimes(1);
  // From here the page isn't in front. The second check-in is still sent, which makes two, but an
  // alert takes the place of the `checkedIn` ending.
  mockIsInFront = false;
  await press(openSummary({ payMode: points }));
  expect(sent('CheckInGuest')).toHaveLength(2);
  expect(endings.checkedIn).toHaveBeenCalledTimes(1);
  expect(told()).toEqual(['Brennock Hotel']);
});

it('never charges again once the gateway has the money', async () => {
  // The gateway reports success, but the hotel's record of it is lost. After `Cancel`, the next
  // press has to finish the same payment with the second reply, so the gateway stays at one
  // opening.
  answerWith({ UpdateTransactionRecord: ['lost', ok()] });
  const page = openSummary();
  await press(page);
  await hear(page, 'successNotify');
  await answer('Cancel');
  await press(page);
  expect(openGateway).toHaveBeenCalledTimes(1);
  expect(isConfirmed()).toBe(true);
});

it.each([
  ['has come', ok(), true],
  ['never came', no('Not received'), false],
])('waits for a slow bank, and learns that the money %s', async (_, update, isDone) => {
  // The bank's answer stays open for good, so the gateway is never opened, and the update alone
  // decides.
  answerWith({
    CreateAndCheckTransactionRecord: [no('984: at the bank')],
    UpdateTransactionRecord: [update],
  });
  await press(openSummary());
  expect(told()).toEqual(['984: at the bank']);
  await answer();
  expect(sent('UpdateTransactionRecord')).toHaveLength(0);
  // Within these five minutes the hook asks again. If the money has come, no further alert
  // follows, and the first one remains the last told.
  await pass(300_000);
  expect(isConfirmed()).toBe(isDone);
  expect(told().at(-1)).toBe(isDone ? '984: at the bank' : 'Payment failed. Please retry!');
  expect(openGateway).not.toHaveBeenCalled();
});

it('frees the page when the gateway can’t be opened', async () => {
  const page = openSummary({ backendUrl: '' });
  await press(page);
  expect(told()).toEqual([i18n.t('auth.went_wrong')]);
  await answer();
  expect(page.result.current).toMatchObject({ isRunning: false, isBusy: false });
});

it('takes points once, though the answer was lost', async () => {
  // The points may be gone although the answer was lost, so the hook asks for the state of the
  // payment and doesn't deduct again.
  answerWith({
    DeductPrepaidCreditByLocation: ['lost'],
    CreateAndCheckTransactionRecord: [ok(), no('985: paid')],
  });
  await press(openSummary({ payMode: points }));
  expect(sent('DeductPrepaidCreditByLocation')).toHaveLength(1);
  expect(isConfirmed()).toBe(true);
});

it('checks in a guest who has paid with another phone meanwhile', async () => {
  // Here the deduction itself says that the stay is paid, so there is no transaction left to
  // update.
  answerWith({ DeductPrepaidCreditByLocation: [no('985: paid')] });
  await press(openSummary({ payMode: points }));
  expect(sent('UpdateTransactionRecord')).toHaveLength(0);
  expect(isConfirmed()).toBe(true);
});

it('counts points that were refused as a failed payment, but no lost connection', async () => {
  const page = openSummary({ payMode: points });
  // The first press loses its answer, and the default reply to the question that follows says that
  // nothing was paid, so no failed payment is posted. The second press is refused outright and
  // counts as a failure.
  answerWith({ DeductPrepaidCreditByLocation: ['lost', no('Not enough points')] });
  await press(page);
  await answer();
  expect(sent('PostFITAdvPaymentWithRoomReq')).toHaveLength(0);
  await press(page);
  await answer();
  expect(told().at(-1)).toBe('Payment Unsuccessful');
});

it('shows the new balance after a payment in points', async () => {
  answerWith({ DeductPrepaidCreditByLocation: [ok({ CreditBalance: '12470' })] });
  await press(openSummary({ payMode: points }));
  expect(store.getState().user.customerdetails.REPORT.VP).toBe('12470');
});

it('leads on when the check-in was done and its answer lost, and asks again when it was not', async () => {
  // The default reply still finds the room, which shows that the check-in was done.
  answerWith({ CheckInGuest: ['lost'] });
  await press(openSummary(), 'onCheckInPressed');
  expect(isConfirmed()).toBe(true);

  endings.checkedIn.mockClear();
  // This time the folio has no room after the refusal, so the guest is asked, and `Retry` uses the
  // second reply of each list.
  answerWith({ CheckInGuest: [no('Not ready'), ok()], GetCheckedInFolioInfo: [no(''), room] });
  await press(openSummary(), 'onCheckInPressed');
  expect(told().at(-1)).toBe('Not ready');
  await answer('Retry');
  expect(isConfirmed()).toBe(true);
});

it.each([
  ['once', ['lost', room], true],
  ['for good', ['lost'], false],
] as const)('checks in though the answer about the room is lost %s', async (_, replies, hasRoom) => {
  answerWith({ GetCheckedInFolioInfo: [...replies] });
  await press(openSummary(), 'onCheckInPressed');
  // Leaves time for repeated questions about the room. One lost answer ends with `true`; if all
  // are lost the guest is still led on, with `false`.
  await pass(15_000);
  expect(endings.checkedIn.mock.calls).toEqual([[hasRoom]]);
});

it('leaves those who wait for 3 pm in the queue, without a check-in', async () => {
  // The wish is recorded through `UpdateCheckInStatus`, and the run ends with `requested` in place
  // of `checkedIn`.
  await press(openSummary({ isAutoCheckIn: true }), 'onCheckInPressed');
  expect(sent('UpdateCheckInStatus')[0][1]).toMatchObject({ requestAutoCheckIn: true });
  expect(sent('CheckInGuest')).toHaveLength(0);
  expect(endings.requested).toHaveBeenCalled();
});

it.each([
  [true, 1, []],
  [false, 0, [i18n.t('auth.went_wrong')]],
])(
  'asks whether the guest waits (%s) when the answer to that wish was lost',
  async (requestedAutoCheckIn, led, alerts) => {
    // After the lost answer this status decides: true leads on as if the answer had come, and
    // false shows the general error without an ending.
    const status = { FolioID: 3100001, EarlyCheckInCharge: { Amount: 50 }, requestedAutoCheckIn };
    answerWith({ UpdateCheckInStatus: ['lost'], GetCheckInStatus: [ok(status)] });
    await press(openSummary({ isAutoCheckIn: true }), 'onCheckInPressed');
    expect(endings.requested).toHaveBeenCalledTimes(led);
    expect(told()).toEqual(alerts);
  },
);

it('waits for a room that isn’t clean', async () => {
  const { checkinRoomData } = store.getState().checkin;
  store.dispatch(
    CheckinActions.setCheckinRoomData({ ...checkinRoomData!, PreassignRoom: '1', HKStatus: 'VD' }),
  );
  // The first press finds the room still `VD` and stops with an alert; the second finds `VC` and
  // goes through.
  answerWith({ GetReservation: [ok({ HKStatus: ['VD'] }), ok({ HKStatus: ['VC'] })] });
  const page = openSummary();
  await press(page, 'onCheckInPressed');
  expect(told()).toEqual([i18n.t('err_not_vacant_clean')]);
  await answer();
  await press(page, 'onCheckInPressed');
  expect(isConfirmed()).toBe(true);
});

it('looks for another room when the hotel refuses the one that a guest has paid for', async () => {
  // The hotel refuses the first check-in and knows no room for the stay. No other room is searched
  // for until the guest presses `Retry`, and then just once.
  answerWith({ CheckInGuest: [no('Not ready'), ok()], GetCheckedInFolioInfo: [no(''), room] });
  const page = openSummary();
  await press(page);
  await hear(page, 'successNotify');
  expect(sent('RoomSearchAndAssignWithMiwaUpd')).toEqual([]);
  await answer('Retry');
  expect(sent('RoomSearchAndAssignWithMiwaUpd')).toHaveLength(1);
  expect(isConfirmed()).toBe(true);
});

it.each([
  ['takes no fee for being early', '15:40', 0, 0],
  ['takes the fee that the hotel still asks for', '14:50', 50, 1],
])('%s from a guest who comes back to the open page at %s', async (_, clock, fee, charges) => {
  // The offset fixes the moment whatever the machine's time zone. The stay's check-in time is
  // 15:00, so one case is 40 minutes after it and the other ten minutes before.
  jest.setSystemTime(new Date(`2026-12-25T${clock}:00+08:00`));
  const charge = (Amount: number) => ({ Amount, RequestCode: 'ECI' });
  // The page was opened with a fee of 50. At 15:40 the hotel asks 0, so the payment stops and the
  // guest has to refresh the charges; at 14:50 it still asks 50, and the gateway opens.
  store.dispatch(CheckinActions.roomSearchAndAssignWithMiwaUpd({ EarlyCheckInCharge: charge(50) }));
  answerWith({
    RoomSearchAndAssignWithMiwaUpd: [ok({ RoomNo: ['1204'], EarlyCheckInCharge: [charge(fee)] })],
  });
  await press(openSummary());
  expect(openGateway).toHaveBeenCalledTimes(charges);
  expect(told()).toEqual(charges ? [] : ['Oops!']);
  if (!charges) await answer('Refresh Now');
  expect(showPresentCharges).toHaveBeenCalledTimes(1 - charges);
});

it('does nothing for a payment that is told of after the page has closed', async () => {
  const page = openSummary();
  await press(page);
  // Taken before the page closes, as a gateway would hold it, so the call below reaches a hook
  // that is no longer mounted.
  const { successNotify } = page.result.current.gatewayHandlers;
  page.unmount();
  successNotify({ referenceNo: '3100001' });
  await pass(5000);
  expect(sent('CheckInGuest')).toHaveLength(0);
});
