/*
 * Runs the useCheckout hook through whole payments, with a scripted engine, a gateway that only
 * records its calls, and the real store. A test scripts the replies with answerWith, mounts the
 * hook with openCheckout and starts paying with press; it then plays the gateway by calling one of
 * the gatewayHandlers. What came of it is read from shownPage, shownAlert, sent and the store.
 * Time is faked, so waits and retries move on only when a test advances the clock. The store
 * outlives each test, which is why its session and cart are set up again before every one.
 */
import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { MfpAdapterRequest } from '../../../api/mfpAdapterRequest';
import { AlertProvider } from '../../../components/dialogs/AlertProvider';
import { AppConfig } from '../../../config/appConfig';
import { resetBookingStack } from '../../../navigation/bookingStack';
import { openGateway } from '../../../platform/payment/gatewayPages';
import { removeAllOfApp } from '../../../platform/storage/plainStorage';
import { systemAlert } from '../../../platform/systemAlert';
import { tellOpenPayments } from '../../../services/payments/payOnce';
import { HomeActions } from '../../../store/homeSlice';
import { store } from '../../../store/store';
import { UserActions } from '../../../store/userSlice';
import type { PayChoice } from './payment';
import { useCheckout } from './useCheckout';

jest.mock('../../../navigation/bookingStack', () => ({
  // A step becomes a plain object with the route name beside its parameters, so tests can compare
  // pages field by field.
  bookingStep: ({ routeName }: { routeName: string }, params?: object) => ({ name: routeName, ...params }),
  resetBookingStack: jest.fn(),
}));
// Compiling them would take the first test's time.
jest.mock('../result/resultPages', () => ({
  ...jest.requireActual('../result/resultPages'),
}));
// Opening the gateway calls nobody back; a payment stays open until the test calls a handler or
// lets time run out.
jest.mock('../../../platform/payment/gatewayPages', () => ({ openGateway: jest.fn() }));
jest.mock('../../../platform/systemAlert', () => ({ systemAlert: jest.fn() }));
// The other build settings keep their real values.
jest.mock('../../../config/buildConfig', () => {
  const actual = jest.requireActual('../../../config/buildConfig');
  const settings = { ...actual.BuildConfig, NUVR_MERCHANT_CODE: 'M1', GATEWAY_EMAIL: 'guest@example.com' };
  return { ...actual, BuildConfig: settings };
});
/**
 * Jest lifts the mock factories above this line and lets them use only outer variables whose names
 * begin with "mock". The value is read at each call, so a test can change it after the hook's
 * modules have loaded.
 */
let mockBackEnd = 'https://engine.test/paid';
jest.mock('../../../services/content/contentUrls', () => ({ contentAddress: async () => mockBackEnd }));
const mockShowAlert = jest.fn();
jest.mock('../../../components/dialogs/AlertProvider', () => ({
  AlertProvider: ({ children }: { children: ReactNode }) => children,
  useAlert: () => mockShowAlert,
}));

/**
 * 'lost' stands for a request that gets no answer; answerWith turns it into a rejected promise.
 */
type Reply = object | 'lost';
/**
 * The spy sits on the prototype, so it catches the requests of any adapter instance that inherits
 * this method.
 */
const engine = jest.spyOn(MfpAdapterRequest.prototype, 'sendRequest');
/**
 * Each entry is the list of arguments of one request, so [0][1] reads the parameters of the first
 * one.
 */
const sent = (procedure: string) => engine.mock.calls.filter(([name]) => name === procedure);

/**
 * With an empty reference this is a reply that succeeds but names no booking, which a test below
 * expects to end like a refusal.
 */
const withReference = (refNo: string, amount = '0') => ({
  success: true,
  result: {
    GetPaymentRequestDetail_MobileResult: [
      { 'a:RefNo': [refNo], 'a:MERCHANT_TRANID': ['M1'], 'a:AMOUNT': [amount] },
    ],
  },
});
const accepted = (amount: string) => withReference('12345678AD', amount);
/**
 * The engine's answer is the text "true" or "false" inside a reply that counts as successful
 * either way.
 */
const updated = (answer: boolean) => ({ success: true, result: { UpdateStatus_MResult: [String(answer)] } });

