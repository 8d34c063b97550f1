import type { ActionReducerMapBuilder, UnknownAction } from '@reduxjs/toolkit';

/**
 * True for a sign-out and for a session that the server has ended. Both empty every slice that holds
 * something of a member, so that the next one never sees it.
 */
export const isSignedOut = (action: UnknownAction) =>
  action.type === 'LOGOUT' || (action.type === 'SET_SESSION_EXPIRED_MESSAGE' && Boolean(action.message));

/** Must come after the slice's own cases. */
export function resetWhenSignedOut<State>(
  builder: Pick<ActionReducerMapBuilder<State>, 'addMatcher'>,
  initialState: State,
) {
  builder.addMatcher(isSignedOut, () => initialState);
}
