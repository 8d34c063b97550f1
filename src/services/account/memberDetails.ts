/*
 * Sends requests about the signed-in member's record and copies confirmed changes to the store.
 * Deletion only returns its answer, so clearing the phone is up to the caller. Errors reach the
 * caller, except in the request for points, which ends quietly.
 */
import type { Dispatch } from '@reduxjs/toolkit';
import { UserActions } from '../../store/userSlice';
import { isTrue } from '../../utils/isTrue';
import { CredentialCache } from '../credentialCache';
import { accountAdapter } from './accountAdapter';

export async function ACCEPT_PDPA(dispatch: Dispatch) {
  const sessionId = await CredentialCache.getLoggedInSessionId();
  // Stops before the request, so consent is never sent without a session.
  if (!sessionId) throw new Error('Auto login failed, no saved session ID');
  const answer = await accountAdapter.sendRequest('updateProfile', { pdps: 'true', sessionId });
  // The store changes only once the service has confirmed; a refusal is still returned to the
  // caller.
  if (isTrue(answer.success)) dispatch(UserActions.updatePdps());
  return answer;
}

export const DELETE_PROFILE = async () =>
  accountAdapter.sendRequest('deleteProfile', { sessionId: await CredentialCache.getLoggedInSessionId() });

export async function GET_MEMBER_POINT_DETAILS(dispatch: Dispatch, memberId: string) {
  try {
    const answer = await accountAdapter.sendRequest<{ visiblePointsEarnedToday?: number }>(
      'getMemberPointDetails',
      { memberId },
    );
    // An answer without a result leaves the stored points as they are.
    if (isTrue(answer.success) && answer.result) dispatch(UserActions.updatePointDetails(answer.result));
  } catch {
    // The card shows what it has.
  }
}