/** Each procedure gives its replies in turn, and the last one for good. */
function answerWith(replies: Record<string, Reply[]>) {
  // The defaults let a payment go through, and a test replaces single procedures. One without an
  // entry makes the lookup throw inside the async function, so its caller sees a rejected request,
  // just as with 'lost'.
  const left: Record<string, Reply[]> = {
    nodeGetFixPaymentId: [{ success: true, result: [{ 'a:PFixPaymentId': ['0'], 'a:PCode': ['7'] }] }],
    nodeDoOtherPayment: [accepted('100.00')],
    nodeUpdateBookingStatus: [updated(true)],
    ...replies,
  };
  // Scripting again replaces the whole script, so replies left over from an earlier call are not
  // used.
  engine.mockImplementation(async (procedure) => {
    // With ['lost', updated(true)] the first request fails and each later one gets the second
    // reply. The splice shortens the very array the test passed in, so two scripts must not share
    // one.
    const [reply] = left[procedure].length > 1 ? left[procedure].splice(0, 1) : left[procedure];
    if (reply === 'lost') throw new Error('The request failed. Please check your Internet connection.');
    return reply as never;
  });
}

const byCard: PayChoice = {
  label: 'Card',
  options: [{ 'a:pmDisplayDesc': ['Card'], 'a:PayMode': ['CC'], 'a:PaymentId': ['2'] }],
};

const leaveCart = jest.fn();

/**
 * By default the cart costs 100 in money and is paid by card, which agrees with the 100.00 of the
 * scripted engine.
 */
function openCheckout({ cashTotal = 100, vpTotal = 0, payChoice = byCard as PayChoice | undefined } = {}) {
  const cart = { otcid: '41', otcsmid: '42', deviceip: '127.0.0.1' };
  const payment = { kind: 'purchase', amount: '100.00 MYR', to: 'tickets' } as const;
  const order = { cart, cashTotal, vpTotal, payChoice, payment, onEnded: leaveCart };
  return renderHook(() => useCheckout(order), { wrapper: AlertProvider });
}

/** Lets everything that waits for an answer or less than `time` go on. */
const pass = (time = 0) => act(() => jest.advanceTimersByTimeAsync(time));

async function press(checkout: ReturnType<typeof openCheckout>) {
  // The promise isn't awaited, because a payment may wait for timers that move only once pass
  // advances them.
  act(() => void checkout.result.current.DoOtherPayment());
  await pass();
}

/**
 * The last argument is the page on top of the new stack; a reset without arguments gives
 * undefined.
 */
const shownPage = () => jest.mocked(resetBookingStack).mock.lastCall?.at(-1);
const shownAlert = () => String(mockShowAlert.mock.lastCall?.[0]);
/**
 * The amount is percent-encoded and has a thousands separator: 1%2C234.50 is 1,234.50 and has to
 * reach the engine as 1234.5.
 */
const paid = { transactionID: 'T1', referenceNo: '12345678AD', amount: '1%2C234.50', authorizationCode: '9' };
const cancelled = { transactionID: 'T1', referenceNo: '12345678AD', error: 'Customer Cancel Transaction' };

beforeEach(async () => {
  await removeAllOfApp();
  jest.useFakeTimers();
  jest.clearAllMocks();
  mockBackEnd = 'https://engine.test/paid';
  store.dispatch(UserActions.loginSuccess('10045821', ''));
  store.dispatch(HomeActions.updateOcSession('8', 'Mob0010045821.1', 'SIGNED', '13', '31A', '196'));
  // The cart's otcsmid comes first here and its otcid second, so home.otcid becomes '41'.
  store.dispatch(HomeActions.passOtcid('42', '41', '127.0.0.1'));
  store.dispatch(HomeActions.setCurrencyCode('MYR', '2', '1', '1', '1'));
  // Clearing the mocks forgets their calls but not their implementations, so the previous test's
  // script has to be replaced.
  answerWith({});
});
afterEach(() => jest.useRealTimers());

