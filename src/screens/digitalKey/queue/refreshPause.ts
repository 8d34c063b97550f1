import type { Dispatch } from '@reduxjs/toolkit';
import { DigitalKeyActions } from '../../../store/digitalKeySlice';
import { forThisSignIn } from '../../../utils/waiting/currentSignIn';

/*
 * Between two presses of the refresh button the hotels' system gets a rest. The store counts the seconds, so that
 * the pause outlives the page.
 */

let timer: ReturnType<typeof setInterval> | undefined;

export function STOP_COUNT_DOWN(dispatch: Dispatch) {
  clearInterval(timer);
  dispatch(DigitalKeyActions.stopCountDown());
}

/** Takes the place of a pause that runs. */
export function START_COUNT_DOWN(dispatch: Dispatch, seconds: number) {
  const isStillThere = forThisSignIn();
  let left = seconds;
  clearInterval(timer);
  dispatch(DigitalKeyActions.startCountDown(left));
  timer = setInterval(() => {
    left -= 1;
    if (!isStillThere()) clearInterval(timer);
    else if (left > 0) dispatch(DigitalKeyActions.startCountDown(left));
    else STOP_COUNT_DOWN(dispatch);
  }, 1000);
}
