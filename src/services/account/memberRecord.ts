import type { Dispatch } from '@reduxjs/toolkit';
import { HomeActions } from '../../store/homeSlice';
import { store } from '../../store/store';
import type { AccountProfile } from './accountTypes';
import { showProfile } from './signInResult';
import { UPDATE_MEMBER_ID } from './storeUpdates';

/** Shows a changed record of the signed-in member everywhere. A new card's number becomes the member id. */
export function showRefreshedProfile(dispatch: Dispatch, profile: AccountProfile) {
  showProfile(dispatch, profile);
  const cardId = profile.linkedCards?.[0]?.cardId;
  if (!cardId || String(cardId) === store.getState().user.memberid) return;
  UPDATE_MEMBER_ID(dispatch, String(cardId));
  // The booking engine knows the member by the id, so that a session is opened under the new one. It knows their cart by
  // the session's text, which stays as long as there is one.
  const { otcid, ipsession } = store.getState().home;
  dispatch(HomeActions.updateOcSession('', otcid && ipsession, '', '', '', ''));
}
