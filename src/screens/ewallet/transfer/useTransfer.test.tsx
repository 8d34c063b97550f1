import { act, renderHook } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { type AdapterResponse, MfpAdapterRequest } from '../../../api/mfpAdapterRequest';
import { endOnHomePage } from '../../../navigation/resetTabs';
import { systemAlert } from '../../../platform/systemAlert';
import { EwalletActions } from '../../../store/ewalletSlice';
import { store } from '../../../store/store';
import { UserActions } from '../../../store/userSlice';
import { beginNextSignIn } from '../../../utils/waiting/currentSignIn';
import { useTransfer } from './useTransfer';

jest.mock('../../../platform/systemAlert', () => ({ systemAlert: jest.fn() }));
jest.mock('../../../navigation/resetTabs', () => ({ endOnHomePage: jest.fn() }));
const tell = { refusal: jest.fn(), failure: jest.fn() };
const order = { selectedContact: { id: 'U1', name: 'HANA SATO' }, inputAmount: 10.29 };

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
let session: Answer;
const send = jest.spyOn(MfpAdapterRequest.prototype, 'sendRequest').mockImplementation(async (procedure) => {
  const answers: Record<string, () => Answer> = {
    TransferFund: answerTransfer,
    TransactionHistory: answerHistory,
    retrieveSessionInfo: () => session,
  };
  const answer = answers[procedure]();
  if (answer instanceof Error) throw new Error(answer.message);
  if (procedure === 'TransferFund') await new Promise((arrives) => setTimeout(arrives, 1000));
  return { isSuccessful: true, ...answer } as AdapterResponse<never>;
});
const timesSent = () => send.mock.calls.filter(([procedure]) => procedure === 'TransferFund').length;

const makes =
  (made: object, answer: Answer = NO_ANSWER) =>
  () => {
    history.unshift(made);
    return answer;
  };

/** Opens the page anew and lets a while pass. */
async function open() {
  const view = renderHook(() => useTransfer('SLCC', tell), {
    wrapper: ({ children }) => <Provider store={store}>{children}</Provider>,
  });
  await act(() => jest.advanceTimersByTimeAsync(500));
  return view;
}

async function sendMoney({ result }: Awaited<ReturnType<typeof open>>, presses = 1) {
  await act(async () => {
    for (let press = 0; press < presses; press += 1) void result.current.send(order);
    await jest.advanceTimersByTimeAsync(60_000);
  });
}

const receipts = () =>
  jest
    .mocked(endOnHomePage)
    .mock.calls.map(
      ([, params]) => (params as { result: { item: { transaction: object } } }).result.item.transaction,
    );
const lastWords = () => jest.mocked(systemAlert).mock.lastCall?.[1];

const MAY_BE_MADE = /may have been made/;
const NOT_LISTED = /show no such transfer/;

/** Each test has a member of its own: what has no answer is remembered. */
let members = 0;

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  history = [];
  answerHistory = () => ({ items: [...history] });
  session = { success: true };
  members += 1;
  store.dispatch(UserActions.loginSuccess(`${members}`));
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

it.each([
  ['finds the new one, not the earlier one', [transfer('T2')], 'T2'],
  ['takes no earlier one for it', [], NOT_LISTED],
  [
    'passes over what went to somebody else',
    [transfer('T3', { recipientName: 'BEN LIM' }), transfer('T2')],
    'T2',
  ],
  ['isn’t sure of as much for somebody else', [transfer('T3', { recipientName: 'BEN LIM' })], MAY_BE_MADE],
  ['passes over money that came in', [transfer('T4', { orders: [{ option: 'DEBIT' }] })], NOT_LISTED],
])('after a lost answer %s', async (_, made, expected) => {
  history = [transfer('T1')];
  answerTransfer = () => {
    history.unshift(...made);
    return NO_ANSWER;
  };
  await sendMoney(await open());
  if (typeof expected === 'string') expect(receipts()).toEqual([expect.objectContaining({ id: expected })]);
  else {
    expect(lastWords()).toMatch(expected);
    expect(receipts()).toEqual([]);
  }
  expect(timesSent()).toBe(1);
});