it('pays once, whatever is pressed, and ends on the confirmation', async () => {
  const checkout = openCheckout();
  // Both presses happen in one act, before a new render could show the lock, so a disabled button
  // alone would not hold back the second.
  act(() => {
    void checkout.result.current.DoOtherPayment();
    void checkout.result.current.DoOtherPayment();
  });
  await pass();
  expect(sent('nodeDoOtherPayment')).toHaveLength(1);
  // The member number of the login, 10045821, is sent filled up with zeros to ten digits.
  expect(sent('nodeDoOtherPayment')[0][1]).toMatchObject({
    memberid: '0010045821',
    otcid: '41',
    mid: 'SIGNED',
    paymode: 'CC',
    ip: '127.0.0.1',
  });
  expect(openGateway).toHaveBeenCalledTimes(1);
  expect(openGateway).toHaveBeenCalledWith(
    expect.objectContaining({ referenceNo: '12345678AD', amount: '100.00', paymentId: '2', pCode: '7' }),
  );
  // With the gateway open the form stays locked and the cart pending, although the hook itself is
  // no longer working.
  expect(checkout.result.current).toMatchObject({ isLocked: true, isCartPending: true, isWorking: false });

  act(() => checkout.result.current.gatewayHandlers.successNotify(paid));
  await pass();
  expect(sent('nodeUpdateBookingStatus')[0][1]).toMatchObject({ status: '1', amount: 1234.5, authcode: '9' });
  expect(shownPage()).toEqual({ name: 'booking-confirmation-tab', refNo: '12345678AD' });
  expect(store.getState().home.ipsession).not.toBe('Mob0010045821.1');
});

it.each([
  ['GetFixPaymentId is lost', { nodeGetFixPaymentId: ['lost'] }, 'could not be processed'],
  ['GetFixPaymentId is refused', { nodeGetFixPaymentId: [{ success: false, msg: 'Too late' }] }, 'Too late'],
  ['no way to pay was found', {}, 'could not be processed'],
  ['the gateway has nobody to report to', {}, 'could not be processed'],
] as [string, Record<string, Reply[]>, string][])(
  'keeps the cart when %s',
  async (title, replies, message) => {
    answerWith(replies);
    // The title of a case also selects its set-up: "report" takes away the back end's address, and
    // "way" gives a choice without options. Rewording a title can therefore change what is tested.
    if (title.includes('report')) mockBackEnd = '';
    const payChoice = title.includes('way') ? { label: 'Retrieving...', options: [] } : byCard;
    const checkout = openCheckout({ payChoice });
    await press(checkout);
    expect(shownAlert()).toContain(message);
    // These failures come before the booking request, so the cart must survive and the form must
    // open again for another try.
    expect(sent('nodeDoOtherPayment')).toHaveLength(0);
    expect(store.getState().home.otcid).toBe('41');
    expect(checkout.result.current).toMatchObject({
      isLocked: false,
      isWorking: false,
      isCartPending: false,
    });
  },
);

it('ends a cart that has expired once its guest has read so', async () => {
  const expired = { success: false, msg: 'Your cart has expired' };
  // Both procedures tell of the expiry. The "Too late" case above scripts a refusal for the first
  // one only, and there the cart is kept.
  answerWith({ nodeGetFixPaymentId: [expired], GetValidTempCartTypeZ: [expired] });
  await press(openCheckout());
  expect(mockShowAlert).toHaveBeenCalledTimes(1);
  // The cart is already gone from the store while the alert is open, but the screen is left only
  // when its callback, the third argument, runs.
  expect(store.getState().home).toMatchObject({ otcid: '', ipsession: expect.not.stringMatching(/\.1$/) });
  expect(leaveCart).not.toHaveBeenCalled();
  mockShowAlert.mock.lastCall?.[2]();
  expect(leaveCart).toHaveBeenCalled();
});

it('says so when the cart is lost with the answer, and sends nothing twice', async () => {
  answerWith({ nodeDoOtherPayment: ['lost'] });
  await press(openCheckout());
  // A full minute passes to show that the booking request isn't repeated later either.
  await pass(60_000);
  expect(sent('nodeDoOtherPayment')).toHaveLength(1);
  expect(openGateway).not.toHaveBeenCalled();
  expect(shownAlert()).toContain('Nothing was charged');
  expect(store.getState().home.otcid).toBe('');
  mockShowAlert.mock.lastCall?.[2]();
  expect(leaveCart).toHaveBeenCalled();
});

// Without money due there is no gateway step, and the booking request itself may have spent the
// points. A lost or empty answer therefore must not be told as a failure, unlike the money case
// above, where nothing was charged.
it.each([
  ['no answer comes', 'lost'],
  ['an empty one does', { success: true }],
] as [string, Reply][])('leaves open whether points have paid when %s', async (_, reply) => {
  answerWith({ nodeDoOtherPayment: [reply] });
  await press(openCheckout({ cashTotal: 0 }));
  await pass(20_000);
  expect(shownPage()).toMatchObject({ ...unclearPage, refNo: '0' });
  expect(store.getState().home.otcid).toBe('');
});

