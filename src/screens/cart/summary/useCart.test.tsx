/*
 * Exercises `useCart` against scripted engine replies: loading, taking out a line, lost
 * connections and expired carts. The real store is used, so the tests can check whether the cart's
 * id and session were kept or replaced. Requests are caught at `sendRequest`, navigation and
 * alerts are mocked, and fake timers carry the waits between look-ups. Each test scripts its
 * replies before the cart is opened, because opening already uses up the first view reply.
 */
import { act, renderHook } from '@testing-library/react-native';
import { MfpAdapterRequest } from '../../../api/mfpAdapterRequest';
import { changeCart } from '../../../booking/cart';
import { resetBookingStack } from '../../../navigation/bookingStack';
import { openAnother } from '../../../navigation/goTo';
import { systemAlert } from '../../../platform/systemAlert';
import { HomeActions } from '../../../store/homeSlice';
import { store } from '../../../store/store';
import type { AddOnItem } from '../../../utils/engine/engineRows';
import type { SummaryParams } from '../params';
import { useCart } from './useCart';

// A step is reduced to its route name, so a test can compare it with plain text such as
// `calendar-tab`.
jest.mock('../../../navigation/bookingStack', () => ({
  bookingStep: ({ routeName }: { routeName: string }) => routeName,
  resetBookingStack: jest.fn(),
}));
jest.mock('../../../navigation/goTo', () => ({ openAnother: jest.fn() }));
jest.mock('../../../platform/systemAlert', () => ({ systemAlert: jest.fn() }));
/**
 * The `mock` prefix is required: Jest lifts `jest.mock` above the other code and lets its factory
 * use only outside variables named this way.
 */
const mockShowAlert = jest.fn();
jest.mock('../../../components/dialogs/AlertProvider', () => ({ useAlert: () => mockShowAlert }));

/**
 * Builds one cart row in the engine's shape, with each value wrapped in a list: group `1` gives
 * `'a:OTCSMID': ['1']`.
 */
const row = (group: string, name = `Product ${group}`) =>
  Object.fromEntries(
    Object.entries({
      'a:ProductName': name,
      'a:ProductType': 'Adult',
      'a:ProductID': 'TP1',
      'a:CheckInDate': '2026-01-01T00:00:00',
      'a:CheckOutDate': '2026-01-01T00:00:00',
      'a:Rate1': '25',
      'a:PPID': '1',
      'a:OTCdetailID': '1',
      'a:OTCSMID': group,
      'a:ProductDate': '2026-01-01T00:00:00',
      'a:ProductQuantity': '1',
      'a:OTCID': '41',
      'a:sschCode': '',
      'a:ProductTime': '',
      'a:isPackage': 'false',
      'a:ShowSeat': '',
    }).map(([field, value]) => [field, [value]]),
  );

/**
 * `'lost'` stands for a request that fails on the way, as opposed to an answer in which the engine
 * refuses.
 */
type Reply = object | 'lost';
const engine = jest.spyOn(MfpAdapterRequest.prototype, 'sendRequest');
const proceduresSent = () => engine.mock.calls.map(([procedure]) => procedure);

const VIEW = 'GetValidTempCartTypeZ';
const REMOVE = 'RemoveTempCartTypeZ';
const ADD_ONS = 'nodeGetBookingDetailAddOnList';
const success = (result: unknown = []) => ({ success: true, result });
const refusal = { success: false, msg: 'No longer possible' };
const fullCart = success([row('1'), row('2')]);

/** Each procedure gives its replies in turn, and the last one for good. */
function answerWith(replies: Record<string, Reply[]>) {
  // The given replies come last and so replace the defaults. A procedure that is in neither makes
  // the mock throw, so a test must name each further one it expects.
  const left: Record<string, Reply[]> = {
    GetTermAndConditions: [success()],
    [ADD_ONS]: [success()],
    ...replies,
  };
  engine.mockImplementation(async (procedure) => {
    // With three view replies, the first two calls shift theirs off the list and the third and
    // later calls get the last. `splice` shortens the caller's own list, so lists must not be
    // shared between tests.
    const [reply] = left[procedure].length > 1 ? left[procedure].splice(0, 1) : left[procedure];
    if (reply === 'lost') throw new Error('The request failed. Please check your Internet connection.');
    return reply as never;
  });
}

