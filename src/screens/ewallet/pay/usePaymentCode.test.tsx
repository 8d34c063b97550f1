/*
 * Plays the life of a payment code on fake timers: its minute, its early end, and the answers that
 * lead on to a receipt, the PIN or an alert. The hook asks about its codes on a one-second tick,
 * so a test sets the shared answer and lets seconds pass.
 */
import { act, renderHook } from '@testing-library/react-native';
import { AppState } from 'react-native';
import { Provider } from 'react-redux';
import { MfpAdapterRequest } from '../../../api/mfpAdapterRequest';
import { store } from '../../../store/store';
import { UserActions } from '../../../store/userSlice';
import { usePaymentCode } from './usePaymentCode';

const handlers = { onDone: jest.fn(), onPinWanted: jest.fn(), onRefused: jest.fn(), onFailed: jest.fn() };
const send = jest.spyOn(MfpAdapterRequest.prototype, 'sendRequest');
/**
 * Gives the tests the app state listener, so that they can send the app to the background
 * themselves.
 */
const listen = jest.spyOn(AppState, 'addEventListener');

/** What the wallet knows of the codes. */
let answer: object;
/**
 * The async form also lets the promises between the ticks settle, so answers are read before the
 * next check.
 */
const seconds = (count: number) => act(() => jest.advanceTimersByTimeAsync(count * 1000));

function show() {
  const { result } = renderHook(() => usePaymentCode(handlers), {
    wrapper: ({ children }) => <Provider store={store}>{children}</Provider>,
  });
  return result;
}

beforeEach(() => {
  jest.useFakeTimers();
  // Clears the counted calls of the shared handlers but keeps the spies in place.
  jest.clearAllMocks();
  // An answer without an item has no status, so the hook just goes on asking.
  answer = {};
  send.mockImplementation(async () => ({ isSuccessful: true, success: true, ...answer }));
  // With both keys in the store, the hook makes its first code without opening a wallet session.
  store.dispatch(UserActions.updateUserKey('881234567890123456'));
  store.dispatch(UserActions.updateSecretKey('GEZDGNBVGY3TQOJQ'));
});

it('lives for a minute, and a payment made at its last moment is still shown once', async () => {
  const code = show();
  await seconds(1);
  expect(code.current).toMatchObject({ timeLeft: '00:59', isExpired: false });
  await seconds(60);
  expect(code.current).toMatchObject({ timeLeft: '', isExpired: true });

  const former = code.current.code;
  act(() => code.current.renew());
  expect(code.current).toMatchObject({ isExpired: false });
  expect(code.current.code).not.toBe(former);
  answer = { item: { status: 'SUCCESS' } };
  // The first answer read empties the list of codes, so the later ticks ask about none and the
  // receipt comes once.
  await seconds(10);
  expect(handlers.onDone).toHaveBeenCalledTimes(1);
});

it('ends when the app leaves the front, and shows what was paid meanwhile', async () => {
  const code = show();
  await seconds(1);
  act(() => listen.mock.lastCall?.[1]('background'));
  expect(code.current).toMatchObject({ timeLeft: '', isExpired: true });
  answer = { item: { status: 'SUCCESS' } };
  // An ended code is asked about on every fifth tick only, so a single second wouldn't do here.
  await seconds(10);
  expect(handlers.onDone).toHaveBeenCalledTimes(1);
});

it('hands over a payment that waits for the PIN once', async () => {
  const code = show();
  answer = { item: { status: 'PENDING_PIN' } };
  await seconds(30);
  expect(handlers.onPinWanted.mock.calls).toEqual([[code.current.code]]);
});

it('tells a trouble that lasts once, and goes on asking', async () => {
  show();
  answer = { error: { message: 'The wallet is closed' } };
  await seconds(5);
  expect(handlers.onRefused.mock.calls).toEqual([['The wallet is closed']]);
  // FAILED ends the code just as SUCCESS does, and is handed to onDone, not to onFailed.
  answer = { item: { status: 'FAILED' } };
  await seconds(1);
  expect(handlers.onDone).toHaveBeenCalledTimes(1);
});
