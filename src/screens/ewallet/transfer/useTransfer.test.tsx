/*
 * Runs useTransfer against a small simulated wallet, with the real store and fake timers. Tests
 * set what the wallet answers to a transfer, for its history and for the session, then press send
 * and let time pass. Outcomes are read from the mocked navigation, the mocked system alert, the
 * tell callbacks and the store. The state is shared between tests, so beforeEach must reset it.
 */
import { NavigationContext, type NavigationProp } from '@react-navigation/native';
import { act, renderHook } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { type AdapterResponse, MfpAdapterRequest } from '../../../api/mfpAdapterRequest';
import { endOnHomePage } from '../../../navigation/resetTabs';
import { systemAlert } from '../../../platform/systemAlert';
import { EwalletActions } from '../../../store/ewalletSlice';
import { store } from '../../../store/store';
import { UserActions } from '../../../store/userSlice';
import { useTransfer } from './useTransfer';

jest.mock('../../../platform/systemAlert', () => ({ systemAlert: jest.fn() }));
jest.mock('../../../navigation/resetTabs', () => ({ endOnHomePage: jest.fn() }));
const tell = { refusal: jest.fn(), failure: jest.fn() };
/**
 * The 10.29 typed here goes out as 1029 cents, the figure that the transaction below carries.
 */
const order = { selectedContact: { id: 'U1', name: 'HANA SATO' }, inputAmount: 10.29 };

/**
 * A history row as the wallet gives it, in cents. The purse starts at 20.00, so 2000 - 1029 leaves
 * the 971 in pointAfter. Fields in more replace the defaults.
 */
const transfer = (id: string, more: object = {}) => ({
  id,
  type: 'TRANSFER',
  status: 'SUCCESS',
  total: 1029,
  pointAfter: { SLCC: 971 },
  recipientName: 'HANA SATO',
  orders: [{ amount: 1029, option: 'CREDIT', walletType: 'SLCC' }],
  ...more,
});

const NO_ANSWER = new Error('The request failed. Please check your Internet connection.');
type Answer = object | Error;

/** The wallet in small. What it answers to a transfer and for its history can be changed. */
let history: object[];
let answerTransfer: () => Answer;
let answerHistory: () => Answer;
/**
 * Asked for before a transfer goes out. An Error here stops the payment at that point.
 */
let session: Answer;
/**
 * Answers are looked up by procedure name when the request is made, so a test can swap them
 * midway. isSuccessful comes before the spread, which lets an answer override it with false.
 */
const send = jest.spyOn(MfpAdapterRequest.prototype, 'sendRequest').mockImplementation(async (procedure) => {
  const answers: Record<string, () => Answer> = {
    TransferFund: answerTransfer,
    TransactionHistory: answerHistory,
    retrieveSessionInfo: () => session,
  };
  // Runs before the delay below, so a transfer stands in the history from the moment it is
  // requested, not from when its answer arrives.
  const answer = answers[procedure]();
  if (answer instanceof Error) throw new Error(answer.message);
  // The second on the way gives a test time to leave the page before the answer comes. Errors are
  // thrown without this wait.
  if (procedure === 'TransferFund') await new Promise((arrives) => setTimeout(arrives, 1000));
  return { isSuccessful: true, ...answer } as AdapterResponse<never>;
});
const timesSent = () => send.mock.calls.filter(([procedure]) => procedure === 'TransferFund').length;

/**
 * Puts the transfer into the history and then gives the answer. With the default answer the money
 * has moved but the app isn't told.
 */
const makes =
  (made: object, answer: Answer = NO_ANSWER) =>
  () => {
    // Newest first.
    history.unshift(made);
    return answer;
  };

let isInFront: boolean;
/**
 * isFocused reads the variable at each call, so a test can take the page out of front while a
 * transfer is running.
 */
const page = { isFocused: () => isInFront } as NavigationProp<never>;

/** Opens the page anew and lets a while pass. */
async function open() {
  const view = renderHook(() => useTransfer('SLCC', tell), {
    wrapper: ({ children }) => (
      <NavigationContext.Provider value={page}>
        <Provider store={store}>{children}</Provider>
      </NavigationContext.Provider>
    ),
  });
  await act(() => jest.advanceTimersByTimeAsync(500));
  return view;
}

/**
 * All presses happen within one act, before a render could show the page as busy, so they use the
 * same send function. The minute afterwards outlasts the answer's delay and the search of the
 * history.
 */
async function sendMoney({ result }: Awaited<ReturnType<typeof open>>, presses = 1) {
  await act(async () => {
    for (let press = 0; press < presses; press += 1) void result.current.send(order);
    await jest.advanceTimersByTimeAsync(60_000);
  });
}

/**
 * The transactions for which a receipt was opened, taken from the second argument of the
 * navigation call.
 */