async function openCart(params: SummaryParams = {}) {
  // The page's parameters name cart 41 and group 2, the same as the store set up before each test.
  const cart = renderHook(() => useCart({ otcID: '41', otcsmid: '2', ...params }));
  await act(() => cart.result.current.fetchCartData());
  return cart;
}

const groupsOf = (cart: Awaited<ReturnType<typeof openCart>>) =>
  cart.result.current.groups.map((group) => group['a:OTCSMID']);
const lost = 'Connection has lost, Please Try Again Later.';
/**
 * Reads the cart's id and session from the store; a cart counts as kept when both are unchanged.
 */
const keptCart = ({ otcid, ipsession } = store.getState().home) => [otcid, ipsession];
/**
 * The line taken out is that of group 1, so in `fullCart` group 2 is the one to remain.
 */
const line = { otcsmid: '1', cardId: 'TP1', family: 'TP', isPackage: 'false' };

/** The look-up after a lost answer is tried for a while. */
async function remove(cart: Awaited<ReturnType<typeof openCart>>) {
  let isWorthShowing: boolean | undefined;
  await act(async () => {
    // Not awaited here, because the removal may wait on fake timers that move only with the next
    // statement; awaiting it first could hang the test.
    void cart.result.current.removeGroup(line).then((answer) => {
      isWorthShowing = answer;
    });
    await jest.advanceTimersByTimeAsync(60_000);
  });
  // Stays undefined if the removal has not settled within the simulated minute, so a test that
  // expects true or false fails then too.
  return isWorthShowing;
}

afterEach(() => jest.useRealTimers());
beforeEach(() => {
  jest.useFakeTimers();
  // Clears the recorded calls but keeps the mocks' implementations, so `answerWith` must replace
  // the engine's replies in each test.
  jest.clearAllMocks();
  // The store is shared by all tests and some of them replace the cart, so session, cart and group
  // are set anew each time.
  store.dispatch(HomeActions.updateOcSession('8', 'Mob1.1', 'SIGNED', '13', '31A', '196'));
  store.dispatch(HomeActions.passOtcid('2', '41', '127.0.0.1'));
});

it.each([
  ['shows what the engine holds', { [VIEW]: [fullCart], [ADD_ONS]: [success()] }, ['1', '2'], ''],
  [
    'keeps the cart when no suggestions come',
    { [VIEW]: [fullCart], [ADD_ONS]: ['lost'] },
    ['1', '2'],
    'Oops',
  ],
  ['can be loaded again when the connection was lost', { [VIEW]: ['lost'] }, [], 'Oops'],
  ['can be loaded again when it can not be read', { [VIEW]: [success([{}])] }, [], 'Oops'],
  ['can be loaded again when the answer says nothing', { [VIEW]: [{ isSuccessful: false }] }, [], 'Oops'],
] as [string, Record<string, Reply[]>, string[], string][])('%s', async (_, replies, groups, message) => {
  answerWith(replies);
  const cart = await openCart();
  expect(groupsOf(cart)).toEqual(groups);
  // A failure is expected exactly in the rows that expect no groups; a failed request for
  // suggestions must not hide a loaded cart.
  expect(cart.result.current).toMatchObject({ isLoading: false, hasFailed: groups.length === 0 });
  expect(String(mockShowAlert.mock.lastCall?.[0] ?? '')).toContain(message);
  // Neither a lost connection nor an unreadable answer proves that the cart is gone, so its id and
  // session must survive.
  expect(keptCart()).toEqual(['41', 'Mob1.1']);
});

