/*
 * Checks both ways in which a table code ends: by its time and by the app leaving the front. Fake
 * timers move the clock, and a replaced `AppState` listener lets the test send the app to the
 * background. Either way the code must be cancelled once and the page closed once.
 */
import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { AppState } from 'react-native';
import { Provider } from 'react-redux';
import { CancelCustomerQrCode, GetCustomerQr } from '../../../services/memberCodes';
import { createStore } from '../../../store/store';
import { useTableCode } from './useTableCode';

// The code is said to hold 30 seconds, and the hook adds 30 of its own, so it ends 60 seconds
// after it came.
jest.mock('../../../services/memberCodes', () => ({
  GetCustomerQr: jest.fn(async () => ({ success: true, QRClkInCode: 'A', expiresIn: '30' })),
  CancelCustomerQrCode: jest.fn(async () => ({})),
}));
const mockClosePage = jest.fn();
jest.mock('../../../navigation/useClosePage', () => ({ useClosePage: () => mockClosePage }));
let changeAppState: (state: 'active' | 'background') => void;

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  AppState.currentState = 'active';
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_, listener) => {
    changeAppState = listener as typeof changeAppState;
    return { remove: jest.fn() } as never;
  });
});
afterEach(() => jest.useRealTimers());

it.each([
  ['thirty seconds after its time', () => act(() => jest.advanceTimersByTimeAsync(2000))],
  ['when the app leaves the front', async () => act(() => changeAppState('background'))],
])('cancels the code and closes the page %s', async (_, end) => {
  const store = createStore();
  const { result } = renderHook(useTableCode, {
    wrapper: ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>,
  });
  // At 59 seconds the code is past its stated time but within the added one, so it must still be
  // shown. Two more seconds in the first case bring it past 60.
  await act(() => jest.advanceTimersByTimeAsync(59_000));
  expect(result.current).toBe('A');
  expect(mockClosePage).not.toHaveBeenCalled();
  await end();
  expect(GetCustomerQr).toHaveBeenCalledTimes(1);
  expect(CancelCustomerQrCode).toHaveBeenCalledTimes(1);
  expect(mockClosePage).toHaveBeenCalledTimes(1);
});
