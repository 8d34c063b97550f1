/*
 * Checks that the window counts only while it runs, closes the page once, and picks its words by
 * whether money may be moving. The real texts are loaded, as the tests look for English words in
 * the alert.
 */
import { act, renderHook } from '@testing-library/react-native';
import { AppState } from 'react-native';
import '../../../i18n/i18n';
import { systemAlert } from '../../../platform/systemAlert';
import { useTransactionWindow } from './useTransactionWindow';

jest.mock('../../../platform/systemAlert', () => ({ systemAlert: jest.fn() }));
const mockClosePage = jest.fn();
jest.mock('../../../navigation/useClosePage', () => ({ useClosePage: () => mockClosePage }));
let changeAppState: () => void;

beforeEach(() => {
  jest.useFakeTimers();
  mockClosePage.mockClear();
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_, listener) => {
    // The hook subscribes again when its callback changes, so the latest listener is kept here.
    changeAppState = () => listener('background');
    return { remove: jest.fn() } as never;
  });
});
afterEach(() => jest.useRealTimers());

const pass = (seconds: number) => {
  // Each second has an `act` of its own, so that React renders and runs the effects between ticks,
  // as it would on a phone.
  for (let second = 0; second < seconds; second += 1) act(() => jest.advanceTimersByTime(1000));
};

it('closes the page when one second is left, and not while the time stands still', () => {
  const { result, rerender } = renderHook(
    ({ isRunning }: { isRunning: boolean }) => useTransactionWindow(40, { isRunning }),
    { initialProps: { isRunning: true } },
  );
  pass(30);
  rerender({ isRunning: false });
  pass(60);
  expect(result.current).toBe(10);
  rerender({ isRunning: true });
  // The count stood at 10 during the pause, and 8 more seconds make it 2, which is still open. The
  // first of the next three makes it 1 and closes the page, and the other two must not close it
  // again.
  pass(8);
  expect(mockClosePage).not.toHaveBeenCalled();
  pass(3);
  expect(mockClosePage).toHaveBeenCalledTimes(1);
});

it.each([
  ['asks for a new transfer', false, /perform a new transaction/],
  ['warns of a second one while the money may be moving', true, /still in progress/],
])('closes the page once when the app leaves the front, and %s', (_, isUnderWay, words) => {
  renderHook(() => useTransactionWindow(40, { isRunning: false, isUnderWay }));
  act(() => changeAppState());
  // The second change finds the window ended, so it must bring no second close.
  act(() => changeAppState());
  expect(mockClosePage).toHaveBeenCalledTimes(1);
  expect(systemAlert).toHaveBeenCalledWith(expect.anything(), expect.stringMatching(words));
});