it('keeps the cart when the engine gives no session under a new card', async () => {
  // Leaves the session without a card's data. The same refusal that means an expired cart in the
  // next test must then count as a failed load only.
  store.dispatch(HomeActions.updateOcSession('', 'Mob1.1', '', '', '', ''));
  answerWith({ [VIEW]: [refusal] });
  const cart = await openCart();
  expect(cart.result.current).toMatchObject({ isLoading: false, hasFailed: true });
  expect(keptCart()).toEqual(['41', 'Mob1.1']);
});

it('goes to the calendar when the engine says that the cart is gone, and begins a new one', async () => {
  answerWith({ [VIEW]: [refusal] });
  await openCart();
  expect(openAnother).toHaveBeenCalledWith(expect.objectContaining({ routeName: 'calendar-tab' }));
  expect(jest.mocked(systemAlert).mock.lastCall?.[1]).toMatch(/cart has expired/);
  // The id is emptied and the session differs from the old one, so later additions do not go to
  // the expired cart.
  expect(keptCart()).toEqual(['', expect.not.stringMatching('Mob1.1')]);
});

it('asks for no suggestions when the opener brought some', async () => {
  answerWith({ [VIEW]: [fullCart] });
  await openCart({ addOnDetails: [{ type: 'HO', HID: '1' } as AddOnItem] });
  // The exact list shows that suggestions passed in by the opener replace the request for them.
  expect(proceduresSent()).toEqual([VIEW]);
});

// The first view reply in each row is used up by opening the cart; the later ones answer the
// look-ups after the removal. In the second row, the refusal is followed by a good answer, so one
// refused look-up must not yet end the cart. After a lost removal, the look-up decides: both
// groups still there means that nothing was removed, only group 2 means that just the answer was
// lost.
it.each([
  ['the others stay', { [REMOVE]: [success()], [VIEW]: [fullCart, success([row('2')])] }, true, ['2'], []],
  [
    'a second look helps',
    { [REMOVE]: [success()], [VIEW]: [fullCart, refusal, success([row('2')])] },
    true,
    ['2'],
    [],
  ],
  ['a lost request changes nothing', { [REMOVE]: ['lost'], [VIEW]: [fullCart] }, true, ['1', '2'], [lost]],
  [
    'only its answer was lost',
    { [REMOVE]: ['lost'], [VIEW]: [fullCart, success([row('2')])] },
    true,
    ['2'],
    [],
  ],
  [
    'a refusal ends the visit',
    { [REMOVE]: [refusal], [VIEW]: [fullCart] },
    false,
    ['1', '2'],
    ['No longer possible'],
  ],
  ['so does an empty cart', { [REMOVE]: [success()], [VIEW]: [success([row('1')])] }, false, ['1'], []],
] as [string, Record<string, Reply[]>, boolean, string[], string[]][])(
  'takes a line out: %s',
  async (_, replies, isWorthShowing, groups, messages) => {
    answerWith(replies);
    const cart = await openCart();
    expect(await remove(cart)).toBe(isWorthShowing);
    expect(groupsOf(cart)).toEqual(groups);
    // When the visit ends, the loader is expected to stay, so the outdated groups are not shown
    // again before the page is left.
    expect(cart.result.current).toMatchObject({ isLoading: !isWorthShowing, hasFailed: false });
    // Only the text after the last `<br>` is compared, which leaves out whatever the alert puts
    // before the message itself.
    expect(mockShowAlert.mock.calls.map(([text]) => text.split('<br>').at(-1))).toEqual(messages);
    expect(systemAlert).not.toHaveBeenCalled();
  },
);

// Taking out the only line would normally end the visit. Here group 3 joins cart 41 while the
// removal is under way, so the page must look again and show it.
it('keeps what was added while the last line was being taken out', async () => {
  answerWith({ [REMOVE]: [success()], [VIEW]: [success([row('1')]), success([row('3')])] });
  const cart = await openCart();
  // Taken before the mock is replaced, so the new one can change the store first and then pass the
  // request on to the scripted replies.
  const answer = engine.getMockImplementation()!;
  engine.mockImplementation(async (procedure, ...rest) => {
    if (procedure === REMOVE) store.dispatch(HomeActions.passOtcid('3', '41', '127.0.0.1'));
    return answer(procedure, ...rest);
  });
  expect(await remove(cart)).toBe(true);
  expect(groupsOf(cart)).toEqual(['3']);
  expect(keptCart()).toEqual(['41', 'Mob1.1']);
});

