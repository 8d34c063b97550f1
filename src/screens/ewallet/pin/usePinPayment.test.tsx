/*
 * Runs `usePinPayment` with the real store and a stubbed adapter, and checks its two endings: the
 * receipt, or a message with the page free again. `payWith` sets one answer for the PIN request
 * and another for the lookup that may follow, so that a test can let the two disagree.
 */
import { act, renderHook } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { MfpAdapterRequest } from '../../../api/mfpAdapterRequest';
import { endOnHomePage } from '../../../navigation/resetTabs';
import { systemAlert } from '../../../platform/systemAlert';
import { store } from '../../../store/store';
import { usePinPayment } from './usePinPayment';

jest.mock('../../../platform/systemAlert', () => ({ systemAlert: jest.fn() }));
jest.mock('../../../navigation/resetTabs', () => ({ endOnHomePage: jest.fn() }));
/**
 * The spy sits on the prototype, so it catches requests from whichever adapter instance sends
 * them.
 */
const send = jest.spyOn(MfpAdapterRequest.prototype, 'sendRequest');

/** Stands for an answer that never comes. */
const lost = {};
const waiting = { item: { status: 'PENDING_PIN' } };
const paid = { item: { status: 'SUCCESS' } };

/** Sends the PIN for a payment, with what the wallet answers to it and then tells of the payment. */
async function payWith(answer: object, payment: object = waiting) {
  send.mockImplementation(async (procedure) => {
    // Session requests get their own answer. Otherwise they would fall through to `payment` below
    // and could throw when that is `lost`.
    if (procedure === 'retrieveSessionInfo') return { success: true };
    const told = procedure === 'InsertTransactionPin' ? answer : payment;
    // Compared by identity: the plain {} of a test case is an empty answer that arrives, and just
    // the `lost` object itself throws.
    if (told === lost) throw new Error('The request failed. Please check your Internet connection.');
    return { isSuccessful: true, ...told };
  });
  const { result } = renderHook(() => usePinPayment('code'), {
    wrapper: ({ children }) => <Provider store={store}>{children}</Provider>,
  });
  await act(async () => {
    void result.current.pay('123456');
    // Moves the fake clock a minute on and lets promises settle in between, so that delays within
    // that time pass without real waiting.
    await jest.advanceTimersByTimeAsync(60_000);
  });
  return result;
}

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
});
afterEach(() => jest.useRealTimers());

// In the first case the lookup would say PENDING_PIN, so the receipt must come from the PIN
// answer. In the other three the PIN answer is no proof of payment and the receipt must come from
// the lookup.
it.each([
  ['is told', paid, waiting],
  ['is found though its answer got lost', lost, paid],
  ['is found though its answer told nothing', {}, paid],
  ['is found though a second try was refused', { error: { message: 'The code was used' } }, paid],
])('shows the receipt of a payment that %s', async (_, answer, payment) => {
  await payWith(answer, payment);
  expect(endOnHomePage).toHaveBeenCalledWith(expect.anything(), { result: expect.objectContaining(paid) });
  expect(systemAlert).not.toHaveBeenCalled();
});

// Here the lookup finds no finished payment, so the words must come from the first reply: the
// refusal's own message, or the lost connection.
it.each([
  ['is refused', { error: { message: 'The PIN is wrong' } }, waiting, 'The PIN is wrong'],
  ['still waits after a lost answer', lost, waiting, expect.stringContaining('Connection lost')],
  ['nobody can tell of', lost, lost, expect.stringContaining('Connection lost')],
])('gives back the page with a word about a payment that %s', async (_, answer, payment, words) => {
  const { current } = await payWith(answer, payment);
  expect(jest.mocked(systemAlert).mock.lastCall?.[1]).toEqual(words);
  expect(current).toMatchObject({ isBusy: false });
  expect(endOnHomePage).not.toHaveBeenCalled();
});
