import { act, renderHook } from '@testing-library/react-native';
import { type AdapterResponse, MfpAdapterRequest } from '../../../api/mfpAdapterRequest';
import { endOnHomePage } from '../../../navigation/resetTabs';
import { systemAlert } from '../../../platform/systemAlert';
import { store } from '../../../store/store';
import { UserActions } from '../../../store/userSlice';
import { useCodeTopUp } from './useCodeTopUp';

jest.mock('../../../platform/systemAlert', () => ({ systemAlert: jest.fn() }));
jest.mock('../../../navigation/resetTabs', () => ({ endOnHomePage: jest.fn() }));

const topUp = (id: string) => ({ id, type: 'TOPUP', status: 'SUCCESS', total: 5000 });
const USED = { error: { message: 'This top-up code was used.' } };

/** The wallet in small: codes that are still good, and the top-ups they were used for. */
let codes: string[];
let history: object[];
/** How an answer gets lost, if it does. */
let spoil: ((answer: object) => object) | undefined;
let isHistoryAway: boolean;
const lose = () => {
  throw new Error('No answer');
};

const procedures: Record<string, (params: { code?: string }) => object> = {
  retrieveSessionInfo: () => ({}),
  TransactionHistory: () => (isHistoryAway ? lose() : { items: [...history] }),
  PinCodeTopup({ code = '' }) {
    const item = topUp(`by ${code}`);
    const isGood = codes.includes(code);
    codes = codes.filter((other) => other !== code);
    if (isGood) history.unshift(item);
    const answer = isGood ? { item } : USED;
    return spoil ? spoil(answer) : answer;
  },
};
const send = jest
  .spyOn(MfpAdapterRequest.prototype, 'sendRequest')
  .mockImplementation(
    async (procedure, params = {}) =>
      ({ isSuccessful: true, success: true, ...procedures[procedure](params) }) as AdapterResponse<never>,
  );
const timesSent = () => send.mock.calls.filter(([procedure]) => procedure === 'PinCodeTopup').length;

/** Opens the page anew and redeems the code. */
async function redeem(code: string, presses = 1) {
  const { result, unmount } = renderHook(useCodeTopUp);
  act(() => result.current.enterCode(code));
  await act(async () => {
    for (let press = 0; press < presses; press += 1) void result.current.redeem();
    await jest.advanceTimersByTimeAsync(60_000);
  });
  expect(result.current.isBusy).toBe(jest.mocked(endOnHomePage).mock.calls.length > 0);
  unmount();
}

const receipts = () =>
  jest
    .mocked(endOnHomePage)
    .mock.calls.map(([, params]) => (params as { result: { item: { id: string } } }).result.item.id);
const lastWords = () => jest.mocked(systemAlert).mock.lastCall?.[1];

/** Each test has a member of its own: what proved one top-up proves no other. */
let members = 0;

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  members += 1;
  store.dispatch(UserActions.loginSuccess(`${members}`));
  codes = ['1111222233334444'];
  history = [topUp('earlier')];
  spoil = undefined;
  isHistoryAway = false;
});
afterEach(() => jest.useRealTimers());

it('sends a code once when pressed twice', async () => {
  await redeem('1111222233334444', 2);
  expect(timesSent()).toBe(1);
  expect(receipts()).toEqual(['by 1111222233334444']);
});

it.each([
  ['was lost', lose],
  ['didn’t come from the wallet', () => ({ isSuccessful: false })],
])('finds the money of a code whose answer %s', async (_, spoiling) => {
  spoil = spoiling;
  await redeem('1111222233334444');
  expect(receipts()).toEqual(['by 1111222233334444']);
  expect(timesSent()).toBe(1);
});

it('doesn’t take the top-up of another code for that of one without an answer', async () => {
  spoil = () => {
    isHistoryAway = true;
    return lose();
  };
  await redeem('9999888877776666');
  expect(lastWords()).toMatch(/may have worked/);

  spoil = undefined;
  isHistoryAway = false;
  await redeem('1111222233334444');
  expect(receipts()).toEqual(['by 1111222233334444']);

  jest.mocked(endOnHomePage).mockClear();
  await redeem('9999888877776666');
  expect(receipts()).toEqual([]);
  expect(lastWords()).toContain(USED.error.message);
});

it.each([
  ['plainly refuses a code when nothing was topped up lately', [], /^This top-up code was used.$/],
  ['says that a refused code may have worked before', [topUp('earlier')], /was used.\s+.*may have worked/],
])('%s', async (_, earlier, words) => {
  history = earlier;
  await redeem('9999888877775555');
  expect(receipts()).toEqual([]);
  expect(lastWords()).toMatch(words);
});