// The page opens with no cart id while another change to the cart is still running. Loading has to
// wait for that change and then use the cart it created.
it('shows and names the cart that an earlier press begins while the page is opening', async () => {
  store.dispatch(HomeActions.passOtcid('', '', ''));
  answerWith({ [VIEW]: [success([row('1')])] });
  // A placeholder until the promise below is made and puts its own `resolve` here; `arrive` must
  // therefore be called only after the change has started.
  let arrive = () => {};
  void changeCart(async () => {
    await new Promise<void>((resolve) => {
      arrive = resolve;
    });
    store.dispatch(HomeActions.passOtcid('1', '55', ''));
  });
  const cart = renderHook(() => useCart({ otcID: '', otcsmid: '' }));
  // `openCart` would not do here: it awaits the load, which can not finish before `arrive` is
  // called.
  act(() => void cart.result.current.fetchCartData());
  await act(() => jest.advanceTimersByTimeAsync(1_000));
  // A second has passed and the page still waits, so it has not taken the empty id for an empty
  // cart.
  expect(cart.result.current.isLoading).toBe(true);
  arrive();
  await act(() => jest.advanceTimersByTimeAsync(0));
  expect(groupsOf(cart)).toEqual(['1']);
  // The ids come from the store, as the change left them, since the page's own parameters were
  // empty.
  expect(cart.result.current.ids).toMatchObject({ otcid: '55', otcsmid: '1' });
});

// The removal's answer is lost and the look-up is refused. As the line was the only one, this
// means that the removal went through, so a new cart begins without a message about expiry.
it('begins a new cart when the last line turns out to be gone after a lost answer', async () => {
  answerWith({ [REMOVE]: ['lost'], [VIEW]: [success([row('1')]), refusal] });
  expect(await remove(await openCart())).toBe(false);
  expect(keptCart()).toEqual(['', expect.not.stringMatching('Mob1.1')]);
  expect(systemAlert).not.toHaveBeenCalled();
});

// Both the removal and the look-up after it are refused, so the cart itself is gone. The user gets
// one alert and not a second one for the expiry.
it('forgets a cart that had expired before a line was taken out', async () => {
  answerWith({ [REMOVE]: [refusal], [VIEW]: [fullCart, refusal] });
  expect(await remove(await openCart())).toBe(false);
  expect(mockShowAlert).toHaveBeenCalledTimes(1);
  expect(keptCart()).toEqual(['', expect.not.stringMatching('Mob1.1')]);
});

// Group 2 should have remained, so a look-up that keeps being refused means that it expired, and
// the user has to be told.
it('tells that the rest has expired', async () => {
  answerWith({ [REMOVE]: [success()], [VIEW]: [fullCart, refusal] });
  const cart = await openCart();
  await remove(cart);
  const [, message, buttons] = jest.mocked(systemAlert).mock.lastCall!;
  expect(message).toBe('Your cart has expired, please retry.');
  // Presses the alert's first button, which must lead to the calendar.
  buttons?.[0].onPress?.();
  expect(resetBookingStack).toHaveBeenCalledWith('calendar-tab');
  expect(keptCart()[0]).toBe('');
});

// The removal succeeds but the look-up gets no answer. The page must offer a retry and keep the
// cart's id, since group 2 may still be there.
it('keeps the rest for another try when the connection is lost', async () => {
  answerWith({ [REMOVE]: [success()], [VIEW]: [fullCart, 'lost', success([row('2')])] });
  const cart = await openCart();
  await remove(cart);
  expect(cart.result.current).toMatchObject({ isLoading: false, hasFailed: true });
  expect(keptCart()[0]).toBe('41');
  // The retry uses the third view reply, in which only group 2 is left.
  await act(() => cart.result.current.fetchCartData());
  expect(groupsOf(cart)).toEqual(['2']);
});