it('finds a transfer though the phone’s clock is set to another time zone', async () => {
  answerTransfer = makes(transfer('T1'));
  const walletTime = Date.now() + 8 * 3600_000;
  answerHistory = () => {
    const parameters = String(send.mock.lastCall?.[1]?.parameters);
    const [start, end] = ['startAt', 'endAt'].map((name) =>
      Date.parse(new URLSearchParams(parameters).get(name) ?? ''),
    );
    return { items: start <= walletTime && walletTime <= end ? [...history] : [] };
  };
  await sendMoney(await open());
  expect(receipts()).toHaveLength(1);
});

it('pays though the history gives no answer, and then can’t tell an earlier transfer from a new one', async () => {
  history = [transfer('T1')];
  answerHistory = () => NO_ANSWER;
  const page = await open();
  answerTransfer = () => {
    answerHistory = () => ({ items: [...history] });
    return NO_ANSWER;
  };
  await sendMoney(page);
  expect(timesSent()).toBe(1);
  expect(receipts()).toEqual([]);
  expect(lastWords()).toMatch(MAY_BE_MADE);
});

it('looks before it sends again, though the page was opened anew', async () => {
  history = [transfer('T1')];
  const first = await open();
  answerTransfer = () => {
    history.unshift(transfer('T2', { transactedAt: '2025-12-24T18:02:00' }));
    answerHistory = () => NO_ANSWER;
    return NO_ANSWER;
  };
  await sendMoney(first);
  expect(lastWords()).toMatch(MAY_BE_MADE);
  expect(first.result.current.isBusy).toBe(false);
  first.unmount();

  answerHistory = () => ({ items: [...history] });
  const page = await open();
  await sendMoney(page);
  expect(timesSent()).toBe(1);
  expect(receipts()).toEqual([]);
  expect(lastWords()).toBe(
    'Your earlier transfer of RM 10.29 had gone through at 24 Dec 2025, 6:02 pm. Nothing has been sent now.',
  );
  expect(store.getState().ewallet.ewallet?.[0].amount).toBe('9.71');

  const further = transfer('T3');
  answerTransfer = makes(further, { item: { transaction: further } });
  await sendMoney(page);
  expect(receipts()).toEqual([further]);
});

it.each([
  ['tells nothing', {}],
  ['doesn’t come from the wallet', { isSuccessful: false }],
])('takes an answer that %s for a lost one', async (_, answer) => {
  answerTransfer = () => answer;
  await sendMoney(await open());
  expect(lastWords()).toMatch(NOT_LISTED);
});

it.each([
  ['shows the receipt', { item: { transaction: transfer('T1') } }, 1],
  ['keeps a refusal back', { error: { message: 'Please enter your PIN (E0049)' } }, 0],
])('%s once the member has left the page', async (_, answer, shown) => {
  const { result, unmount } = await open();
  answerTransfer = () => answer;
  await act(async () => void result.current.send(order));
  unmount();
  await act(() => jest.advanceTimersByTimeAsync(1000));
  expect(receipts()).toHaveLength(shown);
  expect(tell.refusal).not.toHaveBeenCalled();
});

it('gives a word about the money when the session ends before the answer', async () => {
  answerTransfer = () => {
    beginNextSignIn();
    store.dispatch(UserActions.setSessionExpiredMessage('Your session has expired.'));
    return NO_ANSWER;
  };
  await sendMoney(await open());
  expect(lastWords()).toMatch(MAY_BE_MADE);
});

it('plainly fails when the transfer had not gone out', async () => {
  const page = await open();
  session = NO_ANSWER;
  await sendMoney(page);
  expect(tell.failure).toHaveBeenCalledWith(NO_ANSWER);
  expect(timesSent()).toBe(0);
  expect(systemAlert).not.toHaveBeenCalled();
});
