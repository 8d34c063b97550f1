import { callInVain } from '../requests/inVain';

/** Counts sign-ins, sign-outs and expired sessions, so that an answer can tell whether its member is still there. */
let count = 0;

export function beginNextSignIn() {
  count += 1;
}

/** Gives a function that tells whether the member of this moment is still signed in. */
export function forThisSignIn() {
  const begunIn = count;
  return () => count === begunIn;
}

/**
 * Gives a check for whatever is sent after a wait. It fails, in vain, once the member of this moment has gone: what they
 * asked for would be done for whoever holds the phone now.
 */
export function guardThisSignIn() {
  const isStillThere = forThisSignIn();
  return () => {
    if (!isStillThere()) throw callInVain(new Error('The member has left'));
  };
}

/** A dispatch that falls silent once the member of this moment has gone. */
export function dispatchForThisSignIn<Dispatch extends (action: never) => unknown>(
  dispatch: Dispatch,
): Dispatch {
  const isStillThere = forThisSignIn();
  return ((action: never) => (isStillThere() ? dispatch(action) : action)) as Dispatch;
}
