/*
 * Runs the countdown against the real store under fake timers, and reads the seconds from the
 * state that the page would see.
 */
import { store } from '../../../store/store';
import { beginNextSignIn } from '../../../utils/waiting/currentSignIn';
import { START_COUNT_DOWN, STOP_COUNT_DOWN } from './refreshPause';

const secondsLeft = () => store.getState().digitalKey.checkInStatusIntervalSec;

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

it('counts the last pause down, until it is over, stopped or another member’s', () => {
  START_COUNT_DOWN(store.dispatch, 10);
  jest.advanceTimersByTime(1000);
  // Replaces the first pause: two seconds later 3 has become 1. Had the first timer lived on, it
  // would have written its own, higher numbers in between.
  START_COUNT_DOWN(store.dispatch, 3);
  jest.advanceTimersByTime(2000);
  expect(secondsLeft()).toBe(1);
  jest.advanceTimersByTime(5000);
  expect(secondsLeft()).toBe(0);

  START_COUNT_DOWN(store.dispatch, 3);
  STOP_COUNT_DOWN(store.dispatch);
  jest.advanceTimersByTime(1000);
  expect(secondsLeft()).toBe(0);

  START_COUNT_DOWN(store.dispatch, 3);
  // The next tick finds the sign-in changed and ends the timer without a dispatch, so the 3 stays.
  beginNextSignIn();
  jest.advanceTimersByTime(2000);
  expect(secondsLeft()).toBe(3);
});