const receipts = () =>
  jest
    .mocked(endOnHomePage)
    .mock.calls.map(
      ([, params]) => (params as { result: { item: { transaction: object } } }).result.item.transaction,
    );
const lastWords = () => jest.mocked(systemAlert).mock.lastCall?.[1];

const UNCONFIRMED = /^Your transfer of RM 10.29 to HANA SATO has had no confirmation yet/;

/** Each test has a member of its own: what has no answer is remembered. */
let members = 0;

// clearAllMocks forgets the calls but keeps the wallet's implementation, so timesSent starts at
// zero for each test.
beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  isInFront = true;
  history = [];
  answerHistory = () => ({ items: [...history] });
  session = { success: true };
  members += 1;
  store.dispatch(UserActions.loginSuccess(`${members}`));
  // With 20.00 in the purse, the first test ends at 9.71.
  store.dispatch(EwalletActions.updateEwalletList([{ id: 'ZC', title: '', amount: '20.00' }]));
});
afterEach(() => jest.useRealTimers());

it('sends once when pressed twice, and shows the receipt and the new balance', async () => {
  const made = transfer('T1');
  answerTransfer = makes(made, { item: { transaction: made } });
  await sendMoney(await open(), 2);
  expect(timesSent()).toBe(1);
  expect(send).toHaveBeenCalledWith(
    'TransferFund',
    expect.objectContaining({ recipientID: 'U1', amount: 1029, pin: '' }),
    undefined,
  );
  expect(receipts()).toEqual([made]);
  expect(store.getState().ewallet.ewallet?.[0].amount).toBe('9.71');
});

// In the first case the row for BEN LIM is the newer one with the same total, so taking the first
// matching amount would show the wrong receipt.
it.each([
  ['finds its own row', [transfer('T3', { recipientName: 'BEN LIM' }), transfer('T2')], 'T2'],
  ['takes none to somebody else for it', [transfer('T3', { recipientName: 'BEN LIM' })], undefined],
  ['takes no money that came in for it', [transfer('T4', { orders: [{ option: 'DEBIT' }] })], undefined],
])('after a lost answer %s', async (_, made, expected) => {
  answerTransfer = () => {
    history.unshift(...made);
    return NO_ANSWER;
  };
  await sendMoney(await open());
  expect(receipts()).toEqual(expected ? [expect.objectContaining({ id: expected })] : []);
  // With no row of its own to be found, the member must hear that the outcome is open, not that
  // the transfer failed.
  if (!expected) expect(lastWords()).toMatch(UNCONFIRMED);
  expect(timesSent()).toBe(1);
});

// {} still gets isSuccessful from the simulated wallet but holds neither a transaction nor an
// error. In neither case is it known whether money moved, so neither may count as a refusal.
it.each([
  ['tells nothing', {}],
  ['doesn’t come from the wallet', { isSuccessful: false }],
])('takes an answer that %s for a lost one', async (_, answer) => {
  answerTransfer = () => answer;
  await sendMoney(await open());
  expect(lastWords()).toMatch(UNCONFIRMED);
});

it.each([
  ['that was made', transfer('T1'), ['Transfer Successful', 'RM 10.29\nHANA SATO']],
  [
    'that has failed',
    transfer('T2', { status: 'FAILED', error: { descriptions: { EN: 'Blocked' } } }),
    ['Transfer Unsuccesful', 'RM 10.29\nHANA SATO\nBlocked'],
  ],
  [
    'that was refused',
    undefined,
    ['', 'Your transfer of RM 10.29 to HANA SATO was not made.\n\nPlease enter your PIN (E0049)'],
  ],
])('tells a member where they are by then of a transfer %s', async (_, transaction, words) => {
  answerTransfer = () =>
    transaction ? { item: { transaction } } : { error: { message: 'Please enter your PIN (E0049)' } };
  const { result } = await open();
  // Only starts the transfer. The page then loses the front while the answer is still a second
  // away.
  await act(async () => void result.current.send(order));
  isInFront = false;
  await act(() => jest.advanceTimersByTimeAsync(1000));
  expect(systemAlert).toHaveBeenCalledWith(...words);
  expect(receipts()).toEqual([]);
  // Off the page, the alert must name amount and recipient itself. The page's own callback stays
  // silent, or the member would be told twice.
  expect(tell.refusal).not.toHaveBeenCalled();
  expect(result.current.isBusy).toBe(false);
});

it('plainly fails when the transfer had not gone out', async () => {
  const page = await open();
  // Broken only after the page has opened, so it is the step ahead of the transfer that fails. As
  // nothing was sent, the plain failure is right and no alert about an open outcome may appear.
  session = NO_ANSWER;
  await sendMoney(page);
  expect(tell.failure).toHaveBeenCalledWith(NO_ANSWER);
  expect(timesSent()).toBe(0);
  expect(systemAlert).not.toHaveBeenCalled();
});