it('does not keep a guest waiting for a connection that hangs', async () => {
  const checkout = openCheckout();
  await press(checkout);
  // From here on every request hangs for a minute and then fails.
  engine.mockImplementation(
    () => new Promise((_, reject) => setTimeout(() => reject(new Error('The request timed out.')), 60_000)),
  );
  act(() => checkout.result.current.gatewayHandlers.successNotify(paid));
  // 63 seconds are enough for one such wait but not for two in a row, so the guest must see a page
  // after the first.
  await pass(63_000);
  expect(shownPage()).toMatchObject({ errorTab: 'Acknowledgement' });
});

// The last column tells whether closing the alert starts a new session; the refusal with an error
// code keeps the old one.
it.each([
  [{ success: false, msg: 'Not enough points' }, 'Not enough points', true],
  [{ success: false, msg: 'Sold out', errorCode: '7' }, 'Sold out', false],
  [withReference(''), 'could not be processed', true],
])('shows the refusal %j and starts anew', async (reply, message, isRenewed) => {
  answerWith({ nodeDoOtherPayment: [reply] });
  await press(openCheckout());
  const [, text, buttons] = jest.mocked(systemAlert).mock.lastCall!;
  expect(text).toContain(message);
  const session = store.getState().home.ipsession;
  // The faked clock stands still by itself, so it is moved on a little in case a new session is
  // named after the time.
  jest.advanceTimersByTime(1);
  buttons?.[0].onPress?.();
  expect(store.getState().home.ipsession !== session).toBe(isRenewed);
  expect(resetBookingStack).toHaveBeenCalledWith();
});

it('takes money from a member who usually pays in points', async () => {
  // The member's own currency is points, but the order still has 100 due in money, so the card's
  // payment id and MYR must reach the gateway.
  store.dispatch(HomeActions.setCurrencyCode('VP', '7', '1', '2', '6'));
  await press(openCheckout());
  expect(sent('nodeDoOtherPayment')[0][1]).toMatchObject({ paymode: 'CC' });
  expect(openGateway).toHaveBeenCalledWith(expect.objectContaining({ currency: 'MYR', paymentId: '2' }));
});

it('confirms a cart that costs nothing more without the gateway', async () => {
  answerWith({ nodeDoOtherPayment: [accepted('0.00')] });
  await press(openCheckout({ cashTotal: 0, payChoice: undefined }));
  expect(openGateway).not.toHaveBeenCalled();
  expect(sent('nodeUpdateBookingStatus')).toHaveLength(0);
  expect(shownPage()).toEqual({ name: 'booking-confirmation-tab', refNo: '12345678AD' });
});

// The chosen option has no payment id to give to the gateway. The engine has issued a reference by
// then, so the failure is reported under it with status '0'.
it('fails at once when there is no way to pay', async () => {
  answerWith({ nodeUpdateBookingStatus: [updated(false)] });
  await press(openCheckout({ payChoice: { label: 'Voucher', options: [{ 'a:PayMode': ['V'] } as never] } }));
  expect(openGateway).not.toHaveBeenCalled();
  expect(sent('nodeUpdateBookingStatus')[0][1]).toMatchObject({ status: '0', refno: '12345678AD' });
  expect((shownPage() as { errorMsg?: string }).errorMsg).toMatch(/^Payment failed, please proceed/);
});

// The guest saw 100.01 and the engine answers 100.00; a cent of rounding must not stop the
// payment, and the amount seen is the one charged.
it('charges what the guest has seen, though the engine rounds otherwise', async () => {
  await press(openCheckout({ cashTotal: 100.01 }));
  expect(openGateway).toHaveBeenCalledWith(expect.objectContaining({ amount: '100.01' }));
});

// Here 75 was shown against the engine's 100.00, too far apart for rounding, so the booking is
// reported as failed and nothing is charged.
it('stops before the gateway when the engine wants money for what the guest hasn’t seen', async () => {
  answerWith({ nodeUpdateBookingStatus: [updated(false)] });
  await press(openCheckout({ cashTotal: 75 }));
  expect(openGateway).not.toHaveBeenCalled();
  expect(sent('nodeUpdateBookingStatus')[0][1]).toMatchObject({ status: '0', refno: '12345678AD' });
  expect(shownPage()).toMatchObject({
    errorMsg: expect.stringMatching(/^The price of your cart has changed/),
  });
});

