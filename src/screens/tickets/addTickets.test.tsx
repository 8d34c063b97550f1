/*
 * Runs useAddTickets against a fake booking engine and the real store, and checks the request
 * sent, the alert shown and the cart left behind. The helper add renders the hook under an alert
 * context, orders two kinds of ticket and moves the fake clock on by a minute so that waits in
 * between can pass. beforeEach sets the session, the cart and the replies to a known start; a test
 * that needs other replies or a filled cart sets them before it calls add.
 */
import { act, renderHook, waitFor } from '@testing-library/react-native';
import { engine, type Reply } from '../../booking/fakeEngine';
import { AlertContext } from '../../components/dialogs/AlertProvider';
import { systemAlert } from '../../platform/systemAlert';
import { HomeActions } from '../../store/homeSlice';
import { store } from '../../store/store';
import { UserActions } from '../../store/userSlice';
import { TICKET_FLOWS } from './flows';
import { readTicketRates } from './ticketRates';
import { useAddTickets } from './useAddTickets';

// Jest lifts these mocks above the imports, so the hook gets the fake engine as its client. It is
// the module that engine is imported from, so replies set in a test reach the code under test.
jest.mock('../../api/platformClient', () => jest.requireActual('../../booking/fakeEngine'));
jest.mock('../../platform/systemAlert', () => ({ systemAlert: jest.fn() }));

const ADD = 'NUVInsertMultProductValidTempCart';
const VIEW = 'GetValidTempCartTypeZ';

/**
 * Builds a row as readTicketRates takes it. The id ends each value behind a mark of its own field:
 * id 3 gives the PPRDID 23 and the PID 33, so a mixed-up column shows in the expected lists.
 */
const rate = (id: string, price: string, more = {}) => ({
  'b:ProductID': [`TP${id}`],
  'b:pplDisplayDesc': [`Kind ${id}`],
  'b:prhmRate1': [price],
  'b:PPID': [`1${id}`],
  'b:PPRDID': [`2${id}`],
  // The rates of shows may have their texts without a list.
  'b:PID': `3${id}`,
  'b:PTQMID': [`4${id}`],
  'b:sttCode': [`S${id}`],
  'b:sschCode': [`C${id}`],
  ...more,
});
const parts = [
  { 'a:subEventName': 'Cinema', 'a:lstSubEventSchedules': [{ 'a:TimeDetail': '10:00', 'a:ComboID': '11' }] },
];
const rates = readTicketRates([
  rate('1', '25.00'),
  rate('2', '30.00'),
  rate('3', '90.00', { 'b:EventType': ['1'], comboItemSchedule: parts }),
]);

const showAlert = jest.fn();
async function add(flow: keyof typeof TICKET_FLOWS) {
  const { result } = renderHook(() => useAddTickets(TICKET_FLOWS[flow]), {
    wrapper: ({ children }) => <AlertContext value={showAlert}>{children}</AlertContext>,
  });
  // Takes the first and third rates and skips the second, so "21,23" proves that values follow the
  // chosen rate. The counts 2 and 1 become "2,1", while typeno is 2 for the two kinds, not 3 for
  // the tickets.
  const tickets = [
    { rate: rates[0], count: 2 },
    { rate: rates[2], count: 1, timeIds: ['11', '21'] },
  ];
  // Months count from zero in Date, so 2 is March, as in the expected "05 Mar 2027".
  const order = { day: new Date(2027, 2, 5), scheduleId: '70', scheduleCode: '101-1', tickets };
  await act(async () => {
    // Not awaited, because the call may be waiting for a timer that moves when the next line
    // advances the clock.
    void result.current.addTickets(order);
    await jest.advanceTimersByTimeAsync(60_000);
  });
}
const { recordOf } = engine;
const cartOf = ({ otcid, ipsession } = store.getState().home) => [otcid, ipsession];

/** Each test has a member of its own: what has no answer is remembered. */
let members = 0;

