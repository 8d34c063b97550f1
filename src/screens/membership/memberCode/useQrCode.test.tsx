/*
 * Runs the hook against mocked services, a fake clock and a captured app state listener. Each test
 * opens it through `open`, then moves time, the app state or the page, and compares the status and
 * the codes cancelled so far.
 */
import { act, renderHook } from '@testing-library/react-native';
import { AppState } from 'react-native';
import { CancelCustomerQrCode, GetCustomerQr } from '../../../services/memberCodes';
import { timeLeftUntil } from '../../../utils/dates/timeLeft';
import { useQrCode } from './useQrCode';

jest.mock('../../../services/memberCodes', () => ({
  GetCustomerQr: jest.fn(),
  CancelCustomerQrCode: jest.fn(async () => ({})),
}));

const getCode = jest.mocked(GetCustomerQr);
/**
 * Lists the cancelled codes in order of the calls, so a code cancelled twice would show up twice.
 */
const cancelled = () => jest.mocked(CancelCustomerQrCode).mock.calls.map(([{ qrCode }]) => qrCode);
let changeAppState: (state: 'active' | 'background') => void;

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  // Keeps the listener that the hook registers, so a test can send the app to the background
  // itself.
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_, listener) => {
    changeAppState = listener as typeof changeAppState;
    return { remove: jest.fn() } as never;
  });
  getCode.mockResolvedValue({ success: true, QRClkInCode: 'A', expiresIn: 120 });
});
afterEach(() => jest.useRealTimers());

async function open() {
  const view = renderHook(() => useQrCode({ memberid: '81234567' }));
  // The empty async act lets the first answer arrive and its state settle.
  await act(async () => {});
  return view;
}

it('ends a code with its time, and offers a fresh one', async () => {
  const { result } = await open();
  act(() => jest.advanceTimersByTime(2000));
  expect(result.current).toMatchObject({ status: 'valid', payload: 'A', timeLeft: '01:58' });
  // With the 2 seconds before, this makes the full 120, and the tick at that moment finds no time
  // left.
  act(() => jest.advanceTimersByTime(118_000));
  expect(result.current.status).toBe('expired');
  expect(cancelled()).toEqual(['A']);

  getCode.mockResolvedValue({ success: true, QRClkInCode: 'B', expiresIn: 120 });
  await act(() => result.current.fetchCode());
  expect(result.current).toMatchObject({ status: 'valid', payload: 'B' });
});

it('ends a code when the app leaves the front, and when the page closes', async () => {
  const { result, unmount } = await open();
  act(() => changeAppState('background'));
  expect(result.current.status).toBe('expired');
  getCode.mockResolvedValue({ success: true, QRClkInCode: 'B', expiresIn: 120 });
  await act(() => result.current.fetchCode());
  // Code A was cancelled on leaving the front, so closing the page adds B alone.
  unmount();
  expect(cancelled()).toEqual(['A', 'B']);
});

it('can be tried again after a lost connection', async () => {
  getCode.mockRejectedValueOnce(new Error('lost'));
  const { result } = await open();
  expect(result.current.status).toBe('failed');
  await act(() => result.current.fetchCode());
  expect(result.current.status).toBe('valid');
});

// 3,661 seconds are 1 hour, 1 minute and 1 second; the hour is left out.
it('tells no whole hours', () => expect(timeLeftUntil(3_661_000, 0)).toBe('01:01'));