/**
 * These pages are compared with toMatchObject and list only the fields that tell them apart. They
 * have to stand above the tables that use them, because a table is evaluated while the module
 * loads, whereas a test body runs later.
 */
const failedPage = { name: 'booking-failed-tab', refNo: '0', errorTab: 'Booking Failed' };
const unclearPage = { name: 'booking-failed-tab', errorTitle: 'Your booking isn’t confirmed yet' };
const pendingPage = { name: 'booking-failed-tab', refNo: '12345678AD', errorTab: 'Acknowledgement' };

// The columns are the gateway's answer, the engine's replies to the status report, the page and a
// part of its message. Once money was taken, a report that is refused or lost ends on the pending
// page; a failure stays a failure even if it can't be reported.
it.each([
  ['a cancelled payment', cancelled, [updated(false)], failedPage, 'You have cancelled the booking.'],
  ['a declined payment', { error: 'No funds' }, [updated(false)], failedPage, 'No funds: Payment failed'],
  ['a payment that the engine has not seen yet', paid, [updated(false)], pendingPage, 'check your email'],
  ['a payment reported at the second try', paid, ['lost', updated(true)], { refNo: '12345678AD' }, ''],
  ['a payment that can not be reported', paid, ['lost'], pendingPage, 'check your email'],
  ['a failure that can not be reported', cancelled, ['lost'], failedPage, 'cancelled'],
] as [string, object, Reply[], object, string][])(
  'tells of %s',
  async (_, result, replies, page, message) => {
    answerWith({ nodeUpdateBookingStatus: replies });
    const checkout = openCheckout();
    await press(checkout);
    const { successNotify, failedNotify } = checkout.result.current.gatewayHandlers;
    // The handler is picked by identity, so a row for a successful payment must use the paid
    // constant itself and not a copy.
    act(() => (result === paid ? successNotify : failedNotify)(result));
    await pass(20_000);
    expect(shownPage()).toMatchObject(page);
    expect((shownPage() as { errorMsg?: string }).errorMsg ?? '').toContain(message);
    expect(checkout.result.current.isWorking).toBe(false);
  },
);

// The reference in the booking history has a trailing space and must still match. A history with
// only another reference proves nothing, so the page stays unclear, as it does when the history
// can't be fetched.
it.each([
  [
    'booked it',
    [{ success: true, result: [{ Hotels: [{ RefNo: '12345678AD ' }] }] }],
    { name: 'booking-confirmation-tab' },
  ],
  ['has not booked it', [{ success: true, result: [{ Events: [{ RefNo: '1' }] }] }], unclearPage],
  ['can not be asked', ['lost'], unclearPage],
] as [string, Reply[], object][])(
  'never shows a payment as failed that may have been made: the engine %s',
  async (_, history, page) => {
    answerWith({ GetNuvariTicket: history, nodeUpdateBookingStatus: [updated(false)] });
    const checkout = openCheckout();
    await press(checkout);
    act(() => checkout.result.current.gatewayHandlers.unclearNotify({ referenceNo: '12345678AD' }));
    await pass(20_000);
    expect(sent('nodeUpdateBookingStatus').map(([, params]) => params?.status)).toEqual(['6']);
    expect(shownPage()).toMatchObject({ ...page, refNo: '12345678AD' });
  },
);

// The default script answers "true" even to the report of a cancelled payment. The guest is then
// given both numbers in an alert, and goes to the calendar only after closing it.
it('names the transaction when the engine books what the gateway has not been paid for', async () => {
  const checkout = openCheckout();
  await press(checkout);
  act(() => checkout.result.current.gatewayHandlers.cancelNotify(cancelled));
  await pass();
  expect(shownAlert()).toContain('TransactionIDT1 and Reference No : 12345678AD');
  expect(resetBookingStack).not.toHaveBeenCalled();
  mockShowAlert.mock.lastCall?.[2]();
  expect(shownPage()).toEqual({ name: 'calendar-tab' });
});