afterEach(() => jest.useRealTimers());
beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  members += 1;
  store.dispatch(UserActions.updateMemberId(`${members}`));
  store.dispatch(HomeActions.updateOcSession('77', 'Mob.1', 'SIGNATURE', '3', 'C', '196'));
  // Empties the cart that an earlier test may have left, as the tests share one store.
  store.dispatch(HomeActions.passOtcid('', '', ''));
  store.dispatch(HomeActions.setPaymentByVp(true));
  engine.reset({
    [ADD]: { result: [{ 'a:OTCID': ['900'], 'a:OTCSMID': ['901'], 'a:IPAddress': ['10.0.0.1'] }] },
    nodeGetBookingDetailAddOnList: { result: [{}] },
  });
});

it('books the seats of a show by parallel lists, in the member’s own currency', async () => {
  await add('shows');
  expect(recordOf(ADD)).toMatchObject({
    type: 'SH',
    checkindate: '05 Mar 2027',
    sschCode: '101-1',
    sschID: '70',
    totalNumberOfTickets: '2,1',
    typeno: '2',
    sellingprice: '25.00,90.00',
    pprdid: '21,23',
    pid: '31,33',
    tictype: 'S1,S3',
    sstdesc: 'Kind 1,Kind 3',
    dcid: '1',
  });
  expect(recordOf('nodeGetBookingDetailAddOnList')).toMatchObject({ OTCID: '900', prodType: 'SH' });
  expect(cartOf()).toEqual(['900', 'Mob.1']);
});

// The plain ticket has no times and adds no element, so comboIds is "11|21|" without a leading
// comma. The codes here come from the rates, C1 and C3, and not from the order's scheduleCode.
it('books combined tickets with their times, and in points as the park wants it', async () => {
  await add('themePark');
  expect(recordOf(ADD)).toMatchObject({
    type: 'TP',
    sschCode: 'C1,C3',
    comboIds: '11|21|',
    dcid: '6',
    dpmid: '2',
    exchangerate: '1.0000',
  });
});

it.each<[string, keyof typeof TICKET_FLOWS, Reply, RegExp]>([
  ['refused tickets', 'nightLife', { success: false, msg: 'Sold out' }, /Sold out/],
  ['a lost answer', 'shows', new Error('lost'), /Your cart shows whether/],
  ['an answer without a cart', 'themePark', { result: [] }, /Your cart shows whether/],
])('tells of %s (%s) and keeps what was in the cart', async (_, flow, reply, text) => {
  // The second argument ends up as otcid, so a cart "800" exists before the add, and finding it
  // afterwards shows that the failure didn't replace it.
  store.dispatch(HomeActions.passOtcid('801', '800', '10.0.0.1'));
  Object.assign(engine.replies, { [ADD]: reply, GetValidTempCartTypeZ: { result: [{}] } });
  await add(flow);
  expect(jest.mocked(systemAlert).mock.calls[0][1]).toMatch(text);
  expect(cartOf()).toEqual(['800', 'Mob.1']);
});

// No cart exists beforehand here, and the wording for the same lost answer depends on the flow.
it.each<[keyof typeof TICKET_FLOWS, RegExp]>([
  ['lifestyle', /An error has occurred/],
  ['shows', /please retry/],
])('tells of a first add whose answer is lost: %s', async (flow, text) => {
  engine.replies[ADD] = new Error('lost');
  await add(flow);
  expect(jest.mocked(systemAlert).mock.calls[0][1]).toMatch(text);
});

it('forgets a cart that has run out, so that the next add is taken', async () => {
  store.dispatch(HomeActions.passOtcid('801', '800', '10.0.0.1'));
  engine.replies[ADD] = { success: false, msg: 'Your cart has expired' };
  // Both replies matter: the add is refused, and the look at the cart fails as well.
  engine.replies[VIEW] = { success: false };
  await add('shows');
  await waitFor(() => expect(cartOf()[0]).toBe(''));
});

it('begins a new cart when the engine doesn’t hold the one that was filled', async () => {
  engine.replies[VIEW] = { success: false };
  await add('transport');
  // The add keeps its good default reply and the look at the cart fails. This message arrives
  // through the alert context, not through systemAlert.
  expect(showAlert.mock.calls[0][0]).toContain('<b>Vantrel</b><br><br>Your cart has expired');
  expect(cartOf()).toEqual(['', expect.not.stringMatching('Mob.1')]);
});
