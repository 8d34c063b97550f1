/*
 * Runs useCodeTopUp against a small wallet mocked at the adapter's sendRequest, so the code
 * between the hook and that call takes part. The wallet accepts a good code once, and spoil can
 * ruin the answer after the code has been used up. The redeem helper plays one visit to the page;
 * the tests then read the receipts, the alerts and the number of requests from the mocks.
 */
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

/** The wallet in small: codes that are still good. */
let codes: string[];
/** How an answer gets lost, if it does. */
let spoil: ((answer: object) => object) | undefined;
/**
 * Used as a spoil: it throws after the wallet has taken the code, so the top-up has happened
 * though the hook sees a failure.
 */
const lose = () => {
  throw new Error('No answer');
};

const procedures: Record<string, (params: { code?: string }) => object> = {
  retrieveSessionInfo: () => ({}),
  PinCodeTopup({ code = '' }) {
    // The order matters. Whether the code is good is read before it is taken off the list, and
    // spoil comes last. A first send therefore uses the code up even if its answer is lost, and a
    // second one gets USED.
    const item = topUp(`by ${code}`);
    const isGood = codes.includes(code);
    codes = codes.filter((other) => other !== code);
    const answer = isGood ? { item } : USED;
    return spoil ? spoil(answer) : answer;
  },
};
/**
 * The success flags stand before the procedure's answer, so an answer can override them, as the
 * one with isSuccessful: false does.
 */
const send = jest
  .spyOn(MfpAdapterRequest.prototype, 'sendRequest')
  .mockImplementation(
    async (procedure, params = {}) =>
      ({ isSuccessful: true, success: true, ...procedures[procedure](params) }) as AdapterResponse<never>,
  );
const timesSent = () => send.mock.calls.filter(([procedure]) => procedure === 'PinCodeTopup').length;

/** Opens the page anew and redeems the code. */
async function redeem(code: string, presses = 1) {
  // A fresh hook for each call, as when the member comes back to the page: no state is carried
  // over from the call before.
  const { result, unmount } = renderHook(useCodeTopUp);
  act(() => result.current.enterCode(code));
  await act(async () => {
    for (let press = 0; press < presses; press += 1) void result.current.redeem();
    // Moves the fake clock on by a minute, so that timers due within it have run before isBusy is
    // checked.
    await jest.advanceTimersByTimeAsync(60_000);
  });
  expect(result.current.isBusy).toBe(false);
  unmount();
}

const receipts = () =>
  jest
    .mocked(endOnHomePage)
    .mock.calls.map(([, params]) => (params as { result: { item: { id: string } } }).result.item.id);
const lastWords = () => jest.mocked(systemAlert).mock.lastCall?.[1];

/** Each test has a member of its own: what proved one top-up proves no other. */
let members = 0;

// clearAllMocks forgets the recorded calls but keeps the implementations, so the wallet mocked
// above goes on answering.
beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  members += 1;
  store.dispatch(UserActions.loginSuccess(`${members}`));
  codes = ['1111222233334444'];
  spoil = undefined;
});
afterEach(() => jest.useRealTimers());

it('redeems a code', async () => {
  await redeem('1111222233334444');
  expect(receipts()).toEqual(['by 1111222233334444']);
});

it.each([
  ['gets lost', lose, /Connection lost|Something went wrong/],
  ['comes from the adapter', () => ({ isSuccessful: false, msg: 'Please try again.' }), /^Please try again/],
])('says at a refusal that the code may have worked, as the answer before %s', async (_, answer, words) => {
  // The first visit uses the code up while its answer is spoiled; the second meets an intact
  // wallet that refuses the same code.
  spoil = answer;
  await redeem('1111222233334444');
  expect(lastWords()).toMatch(words);
  spoil = undefined;
  await redeem('1111222233334444');
  // One request for each visit: the hook didn't send the code again by itself. As neither visit
  // saw a success, there is no receipt either.
  expect(timesSent()).toBe(2);
  expect(lastWords()).toMatch(/was used\.\s+If you sent this code before, it may have worked/);
  expect(receipts()).toEqual([]);
});