it('counts a payment as pending after six minutes; then only money still matters', async () => {
  answerWith({ nodeUpdateBookingStatus: ['lost'] });
  const checkout = openCheckout();
  await press(checkout);
  // 359 seconds are one short of six minutes, so nothing may be reported yet; the next second
  // completes the 360.
  await pass(359_000);
  expect(sent('nodeUpdateBookingStatus')).toHaveLength(0);
  await pass(1_000);
  expect(sent('nodeUpdateBookingStatus')[0][1]).toMatchObject({
    status: '6',
    authcode: '00000',
    amount: 100,
  });

  // After the time has run out a failure changes nothing, but a success is still reported and
  // leads to the confirmation, hence the statuses '6' and then '1'.
  act(() => checkout.result.current.gatewayHandlers.failedNotify(cancelled));
  answerWith({ nodeUpdateBookingStatus: [updated(true)] });
  act(() => checkout.result.current.gatewayHandlers.successNotify(paid));
  await pass();
  expect(sent('nodeUpdateBookingStatus').map(([, params]) => params?.status)).toEqual(['6', '1']);
  expect(shownPage()).toMatchObject({ name: 'booking-confirmation-tab' });
  // Another minute shows that nothing left over from the first report opens a second page.
  await pass(60_000);
  expect(resetBookingStack).toHaveBeenCalledTimes(1);
});

it('listens to its own payment only, and to no failure after money was taken', async () => {
  const checkout = openCheckout();
  await press(checkout);
  const { successNotify, cancelNotify } = checkout.result.current.gatewayHandlers;
  act(() => successNotify({ ...paid, referenceNo: '99999999AD' }));
  expect(sent('nodeUpdateBookingStatus')).toHaveLength(0);
  // The cancellation arrives before the engine has answered the report of success, and must not
  // cause a report of its own.
  act(() => {
    successNotify(paid);
    cancelNotify(cancelled);
  });
  await pass();
  expect(sent('nodeUpdateBookingStatus').map(([, params]) => params?.status)).toEqual(['1']);
});

it('tells at the next start what became of a payment at the gateway, and asks before the same again', async () => {
  const checkout = openCheckout();
  await press(checkout);
  // Unmounting with the gateway still open leaves a payment whose outcome nobody has heard.
  checkout.unmount();
  answerWith({ GetNuvariTicket: [{ success: true, result: [{ Hotels: [{ RefNo: '12345678AD' }] }] }] });
  void tellOpenPayments();
  await pass(10_000);
  expect(jest.mocked(systemAlert).mock.lastCall?.[1]).toBe('Your purchase of 100.00 MYR was successful.');

  // The history is now empty. The first payment was settled above, so the second goes ahead
  // without a question; it stays open in turn, so the third press must ask first. That makes two
  // booking requests, not three.
  answerWith({ GetNuvariTicket: [{ success: true, result: [{}] }] });
  const second = openCheckout();
  await press(second);
  second.unmount();
  await press(openCheckout());
  expect(jest.mocked(systemAlert).mock.lastCall?.[1]).toMatch(/no confirmation yet. Do you want/);
  expect(sent('nodeDoOtherPayment')).toHaveLength(2);
});

it('asks for no payment once the guest has left', async () => {
  const checkout = openCheckout();
  act(() => void checkout.result.current.DoOtherPayment());
  // The guest leaves before the first reply is handled, so the booking request must not follow,
  // however long the clock runs, and the cart stays.
  checkout.unmount();
  await pass(400_000);
  expect(sent('nodeDoOtherPayment')).toHaveLength(0);
  expect(store.getState().home.otcid).toBe('41');
});

// The gateway is skipped only if the build, the server and a code all allow it; each of the other
// rows takes away one of the three.
it.each([
  [true, true, 'abc', true],
  [false, true, 'abc', false],
  [true, false, 'abc', false],
  [true, true, '', false],
])('skips the gateway for build %p, server %p and code "%s": %p', async (build, server, code, isSkipped) => {
  const settings = jest.replaceProperty(AppConfig, 'api', {
    ...AppConfig.api,
    paymentBypassAllowed: build,
    paymentBypassAuthCode: code,
  });
  store.dispatch(HomeActions.setApiStatus({ init: { version: [] }, bypassIpay: server as never }));
  await press(openCheckout());
  expect(jest.mocked(openGateway).mock.calls.length === 0).toBe(isSkipped);
  if (isSkipped) {
    // A skipped payment is still reported as paid, with the configured code and the engine's
    // amount.
    const report = { status: '1', authcode: 'abc', transid: 'M1', amount: '100.00' };
    expect(sent('nodeUpdateBookingStatus')[0][1]).toMatchObject(report);
  }
  // Clearing mocks doesn't undo a replaced property, so the settings are put back for the next
  // row.
  settings.restore();
});
